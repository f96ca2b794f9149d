/*
 * Checks the house search against the seeded houses: the choices offered on the ladders, then
 * place, subway and distance. All tests share one town, which works because they only search it.
 */
import type { Rung } from '@/api/renting/houseSeeking';
import { createTown } from '@/sandbox/town';
import { rungs } from './ladders';
import { houseSearchHandlers } from './search';

const town = createTown();
const search = houseSearchHandlers['houseLeaser/getHouseBaseInfo'];
type Params = Parameters<typeof search>[1]['params'];

/**
 * The defaults are a fixed position and a page large enough for the seeded houses; wanted is
 * spread last and can override them, also with null.
 */
function find(wanted: Partial<Params>) {
  const params = { latitude: 30.2741, longitude: 120.1551, pageNum: 1, pageSize: 99, ...wanted };
  return search(town, { params: params as Params, headers: {}, say: () => undefined })
    .houseBaseInfoDtoList!;
}

/**
 * Builds the parameters for all six ladders and picks those of the rung's own. For roomParlaur the
 * two bounds are not a range but the numbers of rooms and halls.
 */
const asked = ({ ladderCode, ladderLower: lower, ladderUpper: upper }: Rung) =>
  ({
    nearBy: { nearby: lower },
    rentType: { rentType: lower },
    houseRent: { lowerHouseRent: lower, upperHouseRent: upper },
    houseArea: { lowerHouseArea: lower, upperHouseArea: upper },
    roomParlaur: { roomNum: lower, parlaurNum: upper },
    floorType: { floorType: lower },
  })[ladderCode as string]!;

test.each(['nearBy', 'rentType', 'houseRent', 'houseArea', 'roomParlaur', 'floorType'])(
  'every choice of %s finds houses on offer, and others than the rest',
  (code) => {
    const answers = rungs
      .filter(({ ladderCode }) => ladderCode === code)
      .map((rung) => find(asked(rung)));
    expect(answers.filter((found) => !found.length)).toEqual([]);
    expect(answers.flat().filter(({ houseStatus }) => houseStatus !== 2)).toEqual([]);
    // The position is the same for all rungs, so equal finds would come in equal order and give
    // equal strings, which the set would merge.
    const listed = answers.map((found) => found.map(({ houseId }) => houseId).join());
    expect(new Set(listed).size).toBe(answers.length);
  },
);

test('a city, a street and the subway narrow the search; a distance needs a position', () => {
  const communities = (wanted: Partial<Params>) => [
    ...new Set(find(wanted).map(({ housePosition }) => housePosition)),
  ];
  expect(communities({ cityName: '成都' }).sort()).toEqual([
    '少城人家',
    '春熙里',
    '玉林嘉苑',
    '锦江华庭',
  ]);
  expect(communities({ areaName: '西湖区', townName: '翠苑街道' })).toEqual([
    '锦绣花园',
    '翠苑三区',
  ]);
  const bySubway = find({}).filter((house) =>
    house.houseDeviceInfoDtos?.some(({ deviceName }) => deviceName === '地铁'),
  );
  expect(find({ aroundSubway: '地铁' })).toEqual(bySubway);
  expect(() => find({ nearby: 1, latitude: null, longitude: null })).toThrow('无法获取您的位置');
});
