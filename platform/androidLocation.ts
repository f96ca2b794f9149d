import Geolocation from '@react-native-community/geolocation';
import { requestForegroundPermissionsAsync } from 'expo-location';

import { mapPosition } from './mapPosition';
import type { Position } from './position';

// On Android expo-location locates only through Google's services, which phones in China lack.
// It still asks for the permission; the position comes from the system's own service.

const patience = 15_000;
const recent = 120_000;

/** How exactly the user lets the app locate; nothing if not at all. */
async function askPermission() {
  const { granted, android } = await requestForegroundPermissionsAsync();
  Geolocation.setRNConfiguration({ locationProvider: 'android', skipPermissionRequests: true });
  return granted ? { precise: android?.accuracy === 'fine' } : undefined;
}

/** GPS is slow and fails indoors, and not every phone's network locates: both are asked at once. */
const firstFix = () =>
  new Promise<Position | undefined>((resolve) => {
    let failures = 0;
    // The service doesn't answer at all when the system refuses it.
    setTimeout(resolve, patience);
    for (const enableHighAccuracy of [true, false]) {
      Geolocation.getCurrentPosition(
        ({ coords }) => resolve(mapPosition(coords)),
        () => ++failures === 2 && resolve(undefined),
        { enableHighAccuracy, maximumAge: recent, timeout: patience },
      );
    }
  });

export async function findPosition() {
  const permission = await askPermission().catch(() => undefined);
  return permission && firstFix();
}

type Listener = (position: Position) => void;

// All share one watch: the library gives a new watch the id of one that still runs.
const listeners = new Set<Listener>();
let watch: number | undefined;

export function watchPosition(tell: Listener) {
  let moved = false;
  const listener: Listener = (position) => {
    moved = true;
    tell(position);
  };
  async function start() {
    const permission = await askPermission();
    if (!permission || !listeners.has(listener)) return;
    watch ??= Geolocation.watchPosition(
      ({ coords }) => listeners.forEach((each) => each(mapPosition(coords))),
      () => {},
      // Asked for GPS without the precise permission, the service gives nothing.
      { enableHighAccuracy: permission.precise, distanceFilter: 0 },
    );
    const first = await firstFix();
    if (first && !moved && listeners.has(listener)) tell(first);
  }
  listeners.add(listener);
  start().catch(() => undefined);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0 || watch === undefined) return;
    Geolocation.clearWatch(watch);
    watch = undefined;
  };
}
