import { createTown } from '@/sandbox/town';
import { balanceOf, channels, credit } from './money';
import type { OrderPrefix } from './numbers';
import {
  bundlePayables,
  closePayable,
  definePayable,
  dueUnder,
  openPayable,
  pay,
  refund,
} from './payables';
import { hour, letTimePass, minute } from './time';

const payerId = 'payer';

function townWithDebts() {
  const town = createTown();
  const rules = { obstacle: jest.fn(), paid: jest.fn(), late: jest.fn(() => town.now()) };
  definePayable('99' as OrderPrefix, rules);
  const deadline = town.now() + 15 * minute;
  const terms = { payerId, deadline, channel: channels.mall, description: '购物' };
  openPayable(town, { ...terms, orderNum: '991', cents: 600 });
  openPayable(town, { ...terms, orderNum: '992', cents: 500, methods: [0, 2] });
  bundlePayables(town, '990', ['991', '992']);
  credit(town, { userId: payerId, cents: 1000, description: '收入' });
  return { town, rules, deadline };
}

test('a bundle is paid whole or not at all, and asks only for what is still open', () => {
  const { town, rules } = townWithDebts();
  expect(() => pay(town, payerId, '990', 0)).toThrow('余额不足');
  expect(() => pay(town, payerId, '990', 1)).toThrow('不支持');
  expect(() => pay(town, 'stranger', '990', 2)).toThrow('订单不存在');
  rules.obstacle.mockReturnValueOnce(undefined).mockReturnValueOnce('房源已出租');
  expect(() => pay(town, payerId, '990', 2)).toThrow('房源已出租');
  expect(rules.paid).not.toHaveBeenCalled();

  pay(town, payerId, '991', 1);
  expect(dueUnder(town, payerId, '990').cents).toBe(500);
  pay(town, payerId, '990', 0);
  expect(() => pay(town, payerId, '990', 0)).toThrow('已支付');
  expect(rules.paid).toHaveBeenCalledTimes(2);
  expect(balanceOf(town, payerId)).toBe(500);
});

test('refunds reach the wallet and never exceed the payment', () => {
  const { town } = townWithDebts();
  pay(town, payerId, '991', 1);
  refund(town, '991', 200);
  for (const orderNum of ['991', '991', '992']) closePayable(town, orderNum);
  expect(balanceOf(town, payerId)).toBe(1600);
  expect(() => pay(town, payerId, '992', 0)).toThrow('订单已关闭');
});

test('an unpaid number lapses once, dated at its deadline', () => {
  const { town, rules, deadline } = townWithDebts();
  pay(town, payerId, '991', 1);
  town.moveClock(hour);
  letTimePass(town);
  letTimePass(town);
  expect(rules.late).toHaveBeenCalledTimes(1);
  expect(rules.late.mock.results[0]?.value).toBeCloseTo(deadline, -3);
  expect(() => pay(town, payerId, '992', 0)).toThrow('超时');
});
