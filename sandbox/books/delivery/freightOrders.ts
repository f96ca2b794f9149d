import { roles } from '@/api/common/roles';
import type { OrderAddress } from '@/api/delivery/delivery';
import { FastSendOrderStatus } from '@/api/delivery/freightOrders';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { findItemType } from '../itemTypes';
import { channels } from '../money';
import { newOrderNum, orderPrefix } from '../numbers';
import { closePayable, definePayable, openPayable } from '../payables';
import { asUser } from '../roles';
import { noteOrderDeleted, notify } from '../social/notices';
import { pushTo } from '../social/pushes';
import { minute } from '../time';
import { reckonBill } from './bills';
import { extraServices, vehicleTypeOf } from './catalogue';
import { priceFreight, type PriceRow } from './pricing';
import { driverOf, earn, rate, vehicleFor } from './providers';

export const freightStatus = FastSendOrderStatus;

const is = freightStatus;

export type FreightForm = {
  ownerId: string;
  /** Makes it a ride on this company's bill. */
  companyId?: string;
  booked: boolean;
  vehicleTypeId: string;
  start: OrderAddress;
  end: OrderAddress;
  startsAt: number;
  endsAt: number;
  /** Metres and kilograms; a `weightMax` of 0 is no bound. */
  cargo: Record<'length' | 'width' | 'height' | 'weightMin' | 'weightMax', number> & {
    itemTypeId: string;
    pictures: string[];
  };
  extraIds: string[];
  insuredCents: number;
  remark: string;
  /** In cents; opens it to bargaining. */
  range?: { least: number; most: number };
};

export type Offer = {
  id: string;
  /** Whose thread it belongs to. */
  driverId: string;
  byOwner: boolean;
  cents: number;
  note: string;
  at: number;
  /** The driver has accepted this offer of the owner's. */
  agreed?: boolean;
};

type Carrier = { driverId: string; plate: string; vehicleTypeId: string };

export type FreightOrder = FreightForm & {
  orderNum: string;
  status: number;
  createdAt: number;
  priceRows: PriceRow[];
  /** The estimate, then the price that was bargained, then the one that was decided. */
  cents: number;
  /** Oldest first. */
  offers: Offer[];
  /** Whose offer the owner has accepted and not yet paid. */
  chosen?: Carrier;
  carrier?: Carrier & { takenAt: number };
  /** When the driver reached the start. */
  reachedAt?: number;
  receipts: string[];
  evaluation?: string;
  /** The owner's, then the driver's. */
  objections: { userId: string; reason: string; pictures: string[]; at: number }[];
  verdict?: string;
  /** Done, decided or cancelled. */
  endedAt?: number;
  cancellation?: string;
  /** For a company's ride: its bill and, once it is finished, what the broker got of it. */
  billNum?: string;
  share?: { brokerId: string; cents: number };
  hiddenFrom: string[];
};

export const emptyFreightOrders = () => ({ freightOrders: [] as FreightOrder[] });

export const findFreight = (town: Town, orderNum: unknown) =>
  town.freightOrders.find((order) => order.orderNum === orderNum) ?? refuse(400, '订单不存在');

/** The order of this owner; nobody else learns that it exists. */
export function ownFreight(town: Town, userId: string, orderNum: unknown) {
  const order = findFreight(town, orderNum);
  const seen = order.ownerId === userId && !order.hiddenFrom.includes(userId);
  return seen ? order : refuse(400, '订单不存在');
}

/** The order that this driver holds. */
export function heldFreight(town: Town, userId: string, orderNum: unknown) {
  const order = findFreight(town, orderNum);
  return order.carrier?.driverId === userId ? order : refuse(400, '您不是该订单的司机');
}

/** Also for a driver whose price the owner may still accept. */
export const hasOpenFreight = (town: Town, userId: string) =>
  town.freightOrders.some(
    ({ ownerId, carrier, offers, endedAt }) =>
      !endedAt &&
      (ownerId === userId ||
        (carrier ? [carrier] : offers).some(({ driverId }) => driverId === userId)),
  );

export function expectStatus(order: FreightOrder, ...allowed: number[]) {
  if (allowed.includes(order.status)) return;
  refuse(400, order.status === is.cancelled ? '订单已取消' : '订单状态已变化，请刷新');
}

/** Sets the status, and tells the owner and the driver concerned. */
export function moveFreight(
  town: Town,
  order: FreightOrder,
  status: number,
  change: string,
  driverId = order.carrier?.driverId,
) {
  order.status = status;
  const news = {
    kind: 'order',
    orderNum: order.orderNum,
    orderStatus: status,
    change,
    title: `${order.start.detailAddress} → ${order.end.detailAddress}`,
    cover: vehicleTypeOf(order.vehicleTypeId).typePictureUrl,
  } as const;
  notify(town, asUser(order.ownerId), news);
  if (driverId) notify(town, asUser(driverId, roles.driver), news);
}

export const askPayment = (town: Town, order: FreightOrder, deadline?: number) =>
  openPayable(town, {
    orderNum: order.orderNum,
    payerId: order.ownerId,
    cents: order.cents,
    channel: channels.freight,
    description: '同城快送运费',
    deadline,
  });

/** Whether a company may order (`isOverdue`) is the caller's to check. */
export function issueFreight(town: Town, form: FreightForm) {
  const { rows, cents } = priceFreight(form);
  const range = form.companyId ? undefined : form.range;
  findItemType(form.cargo.itemTypeId);
  if (!form.extraIds.every((id) => extraServices.some((each) => each.id === id))) {
    refuse(400, '额外服务不存在');
  }
  if (range && !(range.least > 0 && range.most > range.least)) refuse(400, '议价范围不正确');
  const order: FreightOrder = {
    ...form,
    range,
    orderNum: newOrderNum(town, orderPrefix.freight),
    status: is.unpaid,
    createdAt: town.now(),
    priceRows: rows,
    cents,
    offers: [],
    receipts: [],
    objections: [],
    hiddenFrom: [],
  };
  town.freightOrders.push(order);
  reckonBill(town, order);
  if (range) moveFreight(town, order, is.openToOffers, '订单已发布，等待司机报价');
  else if (form.companyId) moveFreight(town, order, is.open, '订单已发布，等待司机接单');
  else {
    askPayment(town, order, town.now() + 15 * minute);
    moveFreight(town, order, is.unpaid, '订单待支付');
  }
  return order;
}

/** Refuses who may not carry this order. */
export function carrierFor(town: Town, order: FreightOrder, driverId: string): Carrier {
  driverOf(town, driverId);
  if (order.ownerId === driverId) refuse(400, '不能接自己发布的订单');
  if (order.carrier && !order.cancellation) refuse(400, '手慢了，订单已被抢走');
  const { plate, typeId } = vehicleFor(town, driverId, order.vehicleTypeId);
  return { driverId, plate, vehicleTypeId: typeId };
}

function handOver(town: Town, order: FreightOrder, carrier: Carrier) {
  order.carrier = { ...carrier, takenAt: town.now() };
  moveFreight(town, order, is.taken, '司机已接单');
}

export function grabFreight(town: Town, order: FreightOrder, driverId: string) {
  const carrier = carrierFor(town, order, driverId);
  expectStatus(order, is.open);
  handOver(town, order, carrier);
}

const changes = {
  [is.taken]: '司机已到达发货点',
  [is.loading]: '装货完成，运输中',
  [is.underWay]: '司机已到达卸货点',
};

/** The driver's step out of the status `from`. */
export function stepFreight(town: Town, order: FreightOrder, from: keyof typeof changes) {
  expectStatus(order, from);
  order.reachedAt ??= town.now();
  moveFreight(town, order, from + 1, changes[from]);
}

export function handInReceipts(town: Town, order: FreightOrder, receipts: string[]) {
  expectStatus(order, is.arrived);
  if (!receipts.length) refuse(400, '回单不能为空');
  order.receipts = receipts;
  moveFreight(town, order, is.delivered, '货物已送达，待确认收货');
}

const finishRules: ((town: Town, order: FreightOrder) => void)[] = [];

/** Adds, at the top level of an area's file, what else follows once an order is done or decided. */
export const onFreightFinished = (rule: (typeof finishRules)[number]) =>
  void finishRules.push(rule);

export function finishFreight(town: Town, order: FreightOrder, status: number, change: string) {
  order.endedAt = town.now();
  reckonBill(town, order);
  earn(town, driverOf(town, order.carrier!.driverId), order.orderNum, order.cents);
  moveFreight(town, order, status, change);
  for (const rule of finishRules) rule(town, order);
}

export function confirmReceipt(town: Town, order: FreightOrder, stars: number, evaluation: string) {
  expectStatus(order, is.delivered);
  rate(driverOf(town, order.carrier!.driverId), stars);
  order.evaluation = evaluation;
  finishFreight(town, order, is.done, '订单已完成');
}

/** By its owner or its driver. What was paid comes back. */
export function cancelFreight(town: Town, order: FreightOrder, userId: string, reason: string) {
  const byOwner = userId === order.ownerId;
  if (!byOwner) heldFreight(town, userId, order.orderNum);
  if (order.status === is.cancelled) refuse(400, '订单已取消');
  if (order.status > (byOwner ? is.taken : is.loading)) refuse(400, '当前状态不能取消订单');
  if (!reason?.trim()) refuse(400, '请填写取消原因');
  Object.assign(order, { cancellation: reason, endedAt: town.now() });
  closePayable(town, order.orderNum);
  reckonBill(town, order);
  moveFreight(town, order, is.cancelled, byOwner ? '订单已取消' : '司机已取消订单');
  const extras = { orderNum: order.orderNum, eventType: 'DELIVERY_USER_ORDER_CANCELED' };
  if (!byOwner) pushTo(town, order.ownerId, extras);
}

/** Hides an order that has ended from its owner or its driver. */
export function hideFreight(town: Town, order: FreightOrder, userId: string) {
  const byOwner = userId === order.ownerId;
  if (!byOwner) heldFreight(town, userId, order.orderNum);
  if (!order.endedAt) refuse(400, '订单尚未结束，不能删除');
  order.hiddenFrom.push(userId);
  noteOrderDeleted(town, asUser(userId, byOwner ? roles.customer : roles.driver), order.orderNum);
}

definePayable(orderPrefix.freight, {
  paid(town, { orderNum }) {
    const order = findFreight(town, orderNum);
    if (order.chosen) handOver(town, order, order.chosen);
    else moveFreight(town, order, is.open, '支付成功，等待司机接单');
  },
  late(town, { orderNum, payerId }) {
    cancelFreight(town, findFreight(town, orderNum), payerId, '超时未支付，订单自动取消');
  },
});
