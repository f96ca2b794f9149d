import { get, notLoaded, type None } from '../operation';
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
  'cloudStoreCommon/recommendNews': get<Paging, PostPage>({ signed: false }),
  'cloudStoreCommon/latestNews': get<Paging, PostPage>({ signed: false }),
  'cloudStore/followUserNews': get<Paging, PostPage>({ signed: false }),
  'cloudStoreCommon/cloudStoreUser': get<None, None>({ signed: false }),
  'cloudStoreCommon/dailyNews': get<None, { cloudStoreDailyNewsDtoList?: DailyNews[] }>({
    signed: false,
  }),
  'cloudStoreCommon/allDailyNews': get<Paging, PostPage>(),
  'cloudStore/productRelationCloudStoreNews': get<
    { productId: Id } & Paging,
    Partial<Counts> & { cloudStoreNewsSimpleDtoList?: CloudStoreNewsSimple[] }
  >(),

  'cloudStoreCommon/hotTopic': get<
    Paging,
    Partial<Counts> & { cloudStoreTopicInfoDtoList?: CloudTopic[] }
  >({
    signed: 'either',
  }),
  'cloudStoreCommon/detailTopic': get<
    Paging & { topicId: Id },
    PostPage & { cloudStoreTopicInfoDto?: CloudTopic; isFollow: number }
  >({ signed: false, absent: notLoaded }),
  /** Toggles. */
  'cloudStoreCommon/followTopic': get<{ topicId: Id }, None>({ signed: false }),

  'cloudStoreCommon/recommendFollowUserGet': get<
    Paging,
    Partial<Counts> & { cloudStoreRecommendFollowUserDtoList?: RecommendedUser[] }
  >(),
  /** `searchType`: 0 posts, 1 users. */
  'cloudStoreCommon/searchInfoGet': get<
    Paging & { keyWord: string; searchType: 0 | 1 },
    PostPage & { cloudStoreUserKeyWordDtoList?: FoundUser[] }
  >(),
};
