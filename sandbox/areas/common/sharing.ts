import type { sharing } from '@/api/common/sharing';
import { findProduct } from '@/sandbox/books/goods/goods';
import { personIfAny } from '@/sandbox/books/people';
import { findPost } from '@/sandbox/books/social/posts';
import { refuse, type Handlers } from '@/sandbox/server/call';

/** Business code, who shared, what, and the cloud store that sells it. */
type Content = [businessCode: number, userId: string, id: string, cloudStoreId?: string];

const marker = 'hi:/tvq';

/** A code that a text for a friend carries; the app knows it by its marker. */
export const shareCode = (...content: Content) =>
  `${marker}${Buffer.from(JSON.stringify(content)).toString('base64url')}`;

function read(text: string): Content {
  const [, code = ''] = /hi:\/tvq([\w-]+)/.exec(text) ?? [];
  try {
    return JSON.parse(Buffer.from(code, 'base64url').toString());
  } catch {
    return refuse(400, '分享口令已失效');
  }
}

export const sharingHandlers: Handlers<typeof sharing> = {
  'share/shareCodeDecrypt'(town, { params }) {
    const [businessCode, shareUserId, id, cloudStoreId] = read(params.shareCode);
    const name = personIfAny(town, shareUserId)?.userNickName ?? '好友';
    switch (businessCode) {
      case 1:
        return {
          businessCode,
          followCloudStoreCodeDto: {
            shareUserId,
            shareDesc: `${name}邀请你来看看TA的云店`,
            cloudStoreId: id,
          },
        };
      case 1.2:
        return {
          businessCode,
          shareCloudStoreNewsCodeDto: {
            shareUserId,
            shareDesc: `${name}给你分享了一条云秀`,
            newsId: findPost(town, id).id,
          },
        };
      case 1.1:
        return {
          businessCode,
          shareStoreProductCodeDto: {
            shareUserId,
            shareDesc: `${name}给你推荐了「${findProduct(town, id).title}」`,
            productId: id,
            cloudStoreId,
          },
        };
      default:
        return refuse(400, '分享口令已失效');
    }
  },
};
