import type { CloudNewsComment, CommentPage, Id } from '@/api/cloud/posts';
import { HttpClient } from '@/core/net/HttpClient';
import { isReported } from '../postRules';
import type { Thread } from './thread';

/** The comments of a post, also of a life circle's. */
export const postComments = (newsId: Id): Thread<CloudNewsComment, CommentPage> => ({
  place: `post ${newsId}`,
  load: (page) =>
    HttpClient.get('cloudStore/newsManage/cloudStoreNewsCommentDetail', { newsId, ...page }),
  rows: (data) => data.pageData,
  keyOf: ({ id }) => id,
  said: (comment) => ({
    userId: comment.userSimpleInfoDto?.id,
    name: comment.userSimpleInfoDto?.userNickName ?? comment.createUserNickName ?? '',
    avatar: comment.userSimpleInfoDto?.userAvatarUrl ?? comment.createUserAvatarUrl,
    time: comment.time || comment.createDate || comment.commentReplyTimeStr,
    answers: comment.commentName,
    text: comment.content,
    reported: isReported(comment),
  }),
  nested: true,
  send: (content, answered, how) =>
    HttpClient.post(
      'cloudStore/commentNews',
      { content, newsId, parentId: answered?.id ?? 0 },
      how,
    ),
});
