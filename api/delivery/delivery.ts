import { change, type None, notLoaded, read } from '../operation';
import type { RegionIds } from '../personal/addressBook';
import type { UserChatDto } from '../personal/chat';

// What freight orders ("03") and errands ("06") have in common.

/** `userRole` of both; the provider is the driver or the rider. */
export const deliveryRoles = { customer: 0, provider: 1 } as const;
export type UserRole = (typeof deliveryRoles)[keyof typeof deliveryRoles];

export type Coordinates = { latitude: number; longitude: number };

export type OrderAddress = Coordinates &
  RegionIds & { detailAddress: string; contactUser: string; contactPhone: string };

/** Coordinates are left out while the phone has stored none. */
export type Whereabouts = Partial<Coordinates> & { deviceId: string };

export type OrderNum = { orderNum: string };

/** What a driver or rider sends with each step. */
export type Step = Whereabouts & OrderNum;

export type Cancellation = OrderNum & { cancelReason: string; userRole: UserRole };

export type Code = { id: string; codeValue: string };

/** `price` is below zero for a reduction. */
export type PriceDetail = { priceName: string; priceDisplay: string; price: number };

export type ProviderDto = {
  userAvatarUrl: string;
  userNickName: string;
  userPhone: string;
  /** 0 to 10, two a star. */
  startLevel: number;
};

export type ProviderSummary = {
  /** 0 off work. */
  workStatus: number;
  userNickName: string;
  userAvatarUrl: string;
  todayIncoming: number;
  /** Hours; drivers only. */
  onlineTime?: number;
  startLevel: number;
};

const codes = read.get<None, Code[]>({ signed: false, absent: [] });
const summary = read.get<None, ProviderSummary>({ signed: false, absent: notLoaded });
/** Carries no value: the server turns the state round. */
const toggle = change.post<None, None>({ emptyBody: true });
const report = read.post<Required<Whereabouts>, None>();

export const delivery = {
  'code/driverCancelDeliveryOrderReason': codes,
  'code/userCancelDeliveryOrderReason': codes,
  'code/riderCancelErrandOrderReason': codes,
  'code/userCancelErrandOrderReason': codes,
  'chatMessage/contactOrderBuyerInit': read.get<
    OrderNum & { messageHistoryNum: number; orderType: string },
    UserChatDto
  >({ absent: notLoaded }),
  'driver/driverSummaryInfo': summary,
  'rider/riderSummaryInfo': summary,
  'driver/updateDriverWorkStatus': toggle,
  'rider/updateRiderWorkStatus': toggle,
  'driver/reportingPosition': report,
  'rider/reportingPosition': report,
  'order/status/someDayDriverCompleteDeliveryOrderNum': read.get<None, { todayAmount: number }>({
    signed: false,
    absent: notLoaded,
  }),
};
