import { change, type None, notLoaded, read, contested } from '../operation';
import type { Paged, Paging } from '../paging';
import type {
  Cancellation,
  Coordinates,
  deliveryRoles,
  OrderAddress,
  OrderNum,
  ProviderDto,
  Step,
  UserRole,
  Whereabouts,
} from './delivery';

export const FastSendOrderStatus = {
  unpaid: 1,
  open: 2,
  openToOffers: 3,
  bargaining: 4,
  driverAgreed: 5,
  taken: 6,
  loading: 7,
  underWay: 8,
  arrived: 9,
  delivered: 10,
  done: 11,
  disputed: 12,
  cancelled: 13,
  decided: 14,
} as const;

/** Tonnes, cubic metres and metres. */
export type VehicleTypeInfo = {
  id: string;
  typeName: string;
  typePictureUrl: string;
  vehicleLoad: number;
  vehicleLoadVolume: number;
  vehicleLength: number;
  vehicleWidth: number;
  vehicleHeight: number;
};

export type CargoOwner = { userAvatarUrl: string; userNickName: string; phoneTailNumber: string };

export type DriverDto = ProviderDto & {
  driverId: string | number;
  licensePlateNumber: string;
  vehicleTypeName: string;
};

export type FreightPrice = {
  orderDisplayPriceDisplay: string;
  /** Both only while the price is still bargained over. */
  bargainingMinimumDisplay?: string;
  bargainingMaximumDisplay?: string;
  /** The extra services. */
  orderLabelList?: string[];
};

export type FreightRoute = {
  startAddress: OrderAddress;
  endAddress: OrderAddress;
  /** From the driver to the start. */
  currentDistanceDisplay: string;
  totalDistanceDisplay: string;
};

/** As lists have it. */
export type FastSendOrder = OrderNum &
  FreightPrice &
  FreightRoute & {
    orderStatus: number;
    /** 0 instant, else booked. */
    orderType: number;
    vehicleTypeName: string;
    enableBargaining: number;
    /** What drivers see until one has taken it. */
    singlePriceDisplay: string;
    /** Such as "03月05日 09:30". */
    startTime: string;
    startOrderAddressDetail: OrderAddress;
    endOrderAddressDetail: OrderAddress;
    deliveryOrderUserDto: CargoOwner & { phoneNumber: string };
    deliveryOrderDriverDto?: DriverDto;
  };

/** As the two maps have it. */
export type FreightOnMap = FastSendOrder & {
  bookTime: string;
  orderCreateTime: string;
  /** Until when it can be paid. */
  cancelDelayTime?: string;
  driverAddress?: Coordinates;
  bargainingUserNum: number;
  /** 0 the driver may answer, 1 customer service has it, 2 decided. */
  arbitrationStep?: number;
};

export type FreightDetails = FastSendOrder & {
  endTime: string;
  /** When the driver took it. */
  orderTime?: string;
  orderCompleteTime?: string;
  cancelTime?: string;
  cancelReason?: string;
  orderRemark: string;
  receiptPictureList?: string[];
  receiverName: string;
  receiverPhoneNumber: string;
  deliveryOrderGoodsInfoDto: {
    itemTypeName: string;
    goodsLength: number;
    goodsWidth: number;
    goodsHeight: number;
    predictWeightMin: number;
    /** 0: no upper bound. */
    predictWeightMax: number;
    goodsPictureUrlList?: string[];
  };
  deliveryOrderProductInfoDtoList?: { productName: string; productNum: number }[];
};

export type PaymentCodes = { wxPayCodeUrl?: string; aliPayCodeUrl?: string };

type BargainOffer = {
  userAvatarUrl: string;
  userNickName: string;
  submitTime: string;
  bargainPriceDisplay: string;
};

/** One driver's talk with the owner. */
export type Bargain = OrderNum &
  CargoOwner &
  FreightPrice &
  FreightRoute & {
    /** The latest first. `submitUserType` 0 is the owner. */
    deliveryOrderBargainingRecordDtoList?: (BargainOffer & {
      bargainNote?: string;
      submitUserType: number;
    })[];
    /** The offer that the reader may accept. */
    recordId?: string;
    confirmBargainPriceDisplay?: string;
  };

/** The latest offer of each driver's talk. */
type BargainList = OrderNum &
  CargoOwner &
  FreightPrice & { bargainingRecordSimpleDtoList?: (BargainOffer & { recordId: string })[] };

/** `recordId`: the offer that it answers. */
type NewOffer = OrderNum & { bargainPrice: number; bargainNote: string; recordId?: string };

const unsigned = { signed: false };
const step = contested.post<Step, None>(unsigned);
const offer = contested.post<NewOffer, None>(unsigned);

export const freightOrders = {
  'vehicle/type/allVehicleTypeInfo': read.get<None, VehicleTypeInfo[]>({
    signed: false,
    absent: [],
  }),

  'order/grab/newDeliveryOrderList': read.get<
    Whereabouts & Paging,
    Paged<'newDeliveryOrderDtoList', FastSendOrder>
  >(),
  'order/detail/deliveryOrderList': read.get<
    Whereabouts &
      Paging & {
        deliveryConsumerRole?: number;
        userRole: UserRole;
        orderStatusList: readonly number[];
      },
    Paged<'deliveryOrderListList', FastSendOrder>
  >(unsigned),
  /** The owner's read has no `userRole`. */
  'order/detail/deliveryOrderDetailSimpleInfo': read.get<
    Step & { userRole?: typeof deliveryRoles.provider },
    FreightOnMap
  >({
    ...unsigned,
    absent: notLoaded,
  }),
  'order/detail/deliveryOrderDetailInfo': read.get<Step & { userRole: UserRole }, FreightDetails>({
    ...unsigned,
    absent: notLoaded,
  }),
  'order/detail/deliveryOrderPayment': read.get<
    OrderNum,
    PaymentCodes & { orderTotalPriceDisplay: string }
  >({ ...unsigned, absent: notLoaded }),

  'order/grab/grabDeliveryOrder': contested.post<Step, None>(),
  'order/status/reachStartPoint': step,
  'order/status/loadingCompleted': step,
  'order/status/reachEndPoint': step,
  'order/status/uploadReceiptRecord': change.post<
    OrderNum & { receiptPictureCodeList: string[] },
    None
  >({
    signed: false,
    pictures: true,
  }),
  'order/status/cancelDeliveryOrder': contested.post<Cancellation, None>(unsigned),
  'order/status/deliveryOrderDelete': change.post<OrderNum & { userRole: UserRole }, None>(
    unsigned,
  ),

  'order/bargain/deliveryOrderBargainInit': read.get<Step, Bargain>({
    ...unsigned,
    absent: notLoaded,
  }),
  'order/bargain/ownerBargainingDetailInit': read.get<OrderNum & { recordId: string }, Bargain>({
    ...unsigned,
    absent: notLoaded,
  }),
  'order/bargain/ownerBargainingInit': read.get<OrderNum, BargainList>({
    ...unsigned,
    absent: notLoaded,
  }),
  'order/bargain/driverSubmitBargaining': offer,
  'order/bargain/ownerSubmitBargaining': offer,
  'order/bargain/driverConfirmBargaining': contested.post<OrderNum & { id: string }, None>(
    unsigned,
  ),
  'order/bargain/ownerConfirmBargaining': contested.post<OrderNum & { recordId: string }, None>(
    unsigned,
  ),
};
