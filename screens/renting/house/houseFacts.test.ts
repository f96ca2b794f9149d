/*
 * Checks the rules behind the cover, the tags and the countdown at their edges, where a house
 * stops being new or a viewing comes within the hour. The clock is frozen, so each age is exact to
 * the millisecond, and tags are compared as one string, which checks their order too.
 */
import type { ListedHouse } from '@/api/renting/houses';
import { changeTags, coverOf, leaserTags, minutesLeft } from './houseFacts';
import { eventTags } from './statusWords';

const day = 86_400_000;
/**
 * Months count from 0 here, so this is 20 May.
 */
const today = Date.UTC(2026, 4, 20);
const texts = (tags: { text: string }[]) => tags.map(({ text }) => text).join(' ');
/**
 * Holds just the fields a rule reads; the cast hides the missing ones from the type check.
 */
const house = (fields: Partial<ListedHouse>) =>
  ({ decoTypeName: '精装', ...fields }) as ListedHouse;

beforeAll(() => jest.useFakeTimers({ now: today }));
afterAll(() => jest.useRealTimers());

test.each([
  [[], undefined],
  [[0, 0], 'photo 0'],
  [[1, 0, 1, 0], 'photo 2'],
])('of photos marked %j the cover is %s', (marks, cover) => {
  // Each photo is named by its position, so marks of 1, 0, 1, 0 show that the last marked one
  // wins: "photo 2".
  const housePictureVoList = marks.map((isMain, at) => ({ isMain, resourcesUrl: `photo ${at}` }));
  expect(coverOf({ housePictureVoList })).toBe(cover);
});

// One millisecond short of seven days is still new, exactly seven is not. The times come as text
// and as numbers, since both occur.
test.each([
  [String(today - 7 * day + 1), 7, [], '最新 精装'],
  [today - 7 * day, 7, [], '精装'],
  [today, undefined, ['近学校', '空调', '近地铁口'], '地铁 学校 精装'],
])('shelved at %s, new for %s days, with %j: %s', (shelfTime, days, names, tags) => {
  const houseDeviceInfoDtos = names.map((deviceName) => ({
    deviceName,
    deviceId: '',
    devicePictureUrl: '',
  }));
  expect(texts(leaserTags(house({ shelfTime, houseDeviceInfoDtos }), days))).toBe(tags);
});

test('a house whose decoration is unknown wears no empty tag', () => {
  expect(leaserTags(house({ decoTypeName: undefined }))).toEqual([]);
});

// The age of the listing decides first: made 8 days ago, a house gets no tag though it changed
// yesterday.
test.each([
  [2, 2, '新增'],
  [2, 1, '更新'],
  [8, 1, ''],
])('made %i and changed %i days ago: "%s"', (made, changed, tag) => {
  const times = { createTime: today - made * day, updateTime: String(today - changed * day) };
  expect(texts(changeTags(house(times), 7))).toBe(tag);
});

// 59.9 minutes are rounded down to 59; exactly 60 and 0 both fall outside.
test.each([
  [59.9, 59],
  [60, undefined],
  [0, undefined],
])('a viewing %d minutes ahead counts %s', (ahead, shown) => {
  expect(minutesLeft(today + ahead * 60_000)).toBe(shown);
});

test.each([
  [1, '锦绣花园... 取消代租'],
  [2, '锦绣花园... 确认代租'],
  [3, '用户 缴纳定金'],
  [7, '删除房源'],
])('the event %i reads "%s"', (houseStatus, words) => {
  expect(texts(eventTags(house({ houseStatus, serviceStationName: '锦绣花园站' })))).toBe(words);
});
