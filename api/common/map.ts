import { notLoaded, read } from '../operation';

/** What the geocoder knows of a position; missing where it has no answer. */
export type ReGeo = {
  areaCode: string;
  provinceName: string;
  cityName: string;
  nearbyPoiName: string;
};

export type Poi = { name?: string; address?: string };

export const map = {
  'map/reGeo': read.get<{ latitude: number; longitude: number }, ReGeo>({ absent: notLoaded }),
  'map/addressLocation': read.get<
    { exactAddress: string },
    { latitude: number; longitude: number; areaCode: string }
  >({ absent: notLoaded }),
  /** Without a key word: what is near. */
  'map/poiSearch': read.post<
    { latitude: number; longitude: number; keyWord: string },
    { gouldPoiSearchBoList?: Poi[] }
  >({ signed: false }),
};
