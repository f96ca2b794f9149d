/*
 * Runs the top-up pages against the sandbox town, pressing what a user would press and then
 * checking both the screen and the sandbox's books. The tests cover unpaid orders, whose wallet
 * pays, the payment password and a station the user has no rights to.
 */
import { act, screen, waitFor } from '@testing-library/react-native';

import { open } from '@/core/navigation';
import { settingsOf } from '@/sandbox/areas/accounts/settings';
import { balanceOf } from '@/sandbox/books/money';
import { personOf } from '@/sandbox/books/people';
import { findStation } from '@/sandbox/books/places/stations';
import { ids } from '@/sandbox/books/residents';
import { monthOf } from '@/sandbox/books/time';
import { act as tell } from '@/sandbox/server/door';
import { openRouteAs, routeInFront } from '@/tests/openRoute';
import { gone, press, pressRefused, see, sent, type } from '@/tests/person';

const params = { serviceStationId: '7007' };

test('only a paid package reaches the balance and the records', async () => {
  const { town } = await openRouteAs('13800000009', 'SmsUpPage', params);
  tell(town, { do: 'creditWallet', account: '13800000009', amount: '24' });
  await press('确认充值');
  await see('请选择套餐！');
  const order = async (offer: string) => {
    await press(offer);
    await press('确认充值');
    await waitFor(() => expect(routeInFront()).toBe('CheckstandPage'));
  };
  // Two orders are created but only the second is paid. The package of 100 must therefore leave no
  // trace, while the one of 500 must show up in the balance and in the records.
  await order('100条');
  // Opens the top-up page again from the checkout, which leaves the first order unpaid.
  await act(async () => open('SmsUpPage', params));
  await order('500条');
  // Still 0 after two orders, which shows that creating an order doesn't credit the messages.
  expect(findStation(town, '7007').smsBalance).toBe(0);
  await press(/^余额/);
  await press(/^确认支付/);
  await waitFor(() => expect(routeInFront()).toBe('PaySuccessPage'));
  await press('返回');
  await see('500');
  await act(async () => open('UpCecordsPage', params));
  // The same 24 that was credited at the start: the price of the paid package alone, without the
  // unpaid one.
  await see('支出 ￥ 24.00');
  await see('短信500条');
  expect(screen.queryByText('短信100条')).toBeNull();
  // One spending line for each section, this month's and last month's. Once a month has been
  // picked below, a single section is left.
  expect(screen.getAllByText(/^支出/)).toHaveLength(2);
  // Confirming the picker without turning it picks the current month. The title then changes from
  // "this month" to the month's number, which is why the old title has to disappear.
  await press('本月');
  await press('确定');
  await gone('本月');
  expect(screen.getAllByText(/^支出/)).toHaveLength(1);
  expect(await sent(town, 'station/shortMessageInfoDetail')).toMatchObject({
    assignTime: monthOf(town.now()),
  });
});

test("a clerk pays a package from the keeper's wallet", async () => {
  const { town } = await openRouteAs('13800000008', 'SmsUpPage', { serviceStationId: '7006' });
  // A function and not a constant, so the same three figures can be read before the payment and
  // again while waiting for it.
  const held = () => [
    findStation(town, '7006').smsBalance,
    balanceOf(town, ids.keeper),
    balanceOf(town, ids.clerk),
  ];
  // The zeros give the sums below plain numbers to work with. `clerks` is only compared, so it
  // needs none.
  const [messages = 0, keepers = 0, clerks] = held();
  await press('100条');
  // The package isn't tapped again after the refusal, so the second press also proves that the
  // choice outlives a failed order.
  await pressRefused('确认充值', town, 'order/create/serviceStationMessageOrderCreateInfo');
  await press('确认充值');
  await press(/^余额/);
  await press(/^确认支付|^立即支付/);
  // The keeper's balance falls by 500 and the clerk's stays as it was, although the clerk is the
  // one signed in.
  await waitFor(() => expect(held()).toEqual([messages + 100, keepers - 500, clerks]));
});

test("a clerk is asked for the keeper's password before any is called wrong", async () => {
  const { town } = await openRouteAs('13800000008', 'SmsUpPage', { serviceStationId: '7006' });
  const keepers = settingsOf(town, personOf(town, ids.keeper));
  // Set on the keeper's settings while the clerk is signed in, so the prompt has to follow the
  // owner of the wallet and not the user.
  Object.assign(keepers, { payPassword: '246810', usesPayPassword: true });
  for (const step of ['100条', '确认充值', /^余额/, /^确认支付/]) await press(step);
  await see('请输入支付密码');
  // Checked before anything is typed: a user who hasn't been asked yet must not read that the
  // password is wrong. `queryByText` is used because it returns null where `getByText` would
  // throw.
  expect(screen.queryByText(/支付密码错误/)).toBeNull();
  await type('密码', '246810');
  await waitFor(() => expect(routeInFront()).toBe('PaySuccessPage'));
});

test("another station's balance is refused", async () => {
  await openRouteAs('13800000004', 'SmsUpPage', params);
  await see('无权操作该服务站');
});
