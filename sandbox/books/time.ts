import type { Town } from '@/sandbox/town';

export const minute = 60_000;
export const hour = 60 * minute;
export const day = 24 * hour;

/** "yyyy-MM-dd HH:mm:ss" in UTC+8. */
export const timeText = (at: number) =>
  new Date(at + 8 * hour).toISOString().slice(0, 19).replace('T', ' ');

/** "yyyy-MM-dd HH:mm" */
export const minuteText = (at: number) => timeText(at).slice(0, 16);

/** "yyyy-MM-dd" */
export const dayOf = (at: number) => timeText(at).slice(0, 10);

/** "yyyy-MM" */
export const monthOf = (at: number) => timeText(at).slice(0, 7);

/** The moment of a `timeText`, which may end after the month, the day or the minute; else NaN. */
export const momentOf = (text: string) =>
  Date.parse(`${(text + '0000-01-01 00:00:00'.slice(text.length)).replace(' ', 'T')}+08:00`);

export const monthBefore = (month: string) => monthOf(momentOf(month) - 1);

/** A sorted copy; of two at the same moment, the one that was added later comes first. */
export const newestFirst = <Entry>(all: readonly Entry[], at: (entry: Entry) => number) =>
  all.toReversed().sort((a, b) => at(b) - at(a));

/** Runs with the town's clock set to that moment: seeds have a past, made by the handlers' functions. */
export function asOf<Result>(town: Town, at: number, run: () => Result) {
  const back = town.now() - at;
  town.moveClock(-back);
  try {
    return run();
  } finally {
    town.moveClock(back);
  }
}

const clockRules: ((town: Town) => void)[] = [];

/** Adds, at the top level of an area's file, a rule that lets its deadlines pass. */
export const onClock = (rule: (town: Town) => void) => void clockRules.push(rule);

/** Runs before every call and every act, so nobody meets a record whose time is up. */
export function letTimePass(town: Town) {
  for (const rule of clockRules) rule(town);
}
