/*
 * Checks the parcel and company staff handlers against a town created afresh for each test, so
 * changes made by one test never reach the next. Calls go straight to the handlers through `ask`,
 * while starting parcels come from the town's own data through `customersAt`. The cases cover who
 * may see or move a parcel, when a waybill may be shelved again, pick-ups and hand-overs of
 * several orders at once, and refusals to join a company.
 */
import { companyStaffHandlers } from '@/sandbox/areas/enterprise/company/staff';
import { personOf } from '@/sandbox/books/people';
import { ids } from '@/sandbox/books/residents';
import { asUser } from '@/sandbox/books/roles';
import { noticesFor } from '@/sandbox/books/social/notices';
import { createTown, type Town } from '@/sandbox/town';
import { parcelHandlers } from './handlers';
import { customerOf } from './parcels';

const handlers = { ...parcelHandlers, ...companyStaffHandlers };

let town: Town;
beforeEach(() => {
  town = createTown();
});

/**
 * The user is looked up by id, so a test acts as somebody by naming an id. The cast lets each test
 * pass just the fields its handler reads.
 */
const ask = (userId: string, path: keyof typeof handlers, params: object) =>
  handlers[path](town, {
    user: personOf(town, userId),
    params: params as never,
    headers: {},
    say() {},
  });

/**
 * The `!` relies on the new town holding a parcel of this customer in that status; without one,
 * the test fails on reading its fields.
 */
const customersAt = (status: number) =>
  town.parcels.find(
    (parcel) => parcel.status === status && customerOf(town, parcel) === ids.customer,
  )!;

const entry = {
  expressNumber: 'SF1',
  expressManName: '吴俊杰',
  expressManContact: '15868120300',
  orderTotalPrice: 0,
  orderRealPayAmount: 0,
};

// Strangers to an order are told that it does not exist, while someone without a station is
// stopped before the look-up.
test.each([
  [ids.secondCustomer, 'order/detail/substituteExpressOrderDetail', '订单不存在'],
  [ids.secondCustomer, 'order/status/cancelSubstituteOrder', '订单不存在'],
  [ids.secondKeeper, 'order/status/stationConfirmExpressOrder', '订单不存在'],
  [ids.customer, 'order/status/stationConfirmExpressOrder', '您还不是服务站成员'],
] as const)('%s may not ask %s, whatever role is named', (userId, path, message) => {
  expect(() => ask(userId, path, { orderNum: customersAt(11).orderNum, userRole: 1 })).toThrow(
    message,
  );
});

test('a code and a waybill number find nothing for others', () => {
  const { markingCode, expressNumber } = customersAt(1);
  const byCode = (userId: string) =>
    ask(userId, 'order/detail/markingCodeSearchCollectionExpress', {
      markingCode,
      checkHistory: '0',
    });
  const byNumber = (userId: string) =>
    ask(userId, 'order/detail/expressNumberSearchCollectionOrder', {
      expressNumber: ` ${expressNumber} `,
    });
  expect([byCode(ids.clerk), byNumber(ids.customer)]).toMatchObject([
    [{ markingCode }],
    [{ markingCode }],
  ]);
  // The code and number are real, so the empty lists come from the ownership filters alone.
  expect([byCode(ids.secondKeeper), byNumber(ids.secondCustomer)]).toEqual([[], []]);
});

test('a waybill lies on the shelf once, and may come back after it was picked up', () => {
  const { courier, itemTypeId } = customersAt(1);
  const shelve = (expressNumber: string, orderNum = '') =>
    ask(ids.keeper, 'order/create/express/collection', {
      collectionExpressOrderAddressVo: { contactPhone: '13800000001', contactUser: '林小雨' },
      collectionExpressOrderExpressVo: { expressId: courier.id, expressNumber },
      collectionExpressOrderGoodsInfoVo: { itemTypeId },
      indicatingClipNo: '12345678',
      placementArea: 'C',
      orderNum,
    });
  // The parcel just shelved is the last in the list, which is how the next line gets its number.
  shelve('SF1');
  const { orderNum } = town.parcels.at(-1)!;
  expect(() => shelve('SF1')).toThrow('该快递已存放');
  // With its own order number the form is a correction, and a parcel does not count as its own
  // duplicate.
  expect(() => shelve('SF1', orderNum)).not.toThrow();
  ask(ids.keeper, 'order/status/stationPickUp', { orderNumList: [orderNum] });
  // Only a parcel still on the shelf blocks its waybill, so after the pick-up this makes a new
  // order.
  expect(() => shelve('SF1')).not.toThrow();
});

test('a pick-up skips what is gone, tells the customer, and refuses when nothing is left', () => {
  const [waiting, gone] = [customersAt(1), customersAt(2)];
  // Noted beforehand to show that the pick-up does not end this parcel a second time.
  const { endedAt } = gone;
  const pickUp = () =>
    ask(ids.keeper, 'order/status/stationPickUp', {
      orderNumList: [gone.orderNum, waiting.orderNum],
    });
  pickUp();
  expect([waiting.status, gone.endedAt]).toEqual([2, endedAt]);
  expect(noticesFor(town, [asUser(ids.customer)], 'order')).toContainEqual(
    expect.objectContaining({ orderNum: waiting.orderNum, orderStatus: 2 }),
  );
  // Now both are picked up, so nothing is left to hand out.
  expect(pickUp).toThrow('该快递已取件');
});

test('a hand-over takes all orders or none, and ends the time to cancel', () => {
  const [ready, early] = [customersAt(12), customersAt(11)];
  const handOver = (...orderNumList: string[]) =>
    ask(ids.keeper, 'order/status/stationPackagePieces', { ...entry, orderNumList });
  // The order that is ready comes first in the list, so its status of 12 afterwards proves that
  // all are checked before any changes.
  expect(() => handOver(ready.orderNum, early.orderNum)).toThrow('该订单还未确认');
  expect(ready.status).toBe(12);
  handOver(ready.orderNum);
  // The whole parcel serves as params, of which the handler reads only `orderNum`.
  expect(() => ask(ids.customer, 'order/status/cancelSubstituteOrder', ready)).toThrow(
    '该订单已揽件',
  );
});

test.each([
  [ids.customer, '9', '企业不存在'],
  [ids.companyStaff, '3001', '您已加入该企业'],
  [ids.overdueOwner, '3001', '您已加入其他企业'],
])('%s cannot join company %s', (userId, deliveryEnterpriseId, message) => {
  const params = { deliveryEnterpriseId, sharerId: ids.companyOwner, staffName: '王芳' };
  expect(() => ask(userId, 'delivery/enterprise/staff/joinDeliveryEnterprise', params)).toThrow(
    message,
  );
});
