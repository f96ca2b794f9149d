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
