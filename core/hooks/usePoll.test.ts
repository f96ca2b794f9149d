/*
 * Checks that usePoll neither skips nor adds runs when its ticks come early.
 */
import { renderHook } from '@testing-library/react-native';

import { moveClock } from '@/core/clock';
import { pass } from '@/tests/person';
import { usePoll } from './usePoll';

afterEach(() => jest.useRealTimers());

test.each([
  [1000, 10],
  [5000, 2],
])('every %i ms it runs %i times in ten seconds, though ticks come early', async (every, times) => {
  jest.useFakeTimers();
  const run = jest.fn();
  renderHook(() => usePoll(run, every));
  for (let second = 0; second < 10; second++) {
    // The fifth tick sees 4990 ms, still beyond the 4500 from which 5000 counts as due.
    moveClock(-2);
    await pass(1000);
  }
  expect(run).toHaveBeenCalledTimes(times);
});
