import { findHouse, housesOnOffer } from '@/sandbox/areas/renting/houses';
import { seededHouses } from '@/sandbox/areas/renting/seedHouses';
import { bookViewing, openViewingOf } from '@/sandbox/areas/renting/viewings';
import { applicationOf, apply } from '@/sandbox/books/applications';
import { foundCompany } from '@/sandbox/books/companies';
import { errandStatus } from '@/sandbox/books/delivery/errands';
import { freightStatus } from '@/sandbox/books/delivery/freightOrders';
import { goodsOf } from '@/sandbox/books/goods/goods';
import { shelfOf } from '@/sandbox/books/goods/shelves';
import { balanceOf, channels, credit, withdraw } from '@/sandbox/books/money';
import { isUnderWay } from '@/sandbox/books/orders/afterSales';
import { openPayable } from '@/sandbox/books/payables';
import { makeKey, personOf } from '@/sandbox/books/people';
import { ids } from '@/sandbox/books/residents';
import { postsBy } from '@/sandbox/books/social/posts';
import { day } from '@/sandbox/books/time';
import { handlers } from '@/sandbox/handlers';
import { act } from '@/sandbox/server/door';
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
const bid = (town: Town, status: number) =>
  town.freightOrders.find((order) => order.status === status && order.offers.length)!;
const deposit = (town: Town) =>
  town.houseBookings.find(({ houseId }) => houseId === seededHouses.depositPaid)!;
const errand = (town: Town, status: number) => town.errands.find((each) => each.status === status)!;

test.each<[string, number[], (town: Town) => unknown]>([
  ['a balance', [0], earn],
  ['a withdrawal on its way', [1], (town) => [earn(town), withdraw(town, userId, 100, '支付宝')]],
  ['something to pay', [2], owe],
  ['a trip on its way', [2], (town) => (trip(town, freightStatus.taken).ownerId = userId)],
  ['a trip to drive', [2], (town) => (trip(town, freightStatus.taken).carrier!.driverId = userId)],
  ['a cancelled trip', [], (town) => (trip(town, freightStatus.cancelled).ownerId = userId)],
  [
    'a price offered',
    [2],
    (town) => (bid(town, freightStatus.bargaining).offers[0]!.driverId = userId),
  ],
  ['a house to move into', [2], (town) => (deposit(town).userId = userId)],
  [
    'a house to hand over',
    [2],
    (town) => (findHouse(town, seededHouses.depositPaid).landlordId = userId),
  ],
  [
    'goods to take back',
    [2],
    (town) => (town.afterSales.find(isUnderWay)!.order.sellerId = userId),
  ],
  ['a station to keep', [6], (town) => (town.stations[5]!.keeperId = userId)],
  ['a company', [6], (town) => void foundCompany(town, userId, '思远商贸')],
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

test('what others could find, buy or rent goes with an account', () => {
  const town = createTown();
  const { cloudStore, landlord, secondDriver, driver, clerk } = ids;
  const viewed = housesOnOffer(town).find(({ landlordId }) => landlordId !== landlord)!;
  const captain = { user: personOf(town, driver), params: {} } as never;
  const left = () => [
    postsBy(town, cloudStore).length,
    shelfOf(town, cloudStore).length,
    goodsOf(town, cloudStore).filter(({ onShelf }) => onShelf).length,
    housesOnOffer(town).filter(({ landlordId }) => landlordId === landlord).length,
    town.vehicles.filter(({ ownerId }) => ownerId === secondDriver).length,
    handlers['vehicle/motorcade/vehicleManageList'](town, captain).length,
    town.stations.filter(({ staff }) => staff.some(({ userId }) => userId === clerk)).length,
    openViewingOf(town, clerk, viewed) ? 1 : 0,
  ];
  bookViewing(town, clerk, viewed, town.now() + day);
  expect(left()).not.toContain(0);

  act(town, { do: 'confirmMoveIn', houseId: seededHouses.depositPaid });
  town.freightOrders = [];
  credit(town, {
    userId: secondDriver,
    cents: -balanceOf(town, secondDriver),
    description: '提现',
  });
  for (const userId of [cloudStore, landlord, secondDriver, clerk]) {
    const user = personOf(town, userId);
    const { phone: userAccount } = user;
    const verificationKey = makeKey(town, userAccount, 9);
    const call = { user, params: { userAccount, verificationKey } };
    settingsHandlers['user/accountCancellation'](town, call as never);
  }
  expect(left()).toEqual([0, 0, 0, 0, 0, 0, 0, 0]);
});
