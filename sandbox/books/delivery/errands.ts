/*
 * Takes an errand from order to delivery and rating, or to cancellation. issueErrand stores it and
 * opens its payable; payment opens it to riders, after which grabErrand, pickUpErrand,
 * deliverErrand and rateErrand each expect the status that the step before left. Changes of status
 * go through move, which also writes the history, sends the notices and runs the rules that were
 * added with onErrandMoved. Two time limits can end it early: the payable's while it is unpaid,
 * and the clock rule's while it waits for a rider.
 */
import { randomInt } from 'node:crypto';

import { roles } from '@/api/common/roles';
import type { OrderAddress } from '@/api/delivery/delivery';
import { ErrandOrderStatus } from '@/api/delivery/errands';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { findItemType } from '../itemTypes';
import { channels } from '../money';
import { newOrderNum, orderPrefix } from '../numbers';
import { closePayable, definePayable, openPayable } from '../payables';
import { personOf } from '../people';
import { asUser } from '../roles';
import { noteOrderDeleted, notify } from '../social/notices';
import { pushTo } from '../social/pushes';
import { asOf, minute, onClock } from '../time';
import { priceErrand, type PriceRow } from './pricing';
import { earn, rate, riderOf } from './providers';

export const errandStatus = ErrandOrderStatus;

const is = errandStatus;

export type ErrandForm = {
  customerId: string;
  start: OrderAddress;
  end: OrderAddress;
  pickupAt: number;
  itemTypeId: string;
  /** Kilograms. */
  weight: number;
  pictures: string[];
  /** The goods' value. */
  insuredCents: number;
  remark: string;
  /** The shop order that it carries. */
  suborderNumber?: string;
};

export type Errand = ErrandForm & {
  orderNum: string;
  status: number;
  priceRows: PriceRow[];
  cents: number;
  /** When it was placed, paid, taken, picked up and delivered. */
  history: number[];
  /** When it is cancelled unless it was paid, and later taken. */
  deadline: number;
  /**
   * Set together with pickupCode by grabErrand, and kept after a cancellation, so heldErrand still
   * knows the rider.
   */
  riderId?: string;
  pickupCode?: string;
  evaluation?: string;
  /** Delivered or cancelled. */
  endedAt?: number;
  cancellation?: string;
  hiddenFrom: string[];
};

export const emptyErrands = () => ({ errands: [] as Errand[] });

/**
 * Goes by endedAt, so a delivered errand that still awaits its rating no longer counts as open.
 */
export const hasOpenErrand = (town: Town, userId: string) =>
  town.errands.some(
    ({ customerId, riderId, endedAt }) => !endedAt && (customerId === userId || riderId === userId),
  );

export const findErrand = (town: Town, orderNum: unknown) =>
  town.errands.find((errand) => errand.orderNum === orderNum) ?? refuse(400, '订单不存在');

/** The errand of this customer; nobody else learns that it exists. */
export function ownErrand(town: Town, userId: string, orderNum: unknown) {
  const errand = findErrand(town, orderNum);
  const seen = errand.customerId === userId && !errand.hiddenFrom.includes(userId);
  return seen ? errand : refuse(400, '订单不存在');
}

/** The errand that this rider holds. */
export function heldErrand(town: Town, userId: string, orderNum: unknown) {
  const errand = findErrand(town, orderNum);
  return errand.riderId === userId ? errand : refuse(400, '您不是该订单的骑手');
}

function expectStatus({ status }: Errand, expected: number) {
  if (status === expected) return;
  refuse(400, status === is.cancelled ? '订单已取消' : '订单状态已变化，请刷新');
}

const moveRules: ((town: Town, errand: Errand) => void)[] = [];

/** Adds, at the top level of an area's file, what else follows each change of an errand's status. */
export const onErrandMoved = (rule: (typeof moveRules)[number]) => void moveRules.push(rule);

/**
 * Callers fill in the errand first, riderId and endedAt included, because the notices and rules
 * run at once and see it as it stands.
 */
function move(town: Town, errand: Errand, status: number, change: string) {
  const { orderNum, customerId, riderId, start, end, pictures } = errand;
  errand.status = status;
  // Relies on the numeric order of the statuses: one above delivered adds no time to the history.
  if (status <= is.delivered) errand.history.push(town.now());
  const news = {
    kind: 'order',
    orderNum,
    orderStatus: status,
    change,
    title: `${start.detailAddress} → ${end.detailAddress}`,
    cover: pictures[0] ?? personOf(town, riderId ?? customerId).userAvatarUrl,
  } as const;
  notify(town, asUser(customerId), news);
  if (riderId) notify(town, asUser(riderId, roles.rider), news);
  for (const rule of moveRules) rule(town, errand);
}

export function issueErrand(town: Town, form: ErrandForm) {
  // Price and item type come before the push, so a refusal there leaves no errand behind.
  const { rows, cents } = priceErrand(form);
  findItemType(form.itemTypeId);
  const errand: Errand = {
    ...form,
    orderNum: newOrderNum(town, orderPrefix.errand),
    status: is.unpaid,
    priceRows: rows,
    cents,
    history: [],
    deadline: town.now() + 15 * minute,
    hiddenFrom: [],
  };
  town.errands.push(errand);
  openPayable(town, {
    orderNum: errand.orderNum,
    payerId: form.customerId,
    cents,
    channel: channels.errands,
    description: '跑腿费',
    deadline: errand.deadline,
  });
  move(town, errand, is.unpaid, '订单待支付');
  return errand;
}

export function grabErrand(town: Town, errand: Errand, riderId: string) {
  riderOf(town, riderId);
  if (errand.customerId === riderId) refuse(400, '不能接自己发布的订单');
  // A cancelled errand keeps its riderId, so it is let past here and expectStatus reports it as
  // cancelled.
  if (errand.riderId && !errand.cancellation) refuse(400, '手慢了，订单已被抢走');
  expectStatus(errand, is.open);
  // The upper bound is exclusive: codes run from 1000 to 9999, so they have four digits and no
  // leading zero.
  Object.assign(errand, { riderId, pickupCode: String(randomInt(1000, 10_000)) });
  move(town, errand, is.taken, '骑手已接单');
}

export function pickUpErrand(town: Town, errand: Errand) {
  expectStatus(errand, is.taken);
  move(town, errand, is.underWay, '骑手已取货，配送中');
}

export function deliverErrand(town: Town, errand: Errand) {
  expectStatus(errand, is.underWay);
  errand.endedAt = town.now();
  earn(town, riderOf(town, errand.riderId!), errand.orderNum, errand.cents);
  move(town, errand, is.delivered, '物品已送达');
}

export function rateErrand(town: Town, errand: Errand, stars: number, evaluation: string) {
  // Moving on to rated makes a second rating fail here.
  expectStatus(errand, is.delivered);
  rate(riderOf(town, errand.riderId!), stars);
  errand.evaluation = evaluation;
  move(town, errand, is.rated, '订单已评价');
}

/** By its customer or its rider. What was paid comes back. */
export function cancelErrand(town: Town, errand: Errand, userId: string, reason: string) {
  const { orderNum, riderId, status } = errand;
  const byCustomer = userId === errand.customerId;
  if (!byCustomer) heldErrand(town, userId, orderNum);
  // Either side can cancel up to taken; once the goods are picked up it is too late.
  if (status > is.taken)
    refuse(400, status === is.cancelled ? '订单已取消' : '当前状态不能取消订单');
  if (!reason?.trim()) refuse(400, '请填写取消原因');
  Object.assign(errand, { cancellation: reason, endedAt: town.now() });
  closePayable(town, orderNum);
  move(town, errand, is.cancelled, byCustomer ? '订单已取消' : '骑手已取消订单');
  // Expiry also cancels in the customer's name, but no rider holds the errand by then, so nothing
  // is pushed.
  if (byCustomer && riderId)
    pushTo(town, riderId, { orderNum, eventType: 'ERRAND_ORDER_CANCELED' });
}

/** Hides an errand that has ended from its customer or its rider. */
export function hideErrand(town: Town, errand: Errand, userId: string) {
  const byCustomer = userId === errand.customerId;
  if (!byCustomer) heldErrand(town, userId, errand.orderNum);
  if (!errand.endedAt) refuse(400, '订单尚未结束，不能删除');
  // Only this user's id is noted; the errand stays in the town for the other side.
  errand.hiddenFrom.push(userId);
  noteOrderDeleted(
    town,
    asUser(userId, byCustomer ? roles.customer : roles.rider),
    errand.orderNum,
  );
}

definePayable(orderPrefix.errand, {
  paid(town, { orderNum }) {
    const errand = findErrand(town, orderNum);
    // From here the deadline is for finding a rider: placed at 10:00 it was 10:15, and payment at
    // 10:10 moves it to 10:40.
    errand.deadline = town.now() + 30 * minute;
    move(town, errand, is.open, '支付成功，等待骑手接单');
  },
  // The payer is the errand's customer, so cancelErrand treats this as the customer's own
  // cancellation and asks for no rider.
  late(town, { orderNum, payerId }) {
    cancelErrand(town, findErrand(town, orderNum), payerId, '超时未支付，订单自动取消');
  },
});

onClock((town) => {
  for (const errand of town.errands) {
    // Once a rider has taken the errand, its deadline has no effect any more. One that is due
    // exactly now is cancelled too: a deadline of 10:40 has run out when the clock shows 10:40.
    if (errand.status !== is.open || errand.deadline > town.now()) continue;
    asOf(town, errand.deadline, () =>
      cancelErrand(town, errand, errand.customerId, '无人接单，订单自动取消'),
    );
  }
});
