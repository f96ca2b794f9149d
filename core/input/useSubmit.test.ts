/*
 * Checks `useSubmit` and `usePoll` under fake timers. Where timing matters, the mock returns a
 * promise whose `resolve` is kept in `reply`, so the test itself decides when a run ends. The
 * async `act` around each step lets promise callbacks and the state updates they cause settle
 * before the next expectation.
 */
import { act, renderHook } from '@testing-library/react-native';

import { moveClock } from '@/core/clock';
import { usePoll } from '@/core/hooks/usePoll';
import { noteChange, taps } from './taps';
import { useSubmit } from './useSubmit';

beforeEach(() => jest.useFakeTimers());

test('a form is sent once at a time, and again after the reply', async () => {
  let reply = () => {};
  const send = jest.fn(() => new Promise<void>((resolve) => (reply = resolve)));
  const { result } = renderHook(() => useSubmit(send));
  const submit = () => act(async () => result.current[0]());
  await submit();
  // The first promise is still pending, so this call must return without reaching `send`.
  await submit();
  expect([send.mock.calls.length, result.current[1]]).toEqual([1, true]);
  await act(async () => reply());
  expect(result.current[1]).toBe(false);
  await submit();
  expect(send).toHaveBeenCalledTimes(2);
});

test('what a closed dialog asked for runs, though a finger that may press nothing is down', async () => {
  const send = jest.fn();
  const { result } = renderHook(() => useSubmit(send));
  noteChange();
  taps.begin(performance.now(), 0, 0);
  expect(taps.count()).toBe(false);
  await act(async () => result.current[0]());
  taps.end();
  expect(send).toHaveBeenCalledTimes(1);
});

test('polling goes by the clock and waits for a slow reply', async () => {
  let reply = () => {};
  const ask = jest.fn(() => new Promise<void>((resolve) => (reply = resolve)));
  const { unmount } = renderHook(() => usePoll(ask, 5000));
  const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));
  await pass(4000);
  expect(ask).toHaveBeenCalledTimes(0);
  moveClock(60_000);
  await pass(1000);
  expect(ask).toHaveBeenCalledTimes(1);
  // Four intervals of 5000 go by without a reply, and still no second request may start.
  await pass(20_000);
  expect(ask).toHaveBeenCalledTimes(1);
  await act(async () => reply());
  // The interval ran out during the wait, so one more second is enough for the next request.
  await pass(1000);
  expect(ask).toHaveBeenCalledTimes(2);
  unmount();
  // A reply that arrives after unmounting must not start the polling again.
  await act(async () => reply());
  await pass(20_000);
  expect(ask).toHaveBeenCalledTimes(2);
});
