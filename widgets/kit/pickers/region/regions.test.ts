/*
 * Checks how a choice of region is built, cut back, shown as steps and carried to the server and
 * back. The choices are made with withRegion itself, so the fixtures follow the same rules as a
 * user's choice. Much of it turns on 北京市, which is picked among the provinces but held as a city.
 */
import {
  clearedFrom,
  noRegion,
  openingLevel,
  regionFromServer,
  regionToServer,
  steps,
  withRegion,
  type Level,
} from './regions';

/**
 * Applies the names from left to right. They have to run from the top level down, since withRegion
 * empties the level it sets and those below it.
 */
const choose = (...names: [Level, string][]) =>
  names.reduce(
    (choice, [level, name]) => withRegion(choice, level, { code: `${name}号`, name }),
    noRegion,
  );

const hangzhou = choose(
  ['province', '浙江省'],
  ['city', '杭州市'],
  ['area', '西湖区'],
  ['town', '北山街道'],
);
/**
 * Goes from province straight to area: 北京市 already fills the city, and choosing an area clears
 * only area and town.
 */
const chaoyang = choose(['province', '北京市'], ['area', '朝阳区']);
const withoutTowns = {
  ...choose(['province', '台湾省'], ['city', '台北市'], ['area', '大安区']),
  isTown: false,
};

test('a place without a city level is held as the city', () => {
  expect(chaoyang).toEqual({
    ...noRegion,
    city: '北京市',
    cityId: '北京市号',
    area: '朝阳区',
    areaId: '朝阳区号',
    site: '北京市朝阳区',
  });
});

test('another choice further up takes all below it away', () => {
  expect(withRegion(hangzhou, 'area', { code: '330102', name: '上城区' })).toMatchObject({
    town: '',
    townId: '',
    site: '浙江省杭州市上城区',
  });
  expect(withRegion(hangzhou, 'province', { code: '110000', name: '北京市' })).toEqual({
    ...noRegion,
    city: '北京市',
    cityId: '110000',
    site: '北京市',
  });
  // Clearing from the area also takes back the isTown: false that belonged to that area.
  expect(clearedFrom(withoutTowns, 'area').isTown).toBe(true);
});

// After the choice come endsAtArea, the level to open at and the texts of the steps. A prompt ends
// the texts unless the choice is complete.
test.each([
  ['nothing', noRegion, false, 'province', ['请选择省份']],
  ['a province', choose(['province', '浙江省']), false, 'city', ['浙江省', '请选择城市']],
  ['a municipality', choose(['province', '北京市']), false, 'area', ['北京市', '请选择区']],
  ['an area', chaoyang, false, 'town', ['北京市', '朝阳区', '请选择街道']],
  ['an area, where that is all', chaoyang, true, 'area', ['北京市', '朝阳区']],
  ['an area without towns', withoutTowns, false, 'area', ['台湾省', '台北市', '大安区']],
  ['a town', hangzhou, false, 'town', ['浙江省', '杭州市', '西湖区', '北山街道']],
] as const)('with %s chosen', (_, choice, endsAtArea, level, shown) => {
  expect(openingLevel(choice, endsAtArea)).toBe(level);
  expect(steps(choice, endsAtArea).map(({ text }) => text)).toEqual(shown);
});

// The city comes back as an empty id and a null name; with both missing, regionFromServer moves
// the province into the city.
test('a city by itself is a province to the server, and a city again when it comes back', () => {
  const sent = regionToServer(chaoyang);
  expect(sent).toEqual({ provinceId: '北京市号', cityId: '', areaId: '朝阳区号', townId: '' });
  const names = { provinceName: '北京市', cityName: null, areaName: '朝阳区' };
  expect(regionFromServer({ ...sent, ...names })).toEqual(chaoyang);
});

test('any other place travels as it is', () => {
  const names = {
    provinceName: '浙江省',
    cityName: '杭州市',
    areaName: '西湖区',
    townName: '北山街道',
  };
  expect(regionFromServer({ ...regionToServer(hangzhou), ...names })).toEqual(hangzhou);
  expect(regionFromServer(undefined)).toEqual(noRegion);
});
