import { DeviceStorage } from '@/core/storage/DeviceStorage';

const key = 'serviceContractCode';

/** The signed contract, as a data URI, on its way from the contract page to the form. */
export const signedContract = {
  read: () => DeviceStorage.get<string>(key),
  save: (dataUri: string | null) => DeviceStorage.save(key, dataUri),
};
