import { urlEncode } from '@/core/net/queryHelpers';
import { digest, getEncryption } from '@/core/net/signature';
import { findPerson, makeKey, sendCode, signIn, takeCode } from '@/sandbox/books/people';
import { handlers } from '@/sandbox/handlers';
import { createTown, type Town } from '@/sandbox/town';
import { answer } from './answer';
import { signedIn } from './call';
import { codesOf, expire, knock, planNext, reset } from './door';
import { readQuery } from './params';

type Asked = { method?: string; headers?: Record<string, string>; body?: string };

async function ask(town: Town, url: string, { method = 'GET', headers = {}, body }: Asked = {}) {
  const reply = await answer(town, { method, url, headers, body, origin: 'http://here' });
  return reply && { ...JSON.parse(reply.body), reqSign: reply.headers['req-sign'] };
}

const guide = 'guidePicture/getGuidePicture';
const account = '13800000001';

test('a signed operation answers only to a right signature', async () => {
  const town = createTown();
  const agreements = (fields: object) =>
    ask(town, `fs/getUserAgreement?${urlEncode({ agreementType: 0, ...fields })}`);

  for (const mode of [1, 2, 3]) {
    const fields = { mode, round: 'aB3aB3aB3aB3aB3aB3', time: 1_766_000_000_123 };
    const right = await agreements({
      ...fields,
      encryption: digest(fields, process.env.EXPO_PUBLIC_SIGNATURE_SALT!),
    });
    expect(right.data.getUserAgreementBoArrayList).toHaveLength(2);
    const wrong = await agreements({ ...fields, encryption: digest(fields, 'another salt') });
    expect(wrong).toMatchObject({ state: 400, message: '请求签名错误' });
  }
  expect(await agreements({})).toMatchObject({ state: 400, message: '请求缺少签名' });
});

test('takes back only a req-sign that it issued', async () => {
  const town = createTown();
  const send = (reqSign: string) => ask(town, guide, { headers: { 'req-sign': reqSign } });
  const { reqSign } = await send('');
  expect(await send(reqSign)).toMatchObject({ state: 200 });
  expect(await send(`${reqSign}0`)).toMatchObject({ state: 400 });
});

test('a login is renewed, also again where the answer was lost, until its refresh token ends', async () => {
  const town = createTown();
  const handler = jest.spyOn(handlers, guide).mockImplementation((_town, call) => ({
    guidePicturesDtoList: [{ guidePictureUrl: signedIn(call).userId }],
  }));
  const look = async (userToken: string) =>
    (await ask(town, guide, { headers: { authorization: userToken } })).state;
  const renew = (refreshToken: string) =>
    ask(town, 'user/refreshToken', {
      method: 'POST',
      headers: { authorization: first.userToken },
      body: JSON.stringify({ ...getEncryption(), refreshToken }),
    });

  const first = signIn(town, findPerson(town, account)!);
  expect([await look(''), await look('unknown'), await look(first.userToken)]).toEqual([4, 4, 200]);
  expire(town, account, 'userToken');
  expect(await look(first.userToken)).toBe(808);

  const second = (await renew(first.refreshToken)).data;
  expect([await look(first.userToken), await look(second.userToken)]).toEqual([808, 200]);
  expect((await renew(first.refreshToken)).state).toBe(200);
  expire(town, account, 'refreshToken');
  expect((await renew(second.refreshToken)).state).toBe(4);
  handler.mockRestore();
});

test.each([
  ['cloudStore/newsDetailOne', { newsId: '3001' }, 808],
  ['cloudStoreCommon/cityNews', {}, 808],
  ['area/provinceSimpleInfo', {}, 200],
])('with an expired token %s %j answers %i, and a visitor gets it', async (path, params, state) => {
  const town = createTown();
  const { userToken } = signIn(town, findPerson(town, account)!);
  expire(town, account, 'userToken');
  const url = `${path}?${urlEncode({ ...params, ...getEncryption() })}`;
  const look = async (authorization: string) =>
    (await ask(town, url, { headers: { authorization } })).state;
  expect([await look(userToken), await look('')]).toEqual([state, 200]);
});

test('a planned answer holds for one call of its path', async () => {
  const town = createTown();
  planNext(town, { path: guide, state: 500, message: '维护中' });
  planNext(town, { path: guide, drop: true });
  expect(await ask(town, 'unknown/path')).toMatchObject({ state: 404 });
  expect(await ask(town, guide)).toMatchObject({ state: 500, message: '维护中' });
  expect(await ask(town, guide)).toBeUndefined();
  expect(await ask(town, guide)).toMatchObject({ state: 200 });
  expect(town.heard.map(({ state }) => state)).toEqual([404, 500, 0, 200]);
  reset(town);
  expect(town.heard).toEqual([]);
});

test.each([
  [{ drop: true }, 0],
  [{ lose: true }, 1],
])('with %j no reply comes, and the handler has run %i times', async (mishap, runs) => {
  const town = createTown();
  const handler = jest.spyOn(handlers, guide);
  planNext(town, { path: guide, ...mishap });
  expect(await ask(town, guide)).toBeUndefined();
  expect(handler).toHaveBeenCalledTimes(runs);
});

test('reads a query as the app wrote it', () => {
  const written = {
    userAccount: 'zhang=san+1&x@mail.cn',
    share: '50%',
    name: '',
    ids: [1, 2],
    list: [
      { id: 7, note: '少辣 & 多醋' },
      { id: 8, note: '' },
    ],
  };
  expect(readQuery(urlEncode(written))).toEqual({
    ...written,
    ids: '1,2',
    list: [
      { id: '7', note: '少辣 & 多醋' },
      { id: '8', note: '' },
    ],
  });
});

test('refuses what it cannot read', async () => {
  const town = createTown();
  expect(await ask(town, `${guide}?share=50%`)).toMatchObject({ state: 400 });
  for (const body of ['{"refreshToken":', '[]', 'null']) {
    expect(await ask(town, 'user/refreshToken', { method: 'POST', body })).toMatchObject({
      state: 400,
      message: '请求格式错误',
    });
  }
});

test('a code is good once, for five minutes, and for its own purpose', () => {
  const town = createTown();
  const send = () => {
    sendCode(town, account, 1);
    return codesOf(town, account)[0]!.code;
  };
  const code = send();
  expect(takeCode(town, account, 2, code)).toBe(false);
  expect(takeCode(town, account, 1, code)).toBe(true);
  expect(takeCode(town, account, 1, code)).toBe(false);
  const late = send();
  town.moveClock(5 * 60_000 + 1000);
  expect(takeCode(town, account, 1, late)).toBe(false);
});

test('a path with an id is answered and planned as its operation', async () => {
  const town = createTown();
  const headers = { authorization: signIn(town, findPerson(town, account)!).userToken };
  const path = 'user/address/delUserAddress/';
  const remove = async (id: string) =>
    (await ask(town, `${path}${id}`, { method: 'POST', headers, body: '""' })).state;
  planNext(town, { path: `${path}302`, state: 105 });
  planNext(town, { path, state: 500 });
  const states = [];
  for (const id of ['301', '%33%301', '302', '', '303/1', '%zz']) states.push(await remove(id));
  expect(states).toEqual([500, 200, 105, 404, 404, 400]);
});

test('an operation that may go unsigned still refuses a wrong signature', async () => {
  const town = createTown();
  const nearby = async (fields: object) =>
    (
      await ask(
        town,
        `station/nearbyServiceStation?${urlEncode({ latitude: 30, longitude: 120, ...fields })}`,
      )
    ).state;
  const forged = { ...getEncryption(), round: 'another' };
  expect([await nearby({}), await nearby(getEncryption()), await nearby(forged)]).toEqual([
    200, 200, 400,
  ]);
});

test('on a slow line every reply is late', async () => {
  const town = createTown();
  knock(town, 'POST lag', { milliseconds: 60 });
  const began = performance.now();
  await ask(town, guide);
  await ask(town, guide);
  expect(performance.now() - began).toBeGreaterThan(110);
});

test('a password reset ends the logins made before', async () => {
  const town = createTown();
  const { refreshToken } = signIn(town, findPerson(town, account)!);
  const post = async (path: string, fields: object) =>
    (
      await ask(town, path, {
        method: 'POST',
        body: JSON.stringify({ ...getEncryption(), ...fields }),
      })
    ).state;
  const verificationKey = makeKey(town, account, 3);
  expect(
    await post('user/resetPassword', {
      userAccount: account,
      userPassword: '654321',
      verificationKey,
    }),
  ).toBe(200);
  expect(await post('user/refreshToken', { refreshToken })).toBe(4);
});
