import { Accuracy, requestForegroundPermissionsAsync, watchPositionAsync } from 'expo-location';

import { mapPosition } from './mapPosition';
import type { Position } from './position';

async function subscribe(tell: (position: Position) => void, interval: number) {
  if (!(await requestForegroundPermissionsAsync()).granted) return undefined;
  return watchPositionAsync({ accuracy: Accuracy.High, timeInterval: interval }, ({ coords }) =>
    tell(mapPosition(coords)),
  );
}

/** Tells where the phone is until it is stopped. Only Android spares its battery by `interval`. */
export function watchPosition(tell: (position: Position) => void, interval: number) {
  const watching = subscribe(tell, interval).catch(() => undefined);
  return () => void watching.then((subscription) => subscription?.remove());
}
