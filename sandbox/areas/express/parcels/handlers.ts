/*
 * Serves the parcel calls of customers and stations, for kept parcels that wait for pick-up and
 * for sent ones that wait for a courier. Customers reach parcels through `customerOf`, station
 * members through the station that `callersStation` finds for them, so an order number alone opens
 * nothing. Handlers that change a parcel find it first, pass it to a function in `parcels` that
 * checks its status, and write the station's log last, so a refused call leaves no log entry.
 * Lists are filtered and sorted here, then cut by `readPage` and shaped by `rowView`.
 */
import { ExpressOrderStatus, parcelRoles, type parcels } from '@/api/station/parcels';
import { itemTypes } from '@/sandbox/books/itemTypes';
import {
  callersStation,
  couriersOf,
  findStation,
  logChange,
  stationOf,
} from '@/sandbox/books/places/stations';
import { newestFirst, timeText } from '@/sandbox/books/time';
import { signedIn, type Call, type Handlers, type Received } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import {
  cancelOrder,
  confirmOrder,
  customerOf,
  deposit,
  findParcel,
  handOut,
  handOver,
  refuseOrder,
  send,
  type Parcel,
} from './parcels';
import { companyView, detailView, rowView } from './views';

type Kind = Parcel['kind'];
type Asked<Path extends keyof typeof parcels> = Call<Received<(typeof parcels)[Path]>>;
type ListCall = Asked<'order/detail/stationCollectionExpressList'>;

/**
 * Ownership is worked out anew for each parcel: by sender for a sent one, by the receiver's phone
 * for a kept one. A walk-in's parcel has no customer and so shows up for nobody here.
 */
function callersParcels(town: Town, call: Call, kind: Kind) {
  const { userId } = signedIn(call);
  return newestFirst(
    town.parcels.filter((parcel) => parcel.kind === kind && customerOf(town, parcel) === userId),
    ({ createdAt }) => createdAt,
  );
}

/**
 * A sent parcel has no waybill before the hand-over. Without the first test, a call that leaves
 * the number out would match all of those, as undefined equals undefined.
 */
const byWaybill = (town: Town, call: Asked<'order/detail/expressNumberSearch'>, kind: Kind) =>
  callersParcels(town, call, kind)
    .filter(
      ({ expressNumber }) => expressNumber && expressNumber === call.params.expressNumber?.trim(),
    )
    .map(rowView);

/** An empty list of values lets every value through. */
const among = (joined: string | undefined, value: string | number) =>
  !joined || joined.split(',').includes(String(value));

/** A parcel that was picked up stays live for the desk's day and for the scanner. */
const isLive = ({ status }: Parcel) => status < ExpressOrderStatus.handedOver;

/**
 * Both the station lists and the search by marking code start here, so `checkHistory` and
 * `orderStatus` narrow a code search too. History means that `endedAt` is set, whatever the
 * status; otherwise `isLive` decides.
 */
function stationsParcels(
  town: Town,
  call: Call<Pick<ListCall['params'], 'checkHistory' | 'orderStatus'>>,
  kind: Kind,
) {
  const { id } = callersStation(town, call);
  const history = call.params.checkHistory === '1';
  // History is sorted by when a parcel ended, the live list by when it came in.
  return newestFirst(
    town.parcels.filter(
      (parcel) =>
        parcel.kind === kind &&
        parcel.stationId === id &&
        (history ? parcel.endedAt !== undefined : isLive(parcel)) &&
        among(call.params.orderStatus, parcel.status),
    ),
    ({ createdAt, endedAt = 0 }) => (history ? endedAt : createdAt),
  );
}

/**
 * Times are compared as text, so `startTime` and `endTime` must have the format of `timeText`, and
 * that format must sort as time does. Both ends are inclusive, and an absent bound or set filters
 * nothing.
 */
function stationsPage(town: Town, call: ListCall, kind: Kind) {
  const { startTime, endTime, itemTypeIdSet, expressIdSet } = call.params;
  const all = stationsParcels(town, call, kind).filter(
    ({ createdAt, itemTypeId, courier }) =>
      (!startTime || timeText(createdAt) >= startTime) &&
      (!endTime || timeText(createdAt) <= endTime) &&
      among(itemTypeIdSet, itemTypeId) &&
      among(expressIdSet, courier.id),
  );
  // The page is cut from the filtered list, so the counts that `readPage` returns go with the
  // filters and not with the whole shelf.
  const { entries, ...counts } = readPage(all, call.params);
  return { rows: entries.map(rowView), ...counts };
}

/**
 * No guard against an empty code is needed as in `byWaybill`, because a parcel has its marking
 * code from the start.
 */
const byCode = (town: Town, call: Asked<'order/detail/markingCodeSearch'>, kind: Kind) =>
  stationsParcels(town, call, kind)
    .filter(({ markingCode }) => markingCode === call.params.markingCode?.trim())
    .map(rowView);

/**
 * The role in the call only selects which check applies, and grants nothing by itself. Someone who
 * names the station role must belong to the parcel's station; anyone else must be its customer. A
 * parcel that fails the check gives the same refusal as one that does not exist.
 */
function detail(town: Town, call: Call<{ orderNum: string; userRole: string }>, kind: Kind) {
  const { userId } = signedIn(call);
  const asksAsStation = Number(call.params.userRole) === parcelRoles.station;
  const mayRead = (parcel: Parcel) =>
    parcel.kind === kind &&
    (asksAsStation
      ? stationOf(town, userId)?.id === parcel.stationId
      : customerOf(town, parcel) === userId);
  return detailView(town, findParcel(town, call.params.orderNum, mayRead));
}

function atDesk(town: Town, call: Call, orderNum: string) {
  const { id } = callersStation(town, call);
  // A parcel of another station is refused as if its number were unknown.
  return findParcel(town, orderNum, ({ stationId }) => stationId === id);
}

export const parcelHandlers: Handlers<typeof parcels> = {
  'code/itemTypeList': () => itemTypes,

  'station/express/allSupportExpress': (town, call) =>
    couriersOf(callersStation(town, call)).map(companyView),

  'station/express/serviceStationExpress': (town, { params }) =>
    couriersOf(findStation(town, params.serviceStationId)).map(companyView),

  'station/express/searchCondition': (town, call) => ({
    itemTypeList: itemTypes,
    expressInfoDetailDtoList: couriersOf(callersStation(town, call)).map(companyView),
  }),

  'order/create/express/collection'(town, call) {
    // One call serves both new parcels and corrections. The number is taken from the result, since
    // a new parcel gets its own only inside `deposit`.
    const { orderNum } = deposit(town, callersStation(town, call), call.params);
    logChange(town, call, `${call.params.orderNum ? '修改' : '存放'}快递 ${orderNum}`);
    return {};
  },

  'order/create/express/substitute'(town, call) {
    const { userId } = signedIn(call);
    const { params } = call;
    // An order entered at the counter has no sender id and goes to the caller's own station, with
    // a log entry. A customer's order goes to the station it names and carries the user id, by
    // which the customer later finds or cancels it.
    if (params.userRole === parcelRoles.station) {
      const { orderNum } = send(town, callersStation(town, call), undefined, params);
      logChange(town, call, `新增代发订单 ${orderNum}`);
    } else send(town, findStation(town, params.serviceStationId ?? ''), userId, params);
    return {};
  },

  'order/detail/collectionExpressOrderDetail': (town, call) => detail(town, call, 'kept'),

  'order/detail/substituteExpressOrderDetail': (town, call) => detail(town, call, 'sent'),

  'order/detail/userCollectionExpressList'(town, call) {
    const { entries, ...counts } = readPage(callersParcels(town, call, 'kept'), call.params);
    return { userCollectionExpressListSingleDtoList: entries.map(rowView), ...counts };
  },

  'order/detail/userCollectionAndSubstituteExpressList'(town, call) {
    const { entries, ...counts } = readPage(callersParcels(town, call, 'sent'), call.params);
    return { collectionAndSubstituteExpressDtoList: entries.map(rowView), ...counts };
  },

  'order/detail/expressNumberSearch': (town, call) => byWaybill(town, call, 'sent'),

  'order/detail/expressNumberSearchCollectionOrder': (town, call) => byWaybill(town, call, 'kept'),

  'order/status/cancelSubstituteOrder'(town, call) {
    const { userId } = signedIn(call);
    // The kind is not tested here. A kept parcel passes when it is the caller's own, but
    // `cancelOrder` then refuses it, because neither of its statuses can be cancelled.
    const isOwn = (parcel: Parcel) => customerOf(town, parcel) === userId;
    cancelOrder(town, findParcel(town, call.params.orderNum, isOwn));
    return {};
  },

  'order/detail/stationCollectionExpressList'(town, call) {
    const { rows, ...counts } = stationsPage(town, call, 'kept');
    return { stationCollectionExpressListSingleDtoList: rows, ...counts };
  },

  'order/detail/stationCollectionAndSubstituteExpressList'(town, call) {
    const { rows, ...counts } = stationsPage(town, call, 'sent');
    return { expressDeliveryDtoList: rows, ...counts };
  },

  'order/detail/markingCodeSearchCollectionExpress': (town, call) => byCode(town, call, 'kept'),

  'order/detail/markingCodeSearch': (town, call) => byCode(town, call, 'sent'),

  'order/status/stationPickUp'(town, call) {
    const { orderNumList } = call.params;
    // All numbers are looked up before `handOut` runs, so one unknown number refuses the whole
    // pick-up with nothing changed.
    handOut(
      town,
      orderNumList.map((orderNum) => atDesk(town, call, orderNum)),
    );
    logChange(town, call, `快递取件 ${orderNumList.join('、')}`);
    return {};
  },

  'order/status/stationConfirmExpressOrder'(town, call) {
    confirmOrder(town, atDesk(town, call, call.params.orderNum));
    logChange(town, call, `确认代发订单 ${call.params.orderNum}`);
    return {};
  },

  'order/status/stationRefuseExpressOrder'(town, call) {
    refuseOrder(town, atDesk(town, call, call.params.orderNum));
    logChange(town, call, `拒收代发订单 ${call.params.orderNum}`);
    return {};
  },

  'order/status/stationPackagePieces'(town, call) {
    const { orderNumList } = call.params;
    // As with the pick-up, the look-up of every order comes before the first change.
    handOver(
      town,
      orderNumList.map((orderNum) => atDesk(town, call, orderNum)),
      call.params,
    );
    logChange(town, call, `快递揽件 ${orderNumList.join('、')}`);
    return {};
  },
};
