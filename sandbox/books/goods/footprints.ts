import type { Town } from '@/sandbox/town';
import { nextNumber } from '../numbers';
import { dayOf, newestFirst } from '../time';

/** A station has looked at a supplier's product. */
type Footprint = { id: string; stationId: string; productId: string; at: number };

export const emptyFootprints = () => ({ footprints: [] as Footprint[] });

/** The newest first. */
export const footprintsOf = (town: Town, stationId: string) =>
  newestFirst(
    town.footprints.filter((each) => each.stationId === stationId),
    ({ at }) => at,
  );

/** One a product and day: another look moves it to the front. */
export function leaveFootprint(town: Town, stationId: string, productId: string) {
  const at = town.now();
  const todays = footprintsOf(town, stationId).find(
    (each) => each.productId === productId && dayOf(each.at) === dayOf(at),
  );
  if (todays) todays.at = at;
  else {
    const id = String(nextNumber(town, 'footprint', 610_001));
    town.footprints.push({ id, stationId, productId, at });
  }
}
