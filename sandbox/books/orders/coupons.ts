import { orderStates } from '@/api/shopping/orders';
import type { Town } from '@/sandbox/town';
import { nextNumber } from '../numbers';
import { day, dayOf } from '../time';

export type Between = { stationId: string; supplierId: string };

export type Coupon = Between & {
  id: string;
  /** Yuan off a purchase whose goods cost that sum or more. */
  off: number;
  from: number;
  /** "yyyy-MM-dd" */
  lastDay: string;
  received: boolean;
};

export const emptyCoupons = () => ({ coupons: [] as Coupon[] });

/** A coupon for a month. */
export function offerCoupon(town: Town, between: Between, off: number, received: boolean) {
  const id = String(nextNumber(town, 'coupon', 52_001));
  const lastDay = dayOf(town.now() + 30 * day);
  const coupon: Coupon = { ...between, id, off, from: off * 20, lastDay, received };
  town.coupons.push(coupon);
  return coupon;
}

/** A purchase that is cancelled or runs out gives its coupon back. */
export const isUsable = (town: Town, { id, lastDay }: Coupon) =>
  lastDay >= dayOf(town.now()) &&
  !town.productOrders.some(({ couponId, status }) => couponId === id && status <= orderStates.done);

/** The one that takes most off these goods. */
export const bestCoupon = (town: Town, { stationId, supplierId }: Between, goodsCents: number) =>
  town.coupons
    .filter((each) => each.stationId === stationId && each.supplierId === supplierId)
    .filter((each) => each.received && goodsCents >= each.from * 100 && isUsable(town, each))
    .sort((a, b) => b.off - a.off)[0];
