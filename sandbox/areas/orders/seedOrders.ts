/*
 * Fills a town with orders that look as if they had been made over the past three months.
 * `seedOrders` goes through tables of rows, `draftOf` makes up the goods, address and message for
 * a row, and `seedOrder` places the order and takes it through the ordinary moves at times in the
 * past. The variety comes from the number of orders already in the town, so the sequence of rows
 * matters: a row put in between changes what the later ones contain.
 */
import { orderStates as states, type OrderState } from '@/api/shopping/orders';
import { defaultAddressOf } from '@/sandbox/books/addresses';
import { dice } from '@/sandbox/books/dice';
import {
  findProduct,
  goodsOf,
  tradePriceOf,
  type Product,
  type Supply,
} from '@/sandbox/books/goods/goods';
import { sellerOf } from '@/sandbox/books/goods/sellers';
import {
  addTransit,
  cancelOrder,
  confirmPickup,
  evaluateOrder,
  placeOrder,
  receiveOrder,
  shipOrder,
  type Draft,
  type Wanted,
} from '@/sandbox/books/orders/moves';
import { pay, payMethods, type PayMethod } from '@/sandbox/books/payables';
import { personOf } from '@/sandbox/books/people';
import { findStation, type Station } from '@/sandbox/books/places/stations';
import { ids, neighbourIds } from '@/sandbox/books/residents';
import { markRead } from '@/sandbox/books/social/notices';
import { asOf, day, dayOf, hour, letTimePass, minute } from '@/sandbox/books/time';
import type { Town } from '@/sandbox/town';
import { stationAddress } from './stationAddress';

const surnames = '王李张刘陈杨黄周吴徐';

/** Neighbours' nicknames are nothing to write on a parcel. */
function recipientOf(town: Town, userId: string) {
  // The position picks both parts of the name: 13 takes the fourth surname and the second given
  // name. Ten surnames and four given names serve the first 40 neighbours. Someone who isn't a
  // neighbour keeps their nickname.
  const at = neighbourIds.indexOf(userId);
  if (at < 0) return personOf(town, userId).userNickName;
  return surnames[at % 10]! + ['晓华', '文', '嘉宁', '思齐'][Math.floor(at / 10)]!;
}

type Past = {
  /** A customer's `userId`, or the station that buys from a supplier. */
  buyer: string | Station;
  sellerId: string;
  /** For a state from 2 on at least 1, and from 3 on at least 3, where a parcel travels; 7 at least 1. */
  daysAgo: number;
  status: OrderState;
  /** Pieces of each line. */
  counts?: number[];
  gift?: boolean;
  /** These very goods, in place of some of the seller's. */
  wanted?: Wanted[];
  pickup?: boolean;
  /** WeChat unless told. */
  method?: PayMethod;
  /** Whether a cancelled order had been paid. */
  paidFirst?: boolean;
  points?: number;
};

const verdicts = [
  [10, '到得很快，包装也仔细，下次还来。'],
  [10, '和图片上一样，家里人都挺满意。'],
  [8, '东西不错，价格再实惠点就更好了。'],
  [10, '回购好几次了，一直很稳定。'],
  [6, '中规中矩，比想象中小一点。'],
  [8, '性价比可以，客服回复也及时。'],
  [10, '邻居推荐的，果然没让人失望。'],
] as const;

const messages = ['', '', '到了请先打电话', '', '麻烦挑新一点的', '', '放门口就行，谢谢'];

function draftOf(town: Town, past: Past): Draft {
  // The count of orders so far serves as the seed for goods, address, courier and message. It is
  // read before the new order is placed, so the first order gets 0.
  const serial = town.productOrders.length;
  const { buyer, sellerId, counts = [2 + (serial % 2)], points = 0 } = past;
  const { kind } = sellerOf(town, sellerId);
  // Asks for more than 10 pieces beyond the largest count, so seeding doesn't empty the shelves:
  // counts of 1 and 2 need a stock of at least 13.
  const plenty = ({ number }: { number: number }) => number > 10 + Math.max(...counts);
  const offered = goodsOf(town, sellerId).filter(
    (each) => each.onShelf && each.stocks.some(plenty),
  );
  // Prefers goods under 120 yuan, judged by the first plentiful stock, which is also the one
  // `line` sells.
  const modest = offered.filter(({ stocks }) => stocks.find(plenty)!.priceCents < 12_000);
  // Draws one product more than there are counts; the last one is kept for the gift. The modest
  // goods are used only if they suffice for this, otherwise the draw is from everything on offer.
  const products = dice(`order${serial}`).draw(
    modest.length > counts.length ? modest : offered,
    counts.length + 1,
  );
  const line = (product: Product, count: number): Wanted => {
    const stock = product.stocks.find(plenty)!;
    // A supplier's price depends on the number of pieces, so it is worked out for each line; other
    // sellers charge the stock's own price.
    const priceCents =
      kind === 'supplier' ? tradePriceOf(product as Supply, stock, count) : stock.priceCents;
    return { product, stock, count, priceCents };
  };
  const wanted =
    past.wanted ??
    products.slice(0, counts.length).map((each, index) => line(each, counts[index]!));
  // The gift is the extra product drawn above, so with enough goods on offer it differs from the
  // paid ones.
  if (past.gift) wanted.push({ ...line(products.at(-1)!, 1), priceCents: 0, gift: true });

  const buyerId = typeof buyer === 'string' ? buyer : buyer.keeperId;
  // Used when a customer has no default address. The phone number has eleven digits: 137, then the
  // id filled up from the left to eight, so a four-digit id gets 5710 before it. Serial 29 lives
  // in building 2, unit 3, room 602.
  const neighbour = () => ({
    ...stationAddress(town, findStation(town, '7006')),
    contactUser: recipientOf(town, buyerId),
    contactPhone: `137${buyerId.padStart(8, '5710')}`,
    detailAddress: `翠苑一区${1 + (serial % 28)}幢${1 + (serial % 3)}单元${1 + (serial % 6)}02室`,
  });
  // A station's order carries a hand-over time and no courier, other sellers' orders the reverse.
  // The hand-over falls four hours on for an order that gets as far as shipping, and a day on for
  // one in an earlier state.
  return {
    buyerId,
    buyingStationId: typeof buyer === 'string' ? undefined : buyer.id,
    sellerId,
    wanted,
    address:
      typeof buyer === 'string'
        ? (defaultAddressOf(town, buyer) ?? neighbour())
        : stationAddress(town, buyer),
    handOver:
      kind === 'station'
        ? {
            mode: past.pickup ? 1 : 0,
            time: `${dayOf(town.now() + (past.status < states.shipped ? day : 4 * hour))} 18:30:00`,
          }
        : undefined,
    expressName: kind === 'station' ? undefined : ['中通快递', '顺丰速运'][serial % 2],
    cents: { freight: past.pickup ? 0 : wanted[0]!.product.freightCents, points },
    pointsUsed: points,
    message: messages[serial % messages.length],
  };
}

/** An order with a past: made some days ago, and moved step by step to its state. */
export function seedOrder(town: Town, past: Past) {
  const { status, method = payMethods.weChat } = past;
  // Remembered so that the loop at the end touches just the notices this order caused.
  const noticesBefore = town.notices.length;
  // Besides the days, 20 to 119 minutes are taken off, depending on the number of orders: with 3
  // orders, 111 % 100 gives 11, so 31 minutes. Orders with the same `daysAgo` thus don't all start
  // at the same minute.
  const start =
    town.now() - past.daysAgo * day - (20 + ((town.productOrders.length * 37) % 100)) * minute;
  // Runs a step at a time counted from the start, but no later than now, so a young order has no
  // events in the future.
  const after = <Result>(time: number, run: () => Result) =>
    asOf(town, Math.min(start + time, town.now()), run);
  const order = after(0, () => placeOrder(town, draftOf(town, past)));
  // Cancelled and timed-out states lie above `done` and count as having reached nothing, which is
  // why `paidFirst` must say whether such an order was paid.
  const reaches = (state: OrderState) => state <= status && status <= states.done;
  // The unit for the steps below. With a courier, shipping comes after 5 hours, the transit notes
  // at 10, 15 and 20, and receipt at 30; a station's order is received after 2 hours.
  const pace = order.handOver ? 20 * minute : 5 * hour;

  if (reaches(states.paid) || past.paidFirst) {
    after(minute, () => pay(town, order.buyerId, order.orderNum, method));
  }
  if (reaches(states.shipped) && !past.pickup) {
    after(pace, () => shipOrder(town, order));
    const from = sellerOf(town, order.sellerId).city.city;
    const { cityName, areaName } = order.address;
    const entries = order.handOver
      ? []
      : [
          `快件已从${from}集散中心发出`,
          `快件已到达${cityName}转运中心`,
          `${areaName}营业部正在派送，请保持电话畅通`,
        ];
    entries.forEach((text, index) =>
      after((index + 2) * pace, () => addTransit(town, order, text)),
    );
  }
  if (reaches(states.received)) {
    // Pickup orders skip the shipping above and go straight from paid to confirmed.
    after(6 * pace, () => (past.pickup ? confirmPickup : receiveOrder)(town, order));
  }
  if (status === states.done) {
    const said = order.lines
      .filter(({ gift }) => !gift)
      .map((line) => {
        const { reviews } = findProduct(town, line.productId);
        // Leaves out texts already among the product's reviews, so they don't repeat while fresh
        // ones remain. Once all are used, the remainder by 0 is `NaN`, the lookup finds nothing
        // and the first verdict is taken.
        const unsaid = verdicts.filter(([, text]) => reviews.every((each) => each.text !== text));
        const [level, text] = unsaid[Number(line.id) % unsaid.length] ?? verdicts[0];
        return { line, level, text };
      });
    after(6 * pace + 9 * hour, () => evaluateOrder(town, order, said));
  }
  // Cancelling comes at 9 or 15 minutes, later than the payment at minute 1, so an order paid
  // first is cancelled as a paid one.
  if (status === states.cancelledByBuyer)
    after(9 * minute, () => cancelOrder(town, order, 'buyer'));
  if (status === states.cancelledBySeller)
    after(15 * minute, () => cancelOrder(town, order, 'seller'));
  // Timing out isn't a move on the order. It is left to the town's clock, so the order must be old
  // enough by then, hence the minimum age in `Past`.
  if (status === states.timedOut) letTimePass(town);

  // Notices older than a day count as read, so the unread marks show recent events. Those to
  // everyone have no single reader and are passed over.
  for (const notice of town.notices.slice(noticesBefore)) {
    if (notice.to !== 'everyone' && notice.at < town.now() - day)
      markRead([notice], notice.to.subjectId);
  }
  return order;
}

const { balance, alipay } = payMethods;

type Row = [sellerId: string, daysAgo: number, status: OrderState, more?: Partial<Past>];

/**
 * Oldest first, so the serials rise with time.
 */
const customerOrders: Row[] = [
  ['5003', 80, 4, { method: balance }],
  ['7006', 74, 4, { method: balance, counts: [2, 1] }],
  ['5007', 66, 4, { method: alipay }],
  ['5009', 58, 7],
  ['7006', 51, 4, { method: balance, pickup: true }],
  ['5004', 44, 4, { method: balance, points: 100 }],
  ['5005', 37, 5, { method: balance, paidFirst: true }],
  ['7008', 31, 4, { method: balance }],
  ['5002', 24, 4, { counts: [2] }],
  ['7006', 19, 6, { method: balance, paidFirst: true }],
  ['5008', 15, 5],
  ['5010', 12, 4, { method: balance }],
  ['5012', 10, 3, { counts: [2] }],
  ['7006', 8, 3, { counts: [1, 2], method: alipay }],
  ['5004', 7, 3, { counts: [1, 1], method: balance }],
  ['5003', 6, 3, { gift: true, method: balance }],
  ['7006', 5, 3, { counts: [3], method: balance }],
  ['7006', 4, 3, { pickup: true }],
  ['5009', 2, 2, { counts: [2, 1] }],
  ['5005', 1, 2, { method: balance, points: 100 }],
  ['7006', 0.2, 2, { method: alipay }],
  ['5007', 0.15, 1],
  ['7006', 0.1, 1, { pickup: true, method: balance }],
  ['5002', 0.05, 0, { counts: [1, 2] }],
  ['7006', 0, 0, { counts: [2] }],
];

const purchases: Row[] = [
  ['8003', 70, 4, { counts: [30, 20], method: balance }],
  ['8007', 42, 4, { counts: [20], method: balance }],
  ['8015', 20, 5, { counts: [10] }],
  ['8008', 9, 3, { counts: [20, 10], method: balance }],
  ['8012', 5, 3, { counts: [12] }],
  ['8004', 2, 2, { counts: [20, 20], method: balance }],
  ['8010', 0.3, 1, { counts: [24], method: alipay }],
  ['8011', 0, 0, { counts: [10] }],
];

export function seedOrders(town: Town) {
  // `more` is spread last and so can override what the row's first three places set.
  const seedRows = (buyer: Past['buyer'], rows: Row[]) =>
    rows.forEach(([sellerId, daysAgo, status, more]) =>
      seedOrder(town, { buyer, sellerId, daysAgo, status, ...more }),
    );
  seedRows(ids.customer, customerOrders);
  seedRows(ids.secondCustomer, [['7006', 13, 4], ['7006', 0.1, 1], ['5003', 0, 0]]); // prettier-ignore
  seedRows(findStation(town, '7006'), purchases);

  // The neighbours' orders at the first station: three months, and denser towards today.
  for (let left = 23; left >= 0; left--) {
    // Squaring packs the orders towards today: 23 gives about 88 days, 12 gives 24, 3 gives 1.5
    // and 0 gives today.
    const daysAgo = (left * left) / 6;
    // The last five orders are still on their way through the states: 4 and 3 are in state 3, 2 is
    // in state 2, 1 and 0 are in state 1. Earlier ones fall outside the array and get 4.
    const status = ([1, 1, 2, 3, 3] as const)[left] ?? 4;
    const buyer = neighbourIds[left % neighbourIds.length]!;
    const counts = [[1], [2], [1, 2]][left % 3];
    seedOrder(town, { buyer, sellerId: '7006', daysAgo, status, counts, pickup: left % 4 === 0 });
  }
}
