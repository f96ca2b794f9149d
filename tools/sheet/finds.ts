import { ExpressOrderStatus } from '@/api/station/parcels';
import { ids } from '@/sandbox/books/residents';
import type { Town } from '@/sandbox/town';

// Numbers carry the moment of seeding, so records are found by what they are.

export function last<Thing>(
  things: readonly Thing[],
  fits: (thing: Thing) => unknown = () => true,
) {
  const found = things.findLast(fits);
  if (!found) throw new Error('the town has no such record');
  return found;
}

export const stationId = '7006';

type Order = Town['productOrders'][number];

const sides = {
  customer: (order: Order) => order.buyerId === ids.customer,
  sale: (order: Order) => order.sellerId === stationId,
  purchase: (order: Order) => order.buyingStationId === stationId,
};

type Side = keyof typeof sides;

export function order(town: Town, side: Side, status: number) {
  const { orderNum, lines } = last(
    town.productOrders,
    (one) => sides[side](one) && one.status === status,
  );
  return { orderNum, id: lines[0]!.id };
}

export function afterSale(side: Side) {
  return (town: Town) => {
    const { applyNumber, kind } = last(town.afterSales, (one) => sides[side](one.order));
    return { applyNumber, afterSaleType: kind };
  };
}

export const freight = (town: Town, status: number) => ({
  orderNum: last(town.freightOrders, (one) => one.ownerId === ids.customer && one.status === status)
    .orderNum,
});

export const errand = (town: Town, status: number) => ({
  orderNum: last(town.errands, (one) => one.customerId === ids.customer && one.status === status)
    .orderNum,
});

export const waitingParcel = (town: Town) =>
  last(
    town.parcels,
    (one) =>
      one.kind === 'kept' &&
      one.contactPhone === '13800000001' &&
      one.status === ExpressOrderStatus.onShelf,
  );

export const stationProduct = (town: Town) => ({
  productId: last(town.productOrders, (one) => sides.sale(one) && one.evaluation).lines[0]!
    .productId,
});
