import { change, type None, notLoaded, read, contested } from '../operation';
import type { Paging } from '../paging';
import type { WantedStock } from '../shopping/cart';
import type { LogisticsEntry, OrderAddress, OrderPrices } from '../shopping/orders';
import type { SupplierContact, SupplierProduct } from '../shopping/product';

type PurchasedLine = {
  id: string;
  productAttribute: string;
  itemPriceStr: string;
  totalBuyAmount: number;
  /** Pieces that may still go into an after-sale. */
  maxAfterSaleAmount: number;
  /** 1: a gift. */
  giveaway: number;
};

export type PurchasedProduct = {
  productId: string;
  productStockPictureUrl: string;
  productTitle: string;
  giveaway: number;
  serviceGuaranteeDetailSimpleDtoList?: { serviceGuaranteeName: string }[];
  serviceStationPurchaseOrderProductAttributeDtoList?: PurchasedLine[];
};

/** What a card and the details both tell of an order that the station placed with a supplier. */
export type Purchase = {
  subOrderNumber: string;
  /** One of `orderStates`. */
  orderStatus: number;
  /** 1: the supplier may be reminded now. */
  orderRemind: number;
  /** 1: its goods can be put on sale with one tap. */
  isAutoOnSale: number;
  serviceStationOrderProductDtoList?: PurchasedProduct[];
};

export type ListedPurchase = Purchase & {
  supplierName: string;
  totalAmount: string;
  totalDiscountAmount: string;
  freightAmount: string;
  amountPayableStr: string;
  /** Kinds and pieces, in words. */
  productTotalAmount: string;
  /** 0: no evaluation is offered. */
  orderEvaluate: number;
  /** 1: a follow-up may be added to the evaluation `commentId`. */
  orderAppend: number;
  commentId?: string;
  /** 0: the supplier has withdrawn the goods. */
  isShelfState: number;
};

export type PurchaseDetail = Purchase & {
  shopId: string;
  shopName: string;
  cloudStoreId?: string;
  enterprisePhone: string;
  serviceStationId: string;
  /** 1: an application may be made. */
  afterSale: number;
  autoCancelEndTime?: string;
  createTime: string;
  payTime?: string;
  deliveryTime?: string;
  receivingTime?: string;
  orderLogisticsProgressDto?: LogisticsEntry;
  orderAddressDetailDto?: OrderAddress;
  productOrderPriceDetailDto?: OrderPrices;
  shopSimilarProductDtoList?: (SupplierProduct & { productId: string; cloudStoreId?: string })[];
  /** Of the similar products. */
  total?: number;
  hasNextPage?: boolean;
};

export type ReplenishedLine = {
  productStockId: string;
  productAttribute: string;
  itemPriceStr: string;
  /** Yuan that a piece costs more than it did then. */
  historyAgio: number;
  buyAmount: number;
  productStockNumber: number;
};

export type ReplenishedProduct = {
  productId: string;
  productMainPicture: string;
  productTittle: string;
  purchaseOrderProductQuickAttributeDtoList: ReplenishedLine[];
};

export type Replenishment = {
  supplierName?: string;
  lastTime?: string;
  purchaseOrderProductQuickDtoList?: ReplenishedProduct[];
};

export type StoreGoods = {
  id: string;
  cloudStoreId?: string;
  productPictureUrl: string;
  productTitle: string;
  price: string;
  productSales: number;
};

type Numbered = { orderNum: string };

/** A station as the buyer. */
export const purchases = {
  /** `orderStatus` is the tab: empty for all, n for the orders in state n - 1. */
  'order/detail/seriveStationPurchaseOrder': read.get<
    { orderStatus: number | '' } & Paging,
    {
      seriveStationPurchaseOrderSnapshotDtoList?: ListedPurchase[];
      total?: number;
      hasNextPage?: boolean;
    }
  >(),
  /** The page is that of the similar products; without one, the first. */
  'order/detail/seriveStationPurchaseOrderDetail': read.get<
    Numbered & Partial<Paging>,
    PurchaseDetail
  >({
    absent: notLoaded,
  }),

  'order/status/serviceStationCancelPurchaseOrder': contested.post<Numbered, None>(),
  'order/status/serviceStationDelOrder': contested.post<Numbered, None>(),
  'order/status/serviceStationRemindSuplier': contested.post<Numbered, None>(),
  'order/status/serviceStationPurchaseOrderConfirm': contested.post<Numbered, None>(),
  /** 143: all of them that may be sold are on sale; the message says more. */
  'order/manage/serviceStationProductsOnShelve': change.post<{ subOrderNum: string }, None, 143>(),
  /** Puts the order's goods into the purchase list. */
  'order/detail/serviceStationPurchaseOrderBuyAgain': change.post<Numbered, None>(),

  /** 105: the supplier has withdrawn the goods. */
  'order/detail/serviceStationPurchaseOrderQuickReplenishment': read.get<
    Numbered,
    Replenishment,
    105
  >(),
  'shoppingCard/serviceStationPurchaseOrderProductAmount': read.post<
    { shoppingCartAmountCalculationDetailVoList: readonly WantedStock[] },
    string
  >({ absent: '0.00' }),

  /** `orderType`: 0 overall, 1 sales, 2 price rising, 3 price falling, 4 newest. */
  'supplierProduct/supplierShopDetail': read.get<
    { supplierId: string; orderType: number } & Paging,
    {
      supplierContactDto?: SupplierContact;
      purchaseFavoriteProductDto?: StoreGoods[];
      total?: number;
      hasNextPage?: boolean;
    }
  >(),
};
