import { DeviceStorage } from './DeviceStorage';

/** What belongs to whoever is signed in. All else is the phone's: its place, its push id, ... */
const personalRecords = [
  // Addresses
  'item',
  'item2',
  'addressList1',
  'addressList2',
  'shoppingMallAddress',
  'selectStationData',
  'adcodeMyAddr',
  // Orders in the making
  'cargoType',
  'extra',
  'GoodsType',
  'deliveryConsumerRole',
  // Papers
  'identityId',
  'drivingId',
  'vehicleLicenseUrl',
  'carPedestrianPhotoUrl',
  'serviceContractCode',
  'receiptImg',
  // What was searched for and read
  'goodsSearchData',
  'purchaseSearchData',
  'cloudSearchData',
  'serviceSearchData',
  'houseSearchData',
  'hotArr',
  'newId',
];

/** Whose they are. Unlike `userInfo`, it outlasts signing out. */
const ownerKey = 'recordsOwner';

/** Drops the personal records unless they are this user's. Call before the new user is stored. */
export async function dropStrangersRecords(userId: string) {
  const [owner, signedIn] = await Promise.all([
    DeviceStorage.get<string>(ownerKey),
    DeviceStorage.get<{ userId?: string }>('userInfo'),
  ]);
  if ((owner ?? signedIn?.userId) !== userId) {
    await Promise.all(personalRecords.map(DeviceStorage.delete));
  }
  await DeviceStorage.save(ownerKey, userId);
}
