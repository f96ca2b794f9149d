import { mapPosition } from './mapPosition';
import type { Position } from './position';

export function watchPosition(tell: (position: Position) => void, _interval: number) {
  // Pages that came over plain http have none.
  if (!('geolocation' in navigator)) return () => {};
  const watch = navigator.geolocation.watchPosition(({ coords }) => tell(mapPosition(coords)));
  return () => navigator.geolocation.clearWatch(watch);
}
