/*
 * Lets a script move the town's clock by a number of seconds.
 */
import type { Acts } from '@/sandbox/server/door';

export const clockActs: Acts = {
  /** {"do": "moveClock", "seconds": 3600} */
  moveClock(town, { seconds }) {
    // A missing or non-numeric value stops here, before the clock changes.
    if (!Number.isFinite(Number(seconds))) throw new Error('seconds: how far the clock moves');
    town.moveClock(Number(seconds) * 1000);
  },
};
