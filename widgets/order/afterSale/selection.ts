import type { ChosenLine } from '@/api/shopping/afterSale';

/** A line of the order, with the most pieces that an application may take of it. */
export type OpenLine = { id: string; most: number; gift?: boolean };

/** A line can be ticked with no pieces: a gift at first, and any line that has none left. */
type SelectedLine = OpenLine & { ticked: boolean; count: number };

export type Selection = readonly SelectedLine[];

export const selectionOf = (lines: readonly OpenLine[], onlyId?: string): Selection =>
  lines.map(({ id, most, gift }) => {
    const ticked = onlyId === undefined || id === onlyId;
    return { id, most, ticked, count: ticked && !gift ? most : 0 };
  });

export const areTicked = (selection: Selection, ids: readonly string[]) =>
  selection.every(({ id, ticked }) => ticked || !ids.includes(id));

/** Ticks these lines with all their pieces, unless all of them are ticked: then none. */
export function toggled(selection: Selection, ids: readonly string[]): Selection {
  const ticked = !areTicked(selection, ids);
  return selection.map((line) =>
    ids.includes(line.id) ? { ...line, ticked, count: ticked ? line.most : 0 } : line,
  );
}

export const stepped = (selection: Selection, id: string, by: 1 | -1): Selection =>
  selection.map((line) => {
    if (line.id !== id) return line;
    const count = Math.min(line.most, Math.max(0, line.count + by));
    return { ...line, count, ticked: count > 0 };
  });

/** What the order has left of the chosen goods, as ids: an application for them makes new ones. */
export const leftOf = (selection: Selection, open: readonly OpenLine[]) =>
  open
    .filter(({ id }) => selection.some((line) => line.id === id && line.count > 0))
    .map(({ id, most }) => `${id} ${most}`);

/** Every line travels, also at 0. */
export const chosenLines = (selection: Selection): ChosenLine[] =>
  selection.map(({ id, count }) => ({ afterSaleAmount: count, id }));
