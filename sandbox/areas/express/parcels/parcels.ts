/*
 * Holds the parcels of the town and the rules by which they move. A kept parcel goes from the
 * shelf to picked up; a sent one goes from unconfirmed through awaiting the courier to handed
 * over, unless it is refused or cancelled on the way. Each move checks the status with `insistOn`,
 * changes the parcel in place, and then tells the customer or the station. Stations earn their fee
 * at the pick-up or the hand-over.
 */
import {
  ExpressOrderStatus,
  type Deposit,
  type ExpressAddress,
  type HandOver,
  type SendOrder,
  type SentAddress,
} from '@/api/station/parcels';
import { findItemType } from '@/sandbox/books/itemTypes';
import { centsOf, channels, credit } from '@/sandbox/books/money';
import { newOrderNum, nextNumber, orderPrefix } from '@/sandbox/books/numbers';
import { findPerson } from '@/sandbox/books/people';
import { takePicture } from '@/sandbox/books/pictures';
import type { Courier } from '@/sandbox/books/places/couriers';
import { addressOf } from '@/sandbox/books/places/regions';
import { couriersOf, findStation, type Station } from '@/sandbox/books/places/stations';
import { asStation, asUser } from '@/sandbox/books/roles';
import { notify } from '@/sandbox/books/social/notices';
import { refuse } from '@/sandbox/server/call';
import { mobile, required } from '@/sandbox/server/fields';
import type { Town } from '@/sandbox/town';

const { onShelf, pickedUp, unconfirmed, awaitingCourier, handedOver, refused, cancelled } =
  ExpressOrderStatus;

type Order = {
  orderNum: string;
  stationId: string;
  status: number;
  /**
   * Six digits from `newMarkingCode`. A counter at 3 gives 3 × 382,913 = 1,148,739, which leaves
   * 248,739 after taking off 900,000, so the code is 348739.
   */
  markingCode: string;
  courier: Courier;
  itemTypeId: string;
  /** The waybill; a send order gets it at the hand-over. */
  expressNumber?: string;
  createdAt: number;
  /**
   * Set by `end` alone, together with a final status; the station's history is picked and sorted
   * by it.
   */
  endedAt?: number;
};

type KeptParcel = Order & {
  kind: 'kept';
  contactUser: string;
  contactPhone: string;
  /**
   * Area letter and eight-character clip number joined, such as C12345678.
   */
  shelfNumber: string;
};

type SentParcel = Order & {
  kind: 'sent';
  /** Absent for a walk-in customer. */
  senderId?: string;
  from: ExpressAddress;
  to: ExpressAddress;
  kilograms: number;
  photos: string[];
  remark: string;
  /**
   * Filled in when the courier collects; orders collected together share one such object.
   */
  handOver?: { name: string; phone: string; priceCents: number; costCents: number };
};

export type Parcel = KeptParcel | SentParcel;

export const emptyParcels = () => ({ parcels: [] as Parcel[] });

/**
 * The receiver of a kept parcel is looked up by phone on each call, so a change of the parcel's
 * phone changes its customer at once. The result is undefined for a walk-in sender or a phone that
 * belongs to nobody in town.
 */
export const customerOf = (town: Town, parcel: Parcel) =>
  parcel.kind === 'sent' ? parcel.senderId : findPerson(town, parcel.contactPhone)?.userId;

/** The order of that number, if it is one that the caller `may` see. */
export const findParcel = (town: Town, orderNum: unknown, may: (parcel: Parcel) => boolean) =>
  town.parcels.find((parcel) => parcel.orderNum === orderNum && may(parcel)) ??
  refuse(400, '订单不存在');

/** The step shares no factor with the range, so no code comes twice in 900,000 orders. */
const newMarkingCode = (town: Town) =>
  String(100_000 + ((nextNumber(town, 'markingCode') * 382_913) % 900_000));

/**
 * Ids are compared as text, so a numeric id in a form also matches.
 */
const stationsCourier = (station: Station, id: unknown) =>
  couriersOf(station).find((courier) => courier.id === String(id)) ??
  refuse(400, '该服务站不支持此快递公司');

const filled = (text: string | undefined, name: string) => required(text, `${name}不能为空`);

const phoneOf = (text: string) => mobile(text, '手机号码不正确');

/**
 * The notice carries the status the parcel has at this moment, so callers must change the status
 * before they call this. A customer without an account is passed over silently.
 */
function tell(town: Town, side: 'customer' | 'station', parcel: Parcel, change: string) {
  const { orderNum, status: orderStatus, courier, expressNumber, stationId } = parcel;
  const customerId = customerOf(town, parcel);
  const to = side === 'station' ? asStation(stationId) : customerId && asUser(customerId);
  if (!to) return;
  const title = `${courier.name} ${findItemType(parcel.itemTypeId).codeValue}`;
  const cover = courier.logo;
  notify(town, to, { kind: 'order', orderNum, orderStatus, change, title, cover, expressNumber });
}

/**
 * Reasons for a refusal, by the status the parcel is in. `onShelf` has no entry, so trying to
 * confirm a kept parcel on the shelf falls back to the general message in `insistOn`.
 */
const stands: Record<number, string> = {
  [pickedUp]: '该快递已取件',
  [unconfirmed]: '该订单还未确认',
  [awaitingCourier]: '该订单已确认',
  [handedOver]: '该订单已揽件',
  [refused]: '该订单已拒收',
  [cancelled]: '该订单已取消',
};

function insistOn(parcel: Parcel, ...allowed: number[]) {
  if (!allowed.includes(parcel.status)) refuse(400, stands[parcel.status] ?? '订单状态不正确');
}

/**
 * Status and end time belong together, because the history list goes by `endedAt` and not by
 * status. Confirming an order is no end and so does not come through here.
 */
function end(town: Town, parcel: Parcel, status: number) {
  parcel.status = status;
  parcel.endedAt = town.now();
}

/** What a customer pays for sending is paid at the counter and passes no wallet. */
const fees = {
  kept: { cents: 60, description: '快递代收服务费' },
  sent: { cents: 200, description: '快递代发服务费' },
};

/**
 * The keeper gets the money whichever member served the customer: 60 cents for a kept parcel, 200
 * for a sent one. Nothing here prevents a second payment, so callers must ensure that a parcel
 * comes through once.
 */
function payStation(town: Town, { stationId, orderNum, kind }: Parcel) {
  const userId = findStation(town, stationId).keeperId;
  credit(town, { ...fees[kind], userId, orderNum, channel: channels.parcels });
}

/** Puts a parcel on the shelf, or corrects the one that the form names. */
export function deposit(town: Town, station: Station, form: Deposit) {
  const { contactUser, contactPhone } = form.collectionExpressOrderAddressVo;
  const { expressId, expressNumber } = form.collectionExpressOrderExpressVo;
  const shelfNumber = form.placementArea + form.indicatingClipNo;
  // One capital letter and exactly eight more characters: C with 12345678 passes, C with 1234567
  // does not.
  if (!/^[A-Z].{8}$/u.test(shelfNumber)) refuse(400, '放置区域或指示夹编号不正确');
  // Everything that can refuse a field runs here, before any parcel is touched or an order number
  // drawn.
  const fields = {
    contactUser: filled(contactUser, '收件人姓名'),
    contactPhone: phoneOf(contactPhone),
    expressNumber: filled(expressNumber, '快递单号'),
    courier: stationsCourier(station, expressId),
    itemTypeId: findItemType(form.collectionExpressOrderGoodsInfoVo.itemTypeId).id,
    shelfNumber,
  };
  // The search covers every station in town but only parcels still on a shelf, so a waybill may
  // return after its pick-up. The parcel being corrected is left out, or saving it with its
  // waybill unchanged would be refused.
  const shelved = town.parcels.some(
    ({ orderNum, status, expressNumber }) =>
      status === onShelf && expressNumber === fields.expressNumber && orderNum !== form.orderNum,
  );
  if (shelved) refuse(400, '该快递已存放，请勿重复存放');
  if (form.orderNum) {
    const parcel = findParcel(town, form.orderNum, ({ stationId }) => stationId === station.id);
    // Corrections end with the pick-up. This also keeps out sent parcels, which never have this
    // status.
    insistOn(parcel, onShelf);
    // Must be read before the assignment, since the customer follows from the phone that it
    // overwrites. A notice goes out only if the parcel now belongs to somebody else; fixing a
    // shelf number stays quiet.
    const before = customerOf(town, parcel);
    Object.assign(parcel, fields);
    if (customerOf(town, parcel) !== before) tell(town, 'customer', parcel, '快递已到服务站');
    return parcel;
  }
  const parcel: KeptParcel = {
    ...fields,
    kind: 'kept',
    orderNum: newOrderNum(town, orderPrefix.parcelKept),
    stationId: station.id,
    status: onShelf,
    markingCode: newMarkingCode(town),
    createdAt: town.now(),
  };
  town.parcels.push(parcel);
  tell(town, 'customer', parcel, '快递已到服务站');
  return parcel;
}

export const warnOfLongStay = (town: Town, parcel: Parcel) =>
  tell(town, 'station', parcel, '快递存放已满3天，请提醒收件人取件');

/**
 * Parcels already picked up are tolerated in the list and skipped, but any other status refuses
 * the whole call before a change is made. If nothing is left on the shelf, an empty list included,
 * the call is refused.
 */
export function handOut(town: Town, parcels: Parcel[]) {
  for (const parcel of parcels) insistOn(parcel, onShelf, pickedUp);
  // A set, so that an order number given twice pays the station once.
  const waiting = new Set(parcels.filter(({ status }) => status === onShelf));
  if (waiting.size === 0) refuse(400, '该快递已取件');
  for (const parcel of waiting) {
    end(town, parcel, pickedUp);
    payStation(town, parcel);
    tell(town, 'customer', parcel, '快递已签收');
  }
}

const readAddress = (sent: SentAddress): ExpressAddress => ({
  ...addressOf({ ...sent, detailAddress: filled(sent.detailAddress, '详细地址') }),
  contactUser: filled(sent.contactUser, '姓名'),
  contactPhone: phoneOf(sent.contactPhone),
});

export function send(
  town: Town,
  station: Station,
  senderId: string | undefined,
  order: Omit<SendOrder, 'userRole'>,
) {
  const { estimatedWeight, goodsPictureCodeList, itemTypeId } = order.expressOrderGoodsInfoVo;
  // Whole kilograms from 1 up; 0, 1.5 and the text "2" are all refused.
  if (!Number.isInteger(estimatedWeight) || estimatedWeight < 1) refuse(400, '物品重量不正确');
  // The fields are evaluated in order, so a bad address, courier or item type refuses the form
  // before an order number or marking code is used up.
  const parcel: SentParcel = {
    kind: 'sent',
    from: readAddress(order.startAddress),
    to: readAddress(order.endAddress),
    courier: stationsCourier(station, order.expressId),
    itemTypeId: findItemType(itemTypeId).id,
    photos: goodsPictureCodeList.map((photo) => takePicture(town, photo)),
    kilograms: estimatedWeight,
    remark: order.orderRemark ?? '',
    senderId,
    orderNum: newOrderNum(town, orderPrefix.parcelSent),
    stationId: station.id,
    status: unconfirmed,
    markingCode: newMarkingCode(town),
    createdAt: town.now(),
  };
  town.parcels.push(parcel);
  // A walk-in's order is entered by the station itself, which needs no notice of it.
  if (senderId) tell(town, 'station', parcel, '有新的代发订单待确认');
  return parcel;
}

export function confirmOrder(town: Town, parcel: Parcel) {
  insistOn(parcel, unconfirmed);
  parcel.status = awaitingCourier;
  tell(town, 'customer', parcel, '服务站已确认代发');
}

/**
 * The station may still refuse after confirming, up to the hand-over. No fee has been paid by
 * then, so there is nothing to take back.
 */
export function refuseOrder(town: Town, parcel: Parcel) {
  insistOn(parcel, unconfirmed, awaitingCourier);
  end(town, parcel, refused);
  tell(town, 'customer', parcel, '服务站已拒收');
}

export function cancelOrder(town: Town, parcel: Parcel) {
  insistOn(parcel, unconfirmed, awaitingCourier);
  end(town, parcel, cancelled);
  tell(town, 'station', parcel, '用户已取消代发');
}

/** All of them or none. */
export function handOver(town: Town, parcels: Parcel[], entry: Omit<HandOver, 'orderNumList'>) {
  // Without this an empty list would pass the checks below and succeed without doing anything.
  if (parcels.length === 0) refuse(400, '请选择订单');
  for (const parcel of parcels) insistOn(parcel, awaitingCourier);
  const expressNumber = filled(entry.expressNumber, '快递单号');
  // Read once for the whole list, so all the orders get the same waybill, courier and amounts.
  const taken = {
    name: filled(entry.expressManName, '揽件员姓名'),
    phone: phoneOf(entry.expressManContact),
    priceCents: centsOf(entry.orderTotalPrice),
    costCents: centsOf(entry.orderRealPayAmount),
  };
  // The sum is NaN if either amount is, so one test serves both.
  if (Number.isNaN(taken.priceCents + taken.costCents)) refuse(400, '金额不正确');
  // Duplicates are dropped here, as the status check has already passed for both and the fee would
  // be paid twice.
  for (const parcel of new Set(parcels)) {
    Object.assign(parcel, { expressNumber, handOver: taken });
    end(town, parcel, handedOver);
    payStation(town, parcel);
    tell(town, 'customer', parcel, '快递已揽件');
  }
}
