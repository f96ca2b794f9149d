/*
 * Drives the checkstand as a person would, by pressing, typing and reading the screen, against a
 * sandbox town that keeps accounts, payables and a log of requests. Most tests start with
 * openCheckstand, which opens a payable of 12.50 and returns a measure of what the payer has spent
 * since. Planned replies (late, dropped or lost) are set up just before the step that should meet
 * them. The checks then compare what is shown with what was sent and what was charged.
 */
import { act, screen, waitFor } from '@testing-library/react-native';

import { navigationRef, open, push } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { PayAction } from '@/platform/PayAction';
import { weChat } from '@/platform/wechat';
import { settingsOf } from '@/sandbox/areas/accounts/settings';
import { balanceOf, channels } from '@/sandbox/books/money';
import type { OrderPrefix } from '@/sandbox/books/numbers';
import { definePayable, openPayable } from '@/sandbox/books/payables';
import { personOfAccount } from '@/sandbox/books/people';
import { act as offTheApp, planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, gone, leadsTo, opened, pass, press, see, type } from '@/tests/person';

/**
 * The number starts with 99, the prefix registered below, so paying it runs a handler that does
 * nothing.
 */
const orderNum = '990001';
const withPassword = '13800000002';
definePayable('99' as OrderPrefix, { paid: () => undefined });

type Options = { account?: string; source?: 'orderList'; before?: (town: Town) => void };

/**
 * Opens the payable first, then the page, and returns once the price is on screen; the page's
 * first load is then over.
 */
async function openCheckstand({ account = '13800000001', source, before }: Options = {}) {
  const { town } = await openRouteAs(account, neutral);
  const payerId = personOfAccount(town, account).userId;
  openPayable(town, {
    orderNum,
    payerId,
    cents: 1250,
    channel: channels.mall,
    description: '测试',
  });
  // Runs before the page is pushed, so replies planned here meet the page's very first requests.
  before?.(town);
  const refresh = jest.fn();
  act(() => push('CheckstandPage', { orderNum, source, refresh }));
  await see('￥12.50');
  // The balance before any payment; spent() gives the drop since then in cents, 1250 after one
  // full payment.
  const balance = balanceOf(town, payerId);
  return { town, refresh, spent: () => balance - balanceOf(town, payerId) };
}

/**
 * The button's label carries the amount, so this helper works only while 12.50 is the price shown.
 */
async function payBy(method: string) {
  await press(method);
  await press('确认支付 12.50元');
}

const succeeded = () => waitFor(() => expect(routeInFront()).toBe('PaySuccessPage'));

// Spies and fake timers would otherwise leak into the next test.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('a payment is sent once, and leaving its success closes the checkstand and reloads once', async () => {
  const { town, refresh, spent } = await openCheckstand({ source: 'orderList' });
  await press('确认支付 12.50元');
  await see('请选择一种支付方式支付');
  // The 200 ms delay keeps the first request under way while the button is pressed a second time.
  planNext(town, { path: 'pay/prePay', delay: 200 });
  await payBy('余额');
  await press('确认支付 12.50元');
  await succeeded();
  // Two presses, yet one request and a single charge of 1250 cents.
  expect([asked(town, 'pay/prePay').length, spent()]).toEqual([1, 1250]);
  // The reload waits until the success page has been left.
  expect(refresh).not.toHaveBeenCalled();

  await press('返回');
  await waitFor(() => expect(routeInFront()).toBe(neutral));
  expect(refresh).toHaveBeenCalledTimes(1);
});

test('nothing is paid before the server has named the amount', async () => {
  await openCheckstand();
  const unpriced = JSON.stringify({ state: 200, data: { orderRealPayAmountStr: null } });
  // The reply has state 200 but no amount, and must still count as a failed load. The mock serves
  // one fetch only, so the retry below gets the sandbox's real answer.
  jest.spyOn(global, 'fetch').mockResolvedValueOnce(new Response(unpriced));
  act(() => open('CheckstandPage', { orderNum }));
  await see('加载失败，请检查网络');
  expect(screen.queryByText(/^确认支付/)).toBeNull();
  await press('重试');
  await see('确认支付 12.50元');
});

// Coming from the order list, leaving unpaid reloads nothing; without a source it reloads once.
test.each([
  ['orderList', 0],
  [undefined, 1],
] as const)('leaving unpaid from %s reloads %i times', async (source, times) => {
  const { refresh } = await openCheckstand({ source });
  // The first way back ends in staying, the second in leaving, so a reload triggered by the mere
  // question would show up in the count.
  await press('返回');
  await press('继续支付');
  expect(routeInFront()).toBe('CheckstandPage');
  await press('返回');
  await press('确认离开');
  await waitFor(() => expect(routeInFront()).toBe(neutral));
  expect(refresh).toHaveBeenCalledTimes(times);
});

test('a checkstand is returned to for its own number alone, and then asks anew', async () => {
  const { town, refresh } = await openCheckstand();
  const other = { ...town.payables.get(orderNum)!, orderNum: '990002', cents: 3000 };
  openPayable(town, other);
  // Another number gets a checkstand of its own on top; the first stays mounted beneath it, which
  // is why its price is found only among hidden elements.
  act(() => open('CheckstandPage', { orderNum: other.orderNum }));
  await see('确认支付 30.00元');
  expect(screen.getByText('订单编号：990002')).toBeOnTheScreen();
  expect(screen.getByText('￥12.50', { includeHiddenElements: true })).toBeTruthy();

  // The due amount changes while the first checkstand is covered. Returning to it must show 11.00,
  // not the 12.50 it loaded before, and the one for 30.00 must be gone even from the hidden
  // elements.
  town.payables.get(orderNum)!.cents = 1100;
  act(() => open('CheckstandPage', { orderNum, refresh }));
  await see('确认支付 11.00元');
  expect(screen.queryByText('￥30.00', { includeHiddenElements: true })).toBeNull();
});

test('an amount that has changed is shown, and the password asked again, before it is paid', async () => {
  const { town, spent } = await openCheckstand({ account: withPassword });
  // The page still shows 12.50 while the town now wants 20.00, so the first attempt is refused.
  town.payables.get(orderNum)!.cents = 2000;
  await payBy('余额');
  await type('密码', '123456');
  await see('订单金额已变化，请确认后再支付');
  await press('确认支付 20.00元');
  await see('请输入支付密码');
  // The first password paid nothing, and it isn't reused: the sheet asks again for the new amount.
  expect(spent()).toBe(0);
  await type('密码', '123456');
  await succeeded();
  expect(spent()).toBe(2000);
});

/**
 * Makes a change on the server while another page is in front, then goes back, so that the
 * checkstand has a reason to ask for its amount again.
 */
async function comeBackFromAChange() {
  await act(async () => push('SetPayPwdPage', { source: 'edit' }));
  await act(async () => {
    await HttpClient.post('userPersonalCenter/messageSettings', { isOpen: 0, messageCode: 2 });
    navigationRef.goBack();
  });
}

test.each([
  ['after a refused payment', () => payBy('余额')],
  ['after a change elsewhere', comeBackFromAChange],
])('%s the old amount is gone, though the new one’s reply is lost', async (_, askAnew) => {
  const { town } = await openCheckstand();
  town.payables.get(orderNum)!.cents = 2000;
  // Planned after the page has loaded, so it hits the renewed request for the amount and not the
  // first one.
  planNext(town, { path: 'pay/cashierInit', lose: true });
  await askAnew();
  // With the new amount unknown, the pay button has to vanish; keeping it would offer the old
  // 12.50.
  await see('重试');
  expect(screen.queryByText(/^确认支付/)).toBeNull();
  await press('重试');
  await see('确认支付 20.00元');
});

test('a payment runs until Alipay has answered', async () => {
  const { town } = await openCheckstand();
  // Replaced by the promise's reject function once Alipay is called, which lets the test choose
  // the moment of the answer.
  let answer = () => {};
  const alipay = jest
    .spyOn(PayAction, 'pay')
    .mockImplementation(() => new Promise((_, reject) => (answer = reject)));
  await payBy('支付宝');
  await waitFor(() => expect(alipay).toHaveBeenCalled());
  // Alipay hasn't answered yet, so this second attempt must send nothing; the single prePay
  // counted at the end is Alipay's.
  await payBy('余额');
  await act(async () => answer());
  await see('支付失败');
  expect(asked(town, 'pay/prePay')).toHaveLength(1);
});

test('a wrong password costs nothing and can be typed again', async () => {
  const { town, spent } = await openCheckstand({ account: withPassword });
  await payBy('余额');
  await type('密码', '654321');
  await see('支付密码错误，请重试');
  expect(spent()).toBe(0);
  await press('重试');
  // The sheet is open again and empty, without the wrong digits.
  await waitFor(() => expect(screen.getAllByLabelText('密码').at(-1)?.props.value).toBe(''));
  // The delay leaves time to delete a digit and type it again while the first full password is
  // still being sent.
  planNext(town, { path: 'pay/prePay', delay: 500 });
  for (const digits of ['123456', '12345', '123456']) {
    await type('密码', digits);
  }
  await succeeded();
  // Two requests in all: the wrong password and one right one. The second 123456 sends nothing
  // more.
  expect([asked(town, 'pay/prePay').length, spent()]).toEqual([2, 1250]);
});

test('who has forgotten the password is led to another', async () => {
  await openCheckstand({ account: withPassword });
  await payBy('余额');
  await type('密码', '654321');
  await press('忘记密码');
  expect(await opened('SetPayPwdPage')).toMatchObject({ source: 'edit' });
  // Going back must not bring back the digits 654321; the next press opens an empty sheet.
  await act(async () => navigationRef.goBack());
  await press('确认支付 12.50元');
  expect((await screen.findByLabelText('密码')).props.value).toBe('');
});

test('after a payment that never arrived the password can be typed again', async () => {
  const { town, spent } = await openCheckstand({ account: withPassword });
  await payBy('余额');
  // The request is dropped, so nothing is charged and the same password may be sent again.
  planNext(town, { path: 'pay/prePay', drop: true });
  await type('密码', '123456');
  await see('网络连接错误，请稍后重试');
  // The sheet stays open but is emptied, since typing the sixth digit is what sends the password.
  expect(screen.getByLabelText('密码')).toHaveDisplayValue('');
  await type('密码', '123456');
  await succeeded();
  expect(spent()).toBe(1250);
});

test('without the password record nothing is sent until it was read again', async () => {
  const path = 'userPersonalCenter/getUserPayPasswordInfo';
  const { town } = await openCheckstand({
    account: withPassword,
    // Two failures are needed: one for the read when the page opens, one for the read that the
    // first press makes.
    before: (town) => [1, 2].forEach(() => planNext(town, { path, drop: true })),
  });
  await payBy('余额');
  await waitFor(() => expect(asked(town, path)).toHaveLength(2));
  // The next press counts only after the first attempt has ended.
  await gone(() => screen.queryByRole('button', { busy: true }));
  // The third read succeeds, so now the password is asked for; until then no prePay may have gone
  // out.
  await payBy('余额');
  await see('请输入支付密码');
  expect(asked(town, 'pay/prePay')).toHaveLength(0);
});

test('a required password that was never set leads to setting one', async () => {
  await openCheckstand({
    before: (town) => {
      // The account demands a password but has none, so the press has to lead to setting one
      // instead of to the sheet.
      settingsOf(town, personOfAccount(town, '13800000001')).usesPayPassword = true;
    },
  });
  await payBy('余额');
  await press('去设置');
  expect(await opened('SetPayPwdPage')).toEqual({ source: 'set' });
});

// The first two cases are decided by source2, the next two by the prefixes 06 and 09.
test('a paid order leads to its own kind of list', async () => {
  await openRouteAs('13800000004', neutral);
  const show = (orderNum: string, source2: 'shoppingMall' | 'serviceStation' | '') =>
    act(async () => push('PaySuccessPage', { orderNum, source2 }));
  const all = (source: string) => ({ userProductOrderSearchType: '', source });
  await show('0012', 'serviceStation');
  await leadsTo([
    ['查看订单', 'PurchaseOrderListPage', all('PurchaseOrderListPage')],
    ['随便逛逛', 'ServiceStationEnter'],
  ]);
  await show('0112', 'shoppingMall');
  await leadsTo([['查看订单', 'OrderListPage', all('OrderListPage')]]);
  await show('0612', '');
  await leadsTo([['查看订单', 'FastSendOrderList_c', { source: 'e_c' }]]);
  await show('0912', '');
  await leadsTo([['查看订单', 'CompanyOrderList']]);
  // The prefix 08 has no order list, so the button is missing altogether.
  await show('0812', '');
  expect(screen.queryByRole('button', { name: '查看订单' })).toBeNull();
});

test('too little money is told before anything is sent', async () => {
  const { town } = await openCheckstand({ account: 'wu.siyuan@example.cn' });
  await payBy('余额');
  await see('您的余额不足，请选择其他的支付方式支付哦～');
  // The balance is compared on the device, before any request to pay.
  expect(asked(town, 'pay/prePay')).toHaveLength(0);
});

test.each(['微信', '支付宝'])('a build without the module for %s says so', async (method) => {
  await openCheckstand();
  await payBy(method);
  await see(`当前版本不支持${method}`);
});

test('WeChat and Alipay count only once they have told the town', async () => {
  const { town, spent } = await openCheckstand();
  // Three failures in a row come first: WeChat not installed, Alipay rejecting, WeChat answering
  // -2. After each the checkstand must be ready for another try.
  jest.spyOn(weChat, 'isInstalled').mockResolvedValue(false);
  await payBy('微信');
  await see('找不到微信应用，请安装最新版微信');
  jest.spyOn(PayAction, 'pay').mockRejectedValue(new Error('cancelled'));
  await payBy('支付宝');
  await see('支付失败');
  expect(town.payables.get(orderNum)?.state).toBe('open');

  jest.spyOn(weChat, 'isInstalled').mockResolvedValue(true);
  const inWeChat = jest.spyOn(weChat, 'pay').mockResolvedValue({ errCode: '-2' });
  await payBy('微信');
  await waitFor(() => expect(inWeChat).toHaveBeenCalled());
  await gone(() => screen.queryByRole('button', { busy: true }));
  expect(routeInFront()).toBe('CheckstandPage');

  // Pays in the town before answering 0, as the real app would have done by the time it returns.
  inWeChat.mockImplementation(async ({ prepayId }) => {
    offTheApp(town, { do: 'payOutside', prepayId });
    return { errCode: '0' };
  });
  await payBy('微信');
  await succeeded();
  // The payment is booked under method 1, and the balance in the app is untouched.
  expect([town.payables.get(orderNum)?.payment?.method, spent()]).toEqual([1, 0]);
});

test('the look at a WeChat payment rests under the login page', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { town } = await openCheckstand();
  jest.spyOn(weChat, 'isInstalled').mockResolvedValue(true);
  // A promise that never settles keeps the payment under way, and with it the timer that asks for
  // its progress.
  const inWeChat = jest.spyOn(weChat, 'pay').mockReturnValue(new Promise(() => {}));
  await payBy('微信');
  await waitFor(() => expect(inWeChat).toHaveBeenCalled());
  act(() => push('LoginPage'));
  // Eleven seconds cover two ticks of the 5 second timer, and both must pass without a request
  // under the login page.
  await pass(11_000);
  expect(asked(town, 'pay/paymentSchedule')).toHaveLength(0);
  act(() => navigationRef.goBack());
  // Again two ticks, but one request: the first reply stops the timer.
  await pass(11_000);
  expect(asked(town, 'pay/paymentSchedule')).toHaveLength(1);
});
