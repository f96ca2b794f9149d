/** The ticked entries' ids, in the order in which they were ticked. All other ticks follow from them. */
export type Ticks = readonly string[];

export const allTicked = (ticks: Ticks, ids: readonly string[]) =>
  ids.length > 0 && ids.every((id) => ticks.includes(id));

/** A tap on the tick that stands for these ids: one row, a product, a store, or everything. */
export function toggled(ticks: Ticks, ids: readonly string[]): Ticks {
  const others = ticks.filter((id) => !ids.includes(id));
  return allTicked(ticks, ids) ? others : [...others, ...ids];
}
