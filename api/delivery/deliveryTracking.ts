import { change, contested, type None, notLoaded, read } from '../operation';
import type { Paged, Paging } from '../paging';
import type { Coordinates, OrderAddress, OrderNum, PriceDetail, UserRole } from './delivery';
import type { ErrandDetails, ErrandOrder } from './errands';
import type { DriverDto, FastSendOrder, PaymentCodes } from './freightOrders';

// What a customer reads and does once freight or an errand is ordered.

export type Receipt = {
  deliveryOrderDriverDto?: DriverDto;
  orderTotalPriceDisplay: string;
  receiptPictureUrlList?: string[];
  driverPaymentInfoInitDto?: PaymentCodes;
};

export type Statement = { userAvatarUrl: string; userNickName: string; submitTime: string };

export type Arbitration = FastSendOrder & {
  /** 0 the driver may answer, 1 customer service has it, 2 decided. */
  arbitrationStep: number;
  /** With what the owner pays in the end. */
  orderArbitrationResultDto?: Statement & {
    arbitrationResult?: string;
    userRealPayAmount: number;
    userRealPayAmountDisplay: string;
  };
  deliveryOrderArbitrationDtoList?: (Statement & {
    arbitrationReason?: string;
    arbitrationPictureList?: string[];
  })[];
};

type OwnErrand = ErrandDetails & {
  startOrderAddressDetail: OrderAddress;
  endOrderAddressDetail: OrderAddress;
};

export type ErrandOnMap = OwnErrand & {
  errandOrderDriverAddressDto?: Coordinates;
  totalDistanceDisplay: string;
  /** Until when it can be paid, and then until when it waits for a rider. */
  cancelDelayTime?: string;
};

export type PricedErrand = OwnErrand & {
  orderPriceDetailDtoList?: (Omit<PriceDetail, 'price'> & { price: string })[];
};

/** Two a star. */
export type Rating = { orderStar: number; orderEvaluation: string };

const unsigned = { signed: false };
const rate = contested.post<OrderNum & Rating, None>(unsigned);

export const deliveryTracking = {
  'order/detail/deliveryOrderConfirmReceiptInit': read.get<OrderNum, Receipt>({
    ...unsigned,
    absent: notLoaded,
  }),
  'order/status/confirmReceipt': rate,
  'order/status/deliveryOrderArbitration': change.post<
    OrderNum & {
      userRole: UserRole;
      arbitrationReason: string;
      arbitrationPictureCodeList: string[];
    },
    None
  >({ signed: false, pictures: true }),
  'order/detail/deliveryOrderArbitrationDetail': read.get<
    OrderNum & { userRole: UserRole },
    Arbitration
  >({ ...unsigned, absent: notLoaded }),

  'order/detail/userErrandOrderBriefInfo': read.get<
    Paging & { orderStatusList: readonly number[] },
    Paged<'errandOrderBriefInfoDtoList', ErrandOrder>
  >(unsigned),
  'order/detail/userErrandOrderMapInfo': read.get<
    Partial<Coordinates> & OrderNum,
    ErrandOnMap | undefined
  >({ ...unsigned, absent: undefined }),
  'order/detail/userErrandOrderDetail': read.get<OrderNum, PricedErrand | undefined>({
    ...unsigned,
    absent: undefined,
  }),
  'order/status/errandOrderSubmitEvaluation': rate,
};
