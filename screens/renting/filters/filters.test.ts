import {
  areaText,
  byDistance,
  byDistrict,
  criteriaOf,
  noFilters,
  placeOf,
  placeText,
  rentFault,
  rentText,
  tabLabels,
  type Filters,
} from './filters';

test.each([
  [0, 0, '不限'],
  [0, 1000, '1000元以下'],
  [5000, 99_999, '5000元以上'],
  [4000, 99_999, '4000 - 99999 元'],
  ['0', '0', '0 - 0 元'],
  ['5000', '9000', '5000 - 9000 元'],
])('the rent from %p to %p reads %s', (lower, upper, text) => {
  expect(rentText({ id: '', lower, upper })).toBe(text);
});

test.each([
  [0, 50, '50m²以下'],
  [90, 120, '90-120m²'],
  [120, 999, '120m²以上'],
])('the area from %d to %d reads %s', (ladderLower, ladderUpper, text) => {
  expect(areaText({ ladderLower, ladderUpper })).toBe(text);
});

test.each([
  ['800', '', true, '请输入租金范围！'],
  ['', '800', false, '请输入租金范围！'],
  ['1000', '1000', true, '最高价格要大于最低价格！'],
  ['2000', '1000', false, undefined],
  ['900', '1000', true, undefined],
  ['0', '0', true, undefined],
])('a typed range of %p to %p, compared %p: %s', (lower, upper, compares, fault) => {
  expect(rentFault({ id: '', lower, upper }, compares)).toBe(fault);
});

test('any rent travels as null, a typed one as typed', () => {
  const bounds = (lower: number | string, upper: number | string) => {
    const sent = criteriaOf({ ...noFilters, rent: { id: '', lower, upper } });
    return [sent.lowerHouseRent, sent.upperHouseRent];
  };
  expect([bounds(0, 0), bounds(0, 1000), bounds('0', '0')]).toEqual([
    [null, null],
    [0, 1000],
    ['0', '0'],
  ]);
});

const centre = { latitude: 30, longitude: 120 };
const phone = { latitude: 31, longitude: 121 };
const inCity = { ...centre, cityName: '杭州市' };
const district = (areaName: string, townName: string | null) => ({
  areaName,
  townName,
  townList: [],
});

test.each<[Partial<Filters>, string, object]>([
  [{}, '位置', inCity],
  [{ ...byDistance(0.5), point: phone }, '500...', { ...phone, nearby: 0.5 }],
  [{ ...byDistance(3), point: null }, '3km', { latitude: null, longitude: null, nearby: 3 }],
  [byDistrict(district('不限', null)), '不限', { ...inCity, areaName: null, townName: null }],
  [
    byDistrict(district('西湖区', '不限')),
    '不限',
    { ...inCity, areaName: '西湖区', townName: null },
  ],
  [
    byDistrict(district('西湖区', '翠苑街道')),
    '翠苑街...',
    { ...inCity, areaName: '西湖区', townName: '翠苑街道' },
  ],
])('the place %j has its label and its fields', (chosen, label, fields) => {
  const filters = { ...noFilters, ...chosen };
  expect(tabLabels(filters)[0]).toBe(label);
  expect(placeOf(filters, centre, '杭州市')).toStrictEqual(fields);
});

test('what is left open is no part of the text that the map looks up', () => {
  expect(placeText('杭州市', district('不限', null))).toBe('杭州市');
  expect(placeText('杭州市', district('西湖区', '不限'))).toBe('杭州市西湖区');
});
