/*
 * Keeps each station's stocktakings and books their result. countStock writes into the open one,
 * opening it when there is none, and stock numbers stay untouched until finishStocktaking applies
 * the differences. An undefined finishedAt is what marks a stocktaking as open, and the lookup
 * before opening keeps it to one per station.
 */
import { findStock, type Stock } from '@/sandbox/books/goods/goods';
import { nextNumber } from '@/sandbox/books/numbers';
import { dayOf } from '@/sandbox/books/time';
import type { Town } from '@/sandbox/town';

/**
 * `booked` is the stock number the count was compared with, kept because the stock may move before
 * the finish.
 */
export type Count = Pick<Stock, 'lastDelivery'> & {
  id: string;
  stockId: string;
  booked: number;
  counted: number;
};

type Stocktaking = {
  id: string;
  stationId: string;
  counts: Count[];
  openedAt: number;
  finishedAt?: number;
  remark: string;
};

/** Newest first. */
export const emptyStocktakings = () => ({ stocktakings: [] as Stocktaking[] });

export const stocktakingsOf = (town: Town, stationId: string) =>
  town.stocktakings.filter((each) => each.stationId === stationId);

/** A station has one at most. */
export const stocktakingUnderWay = (town: Town, stationId: string) =>
  stocktakingsOf(town, stationId).find(({ finishedAt }) => finishedAt === undefined);

export const isWrong = ({ booked, counted }: Count) => booked !== counted;

function openStocktaking(town: Town, stationId: string) {
  const openedAt = town.now();
  const id = `PK${dayOf(openedAt).replaceAll('-', '')}${nextNumber(town, 'stocktaking', 101)}`;
  const opened: Stocktaking = { id, stationId, counts: [], openedAt, remark: '' };
  // Putting it in front keeps the newest first, provided stocktakings are opened in order of time.
  town.stocktakings.unshift(opened);
  return opened;
}

/** Joins the stocktaking under way, or opens one. A recount replaces the earlier count. */
export function countStock(
  town: Town,
  stationId: string,
  { id: stockId, lastDelivery }: Stock,
  { booked, counted }: Pick<Count, 'booked' | 'counted'>,
) {
  const taking = stocktakingUnderWay(town, stationId) ?? openStocktaking(town, stationId);
  const id = String(nextNumber(town, 'stockCount', 410_001));
  // A recount gets a new id and moves to the end of the list.
  taking.counts = [
    ...taking.counts.filter((count) => count.stockId !== stockId),
    { id, stockId, booked, counted, lastDelivery },
  ];
  return taking;
}

/** Books the differences rather than the counts, so that what was sold meanwhile stays sold. */
export function finishStocktaking(town: Town, taking: Stocktaking, remark: string) {
  for (const { stockId, booked, counted } of taking.counts) {
    const { stock } = findStock(town, stockId);
    // With 20 booked, 18 counted and 3 sold since, stock stands at 17 and becomes 17 + 18 - 20 =
    // 15. A loss larger than what is left stops at 0.
    stock.number = Math.max(0, stock.number + counted - booked);
  }
  // Closes the stocktaking, so the next count opens another. Finish each one once, as a second
  // call would book the same differences again.
  taking.finishedAt = town.now();
  taking.remark = remark;
}
