import type { ReGeo } from '@/api/common/map';
import type { Position } from '@/core/position';
import { DeviceStorage } from './DeviceStorage';

/** Where each business looks around, in the records that all versions of the app have stored. */
export type LocationRecords = {
  adcode: Position & {
    adcode: string;
    provinceName: string;
    cityName: string;
    locationProvince: string;
    locationCity: string;
    locationAddressName: string;
  };
  adcodeHome: {
    homeProvinceName: string;
    homeCityName: string;
    homeLatitude: number;
    homeLongitude: number;
  };
  adcodeShoppingMall: {
    shoppingMallProvinceName: string;
    shoppingMallhomeCityName: string;
    shoppingMallhomeLatitude: number;
    shoppingMallhomeLongitude: number;
    shoppingMalladdressName: string;
    locationProvince: string;
    locationCity: string;
    locationAddressName: string;
  };
  adcodeRentHouse: {
    rentHouseProvinceName: string;
    rentHouseCityName: string;
    rentHouseLatitude: number;
    rentHouseLongitude: number;
    areaCode: string;
  };
  adcodeService: {
    serviceProvinceName: string;
    serviceCityName: string;
    serviceLatitude: number;
    serviceLongitude: number;
    serviceAddressName: string;
  };
  /** The region in the user's profile. */
  adcodeMyAddr: { MyAddrProvinceName: string; MyAddrCityName: string };
};

type Name = keyof LocationRecords;

/** What the phone's own position says; the profile's region is chosen by hand alone. */
type LocatedRecords = Omit<LocationRecords, 'adcodeMyAddr'>;

export function recordsOf(
  { latitude, longitude }: Position,
  { areaCode, provinceName, cityName, nearbyPoiName }: ReGeo,
): LocatedRecords {
  return {
    adcode: {
      adcode: areaCode,
      latitude,
      longitude,
      provinceName,
      cityName,
      locationProvince: provinceName,
      locationCity: cityName,
      locationAddressName: nearbyPoiName,
    },
    adcodeHome: {
      homeProvinceName: provinceName,
      homeCityName: cityName,
      homeLatitude: latitude,
      homeLongitude: longitude,
    },
    adcodeShoppingMall: {
      shoppingMallProvinceName: provinceName,
      shoppingMallhomeCityName: cityName,
      shoppingMallhomeLatitude: latitude,
      shoppingMallhomeLongitude: longitude,
      shoppingMalladdressName: nearbyPoiName,
      locationProvince: provinceName,
      locationCity: cityName,
      locationAddressName: nearbyPoiName,
    },
    adcodeRentHouse: {
      rentHouseProvinceName: provinceName,
      rentHouseCityName: cityName,
      rentHouseLatitude: latitude,
      rentHouseLongitude: longitude,
      areaCode,
    },
    adcodeService: {
      serviceProvinceName: provinceName,
      serviceCityName: cityName,
      serviceLatitude: latitude,
      serviceLongitude: longitude,
      serviceAddressName: nearbyPoiName,
    },
  };
}

/** A record that began with a choice holds the fields of that choice alone. */
export const readLocation = <Of extends Name>(name: Of) =>
  DeviceStorage.get<Partial<LocationRecords[Of]>>(name);

let choices = 0;
const lastChoice: { [Of in Name]?: number } = {};

/** Lays what a person chose over the record. */
export function chooseLocation<Of extends Name>(name: Of, fields: Partial<LocationRecords[Of]>) {
  lastChoice[name] = ++choices;
  return DeviceStorage.update(name, fields);
}

/** Call it before asking where the phone is: it saves the answer, but not over a newer choice. */
export function startLocating() {
  const startedAt = choices;
  return (records: Partial<LocatedRecords>) =>
    Promise.all(
      (Object.keys(records) as (keyof LocatedRecords)[])
        .filter((name) => (lastChoice[name] ?? 0) <= startedAt)
        .map((name) => DeviceStorage.save(name, records[name]!)),
    );
}
