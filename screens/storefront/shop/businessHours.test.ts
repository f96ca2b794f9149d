/*
 * Checks `isOpenAt` at its edges: the last open minute and the one after it, hours that cross
 * midnight, an end of 24:00, and texts that aren't a range.
 */
import { parseTime } from '@/core/format/dates';
import { isOpenAt } from './businessHours';

test.each([
  ['08:30-21:30', '21:30', true],
  ['08:30-21:30', '21:31', false],
  ['8:15-21:45', '08:10', false],
  ['8:15-21:45', '21:40', true],
  ['22:00-02:00', '23:00', true],
  ['22:00-02:00', '01:59', true],
  ['22:00-02:00', '12:00', false],
  ['18:00-24:00', '23:59', true],
  ['18:00-24:00', '00:30', false],
  ['', '03:00', true],
  ['9点-21点', '03:00', true],
  ['09:00', '03:00', true],
])('hours "%s" at %s: open is %s', (hours, time, open) => {
  expect(isOpenAt(hours, parseTime(`2026-03-05 ${time}:00`))).toBe(open);
});
