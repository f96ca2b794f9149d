import { useEffect, useState } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { HttpClient } from '@/core/net/HttpClient';
import { isServed, locate, notLocated, type Position } from '@/core/position';
import { readLocation } from '@/core/storage/locationRecords';
import { showSystemToast } from '@/core/systemToast';

/** The point and the city around which a leaser looks. */
export type Centre = Position & { provinceName?: string; cityName?: string; areaCode?: string };

export const defaultCentre: Centre = {
  latitude: 30.568768475141223,
  longitude: 104.06625205271625,
};

/** A centre that names no city lies in 成都, as the default one does. */
export const cityOf = (centre?: Centre) => ({
  cityName: centre?.cityName ?? '成都',
  cityId: centre?.areaCode ?? '510100',
});

/** Tells the user where there is no position to use. */
export function usable(position?: Position) {
  if (position && isServed(position)) return position;
  showSystemToast(notLocated);
}

/** Where the phone is, and in which city; nothing is stored. */
export async function locateCentre(): Promise<Centre | undefined> {
  const position = usable(await locate());
  if (!position) return;
  const { latitude, longitude } = position;
  const { data } = await HttpClient.get('map/reGeo', { latitude, longitude });
  return data && { ...data, latitude, longitude };
}

async function findCentre(locates: boolean): Promise<Centre> {
  const record = await readLocation('adcodeRentHouse');
  if (!record) return (locates && (await locateCentre())) || defaultCentre;
  return {
    latitude: Number(record.rentHouseLatitude ?? defaultCentre.latitude),
    longitude: Number(record.rentHouseLongitude ?? defaultCentre.longitude),
    provinceName: record.rentHouseProvinceName,
    cityName: record.rentHouseCityName,
    areaCode: record.areaCode,
  };
}

/** The stored centre, else the phone's, else the default one; and how to read it again. */
export function useCentre({ locates = true } = {}) {
  const [centre, setCentre] = useState<Centre>();
  const [readings, setReadings] = useState(0);
  useEffect(() => {
    // A city that is chosen while the phone is still being located holds.
    let newest = true;
    void findCentre(locates).then((found) => newest && setCentre(found));
    return () => {
      newest = false;
    };
  }, [locates, readings]);
  return [centre, useNewest(() => setReadings(readings + 1))] as const;
}
