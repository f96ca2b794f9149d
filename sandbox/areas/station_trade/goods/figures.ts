/*
 * Turns paid order lines into sales figures for a station's goods. soldLines gathers the lines
 * once, with the buyer's id copied onto each, and the other functions filter or add up that list,
 * so one fetch can serve many products. Period figures come from the lines alone, while all-time
 * figures start from product.sold and use the lines for the part they cover. Sums stay in cents
 * until figuresOf turns them into yuan.
 */
import { orderStates } from '@/api/shopping/orders';
import type { SalesFigures } from '@/api/station/stationGoods';
import { priceOf, type Product, type Stock } from '@/sandbox/books/goods/goods';
import { sumOf, yuan } from '@/sandbox/books/money';
import { goodsCentsOf, salesOf, type OrderLine } from '@/sandbox/books/orders/order';
import { day, dayOf, momentOf } from '@/sandbox/books/time';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';

type SoldLine = OrderLine & { buyerId: string };

export type Sales = { pieces: number; cents: number };

/** A period is whole days, today the last of them. */
export function startOf(town: Town, period: string | number) {
  // Index 1 means 7 days: it steps back 6, so that today makes the seventh. An index outside the
  // list finds nothing and is refused.
  const days = [1, 7, 30][Number(period)] ?? refuse(400, '统计周期有误');
  return momentOf(dayOf(town.now() - (days - 1) * day));
}

/** What was paid for and not cancelled. */
export const soldLines = (town: Town, sellerId: string, since = 0): SoldLine[] =>
  salesOf(town, sellerId)
    .filter(({ paidAt, status }) => paidAt && paidAt >= since && status <= orderStates.done)
    .flatMap(({ lines, buyerId }) => lines.map((line) => ({ ...line, buyerId })));

export const linesOf = (product: Product, lines: readonly SoldLine[]) =>
  lines.filter(({ productId }) => productId === product.id);

export const salesIn = (lines: readonly SoldLine[]): Sales => ({
  pieces: sumOf(lines, ({ count }) => count),
  cents: goodsCentsOf(lines),
});

export function figuresOf(lines: readonly SoldLine[]): SalesFigures {
  const { pieces, cents } = salesIn(lines);
  // The set counts a buyer once, however many lines or orders they have.
  const transactionCustomers = new Set(lines.map(({ buyerId }) => buyerId)).size;
  return { transactionCustomers, salesVolume: pieces, turnover: yuan(cents) };
}

/** The mall's count reaches further back than the town's orders: those pieces go at today's price. */
export function salesEver(product: Product, sold: readonly SoldLine[]): Sales {
  const { pieces, cents } = salesIn(linesOf(product, sold));
  // With 50 sold in all, 8 of them in the lines for 4000 cents, and a price of 600 now, this gives
  // 4000 + 42 * 600 = 29200 cents.
  return { pieces: product.sold, cents: cents + (product.sold - pieces) * priceOf(product) };
}

/** Pieces from before the town's orders are shared out evenly. */
export function piecesEver(product: Product, stock: Stock, sold: readonly SoldLine[]) {
  const lines = linesOf(product, sold);
  const earlier = product.sold - salesIn(lines).pieces;
  // Adding the stock's place before rounding down hands the remainder to the last stocks and keeps
  // the total exact: 10 earlier pieces over 3 stocks give 3, 3 and 4.
  const share = Math.floor((earlier + product.stocks.indexOf(stock)) / product.stocks.length);
  return share + salesIn(lines.filter(({ stockId }) => stockId === stock.id)).pieces;
}
