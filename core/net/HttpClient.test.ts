import { NavigationService } from '@/core/navigation/NavigationService';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { drawSystemToasts } from '@/core/systemToast';
import { signIn } from '@/sandbox/books/people';
import { ids } from '@/sandbox/books/residents';
import { expire, planNext } from '@/sandbox/server/door';
import { townFetch } from '@/sandbox/server/townFetch';
import { createTown, type Town } from '@/sandbox/town';
import { asked } from '@/tests/person';
import { HttpClient } from './HttpClient';
import { readLogin } from './login';
import { quietlyIf } from './quietly';

let town: Town;
let toasts: string[];
const account = '13800000001';
const readAgreement = () => HttpClient.get('fs/getUserAgreement', { agreementType: 0 });

beforeEach(async () => {
  town = createTown();
  global.fetch = townFetch(town);
  toasts = [];
  drawSystemToasts((text) => toasts.push(text));
  jest.spyOn(NavigationService, 'askForLogin').mockImplementation();
  jest.spyOn(NavigationService, 'navigate').mockImplementation();
  const person = town.people[0]!;
  await DeviceStorage.save('token', { userId: person.userId, ...signIn(town, person) });
});

afterEach(() => jest.useRealTimers());

test('calls that meet an expired login share one renewal and are answered once', async () => {
  const before = await readLogin();
  for (let call = 0; call < 3; call++) planNext(town, { path: 'fs/getUserAgreement', state: 808 });
  const replies = await Promise.all([readAgreement(), readAgreement(), readAgreement()]);
  expect(replies.map(({ state }) => state)).toEqual([200, 200, 200]);
  expect(asked(town, 'user/refreshToken')).toHaveLength(1);
  const after = await readLogin();
  expect(after.userId).toBe(before.userId);
  expect(after.refreshToken).not.toBe(before.refreshToken);
  expect(asked(town, 'fs/getUserAgreement').map(({ headers }) => headers.authorization)).toEqual(
    [before, before, before, after, after, after].map(({ userToken }) => userToken),
  );
});

test('where no renewal helps, the call settles with its 808', async () => {
  expire(town, account, 'refreshToken');
  planNext(town, { path: 'fs/getUserAgreement', state: 808 });
  expect((await readAgreement()).state).toBe(808);
  expect(asked(town, 'fs/getUserAgreement')).toHaveLength(1);
  expect(NavigationService.askForLogin).toHaveBeenCalled();
});

test('a renewal that ends after signing out brings nobody back', async () => {
  planNext(town, { path: 'fs/getUserAgreement', state: 808 });
  planNext(town, { path: 'user/refreshToken', delay: 50 });
  const reply = readAgreement();
  await new Promise((resolve) => setTimeout(resolve, 20));
  await DeviceStorage.delete('token');
  expect((await reply).state).toBe(808);
  expect((await readLogin()).userToken).toBeUndefined();
});

test('a call is never replayed for someone who has signed in meanwhile', async () => {
  const other = town.people[1]!;
  const login = { userId: other.userId, ...signIn(town, other) };
  planNext(town, { path: 'fs/getUserAgreement', state: 808 });
  const line = global.fetch;
  global.fetch = async (...call: Parameters<typeof line>) => {
    global.fetch = line;
    await DeviceStorage.save('token', login);
    return line(...call);
  };
  expect((await readAgreement()).state).toBe(808);
  expect(asked(town, 'fs/getUserAgreement')).toHaveLength(1);
  expect(await readLogin()).toMatchObject(login);
});

type Outcome = { state: number; toast?: string; opened?: string };

test.each<[object, Outcome]>([
  [{ state: 500 }, { state: 500, toast: '请稍后重试' }],
  [
    { state: 400, message: '密码错误' },
    { state: 400, toast: '密码错误' },
  ],
  [
    { state: 819, message: '含有敏感词' },
    { state: 819, toast: '含有敏感词' },
  ],
  [{ drop: true }, { state: 0, toast: '网络连接错误，请稍后重试' }],
  [{ state: 404 }, { state: 404, opened: 'CommonErrorPage' }],
  [{ state: 5 }, { state: 5, opened: 'LoginPage' }],
])('a reply of %j is told to the user once', async (planned, { state, toast, opened }) => {
  planNext(town, { path: 'fs/getUserAgreement', ...planned });
  expect((await readAgreement()).state).toBe(state);
  expect(toasts).toEqual(toast ? [toast] : []);
  const routes = [
    ...jest.mocked(NavigationService.askForLogin).mock.calls.map(() => 'LoginPage'),
    ...jest.mocked(NavigationService.navigate).mock.calls.map(([name]) => name),
  ];
  expect(routes).toEqual(opened ? [opened] : []);
});

test.each(['<html>', '"text"', '{}'])('a body of %s is no usable reply', async (body) => {
  global.fetch = async () => new Response(body);
  expect((await readAgreement()).state).toBe(0);
});

test('each request carries what the last reply sent', async () => {
  await readAgreement();
  const { reqSign } = await readLogin();
  await readAgreement();
  expect(reqSign).toBeTruthy();
  expect(asked(town, 'fs/getUserAgreement')[1]?.headers['req-sign']).toBe(reqSign);
});

test('a refusal that the declaration or the call leaves to the screen is not told', async () => {
  const reply = 'order/comment/reply/userReplyProductComment';
  for (const path of [reply, 'user/userAccountCheck', 'user/userAccountCheck']) {
    planNext(town, { path, state: 819, message: path });
  }
  await HttpClient.post(reply, { commentId: '1', commentReply: '好' });
  await HttpClient.post('user/userAccountCheck', { userAccount: account }, { silent: [819] });
  expect(toasts).toEqual([]);
  await HttpClient.post('user/userAccountCheck', { userAccount: account });
  expect(toasts).toEqual(['user/userAccountCheck']);
});

test('a quiet reading tells of no failure, whatever its loader makes of it, but of a lost login', async () => {
  const other = 'user/userAccountCheck';
  const readQuietly = (make: (reply: object) => object) =>
    quietlyIf(true, async () => make(await readAgreement()));
  planNext(town, { path: 'fs/getUserAgreement', state: 400, message: '已下架', delay: 30 });
  const reading = readQuietly(() => ({ state: 200 }));
  planNext(town, { path: other, state: 400, message: '账号有误' });
  await HttpClient.post(other, { userAccount: account });
  await reading;
  planNext(town, { path: 'fs/getUserAgreement', drop: true });
  await readQuietly((reply) => reply);
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(toasts).toEqual(['账号有误']);

  planNext(town, { path: 'fs/getUserAgreement', state: 4 });
  await readQuietly((reply) => reply);
  expect(NavigationService.askForLogin).toHaveBeenCalledTimes(1);
});

test('a success without data reads as its declaration says', async () => {
  global.fetch = async () => new Response('{"state":200,"data":null}');
  const provinces = async () => (await HttpClient.get('area/provinceSimpleInfo', {})).data;
  (await provinces())?.push({ id: '1', provinceCode: '1', provinceName: '浙江省' });
  expect(await provinces()).toEqual([]);
  expect(await HttpClient.post('order/create/house', { houseId: '1', rentFee: 1 })).toEqual({
    state: 200,
    message: '',
    data: {},
  });
  expect(toasts).toEqual([]);
  expect((await readAgreement()).state).toBe(0);
  expect(toasts).toEqual(['加载失败，请稍后再试']);
});

test('null fields are missing ones at any depth, but the city of a municipality is empty', async () => {
  const data = { list: [{ note: null, count: 0, cityName: null }], days: [1, null], more: null };
  global.fetch = async () => new Response(JSON.stringify({ state: 200, message: null, data }));
  expect(await readAgreement()).toEqual({
    state: 200,
    message: '',
    data: { list: [{ count: 0, cityName: '' }], days: [1, null] },
  });
});

test('in a query the signature comes last', async () => {
  await readAgreement();
  expect(Object.keys(town.heard[0]!.params as object)).toEqual([
    'agreementType',
    'encryption',
    'mode',
    'round',
    'time',
  ]);
});

test('a path with two methods answers both alike, and no other path does', async () => {
  const shelf = { userId: ids.cloudStore, pageNum: 1, pageSize: 3 };
  const got = await HttpClient.get('cloudStore/cloudShelf', shelf);
  expect(got.data?.cloudStoreRecommendedProductDtoList).toHaveLength(3);
  expect(await HttpClient.post('cloudStore/cloudShelf', shelf)).toEqual(got);
  expect(town.heard.map(({ method }) => method)).toEqual(['GET', 'POST']);
  // @ts-expect-error It is only ever got.
  expect((await HttpClient.post('fs/getUserAgreement', { agreementType: 0 })).state).toBe(405);
});

test("an operation's own state reaches its screen, and is a state of no other", async () => {
  planNext(town, { path: 'pay/prePay', state: 37, message: '支付密码错误' });
  const { state } = await HttpClient.post('pay/prePay', { orderNum: '1' });
  expect([state === 37, toasts]).toEqual([true, ['支付密码错误']]);
  // @ts-expect-error The type check fails here once every reply may have it.
  expect((await readAgreement()).state === 37).toBe(false);
});

test.each([
  ['a plain call', 20, readAgreement],
  ['a call with pictures', 120, () => HttpClient.post('fs/fileBatchCompress', { imgCodeArr: [] })],
])('%s is given up after %i seconds', async (_, seconds, call) => {
  jest.useFakeTimers();
  global.fetch = (_url, request) =>
    new Promise((_answer, fail) => request?.signal?.addEventListener('abort', fail));
  const settled = jest.fn();
  void call().then(({ state }) => settled(state));
  await jest.advanceTimersByTimeAsync(seconds * 1000 - 100);
  expect(settled).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  expect(settled).toHaveBeenCalledWith(0);
});
