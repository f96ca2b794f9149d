/*
 * Drives the login pages against the sandbox server, from the slide on the login page to the token
 * in storage. The tests type and press as a person would, then look at the route in front, the
 * text shown, the requests that reached the server or the stored values. `planNext` makes the next
 * request to a path go wrong in a chosen way, which sets lost replies apart from refusals. WeChat,
 * the phone call and the push registration are mocked, and long waits are stepped through with
 * `pass` on a fake clock.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef, push } from '@/core/navigation';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { callPhone } from '@/platform/callPhone';
import { weChat } from '@/platform/wechat';
import { findPerson, makeKey } from '@/sandbox/books/people';
import { act as actInTown, codesOf, planNext } from '@/sandbox/server/door';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, dragKnob, pass, press, pressRefused, type } from '@/tests/person';

jest.mock('@/platform/callPhone');
// Only `registerPush` is replaced, by a fixed id that a later test finds stored as `deviceId`; the
// rest of the module stays real.
jest.mock('@/platform/push', () => ({
  ...jest.requireActual<object>('@/platform/push'),
  registerPush: async () => 'new-phone',
}));
// Jest lifts this call above the imports, so the factory makes its mocks inside itself and
// `authorise` is taken from the mocked module afterwards. `authorise` has no answer of its own, so
// a test that needs one sets it before pressing.
jest.mock('@/platform/wechat', () => ({
  weChat: { registerApp: jest.fn(), isInstalled: async () => true, authorise: jest.fn() },
}));
const authorise = jest.mocked(weChat.authorise);

const account = '13800000001';

// With `advanceTimers` the fake clock also moves along with real time, so short timers run out
// without being stepped one by one.
beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

/**
 * Agrees to the terms before the drag and returns straight after it, leaving each test to wait for
 * the outcome it expects.
 */
async function slideAs(name: string) {
  const opened = await openRouteAs(undefined, 'LoginPage');
  await type('账号', name);
  fireEvent.press(screen.getByLabelText('已阅读并同意平台协议'));
  await act(async () => dragKnob());
  return opened;
}

test('who reads an agreement meanwhile is led on after coming back', async () => {
  await slideAs(account);
  await screen.findByText('您已注册Tavimo\n请登录');
  await press('《Tavimo平台协议》');
  // Long enough for the page to have led on by itself, which must not happen while the agreement
  // is in front.
  await pass(4000);
  expect(routeInFront()).toBe('UserAgreementPage');
  fireEvent.press(screen.getByLabelText('返回'));
  await waitFor(() => expect(routeInFront()).toBe('PhonePasswordLoginPage'));
  await press('返回');
  await pass(4000);
  // The lead is spent after one use: waiting as long again on the login page leads nowhere.
  expect(routeInFront()).toBe('LoginPage');
});

test('signing in by WeChat calls that off', async () => {
  await slideAs('13800000002');
  await screen.findByText('您已注册Tavimo\n请登录');
  // Echoes the state it was given, because `signInWithWeChat` takes a code only from an answer
  // that carries the state of its own request.
  authorise.mockImplementation(async (_scope, state) => ({ code: 'wx-friend.1', state }));
  fireEvent.press(screen.getByLabelText('微信登录'));
  await waitFor(() => expect(routeInFront()).toBe('Main'));
  // The lead begun by the slide would fall due in this time, and must not pull the person away
  // from the main page.
  await pass(4000);
  expect(routeInFront()).toBe('Main');
  // Nothing of who was here before lies under the tabs.
  expect(navigationRef.canGoBack()).toBe(false);
  expect(await DeviceStorage.get('token')).toMatchObject({ userId: '10001' });
});

test('an answer of WeChat that nobody asked for signs nobody in', async () => {
  const { town } = await slideAs('nobody');
  await screen.findByText('请输入正确的手机号码或邮箱地址格式');
  // 'another' can't equal a state made of 32 hex digits, so the code beside it is dropped and no
  // `wx/wxLogin` is posted.
  authorise.mockResolvedValue({ code: 'wx-friend.1', state: 'another' });
  fireEvent.press(screen.getByLabelText('微信登录'));
  await screen.findByText('登录授权发生错误');
  expect(asked(town, 'wx/wxLogin')).toHaveLength(0);
  const [first, second] = authorise.mock.calls.map(([, state]) => state);
  expect(first).not.toBe(second);
});

test('a build without WeChat’s module doesn’t ask to install WeChat', async () => {
  // Takes the real module from beside the mock. Its `isInstalled` throws `NotInBuild` here, and
  // the message of that error is shown in place of the advice to install WeChat.
  const bare = jest.requireActual<{ weChat: typeof weChat }>('@/platform/wechat').weChat;
  jest.spyOn(weChat, 'isInstalled').mockImplementation(bare.isInstalled);
  await slideAs('nobody');
  fireEvent.press(screen.getByLabelText('微信登录'));
  await screen.findByText('当前版本不支持微信');
});

test('a frozen account is shown the way to customer service', async () => {
  const { town } = await openRouteAs(undefined, 'LoginPage');
  actInTown(town, { do: 'freezeAccount', account });
  await type('账号', account);
  fireEvent.press(screen.getByLabelText('已阅读并同意平台协议'));
  dragKnob();
  await press('联系客服');
  expect(callPhone).toHaveBeenCalledWith('4008001234');
  // The bar shows its first label again, so a refused account doesn't leave it standing as
  // verified.
  expect(screen.getByText('向右滑动完成验证')).toBeTruthy();
  // The notice after a slide goes away within this wait; the one after WeChat is given the same
  // wait below and has to outlast it.
  await pass(3500);
  expect(screen.queryByText('联系客服')).toBeNull();
  // Through WeChat the notice stays until it is closed.
  authorise.mockImplementation(async (_scope, state) => ({ code: 'wx-friend.1', state }));
  await press('微信登录');
  await screen.findByText('联系客服');
  await pass(3500);
  expect(screen.getByText('联系客服')).toBeTruthy();
});

test('a wrong password stays to be mended, the right one replaces the stored login whole', async () => {
  // Starts signed in as a different account from the one that logs in, so anything left over from
  // the earlier login would show.
  await openRouteAs('13800000003', 'PhonePasswordLoginPage', { userAccount: account });
  // `vip` is the telltale: a merge of old and new would keep it, and the `toEqual` below allows no
  // such extra key.
  await DeviceStorage.save('userInfo', { userNickName: 'old', vip: true });
  await type('密码', '654321');
  await press('登录');
  await screen.findByText('密码错误，请重新输入');
  // Six stars mean that the refused password is still in the boxes, and still hidden.
  expect(screen.getAllByText('*')).toHaveLength(6);
  await press('显示密码');
  expect(screen.queryByText('*')).toBeNull();
  await press('隐藏密码');
  expect(screen.getAllByText('*')).toHaveLength(6);
  await pass(3001);
  await type('密码', '123456');
  await press('登录');
  await waitFor(() => expect(routeInFront()).toBe('Main'));
  const person = { userId: '10001', userNickName: '林小雨' };
  expect(await DeviceStorage.get('userInfo')).toEqual({
    ...person,
    userAvatarUrl: expect.stringContaining('avatar'),
  });
  expect(await DeviceStorage.get('token')).toMatchObject({ userId: '10001' });
  await waitFor(async () => expect(await DeviceStorage.get('deviceId')).toBe('new-phone'));
});

test('someone new proves the account, chooses a password and is in', async () => {
  // Full of characters with a meaning of their own in queries and form bodies; the checks of the
  // params below show that they reach the server unchanged.
  const userAccount = 'zhang=san+1&x@mail.cn';
  const { town } = await slideAs(userAccount);
  await pass(4000);
  await screen.findByText(`已发送随机验证码至${userAccount}`);
  const checkCode = codesOf(town, userAccount)[0]!.code;
  // Makes sure that the first try is wrong: '0000', or '1111' in the case that the real code is
  // '0000'.
  await type('验证码', checkCode === '0000' ? '1111' : '0000');
  await screen.findByText('验证码错误或已失效');
  await type('验证码', checkCode);
  await type('密码', '246810');
  await pressRefused('确定', town, 'user/userRegister');
  await press('确定');
  await waitFor(() => expect(routeInFront()).toBe('Main'));
  // The last check is the one to look at, since the wrong code was sent to the same path before
  // it.
  expect(asked(town, 'user/checkCodeCheck').at(-1)!.params).toEqual({
    userAccount,
    checkCode,
    businessType: 0,
  });
  expect(asked(town, 'user/userRegister')[0]!.params).toMatchObject({
    userAccount,
    userPassword: '246810',
    verificationKey: town.keys[0]!.key,
  });
  const { userId } = findPerson(town, userAccount)!;
  expect(await DeviceStorage.get('token')).toMatchObject({ userId });
});

test('someone whose registration got no reply is led to the login', async () => {
  const userAccount = 'new@mail.cn';
  const title = '注册账号';
  const { town } = await openRouteAs(undefined, neutral);
  // Makes the key directly in the sandbox, for business 0 as in a registration, so the test can
  // begin at the password page without a code.
  const verificationKey = makeKey(town, userAccount, 0);
  await act(async () => push('PhoneSetPasswordPage', { userAccount, title, verificationKey }));
  await type('密码', '246810');
  // A dropped request fails with the network message and can be tried again. A lost one is carried
  // out though its reply never arrives: `isDone` finds the new password in place, and as no login
  // came along the person ends at the login page.
  planNext(town, { path: 'user/userRegister', drop: true });
  await press('确定');
  await screen.findByText('网络连接错误，请稍后重试');
  planNext(town, { path: 'user/userRegister', lose: true });
  await press('确定');
  await screen.findByText('注册成功\n请登录');
  expect(routeInFront()).toBe('LoginPage');
});

test('who was bound to WeChat without an answer is led to sign in by it', async () => {
  const { town } = await openRouteAs(undefined, 'LoginPage');
  authorise.mockImplementation(async (_scope, state) => ({ code: 'wx-visitor.1', state }));
  fireEvent.press(screen.getByLabelText('已阅读并同意平台协议'));
  await press('微信登录');
  await press('获取验证码');
  await screen.findByText('请输入手机号码或邮箱');
  await type('账号', account);
  await press('获取验证码');
  await waitFor(() => expect(codesOf(town, account)).toHaveLength(1));
  await type('验证码', codesOf(town, account)[0]!.code);
  // The server binds the account but the reply is lost, which gives state 0. The second press is
  // refused because the binding exists, and the page reads that refusal as a sign of success.
  planNext(town, { path: 'wx/wxRegister', lose: true });
  await press('完成绑定');
  await screen.findByText('网络连接错误，请稍后重试');
  await press('完成绑定');
  await screen.findByText('账号可能已绑定\n请使用微信登录');
  expect(routeInFront()).toBe('LoginPage');
  await press('微信登录');
  await waitFor(() => expect(routeInFront()).toBe('Main'));
  expect(await DeviceStorage.get('token')).toMatchObject({ userId: '10001' });
});

test('a forgotten password is replaced, and the new one signs in', async () => {
  const { town } = await openRouteAs(undefined, 'PhonePasswordLoginPage', { userAccount: account });
  await press('忘记密码');
  await screen.findByText(`已发送随机验证码至${account}`);
  const checkCode = codesOf(town, account)[0]!.code;
  await type('验证码', checkCode);
  await screen.findByText('重置密码');
  await type('密码', '135790');
  // A plain refusal comes first and must leave the person on the page. The lost reply after it
  // counts as success, because the new password is found to be in force.
  planNext(town, { path: 'user/resetPassword', state: 400, message: '验证已失效' });
  await press('确定');
  await screen.findByText('验证已失效');
  expect(routeInFront()).toBe('PhoneSetPasswordPage');
  planNext(town, { path: 'user/resetPassword', lose: true });
  await press('确定');
  await screen.findByText('重置成功\n重新登录');
  // Business 3 marks a forgotten password, where the registration test above expects 0.
  expect(asked(town, 'user/checkCodeCheck')[0]!.params).toEqual({
    userAccount: account,
    checkCode,
    businessType: 3,
  });
  expect(asked(town, 'user/resetPassword')[0]!.params).toMatchObject({
    userAccount: account,
    userPassword: '135790',
    verificationKey: town.keys[0]!.key,
  });
  await waitFor(() => expect(routeInFront()).toBe('PhonePasswordLoginPage'));
  await type('密码', '135790');
  await press('登录');
  await waitFor(() => expect(routeInFront()).toBe('Main'));
});

test('the countdown rests while the password is shown, and an old code is refused', async () => {
  const { town } = await openRouteAs(undefined, 'PhonePasswordLoginPage', { userAccount: account });
  await press('验证码登录');
  await screen.findByText(`已发送随机验证码至${account}`);
  await pass(18_000);
  // Kept for comparison: after ten seconds in password mode the button must show the very same
  // number of seconds.
  const shown = screen.getByText(/^重新发送/).props.children;
  await type('验证码', '12');
  await press('密码登录');
  expect(screen.getByLabelText('密码')).toHaveDisplayValue('');
  await pass(10_000);
  await press('验证码登录');
  expect(screen.getByText(/^重新发送/).props.children).toBe(shown);
  // Coming back to code mode asks for a second code by itself; the paused number had to be
  // compared before that sending starts the countdown over.
  await waitFor(() => expect(codesOf(town, account)).toHaveLength(2));

  // One millisecond more than five minutes, after which the server refuses the code as out of
  // date.
  town.moveClock(5 * 60_000 + 1);
  const [old] = codesOf(town, account);
  // Types the same code twice with the boxes emptied in between, to show that a refused code is
  // sent again when it is completed again.
  for (const times of [1, 2]) {
    await type('验证码', '');
    await type('验证码', old!.code);
    await waitFor(() => expect(asked(town, 'user/userLogin')).toHaveLength(times));
    await screen.findByText('验证码错误或已失效');
  }
  await pass(45_000);
  await press('重发验证码');
  await waitFor(() => expect(codesOf(town, account)).toHaveLength(3));
  await screen.findByText('重新发送（60s）');
  // The first entry is the newest code, sent after the clock was moved, so it is accepted where
  // the old one was not.
  await type('验证码', codesOf(town, account)[0]!.code);
  await waitFor(() => expect(routeInFront()).toBe('Main'));
});
