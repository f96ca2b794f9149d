import type { HouseCriteria, HousePlace, Rung } from '@/api/renting/houseSeeking';
import { clip } from '@/core/format/clip';
import type { Position } from '@/core/position';

/** The first entry of the districts and of the streets. */
export const anywhere = '不限';

export type District = { areaName: string; townName: string | null; townList: readonly string[] };

/** `addrIndex` 0: by a distance, if one is chosen; 1: by a district. */
export type Place = { addrIndex: 0 | 1; nearby?: number; district?: District };

/** A rung's bounds are numbers; typed ones are texts, and have no `id`. */
export type Rent = { id: string; lower: number | string; upper: number | string };

export type More = {
  houseArea?: Rung;
  floorType?: Rung;
  roomParlaur?: Rung;
  houseDeco: string | null;
  renttimeId: string | null;
};

export type Filters = Place & {
  /** The phone's at the last choice of a distance; null where it wasn't known. */
  point?: Position | null;
  rentType?: Rung;
  rent?: Rent;
  more: More;
};

export const noFilters: Filters = { addrIndex: 0, more: { houseDeco: '', renttimeId: '' } };
export const resetMore: More = { houseDeco: null, renttimeId: null };

export const byDistance = (nearby: number): Place => ({
  addrIndex: 0,
  nearby,
  district: undefined,
});
export const byDistrict = (district: District): Place => ({
  addrIndex: 1,
  nearby: undefined,
  district,
});

export const distanceText = (km: number) => (km < 1 ? `${km * 1000}m` : `${km}km`);

export const rentOf = ({ id, ladderLower: lower, ladderUpper: upper }: Rung): Rent => ({
  id,
  lower,
  upper,
});

const isAnyRent = ({ lower, upper }: Rent) => lower === 0 && upper === 0;

export function rentText(rent: Rent) {
  const { lower, upper } = rent;
  if (isAnyRent(rent)) return '不限';
  if (lower === 0) return `${upper}元以下`;
  return lower === 5000 && Number(upper) > 5000 ? `${lower}元以上` : `${lower} - ${upper} 元`;
}

export function areaText({
  ladderLower: lower,
  ladderUpper: upper,
}: Pick<Rung, 'ladderLower' | 'ladderUpper'>) {
  if (lower === 0 && upper > 0) return `${upper}m²以下`;
  return upper > 120 ? `${lower}m²以上` : `${lower}-${upper}m²`;
}

/** What is wrong with a rent range, if anything. */
export function rentFault({ id, lower, upper }: Rent, compares: boolean) {
  const [from, to] = [Number(lower), Number(upper)];
  if (compares && to > 0 && from >= to) return '最高价格要大于最低价格！';
  if (!id && (lower === '' || upper === '')) return '请输入租金范围！';
}

export function tabLabels({ nearby, district, rentType, rent }: Filters) {
  const place = nearby ? distanceText(nearby) : (district?.townName ?? district?.areaName);
  return [
    place ?? '位置',
    rentType?.ladderName ?? '合/整',
    rent ? rentText(rent) : '租金',
    '更多',
  ].map((label) => clip(label, 3));
}

export function criteriaOf({ rentType, rent, more }: Filters): HouseCriteria {
  const bounds = rent && !isAnyRent(rent) ? rent : undefined;
  return {
    rentType: rentType?.ladderLower ?? null,
    lowerHouseRent: bounds?.lower ?? null,
    upperHouseRent: bounds?.upper ?? null,
    lowerHouseArea: more.houseArea?.ladderLower ?? null,
    upperHouseArea: more.houseArea?.ladderUpper ?? null,
    roomNum: more.roomParlaur?.ladderLower ?? null,
    parlaurNum: more.roomParlaur?.ladderUpper ?? null,
    floorType: more.floorType?.ladderLower ?? null,
    houseDeco: more.houseDeco,
    renttimeId: more.renttimeId,
  };
}

const named = (name: string | null) => (name === anywhere ? null : name);

export function placeOf(
  { nearby, district, point }: Filters,
  centre: Position,
  cityName: string,
): HousePlace {
  const from = point === undefined ? centre : point;
  const at = { latitude: from?.latitude ?? null, longitude: from?.longitude ?? null };
  if (nearby) return { ...at, nearby };
  if (!district) return { ...at, cityName };
  return {
    ...at,
    cityName,
    areaName: named(district.areaName),
    townName: named(district.townName),
  };
}

/** The text by which a district or a street is found on the map. */
export const placeText = (cityName: string, { areaName, townName }: District) =>
  [cityName, named(areaName), named(townName)].join('');
