/*
 * Finds a place to search around, either from the phone or from the stored choice, and gives both
 * the same shape. The two are independent; `useServicePlace` decides which one counts.
 */
import { HttpClient } from '@/core/net/HttpClient';
import { isServed, locate, notLocated, type Position } from '@/core/position';
import { readLocation } from '@/core/storage/locationRecords';
import { showSystemToast } from '@/core/systemToast';

export type ServicePlace = Position & {
  provinceName?: string;
  cityName?: string;
  addressName?: string;
};

/** Where the phone is now. No record is written. */
export async function findPhonePlace(): Promise<ServicePlace | undefined> {
  const position = await locate();
  // No position and one outside the served area are treated alike: a toast, then undefined.
  if (!position || !isServed(position)) {
    showSystemToast(notLocated);
    return undefined;
  }
  const reply = await HttpClient.get('map/reGeo', position);
  // A failed lookup of the names discards the position too, and shows no toast here.
  if (reply.state !== 200) return undefined;
  const { provinceName, cityName, nearbyPoiName } = reply.data;
  return { ...position, provinceName, cityName, addressName: nearbyPoiName };
}

export async function readChosenPlace(): Promise<ServicePlace | undefined> {
  const record = await readLocation('adcodeService');
  if (!record) return undefined;
  // Missing coordinates become 0, which `choose` in `useServicePlace` takes for no position.
  return {
    latitude: record.serviceLatitude ?? 0,
    longitude: record.serviceLongitude ?? 0,
    provinceName: record.serviceProvinceName,
    cityName: record.serviceCityName,
    addressName: record.serviceAddressName,
  };
}

/** What stands in for a list's reply while there is no place to ask for. */
export const nothingNearby = { state: 200, message: '', data: {} } as const;
