import { applicationOf, apply } from '@/sandbox/books/applications';
import { errandStatus } from '@/sandbox/books/delivery/errands';
import { freightStatus } from '@/sandbox/books/delivery/freightOrders';
import { channels, credit, withdraw } from '@/sandbox/books/money';
import { openPayable } from '@/sandbox/books/payables';
import { personOf } from '@/sandbox/books/people';
import { ids } from '@/sandbox/books/residents';
import { createTown, type Town } from '@/sandbox/town';
import { settingsHandlers } from './settings';

const userId = ids.newcomer;
const earn = (town: Town) => credit(town, { userId, cents: 100, description: '收入' });
const owe = (town: Town) =>
  openPayable(town, {
    orderNum: '081',
    payerId: userId,
    cents: 100,
    channel: channels.station,
    description: '短信充值',
  });
const handIn = (town: Town, draft: boolean) =>
  apply(town, userId, 'station', applicationOf(town, ids.pending, 'station')!.form, { draft });
const trip = (town: Town, status: number) =>
  town.freightOrders.find((order) => order.status === status)!;
const errand = (town: Town, status: number) => town.errands.find((each) => each.status === status)!;

test.each<[string, number[], (town: Town) => unknown]>([
  ['a balance', [0], earn],
  ['a withdrawal on its way', [1], (town) => [earn(town), withdraw(town, userId, 100, '支付宝')]],
  ['something to pay', [2], owe],
  ['a trip on its way', [2], (town) => (trip(town, freightStatus.taken).ownerId = userId)],
  ['a trip to drive', [2], (town) => (trip(town, freightStatus.taken).carrier!.driverId = userId)],
  ['a cancelled trip', [], (town) => (trip(town, freightStatus.cancelled).ownerId = userId)],
  ['an errand on its way', [2], (town) => (errand(town, errandStatus.taken).customerId = userId)],
  ['an errand to run', [2], (town) => (errand(town, errandStatus.taken).riderId = userId)],
  ['a cancelled errand', [], (town) => (errand(town, errandStatus.cancelled).customerId = userId)],
  ['an application under review', [5], (town) => handIn(town, false)],
  ['a mere draft', [], (town) => handIn(town, true)],
])('with %s, a cancellation is hindered by %j', (_, codes, prepare) => {
  const town = createTown();
  prepare(town);
  const user = personOf(town, userId);
  const call = { user, params: { userAccount: user.email, verificationKey: 'unknown' } } as never;
  expect(settingsHandlers['user/accountCancellationCheck'](town, call)).toEqual({
    success: codes.length === 0,
    failureTypeArr: codes,
  });
  expect(() => settingsHandlers['user/accountCancellation'](town, call)).toThrow(
    codes.length ? '不符合注销条件' : '验证已过期',
  );
});
