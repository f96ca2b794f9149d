import type { DataOf } from '@/api';
import { replyReaderRole, type ReviewReply } from '@/api/shopping/product';
import { HttpClient } from '@/core/net/HttpClient';
import type { Thread } from './thread';

type Replies = DataOf<'order/comment/reply/orderProductCommentReplySearch'>;

/** What people answered to a product's review. */
export const reviewReplies = (reviewId: string): Thread<ReviewReply, Replies> => ({
  place: `review ${reviewId}`,
  load: (page) =>
    HttpClient.get('order/comment/reply/orderProductCommentReplySearch', {
      id: reviewId,
      ...page,
      userRole: replyReaderRole,
    }),
  rows: (data) => data.orderProductCommentReplyDtoList,
  keyOf: ({ id }) => id,
  said: (reply) => ({
    userId: reply.userId,
    name: reply.createUserNickName,
    avatar: reply.createUserAvatarUrl,
    time: reply.createDate || reply.commentReplyTimeStr,
    text: reply.commentReply,
    reported: reply.operationType === 0,
  }),
  send: (text, _answered, how) =>
    HttpClient.post(
      'order/comment/reply/userReplyProductComment',
      { commentId: reviewId, commentReply: text },
      how,
    ),
});
