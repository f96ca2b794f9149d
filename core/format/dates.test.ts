/*
 * Checks writing, reading and ageing of times against the server's zone, eight hours ahead of UTC,
 * whatever zone the tests run in.
 */
import { moveClock, now } from '@/core/clock';
import { format, parseTime, relativeTime, timeOf } from './dates';

/**
 * The odd 123 milliseconds show up only in the pattern with S.
 */
const moment = timeOf(2024, 3, 5, 9, 7, 4) + 123;

test.each([
  ['yyyy-MM-dd hh:mm:ss', '2024-03-05 09:07:04'],
  ['MM月dd日 hh:mm', '03月05日 09:07'],
  ['yy/M/d h:m:s', '24/3/5 9:7:4'],
  ['MMM q qq', '03 1 qq'],
  ['SSS', '123SS'],
  ['HH:mm', 'HH:07'],
  ['MM-dd MM', '03-05 MM'],
])('%s is written %s', (pattern, text) => expect(format(moment, pattern)).toBe(text));

test('server times are read in the zone of the server, padded or not', () => {
  expect(parseTime('2024-03-05 09:07:04')).toBe(Date.UTC(2024, 2, 5, 1, 7, 4));
  expect(parseTime('2024-3-5 9:7:4')).toBe(Date.UTC(2024, 2, 5, 1, 7, 4));
  // Midnight there is 16:00 UTC of the day before.
  expect(parseTime('2024-03-05')).toBe(Date.UTC(2024, 2, 4, 16));
  expect(parseTime('长期')).toBeNaN();
});

test.each([
  ['2024-06-30 11:59:30', '0分钟前'],
  ['2024-06-30 11:00:00', '60分钟前'],
  ['2024-06-30 10:59:59', '1小时前'],
  ['2024-06-29 12:00:00', '24小时前'],
  ['2024-03-07 09:05:00', '03-07 09:05'],
  ['2023-12-30 21:40:00', '2023-12-30 21:40'],
  ['2024-06-30 12:03:00', '0分钟前'],
])('at noon on 30 June a post of %s was made %s', (createTime, shown) => {
  jest.useFakeTimers();
  // Earlier cases have moved the clock already, so it is moved by what is still lacking until
  // noon.
  moveClock(timeOf(2024, 6, 30, 12) - now());
  expect(relativeTime(createTime)).toBe(shown);
});
