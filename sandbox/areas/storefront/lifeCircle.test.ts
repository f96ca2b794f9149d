/*
 * Calls the life circle handlers directly on a fresh town, without a server, and checks the daily
 * counts, the days of a period and the refusals on publishing. `ask` makes the call, `counts`
 * reads the statistics as the keeper, and `today` picks out the newest day.
 */
import { personOf } from '@/sandbox/books/people';
import { ids } from '@/sandbox/books/residents';
import { addComment, setLike } from '@/sandbox/books/social/posts';
import { momentOf } from '@/sandbox/books/time';
import { createTown, type Town } from '@/sandbox/town';
import { lifeCircleHandlers } from './lifeCircle';

let town: Town;
beforeEach(() => {
  town = createTown();
});

/**
 * The cast lets a test send params that the types forbid, such as a missing circle id.
 */
const ask = (userId: string, path: keyof typeof lifeCircleHandlers, params: object) =>
  lifeCircleHandlers[path](town, {
    user: personOf(town, userId),
    params: params as never,
    headers: {},
    say() {},
  });

const counts = (typeContent: string, period: object = { timeType: '0' }) =>
  Object.entries(ask(ids.keeper, 'station/getLifeCircleCount', { ...period, typeContent }));
/**
 * The last entry is today: first the people, then the posts.
 */
const today = () => ['0', '1'].map((kind) => counts(kind).at(-1)![1]);

/**
 * Eleven characters, just above the minimum of ten, so the refusal tests fail on the field they
 * change.
 */
const draft = {
  lifeCircleId: '9006',
  lifeCircleTypeId: 1,
  cloudNewsPictureList: [],
  newsContent: '今晚七点广场放露天电影',
};

test('a day counts its posts, and each person once who posted, liked or commented', () => {
  // Far later than the seeded posts, so that the day starts at zero.
  town.moveClock(momentOf('2099-03-05 12:00') - town.now());
  const [old] = town.lifePosts;
  expect(today()).toEqual([0, 0]);
  ask(ids.customer, 'station/addLifeCircleNews', draft);
  ask(ids.customer, 'station/addLifeCircleNews', draft);
  ask(ids.driver, 'station/addLifeCircleNews', { ...draft, lifeCircleId: '9008' });
  // The customer's two posts count as one person; the driver's went to another circle.
  expect(today()).toEqual([1, 2]);
  setLike(town, old!, ids.landlord, true);
  addComment(town, old!, ids.rider, '找到主人了吗');
  // A like and a comment today count even on an old post, and add no post.
  expect(today()).toEqual([3, 2]);
});

test.each([
  [{ timeType: '0' }, 7, '02-27', '03-05'],
  [{ timeType: '1' }, 30, '02-04', '03-05'],
  [{ timeType: '2', browseTime: '' }, 5, '03-01', '03-05'],
  [{ timeType: '2', browseTime: '2099-02-01 01:01:01' }, 28, '02-01', '02-28'],
])('the period %j has %i days, from %s to %s', (period, length, first, last) => {
  // Half an hour into the day, today must already be among the days.
  town.moveClock(momentOf('2099-03-05 00:30') - town.now());
  const days = counts('1', period).map(([date]) => date);
  expect([days.length, days[0], days.at(-1)]).toEqual([length, first, last]);
});

test.each([
  [{ lifeCircleId: undefined }, '生活圈不存在'],
  [{ lifeCircleTypeId: 99 }, '分类不存在'],
  [{ cloudNewsPictureList: ['https://example.cn/a.png'] }, '图片不存在'],
])('publishing with %j is refused', (wrong, message) => {
  expect(() => ask(ids.customer, 'station/addLifeCircleNews', { ...draft, ...wrong })).toThrow(
    message,
  );
});
