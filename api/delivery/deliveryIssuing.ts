import { change, type None, notLoaded, read } from '../operation';
import type { OrderAddress, OrderNum, PriceDetail } from './delivery';
import type { VehicleTypeInfo } from './freightOrders';

/** Who orders: a person, a company's own account, or one of its staff. */
export const consumerRoles = { personal: 0, company: 1, staff: 2 } as const;
export type ConsumerRole = (typeof consumerRoles)[keyof typeof consumerRoles];

export type Consumer = {
  deliveryConsumerRole: ConsumerRole;
  userNickName: string;
  userAvatarUrl: string;
  /** Of `consumerRoles`, whichever is in use; `company` also for someone who only applied. */
  userRealRole: number;
  /** Of the company's application: one of `applyStates`. */
  applyState?: number;
  approvalRecommend?: string;
  /** One of `staffStates`. */
  staffState?: number;
};

export type Estimate = { realPayAmountDisplay: string; priceDetailDtoList: PriceDetail[] };

export type FreightEstimate = Estimate & {
  bargainingMinimumDisplay: string;
  bargainingMaximumDisplay: string;
};

export type Trip = Record<
  'startLatitude' | 'startLongitude' | 'endLatitude' | 'endLongitude',
  number
>;

export type ExtraService = {
  id: string;
  serviceName: string;
  serviceTips: string;
  serviceCode: string;
};

/** `chargingMode` 0 is a price for the whole band, any other one for each kilometre or kilogram. */
export type Charge = { chargingPriceDisplay: string; chargingMode: number };

export type DistanceCharge = Charge & { startDistance: number; endDistance: number };

export type FreightStandard = {
  vehicleTypeInfoDto: VehicleTypeInfo;
  distanceChargeStandardDtoList?: DistanceCharge[];
  vehicleExtraCostTipsDtoList?: { costName: string; costTips: string }[];
};

export type ErrandStandard = {
  errandDistanceChargeStandardSimpleDtoList?: DistanceCharge[];
  errandWeightChargeStandardSimpleDtoList?: (Charge & { startWeight: number; endWeight: number })[];
  errandTimeChargeStandardSimpleDtoList?: { chargeName: string; chargingPriceDisplay: string }[];
};

/** Percent and yuan. */
export type PremiumRate = { errandPremiumRateStr: string; maxCompensationAmountStr: string };

/** What the estimate and the order have in common. */
export type FreightTerms = {
  deliveryConsumerRole: ConsumerRole;
  startTime: string;
  endTime: string;
  /** The fee itself. */
  insuredPrice: number;
  areaId?: string;
  vehicleTypeId: string;
};

export type NewFreight = FreightTerms & {
  bargainingMinimum: number;
  bargainingMaximum: number;
  enableBargaining: 0 | 1;
  startAddress: OrderAddress;
  endAddress: OrderAddress;
  deliveryOrderGoodsInfoVo: {
    goodsLength: number;
    goodsWidth: number;
    goodsHeight: number;
    goodsPictureCodeList: string[];
    itemTypeId: string;
    predictWeightMin: number;
    /** 0: no upper bound. */
    predictWeightMax: number;
  };
  deliveryOrderExtraServiceList: string[];
  orderRemark: string;
  orderSource: 0;
  /** 0 instant, 1 booked. */
  orderType: 0 | 1;
  deviceId: string;
};

/** With a `settlementDay` the company's bill is overdue, and no order was made. */
export type IssuedFreight = Partial<OrderNum> & {
  settlementDay?: number;
  brokerContactPhone?: string;
};

export type NewErrand = {
  errandOrderGoodsInfoVo: {
    goodsPictureCodeList: string[];
    itemTypeId: string;
    estimatedWeight: number;
  };
  /** Month and day may be unpadded. */
  pickupTime: string;
  /** The goods' value. */
  insuredPrice: number;
  orderRemark: string;
  suborderNumber: string;
};

export type EarlierErrand = {
  startAddress: OrderAddress;
  endAddress: OrderAddress;
  errandOrderGoodsInfoSimpleDto: { itemTypeId: string; estimatedWeight: number };
  insuredPriceStr?: string;
  errandPremiumFeeStr?: string;
  orderRemark?: string;
  areaId?: string;
};

type InArea = { areaId?: string };

const unsigned = { signed: false };
const creating = { pictures: true, silent: [819] };

export const deliveryIssuing = {
  'delivery/common/deliveryConsumerInit': read.get<{ deliveryConsumerRole: number }, Consumer>({
    absent: notLoaded,
  }),
  'vehicle/charge/estimatePriceDetail': read.get<Trip & FreightTerms, FreightEstimate>({
    ...unsigned,
    absent: notLoaded,
  }),
  'vehicle/charge/chargingStandard': read.get<InArea, FreightStandard[]>({
    signed: false,
    absent: [],
  }),
  'vehicle/extra/service/allVehicleExtraService': read.get<None, ExtraService[]>({
    signed: false,
    absent: [],
  }),
  'order/create/delivery': change.post<NewFreight, IssuedFreight>(creating),

  'errand/errandPremiumRate': read.get<None, PremiumRate>({ absent: notLoaded }),
  'errand/errandPremiumFeeCal': read.get<{ insuredPrice: string }, { errandPremiumFeeStr: string }>(
    {
      absent: notLoaded,
    },
  ),
  'errand/errandPriceDetail': read.get<
    Trip & InArea & { pickupTime: string; insuredPrice: number; estimatedWeight: number },
    Estimate
  >({ ...unsigned, absent: notLoaded }),
  'errand/errandChargeStandard': read.get<InArea, ErrandStandard>({
    ...unsigned,
    absent: notLoaded,
  }),
  'order/create/errand': change.post<
    NewErrand & InArea & { startAddress: OrderAddress; endAddress: OrderAddress },
    Partial<OrderNum>
  >(creating),
  /** The shop order gives the addresses. */
  'order/create/cashierProductOrderCreate': change.post<NewErrand, Partial<OrderNum>>(creating),
  'order/detail/errandOrderBuyAgain': read.get<OrderNum, EarlierErrand>({ absent: notLoaded }),
};
