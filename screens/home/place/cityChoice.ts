/*
 * Turns one chosen city into the stored records of the screen that asked for it. `source` selects
 * the record, and the city's fields are renamed to the keys which that record uses. A choice made
 * for Home goes to three records, the others go to one. The promise resolves when the writes have
 * resolved, so a caller can await it before going back to a screen that reads them.
 */
import type { Position } from '@/core/position';
import { chooseLocation } from '@/core/storage/locationRecords';

type Source = ReactNavigation.RootParamList['ChoiceCity']['source'];

type ChosenCity = Position & { provinceName: string; cityName: string; areaCode: string };

/**
 * Matched by exact full name: '北京市' is found, '北京' is not.
 */
const alone = ['北京市', '天津市', '上海市', '重庆市', '香港特别行政区', '澳门特别行政区'];

/** Municipalities and special regions are chosen by their province alone. */
export const hasNoCities = (provinceName: string) => alone.includes(provinceName);

/** Writes the city where its opener looks. */
export async function saveCity(source: Source, city: ChosenCity) {
  const { latitude, longitude, provinceName, cityName, areaCode } = city;
  // Built ahead of the switch because both 'home' and 'shopmall' write it.
  const mall = {
    shoppingMallProvinceName: provinceName,
    shoppingMallhomeCityName: cityName,
    shoppingMallhomeLatitude: latitude,
    shoppingMallhomeLongitude: longitude,
    // Otherwise the record would name a place of the city before.
    shoppingMalladdressName: cityName,
  };
  switch (source) {
    // A city chosen on Home also becomes the mall's city. The three writes run together in no set
    // order, and one failure rejects the whole.
    case 'home':
      await Promise.all([
        chooseLocation('adcode', { adcode: areaCode, latitude, longitude, provinceName, cityName }),
        chooseLocation('adcodeShoppingMall', mall),
        chooseLocation('adcodeHome', {
          homeCityName: cityName,
          homeProvinceName: provinceName,
          homeLatitude: latitude,
          homeLongitude: longitude,
        }),
      ]);
      return;
    case 'shopmall':
      return chooseLocation('adcodeShoppingMall', mall);
    case 'serviceShop':
      return chooseLocation('adcodeService', {
        serviceProvinceName: provinceName,
        serviceCityName: cityName,
        serviceLatitude: latitude,
        serviceLongitude: longitude,
        serviceAddressName: cityName,
      });
    case 'rentHouse':
      return chooseLocation('adcodeRentHouse', {
        rentHouseProvinceName: provinceName,
        rentHouseCityName: cityName,
        rentHouseLatitude: latitude,
        rentHouseLongitude: longitude,
        areaCode,
      });
    // This record gets names alone, without coordinates or area code.
    case 'myAddr':
      return chooseLocation('adcodeMyAddr', {
        MyAddrProvinceName: provinceName,
        MyAddrCityName: cityName,
      });
  }
}
