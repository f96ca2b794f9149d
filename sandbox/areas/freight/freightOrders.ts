/*
 * Serves the freight pages of both sides: finding and grabbing orders, the driver's steps,
 * bargaining, cancelling and hiding. Handlers first settle who is calling and how that person is
 * tied to the order, then hand over to the order or bargaining book, which keeps the rules. Prices
 * arrive in yuan, are held in cents and leave as text. Before an order is taken any driver may
 * look it up and bid; afterwards the steps need its holder.
 */
import type { Bargain, freightOrders } from '@/api/delivery/freightOrders';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import {
  driverAccepts,
  driverOffers,
  findOffer,
  latestOffers,
  openAnswer,
  ownerAccepts,
  ownerOffers,
  threadOf,
  type Bid,
} from '@/sandbox/books/delivery/bargaining';
import { vehicleTypes } from '@/sandbox/books/delivery/catalogue';
import {
  cancelFreight,
  findFreight,
  freightStatus as is,
  grabFreight,
  handInReceipts,
  heldFreight,
  hideFreight,
  ownFreight,
  stepFreight,
  type FreightOrder,
  type Offer,
} from '@/sandbox/books/delivery/freightOrders';
import type { Driver } from '@/sandbox/books/delivery/providers';
import { centsOf, yuan } from '@/sandbox/books/money';
import { keepPicture } from '@/sandbox/books/pictures';
import { timeText } from '@/sandbox/books/time';
import { refuse, signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import { inStatuses, nearestFirst } from './lists';
import { asksAsDriver, callingDriver, freightOfCaller } from './providers';
import { faceOf, freightDetails, freightOnMap, freightRecord } from './views';

type About = Call<{ orderNum: string; userRole?: number | string }>;

/**
 * The owner's way to an order: a stranger's number is refused as if the order didn't exist.
 */
const owned = (town: Town, call: About) =>
  ownFreight(town, signedIn(call).userId, call.params.orderNum);

/**
 * The driver's way to an order: only the one who carries it gets through.
 */
const held = (town: Town, call: About) =>
  heldFreight(town, callingDriver(town, call).userId, call.params.orderNum);

/** An owner reads the own order; a driver any. */
const readFreight = (town: Town, call: About): [FreightOrder, Driver?] =>
  asksAsDriver(call)
    ? [findFreight(town, call.params.orderNum), callingDriver(town, call)]
    : [owned(town, call)];

/**
 * The given status is the one the order must be in, not the one it gets. Reaching the start point
 * thus works only from taken, and a repeated or early tap is refused.
 */
const stepFrom = (status: Parameters<typeof stepFreight>[2]) => (town: Town, call: About) => {
  stepFreight(town, held(town, call), status);
  return {};
};

/**
 * The note may be missing despite its type, so it falls back to empty text before the check. The
 * recordId names the offer being answered and is undefined for a first bid.
 */
function bidOf(sent: { bargainPrice: number; bargainNote: string; recordId?: string }): Bid {
  const note = sent.bargainNote ?? '';
  refuseSensitive(note);
  return { cents: centsOf(sent.bargainPrice), note, answers: sent.recordId };
}

/**
 * The face is that of the given user, who need not be the one who made the offer.
 */
const offerRecord = (town: Town, userId: string, { at, cents }: Offer) => ({
  ...faceOf(town, userId),
  submitTime: timeText(at),
  bargainPriceDisplay: yuan(cents),
});

/**
 * Lifts the fields of the user part to the top level, where they win over fields of the same name
 * in the record.
 */
function bargainHead(town: Town, order: FreightOrder, reader?: Driver) {
  const record = freightRecord(town, order, reader);
  return { ...record, ...record.deliveryOrderUserDto };
}

/**
 * The open offer is the one the reader can respond to, and the caller chooses it. Without it both
 * recordId and the price to confirm are undefined. Senders are marked 0 for the owner and 1 for
 * the driver.
 */
const threadRecord = (town: Town, order: FreightOrder, driverId: string, open?: Offer) =>
  ({
    deliveryOrderBargainingRecordDtoList: threadOf(order, driverId).map((offer) => ({
      ...offerRecord(town, offer.byOwner ? order.ownerId : driverId, offer),
      bargainNote: offer.note,
      submitUserType: offer.byOwner ? 0 : 1,
    })),
    recordId: open?.id,
    confirmBargainPriceDisplay: open && yuan(open.cents),
  }) satisfies Partial<Bargain>;

export const freightOrderHandlers: Handlers<typeof freightOrders> = {
  'vehicle/type/allVehicleTypeInfo': () => vehicleTypes.map(({ info }) => info),

  'order/grab/newDeliveryOrderList'(town, call) {
    const driver = callingDriver(town, call);
    const { rangeKm, instant, booked } = driver.receiving;
    // The range relies on the numeric order of the statuses, so orders under bargaining stay
    // listed until one driver has taken them. Drivers don't see their own orders, and each order
    // must match their setting for booked or instant work.
    const open = town.freightOrders.filter(
      (order) =>
        order.status >= is.open &&
        order.status < is.taken &&
        order.ownerId !== driver.userId &&
        (order.booked ? booked : instant),
    );
    const { entries, ...counts } = readPage(nearestFirst(open, driver, rangeKm), call.params);
    return {
      ...counts,
      newDeliveryOrderDtoList: entries.map((order) => freightRecord(town, order, driver)),
    };
  },

  'order/detail/deliveryOrderList'(town, call) {
    const { deliveryConsumerRole, orderStatusList } = call.params;
    const asDriver = asksAsDriver(call);
    const { userId } = asDriver ? callingDriver(town, call) : signedIn(call);
    // Both sides of the comparison become booleans: role 0 matches orders without a company,
    // another number those on a company's bill. A missing role counts as 0.
    const own = town.freightOrders.filter(({ carrier, ownerId, companyId }) =>
      asDriver
        ? carrier?.driverId === userId
        : ownerId === userId && !companyId === !Number(deliveryConsumerRole),
    );
    const { entries, ...counts } = readPage(inStatuses(own, userId, orderStatusList), call.params);
    return { ...counts, deliveryOrderListList: entries.map((order) => freightRecord(town, order)) };
  },

  'order/detail/deliveryOrderDetailSimpleInfo': (town, call) =>
    freightOnMap(town, ...readFreight(town, call)),

  'order/detail/deliveryOrderDetailInfo': (town, call) =>
    freightDetails(town, ...readFreight(town, call)),

  'order/detail/deliveryOrderPayment': (town, call) => ({
    orderTotalPriceDisplay: yuan(held(town, call).cents),
    ...callingDriver(town, call).payCodes,
  }),

  'order/grab/grabDeliveryOrder'(town, call) {
    grabFreight(town, findFreight(town, call.params.orderNum), callingDriver(town, call).userId);
    return {};
  },

  'order/status/reachStartPoint': stepFrom(is.taken),
  'order/status/loadingCompleted': stepFrom(is.loading),
  'order/status/reachEndPoint': stepFrom(is.underWay),

  'order/status/uploadReceiptRecord'(town, call) {
    // The holder is checked before a picture is stored, so a refused call leaves none behind. A
    // missing list is handed on as an empty one.
    const order = held(town, call);
    const sent = call.params.receiptPictureCodeList ?? [];
    handInReceipts(
      town,
      order,
      sent.map((picture) => keepPicture(town, picture)),
    );
    return {};
  },

  'order/status/cancelDeliveryOrder'(town, call) {
    const { cancelReason } = call.params;
    // The text is checked first, so a refused reason leaves the order uncancelled.
    refuseSensitive(cancelReason);
    cancelFreight(town, freightOfCaller(town, call), signedIn(call).userId, cancelReason);
    return {};
  },

  'order/status/deliveryOrderDelete'(town, call) {
    hideFreight(town, freightOfCaller(town, call), signedIn(call).userId);
    return {};
  },

  'order/bargain/deliveryOrderBargainInit'(town, call) {
    const driver = callingDriver(town, call);
    const order = findFreight(town, call.params.orderNum);
    // Once the order is taken only its own driver still sees the bargain; others learn whether it
    // was cancelled or went to someone else.
    if (order.status >= is.taken && order.carrier?.driverId !== driver.userId)
      refuse(400, order.cancellation ? '订单已取消' : '手慢了，订单已被抢走');
    // A taken order has nothing left to confirm, so the driver's page gets no recordId.
    const open = order.status < is.taken ? openAnswer(order, driver.userId) : undefined;
    return {
      ...bargainHead(town, order, driver),
      ...threadRecord(town, order, driver.userId, open),
    };
  },

  'order/bargain/ownerBargainingDetailInit'(town, call) {
    const order = owned(town, call);
    // Any offer of the thread leads to its driver, so the page may arrive with an outdated id and
    // still show the newest offer.
    const { driverId } = findOffer(order, call.params.recordId);
    const [latest] = threadOf(order, driverId);
    // Unlike the driver's page, this passes the newest offer whoever made it; ownerAccepts refuses
    // one the driver hasn't agreed to.
    return { ...bargainHead(town, order), ...threadRecord(town, order, driverId, latest) };
  },

  'order/bargain/ownerBargainingInit'(town, call) {
    const order = owned(town, call);
    return {
      ...bargainHead(town, order),
      bargainingRecordSimpleDtoList: latestOffers(order).map((offer) => ({
        ...offerRecord(town, offer.driverId, offer),
        recordId: offer.id,
      })),
    };
  },

  'order/bargain/driverSubmitBargaining'(town, call) {
    const { userId } = callingDriver(town, call);
    // Uses findFreight because a bidding driver doesn't hold the order yet.
    driverOffers(town, findFreight(town, call.params.orderNum), userId, bidOf(call.params));
    return {};
  },

  'order/bargain/ownerSubmitBargaining'(town, call) {
    ownerOffers(town, owned(town, call), bidOf(call.params));
    return {};
  },

  'order/bargain/driverConfirmBargaining'(town, call) {
    const { userId } = callingDriver(town, call);
    // The driver's page sends the offer as id, the owner's as recordId.
    driverAccepts(town, findFreight(town, call.params.orderNum), userId, call.params.id);
    return {};
  },

  'order/bargain/ownerConfirmBargaining'(town, call) {
    ownerAccepts(town, owned(town, call), call.params.recordId);
    return {};
  },
};
