import { Accuracy, requestForegroundPermissionsAsync, watchPositionAsync } from 'expo-location';

import { mapPosition } from './mapPosition';
import type { Position } from './position';

async function subscribe(tell: (position: Position) => void) {
  if (!(await requestForegroundPermissionsAsync()).granted) return undefined;
  return watchPositionAsync({ accuracy: Accuracy.High }, ({ coords }) => tell(mapPosition(coords)));
}

/** Tells where the phone is until it is stopped. */
export function watchPosition(tell: (position: Position) => void): () => void {
  const watching = subscribe(tell).catch(() => undefined);
  return () => void watching.then((subscription) => subscription?.remove());
}
