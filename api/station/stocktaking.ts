/*
 * Declares the typed operations with which a station counts its stock and looks back on earlier
 * counts. Listing and counting both take an `inventoryId` and may answer with the
 * `inventoryProductId` of the stocktaking under way. Finished counts are read in three steps: the
 * records, the products of one record, then one product by its `inventoryDetailId`.
 */
import { change, notLoaded, read } from '../operation';
import type { Counts, Paged, Paging } from '../paging';

/** One specification of a product. */
export type StockedGoods = {
  productPictureUrl?: string;
  productTitle: string;
  productBarCode: string;
  productSku: string;
  /** On the books. */
  productStockNumber: number;
};

export type LastPurchase = { purchaseQuantity?: number; purchaseTime?: string };

export type StocktakingProduct = StockedGoods & {
  id: string;
  /** 0: not yet counted in the stocktaking under way. */
  isInventory: number;
};

export type StocktakingProductDetail = StockedGoods &
  LastPurchase & { id: string; onlineSales: number; offlineSales: number };

export type StocktakingRecord = {
  /**
   * A text here, unlike the `inventoryNum` of a `Count`, which is a number of pieces.
   */
  inventoryNum: string;
  quantityMatches: number;
  wrongQuantity: number;
  inventoryTime: string;
  inventoryRemark?: string;
};

export type StocktakingRecordProduct = StockedGoods & { inventoryDetailId: string };

export type StocktakingRecordProductDetail = StockedGoods &
  LastPurchase & { physicalInventory: number; changeQuantity: number };

/**
 * A count of none is 0, not empty. With 12 on the books, 0 reports all twelve gone while ''
 * confirms 12, so a test for truthiness would mix them up.
 */
type Count = {
  /** The stock on the books. */
  inventoryNum: number;
  /** Empty: as on the books. */
  physicalInventory: number | '';
  productStockId: string;
  isInventory: 0;
};

/**
 * Goes to the same operation as a `Count`; `isInventory` separates the two, 0 saving one product
 * and 1 closing the stocktaking.
 */
type Finish = { inventoryRemark: string; isInventory: 1 };

/** The stocktaking under way. */
type UnderWay = { inventoryProductId?: string };

export const stocktaking = {
  'productStock/serviceStationInventory': read.get<
    { inventoryId: string; productBarCode: string; productName: string } & Paging,
    { inventoryProductDetailDtoList?: StocktakingProduct[] } & UnderWay & Counts
  >(),
  'order/status/serviceStationDetailInventory': read.get<{ id: string }, StocktakingProductDetail>({
    absent: notLoaded,
  }),
  'productStock/serviceStationInventoryOperation': change.post<
    { inventoryId: string } & (Count | Finish),
    UnderWay
  >(),
  'productStock/serviceStationInventoryRecord': read.get<
    Paging,
    Paged<'inventoryRecordList', StocktakingRecord>
  >(),
  'productStock/serviceStationInventoryRecordDetail': read.get<
    { /** 0 matching, 1 wrong. */ inventoryType: number; inventoryProductId: string } & Paging,
    Paged<'inventoryProductDetailDtoList', StocktakingRecordProduct>
  >(),
  'productStock/getServiceStationInventoryRecordDetail': read.get<
    { inventoryDetailId: string },
    StocktakingRecordProductDetail
  >({ absent: notLoaded }),
};
