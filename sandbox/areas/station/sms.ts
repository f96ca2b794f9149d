/*
 * Sells text message packages to a station and reports what it has bought. Ordering saves an order
 * and opens a payable under the same number; the balance grows only when the payable is paid and
 * the handler registered for its prefix runs. Orders without a payment time stay in the list but
 * are left out of the monthly report. The sample purchases go through the same steps, with the
 * clock set back.
 */
import type { stationAdmin } from '@/api/station/stationAdmin';
import { channels, sumOf, yuan } from '@/sandbox/books/money';
import { newOrderNum, orderPrefix } from '@/sandbox/books/numbers';
import { definePayable, openPayable, pay, payMethods } from '@/sandbox/books/payables';
import { addLogLine, callersStation, findStation, ipOf } from '@/sandbox/books/places/stations';
import { asOf, day, hour, minute, monthBefore, monthOf, timeText } from '@/sandbox/books/time';
import { refuse, signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';

/**
 * Prices are in cents and fall per message with size: 100 for 500 is 5 cents each, 10,000 for
 * 38,000 is 3.8.
 */
const packages = [
  { id: '1', count: 100, cents: 500 },
  { id: '2', count: 500, cents: 2400 },
  { id: '3', count: 1000, cents: 4500 },
  { id: '4', count: 3000, cents: 12_900 },
  { id: '5', count: 5000, cents: 20_000 },
  { id: '6', count: 10_000, cents: 38_000 },
];

/**
 * Saved with the order because the payment handler is given no call from which to read the user
 * and address for its log line.
 */
type Buyer = { stationId: string; userId: string; ip: string };
/**
 * Count and price are copied from the package, so a later change of the price table leaves
 * existing orders as they were.
 */
type SmsOrder = Buyer & { orderNum: string; count: number; cents: number; paidAt?: number };

export const emptySms = () => ({ smsOrders: [] as SmsOrder[] });

// Registered when the module loads, so it must be imported before such an order is paid.
definePayable(orderPrefix.smsTopUp, {
  paid(town, { orderNum }) {
    // The order is there because it is saved before its payable is opened.
    const order = town.smsOrders.find((each) => each.orderNum === orderNum)!;
    const { stationId, userId, ip, count } = order;
    order.paidAt = town.now();
    findStation(town, stationId).smsBalance += count;
    addLogLine(town, { stationId, userId, ip, at: town.now(), text: `充值了${count}条短信` });
  },
});

function orderPackage(town: Town, buyer: Buyer, packageId: string) {
  const { count, cents } = packages.find(({ id }) => id === packageId) ?? refuse(400, '套餐不存在');
  const orderNum = newOrderNum(town, orderPrefix.smsTopUp);
  town.smsOrders.push({ ...buyer, orderNum, count, cents });
  // The keeper pays even if a clerk places the order; the order itself keeps the clerk's id, so
  // the log names whoever ordered.
  openPayable(town, {
    orderNum,
    payerId: findStation(town, buyer.stationId).keeperId,
    cents,
    channel: channels.station,
    description: `短信充值${count}条`,
    deadline: town.now() + 30 * minute,
  });
  return orderNum;
}

/**
 * The id sent is only compared with the caller's own station and never used for a lookup. It is
 * turned into text first, as it may arrive as a number.
 */
function ownStation(town: Town, call: Call, id: string) {
  const station = callersStation(town, call);
  return String(id) === station.id ? station : refuse(400, '无权操作该服务站');
}

export const smsHandlers = {
  'station/shortMessageInfo/:id'(town, call) {
    const { photo, name, smsBalance } = ownStation(town, call, call.params.id);
    return {
      serviceStationUrl: photo,
      serviceStationName: name,
      shortMessageNum: smsBalance,
      serviceStationShortMessageLadderList: packages.map(({ id, count, cents }) => ({
        id,
        shortMessageNum: count,
        shortMessagePrice: yuan(cents),
      })),
    };
  },

  'order/create/serviceStationMessageOrderCreateInfo'(town, call) {
    const station = ownStation(town, call, call.params.serviceStationId);
    const buyer = { stationId: station.id, userId: signedIn(call).userId, ip: ipOf(call) };
    return { orderNum: orderPackage(town, buyer, call.params.messageId) };
  },

  'station/shortMessageInfoDetail'(town, call) {
    const station = ownStation(town, call, call.params.serviceStationId);
    const month = call.params.assignTime || monthOf(town.now());
    // Checked before the month before it is worked out.
    if (!/^\d{4}-(0[1-9]|1[0-2])$/.test(month)) refuse(400, '月份不正确');
    const paidIn = (wanted: string) => {
      // One pass both drops unpaid or foreign orders and leaves `paidAt` typed as a plain number
      // for the sort and the date text.
      const orders = town.smsOrders
        .flatMap(({ stationId, paidAt, ...order }) =>
          stationId === station.id && paidAt && monthOf(paidAt) === wanted
            ? { ...order, paidAt }
            : [],
        )
        .sort((a, b) => b.paidAt - a.paidAt);
      // Each record shows the price of the whole package, with a minus sign as money spent; the
      // total has no sign.
      return {
        total: yuan(sumOf(orders, ({ cents }) => cents)),
        records: orders.map(({ count, cents, paidAt }) => ({
          rechargeQuantity: `短信${count}条`,
          createDate: timeText(paidAt),
          rechargeUnitPrice: `-${yuan(cents)}`,
        })),
      };
    };
    const [current, last] = [paidIn(month), paidIn(monthBefore(month))];
    return {
      currentMonthServiceStationMessageInfoDetailDto: current.records,
      currentMonthTotalUse: current.total,
      lastMonthServiceStationMessageInfoDetailDto: last.records,
      lastMonthTotalUse: last.total,
    };
  },
} satisfies Partial<Handlers<typeof stationAdmin>>;

export function seedSms(town: Town) {
  const station = findStation(town, '7006');
  const buyer = { stationId: station.id, userId: station.keeperId, ip: '203.0.113.21' };
  // Pairs of days ago and package id, oldest first, so that orders and log lines are added in the
  // order of their times.
  const bought = [[84, '3'], [67, '2'], [52, '3'], [40, '1'], [31, '2'], [17, '3'], [8, '1'], [0, '2']] as const; // prettier-ignore
  for (const [daysAgo, packageId] of bought) {
    // The clock is set back for ordering and paying alike, so deadline, payment time and log line
    // agree. The part that grows with the days varies the time of day.
    asOf(town, town.now() - daysAgo * day - hour - daysAgo * 97_000, () =>
      pay(town, station.keeperId, orderPackage(town, buyer, packageId), payMethods.weChat),
    );
  }
  // Most have gone out as pickup codes since.
  station.smsBalance -= 3874;
}
