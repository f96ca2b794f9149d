/*
 * Drives a wheel without a view, under fake timers, and collects the entries on which it reports
 * to rest. The calls come in the order of a real gesture: grab, drag, release.
 */
import { createWheel, flingSpeed } from './wheelMotion';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * follow tells the wheel its length; until then it has no last entry.
 */
function wheelOf(length: number, start: number) {
  const rested: number[] = [];
  const wheel = createWheel(start, { pass: () => undefined, rest: (index) => rested.push(index) });
  wheel.follow(start, length);
  return { wheel, rested };
}

// A fling adds 300 times its speed: 5 + 0.01 * 300 = 8. Dragging to 14 gets only to 11 + 3 * 0.3 =
// 11.9, and rolls back to 11.
test.each([
  ['goes on in the direction of the fling', 5, 0.01, [8]],
  ['turns back to the nearest entry without one', 5.4, 0, [5]],
  ['stops at the last entry', 9, 0.1, [11]],
  ['stops at the first entry', 1, -0.1, [0]],
  ['comes back from beyond the end', 14, 0, [11]],
])('a wheel that is let go %s', (_what, at, speed, expected) => {
  const { wheel, rested } = wheelOf(12, 3);
  wheel.grab();
  wheel.drag(at);
  wheel.release(speed);
  jest.advanceTimersByTime(3000);
  expect(rested).toEqual(expected);
});

test('a turning wheel can be ended at once, on the entry that it shows', () => {
  const { wheel, rested } = wheelOf(100, 0);
  wheel.grab();
  // Aims at entry 30 over 900 ms, so it is still under way after 200.
  wheel.release(0.1);
  jest.advanceTimersByTime(200);
  wheel.settle();
  const [shown = 0] = rested;
  expect(shown).toBeGreaterThan(3);
  expect(shown).toBeLessThan(30);
  jest.advanceTimersByTime(3000);
  expect(rested).toEqual([shown]);
});

test('a list that shrinks under a turning wheel still has an entry for it', () => {
  const { wheel, rested } = wheelOf(31, 10);
  wheel.grab();
  wheel.release(0.1);
  // The goal was 30, the old last entry; it now lies past 27 and is replaced.
  wheel.follow(10, 28);
  jest.advanceTimersByTime(3000);
  expect(rested).toEqual([27]);
});

test.each([
  ['still moving', 105, 2],
  ['held still before it was lifted', 300, 0],
])('a finger %s', (_how, releasedAt, speed) => {
  // Released at 105, the sample at 0 is too old, and the others give 150 pixels in 75 ms.
  const samples = [0, 25, 50, 75, 100].map((at) => ({ at, y: 2 * at }));
  expect(flingSpeed(samples, releasedAt)).toBe(speed);
});
