import { act, screen, waitFor } from '@testing-library/react-native';

import { timeOf } from '@/core/format/dates';
import { open } from '@/core/navigation';
import { balanceOf, credit, yuan } from '@/sandbox/books/money';
import { ids } from '@/sandbox/books/residents';
import { monthOf } from '@/sandbox/books/time';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRoute, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, gone, press, pressMeanwhile, pressUnseen, see, sent, type } from '@/tests/person';
import { sectionsOf, withdrawalsOf } from './ledger';
import { amountInput, emptyForm, failureOf } from './withdrawalForm';

const ledger = 'userPersonalCenter/getMyWalletDetail';
const withdrawal = 'user/account/userWithdrawal';

test('channels that were only marked go with the next load, in their order', async () => {
  const { town } = await openRoute('MyWalletPage');
  await see('+9.80');
  await press('全部渠道');
  await press('快递');
  await press('商城');
  await press('关闭');
  await press('全部');
  expect(asked(town, ledger)).toMatchObject([
    { params: { tradingChannel: '', incomeOrExpand: 0, assignTime: '' } },
  ]);
  await press('获取');
  await gone('+9.80');
  expect(await sent(town, ledger)).toMatchObject({ tradingChannel: [4, 8], incomeOrExpand: 1 });
});

test('a wallet that failed to load says so, and can be asked for again', async () => {
  const { town } = await openRoute(neutral);
  planNext(town, { path: ledger, drop: true });
  act(() => open('MyWalletPage'));
  await press('加载失败，点击重试');
  await see(`￥${yuan(balanceOf(town, ids.customer))}`);
  expect(screen.queryByText('加载失败，点击重试')).toBeNull();
});

test('a tab whose entries come late leaves those of the tab that was chosen after it', async () => {
  const { town } = await openRoute('MyWalletPage');
  await see('+9.80');
  planNext(town, { path: ledger, delay: 200 });
  await press('获取');
  await press('使用');
  await gone('+9.80');
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(screen.queryByText('+9.80')).toBeNull();
  expect(asked(town, ledger)).toHaveLength(3);
});

test('a picked month stands over its own entries, alone', async () => {
  const { town } = await openRoute('MyWalletPage');
  await press('本月');
  await press('确定');
  await gone('本月');
  expect(await sent(town, ledger)).toMatchObject({ assignTime: monthOf(town.now()) });
});

test('the month before January lies in the year before', () => {
  const titles = sectionsOf({}, '', timeOf(2026, 1, 31)).map(({ title }) => title);
  expect(titles).toEqual(['本月', '2025-12月']);
});

test('an old entry without words is no withdrawal', () => {
  const entry = { changAmountStr: '-3.00', createTime: '2026-11-30 09:00' };
  expect(withdrawalsOf('3', { beforeMonthWalletDetailDtoList: [entry as never] })).toEqual([]);
});

test('a refused withdrawal keeps the form, and an accepted one is sent once and booked', async () => {
  const { town } = await openRouteAs('13800000002', 'WithdrawDeposit');
  const balance = balanceOf(town, ids.secondCustomer);
  await see(`（余额：￥${yuan(balance)}）`);
  await press('全部');
  await type('请输入支付宝账号', 'chen @example.cn');
  await type('请输入6位数字交易密码', '111111');
  credit(town, { userId: ids.secondCustomer, cents: 100, description: '商城' });
  await press('提交申请');
  await see('交易密码错误');
  await see(`（余额：￥${yuan(balance + 100)}）`);
  await press('全部');

  await type('请输入6位数字交易密码', '123456');
  planNext(town, { path: withdrawal, delay: 500 });
  await press('提交申请');
  await press('提交申请');
  await waitFor(() => expect(routeInFront()).toBe(neutral));
  expect(asked(town, withdrawal)).toHaveLength(2);
  expect(balanceOf(town, ids.secondCustomer)).toBe(0);
  expect(await sent(town, withdrawal)).toMatchObject({
    alipayAccountVo: { alipayAccount: 'chen@example.cn', realName: '' },
  });
});

test.each([
  ['whose reply was lost is found, though money comes in', { lose: true }, 2000, '提现申请已提交'],
  ['that never arrived isn’t found in what is spent', { drop: true }, -300, /^网络连接错误/],
])('a withdrawal %s', async (_, fate, cents, told) => {
  const { town } = await openRouteAs('13800000002', 'WithdrawDeposit');
  await see(/^（余额：￥[1-9]/);
  await type('提现金额', '3');
  await type('请输入支付宝账号', 'chen@example.cn');
  await type('请输入6位数字交易密码', '123456');
  await pressMeanwhile('提交申请', town, { path: withdrawal, ...fate }, () =>
    credit(town, { userId: ids.secondCustomer, cents, description: '商城' }),
  );
  await see(told);
  expect(asked(town, withdrawal)).toHaveLength(1);
  if ('drop' in fate) await see(`（余额：￥${yuan(balanceOf(town, ids.secondCustomer))}）`);
});

test('a withdrawal that arrived unseen is sent once, though the ledger was down before, too', async () => {
  const { town } = await openRouteAs('13800000002', 'WithdrawDeposit');
  await see(/^（余额：￥[1-9]/);
  await type('提现金额', '3');
  await type('请输入支付宝账号', 'chen@example.cn');
  await type('请输入6位数字交易密码', '123456');
  for (let look = 0; look < 3; look++) planNext(town, { path: ledger, drop: true });
  planNext(town, { path: withdrawal, lose: true });
  await press('提交申请');
  await see(/^网络连接错误/);
  await press('提交申请');
  await see('提现申请已提交');
  expect(asked(town, withdrawal)).toHaveLength(1);
});

test('a part of the balance goes to the bank card that was typed, and leaves the wallet', async () => {
  const { town } = await openRouteAs('13800000002', 'MyWalletPage');
  await press('提现');
  const balance = balanceOf(town, ids.secondCustomer);
  await see(`（余额：￥${yuan(balance)}）`);
  await type('提现金额', '12.5');
  await press('银行卡');
  await type('请输入您的收款银行卡号', '6222021234567890');
  await type('请输入开户银行', '杭州银行');
  await type('请输入姓名', '陈建国');
  await type('请输入6位数字交易密码', '123456');
  await type('请输入此次交易备注', '十二月货款');
  await press('提交申请');
  await waitFor(() => expect(routeInFront()).toBe('MyWalletPage'));
  await see(`￥${yuan(balance - 1250)}`);
  expect(await sent(town, withdrawal)).toMatchObject({
    withdrawalMethod: 1,
    operateRemark: '十二月货款',
    bankCardAccountVo: {
      bankCardNumber: '6222021234567890',
      depositBank: '杭州银行',
      realName: '陈建国',
    },
  });
});

test('a withdrawal that arrived unseen holds, and who changes it is told so', async () => {
  const { town } = await openRouteAs('13800000002', 'WithdrawDeposit');
  const balance = balanceOf(town, ids.secondCustomer);
  await see(`（余额：￥${yuan(balance)}）`);
  await type('提现金额', '10');
  await type('请输入支付宝账号', 'chen@example.cn');
  await type('请输入6位数字交易密码', '123456');
  planNext(town, { path: ledger });
  await pressUnseen('提交申请', town, withdrawal, ledger);
  await type('提现金额', '5');
  await press('提交申请');
  await see('之前已提交成功，本次修改未生效');
  expect(balanceOf(town, ids.secondCustomer)).toBe(balance - 1000);
});

test.each([
  ['.', ''],
  ['.5', '5'],
  ['..5', '0.5'],
  ['05', '0'],
  ['12345678', '1234567'],
  ['1.239', '1.23'],
])('the amount %s becomes %s', (typed, kept) => expect(amountInput(typed)).toBe(kept));

test.each([
  [{ amount: '0.00' }, 0, '请输入大于0的提现金额'],
  [{ amount: '10.01' }, 0, '提现金额不能大于余额'],
  [{ amount: '10', bankCardNumber: '1' }, 0, '请输入支付宝账号'],
  [{ amount: '10', bankCardNumber: '1' }, 1, '请输入开户行！'],
  [{ amount: '10', alipayAccount: 'a' }, 0, '请输入交易密码！'],
] as const)('%j to target %i: %s', (fields, target, message) =>
  expect(failureOf({ ...emptyForm, ...fields }, target, '10.00')).toBe(message),
);
