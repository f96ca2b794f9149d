/*
 * Defines the choices offered when searching for a house and tests a house against the chosen
 * ones. The rows are flattened into `rungs`, whose ids follow from their position, while `meets`
 * works on the criteria's own values and not on those ids. The floor bands are shared by both, so
 * the choice shown and the range tested can't drift apart. Distance isn't tested here.
 */
import type { HouseCriteria, LadderCode, Rung } from '@/api/renting/houseSeeking';
import type { House } from './houses';

type Row = [lower: number, upper: number, name?: string];

const floors = [
  [1, 6, '低楼层'],
  [7, 12, '中楼层'],
  [13, Infinity, '高楼层'],
] as const;

/**
 * The order of keys and rows sets the ids: the six `nearBy` rungs get 1 to 6, so the first
 * `rentType` is 7, and a row inserted early shifts all later ids. For `roomParlaur` the two
 * numbers are counts of rooms and parlours, not a range.
 */
const rows: Partial<Record<LadderCode, Row[]>> = {
  nearBy: [[0.5, 0], [1, 0], [2, 0], [3, 0], [5, 0], [10, 0]],
  rentType: [[0, 0, '不限'], [1, 0, '整租'], [2, 0, '合租']],
  houseRent: [[0, 0], [0, 1000], [1000, 2000], [2000, 3000], [3000, 5000], [5000, 99_999]],
  houseArea: [[0, 30], [30, 50], [50, 70], [70, 90], [90, 120], [120, 999]],
  roomParlaur: [
    [1, 0, '单间'], [1, 1, '一室一厅'], [2, 1, '两室一厅'], [2, 2, '两室两厅'],
    [3, 1, '三室一厅'], [3, 2, '三室两厅'], [4, 2, '四室两厅'],
  ],
  floorType: floors.map(([, , name], index) => [index + 1, 0, name]),
}; // prettier-ignore

export const rungs: readonly Rung[] = Object.entries(rows)
  .flatMap(([code, ladder]) =>
    ladder.map(([ladderLower, ladderUpper, ladderName = '']) => ({
      ladderCode: code as LadderCode,
      ladderName,
      ladderLower,
      ladderUpper,
    })),
  )
  .map((rung, index) => ({ id: String(index + 1), ...rung }));

type Wanted = number | string | null | undefined;

/**
 * Null, undefined and an empty string mean no wish. Zero is a real value, so asking for 0 parlours
 * finds only houses without one.
 */
const isOpen = (wanted: Wanted) => (wanted ?? '') === '';
const is = (value: number | string, wanted: Wanted) =>
  isOpen(wanted) || String(value) === String(wanted);
/**
 * Both ends are included, so a rent of 2000 fits 1000 to 2000 and also 2000 to 3000. A missing or
 * zero upper end means no limit.
 */
const within = (value: number, lower: Wanted, upper: Wanted) =>
  value >= Number(lower ?? 0) && (!Number(upper) || value <= Number(upper));

export function meets(house: House, wanted: HouseCriteria) {
  // The choice counts from 1: 2 gives floors 7 to 12. Without a choice the index finds nothing,
  // both ends are undefined and any floor from 0 up fits. Below, a `rentType` of 0 is turned into
  // null because it stands for no preference.
  const [lowest, highest] = floors[Number(wanted.floorType) - 1] ?? [];
  return (
    is(house.rentType, wanted.rentType || null) &&
    within(house.houseRent, wanted.lowerHouseRent, wanted.upperHouseRent) &&
    within(house.houseArea, wanted.lowerHouseArea, wanted.upperHouseArea) &&
    within(house.houseFloor, lowest, highest) &&
    is(house.roomNum, wanted.roomNum) &&
    is(house.parlaurNum, wanted.parlaurNum) &&
    is(house.houseDeco, wanted.houseDeco) &&
    is(house.renttimeId, wanted.renttimeId)
  );
}
