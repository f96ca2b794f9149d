import type { Footprint, FootprintDay } from '@/api/station/buyerCenter';

/** A day's heading, or with `item` one of its products. */
type FootprintRow = { day: string; item?: Footprint };

export const rowsOf = (days: readonly FootprintDay[] = []) =>
  days.flatMap(({ dateTime: day, serviceStationFootprintProductDtoList: items }): FootprintRow[] =>
    items?.length ? [{ day }, ...items.map((item) => ({ day, item }))] : [],
  );

/** A day that goes on in the next page brings its heading again, which is dropped as a double. */
export const keyOf = ({ day, item }: FootprintRow) => item?.id ?? `day ${day}`;

/** The records' ids, of all days unless one is named. */
export const idsOf = (rows: readonly FootprintRow[], ofDay?: string) =>
  rows.flatMap(({ day, item }) => (item && day === (ofDay ?? day) ? item.id : []));

export function without(rows: readonly FootprintRow[], ids: readonly string[]) {
  const left = rows.filter(({ item }) => !item || !ids.includes(item.id));
  return left.filter(({ day }) => idsOf(left, day).length > 0);
}

/** A product may stand under several days. */
export const withCollected = (
  rows: readonly FootprintRow[],
  productId: string,
  isCollect: number,
) =>
  rows.map((row) =>
    row.item?.productId === productId ? { ...row, item: { ...row.item, isCollect } } : row,
  );
