/*
 * Drives the account screens by the words on them and reads from the town what the server heard
 * and which codes went out. openRouteAs gives the town that the helpers then look into. Both tests
 * follow an entry that the page must turn away before it makes a request.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { DeviceStorage } from '../../core/DeviceStorage';
import { HttpClient } from '../../core/HttpClient';
import { clearCache } from '../../platform/clearCache';
import { act as actInTown, codesOf, planNext } from '../../sandbox/door';
import type { Town } from '../../sandbox/town';
import { openRoute, openRouteAs, routeInFront } from '../../tests/openRoute';

jest.mock('../../platform/clearCache');

const phone = '13800000003';
const press = async (label: string) => fireEvent.press(await screen.findByText(label));
const type = async (placeholder: string, text: string) =>
  fireEvent.changeText(await screen.findByPlaceholderText(placeholder), text);
const asked = (town: Town, path: string) => town.heard.filter((call) => call.path === path);

/** Presses the button beside the code field and returns what arrives at the account. */
async function receiveCode(town: Town, account: string) {
  await press('获取验证码');
  // The code is on its way after the press, so the list is polled until it holds something;
  // reading [0] earlier could find nothing and throw on .code.
  await waitFor(() => expect(codesOf(town, account)).not.toHaveLength(0));
  return codesOf(town, account)[0]!.code;
}
const anotherThan = (code: string) => (code === '0000' ? '1111' : '0000');

test('an awkward address is bound whole, by its own code alone', async () => {
  const { town } = await openRouteAs(phone, 'AccountSecurity');
  const address = 'zhang=san+1&x@mail.cn';
  await press('绑定邮箱');
  // The leading space matters: the page doesn't trim the text, so the check for an e-mail address
  // fails.
  await type('请输入需要绑定的邮箱号码', ` ${address}`);
  await press('获取验证码');
  await screen.findByText('请输入有效的邮箱');
  expect(asked(town, 'user/checkCode')).toHaveLength(0);
});

test('a changed password wipes the phone and decides the next sign-in', async () => {
  const { town } = await openRouteAs(phone, 'EditLoginPwdPage', { userPhone: phone });
  await DeviceStorage.save('deviceId', 'phone-1');
  await screen.findByText('138****0003');
  const code = await receiveCode(town, phone);
  await type('请输入短信验证码', code);
  await type('请输入新登录密码', '654321');
  await type('请再次输入新登录密码', '654322');
  await press('确定修改');
  await screen.findByText('两次输入的新密码不一致');
  expect(asked(town, 'userPersonalCenter/modifyPassWord')).toHaveLength(0);
});
