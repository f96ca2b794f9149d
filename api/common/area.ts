import { type None, read } from '../operation';

export type Province = { id: string; provinceCode: string; provinceName: string };
export type City = { id: string; cityCode: string; cityName: string };
export type Area = { id: string; areaCode: string; areaName: string };
type Town = { id: string; townCode: string; townName: string };

/** A municipality has no city and some areas no towns: in any address, null there reads as empty. */
export const blankLevels = new Set(['cityId', 'cityName', 'townId', 'townName']);

/** China's four administrative levels; each list is asked for by the code of the level above. */
export const area = {
  'area/provinceSimpleInfo': read.get<None, Province[]>({ signed: false, absent: [] }),
  'area/citySimpleInfo': read.get<{ provinceId: string }, City[]>({ signed: false, absent: [] }),
  /** A place without a city level gives its province code. */
  'area/areaSimpleInfo': read.get<{ cityId: string }, Area[]>({ signed: false, absent: [] }),
  /** Empty for an area without towns. */
  'area/getTownSimpleInfo': read.get<{ areaId: string }, Town[]>({ signed: false, absent: [] }),
};
