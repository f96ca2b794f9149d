import type { Coordinates, Whereabouts } from '@/api/delivery/delivery';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { readLocation } from '@/core/storage/locationRecords';

export const readDeviceId = async () => (await DeviceStorage.get<string>('deviceId')) ?? '';

/** The coordinates of the `adcode` record; none while it has none. */
export async function readCoordinates(): Promise<Partial<Coordinates>> {
  const { latitude, longitude } = (await readLocation('adcode')) ?? {};
  return { latitude, longitude };
}

/** What most calls about an order begin with: at `fix`, or else at the stored position. */
export const readWhereabouts = async (fix?: Coordinates): Promise<Whereabouts> => ({
  deviceId: await readDeviceId(),
  ...(fix ?? (await readCoordinates())),
});

export const storeFix = ({ latitude, longitude }: Coordinates) =>
  DeviceStorage.update('adcode', { latitude, longitude });
