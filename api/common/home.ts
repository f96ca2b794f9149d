import type { Id, PostPage } from '../cloud/posts';
import { type None, read } from '../operation';
import type { Paging } from '../paging';
import type { HotWords } from './search';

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
  'cloudStoreCommon/getCloudStoreRecommendNews': read.get<Paging, PostPage>(),
  'cloudStoreCommon/getCloudStoreHotNews': read.get<Paging, PostPage>(),
  'cloudStoreCommon/getCloudStoreHomeNews': read.get<
    Paging & { latitude: number; longitude: number },
    PostPage
  >(),
  'cloudStoreCommon/getCloudStoreStarList': read.get<
    Paging,
    { cloudStoreStarListDtoList?: Star[] }
  >(),
  'cloudStoreCommon/cityNews': read.get<
    None,
    { cityNewsDtoList?: { newsId: Id; newsContent: string }[] }
  >(),
  'cloudStoreCommon/hotSearchInfo': read.get<None, HotWords>({ signed: false }),
  'cloudStoreCommon/getCloudStoreSearchInfo': read.get<
    Paging & { keywords: string; isFansNumSort: 0 | 1; isLikeSort: 0 | 1; isPopularitySort: 0 | 1 },
    {
      cloudStoreRecommendFollowUserDtoList?: FoundCloudStore[];
      total?: number;
      hasNextPage?: boolean;
    }
  >(),
};
