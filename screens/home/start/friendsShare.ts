/*
 * Turns the content behind a share code into an offer: its texts together with a function that
 * opens it. Nothing navigates until open is called, so a dialog can ask first.
 */
import type { SharedContent } from '@/api/common/sharing';
import type { Nav } from '@/core/navigation/useNav';

/**
 * Matches anywhere in the text, so a code with words around it counts too.
 */
export const isShareCode = (text: string) => text.includes('hi:/tvq');

type Offer = { shareUserId: string; shareDesc: string; open: () => void };

/** Opens a post so that the feed follows what happens to it. */
export type OpenPost = (newsId: string) => void;

/** What a share code offers to open. */
export function offerOf(nav: Nav, content: SharedContent, openPost: OpenPost): Offer | undefined {
  const { followCloudStoreCodeDto, shareCloudStoreNewsCodeDto, shareStoreProductCodeDto } = content;
  // The code may come as text or number; Number makes '1.2' and 1.2 meet the same case.
  switch (Number(content.businessCode)) {
    case 1: {
      const page = followCloudStoreCodeDto;
      return (
        page && { ...page, open: () => nav.open('MyCloudPage', { userId: page.cloudStoreId }) }
      );
    }
    case 1.2: {
      const post = shareCloudStoreNewsCodeDto;
      return post && { ...post, open: () => openPost(post.newsId) };
    }
    case 1.1: {
      const product = shareStoreProductCodeDto;
      if (!product) return undefined;
      const { productId, cloudStoreId = '' } = product;
      return { ...product, open: () => nav.push('ProductDetails', { productId, cloudStoreId }) };
    }
    default:
      return undefined;
  }
}
