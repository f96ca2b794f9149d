import { change, type None, notLoaded, read } from '../operation';
import type { Counts, Paging } from '../paging';
import type { CloudStoreNewsSimple, Id, PostGoods, PostPage } from './posts';

export type CloudTopic = {
  id: Id;
  /** May hold "#". */
  topicTittle: string;
  topicContent?: string;
  topicPictureUrl?: string;
  browseCount: number;
  participantsNumber: number;
  attentionCount: number;
  releaseNumber: number;
  userSimpleInfoDtoList?: { userAvatarUrl: string }[];
};

export type DailyNews = Omit<PostGoods, 'productId'> & { newsId: Id; buyNum: number };

export type RecommendedUser = {
  id: Id;
  userAvatarUrl: string;
  userNickName: string;
  userIntroduct?: string;
  isFollow: number;
  cloudStoreSimpleNewsInfoDtoList?: { newsId: Id; pictureUrl: string }[];
};

export type FoundUser = {
  userId: Id;
  userAvatarUrl: string;
  userNickName: string;
  totalNewsNum: number;
  fansNum: number;
  isFollow: number;
};

/** The lists of the cloud show. */
export const cloudFeeds = {
  'cloudStoreCommon/recommendNews': read.get<Paging, PostPage>({ signed: false }),
  'cloudStoreCommon/latestNews': read.get<Paging, PostPage>({ signed: false }),
  'cloudStore/followUserNews': read.get<Paging, PostPage>({ signed: false }),
  'cloudStoreCommon/cloudStoreUser': read.get<None, None>({ signed: false }),
  'cloudStoreCommon/dailyNews': read.get<None, { cloudStoreDailyNewsDtoList?: DailyNews[] }>({
    signed: false,
  }),
  'cloudStoreCommon/allDailyNews': read.get<Paging, PostPage>(),
  'cloudStore/productRelationCloudStoreNews': read.get<
    { productId: Id } & Paging,
    Partial<Counts> & { cloudStoreNewsSimpleDtoList?: CloudStoreNewsSimple[] }
  >(),

  'cloudStoreCommon/hotTopic': read.get<
    Paging,
    Partial<Counts> & { cloudStoreTopicInfoDtoList?: CloudTopic[] }
  >({
    signed: 'either',
  }),
  'cloudStoreCommon/detailTopic': read.get<
    Paging & { topicId: Id },
    PostPage & { cloudStoreTopicInfoDto?: CloudTopic; isFollow: number }
  >({ signed: false, absent: notLoaded }),
  /** Toggles. */
  'cloudStoreCommon/followTopic': change.get<{ topicId: Id }, None>({ signed: false }),

  'cloudStoreCommon/recommendFollowUserGet': read.get<
    Paging,
    Partial<Counts> & { cloudStoreRecommendFollowUserDtoList?: RecommendedUser[] }
  >(),
  /** `searchType`: 0 posts, 1 users. */
  'cloudStoreCommon/searchInfoGet': read.get<
    Paging & { keyWord: string; searchType: 0 | 1 },
    PostPage & { cloudStoreUserKeyWordDtoList?: FoundUser[] }
  >(),
};
