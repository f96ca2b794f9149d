/*
 * Checks the cropping sums by settling a placing and then reading off the part in picture pixels.
 */
import { fillingScale, framedPart, settled } from './cropping';

/**
 * Filling the frame takes a scale of max(300 / 4000, 300 / 3000) = 0.1, and 3000 of the 4000
 * pixels across then show.
 */
const photo = { width: 4000, height: 3000 };
const frame = { width: 300, height: 300 };

// Dragging 30 right at 0.1 uncovers 300 pixels on the left: 500 - 300 = 200. The -900 is held at
// -50, hence 1000.
test.each([
  ['untouched', { scale: 0, x: 0, y: 0 }, { x: 500, y: 0, width: 3000, height: 3000 }],
  ['dragged right', { scale: 0.1, x: 30, y: 0 }, { x: 200, y: 0, width: 3000, height: 3000 }],
  ['dragged out', { scale: 0.1, x: -900, y: 70 }, { x: 1000, y: 0, width: 3000, height: 3000 }],
  [
    'twice as large',
    { scale: 0.2, x: 0, y: -100 },
    { x: 1250, y: 1250, width: 1500, height: 1500 },
  ],
])('a picture %s shows its part', (_, placing, part) => {
  expect(framedPart(photo, frame, settled(photo, frame, placing))).toEqual(part);
});

test('a small or narrow picture still fills the frame', () => {
  const strip = { width: 50, height: 400 };
  expect(fillingScale(strip, frame)).toBe(6);
  expect(framedPart(strip, frame, settled(strip, frame, { scale: 1, x: 0, y: 0 }))).toEqual({
    x: 0,
    y: 175,
    width: 50,
    height: 50,
  });
});
