/*
 * Joins two stored facts into one `Area`: the city that is browsed, read from the record that
 * `source` picks, and the city of the phone, read from 'adcode'. It writes nothing, and a field
 * that its record lacks stays undefined for the caller to deal with.
 */
import type { Position } from '@/core/position';
import { readLocation } from '@/core/storage/locationRecords';

/** The city that is searched for places, and where the phone was last. */
export type Area = {
  cityName?: string;
  provinceName?: string;
  locationCity?: string;
  locationProvince?: string;
  /** The city's middle. */
  centre?: Position;
};

/**
 * A position needs both halves. A coordinate of 0 counts as present, since the test is for
 * undefined and not for falsiness.
 */
const at = (latitude?: number, longitude?: number) =>
  latitude === undefined || longitude === undefined ? undefined : { latitude, longitude };

async function readCity(source: 'shoppingmall' | 'service'): Promise<Area> {
  if (source === 'service') {
    const service = await readLocation('adcodeService');
    return {
      cityName: service?.serviceCityName,
      provinceName: service?.serviceProvinceName,
      centre: at(service?.serviceLatitude, service?.serviceLongitude),
    };
  }
  const mall = await readLocation('adcodeShoppingMall');
  return {
    cityName: mall?.shoppingMallhomeCityName,
    provinceName: mall?.shoppingMallProvinceName,
    centre: at(mall?.shoppingMallhomeLatitude, mall?.shoppingMallhomeLongitude),
  };
}

export async function readArea(source: 'shoppingmall' | 'service'): Promise<Area> {
  // Neither read needs the other's result, so they run side by side; if one rejects, the whole
  // area does.
  const [phone, city] = await Promise.all([readLocation('adcode'), readCity(source)]);
  return {
    ...city,
    locationCity: phone?.locationCity,
    locationProvince: phone?.locationProvince,
  };
}
