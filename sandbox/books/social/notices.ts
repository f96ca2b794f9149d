import type { Town } from '@/sandbox/town';
import { nextNumber } from '../numbers';
import { sameSubject, type Subject } from '../roles';
import { newestFirst } from '../time';

export type PostSummary = {
  newsMainPictureUrl?: string;
  newsUserNickName: string;
  newsContent: string;
};

type CommentSummary = { commentDetail: string; buyerNickName?: string };

export type OrderNews = {
  kind: 'order';
  orderNum: string;
  /** At this moment. */
  orderStatus: number;
  /** The move: "订单已发货". */
  change: string;
  /** What the order is about, and its picture. */
  title: string;
  cover: string;
  expressNumber?: string;
  /** An after-sale's number. */
  serviceNumber?: string;
  /** Whether a runner was called for a station's sale. */
  isCall?: boolean;
  /** The addressee has deleted the order since: see `noteOrderDeleted`. */
  deleted?: boolean;
};

export const replyTypes = {
  postComment: 0,
  reviewReply: 1,
  commentReply: 2,
  postDeleted: 3,
} as const;

type ReplyNews = {
  kind: 'reply';
  replyType: (typeof replyTypes)[keyof typeof replyTypes];
  /** Who wrote it; nobody for a deleted post. */
  fromUserId?: string;
  /** The comment or answer, or why the post was deleted. */
  text: string;
  post?: PostSummary;
  /** The addressee's own review or comment that was answered. */
  answered?: string;
};

export const interactionTypes = {
  postLike: 0,
  mention: 2,
  commentLike: 3,
  lifePostLike: 4,
} as const;

type InteractionNews = {
  kind: 'interaction';
  interactionType: (typeof interactionTypes)[keyof typeof interactionTypes];
  fromUserId: string;
  post?: PostSummary;
  comment?: CommentSummary;
};

type SystemNews = {
  kind: 'system';
  title: string;
  outline: string;
  cover: string;
  /** The address of its page. */
  detail: string;
};

export const goodsWarnings = { lowStock: 0, closed: 1, offShelf: 2 } as const;

export type GoodsNews = {
  kind: 'goods';
  warning: (typeof goodsWarnings)[keyof typeof goodsWarnings];
  productId: string;
  title: string;
  cover: string;
};

export type News = OrderNews | ReplyNews | InteractionNews | SystemNews | GoodsNews;

export type Notice<Kind extends News['kind'] = News['kind']> = Extract<News, { kind: Kind }> & {
  id: string;
  to: Subject | 'everyone';
  at: number;
  /** The `subjectId`s that have read it, so a station's staff share their marks. */
  readBy: string[];
};

export const emptyNotices = () => ({ notices: [] as Notice[] });

/** Leaves a notice for `asUser(id, role)` or `asStation(id)`. Nobody is told of their own like or comment. */
export function notify(town: Town, to: Notice['to'], news: News) {
  if (to !== 'everyone' && 'fromUserId' in news && news.fromUserId === to.subjectId) return;
  const id = String(nextNumber(town, 'notice'));
  town.notices.push({ ...news, id, to, at: town.now(), readBy: [] });
}

/** The notices of one kind for a reader in any of these roles, newest first. */
export const noticesFor = <Kind extends News['kind']>(town: Town, reader: Subject[], kind: Kind) =>
  newestFirst(
    town.notices.filter(
      ({ kind: own, to }) =>
        own === kind && (to === 'everyone' || reader.some((each) => sameSubject(each, to))),
    ),
    ({ at }) => at,
  ) as Notice<Kind>[];

export const isUnread = ({ readBy }: Notice, subjectId: string) => !readBy.includes(subjectId);

export function markRead(notices: Notice[], subjectId: string) {
  for (const notice of notices) if (isUnread(notice, subjectId)) notice.readBy.push(subjectId);
}

/** One side has deleted an order: its notices about it lead nowhere from now on. */
export function noteOrderDeleted(town: Town, side: Subject, orderNum: string) {
  for (const notice of noticesFor(town, [side], 'order')) {
    if (notice.orderNum === orderNum) notice.deleted = true;
  }
}
