/*
 * Runs the timer hooks on fake time, which passes inside act so that effects and updates settle
 * before anything is expected.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useAfter, useLater } from './timers';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

// The delay is up at 60 + 40 = 100 ms; had the new function started it again, nothing would have
// run before 160.
test('a delay runs the newest function, and a new one does not start it again', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const { rerender } = renderHook((run: () => void) => useAfter(100, run), { initialProps: first });
  pass(60);
  rerender(second);
  pass(40);
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledTimes(1);
});

test('only what was put off last runs, and nothing once the component has gone', () => {
  const ran: string[] = [];
  const { result, unmount } = renderHook(useLater);
  result.current.later(100, () => ran.push('replaced'));
  result.current.later(100, () => ran.push('last'));
  pass(100);
  // Still waiting when the component goes, so only the clean-up can stop it.
  result.current.later(100, () => ran.push('too late'));
  unmount();
  pass(100);
  expect(ran).toEqual(['last']);
});
