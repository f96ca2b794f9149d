import { change, type None, notLoaded, read, contested } from '../operation';
import type { Paging } from '../paging';
import type { OrderAddress, OrderedGoods, OrderPrices } from '../shopping/orders';

/** What a card and the details both tell of an order that a customer placed with the station. */
export type Sale = {
  /** One of `orderStates`. */
  orderStatus: number;
  /** 0 delivered, 1 fetched at the station. */
  distributionMode: number;
  /** Who delivers: 0 the station, 1 a runner. */
  adoptionMode: number;
  /** 1: a runner has been called. */
  isCall: number;
  /** 1: the buyer may be reminded to pay. */
  orderRemind: number;
  autoCancelEndTime?: string;
  /** The runner's while one carries it, else the buyer's. */
  contactPhoneNum?: string;
};

export type ListedSale = Sale & {
  suborderNumber: string;
  /** When the buyer expects the goods. */
  deliveryTime?: string;
  totalAmount: string;
  totalDiscountAmount: string;
  freightAmount: string;
  amountPayable: string;
  serviceStationOrderProductDtoList?: OrderedGoods[];
};

export type SaleReview = {
  id: string;
  userSimpleInfoDto?: { userAvatarUrl?: string; userNickName: string };
  createTimeStr: string;
  /** 0 to 10, two to a star. */
  starLevel: number;
  commentDetail: string;
  commentPictureUrlList?: string[];
  commentReplyList?: { userName: string; commentContent: string }[];
};

export type SalePrices = Pick<
  OrderPrices,
  | 'totalAmount'
  | 'freightAmount'
  | 'activitiesDiscountAmount'
  | 'orderTotalAmount'
  | 'amountPayable'
>;

export type SaleDetail = Sale & {
  subOrderNumber: string;
  orderLogisticsProgressDto?: { orderRemark: string };
  orderAddressDetailDto?: Partial<OrderAddress>;
  userProductOrderProductDtoList?: (OrderedGoods & { productOrderCommentDto?: SaleReview })[];
  orderProductBuyAmount: number;
  totalProductWeight: string;
  productOrderPriceDetailDto?: SalePrices;
  /** The buyer's message. */
  orderRemark?: string;
  createTime: string;
  payTime?: string;
  cancelTime?: string;
  /** When it was shipped. */
  deliveryTime?: string;
  receivingTime?: string;
  /** The station's own, newest first. */
  orderRemarkList?: string[];
};

export type DeliveryStep = { deliveryStatus: number; orderRemark: string; updateTime: number };

type Numbered = { orderNum: string };
type Delivery = { orderNumber: string; adoptionMode: 0 | 1 };

/** A station as the seller. */
export const sales = {
  'order/detail/serviceStationSalesOrders': read.get<
    { orderStatus: number | '' } & Paging,
    { serviceStationSalesOrderSearchDtoList?: ListedSale[]; total?: number; hasNextPage?: boolean }
  >(),
  'order/detail/serviceStationOrderDetail': read.get<Numbered, SaleDetail>({ absent: notLoaded }),
  'order/detail/serviceOrderLogisticsProgress': read.get<
    Numbered,
    { productOrderChangeHis?: DeliveryStep[] }
  >(),

  'order/status/serviceStationCancelOrder': contested.post<Numbered, None>(),
  'order/status/serviceStationRemindPayment': contested.post<Numbered, None>(),
  /** Calls a runner. */
  'order/status/serviceStationDelivery': contested.post<Delivery, None>(),
  /** The station delivers it itself. */
  'order/status/serviceStationConfirmDelivery': contested.post<Delivery, None>(),
  /** The buyer has fetched it. */
  'order/status/serviceStationConfirmUser': contested.post<Numbered, None>(),

  'order/comment/reply/serviceStationRemarkOrder': change.post<
    { subOrderNum: string; serviceStationCommentContent: string },
    None
  >({ signed: false }),
  'order/comment/reply/serviceStationOrderComment': change.post<
    { commentId: string; serviceStationCommentContent: string },
    None,
    819
  >({ signed: false, silent: [819] }),
};
