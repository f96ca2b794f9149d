import { notLoaded, read } from '../operation';

type Shared = { shareUserId: string; shareDesc: string };

/** What a share code names: 1 a user's cloud page, 1.2 a post, 1.1 a product. */
export type SharedContent = {
  businessCode: number | string;
  followCloudStoreCodeDto?: Shared & { cloudStoreId: string };
  shareCloudStoreNewsCodeDto?: Shared & { newsId: string };
  shareStoreProductCodeDto?: Shared & { productId: string; cloudStoreId?: string };
};

export const sharing = {
  'share/shareCodeDecrypt': read.get<{ shareCode: string }, SharedContent>({ absent: notLoaded }),
};
