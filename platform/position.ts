import { getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';

import { mapPosition } from './mapPosition';

/** In GCJ-02, as on the map. */
export type Position = { latitude: number; longitude: number };

const patience = 15_000;

/** Where the phone is; nothing when that was refused or can't be found out. */
export async function findPosition(): Promise<Position | undefined> {
  try {
    if (!(await requestForegroundPermissionsAsync()).granted) return undefined;
    const late = new Promise<undefined>((resolve) => setTimeout(resolve, patience));
    const found = await Promise.race([getCurrentPositionAsync(), late]);
    return found && mapPosition(found.coords);
  } catch {
    return undefined;
  }
}
