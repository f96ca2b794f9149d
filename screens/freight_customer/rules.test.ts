/*
 * Checks the rules behind the customer's freight and errand screens: booking times, role
 * switching, insured values, reordered goods, map pins and the facts of an order. The functions
 * are called directly with plain data, so no screen is rendered and no request is sent. Many
 * checks are tables whose rows hold the input and the expected result. The time checks share one
 * fixed moment and so do not depend on the clock.
 */
import { parseTime } from '@/core/format/dates';
import { firstGoods, pickupOf, pickupTimeOf, valueFailure } from './errand/errandForm';
import { bookingOf, windowOf } from './freight/booking';
import { switchFor } from './freight/roleSwitch';
import { hasPassed, pickedMoment } from './issuing/issuingRules';
import { amountRows, courseRows } from './orders/errandFacts';
import { centerOf, errandPins, freightPins, type Pin } from './orders/mapRules';

/**
 * The seconds matter: a time picked as 9点 30分 is a minute already twenty seconds old, and it must
 * still count as now.
 */
const now = parseTime('2026-03-05 09:30:20');

// Each window lasts 20 minutes and ends with the last second of its final minute. The rows cover
// the running minute, which means at once; a window from 23:50 that ends on the next date; and
// another day, whose date joins the text.
test.each([
  ['2026年 3月 5日 9点 30分', '立即用车 — 09:50', false, '2026-03-05 09:50:59', '立即取件'],
  ['2026年 3月 5日 23点 50分', '23:50 — 00:10', true, '2026-03-06 00:10:59', '23:50'],
  ['2026年 3月 6日 9点 30分', '3月6日09:30 - 09:50', true, '2026-03-06 09:50:59', '3月6日09:30'],
])('picking %s', (picked, text, booked, endTime, pickupText) => {
  const at = pickedMoment(picked.split(' '));
  expect(bookingOf(at, now)).toMatchObject({ text, booked });
  expect(windowOf(bookingOf(at, now), now).endTime).toBe(endTime);
  expect(pickupOf(at, now).text).toBe(pickupText);
});

test('a picked minute lasts to its end, and an errand sends its date unpadded', () => {
  const at = pickedMoment(['2026年', '3月', '5日', '9点', '30分']);
  // From 09:30:20, 39,999 ms lead to 09:30:59.999, still within the picked minute, and 40,000 ms
  // lead to 09:31:00, just past it.
  expect([39_999, 40_000].map((later) => hasPassed(at, now + later))).toEqual([false, true]);
  expect(pickupTimeOf(pickupOf(at, now), now)).toBe('2026-3-5 09:30:59');
});

const opens = 'OperationPage';

// The last column is the whole effect: toEqual fails on an extra key, so {} demands that nothing
// happens. With relation 2 and application 3 the staff state decides: 1 switches to role 2, 0
// gives a toast about waiting, and 3 gives a refusal along with the page to open.
test.each([
  [1, 1, 3, 1, { role: 0 }],
  [0, 0, undefined, undefined, { opens }],
  [0, 0, 3, 1, {}],
  [0, 1, 1, undefined, { review: '审核中' }],
  [0, 2, 1, 1, { toast: '申请还在审核中，请耐心等待！' }],
  [0, 1, 4, undefined, { review: '审核失败' }],
  [0, 2, 4, 1, { toast: '你的申请已经审核失败，请联系系统管理员！', opens }],
  [0, 2, 3, 1, { role: 2 }],
  [0, 2, 3, 0, { toast: '你的申请已提交，正在审核中' }],
  [0, 2, 3, 3, { toast: '你的申请被拒绝或者员工账号被停用！', opens }],
  [0, 1, 0, undefined, {}],
] as const)(
  'switching from role %s with relation %s, application %s and staff state %s',
  (deliveryConsumerRole, userRealRole, applyState, staffState, effect) => {
    expect(switchFor({ deliveryConsumerRole, userRealRole, applyState, staffState })).toEqual(
      effect,
    );
  },
);

// A trailing point is refused even though Number would read it as 12. The text 0.00 is well formed
// but not above zero, so it gets the other message. Undefined means that the value passes.
test.each([
  ['', '请输入有效的物品价格'],
  ['12.', '请输入有效的物品价格'],
  ['0.00', '请输入大于0的物品价格'],
  ['0.5', undefined],
])('an insured value of "%s"', (value, failure) => expect(valueFailure(value)).toBe(failure));

const place = { latitude: 30, longitude: 120 };

// The earlier type 99 is not in the list, which holds id 1 alone, so the type must come back empty
// while the weight of 7 stays.
test('goods whose type is gone must be chosen again, and keep weight and remark', () => {
  const address = { ...place, detailAddress: '', contactUser: '', contactPhone: '' };
  const end = { ...address, provinceId: '', cityId: '', areaId: '', townId: '' };
  const errandOrderGoodsInfoSimpleDto = { itemTypeId: '99', estimatedWeight: 7 };
  const earlier = { startAddress: end, endAddress: end, errandOrderGoodsInfoSimpleDto };
  expect(
    firstGoods({ ...earlier, orderRemark: '轻放' }, [{ id: '1', codeValue: '文件' }]),
  ).toMatchObject({ type: '', num: 7, remark: '轻放' });
});

/**
 * Writes the pins as one line for comparison: the picture's name without its first five
 * characters, then the label if there is one. The order of the pins counts as well.
 */
const named = (pins: Pin[]) =>
  pins.map(({ picture, label = '' }) => picture.slice(5) + label).join(' ');

test.each([
  [1, 'start zhong'],
  [4, 'start'],
  [6, 'start司机已接单 si'],
  [7, 'zhong si已到达起点'],
  [9, 'zhong si到达目的地'],
  [11, 'start zhong si'],
])('the pins of freight at status %d', (orderStatus, pins) => {
  const order = { orderStatus, startAddress: place, endAddress: place, driverAddress: place };
  expect(named(freightPins(order))).toBe(pins);
});

// At status 8 the centre falls to the end when the driver's place is unknown. At 6 and 11 it stays
// on the start although the driver has been found.
test.each([
  [6, true, 'start'],
  [8, true, 'driver'],
  [8, false, 'end'],
  [11, true, 'start'],
] as const)('at status %d, driver found: %s, the map is centred on the %s', (status, found, at) => {
  const places = {
    start: place,
    driver: { ...place, latitude: 31 },
    end: { ...place, latitude: 32 },
  };
  const pins = freightPins({
    orderStatus: status,
    startAddress: places.start,
    endAddress: places.end,
    driverAddress: found ? places.driver : undefined,
  });
  // toBe compares by identity, so centerOf has to return the very object that was given for the
  // place, not a copy.
  expect(centerOf(pins)).toBe(places[at]);
});

// A driver's address does not bring a pin by itself: it is given at status 1 too, where just the
// two ends are expected.
test.each([
  [1, place, 'fa shou'],
  [2, place, 'fa订单距离3km'],
  [3, place, 'fa che'],
  [4, place, 'shou che预计9分钟送达'],
  [7, undefined, 'fa shou'],
])('the pins of an errand at status %d', (orderStatus, errandOrderDriverAddressDto, pins) => {
  const way = { totalDistanceDisplay: '3km', totalMinutes: 9, errandOrderDriverAddressDto };
  const ends = { startOrderAddressDetail: place, endOrderAddressDetail: place };
  expect(named(errandPins({ orderStatus, ...way, ...ends }))).toBe(pins);
});

// The second number is the length of the order's history. Status 7 appears with two lengths
// because its rows depend on how far the order had come, and even with 4 entries it shows no
// pickup time.
test.each([
  [2, 2, '下单时间:01 订单状态'],
  [4, 4, '下单时间:01 接单时间:03 取货时间:04 订单状态 取件码'],
  [6, 5, '下单时间:01 接单时间:03 取货时间:04 送达时间:05 订单状态'],
  [7, 2, '下单时间:01 订单状态'],
  [7, 4, '下单时间:01 接单时间:03 订单状态'],
])('an errand at status %d with %d steps behind it', (orderStatus, length, labels) => {
  // Entry n is stamped 09:0n, so the digits behind a label tell which entry it came from: 接单时间:03
  // is the third.
  const orderStatusHistoryDtoList = Array.from({ length }, (_, step) => ({
    updateTime: `2026-03-05 09:0${step + 1}:00`,
  }));
  const rows = courseRows({
    orderNum: '',
    orderStatus,
    pickupCode: '8',
    orderStatusHistoryDtoList,
  });
  // Rows without a value, such as the empty order number, are dropped. The pattern keeps the last
  // colon and two digits, so a time has to be shown without its seconds to match.
  const shown = rows
    .filter(([, value]) => value)
    .map(([label, value]) => label + (/:\d\d$/.exec(String(value)) ?? ''));
  expect(shown.join(' ')).toBe(labels);
});

test('an errand’s total takes its reduction off', () => {
  // The prices are text, so they have to become numbers before adding: 10.5 - 2 = 8.5, shown with
  // two decimals.
  const rows = ['10.5', '-2'].map((price) => ({ priceName: '', priceDisplay: price, price }));
  expect(amountRows(rows).at(-1)).toEqual(['订单合计', '8.50元']);
});
