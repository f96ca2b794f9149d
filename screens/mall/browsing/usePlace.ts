/*
 * Finds the place the mall browses around and holds it as screen state. Reads start on mount, on
 * `refreshLocationData`, through `useReturned` and on demand through `readPlace`. A stored record
 * is used first; without one the phone is located, its position is turned into an address by
 * `map/reGeo`, and the result is saved. Reads may overlap, so a shared counter lets just the
 * newest settle the state.
 */
import { useEffect, useRef, useState } from 'react';

import { useEvent } from '@/core/events';
import { useNewest } from '@/core/hooks/useNewest';
import { useReturned } from '@/core/navigation/useReturned';
import { HttpClient } from '@/core/net/HttpClient';
import { isServed, locate, notLocated, type Position } from '@/core/position';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import {
  readLocation,
  recordsOf,
  startLocating,
  type LocationRecords,
} from '@/core/storage/locationRecords';
import { showSystemToast } from '@/core/systemToast';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';

type Place = Position & {
  cityName?: string;
  provinceName?: string;
  locationCity?: string;
  locationProvince?: string;
  addressName?: string;
  locationAddressName?: string;
};

/**
 * A record without coordinates yields 0 and 0, so the numbers alone don't prove that a position
 * was found.
 */
const placeOf = (record: Partial<LocationRecords['adcodeShoppingMall']>): Place => ({
  latitude: record.shoppingMallhomeLatitude ?? 0,
  longitude: record.shoppingMallhomeLongitude ?? 0,
  cityName: record.shoppingMallhomeCityName,
  provinceName: record.shoppingMallProvinceName,
  locationCity: record.locationCity,
  locationProvince: record.locationProvince,
  addressName: record.shoppingMalladdressName,
  locationAddressName: record.shoppingMalladdressName,
});

/**
 * Where the mall looks around: a place, "finding" until there is one, or "unknown" when the user must
 * choose it.
 */
export function usePlace() {
  const [place, setPlace] = useState<Place | 'finding' | 'unknown'>('finding');
  const newestRead = useRef(0);
  const read = useNewest(async ({ silent = false } = {}) => {
    // If read 2 starts before read 1 has finished, the counter stands at 2 and the result of read
    // 1 is dropped. A newest read that finds nothing keeps a place already held; "finding" turns
    // into "unknown".
    const mine = ++newestRead.current;
    const found = await findPlace(silent);
    if (mine === newestRead.current)
      setPlace((held) => found ?? (isPlace(held) ? held : 'unknown'));
  });
  // The home screen looks for the phone at the same time, and tells when that fails.
  useEffect(() => void read({ silent: true }), [read]);
  useEvent('refreshLocationData', read);
  // The home screen's choice of a city is the mall's too.
  useReturned(() => read({ silent: true }));
  // Called without options, so this read isn't silent and may show why no place was found.
  return { place, readPlace: () => read() };
}

export const isPlace = (place: Place | 'finding' | 'unknown') => typeof place !== 'string';

async function findPlace(silent: boolean): Promise<Place | undefined> {
  const save = startLocating();
  const record = await readLocation('adcodeShoppingMall');
  if (record) return placeOf(record);
  if (await DeviceStorage.get('authorizationRefusal')) {
    if (!silent) ToastComponent.show('请手动设置您所在的城市！');
    return undefined;
  }
  const position = await locate();
  if (!position || !isServed(position)) {
    if (!silent) showSystemToast(notLocated);
    return undefined;
  }
  const reply = await HttpClient.get('map/reGeo', position);
  if (reply.state !== 200) return undefined;
  const { adcodeShoppingMall } = recordsOf(position, reply.data);
  await save({ adcodeShoppingMall });
  // What storage holds after saving wins; the record just built is the fallback.
  return placeOf((await readLocation('adcodeShoppingMall')) ?? adcodeShoppingMall);
}
