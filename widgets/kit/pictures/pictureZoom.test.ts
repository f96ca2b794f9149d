/*
 * Checks the arithmetic of `zoomAt` and `inBounds` on plain numbers.
 */
import { inBounds, unzoomed, zoomAt } from './pictureZoom';

// In the second row the picture grows by 4 / 2 = 2, so x becomes 100 - (100 + 100) * 2 = -300.
test.each([
  ['into a corner', unzoomed, 2, { x: 100, y: -200 }, { scale: 2, x: -100, y: 200 }],
  [
    'further, where it is',
    { scale: 2, x: -100, y: 200 },
    4,
    { x: 100, y: -200 },
    { scale: 4, x: -300, y: 600 },
  ],
  ['no further than the largest', unzoomed, 9, { x: 10, y: 0 }, { scale: 4, x: -30, y: 0 }],
  ['back out', { scale: 2, x: -100, y: 200 }, 0.5, { x: 100, y: -200 }, unzoomed],
])('the point under the fingers stays there: %s', (_name, from, scale, point, zoom) => {
  expect(zoomAt(from, scale, point)).toEqual(zoom);
});

test('a zoomed picture is dragged only as far as its edges', () => {
  const window = { width: 300, height: 600 };
  // At scale 2, x may shift by (2 - 1) * 300 / 2 = 150 at most.
  expect(inBounds({ scale: 2, x: 400, y: -100 }, window)).toEqual({ scale: 2, x: 150, y: -100 });
  expect(inBounds({ scale: 1, x: 40, y: 40 }, window)).toEqual(unzoomed);
});
