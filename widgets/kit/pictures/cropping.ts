import type { Rect } from '@/platform/choosePictures';

export type Size = { width: number; height: number };

/** How a picture lies under a frame: its scale, and its middle as seen from the frame's. */
export type Placing = { scale: number; x: number; y: number };

/** The smallest scale at which a picture fills a frame. */
export const fillingScale = (picture: Size, frame: Size) =>
  Math.max(frame.width / picture.width, frame.height / picture.height);

const within = (value: number, limit: number) => Math.min(limit, Math.max(-limit, value));

/** The nearest placing that leaves no part of the frame empty. */
export function settled(picture: Size, frame: Size, { scale, x, y }: Placing): Placing {
  const filling = fillingScale(picture, frame);
  const allowed = Math.min(Math.max(scale, filling), filling * 5);
  return {
    scale: allowed,
    x: within(x, Math.max(0, (picture.width * allowed - frame.width) / 2)),
    y: within(y, Math.max(0, (picture.height * allowed - frame.height) / 2)),
  };
}

/** What the frame shows, in whole pixels of the picture. */
export function framedPart(picture: Size, frame: Size, { scale, x, y }: Placing): Rect {
  const width = Math.min(picture.width, Math.round(frame.width / scale));
  const height = Math.min(picture.height, Math.round(frame.height / scale));
  const start = (length: number, part: number, offset: number) =>
    Math.min(length - part, Math.max(0, Math.round((length - part) / 2 - offset / scale)));
  return {
    x: start(picture.width, width, x),
    y: start(picture.height, height, y),
    width,
    height,
  };
}
