import { change, type None, notLoaded, read, contested } from '../operation';
import type { Paged, Paging } from '../paging';
import type {
  Cancellation,
  Coordinates,
  OrderAddress,
  OrderNum,
  ProviderDto,
  Step,
  UserRole,
  Whereabouts,
} from './delivery';

export const ErrandOrderStatus = {
  unpaid: 1,
  open: 2,
  taken: 3,
  underWay: 4,
  delivered: 5,
  rated: 6,
  cancelled: 7,
} as const;

/** As lists have it. */
export type ErrandOrder = OrderNum & {
  orderStatus: number;
  itemTypeName: string;
  /** When it was placed. */
  orderTime: string;
  orderRealPayAmountDisplay: string;
  /** Also the rider's income. */
  orderTotalPriceDisplay: string;
  startAddress: OrderAddress;
  endAddress: OrderAddress;
  /** From the rider to either end. */
  startDistance: string;
  endDistance: string;
  totalMinutes: number;
  expectTime: string;
  errandOrderDriverDto?: ProviderDto;
};

export type RidersErrand = ErrandOrder & {
  startAddressDetail: OrderAddress;
  endAddressDetail: OrderAddress;
};

type Point = Coordinates & { detailAddress: string };

/** Details have the short pair while the errand waits for a rider, and the whole one after. */
export type ErrandEnds = {
  startAddressSimpleInfo?: Point;
  endAddressSimpleInfo?: Point;
  startOrderAddressDetail?: OrderAddress;
  endOrderAddressDetail?: OrderAddress;
};

export type ErrandDetails = Omit<ErrandOrder, 'startAddress' | 'endAddress'> &
  ErrandEnds & {
    pickupCode?: string;
    orderRemark: string;
    errandOrderGoodsInfoDto: {
      itemTypeName: string;
      /** Kilograms. */
      estimatedWeight: number;
      itemPictureUrlList?: string[];
    };
    /** Placed, paid, taken, picked up, delivered. */
    orderStatusHistoryDtoList: { updateTime: string }[];
  };

type Errands = Paged<'errandOrderListDtoList', RidersErrand>;

const unsigned = { signed: false };
/** Signed from the details, not from the hall. */
const step = contested.post<Step, None>({ signed: 'either' });

export const errands = {
  'order/grab/newErrandOrderList': read.get<Whereabouts & Paging, Errands>(),
  'order/detail/riderErrandOrderBriefInfo': read.get<
    Partial<Coordinates> & Paging & { orderStatusList: readonly number[] },
    Errands
  >(unsigned),
  'order/detail/riderErrandOrderDetail': read.get<Partial<Coordinates> & OrderNum, ErrandDetails>({
    ...unsigned,
    absent: notLoaded,
  }),
  'order/grab/grabErrandOrder': contested.post<Step, None>(),
  'order/status/errandOrderPickUp': step,
  'order/status/errandOrderArrived': step,
  'order/status/cancelErrandOrder': contested.post<Cancellation, None>(unsigned),
  'order/status/delErrandOrder': change.post<OrderNum & { userRole: UserRole }, None>(unsigned),
};
