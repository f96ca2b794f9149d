/*
 * Folds the times of a series of taps into its last touch and asks whether that one counts for
 * what was first seen at a given moment.
 */
import { isMeantFor, touchAfter, type Touch } from './taps';

/**
 * Well beyond the 40 within which two touches share a place.
 */
const elsewhere = 100;

/** When the taps came, and the last one's place; when what it hits was first seen. */
test.each<[string, number[], number, number, boolean]>([
  ['the second of two quick taps on what opened it', [0, 150], 0, 50, false],
  ['the third, slower ones', [0, 320, 640], 0, 50, false],
  ['a tap from before anybody could see it', [0, 40], elsewhere, 50, false],
  ['a tap that was queued while it was drawn', [0, 400], 0, Infinity, false],
  ['a tap into what has just come under the finger', [0, 5100], 0, 5000, false],
  ['a tap after a pause', [0, 400], 0, 100, true],
  ['a quick tap elsewhere', [0, 150], elsewhere, 50, true],
  ['a finger that taps on and on, at first', [0, 250, 500, 750, 1000], 0, 50, false],
  ['a finger that taps on and on, after a second', [0, 250, 500, 750, 1000, 1250], 0, 50, true],
])('%s', (_tap, times, x, seen, counts) => {
  const touch = times.reduce<Touch | undefined>(
    (last, at, index) => touchAfter(last, at, index === times.length - 1 ? x : 0, 0),
    undefined,
  );
  // At 1250 the tap is later than 50 + 1000 and counts, though its run began at 0; at 1000 it
  // isn't.
  expect(isMeantFor(seen, touch!)).toBe(counts);
});
