import type { DriverDocuments } from '@/api/delivery/providerApplications';
import { DeviceStorage } from './DeviceStorage';

type Key = 'identityId' | 'drivingId';

const read = async (key: Key) =>
  (await DeviceStorage.get<string>(key).catch(() => null)) || undefined;

/** The ids of the ID card and the driving licence that were last saved on this phone. */
export const readDriverDocuments = async (): Promise<DriverDocuments> => ({
  identityCard: await read('identityId'),
  drivingLicense: await read('drivingId'),
});

/** Call before the new user is stored. */
export async function dropStrangersDocuments(userId: string) {
  const before = await DeviceStorage.get<{ userId?: string }>('userInfo');
  if (before?.userId === userId) return;
  await Promise.all([DeviceStorage.delete('identityId'), DeviceStorage.delete('drivingId')]);
}
