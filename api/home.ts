import { get, type None } from './operation';
import type { Id, Paging, PostPage } from './posts';
import type { HotWords } from './search';

type Flag = 0 | 1;

export type Star = {
  userId: string;
  userNickName: string;
  starListPicture: string;
  fansNum: number;
};

export type FoundCloudStore = {
  /** The user's. */
  id: string;
  userAvatarUrl: string;
  userNickName: string;
  /** 0 to 10. */
  score: number;
  fansNum: number;
  likeCount: number;
  cloudStoreSimpleNewsInfoDtoList?: { newsId: string; pictureUrl: string }[];
};

/** What Home and the search read of the cloud show. */
export const home = {
  'cloudStoreCommon/getCloudStoreRecommendNews': get<Paging, PostPage>(),
  'cloudStoreCommon/getCloudStoreHotNews': get<Paging, PostPage>(),
  'cloudStoreCommon/getCloudStoreHomeNews': get<
    Paging & { latitude: number; longitude: number },
    PostPage
  >(),
  'cloudStoreCommon/getCloudStoreStarList': get<Paging, { cloudStoreStarListDtoList?: Star[] }>(),
  'cloudStoreCommon/cityNews': get<
    None,
    { cityNewsDtoList?: { newsId: Id; newsContent: string }[] }
  >(),
  'cloudStoreCommon/hotSearchInfo': get<None, HotWords>({ signed: false }),
  'cloudStoreCommon/getCloudStoreSearchInfo': get<
    Paging & { keywords: string; isFansNumSort: Flag; isLikeSort: Flag; isPopularitySort: Flag },
    {
      cloudStoreRecommendFollowUserDtoList?: FoundCloudStore[];
      total: number;
      hasNextPage: boolean;
    }
  >(),
};
