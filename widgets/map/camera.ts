import type { Position } from '@/core/position';

export type Point = { x: number; y: number };
export type Size = { width: number; height: number };

/** What stands in the middle of the view, as a share of the Mercator square. */
export type Camera = Point & { zoom: number };

export const tileSize = 256;
const zooms = { least: 4, most: 18 };
const radians = Math.PI / 180;

const within = (value: number, least: number, most: number) =>
  Math.min(most, Math.max(least, value));

const worldSize = (zoom: number) => tileSize * 2 ** zoom;

export function cameraAt({ latitude, longitude }: Position, zoom: number): Camera {
  const north = Math.asinh(Math.tan(within(latitude, -85, 85) * radians));
  return { x: longitude / 360 + 0.5, y: 0.5 - north / (2 * Math.PI), zoom };
}

/** How far a position lies from the middle of the view. */
export function offsetOf(position: Position, camera: Camera): Point {
  const { x, y } = cameraAt(position, camera.zoom);
  const size = worldSize(camera.zoom);
  return { x: (x - camera.x) * size, y: (y - camera.y) * size };
}

export function positionAt(offset: Point, camera: Camera): Position {
  const size = worldSize(camera.zoom);
  const north = (0.5 - camera.y - offset.y / size) * 2 * Math.PI;
  return {
    latitude: Math.atan(Math.sinh(north)) / radians,
    longitude: (camera.x + offset.x / size - 0.5) * 360,
  };
}

/** The ground that lay at the offset `from` comes to lie at `to`, `closer` zoom levels nearer. */
export function carry(camera: Camera, from: Point, to: Point, closer = 0): Camera {
  const zoom = within(camera.zoom + closer, zooms.least, zooms.most);
  const [before, after] = [worldSize(camera.zoom), worldSize(zoom)];
  return {
    x: within(camera.x + from.x / before - to.x / after, 0, 1),
    y: within(camera.y + from.y / before - to.y / after, 0, 1),
    zoom,
  };
}

export const between = (from: Camera, to: Camera, share: number): Camera => ({
  x: from.x + (to.x - from.x) * share,
  y: from.y + (to.y - from.y) * share,
  zoom: from.zoom + (to.zoom - from.zoom) * share,
});

/** The tiles of a level that cover the view, and where the first one's corner lies in it. */
export function coverOf(camera: Camera, view: Size, level: number) {
  const count = 2 ** level;
  const side = worldSize(camera.zoom) / count;
  const span = (middle: number, length: number) => {
    const edge = middle * count - length / 2 / side;
    const first = Math.max(0, Math.floor(edge));
    const last = Math.min(count - 1, Math.floor(edge + length / side));
    return { first, count: last - first + 1, at: (first - edge) * side };
  };
  return {
    columns: span(camera.x, view.width),
    rows: span(camera.y, view.height),
    scale: side / tileSize,
  };
}
