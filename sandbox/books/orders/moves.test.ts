/*
 * Plays orders through their moves in a fresh town and checks what each leaves behind in wallets,
 * points, stock, notices and shelves. The tests for a customer's order share one helper, which
 * reads the holdings before seeding so that a closed order can be compared with never having
 * ordered. The purchase tests seed an order with a station as buyer and look at that station's own
 * goods.
 */
import type { OrderState } from '@/api/shopping/orders';
import { seedOrder } from '@/sandbox/areas/orders/seedOrders';
import { createTown } from '@/sandbox/town';
import { findStock, goodsOf } from '../goods/goods';
import { balanceOf, pointsOf } from '../money';
import { payMethods } from '../payables';
import { findStation } from '../places/stations';
import { ids } from '../residents';
import { asStation, asUser } from '../roles';
import { noticesFor } from '../social/notices';
import { day, letTimePass } from '../time';
import {
  cancelOrder,
  confirmPickup,
  deleteOrder,
  receiveOrder,
  remind,
  shelvePurchase,
  shipOrder,
} from './moves';
import { dueCentsOf, ordersOfCustomer, salesOf } from './order';

const buyer = ids.customer;

function townWithOrder(status: OrderState, more = {}) {
  const town = createTown();
  // Reads afresh at each call; each product gives its sold count, then the pieces of its
  // specifications, so one comparison covers both.
  const holdings = () => ({
    money: balanceOf(town, buyer),
    points: pointsOf(town, buyer),
    stock: goodsOf(town, '7009').flatMap(({ stocks, sold }) => [
      sold,
      ...stocks.map((each) => each.number),
    ]),
  });
  // Must be read before the order is seeded, which already takes points, stock and, when paid,
  // money.
  const before = holdings();
  const past = { buyer, sellerId: '7009', daysAgo: 0, status, counts: [2, 1], points: 50 };
  const order = seedOrder(town, { ...past, method: payMethods.balance, ...more });
  return { town, order, before, holdings };
}

test('cancelling a paid order gives back money, points and stock, once', () => {
  const { town, order, before, holdings } = townWithOrder(1);
  expect(holdings().money).toBe(before.money - dueCentsOf(order));
  expect(holdings().points).toBe(before.points - 50);
  cancelOrder(town, order, 'seller');
  // The first cancellation has moved the status out of unpaid and paid, so the second throws
  // before anything could be given back twice.
  expect(() => cancelOrder(town, order, 'buyer')).toThrow('订单状态已变更');
  expect(holdings()).toEqual(before);
  expect(noticesFor(town, [asUser(buyer)], 'order')).toContainEqual(
    expect.objectContaining({ orderNum: order.orderNum, orderStatus: 6 }),
  );
});

test('an unpaid order closes by the clock and frees its stock', () => {
  const { town, order, before, holdings } = townWithOrder(0);
  town.moveClock(day);
  letTimePass(town);
  expect(order.status).toBe(7);
  // Sold counts rise only on payment, so closing an unpaid order must leave them alone.
  expect(holdings()).toEqual(before);
});

test('the seller is paid on receipt, and keeps the order that its buyer deleted', () => {
  const { town, order } = townWithOrder(1);
  const { keeperId } = findStation(town, '7009');
  const earned = balanceOf(town, keeperId);
  for (const tooEarly of [receiveOrder, confirmPickup, deleteOrder]) {
    // The order is paid but not shipped, has no pickup agreed and is not yet received, so each
    // move refuses for its own reason.
    expect(() => tooEarly(town, order)).toThrow();
  }
  shipOrder(town, order);
  expect(balanceOf(town, keeperId)).toBe(earned);
  receiveOrder(town, order);
  expect(balanceOf(town, keeperId)).toBe(earned + dueCentsOf(order));

  deleteOrder(town, order);
  expect(ordersOfCustomer(town, buyer)).not.toContain(order);
  expect(salesOf(town, '7009')).toContain(order);
  expect(noticesFor(town, [asStation('7009')], 'order').some(({ deleted }) => deleted)).toBe(false);
});

test('a reminder holds for the day', () => {
  const { town, order } = townWithOrder(1);
  remind(town, order, 'buyer');
  expect(() => remind(town, order, 'buyer')).toThrow('已经提醒过');
  // Reminders are compared by calendar date, and a full day always reaches another one.
  town.moveClock(day);
  expect(() => remind(town, order, 'buyer')).not.toThrow();
});

test('a received purchase joins the station’s stock, off the shelf where it is new', () => {
  const town = createTown();
  const station = findStation(town, '7007');
  const past = { buyer: station, sellerId: '8003', daysAgo: 3, counts: [20] };
  const [line] = seedOrder(town, { ...past, status: 3 }).lines;
  const [own] = goodsOf(town, station.id);
  expect(own).toMatchObject({ sourceId: line!.productId, onShelf: false });
  // Only the bought specification may hold pieces.
  expect(own!.stocks.filter(({ number }) => number > 0)).toMatchObject([
    { number: 20, values: findStock(town, line!.stockId).stock.values },
  ]);
});

test('a purchase of nothing but closed goods can’t be put on sale', () => {
  const town = createTown();
  const past = { buyer: findStation(town, '7007'), sellerId: '8003', daysAgo: 3, counts: [5] };
  const order = seedOrder(town, { ...past, status: 4 });
  const [product] = goodsOf(town, '7007');
  product!.applyState = 4;
  expect(() => shelvePurchase(town, order)).toThrow('不能上架');
  expect(product!.onShelf).toBe(false);
  // The refusal comes before any shelf or the order's mark is touched, so a later try stays
  // possible.
  expect(order.shelved).toBeUndefined();
});
