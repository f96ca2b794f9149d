import { get, type None } from './operation';
import type { CloudStoreNewsSimple, Id, Paging, PostGoods, PostPage } from './posts';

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

type More = { hasNextPage?: boolean; total?: number };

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
    More & { cloudStoreNewsSimpleDtoList?: CloudStoreNewsSimple[] }
  >(),

  'cloudStoreCommon/hotTopic': get<Paging, More & { cloudStoreTopicInfoDtoList?: CloudTopic[] }>({
    signed: 'either',
  }),
  'cloudStoreCommon/detailTopic': get<
    Paging & { topicId: Id },
    PostPage & { cloudStoreTopicInfoDto?: CloudTopic; isFollow: number }
  >({ signed: false }),
  /** Toggles. */
  'cloudStoreCommon/followTopic': get<{ topicId: Id }, None>({ signed: false }),

  'cloudStoreCommon/recommendFollowUserGet': get<
    Paging,
    More & { cloudStoreRecommendFollowUserDtoList?: RecommendedUser[] }
  >(),
  /** `searchType`: 0 posts, 1 users. */
  'cloudStoreCommon/searchInfoGet': get<
    Paging & { keyWord: string; searchType: 0 | 1 },
    PostPage & { cloudStoreUserKeyWordDtoList?: FoundUser[] }
  >(),
};
