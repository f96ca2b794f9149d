import { change, type None, notLoaded, read, contested } from '../operation';
import type { Paged, Paging } from '../paging';
import type { UserChatDto } from '../personal/chat';

/** `orderStatus` of goods, for customer, station and supplier alike. */
export const orderStates = {
  unpaid: 0,
  paid: 1,
  shipped: 2,
  received: 3,
  done: 4,
  cancelledByBuyer: 5,
  cancelledBySeller: 6,
  timedOut: 7,
} as const;

export type OrderState = (typeof orderStates)[keyof typeof orderStates];

export type OrderAddress = {
  contactUser: string;
  contactPhone: string;
  provinceName: string;
  cityName: string;
  areaName: string;
  townName: string;
  detailAddress: string;
};

export type OrderPrices = {
  totalAmount: string;
  packingFee: string;
  freightAmount: string;
  activitiesDiscountAmount: string;
  couponDiscountAmount: string;
  integralCreditAmount: string;
  discountAmount: string;
  orderTotalAmount: string;
  amountPayable: string;
};

/** Steps: 0 placed, 1 shipped, 2 on its way, 3 signed for. */
export type LogisticsEntry = { logisticsProgress: number; orderRemark: string; updateTime: string };

export type Logistics = {
  productPictureUrl: string;
  expressOrderNum?: string;
  expressName?: string;
  orderLogisticsProgressDtoList?: LogisticsEntry[];
};

export type OrderedGoods = {
  productStockPictureUrl: string;
  productTitle: string;
  productAttribute: string;
  itemPriceStr: string;
  totalBuyAmount: number;
};

export type OrderItem = OrderedGoods & {
  id: string;
  productId: string;
  /** 1: a preferential product. */
  productType: number;
  /** 1: a gift. */
  giveaway: number;
  itemNum: number;
  canAfterSaleAmount: number;
  /** 1: an application may be made for this item. */
  afterSale: number;
  /** 2 refund, 1 return, 0 exchange. */
  afterSaleType?: number;
  refundApplyState?: number;
  returnExchangeApplyState?: number;
  applyNumber?: string;
  /** 0 while the customer keeps the application's record. */
  userDeleteAfterSale?: number;
};

/** What a card and the details both tell of a customer's order. */
export type CustomerOrder = {
  suborderNumber: string;
  /** One of `orderStates`. */
  orderStatus: number;
  /** 1: the seller may be reminded now. */
  orderRemind: number;
  /** 0: no evaluation is offered. */
  orderEvaluate: number;
  /** 1: a follow-up may be added to the evaluation `commentId`. */
  orderAppend: number;
  commentId?: string;
  /** 2 a cloud store, 3 a station. */
  storeType: number;
  storeName: string;
};

export type OrderSnapshot = CustomerOrder & {
  userProductOrderProductDto: OrderedGoods;
  productTotalAmount: number;
  amountPayableStr: string;
};

export type OrderDetail = CustomerOrder & {
  /** The store's. */
  id: string;
  afterSale: number;
  enterprisePhone: string;
  autoCancelEndTime?: string;
  createTime: string;
  payTime?: string;
  payMethod?: number;
  orderIntegration?: number;
  deliveryTime?: string;
  expressOrderNum?: string;
  expressName?: string;
  receivingTime?: string;
  orderAddressDetailDto?: OrderAddress;
  orderLogisticsProgressDto?: LogisticsEntry;
  productOrderPriceDetailDto?: OrderPrices;
  userProductOrderProductDtoList?: OrderItem[];
};

type Numbered = { orderNum: string };

export const orders = {
  /** Type 0 lists all, type n the orders in state n - 1. */
  'order/detail/userProductOrderSearch': read.get<
    { userProductOrderSearchType: number } & Paging,
    Paged<'userProductOrderSnapshotDtoList', OrderSnapshot>
  >(),
  'order/detail/userProductOrderDetail': read.get<Numbered, OrderDetail>({ absent: notLoaded }),
  'order/detail/userProductOrderLogisticsProgress': read.get<Numbered, Logistics>({
    absent: notLoaded,
  }),
  'order/detail/serviceStationPurchaseOrderLogisticsProgress': read.get<Numbered, Logistics>({
    absent: notLoaded,
  }),

  'order/status/userRemindEnterprise': contested.post<Numbered, None>(),
  'order/status/userConfirmReceipt': contested.post<Numbered, None>(),
  'order/status/userCancelProductOrder': contested.post<Numbered, None>(),
  'order/status/userDelOrder': contested.post<Numbered, None>(),
  /** Puts the order's goods into the cart. */
  'order/detail/userBuyAgain': change.post<Numbered, None>(),

  /** `orderType` is the number's prefix; freight and errands reach their driver or rider. */
  'chatMessage/contactOrderProvider': read.post<
    Numbered & { orderType: string; userRole: number; userSubjectId: string },
    UserChatDto
  >({ absent: notLoaded }),
};
