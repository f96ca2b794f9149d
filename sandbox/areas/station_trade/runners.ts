/*
 * Ties a sale to the errand that delivers it. callRunnerFor starts the errand and stores its
 * number on the order; the listener, registered when the module loads, finds the order by that
 * number whenever an errand moves. order.runner is the one link between them.
 */
import { orderStates } from '@/api/shopping/orders';
import { errandStatus, onErrandMoved } from '@/sandbox/books/delivery/errands';
import { phoneOf, riderOf } from '@/sandbox/books/delivery/providers';
import { callRunner } from '@/sandbox/books/delivery/runners';
import { addTransit, expectState, shipOrder } from '@/sandbox/books/orders/moves';
import { tell, type ProductOrder } from '@/sandbox/books/orders/order';
import type { PayMethod } from '@/sandbox/books/payables';
import { findStation } from '@/sandbox/books/places/stations';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';

/** The order stays paid until a rider has picked it up. */
export function callRunnerFor(town: Town, order: ProductOrder, method?: PayMethod) {
  // Both checks come before callRunner, so a refused order leaves no errand behind.
  expectState(order, orderStates.paid);
  if (order.handOver?.mode === 1) refuse(400, '该订单由买家到店自提');
  const load = { suborderNumber: order.orderNum, end: order.address };
  const errand = callRunner(town, findStation(town, order.sellerId), load, method);
  // Holds the number without a phone, so the sale view shows a runner as called but not yet as
  // having accepted.
  order.runner = { errandNum: errand.orderNum };
  tell(town, order, 'buyer', '服务站已为您呼叫跑腿');
  return errand;
}

onErrandMoved((town, { orderNum, status, riderId = '' }) => {
  const order = town.productOrders.find(({ runner }) => runner?.errandNum === orderNum);
  // Errands that belong to no product order are passed over.
  if (!order) return;
  if (status === errandStatus.underWay) {
    shipOrder(town, order, phoneOf(town, riderOf(town, riderId)));
  }
  // The buyer may have signed before the rider reports it.
  if (status === errandStatus.delivered && order.status === orderStates.shipped) {
    addTransit(town, order, '骑手已送达，等待买家签收');
  }
  if (status === errandStatus.cancelled) {
    // Drops the link, so the sale no longer counts as having a runner and later news of this
    // errand finds no order.
    order.runner = undefined;
    tell(town, order, 'seller', '跑腿订单已取消，请重新安排配送');
  }
});
