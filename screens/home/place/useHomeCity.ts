import { useState } from 'react';

import { useEvent } from '@/core/events';
import { useReturned } from '@/core/navigation/useReturned';
import { readLocation } from '@/core/storage/locationRecords';

const unknown = {
  cityName: '定位',
  latitude: 0,
  longitude: 0,
  /** Where the phone was last. */
  locationCity: '定位',
  locationProvince: '定位',
};

export type HomeCity = typeof unknown;

/** The city that Home shows. It is read from the records, where a choice outlasts a late position. */
export function useHomeCity() {
  const [city, setCity] = useState(unknown);
  const readCity = async () => {
    const [home, phone] = await Promise.all([readLocation('adcodeHome'), readLocation('adcode')]);
    setCity({
      cityName: home?.homeCityName ?? city.cityName,
      latitude: home?.homeLatitude ?? city.latitude,
      longitude: home?.homeLongitude ?? city.longitude,
      locationCity: phone?.locationCity ?? city.locationCity,
      locationProvince: phone?.locationProvince ?? city.locationProvince,
    });
  };
  useEvent('refreshLocationData', () => void readCity());
  // The city may have been chosen in the mall.
  useReturned(readCity);
  return city;
}
