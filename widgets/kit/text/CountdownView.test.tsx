/*
 * Checks the split into parts by itself, then the view under fake timers. Moving the clock and
 * running the timers are separate steps, which together imitate a phone that slept. The view
 * passes only if it reads the clock on its ticks instead of counting them.
 */
import { act, render, screen } from '@testing-library/react-native';

import { moveClock, now } from '@/core/clock';
import { format } from '@/core/format/dates';
import { CountdownView, countdownParts } from './CountdownView';

const day = 86400;
test.each([
  [303, false, '05:03'],
  [303, true, '00:05:03'],
  [day, false, '24:00:00'],
  [2 * day + 600, false, '02:00:10:00'],
  [400 * day + 3600, false, '400:01:00:00'],
])('%d seconds left are shown as %s', (seconds, always, shown) => {
  expect(countdownParts(seconds, always).join(':')).toBe(shown);
});

test('it follows the clock, stops at its last second and says so once', () => {
  jest.useFakeTimers();
  const end = jest.fn();
  const date = format(now() + 90_000, 'yyyy-MM-dd hh:mm:ss');
  render(<CountdownView date={date} onEnd={end} />);
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  // The phone slept for a minute.
  moveClock(60_000);
  pass(1000);
  // 90 - 60 - 1 = 29.
  expect(screen.getByText('29')).toBeTruthy();
  moveClock(60_000);
  // The end is past now: the first tick brings 29 down to 1 and stops the interval, so the other
  // four seconds call nothing.
  pass(5000);
  expect(screen.getByText('01')).toBeTruthy();
  expect(end).toHaveBeenCalledTimes(1);
});

test('a date that cannot be read never ends', () => {
  jest.useFakeTimers();
  const end = jest.fn();
  render(<CountdownView date="" onEnd={end} />);
  act(() => jest.advanceTimersByTime(5000));
  expect(screen.getAllByText('00')).toHaveLength(2);
  expect(end).not.toHaveBeenCalled();
});
