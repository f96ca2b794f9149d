/*
 * Tests the rules of letting across handlers, bookings and viewings: who may do what, what is
 * shown to whom, and how a deal or the passing of time changes viewings. Each test creates its own
 * town, so its changes don't reach the others. Requests go through the local call helper, while
 * act performs deeds that the test doesn't make as a particular user. The expected values lean on
 * the seeded houses and viewings, so changes to the seed can break them.
 */
import type { Path } from '@/api';
import { reserveStatus, type HouseRecord } from '@/api/renting/houses';
import { personOf } from '@/sandbox/books/people';
import { ids } from '@/sandbox/books/residents';
import { day, letTimePass } from '@/sandbox/books/time';
import { handlers } from '@/sandbox/handlers';
import type { Call } from '@/sandbox/server/call';
import { act } from '@/sandbox/server/door';
import { createTown, type Town } from '@/sandbox/town';
import { bookHouse, cancelBooking, dealOf } from './bookings';
import { findHouse } from './houses';
import { seededHouses } from './seedHouses';
import { bookViewing, judgeViewing, openViewingOf } from './viewings';

/**
 * Looks the handler up by path and calls it directly with the person of that id as the user, so a
 * refusal reaches the test as a thrown error.
 */
const call = (town: Town, userId: string, path: Path, params: object) =>
  (handlers[path] as (town: Town, call: Call) => unknown)(town, {
    params,
    user: personOf(town, userId),
    headers: {},
    say: () => undefined,
  });

const { onOffer, pending, refused, depositPaid, occupied, deleted } = seededHouses;
const check = 'houseServiceStation/checkHouseStatus';

test.each<[keyof typeof ids, Path, string, string]>([
  ['customer', 'houseLandlord/takeOffHouseBaseInfo', onOffer, '这不是您的房源'],
  ['secondKeeper', check, pending, '不由本服务站'],
  ['landlord', check, pending, '不是服务站成员'],
  ['keeper', check, depositPaid, '状态已变更'],
  ['landlord', 'houseLandlord/takeOffHouseBaseInfo', depositPaid, '状态已变更'],
  ['landlord', 'houseLandlord/upHouseBaseInfo', refused, '状态已变更'],
  ['landlord', 'houseLandlord/deleteHouseBaseInfo', onOffer, '状态已变更'],
  ['landlord', 'order/status/cancelHouseOrderDeal', depositPaid, '该交易已取消'],
  ['landlord', 'order/create/house', onOffer, '自己发布'],
  ['secondCustomer', 'order/create/house', depositPaid, '已出租或已下架'],
  ['customer', 'houseLandlord/getHouseBaseInfoById', deleted, '已删除'],
  ['customer', 'houseServiceStation/getHouseRecordInfo', onOffer, '无权查看'],
])('the %s is refused %s of house %s', (who, path, houseId, message) => {
  // The status is read before the call and compared afterwards, to show that a refused request
  // leaves the house as it was.
  const town = createTown();
  const { status } = findHouse(town, houseId);
  // One set of parameters serves all rows. The order number belongs to no deal of the house, which
  // is what the row about cancelling a deal needs.
  const params = { houseId, houseStatus: 2, orderNum: 'an earlier deal' };
  expect(() => call(town, ids[who], path, params)).toThrow(message);
  expect(findHouse(town, houseId).status).toBe(status);
});

test.each([
  ['landlord', true],
  ['clerk', true],
  ['secondKeeper', false],
  ['secondCustomer', false],
] as const)('whether the %s sees certificates, leaser and receipt: %s', (who, sees) => {
  const town = createTown();
  const params = { houseId: occupied };
  const house = call(town, ids[who], 'houseLandlord/getHouseBaseInfoById', params) as HouseRecord;
  const secrets = [house.houseManageInfoDto, house.userInfoHouseDto, house.receiptImg];
  expect(secrets.map(Boolean)).toEqual([sees, sees, sees]);
  // The receipt is asked for by the order number without its first two characters.
  const receipt = dealOf(town, findHouse(town, occupied))!.orderNum.slice(2);
  const read = () => call(town, ids[who], 'houseCommon/getHouseReceipt', { receipt });
  if (sees) expect(read()).toEqual({ resourcesUrl: house.receiptImg });
  else expect(read).toThrow('收据不存在');
});

test('whoever has moved in is offered no cancellation, also once the house is off offer', () => {
  const town = createTown();
  call(town, ids.landlord, 'houseLandlord/takeOffHouseBaseInfo', { houseId: occupied });
  const page = { pageNum: '1', pageSize: '10' };
  // Status 4 must remain in the leaser's list although the landlord has just taken the house off
  // offer.
  expect(call(town, ids.customer, 'houseLeaser/getLeaserDecideHouse', page)).toMatchObject({
    houseLeaserDecideVos: expect.arrayContaining([
      expect.objectContaining({ houseId: occupied, houseStatus: 4 }),
    ]),
  });
});

test("a leaser has one unpaid order for a house, which ends with another's move-in", () => {
  const town = createTown();
  const house = findHouse(town, onOffer);
  // The same object is kept for the whole test: the second booking must return it, and its state
  // is read again after the move-in.
  const unpaid = bookHouse(town, ids.customer, house);
  expect(bookHouse(town, ids.customer, house)).toBe(unpaid);
  act(town, { do: 'payHouseDeposit', houseId: onOffer });
  act(town, { do: 'confirmMoveIn', houseId: onOffer });
  expect([unpaid.state, town.payables.get(unpaid.orderNum)?.state]).toEqual([
    'cancelled',
    'closed',
  ]);
  expect(() => cancelBooking(town, dealOf(town, house)!)).toThrow('已入住');
});

test('past its time an accepted viewing has taken place and an unanswered one is void', () => {
  const town = createTown();
  // The seed gives this customer a waiting viewing of 40002 in 28 hours and an accepted one of
  // 40003 in 30 minutes, so moving the clock two days passes both.
  const [unanswered, accepted] = ['40002', '40003'].map((houseId) =>
    openViewingOf(town, ids.customer, findHouse(town, houseId))!,
  );
  // The time is the only thing that varies: first a good time fails because a viewing is still
  // open, later a past time fails for itself.
  const book = (at: number) => bookViewing(town, ids.customer, findHouse(town, '40002'), at);
  expect(() => book(town.now() + day)).toThrow('已预约过');
  town.moveClock(2 * day);
  letTimePass(town);
  expect([unanswered!.status, accepted!.status]).toEqual([3, 2]);
  expect(() => book(town.now() - 1)).toThrow('时间已过');
  const judge = () => judgeViewing(accepted!, { intentionType: 1, checkComment: '' });
  judge();
  expect(judge).toThrow('已评价过');
});

const { accepted, refused: turnedDown } = reserveStatus;

test.each<[string, object, number[], string]>([
  ['taken off', { do: 'checkHouse', reason: '房东已自行出租' }, [turnedDown, turnedDown], '已下架'],
  ['booked', { do: 'payHouseDeposit' }, [turnedDown, accepted], '已被他人预定'],
])(
  'once a house is %s, viewings by others are refused with the reason',
  (_, deed, ends, reason) => {
    const town = createTown();
    const house = findHouse(town, '40003');
    // The customer already has an open viewing of this house from the seed; the second customer
    // has none and gets a new one. The order matches the expected statuses in the table.
    const viewings = [ids.customer, ids.secondCustomer].map(
      (userId) =>
        openViewingOf(town, userId, house) ?? bookViewing(town, userId, house, town.now() + day),
    );
    // Set by hand so that both viewings are accepted before the deed. After the deposit only the
    // second one stays accepted, as the refusal is for viewings by others.
    viewings[1]!.status = accepted;
    act(town, { ...deed, houseId: house.houseId });
    letTimePass(town);
    expect(viewings.map(({ status }) => status)).toEqual(ends);
    const change = { houseId: house.houseId, reserveTime: '2030-01-01 10:00' };
    expect(() => call(town, ids.customer, 'houseLeaser/updateLeaserReserveTime', change)).toThrow(
      reason,
    );
    // The refused viewing can't be revived from the station's side either: the keeper's acceptance
    // fails with the same reason as the customer's change of time.
    const answer = { reserveId: viewings[0]!.id, reserveStatus: accepted };
    const path = 'houseServiceStation/updateReserveInfoStatus';
    expect(() => call(town, ids.keeper, path, answer)).toThrow(reason);
  },
);
