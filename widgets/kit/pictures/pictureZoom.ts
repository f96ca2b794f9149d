export type Point = { x: number; y: number };
/** A picture drawn `scale` times as large, its middle moved by `x` and `y`. */
export type Zoom = Point & { scale: number };

export const unzoomed: Zoom = { scale: 1, x: 0, y: 0 };
const largest = 4;

/** Zooms to `scale` with the point under the fingers staying there; points count from the middle. */
export function zoomAt(
  { scale: before, x, y }: Zoom,
  wanted: number,
  from: Point,
  to = from,
): Zoom {
  const scale = Math.min(largest, Math.max(1, wanted));
  const grown = scale / before;
  return { scale, x: to.x - (from.x - x) * grown, y: to.y - (from.y - y) * grown };
}

/** Moves a picture no further than to where its edge meets the window's. */
export function inBounds({ scale, x, y }: Zoom, window: { width: number; height: number }): Zoom {
  const within = (shift: number, size: number) => {
    const furthest = ((scale - 1) * size) / 2;
    return Math.min(furthest, Math.max(-furthest, shift));
  };
  return { scale, x: within(x, window.width), y: within(y, window.height) };
}
