import { framedPosition } from './framedPosition.web';
import { mapPosition } from './mapPosition';
import type { Position } from './position';

export function watchPosition(tell: (position: Position) => void) {
  let watch: number | undefined;
  let stopped = false;
  void framedPosition().then((inTown) => {
    if (stopped) return;
    if (inTown) tell(inTown);
    // Pages that came over plain http have none.
    else watch = navigator.geolocation?.watchPosition(({ coords }) => tell(mapPosition(coords)));
  });
  return () => {
    stopped = true;
    if (watch !== undefined) navigator.geolocation.clearWatch(watch);
  };
}
