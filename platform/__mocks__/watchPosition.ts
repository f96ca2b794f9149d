/*
 * Lets tests move the phone: `movePhone` tells a position at once to whoever is still watching.
 */
import type { Position } from '../position';

const watchers = new Set<(position: Position) => void>();

export function watchPosition(tell: (position: Position) => void) {
  watchers.add(tell);
  return () => void watchers.delete(tell);
}

/** The phone's receiver finds itself here. */
export const movePhone = (position: Position) => watchers.forEach((tell) => tell(position));
