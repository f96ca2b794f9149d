import { randomUUID } from 'node:crypto';

import type { Town } from '@/sandbox/town';
import { personOf } from '../people';
import { asUser } from '../roles';
import { interactionTypes, notify, replyTypes } from '../social/notices';
import type { Review } from './goods';
import type { Seller } from './sellers';

export const ratings = {
  good: ({ level }: Review) => level >= 8,
  medium: ({ level }: Review) => level >= 5 && level < 8,
  bad: ({ level }: Review) => level < 5,
};

/** Likes a review or takes the like back; tells whether it is liked now. */
export function toggleReviewLike(town: Town, review: Review, userId: string) {
  if (review.likedBy.delete(userId)) return false;
  review.likedBy.add(userId);
  notify(town, asUser(review.userId), {
    kind: 'interaction',
    interactionType: interactionTypes.commentLike,
    fromUserId: userId,
    comment: { commentDetail: review.text, buyerNickName: review.nickName },
  });
  return true;
}

/** With `store`, in the name of the shop. */
export function answerReview(
  town: Town,
  review: Review,
  userId: string,
  text: string,
  store?: Seller,
) {
  const { userNickName, userAvatarUrl } = personOf(town, userId);
  review.replies.push({
    id: randomUUID(),
    userId,
    nickName: store?.name ?? userNickName,
    avatar: store?.avatar ?? userAvatarUrl,
    text,
    at: town.now(),
    fromStore: !!store,
  });
  notify(town, asUser(review.userId), {
    kind: 'reply',
    replyType: replyTypes.reviewReply,
    fromUserId: userId,
    text,
    answered: review.text,
  });
}
