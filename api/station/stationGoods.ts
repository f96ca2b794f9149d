import { change, type None, notLoaded, read } from '../operation';
import type { Counts, Paged, Paging } from '../paging';
import type { Review } from '../shopping/product';

/** The only `applyState` with which a product may go on sale. */
export const approvedForSale = 3;

export type PricedProduct = {
  productMainPictureUrl?: string;
  productTitle: string;
  floorPrice: string;
  ceilingPrice: string;
};

export type ProductManageRecord = PricedProduct & {
  productId: string;
  salesVolume: number;
  /** Over all specifications. */
  totalInventory: number;
  turnover: string;
  addTime: string;
  applyState: number;
  /** The supplier's product that it was bought as. */
  sourceId?: string;
  cloudStoreId?: string;
};

export type SalesFigures = { transactionCustomers: number; salesVolume: number; turnover: string };

export type StockLevel = {
  productSku: string;
  platformPrice: string;
  productStockNumber: number;
  /** Up to here the stock counts as low. */
  inventoryAlertValue: number;
};

export type ProductReview = Omit<
  Review,
  'id' | 'createUser' | 'buyerNickName' | 'commentDetail'
> & {
  productCommentId: string;
  /** Who wrote it. */
  id: string;
  userName: string;
  comment: string;
};

export type ReviewedProduct = PricedProduct & {
  favorableCommentNum: number;
  mediumCommentNum: number;
  negativeCommentNum: number;
};

/** 0 today, 1 seven days, 2 thirty days. */
type Period = { collation: number };

/** A station's own goods. */
export const stationGoods = {
  'order/status/getServiceStationProductManage': read.get<
    {
      /** 0 the newest first, 1 the oldest, 2 by sales, 3 by stock. */
      collation: number;
      /** 1 on sale, 0 off the shelf. */
      productStatus: number;
      productName: string;
    } & Paging,
    {
      onShelf?: number;
      offShelf?: number;
      serviceStationProductManageList?: ProductManageRecord[];
    } & Counts
  >(),
  /** Turns the state round, whichever it is. */
  'product/serverStationProductShelfOffOrUp': change.post<{ productId: string }, None>(),
  'order/status/getServiceStationCommodityDataAnalysis': read.get<
    Period & { /** 0 by pieces, 1 by turnover. */ leaderBoardType: number } & Paging,
    SalesFigures & Paged<'rankingList', ProductManageRecord>
  >({ absent: notLoaded }),
  'order/status/getServiceStationProductCommodity': read.get<
    Period & { productId: string },
    SalesFigures & {
      collectionQuantity: number;
      serviceStationProductManageDto?: ProductManageRecord;
      productStockDtoList?: StockLevel[];
    }
  >({ absent: notLoaded }),
  'order/comment/manage/getProductComment': read.get<
    { productId: string; /** 0 good, 1 medium, 2 bad. */ commentType: number } & Paging,
    (ReviewedProduct | None) & Paged<'commentList', ProductReview>
  >(),
};
