import { change, type None, read } from '../operation';
import type { Counts, Paging } from '../paging';
import type { Id } from './posts';

export const shelfStatuses = { none: 0, pending: 1, certified: 2, refused: 3 } as const;

export type OfferedGoods = {
  productPictureUrl?: string;
  productTitle: string;
  suggestedPrice: string;
  /** The keeper's share of one order. */
  earnMoney: string;
  /** 0 while it isn't on the caller's shelf. */
  isAdd?: number;
};

export type ShelfGoods = OfferedGoods & {
  productId: Id;
  soldNum: number;
  platformPrice: string;
  supplyName: string;
  supplyId: Id;
};

export type SupplierShop = {
  shopIconUrl?: string;
  shopName: string;
  mainBusiness: string;
  /** Shown as the number of orders. */
  deliverySpeed: string;
  /** Shown as the rating. */
  responseSpeed: string;
  supplierReturnRate: string;
};

export type ShelfApplication = (
  | { realName: string; userIdNum: string; authType: 0 }
  | { businessLicense: string; companyName: string; authType: 1 }
) & { backIdcard: string; frontIdcard: string; handIdcard: string };

type GoodsPage = Partial<Counts> & { cloudStoreRecommendedProductDtoList?: ShelfGoods[] };

/** The suppliers' goods that a certified user resells. */
export const shelf = {
  'cloudStoreCommon/approveShelf': change.post<ShelfApplication, None>({ pictures: true }),
  'cloudStore/cloudShelf': read.getOrPost<
    Paging & { userId: string; userShelfProductKeywords?: string },
    GoodsPage & { shelfStatus?: number }
  >(),
  /** Toggles. */
  'cloudStore/addShelfProduct': change.post<{ productId: Id }, None>(),
  /** `searchType`: 0 by the goods' title, 1 by the supplier's name. */
  'cloudStoreCommon/recommendedProducts': read.post<
    Paging & { keyWord: string; searchType: 0 | 1 },
    GoodsPage
  >(),
  /** `orderType`: 0 overall, 1 sales, 2 price rising, 3 price falling, 4 newest. */
  'cloudStore/supplierShopCloudstoreDetail': read.get<
    { supplierId: Id; orderType: number; productTitle: string } & Paging,
    Partial<Counts> & {
      supplierContactDto?: SupplierShop;
      purchaseFavoriteProductDto?: (OfferedGoods & { id: Id })[];
    }
  >(),
};
