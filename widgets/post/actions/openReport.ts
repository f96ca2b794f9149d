import type { CloudNewsComment, CloudStoreNews } from '@/api/cloud/posts';
import { push } from '@/core/navigation';

type Reported = Pick<CloudStoreNews, 'id' | 'userId' | 'newsUserNickName' | 'newsContent'>;

export const reportPost = (post: Reported, life = false) =>
  push('ReportPostPage', {
    newsUserNickName: post.newsUserNickName,
    newsContent: post.newsContent,
    newsId: post.id,
    receiverId: post.userId,
    senderRole: 0,
    reportModule: life ? 8 : 0,
    receiverRole: life ? 0 : 1,
  });

export const reportComment = ({ id, content, userSimpleInfoDto }: CloudNewsComment, life = false) =>
  push('ReportPostPage', {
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
