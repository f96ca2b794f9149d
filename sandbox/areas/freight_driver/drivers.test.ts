/*
 * Tests the drivers' side of the sandbox through its handlers: vehicles, fleet requests, contact
 * numbers and reports. Every test gets a fresh town and calls the handlers as one of its
 * residents, mostly a captain and a second driver who may join the fleet. What no handler offers,
 * such as a review, a delivery step or a rival's invitation, goes through act, and time passes by
 * moving the town's clock.
 */
import type { DataOf, Path } from '@/api';
import { applicationOf } from '@/sandbox/books/applications';
import { vehicleFor } from '@/sandbox/books/delivery/providers';
import { personOf } from '@/sandbox/books/people';
import { ids } from '@/sandbox/books/residents';
import { day } from '@/sandbox/books/time';
import { handlers } from '@/sandbox/handlers';
import { act } from '@/sandbox/server/door';
import { createTown, type Town } from '@/sandbox/town';
import { registrationOf, vehicleWithPlate } from './vehicles';

let town: Town;
// The tests change people, orders and the clock in place, so a shared town would let one test
// alter the outcome of the next.
beforeEach(() => {
  town = createTown();
});

/**
 * Calls a handler directly with the given person as the signed-in user. The cast loosens the
 * parameters to a plain object, so a test can send incomplete or wrong input; the result keeps the
 * type of the path.
 */
function as<P extends Path>(userId: string, path: P, params: object = {}) {
  const handler = handlers[path] as (town: Town, call: object) => DataOf<P>;
  return handler(town, { params, user: personOf(town, userId) });
}

const { driver: captain, secondDriver: member } = ids;
/**
 * Searches by plate whoever the owner is, so a test can send the id of somebody else's vehicle and
 * expect a refusal.
 */
const idOf = (plate: string) => vehicleWithPlate(town, plate)!.id;

/**
 * Sends the registration on file again with the change on top, so each test names just the fields
 * it is about.
 */
const saveVehicle = (userId: string, plate: string, change: object = {}) =>
  as(userId, 'vehicle/info/saveOrUpdateVehicleInfo', {
    ...registrationOf(town, vehicleWithPlate(town, plate)!).form,
    id: idOf(plate),
    ...change,
  });
const invite = (licensePlateNumber: string) =>
  as(captain, 'vehicle/motorcade/addManageVehicle', { licensePlateNumber });
const join = (phoneNumber: string, plate: string) =>
  as(member, 'vehicle/motorcade/joinMotorcade', { phoneNumber, vehicleId: idOf(plate) });
/**
 * 0 confirms and 1 refuses.
 */
const answer = (userId: string, id: string, confirmOrRefuse: number) =>
  as(userId, 'vehicle/motorcade/confirmOrRefuseApply', { id, confirmOrRefuse });
const toggle = (userId: string, plate: string) =>
  as(userId, 'vehicle/info/enableOrDisableVehicle/:id', { id: idOf(plate) });

// The second column holds functions because the table is built before beforeEach has made a town.
// The first row writes a registered plate in small letters, so the comparison must ignore case,
// and the second sends a zero as the text "0.0".
test.each<[string, () => unknown]>([
  ['该车牌号已被登记', () => saveVehicle(captain, '浙A47B12', { licensePlateNumber: '浙a3m917' })],
  ['车宽必须大于0', () => saveVehicle(captain, '浙A47B12', { vehicleWidth: '0.0' })],
  ['申请正在审核中', () => saveVehicle(captain, '浙A08H91')],
  ['车辆不存在', () => saveVehicle(member, '浙A47B12')],
  ['车辆不存在', () => toggle(member, '浙A6L528')],
  ['车辆尚未通过审核', () => toggle(captain, '浙A08H91')],
  ['不能添加自己的车辆', () => invite('浙A6L528')],
  ['该车辆已加入车队', () => invite('浙A3M917')],
  ['已有待处理的请求', () => invite('浙A72K05')],
  ['该手机号不是认证司机', () => join('13800000001', '浙A8K306')],
  ['不能加入自己的车队', () => join('13800000010', '浙A8K306')],
  ['车辆不存在', () => join('13900011501', '浙A6L528')],
  [
    '身份证信息不存在',
    () =>
      as(ids.refused, 'apply/saveOrUpdateDeliveryApply', {
        ...applicationOf(town, ids.refused, 'driver')!.form,
        identityCard: town.identityCards.get(captain)!.id,
      }),
  ],
])('refused with %s', (message, run) => {
  expect(run).toThrow(message);
});

test('a corrected vehicle keeps the pictures that were left out, and drives once approved', () => {
  // Read before saving, so that the URL found afterwards is compared with the earlier one and not
  // with itself.
  const { carPedestrianPhotoUrl } = applicationOf(town, captain, 'vehicle', idOf('浙A47B12'))!.form;
  saveVehicle(captain, '浙A47B12', { enabledState: 0 });
  expect(as(captain, 'vehicle/info/userVehicleList').at(-1)).toMatchObject({
    applyState: 1,
    carPedestrianPhotoUrl,
  });
  // The same question gets two answers: while the corrected vehicle waits for its review another
  // one is chosen, and after the approval it is chosen itself.
  expect(vehicleFor(town, captain, '3').plate).toBe('浙A6L528');
  act(town, { do: 'review', account: '13800000005', kind: 'vehicle', subjectId: idOf('浙A47B12') });
  expect(vehicleFor(town, captain, '3').plate).toBe('浙A47B12');
});

test('a request is one record that only the other side answers, once', () => {
  // Gives the state as the captain and as the member see it, in that order; undefined means that
  // the request is not in that person's list.
  const states = (id: string) =>
    [
      as(captain, 'vehicle/motorcade/vehicleManageApply'),
      as(member, 'vehicle/motorcade/motorcadeManageApply'),
    ].map((list) => list.find((each) => each.id === id)?.applyState);
  const inviteSpare = () => {
    invite('浙A8K306');
    return town.fleetRequests.at(-1)!.id;
  };

  const refused = inviteSpare();
  // One record, two views: the captain who asked sees 1, and the member who has to answer sees 0.
  expect(states(refused)).toEqual([1, 0]);
  // The side that asked cannot answer its own request, and after the refusal below the other side
  // cannot answer a second time.
  expect(() => answer(captain, refused, 0)).toThrow('该请求不存在或已处理');
  answer(member, refused, 1);
  // The refusal stays visible to the captain as 2 and is gone from the member's list.
  expect(states(refused)).toEqual([2, undefined]);
  expect(() => answer(member, refused, 0)).toThrow('该请求不存在或已处理');

  const forgotten = inviteSpare();
  // Nobody answers here; three days on the clock are enough to turn the request into 3 for both
  // sides.
  town.moveClock(3 * day);
  expect(states(forgotten)).toEqual([3, 3]);

  // A third invitation for the same vehicle goes through, so neither a refused nor a lapsed
  // request stands in the way of a new one.
  const confirmed = inviteSpare();
  // A second driver invites the same vehicle while the first invitation is open, so two requests
  // wait for the member at once.
  act(town, { do: 'inviteVehicle', account: '13900011501', plate: '浙A8K306' });
  const rival = town.fleetRequests.at(-1)!.id;
  answer(member, confirmed, 0);
  // A confirmed request leaves both lists; from then on the vehicle shows up in the lists of
  // memberships.
  expect(states(confirmed)).toEqual([undefined, undefined]);
  // The rival request is still there, but confirming it is refused because the vehicle can be in
  // one fleet only.
  expect(() => answer(member, rival, 0)).toThrow('该车辆已加入车队');
  expect(as(captain, 'vehicle/motorcade/vehicleManageList').at(-1)).toMatchObject({
    userName: '马永强',
    licensePlateNumber: '浙A8K306',
  });
  expect(as(member, 'vehicle/motorcade/motorcadeManageList').at(-1)).toMatchObject({
    userName: '刘长顺',
    licensePlateNumber: '浙A8K306',
  });
});

test('who signed up without a phone is called at the number of the application', () => {
  const { customer, rider } = ids;
  const contactPhone = '13911110000';
  // An empty phone makes the views fall back on the contact number in the person's application,
  // which is set just below.
  personOf(town, captain).phone = '';
  personOf(town, rider).phone = '';
  applicationOf(town, captain, 'driver')!.form.contactPhone = contactPhone;
  applicationOf(town, rider, 'rider')!.form.contactPhone = contactPhone;
  const trip = town.freightOrders.find(
    ({ ownerId, carrier }) => ownerId === customer && carrier?.driverId === captain,
  )!;
  const errand = town.errands.find(
    ({ customerId, riderId }) => customerId === customer && riderId === rider,
  )!;
  // The whole order serves as the parameters, since it carries the orderNum that the handler
  // reads.
  expect(as(customer, 'order/detail/deliveryOrderDetailSimpleInfo', trip)).toMatchObject({
    deliveryOrderDriverDto: { userPhone: contactPhone },
  });
  expect(as(customer, 'order/detail/userErrandOrderMapInfo', errand)).toMatchObject({
    errandOrderDriverDto: { userPhone: contactPhone },
  });
  // The number from the application also works the other way round: it finds the captain when
  // someone asks to join.
  join(contactPhone, '浙A8K306');
  expect(as(member, 'vehicle/motorcade/motorcadeManageApply')[0]).toMatchObject({
    phoneNumber: contactPhone,
  });
});

test("only the captain reads a member's figures, and only while he is one", () => {
  const { id } = town.fleetMemberships[0]!;
  const read = (userId: string) =>
    as(userId, 'order/status/deliveryManageMemberStatisticalReport', { id });
  // The captain must get the same figures that the member reads in their own report.
  expect(as(member, 'order/status/deliveryDriverStatisticalReport')).toMatchObject(read(captain));
  expect(read(captain).punctualityRate).toBeLessThan(100);
  expect(() => read('11501')).toThrow('该车辆已不在车队中');
  // The member leaves by their own choice, with 1, and the captain's access ends with the
  // membership.
  as(member, 'vehicle/motorcade/removeOrOut', { id, removeOrOut: 1 });
  expect(() => read(captain)).toThrow('该车辆已不在车队中');
});

// Each row names a user, the path of their report, the list of the town that holds their orders,
// and the status of the order to be moved on.
test.each([
  [captain, 'order/status/deliveryDriverStatisticalReport', 'freightOrders', 10],
  [ids.rider, 'order/status/errandRiderStatisticalReport', 'errands', 4],
] as const)(
  'the report of %s counts an order today, and in the week from tomorrow',
  (userId, path, book, status) => {
    // Ten days later none of the orders the town starts with falls into today or the past week, so
    // the counts begin at zero.
    town.moveClock(10 * day);
    const before = as(userId, path);
    expect(before).toMatchObject({ todayOrderNum: 0, recentWeekOrderNum: [0, 0, 0, 0, 0, 0, 0] });
    // Spreading gives both lists one element type, so the same find works for freight orders and
    // errands.
    const { orderNum, cents } = [...town[book]].find((order) => order.status === status)!;
    act(town, { do: 'advanceDelivery', orderNum });
    const after = as(userId, path);
    // An order finished today raises the count of today and the total by one, while the week is
    // compared with its value from before and must not move.
    expect(after).toMatchObject({
      todayOrderNum: 1,
      totalOrderNum: before.totalOrderNum + 1,
      recentWeekOrderNum: before.recentWeekOrderNum,
    });
    expect(after.userAccountHistoryDtoList![0]!.changAmount).toBe(cents / 100);
    town.moveClock(day);
    // One day later the order fills the last of the seven places, so the week runs up to yesterday
    // and leaves today out.
    expect(as(userId, path).recentWeekOrderNum).toEqual([0, 0, 0, 0, 0, 0, 1]);
  },
);
