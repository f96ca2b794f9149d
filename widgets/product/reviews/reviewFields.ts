/*
 * Reads a review whose fields are named differently from list to list, and gives one set of fields
 * to draw. Each result takes the first usable candidate in a fixed order, so that order decides
 * when an item carries several.
 */
import type { Review } from '@/api/shopping/product';

/** A review as any of the lists of the server writes it. */
export type ReviewItem = Partial<
  Pick<
    Review,
    | 'buyerAvatarUrl'
    | 'buyerNickName'
    | 'operationType'
    | 'selfState'
    | 'createTimeStr'
    | 'commentDetail'
    | 'commentPictureUrlList'
    | 'appendCommentSimpleDtoList'
    | 'buyProductAttribute'
    | 'agreeState'
    | 'newestReply'
  >
> & {
  userAvatarUrl?: string;
  headPortrait?: string;
  userName?: string;
  /**
   * With an empty `starLevel`, a `commentLevel` of 8 and a `score` of 2, the stars are 8.
   */
  starLevel?: number | string;
  commentLevel?: number | string;
  score?: number | string;
  /**
   * Not among the results of `reviewFields`; the card reads it from the item.
   */
  serviceTimeDesc?: string;
  commentTime?: string;
  date?: string;
  comment?: string;
  content?: string;
  /**
   * The first list present counts even if empty, so an empty one here hides `img`.
   */
  commentPicture?: string[];
  img?: string[];
  productSku?: string;
  standard?: string;
  agreeNumber?: number | string;
  commentAgreeNumber?: number | string;
  dot?: number | string;
  replyNumber?: number | string;
  commentNum?: number | string;
};

/**
 * Skips empty texts as well as missing ones and ends in '', so callers can compare with ''.
 */
const firstText = (...texts: (string | undefined)[]) => texts.find(Boolean) ?? '';

/** 0 is a number like any other here, and a missing one is 0. */
const firstNumber = (...numbers: (number | string | undefined)[]) =>
  Number(numbers.find((each) => each !== undefined && each !== null && each !== '') ?? 0);

/** What a review says, whichever list it came from. */
export const reviewFields = (item: ReviewItem) => ({
  avatar: firstText(item.buyerAvatarUrl, item.userAvatarUrl, item.headPortrait),
  name: firstText(item.buyerNickName, item.userName),
  stars: firstNumber(item.starLevel, item.commentLevel, item.score),
  time: firstText(item.createTimeStr, item.commentTime, item.date),
  text: firstText(item.commentDetail, item.comment, item.content),
  pictures: item.commentPictureUrlList ?? item.commentPicture ?? item.img ?? [],
  specification: firstText(item.buyProductAttribute, item.productSku, item.standard),
  likes: firstNumber(item.agreeNumber, item.commentAgreeNumber, item.dot),
  replies: firstNumber(item.replyNumber, item.commentNum),
});
