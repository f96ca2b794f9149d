/*
 * Finds the place the mall shows goods for, and looks again on `refreshLocationData` or when
 * `readPlace` is called. `findPlace` tries the stored record first, then stops if a refusal is
 * remembered, and only then locates the device and has the server name the position. What it
 * returns becomes the state, except "lost", which never replaces a place already held.
 */
import { useEffect, useRef, useState } from 'react';

import { DeviceStorage } from '../../core/DeviceStorage';
import { useEvent } from '../../core/events';
import { HttpClient } from '../../core/HttpClient';
import {
  readLocation,
  recordsOf,
  startLocating,
  type LocationRecords,
} from '../../core/locationRecords';
import { isServed, locate, notLocated, type Position } from '../../core/position';
import { showSystemToast } from '../../core/systemToast';
import { useNewest } from '../../core/useNewest';
import { ToastComponent } from '../../widgets/kit/Toast';

export type Place = Position & {
  cityName?: string;
  provinceName?: string;
  locationCity?: string;
  locationProvince?: string;
  addressName?: string;
  locationAddressName?: string;
};

/**
 * Missing coordinates become 0, and the one stored address name fills both `addressName` and
 * `locationAddressName`.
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

/** Where nobody is: the server shows what it has for everyone. */
const nowhere: Place = { latitude: 0, longitude: 0 };

/**
 * Where the mall looks around: a place, "finding" until there is one, or "unknown" when the user must
 * choose it.
 */
export function usePlace() {
  const [place, setPlace] = useState<Place | 'finding' | 'unknown'>('finding');
  const newestRead = useRef(0);
  const read = useNewest(async () => {
    const mine = ++newestRead.current;
    const found = await findPlace();
    // Reads may overlap; only the one started last may set the place, whichever finishes first.
    if (mine === newestRead.current) {
      // "lost" keeps a place that is held; over "finding" or "unknown" it gives `nowhere`, so the
      // mall still has something to show.
      setPlace((held) => (found === 'lost' ? (typeof held === 'string' ? nowhere : held) : found));
    }
  });
  useEffect(() => void read(), [read]);
  useEvent('refreshLocationData', read);
  return { place, readPlace: read };
}

async function findPlace(): Promise<Place | 'unknown' | 'lost'> {
  const record = await readLocation('adcodeShoppingMall');
  if (record) return placeOf(record);
  // A remembered refusal ends the search before the device is located; the user is told to set the
  // city by hand.
  if (await DeviceStorage.get('authorizationRefusal')) {
    ToastComponent.show('请手动设置您所在的城市！');
    return 'unknown';
  }
  const save = startLocating();
  const position = await locate();
  if (!position || !isServed(position)) {
    showSystemToast(notLocated);
    // Both cases show the same toast, but a position that is not served makes the user choose,
    // while no position at all is "lost".
    return position ? 'unknown' : 'lost';
  }
  const reply = await HttpClient.get('map/reGeo', position);
  // A position the server could not name is neither saved nor used.
  if (reply.state !== 200) return 'unknown';
  const { adcodeShoppingMall } = recordsOf(position, reply.data);
  // Not awaited, so the place is returned without waiting for storage.
  void save({ adcodeShoppingMall });
  return placeOf(adcodeShoppingMall);
}
