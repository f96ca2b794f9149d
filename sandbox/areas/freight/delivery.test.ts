/*
 * Checks the delivery rules from pricing to cancellation against a freshly created town. Most
 * steps call the handlers directly as a chosen resident, while act plays the parts that no page
 * covers and book functions do the rest. The orders are found by status among the seeded ones and
 * are live objects, so a test can read their new state after each step.
 */
import type { DataOf, Path } from '@/api';
import { companyOf } from '@/sandbox/books/companies';
import { isOverdue } from '@/sandbox/books/delivery/bills';
import { onErrandMoved } from '@/sandbox/books/delivery/errands';
import { priceErrand, priceFreight } from '@/sandbox/books/delivery/pricing';
import { grantedRole } from '@/sandbox/books/delivery/rides';
import { callRunner, runnerFor } from '@/sandbox/books/delivery/runners';
import { balanceOf } from '@/sandbox/books/money';
import { pay, payMethods } from '@/sandbox/books/payables';
import { personOf } from '@/sandbox/books/people';
import { findStation } from '@/sandbox/books/places/stations';
import { ids } from '@/sandbox/books/residents';
import { waitForPushes } from '@/sandbox/books/social/pushes';
import { letTimePass, minute, momentOf } from '@/sandbox/books/time';
import { handlers } from '@/sandbox/handlers';
import { act } from '@/sandbox/server/door';
import { createTown, type Town } from '@/sandbox/town';

let town: Town;
// Tests change vehicles, drivers, wallets and the clock, so each one needs its own town.
beforeEach(() => {
  town = createTown();
});

/**
 * Skips the server's sign-in and takes the user straight from the town. The params are loosely
 * typed, so a misspelt field shows up only when the test runs.
 */
function as<P extends Path>(userId: string, path: P, params: object) {
  const handler = handlers[path] as (town: Town, call: object) => DataOf<P>;
  return handler(town, { params, user: personOf(town, userId) });
}

/**
 * Picks the first match. If the seeds no longer hold an order of the customer in this status, the
 * tests fail on undefined.
 */
const freightAt = (status: number) =>
  town.freightOrders.find((order) => order.status === status && order.ownerId === ids.customer)!;
const errandAt = (status: number) =>
  town.errands.find((errand) => errand.status === status && errand.customerId === ids.customer)!;

/** What `run` adds to each of these wallets. */
function gains(userIds: string[], run: () => unknown) {
  // The balances have to be read before the run; a payment then shows as a negative gain.
  const before = userIds.map((id) => balanceOf(town, id));
  run();
  return userIds.map((id, index) => balanceOf(town, id) - before[index]!);
}

test('prices follow the bands', () => {
  // The ends differ by 0.08 degrees of latitude, about 8.9 km in a straight line, so the 11.6 km
  // by road is roughly 1.3 times that.
  const start = { latitude: 30.2, longitude: 120.1 };
  // 11.6 km by road.
  const trip = { start, end: { ...start, latitude: 30.28 }, insuredCents: 0 };
  const [noon, night] = [momentOf('2026-03-05 12:00'), momentOf('2026-03-05 23:30')];
  const van = { ...trip, vehicleTypeId: '1' };
  // The noon price is 3000 + 2100 - 500 = 4600 cents. The next case starts from that sum and adds
  // 1000 for the night and 250 for the insurance, 5850 in all.
  expect(priceFreight({ ...van, startsAt: noon }).cents).toBe(3000 + 7 * 300 - 500);
  expect(priceFreight({ ...van, startsAt: night, insuredCents: 250 }).cents).toBe(
    4600 + 1000 + 250,
  );
  // The sum is 900 + 1400 + 500 + 500 + 300 - 100 = 3500 cents.
  expect(priceErrand({ ...trip, pickupAt: noon, weight: 12, insuredCents: 10_000 }).cents).toBe(
    900 + 7 * 200 + 2 * 250 + (300 + 2 * 100) + 300 - 100,
  );
});

test('the first grab holds, and only its driver takes the steps, in their order', () => {
  const { orderNum } = freightAt(2);
  as(ids.secondDriver, 'order/grab/grabDeliveryOrder', { orderNum });
  // Returns a function instead of calling at once, because toThrow has to make the call itself.
  const step = (userId: string, path: Path) => () => as(userId, path, { orderNum });
  expect(step(ids.driver, 'order/grab/grabDeliveryOrder')).toThrow('已被抢走');
  expect(step(ids.driver, 'order/status/reachStartPoint')).toThrow('不是该订单的司机');
  // Loading can't be completed before the driver has reached the start, even by the right driver.
  expect(step(ids.secondDriver, 'order/status/loadingCompleted')).toThrow('状态已变化');
  // A stranger is told that the order doesn't exist, not that it belongs to someone else.
  expect(step(ids.secondCustomer, 'order/detail/deliveryOrderDetailInfo')).toThrow('订单不存在');
  // Status 6 with the second driver shows that the refused attempts changed nothing.
  expect(as(ids.customer, 'order/detail/deliveryOrderDetailInfo', { orderNum })).toMatchObject({
    orderStatus: 6,
    deliveryOrderDriverDto: { driverId: ids.secondDriver, licensePlateNumber: '浙A3M917' },
  });
});

test('a driver whose vehicle is switched off grabs nothing', () => {
  // Switches off every vehicle in the town, so the refusal doesn't depend on which one the driver
  // uses.
  for (const vehicle of town.vehicles) vehicle.enabled = false;
  const { orderNum } = freightAt(2);
  expect(() => as(ids.driver, 'order/grab/grabDeliveryOrder', { orderNum })).toThrow('车辆');
});

test('no new task is farther than a driver goes, as its card counts the way', () => {
  town.drivers.get(ids.driver)!.receiving.rangeKm = 3;
  const { newDeliveryOrderDtoList: tasks } = as(ids.driver, 'order/grab/newDeliveryOrderList', {
    pageNum: 1,
    pageSize: 50,
  });
  const ways = tasks!.map(({ currentDistanceDisplay }) => currentDistanceDisplay!);
  // Without this check an empty list would pass the next one.
  expect(ways).not.toEqual([]);
  // Only ways shown in km can exceed the limit, so texts with another unit are left out;
  // parseFloat reads the number in front of the unit.
  expect(ways.filter((way) => way.endsWith('km') && parseFloat(way) > 3)).toEqual([]);
});

test('a bargain ends with the payment of an offer that both stand by', () => {
  const order = freightAt(3);
  const { orderNum } = order;
  const drivers = () => as(ids.driver, 'order/bargain/deliveryOrderBargainInit', { orderNum });
  // Reads the newest offer at the time of the call, so it names a different offer after each bid.
  const latest = () => order.offers.at(-1)!.id;
  const bid = (bargainPrice: number, recordId?: string) => ({ orderNum, bargainPrice, recordId });
  const accept = (recordId: string) => () =>
    as(ids.customer, 'order/bargain/ownerConfirmBargaining', { orderNum, recordId });

  expect(() => as(ids.driver, 'order/bargain/driverSubmitBargaining', bid(0))).toThrow('大于0');
  as(ids.driver, 'order/bargain/driverSubmitBargaining', bid(90));
  // The first bid moves the order from 3 to 4. The driver has nothing to confirm yet, since the
  // newest offer is the driver's own.
  expect([order.status, drivers().recordId]).toEqual([4, undefined]);
  const first = latest();
  as(ids.customer, 'order/bargain/ownerSubmitBargaining', bid(70.5, first));
  // The owner's counter-offer has replaced the first bid, and that counter-offer can't be accepted
  // by its own maker until the driver agrees.
  expect(accept(first)).toThrow('报价已更新');
  expect(accept(latest())).toThrow('等待司机确认');

  // The driver agrees first, then the owner confirms. That brings status 5, and only the payment
  // of 7050 cents makes it 6.
  as(ids.driver, 'order/bargain/driverConfirmBargaining', { orderNum, id: drivers().recordId });
  accept(latest())();
  expect([order.status, drivers().recordId]).toEqual([5, undefined]);
  expect(
    gains([ids.customer], () => pay(town, ids.customer, orderNum, payMethods.balance)),
  ).toEqual([-7050]);
  expect(drivers()).toMatchObject({
    orderStatus: 6,
    orderDisplayPriceDisplay: '70.50',
    bargainingMinimumDisplay: undefined,
  });
});

test('a decision splits the fare between driver and owner', () => {
  const { orderNum, cents } = freightAt(12);
  const decide = (amount: number) => () => act(town, { do: 'arbitrate', orderNum, amount });
  // One yuan more than the fare is refused, which leaves the order open for the valid decision
  // below.
  expect(decide(cents / 100 + 1)).toThrow('裁定金额');
  expect(gains([ids.driver, ids.customer], decide(20))).toEqual([2000, cents - 2000]);
  // The first decision has closed the case, so the same amount can't be paid out twice.
  expect(decide(20)).toThrow('状态已变化');
});

test('a driver may cancel longer than the owner, who is refunded and told', () => {
  const { orderNum, cents } = freightAt(7);
  const tell = jest.fn();
  // The listener has to wait before the cancellation, or the push would find nobody.
  waitForPushes(town, { userId: ids.customer, tell });
  const cancel = (userId: string, userRole: number) => () =>
    as(userId, 'order/status/cancelDeliveryOrder', {
      orderNum,
      cancelReason: '车辆故障',
      userRole,
    });
  expect(cancel(ids.customer, 0)).toThrow('不能取消');
  // The owner's refused attempt comes first and leaves the order as it was; the driver's then
  // returns the whole fare and earns the driver nothing.
  expect(gains([ids.customer, ids.driver], cancel(ids.driver, 1))).toEqual([cents, 0]);
  expect(tell).toHaveBeenCalledWith({ orderNum, eventType: 'DELIVERY_USER_ORDER_CANCELED' });
});

test('an errand that nobody takes in half an hour is cancelled and refunded', () => {
  const errand = errandAt(1);
  // Pays for the errand, so that it is open to riders and its half hour runs.
  act(town, { do: 'advanceDelivery', orderNum: errand.orderNum });
  // Moving the clock alone isn't enough: letTimePass carries out what has fallen due. The waits
  // add up, so 29 and 2 minutes make 31 and cross the limit.
  const wait = (minutes: number) => () => {
    town.moveClock(minutes * minute);
    letTimePass(town);
  };
  expect(gains([ids.customer], wait(29))).toEqual([0]);
  expect(gains([ids.customer], wait(2))).toEqual([errand.cents]);
  expect([errand.status, errand.history.length]).toEqual([7, 2]);
});

test("a station's runner is paid by its keeper, and a cancellation frees the order", () => {
  const heard: number[] = [];
  // Registered before the call so that it also hears status 1; the suborder number keeps other
  // errands out.
  onErrandMoved((_, { suborderNumber, status }) => suborderNumber === '01x' && heard.push(status));
  const call = () =>
    callRunner(town, findStation(town, 7006), { suborderNumber: '01x', end: errandAt(2).end });
  const [spent] = gains([ids.keeper], call);
  const { orderNum, cents } = runnerFor(town, '01x')!;
  expect(spent).toBe(-cents);
  expect(call).toThrow('已呼叫');
  // The rider takes the paid errand, which is the 3 in the list. The cancellation then gives 7,
  // and the station order has no runner any more, so one could be called again.
  act(town, { do: 'advanceDelivery', orderNum });
  act(town, { do: 'cancelDelivery', orderNum });
  expect([heard, runnerFor(town, '01x')]).toEqual([[1, 2, 3, 7], undefined]);
});

test('companies order on their bill, and one is overdue', () => {
  const { companyOwner, companyStaff, overdueOwner, customer } = ids;
  expect([companyOwner, companyStaff, customer].map((id) => grantedRole(town, id, 2))).toEqual([
    1, 2, 0,
  ]);
  expect([companyOwner, overdueOwner].map((id) => isOverdue(town, companyOf(town, id)!))).toEqual([
    false,
    true,
  ]);
  const listed = (deliveryConsumerRole: string) =>
    as(companyOwner, 'order/detail/deliveryOrderList', {
      deliveryConsumerRole,
      userRole: '0',
      orderStatusList: '2',
      pageNum: 1,
      pageSize: 10,
    }).total;
  // With status 2 the company's owner has no private order and one on the company's bill, so the
  // two lists must not mix.
  expect([listed('0'), listed('1')]).toEqual([0, 1]);
});
