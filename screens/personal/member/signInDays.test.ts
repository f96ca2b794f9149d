/*
 * Pins the eight-day window of a sign-in run, and the test of whether the last sign-in fell on the
 * current day in China.
 */
import { parseTime } from '@/core/format/dates';
import { isSignedToday, signInDays } from './signInDays';

// A run of 5 begins at day 4: days 4 and 5 are signed, and the scores climb 4, 5, 6 and then stay
// at 7.
test.each([
  [0, 1, [], '12345677'],
  [1, 1, [1], '12345677'],
  [5, 4, [4, 5], '45677777'],
  [30, 29, [29, 30], '77777777'],
])('a run of %i begins at day %i', (run, first, signed, scores) => {
  const days = signInDays(run);
  expect(days[0]!.day).toBe(first);
  expect(days.filter(({ isSign }) => isSign).map(({ day }) => day)).toEqual(signed);
  expect(days.map(({ score }) => score).join('')).toBe(scores);
});

// 16:00 UTC on 28 February is midnight in China, so a minute earlier still belongs to the day
// before.
test.each([
  ['2026-03-01 00:00:00', true],
  ['2026-02-28 23:59:59', false],
  ['2025-03-01 08:00:00', false],
  [Date.UTC(2026, 1, 28, 16), true],
  [Date.UTC(2026, 1, 28, 15, 59), false],
  [0, false],
  [undefined, false],
])('%p is on the first of March in China: %s', (last, signed) => {
  expect(isSignedToday(last, parseTime('2026-03-01 09:00:00'))).toBe(signed);
});
