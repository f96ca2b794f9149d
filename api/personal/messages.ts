import { change, type None, read } from '../operation';
import type { Paged, Paging } from '../paging';

export const messageTypes = {
  order: 0,
  inStation: 1,
  interaction: 2,
  system: 3,
  chat: 4,
  product: 5,
} as const;

export type Unread = { unreadNum: number; latestMessageTitle?: string };

export type OrderMessage = {
  id?: string;
  createTimeStr: string;
  changeDescription: string;
  messageCover: string;
  messageTitle: string;
  expressNumber?: string;
  /** An after-sale's number; its first character is the after-sale's type. */
  serviceNumber?: string;
  orderNum: string;
  /** The business: the first two digits of the order's number. */
  orderType: string;
  audienceRole: number;
  /** 0 while the addressee hasn't deleted the order. */
  userDelete: number;
  orderStatus: number;
  /** 1 once a runner was called for a station's sale. */
  isCall: number;
};

type PostSummary = { newsMainPictureUrl?: string; newsUserNickName: string; newsContent: string };

/** What somebody did to a post or a comment of the user's. */
export type SocialMessage = {
  id?: string;
  launchUserAvatar?: string;
  launchUserNickName?: string;
  createTimeStr: string;
  cloudStoreNewsSimpleDto?: PostSummary;
  orderProductCommentBriefDto?: { commentDetail: string; buyerNickName?: string };
};

export type StationMessage = SocialMessage & {
  /** 0 comment on a post, 1 reply to a review, 2 reply to a comment, 3 a deleted circle post. */
  replyType: number;
  replyContent?: string;
  commonDetail?: string;
  myContent?: string;
};

export type InteractionMessage = SocialMessage & {
  /** 0 like of a post, 2 mention, 4 like of a circle post, else like of a comment. */
  interactionType: number;
};

type SystemMessage = {
  id?: string;
  createTimeStr: string;
  messageCover: string;
  messageTitle: string;
  messageOutline: string;
  /** The address of its page. */
  messageDetail: string;
};

export type ProductMessage = {
  id: string;
  productId: string;
  productPictureUrl: string;
  productTitle: string;
  /** 0 low stock, 2 taken off the shelf, else closed. */
  earlyWarningType: number;
  /** 1 once the product can't be found. */
  recordState: number;
  /** 1 while it is on sale. */
  shelfState: number;
  /** 0 while unread. */
  readMessage: number;
  createTimeStr: string;
};

type Categories = { messageTypeSet: number[]; chatRoleList: number[] };

/** The message centre. */
export const messages = {
  /** One entry a category, in the order asked. */
  'commonMessage/userUnreadMessageDetail': read.get<
    Categories,
    { unreadMessageDetailDtoList?: Unread[] }
  >(),
  'commonMessage/readMessage': change.post<Categories, None>(),
  'orderMessage/orderMessageSearch': read.get<
    { audienceRoleSet: number[] } & Paging,
    Paged<'orderMessageDtoList', OrderMessage>
  >(),
  'stationMessage/stationMessageSearch': read.get<
    Paging,
    Paged<'stationMessageDtoList', StationMessage>
  >(),
  'interactionMessage/interactionMessageSearch': read.get<
    Paging,
    Paged<'interactionMessageDtoList', InteractionMessage>
  >(),
  'systemMessage/systemMessageSearch': read.get<
    Paging,
    Paged<'systemMessageDtoList', SystemMessage>
  >(),
  'productMessage/productMessageSearch': read.get<
    Paging,
    Paged<'productMessageDtoList', ProductMessage>
  >(),
  'productMessage/readProductMessage': change.post<{ id: string }, None>(),
};
