/*
 * Walks through the settings pages as a person would, by labels and placeholders, against a town
 * that plays the server. planNext arranges how the next request to a path goes: refused by a
 * state, delayed, dropped before it takes effect, or lost after it did. The tests then compare
 * what the screen says, which route is in front, and what the town heard or now holds. Each opens
 * its own route first, and the account it picks decides what is bound or set at the start.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef, open } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { clearCache } from '@/platform/clearCache';
import { settingsOf } from '@/sandbox/areas/accounts/settings';
import { findPerson } from '@/sandbox/books/people';
import { act as doInTown, codesOf, planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, leadsTo, opened, press, pressRefused, see, type } from '@/tests/person';

// The bare mock returns undefined, so a test that presses 清除缓存 has to give it a promise first.
jest.mock('@/platform/clearCache', () => ({ clearCache: jest.fn() }));

const phone = '13800000003';

/**
 * Needs a page whose address is already filled in. It waits for the countdown before it reads the
 * town's first code for that account.
 */
async function receiveCode(town: Town, account: string) {
  await press('获取验证码');
  await screen.findByText('60s');
  return codesOf(town, account)[0]!.code;
}

// The account decides which rows there are. The first has only a phone number, so 邮箱 leads to
// binding; the address-only one gets 手机 in that place. 13800000002 has its payment password in use
// already, so the row for changing it shows without touching the switch.
test.each([
  [
    phone,
    'SettingPage',
    [
      [/^账户与安全/, 'AccountSecurity'],
      [/^支付设置/, 'SetPayPage'],
      [/^消息通知设置/, 'SetMessagePage'],
      [/^帮助与客服/, 'HelpAndCustomerService'],
    ],
  ],
  [
    phone,
    'AccountSecurity',
    [
      [/^修改登录密码/, 'EditLoginPwdPage', { userPhone: phone }],
      [/^注销账号/, 'UnsubscribePage', { userPhone: phone }],
      [/^邮箱/, 'BindAccount', { source: 'phone' }],
    ],
  ],
  [
    'wu.siyuan@example.cn',
    'AccountSecurity',
    [
      [/^手机/, 'BindAccount', { source: 'email' }],
      [/^修改登录密码/, 'EditLoginPwdPage', { userPhone: 'wu.siyuan@example.cn' }],
    ],
  ],
  ['13800000002', 'SetPayPage', [[/^修改支付密码/, 'EditPayPwdPage']]],
] as const)('for %s the rows of %s lead to their own pages', async (account, from, rows) => {
  await openRouteAs(account, from);
  await leadsTo(rows);
});

test('an address is bound whole, by a code of its own', async () => {
  const address = 'zhang=san+1&x@mail.cn';
  const { town } = await openRouteAs(phone, 'AccountSecurity');
  fireEvent.press(await screen.findByText('绑定邮箱'));
  // With a space in front the address isn't valid, and the button for the code refuses it without
  // a request.
  await type('请输入需要绑定的邮箱号码', ` ${address}`);
  await press('获取验证码');
  await screen.findByText('请输入有效的邮箱');
  expect(asked(town, 'user/checkCode')).toHaveLength(0);

  await type('请输入需要绑定的邮箱号码', address);
  const code = await receiveCode(town, address);
  // Whatever the real code is, this one differs from it: 0000 is swapped for 1111.
  await type('请输入邮箱验证码', code === '0000' ? '1111' : '0000');
  await press('确定绑定');
  await screen.findByText('验证码错误或已失效');
  expect(routeInFront()).toBe('BindAccount');

  await type('请输入邮箱验证码', code);
  await press('确定绑定');
  // The end of the masked address still has 1&x, so the signs that mean something in a form body,
  // =, + and &, didn't cut it on the way.
  await screen.findByText('zha****1&x@mail.cn');
  expect(routeInFront()).toBe('AccountSecurity');
});

test('a phone is bound to an account that has only an address', async () => {
  const { town } = await openRouteAs('wu.siyuan@example.cn', 'BindAccount', { source: 'email' });
  await type('请输入需要绑定的手机号码', '1391234');
  await type('请输入手机验证码', '1234');
  await press('确定绑定');
  await screen.findByText('请输入有效的手机号码');
  await type('请输入需要绑定的手机号码', '13912345678');
  // Empties the code and leaves the number, which isn't typed again before the next code is asked
  // for.
  await press('清除');
  expect(screen.getByLabelText('手机验证码')).toHaveDisplayValue('');
  await type('请输入手机验证码', await receiveCode(town, '13912345678'));
  await press('确定绑定');
  await screen.findByText('绑定成功');
  expect(findPerson(town, '13912345678')?.email).toBe('wu.siyuan@example.cn');
});

test('a reply that comes after the user has left closes no other screen', async () => {
  const { town } = await openRouteAs(phone, 'SettingPage');
  act(() => open('BindAccount', { source: 'phone' }));
  await type('请输入需要绑定的邮箱号码', 'wang@mail.cn');
  await type('请输入邮箱验证码', await receiveCode(town, 'wang@mail.cn'));
  // The delay holds the reply back until two other pages have been opened. The toast still comes,
  // but back, which belongs to the page that was left, must not close SetMessagePage.
  planNext(town, { path: 'userPersonalCenter/bindPhone', delay: 100 });
  await press('确定绑定');
  act(() => open('SettingPage'));
  act(() => open('SetMessagePage'));
  await screen.findByText('绑定成功');
  expect(routeInFront()).toBe('SetMessagePage');
});

test('a changed password wipes the phone and decides the next sign-in', async () => {
  const { town } = await openRouteAs(phone, 'EditLoginPwdPage', { userPhone: phone });
  await DeviceStorage.save('deviceId', 'phone-1');
  await type('请输入短信验证码', await receiveCode(town, phone));
  await type('请输入新登录密码', '654321');
  await type('请再次输入新登录密码', '654322');
  await press('确定修改');
  await screen.findByText('两次输入的新密码不一致');
  expect(asked(town, 'userPersonalCenter/modifyPassWord')).toHaveLength(0);

  await type('请再次输入新登录密码', '654321');
  await press('确定修改');
  await waitFor(() => expect(routeInFront()).toBe('LoginPage'));
  // deviceId goes as well, unlike on a sign-out, which leaves it in place.
  await waitFor(async () => expect(await DeviceStorage.getAllKeys()).toEqual([]));
  const signIn = (userPassword: string) =>
    act(() => HttpClient.post('user/userLogin', { userAccount: phone, userPassword }));
  expect((await signIn('123456')).state).toBe(400);
  expect((await signIn('654321')).state).toBe(200);
});

test('the switch of the payment password never claims what the server refused', async () => {
  const { town } = await openRouteAs(phone, 'SetPayPage');
  planNext(town, { path: 'userPersonalCenter/setUsePassword', state: 400, message: '系统维护中' });
  const toggle = await screen.findByLabelText('密码使用状态');
  fireEvent(toggle, 'valueChange', true);
  // The switch moves before the reply, so this row is there for a moment; after the refusal it has
  // to be gone again.
  await screen.findByText('设置支付密码');
  await screen.findByText('系统维护中');
  await waitFor(() => expect(toggle.props.value).toBe(false));
  expect(screen.queryByText('设置支付密码')).toBeNull();
});

test('a payment password is set, and replaced once forgotten, also when no reply comes', async () => {
  const { town } = await openRouteAs(phone, 'SetPayPage');
  // One round on SetPayPwdPage: a repetition that differs, a refusal by the server, then a reply
  // that gets lost. Two rounds run, for the first password and for its replacement.
  const choose = async (fields: [string, string], payPassword: string) => {
    const checkCode = await receiveCode(town, phone);
    await type('请输入短信验证码', checkCode);
    await type(fields[0], payPassword);
    await type(fields[1], '000000');
    await press('确定');
    await screen.findByText('两次输入的密码不一致');
    await type(fields[1], payPassword);
    const path = 'userPersonalCenter/setOrResetPayPassword';
    // The first round's toast is still there in the second.
    const message = `验证码错误：${checkCode}`;
    planNext(town, { path, state: 400, message });
    await press('确定');
    await screen.findByText(message);
    expect(routeInFront()).toBe('SetPayPwdPage');
    // The server takes the password but its answer is lost. The page must find that out and close
    // all the same, and the last request heard shows state 200 with this password and code.
    planNext(town, { path, lose: true });
    await press('确定');
    await waitFor(() => expect(routeInFront()).toBe('SetPayPage'));
    expect(asked(town, path).at(-1)).toMatchObject({
      state: 200,
      params: { payPassword, checkCode },
    });
  };
  fireEvent(await screen.findByLabelText('密码使用状态'), 'valueChange', true);
  await press('设置支付密码');
  await choose(['请输入密码', '请再次输入密码'], '135790');
  await press('忘记支付密码');
  await choose(['请输入新支付密码', '请再次输入新支付密码'], '246810');
  await screen.findByText('支付密码设置成功');
});

test('a payment password is changed, and found changed where only the reply was lost', async () => {
  const { town } = await openRouteAs('13800000002', 'EditPayPwdPage');
  // The town's own record, read before and after the change goes through to see which password
  // holds.
  const settings = settingsOf(town, findPerson(town, '13800000002')!);
  const path = 'userPersonalCenter/updatePayPassword';
  await type('请输入原支付密码', '123456');
  await type('请输入新支付密码', '246810');
  await type('请再次输入新支付密码', '246811');
  await press('确定');
  await screen.findByText('两次输入的新密码不一致');
  await type('请再次输入新支付密码', '246810');
  await pressRefused('确定', town, path);
  // A dropped request changes nothing, so 123456 still holds; the lost one below does its work,
  // and only the answer is missing.
  planNext(town, { path, drop: true });
  await press('确定');
  await screen.findByText('网络连接错误，请稍后重试');
  expect(settings.payPassword).toBe('123456');
  // The look comes first.
  planNext(town, { path, state: 400 });
  planNext(town, { path, lose: true });
  await press('确定');
  await screen.findByText('支付密码修改成功');
  expect(routeInFront()).toBe(neutral);
  expect(settings.payPassword).toBe('246810');
});

test('messages: defaults where nothing loads, and a refused change goes back alone', async () => {
  const { town } = await openRouteAs(phone, neutral);
  planNext(town, { path: 'userPersonalCenter/getMessageSettings', drop: true });
  act(() => open('SetMessagePage'));
  const isOn = async (name: string) => (await screen.findByLabelText(name)).props.value;
  // With nothing loaded the page falls back on [0]: the first switch is off and the others are on.
  expect([await isOn('APP弹窗通知'), await isOn('订单信息')]).toEqual([false, true]);

  // 50 ms leave time to move a second switch before the first is refused. The later change has to
  // survive that: 订单信息 returns to on, 互动消息 stays off.
  const refusal = { state: 400, message: '系统维护中', delay: 50 };
  planNext(town, { path: 'userPersonalCenter/messageSettings', ...refusal });
  fireEvent(screen.getByLabelText('订单信息'), 'valueChange', false);
  expect(await isOn('订单信息')).toBe(false);
  fireEvent(screen.getByLabelText('互动消息'), 'valueChange', false);
  await screen.findByText('系统维护中');
  expect([await isOn('订单信息'), await isOn('互动消息')]).toEqual([true, false]);
  expect(asked(town, 'userPersonalCenter/messageSettings')[0]?.params).toMatchObject({
    isOpen: 0,
    messageCode: 2,
  });
});

test('whether an account may be cancelled', async () => {
  const { town } = await openRouteAs(phone, 'UnsubscribePage', { userPhone: phone });
  await press('《用户注销协议》');
  expect(await opened('UserAgreementPage')).toMatchObject({ title: '用户注销协议' });
  await act(async () => navigationRef.goBack());
  await press('下一步');
  await screen.findByText('请阅读并同意用户注销协议');
  fireEvent.press(await screen.findByText('我已阅读并同意'));
  planNext(town, { path: 'user/accountCancellationCheck', drop: true });
  await press('下一步');
  await screen.findByText('网络连接错误，请稍后重试');
  await waitFor(() => expect(routeInFront()).toBe('UnsubscribePage'));

  // A pending report is a reason the server gives against cancelling; the person isn't let through
  // to the page that asks for a code.
  doInTown(town, { do: 'reportAccount', account: phone });
  await press('下一步');
  await screen.findByText('近期账号有正在处理的举报行为，暂不能注销');
  expect(screen.queryByText('获取验证码')).toBeNull();
  await press('去处理');
  expect(routeInFront()).toBe('Main');
});

test('an account is cancelled once, however often the button is pressed', async () => {
  const { town } = await openRouteAs(phone, 'TestAccountPage', {
    title: '检测账号',
    userPhone: phone,
  });
  await screen.findByText('验证中心');
  await type('请输入短信验证码', await receiveCode(town, phone));
  await pressRefused('验证', town, 'user/checkCodeCheck');
  await press('验证');
  await leadsTo([['暂不注销', 'Main']]);
  // Keeps the first request open while the button is pressed again; just one may reach the server.
  planNext(town, { path: 'user/accountCancellation', delay: 100 });
  await press('确认注销');
  await press('确认注销');
  await screen.findByText('注销成功');
  expect(asked(town, 'user/accountCancellation')).toHaveLength(1);
  await waitFor(() => expect(routeInFront()).toBe('LoginPage'));
  await waitFor(async () => expect(await DeviceStorage.getAllKeys()).toEqual([]));
});

test('somebody with only an address closes the account, which is then free again', async () => {
  const address = 'wu.siyuan@example.cn';
  const { town } = await openRouteAs(address, 'AccountSecurity');
  await press(/^注销账号/);
  // The mask keeps the first three and last three characters before the @: wu.siyuan becomes
  // wu.****uan.
  await see('将wu.****uan@example.cn账号注销');
  fireEvent.press(screen.getByText('我已阅读并同意'));
  await press('下一步');
  await see(/^请输入wu\.\*{4}uan@example\.cn/);
  await type('请输入短信验证码', await receiveCode(town, address));
  await press('验证');
  await press('确认注销');
  await see('注销成功');
  expect(findPerson(town, address)).toBeUndefined();
});

// Each row names the request, the page that sends it and the path by which that page looks whether
// it worked: a sign-in with the new password, or the personal info of an account that should be
// gone.
test.each([
  [
    'userPersonalCenter/modifyPassWord',
    { route: 'EditLoginPwdPage', button: '确定修改', done: '修改成功,请重新登录' },
    'user/userLogin',
  ],
  [
    'user/accountCancellation',
    { route: 'TestAccountPage', button: '确认注销', done: '注销成功' },
    'userPersonalCenter/getPersonalInfo',
  ],
] as const)(
  '%s counts as done only where the server shows it',
  async (path, { route, button, done }, look) => {
    const { town } = await openRouteAs(phone, route, { title: '检测账号', userPhone: phone });
    await type('请输入短信验证码', await receiveCode(town, phone));
    if (route === 'TestAccountPage') await press('验证');
    else
      for (const field of ['请输入新登录密码', '请再次输入新登录密码']) await type(field, '654321');
    await pressRefused(button, town, path);
    planNext(town, { path, drop: true });
    // With the request and the look both dropped nothing is known, so the page may not claim
    // success.
    planNext(town, { path: look, drop: true });
    await press(button);
    await screen.findByText('网络连接错误，请稍后重试');
    expect(screen.queryByText(done)).toBeNull();
    planNext(town, { path, lose: true });
    await press(button);
    await screen.findByText(done);
    // One refused, one dropped and one lost make three: the look goes to another path, and nothing
    // was sent twice on its own.
    expect(asked(town, path)).toHaveLength(3);
    await waitFor(() => expect(routeInFront()).toBe('LoginPage'));
  },
);

test('signing out forgets the login and nothing else', async () => {
  await openRouteAs(phone, 'SettingPage');
  await DeviceStorage.save('deviceId', 'phone-1');
  await press('退出登录');
  expect(routeInFront()).toBe('LoginPage');
  await waitFor(async () => expect(await DeviceStorage.getAllKeys()).toEqual(['deviceId']));
});

test('the cache is said to be cleared only when it was', async () => {
  await openRouteAs(phone, 'SettingPage');
  // The first press meets a failure and the second a success, so each toast is tied to its own
  // outcome.
  jest.mocked(clearCache).mockRejectedValueOnce(new Error()).mockResolvedValueOnce();
  await press('清除缓存');
  await screen.findByText('请稍后重试');
  await press('清除缓存');
  await screen.findByText('清除成功');
});
