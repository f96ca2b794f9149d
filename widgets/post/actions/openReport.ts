import type { CloudNewsComment, CloudStoreNews } from '@/api/cloud/posts';
import type { Nav } from '@/core/navigation/useNav';

type Reported = Pick<CloudStoreNews, 'id' | 'userId' | 'newsUserNickName' | 'newsContent'>;

export const reportPost = (nav: Nav, post: Reported, life = false) =>
  nav.push('ReportPostPage', {
    newsUserNickName: post.newsUserNickName,
    newsContent: post.newsContent,
    newsId: post.id,
    receiverId: post.userId,
    senderRole: 0,
    reportModule: life ? 8 : 0,
    receiverRole: life ? 0 : 1,
  });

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
    senderRole: 0,
    reportModule: life ? 9 : 2,
    receiverRole: life ? 0 : 1,
  });
