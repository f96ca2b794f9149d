import { change, contested, type None, notLoaded, read } from '../operation';
import type { Paging } from '../paging';

/** The server writes ids as numbers or as texts. */
export type Id = string | number;

export type CloudNewsComment = {
  id: Id;
  userSimpleInfoDto?: { id: Id; userNickName: string; userAvatarUrl?: string };
  /** Whom it answers; absent under the post itself. */
  commentName?: string;
  content: string;
  time?: string;
  /** 0 once the viewer has reported it. */
  operationType?: number;
  createUserNickName?: string;
  createUserAvatarUrl?: string;
  createDate?: string;
  commentReplyTimeStr?: string;
};

export type PostGoods = {
  productId: Id;
  productPictureUrl: string;
  productTitle: string;
  suggestedPrice: string;
};

type Written = {
  id: Id;
  /** The author. */
  userId: Id;
  newsContent: string;
  /** This and the other flags are 0 for "no". */
  isLike: number;
  /** 0 or "0" once the viewer has reported it. */
  operationType?: number | string;
};

type Author = { newsUserNickName: string; newsUserAvatarUrl?: string };
type Pictures = { cloudStorePictureInfoDtoList?: { pictureUrl: string }[] };

export type CloudStoreNews = Written &
  Author &
  Pictures & {
    /** Milliseconds. */
    createTime: number;
    simpleAddress?: string;
    cloudStoreTopicSimpleDtoList?: { topicId: Id; topicTittle: string }[];
    cloudStoreNewsProductDtoList?: PostGoods[];
    likeCount: number;
    commentCount: number;
    /** The first few. */
    cloudStoreNewsCommentInfoDtoList?: CloudNewsComment[];
    isFollow: number;
    isCollect: number;
  };

export type CloudStoreNewsSimple = Written & Author & { newsMainPictureUrl?: string };

export type LifeCircleNews = Written &
  Pictures & {
    userNickName: string;
    userAvatarUrl?: string;
    createTime: number;
    createTimeStr?: string;
    lifeCircleType?: string;
    likes: number;
    /** Its comments. */
    countNum?: number;
    commentCount?: number;
  };

export type PostPage = {
  cloudStoreNewsInfoDtoList?: CloudStoreNews[];
  hasNextPage?: boolean;
  total?: number;
};

export type CommentPage = { pageData?: CloudNewsComment[]; hasNextPage?: boolean; total?: number };

type OfPost = { newsId: Id };
type Agreement = { agreeId: Id; userId: Id };

/** One post: reading it, and what a reader can do with it. */
export const posts = {
  'cloudStore/newsDetailOne': read.get<OfPost, CloudStoreNews>({ absent: notLoaded }),
  'cloudStore/newsDetail': read.post<OfPost, CloudStoreNews>({ absent: notLoaded }),
  /** This and the next two toggle. */
  'cloudStoreCommon/likeNews': change.post<OfPost, None>({ signed: 'either' }),
  'cloudStoreCommon/collectNews': change.post<OfPost, None>({ signed: 'either' }),
  'cloudStoreCommon/followUser': change.post<{ followUserId: Id }, None>({ signed: 'either' }),
  'cloudStore/deleteNews': change.post<OfPost, None>({ signed: 'either' }),
  /** `type` 1: not interested. */
  'cloudStoreCommon/moreDetail': change.post<OfPost & { type: 1 }, None>({ signed: 'either' }),
  'cloudStore/shareCloudStoreNews': read.get<OfPost, string>({ absent: '' }),

  'cloudStore/newsManage/cloudStoreNewsCommentDetail': read.get<OfPost & Paging, CommentPage>(),
  /** `parentId`: the comment that is answered, or 0. */
  'cloudStore/commentNews': change.post<OfPost & { content: string; parentId: Id }, None>({
    signed: false,
    silent: [819],
  }),

  /** `lifeCircleId` is the post's id. */
  'station/browseLifeCircleNewsDetail': read.get<{ lifeCircleId: Id }, LifeCircleNews>({
    absent: notLoaded,
  }),
  'common/userAgreeRecord': change.post<Agreement, None>(),
  'common/cancelUserAgreeRecord': change.post<Agreement, None>(),
  'station/delLifeCircleNews': contested.post<{ lifeCircleNewsId: Id }, None>(),
};
