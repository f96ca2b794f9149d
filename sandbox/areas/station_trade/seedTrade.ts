/*
 * Fills the trade of station 7006 from both sides: orders that neighbours place with it, and
 * purchases it makes from suppliers. The helpers `sale` and `buy` pass their arguments on to
 * `seedOrder`; the code around them then moves orders, errands and stock into the states wanted.
 * The sequence matters for the later purchases, where stock, shelf flag or limit changes just
 * before or just after the order. The town must already hold supplies, earlier sales and purchases
 * from 8003.
 */
import { orderStates, type OrderState } from '@/api/shopping/orders';
import { seedOrder } from '@/sandbox/areas/orders/seedOrders';
import { grabErrand, pickUpErrand } from '@/sandbox/books/delivery/errands';
import type { Stock, Supply } from '@/sandbox/books/goods/goods';
import { remind, shelvePurchase, type Wanted } from '@/sandbox/books/orders/moves';
import { purchasesOf, salesOf } from '@/sandbox/books/orders/order';
import { payMethods } from '@/sandbox/books/payables';
import { findStation } from '@/sandbox/books/places/stations';
import { ids, neighbourIds } from '@/sandbox/books/residents';
import { asOf, day, minute } from '@/sandbox/books/time';
import type { Town } from '@/sandbox/town';
import { callRunnerFor } from './runners';

const flagship = '7006';

/** The states that the neighbours' ordinary orders don't show. */
function seedSales(town: Town) {
  let served = 24;
  // Moves on one neighbour per call and wraps round at the end of `neighbourIds`.
  const sale = (daysAgo: number, status: OrderState, pickup = false) => {
    const buyer = neighbourIds[served++ % neighbourIds.length]!;
    return seedOrder(town, { buyer, sellerId: flagship, daysAgo, status, pickup });
  };
  remind(town, sale(0.2, 0), 'seller');
  sale(3, 5);
  const ready = sale(0.9, 1, true);
  // The order is seeded with status 1 and moved on by hand, so its step has to be added by hand
  // too.
  ready.status = orderStates.shipped;
  ready.steps.push({ step: 1, text: '商品已备好，等待到店自提', at: ready.placedAt + 20 * minute });

  const waiting = callRunnerFor(town, sale(0.01, 1), payMethods.weChat);
  waiting.deadline = town.now() + day;
  const carried = sale(0.03, 1);
  // The sale is 0.03 days old, about 43 minutes, so an errand begun 15 minutes ago still comes
  // after its order.
  asOf(town, town.now() - 15 * minute, () => {
    const errand = callRunnerFor(town, carried, payMethods.weChat);
    grabErrand(town, errand, ids.rider);
    pickUpErrand(town, errand);
  });

  // A bad week: closed orders have no card, and these fill a page wherever the pages part.
  const sales = salesOf(town, flagship);
  // From index 20 on, looks for a sale more than two days younger than the next one in the list.
  // The seeded sales must contain such a gap.
  const before = sales.findIndex(
    (order, at) => at >= 20 && order.placedAt - sales[at + 1]!.placedAt > 2 * day,
  );
  const daysAgo = (town.now() - sales[before]!.placedAt) / day;
  // Two hours apart, going back: the last is 18 / 12 = 1.5 days older than the sale found, so all
  // nineteen fit in the gap.
  for (let closed = 0; closed < 19; closed++) sale(daysAgo + closed / 12, closed % 3 ? 7 : 6);
  sales.find(({ status }) => status === orderStates.done)!.remarks.push('老顾客，下次多送两个袋子');
}

const plenty = ({ number }: Stock) => number >= 50;

/**
 * `cheaperBy` comes off today's price: 50 means the price has risen by 50 cents since, -120 that
 * it has fallen by 120.
 */
const line = (product: Supply, stock: Stock, count: number, cheaperBy = 0): Wanted => ({
  product,
  stock,
  count,
  priceCents: stock.priceCents - cheaperBy,
});

function seedPurchases(town: Town) {
  const buyer = findStation(town, flagship);
  for (const [at, number] of [5, 9, 6, 11, 14, 12, 7, 13, 22, 8, 4].entries()) {
    // Runs from seller 8005, 24 days ago, to 8004, 84 days ago. Positions 3 and 8, sellers 8011
    // and 8022, time out.
    const [sellerId, daysAgo] = [String(8000 + number), 24 + at * 6];
    const status = at % 5 === 3 ? orderStates.timedOut : orderStates.done;
    seedOrder(town, { buyer, sellerId, daysAgo, status, counts: [6 + (at % 3) * 3] });
  }
  for (const order of purchasesOf(town, flagship)) {
    if (order.sellerId === '8003' && order.status === orderStates.done) shelvePurchase(town, order);
  }

  // The seller is read from the first line, so the lines of one purchase must share a seller.
  const buy = (daysAgo: number, status: OrderState, wanted: Wanted[]) =>
    seedOrder(town, { buyer, sellerId: wanted[0]!.product.sellerId, daysAgo, status, wanted });
  const plain = town.supplies.filter(
    ({ onShelf, limit, terms, stocks }) =>
      onShelf && !limit && terms.ladder.length === 0 && stocks.some(plenty),
  );

  // Since then one specification has sold out, another has risen and a third has fallen.
  const varied = plain.find(
    ({ stocks }) => stocks.length > 2 && stocks.some(({ number }) => number === 0),
  )!;
  const soldOut = varied.stocks.find(({ number }) => number === 0)!;
  const [other, present] = plain.filter(
    (each) => each !== varied && each.sellerId === varied.sellerId,
  ) as [Supply, Supply];
  // Must precede the purchase, whose second line orders exactly these six.
  soldOut.number = 6;
  buy(12, orderStates.done, [
    line(varied, varied.stocks.find(plenty)!, 10, 50),
    line(varied, soldOut, 6),
    line(other, other.stocks.find(plenty)!, 8, -120),
    { ...line(present, present.stocks.find(plenty)!, 1), priceCents: 0, gift: true },
  ]);

  // Rationed since: three pieces of one, none of the other.
  const rationed = plain.filter(({ sellerId }) => sellerId === '8016').slice(0, 2);
  buy(
    16,
    orderStates.done,
    rationed.map((supply) => line(supply, supply.stocks.find(plenty)!, 2)),
  );
  rationed.forEach((supply, at) => (supply.limit = at === 0 ? 3 : 0));

  const withdrawn = town.supplies.find(({ onShelf, stocks }) => !onShelf && stocks.some(plenty))!;
  // On the shelf just while the purchase is made; `plain` was filtered earlier and doesn't include
  // it.
  withdrawn.onShelf = true;
  buy(18, orderStates.done, [line(withdrawn, withdrawn.stocks.find(plenty)!, 12)]);
  withdrawn.onShelf = false;
}

export function seedTrade(town: Town) {
  seedSales(town);
  seedPurchases(town);
}
