/*
 * Checks the date rules of a tenancy and the polling of a payment without drawing a screen.
 */
import { HttpClient } from '@/core/net/HttpClient';
import { settled, withEnd } from './tenancy';
import { watchPayment } from './watchPayment';

// Three months after January 31 would be April 31, so the last day, April 30, is taken; six after
// August 31 reach a leap year's February 29. Term 3 has no months and keeps its end.
test.each([
  ['2027-01-31', 0, '2027-04-30'],
  ['2027-08-31', 1, '2028-02-29'],
  ['2027-12-05', 2, '2028-12-05'],
  ['2027-12-05', 3, 'kept'],
])('from %s term %i ends on %s', (start, term, end) => {
  expect(settled({ start, term, end: 'kept' }).end).toBe(end);
});

test('only another end makes the term "其他"', () => {
  const tenancy = { term: 1, start: '2027-01-01', end: '2027-07-01' };
  expect(['2027-07-01', '2026-01-01'].map((end) => withEnd(tenancy, end).term)).toEqual([1, 3]);
});

// Stage 2 is paid, so the first answer ends the watch. At stage 1 it asks at 5, 10 and so on up to
// 65 seconds, a minute after the first answer: 13 times.
test.each([
  [2, 1],
  [1, 13],
])(
  'a payment at stage %i is asked about %i times, by one watch',
  async (paymentSchedule, times) => {
    jest.useFakeTimers();
    const get = jest
      .spyOn(HttpClient, 'get')
      .mockResolvedValue({ state: 200, message: '', data: { paymentSchedule } });
    // The second call ends this watch before its first tick; otherwise the counts would double.
    watchPayment('07-earlier');
    watchPayment('07');
    await jest.advanceTimersByTimeAsync(300_000);
    expect(get).toHaveBeenCalledTimes(times);
    get.mockRestore();
    jest.useRealTimers();
  },
);
