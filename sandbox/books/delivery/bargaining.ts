/*
 * Settles price and driver for a freight order by offers and counter-offers. Both sides' offers
 * sit in the one array order.offers, oldest first, and are split into threads by driverId. An
 * answer or an acceptance names the offer it refers to, and is refused once a newer one stands in
 * that thread. ownerAccepts stores the chosen carrier and opens the payment; the handover waits
 * until that is paid.
 */
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { yuan } from '../money';
import { nextNumber } from '../numbers';
import {
  askPayment,
  carrierFor,
  expectStatus,
  freightStatus as is,
  moveFreight,
  type FreightOrder,
  type Offer,
} from './freightOrders';

/** One driver's talk with the owner, the latest offer first. */
export const threadOf = (order: FreightOrder, driverId: string) =>
  order.offers.filter((offer) => offer.driverId === driverId).reverse();

/** Of each thread, in the order in which the drivers came. */
export const latestOffers = (order: FreightOrder) => [
  ...new Map(order.offers.map((offer) => [offer.driverId, offer])).values(),
];

export const findOffer = (order: FreightOrder, id: unknown) =>
  order.offers.find((offer) => offer.id === String(id)) ?? refuse(400, '议价记录不存在');

/** The owner's answer that this driver has neither accepted nor answered. */
export function openAnswer(order: FreightOrder, driverId: string) {
  const [latest] = threadOf(order, driverId);
  return latest?.byOwner && !latest.agreed ? latest : undefined;
}

const overtaken = () => refuse(400, '报价已更新，请下拉刷新');

const expectBargaining = (order: FreightOrder) =>
  expectStatus(order, is.openToOffers, is.bargaining, is.driverAgreed);

function standingOffer(order: FreightOrder, id: unknown) {
  expectBargaining(order);
  const offer = findOffer(order, id);
  return latestOffers(order).includes(offer) ? offer : overtaken();
}

/** `answers`: the id of the offer that this one follows. */
export type Bid = { cents: number; note: string; answers?: string };

function addOffer(town: Town, order: FreightOrder, offer: Omit<Offer, 'id' | 'at'>) {
  if (!(offer.cents > 0)) refuse(400, '请输入大于0的价格');
  order.offers.push({ ...offer, id: String(nextNumber(town, 'offer', 70_001)), at: town.now() });
  // Read after the push, so the new offer already stands for its thread. If a driver had agreed
  // and the owner now counters again, the status falls back to bargaining unless another driver's
  // latest offer is agreed.
  const status = latestOffers(order).some(({ agreed }) => agreed) ? is.driverAgreed : is.bargaining;
  const change = `${offer.byOwner ? '货主还价' : '司机报价'}${yuan(offer.cents)}元`;
  moveFreight(town, order, status, change, offer.driverId);
}

export function driverOffers(town: Town, order: FreightOrder, driverId: string, bid: Bid) {
  carrierFor(town, order, driverId);
  expectBargaining(order);
  // Both sides are undefined when the owner has no open answer, which lets a driver start a thread
  // or replace their own last bid; an answer that came meanwhile makes them differ.
  if (bid.answers !== openAnswer(order, driverId)?.id) overtaken();
  addOffer(town, order, { driverId, byOwner: false, cents: bid.cents, note: bid.note });
}

export function ownerOffers(town: Town, order: FreightOrder, { cents, note, answers }: Bid) {
  const { driverId } = standingOffer(order, answers);
  addOffer(town, order, { driverId, byOwner: true, cents, note });
}

export function driverAccepts(town: Town, order: FreightOrder, driverId: string, id: unknown) {
  carrierFor(town, order, driverId);
  const offer = standingOffer(order, id);
  // standingOffer also lets through the driver's own bid or another driver's, which this driver
  // can't accept.
  if (offer !== openAnswer(order, driverId)) overtaken();
  offer.agreed = true;
  moveFreight(town, order, is.driverAgreed, '司机已同意价格，待货主确认', driverId);
}

/** Sets price and driver. Until it is paid, the owner may accept another offer. */
export function ownerAccepts(town: Town, order: FreightOrder, id: unknown) {
  const { byOwner, agreed, driverId, cents } = standingOffer(order, id);
  if (byOwner && !agreed) refuse(400, '请等待司机确认您的报价');
  order.chosen = carrierFor(town, order, driverId);
  // Must be set before askPayment, which takes the amount from order.cents.
  order.cents = cents;
  askPayment(town, order);
}
