/*
 * Runs the whole app from its root against a sandbox town that answers in place of the server, and
 * checks what the user meets first: the tabs, the guide with its question for consent, or the
 * login. Each test sets up the stored login and the town's next answers before `start`, because
 * the root looks for a known user as soon as it is provided. Timers are faked, so time moves on
 * only through `pass`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import * as safeArea from 'react-native-safe-area-context';
import { WebView } from 'react-native-webview';

import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { leaveApp } from '@/platform/leaveApp';
import { hideSplash } from '@/platform/splash';
import { planNext } from '@/sandbox/server/door';
import { townFetch } from '@/sandbox/server/townFetch';
import { createTown, type Town } from '@/sandbox/town';
import { routeInFront, signInAs } from '@/tests/openRoute';
import { provideRoot } from './AppRoot';

jest.mock('@/platform/leaveApp');
jest.mock('@/platform/splash');

let town: Town;

beforeEach(() => {
  town = createTown();
  // The app's requests go through the global `fetch`, so it has to be bound to this test's own
  // town.
  global.fetch = townFetch(town);
  // Calls from an earlier test would otherwise satisfy the check that the splash was hidden.
  jest.mocked(hideSplash).mockClear();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * The async form lets promises settle between timers, so replies and the state they set are in
 * place afterwards.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

async function start() {
  const Root = provideRoot();
  render(<Root />);
  await pass(50);
}

test('a stored login is renewed and lands on the tabs', async () => {
  await signInAs(town, '13800000001');
  const before = await DeviceStorage.get<{ refreshToken: string }>('token');
  await start();
  expect(routeInFront()).toBe('Main');
  const after = await DeviceStorage.get<{ refreshToken: string }>('token');
  // A changed refresh token shows that the renewal was made and its reply stored, not that the old
  // login was taken as it stood.
  expect(after?.refreshToken).not.toBe(before?.refreshToken);
});

// The last column counts the requests: a refusal with state 4 is final, while anything else is
// tried once more.
test.each([
  ['refused', [{ state: 4 }], 1],
  ['answered with something else twice', [{ state: 500 }, { state: 400 }], 2],
  ['lost twice', [{ drop: true }, { drop: true }], 2],
  ['not answered in time', [{ delay: 60_000 }, { delay: 60_000 }], 2],
])('a renewal that is %s leads to the login', async (_how, answers, tries) => {
  await signInAs(town, '13800000001');
  const stored = await DeviceStorage.get<{ userToken: string }>('token');
  for (const answer of answers) planNext(town, { path: 'user/refreshToken', ...answer });
  await start();
  // Long enough for both tries to be given up, although their answers would take 60 seconds each.
  await pass(10_000);
  expect(routeInFront()).toBe('LoginPage');
  expect(town.heard.filter(({ path }) => path === 'user/refreshToken')).toHaveLength(tries);
  expect(await DeviceStorage.get('token')).toMatchObject({ userToken: stored?.userToken });
});

test('someone new is asked for consent before the guide gives way to the login', async () => {
  await signInAs(town, undefined);
  await DeviceStorage.save('token', { reqSign: '' });
  await start();
  // Eight seconds outlast the countdown from 5, which then stands at 0 and waits for consent. They
  // pass one by one so that React can draw between ticks, as each tick counts on from the number
  // last drawn.
  for (let second = 0; second < 8; second++) await pass(1000);
  expect(screen.getByText('跳过 0')).toBeTruthy();
  fireEvent.press(screen.getByText('同意'));
  expect(screen.queryByText('温馨提示')).toBeNull();
  // The next tick finds the count at 0 and the consent given, and ends the guide.
  await pass(1000);
  expect(routeInFront()).toBe('LoginPage');
});

test('a login that has outlived an uninstall counts as none', async () => {
  await signInAs(town, '13800000001');
  await DeviceStorage.delete('userInfo');
  await start();
  expect(screen.getByText('温馨提示')).toBeTruthy();
  // The left-over token must not be sent with a request, and its refresh token must be gone from
  // storage.
  expect(town.heard.filter(({ headers }) => headers.authorization)).toEqual([]);
  expect(await DeviceStorage.get('token')).not.toHaveProperty('refreshToken');
});

test('both agreements can be read before they are refused, which leaves the app', async () => {
  await signInAs(town, undefined);
  await start();
  // The same request as the dialog makes, so the names and addresses below are the town's own.
  const { data } = await HttpClient.get('fs/getUserAgreement', { agreementType: 0 });
  for (const { agreementName, agreementUrl } of data!.getUserAgreementBoArrayList!) {
    fireEvent.press(screen.getByText(`《${agreementName}》`));
    // Outlasts the 250 ms that the sheet takes to slide.
    await pass(500);
    expect(screen.getByText(agreementName)).toBeTruthy();
    expect(screen.UNSAFE_getByType(WebView).props.source.uri).toBe(agreementUrl);
    fireEvent.press(screen.getByLabelText('关闭'));
    await pass(500);
  }
  fireEvent.press(screen.getByText('不同意并退出'));
  expect(leaveApp).toHaveBeenCalled();
});

test.each([
  ['slow', { delay: 4000 }],
  ['lost', { drop: true }],
  ['missing', { bare: true }],
])('consent is asked for at once though the guide pictures are %s', async (_how, answer) => {
  await signInAs(town, undefined);
  planNext(town, { path: 'guidePicture/getGuidePicture', ...answer });
  await start();
  expect(hideSplash).toHaveBeenCalled();
  fireEvent.press(screen.getByText('同意'));
  // Leaves room for the slow case: 4 seconds for the pictures, five ticks down to 0 and a sixth
  // that ends the guide.
  for (let second = 0; second < 12; second++) await pass(1000);
  expect(routeInFront()).toBe('LoginPage');
});

test('the app stands below a status bar that the phone tells of late', async () => {
  const insets = jest.spyOn(safeArea, 'useSafeAreaInsets');
  insets.mockReturnValue({ top: 24, left: 0, right: 0, bottom: 0 });
  await signInAs(town, undefined);
  await start();
  expect(screen.root).toHaveStyle({ height: 24 });
});
