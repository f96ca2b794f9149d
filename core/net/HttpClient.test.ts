import { expire, planNext } from '@/sandbox/server/door';
import { signIn } from '@/sandbox/books/people';
import { createTown, type Town } from '@/sandbox/town';
import { townFetch } from '@/sandbox/server/townFetch';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { HttpClient } from './HttpClient';
import { readLogin } from './login';
import { NavigationService } from '@/core/navigation/NavigationService';
import { drawSystemToasts } from '@/core/systemToast';

let town: Town;
let toasts: string[];
const account = '13800000001';
const asked = (path: string) => town.heard.filter((call) => call.path === path);
const readAgreement = () => HttpClient.get('fs/getUserAgreement', { agreementType: 0 });

beforeEach(async () => {
  town = createTown();
  global.fetch = townFetch(town);
  toasts = [];
  drawSystemToasts((text) => toasts.push(text));
  jest.spyOn(NavigationService, 'push').mockImplementation();
  jest.spyOn(NavigationService, 'navigate').mockImplementation();
  const person = town.people[0]!;
  await DeviceStorage.save('token', { userId: person.userId, ...signIn(town, person) });
});

test('calls that meet an expired login share one renewal and are answered once', async () => {
  const before = await readLogin();
  for (let call = 0; call < 3; call++) planNext(town, { path: 'fs/getUserAgreement', state: 808 });
  const replies = await Promise.all([readAgreement(), readAgreement(), readAgreement()]);
  expect(replies.map(({ state }) => state)).toEqual([200, 200, 200]);
  expect(asked('user/refreshToken')).toHaveLength(1);
  const after = await readLogin();
  expect(after.userId).toBe(before.userId);
  expect(after.refreshToken).not.toBe(before.refreshToken);
});

test('where no renewal helps, the call settles with its 808', async () => {
  expire(town, account, 'refreshToken');
  planNext(town, { path: 'fs/getUserAgreement', state: 808 });
  expect((await readAgreement()).state).toBe(808);
  expect(asked('fs/getUserAgreement')).toHaveLength(1);
  expect(NavigationService.push).toHaveBeenCalledWith('LoginPage');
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

type Outcome = { state: number; toast?: string; opened?: string };

test.each<[object, Outcome]>([
  [{ state: 500 }, { state: 500, toast: '请稍后重试' }],
  [
    { state: 400, message: '密码错误' },
    { state: 400, toast: '密码错误' },
  ],
  [{ drop: true }, { state: 0, toast: '网络连接错误，请稍后重试' }],
  [{ state: 404 }, { state: 404, opened: 'CommonErrorPage' }],
  [{ state: 5 }, { state: 5, opened: 'LoginPage' }],
])('a reply of %j is told to the user once', async (planned, { state, toast, opened }) => {
  planNext(town, { path: 'fs/getUserAgreement', ...planned });
  expect((await readAgreement()).state).toBe(state);
  expect(toasts).toEqual(toast ? [toast] : []);
  const routes = [NavigationService.push, NavigationService.navigate]
    .flatMap((open) => jest.mocked(open).mock.calls)
    .map(([name]) => name);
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
  expect(asked('fs/getUserAgreement')[1]?.headers['req-sign']).toBe(reqSign);
});
