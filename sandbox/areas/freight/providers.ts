import { deliveryRoles, type delivery, type ProviderSummary } from '@/api/delivery/delivery';
import { cancelReasons } from '@/sandbox/books/delivery/catalogue';
import { heldFreight, ownFreight } from '@/sandbox/books/delivery/freightOrders';
import {
  driverOf,
  earningsOf,
  hoursOnlineToday,
  isAtWork,
  notePosition,
  riderOf,
  startLevelOf,
  toggleWork,
  type Provider,
} from '@/sandbox/books/delivery/providers';
import { sumOf } from '@/sandbox/books/money';
import { dayOf } from '@/sandbox/books/time';
import { signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { contactCustomer } from './contacts';
import { deliveriesOf } from './deliveries';
import { faceOf } from './views';

const calling =
  <Kind extends Provider>(find: (town: Town, userId: string) => Kind) =>
  (town: Town, call: Call<object>) => {
    const provider = find(town, signedIn(call).userId);
    notePosition(provider, call.params);
    return provider;
  };

/** Whoever calls, now at the position that the call carries; everyone else is refused. */
export const callingDriver = calling(driverOf);
export const callingRider = calling(riderOf);

type AsEither = { userRole?: number | string };

/** Someone may be an order's owner and a driver: which of them asks. Without a role, the owner. */
export const asksAsDriver = ({ params }: Call<AsEither>) =>
  Number(params.userRole) === deliveryRoles.provider;

/** The order that is named, if it belongs to the side that asks. */
export const freightOfCaller = (town: Town, call: Call<AsEither & { orderNum: string }>) =>
  (asksAsDriver(call) ? heldFreight : ownFreight)(
    town,
    signedIn(call).userId,
    call.params.orderNum,
  );

const isToday = (town: Town, at: number) => dayOf(at) === dayOf(town.now());

const summaryOf = (town: Town, provider: Provider): ProviderSummary => ({
  ...faceOf(town, provider.userId),
  workStatus: isAtWork(provider) ? 1 : 0,
  todayIncoming:
    sumOf(earningsOf(town, provider), ({ at, cents }) => (isToday(town, at) ? cents : 0)) / 100,
  startLevel: startLevelOf(provider),
});

export const providerHandlers: Handlers<typeof delivery> = {
  'code/driverCancelDeliveryOrderReason': () => cancelReasons.driver,
  'code/userCancelDeliveryOrderReason': () => cancelReasons.owner,
  'code/riderCancelErrandOrderReason': () => cancelReasons.rider,
  'code/userCancelErrandOrderReason': () => cancelReasons.customer,

  'chatMessage/contactOrderBuyerInit': (town, call) =>
    contactCustomer(town, signedIn(call).userId, call.params.orderNum),

  'driver/driverSummaryInfo'(town, call) {
    const driver = callingDriver(town, call);
    const onlineTime = Number(hoursOnlineToday(town, driver).toFixed(1));
    return { ...summaryOf(town, driver), onlineTime };
  },
  'rider/riderSummaryInfo': (town, call) => summaryOf(town, callingRider(town, call)),

  'driver/updateDriverWorkStatus'(town, call) {
    toggleWork(town, callingDriver(town, call));
    return {};
  },
  'rider/updateRiderWorkStatus'(town, call) {
    toggleWork(town, callingRider(town, call));
    return {};
  },

  'driver/reportingPosition'(town, call) {
    callingDriver(town, call);
    return {};
  },
  'rider/reportingPosition'(town, call) {
    callingRider(town, call);
    return {};
  },

  'order/status/someDayDriverCompleteDeliveryOrderNum'(town, call) {
    const done = deliveriesOf(town, callingDriver(town, call));
    return { todayAmount: done.filter(({ at }) => isToday(town, at)).length };
  },
};
