/*
 * Opens the report screen for a post or a comment, with parameters taken from the reported item.
 * `life` switches the module number and the receiver's role together.
 */
import type { CloudNewsComment, CloudStoreNews } from '@/api/cloud/posts';
import { roles } from '@/api/common/roles';
import type { Nav } from '@/core/navigation/useNav';

type Reported = Pick<CloudStoreNews, 'id' | 'userId' | 'newsUserNickName' | 'newsContent'>;

export const reportPost = (nav: Nav, post: Reported, life = false) =>
  nav.push('ReportPostPage', {
    newsUserNickName: post.newsUserNickName,
    newsContent: post.newsContent,
    newsId: post.id,
    receiverId: post.userId,
    senderRole: roles.customer,
    reportModule: life ? 8 : 0,
    receiverRole: life ? roles.customer : roles.cloudStore,
  });

/**
 * The author's details may be absent; name and receiver id then become empty strings. The module
 * is 2 by default and 9 with `life`.
 */
export const reportComment = (
  nav: Nav,
  { id, content, userSimpleInfoDto }: CloudNewsComment,
  life = false,
) =>
  nav.push('ReportPostPage', {
    newsUserNickName: userSimpleInfoDto?.userNickName ?? '',
    newsContent: content,
    newsId: id,
    receiverId: userSimpleInfoDto?.id ?? '',
    source: 'evaluate',
    title: '举报评论',
    senderRole: roles.customer,
    reportModule: life ? 9 : 2,
    receiverRole: life ? roles.customer : roles.cloudStore,
  });
