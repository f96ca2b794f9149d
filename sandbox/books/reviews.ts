/*
 * Lets people like and answer a review, changing the review in place and telling its author.
 * `notify` drops the notice when the author is the one acting.
 */
import { randomUUID } from 'node:crypto';

import type { Town } from '@/sandbox/town';
import type { Review } from './goods';
import { interactionTypes, notify, replyTypes } from './notices';
import { personOf } from './people';
import { asUser } from './roles';

/** Likes a review or takes the like back; tells whether it is liked now. */
export function toggleReviewLike(town: Town, review: Review, userId: string) {
  // `delete` tells whether the like was there, so one call both tests and removes it. Taking a
  // like back sends no notice.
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

export function answerReview(
  town: Town,
  review: Review,
  userId: string,
  text: string,
  fromStore = false,
) {
  // The reply keeps the name and portrait as they are at this moment.
  const { userNickName: nickName, userAvatarUrl: avatar } = personOf(town, userId);
  const at = town.now();
  review.replies.push({ id: randomUUID(), userId, nickName, avatar, text, at, fromStore });
  notify(town, asUser(review.userId), {
    kind: 'reply',
    replyType: replyTypes.reviewReply,
    fromUserId: userId,
    text,
    answered: review.text,
  });
}
