/*
 * Moves a product order from placing through payment, shipping and receipt to its evaluation, or
 * closes it early. Each move checks the status first, then changes the order together with what
 * hangs on it: stock, points, wallets, reviews and notices. Payment and its deadline come back
 * through handlers registered under the order number's prefix. Sellers are credited on receipt,
 * not on payment, so closing an order never has to take money from them, while a refund after
 * receipt does. A station's purchase also fills that station's own stock, and a return empties it
 * again.
 */
import { orderStates as states, type OrderState } from '@/api/shopping/orders';
import { approvedForSale } from '@/api/station/stationGoods';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { addToCart } from '../goods/cart';
import {
  expectApproved,
  findProduct,
  findStock,
  goodsOf,
  productFrom,
  type Product,
  type Stock,
} from '../goods/goods';
import { warnOfGoods } from '../goods/goodsWarnings';
import { sellerOf } from '../goods/sellers';
import { keepersShareOf } from '../goods/shelves';
import { addPoints, channels, credit, sumOf } from '../money';
import { newOrderNum, nextNumber, orderPrefix } from '../numbers';
import { closePayable, definePayable, openPayable, refund } from '../payables';
import { personOf } from '../people';
import { goodsWarnings, noteOrderDeleted } from '../social/notices';
import { day } from '../time';
import {
  dueCentsOf,
  findOrder,
  mayRemind,
  pointsEarnedBy,
  subjectOf,
  tell,
  type OrderLine,
  type ProductOrder,
  type Side,
} from './order';

/**
 * Counted from placing; after it the payable's `late` handler closes the order.
 */
const payWithin = day;

/**
 * By kind of seller. The same prefixes number the orders and register their payment handlers
 * below, so a kind added here gets both.
 */
const prefixes = {
  supplier: orderPrefix.purchase,
  station: orderPrefix.stationOrder,
  cloudStore: orderPrefix.cloudOrder,
};

/**
 * The price is the caller's and is not compared with the stock's, which lets gifts and special
 * prices through the same way.
 */
export type Wanted = {
  product: Product;
  stock: Stock;
  count: number;
  priceCents: number;
  gift?: boolean;
};

/**
 * What a caller may decide about a new order; amounts left out of `cents` count as 0.
 */
export type Draft = Pick<ProductOrder, 'buyerId' | 'sellerId' | 'address'> &
  Partial<
    Pick<
      ProductOrder,
      | 'buyingStationId'
      | 'receivingStationId'
      | 'handOver'
      | 'expressName'
      | 'couponId'
      | 'pointsUsed'
      | 'message'
    >
  > & { wanted: Wanted[]; cents?: Partial<ProductOrder['cents']> };

/**
 * Call it before changing anything: it is what keeps a repeated or late move from taking effect
 * twice.
 */
export function expectState(order: ProductOrder, ...allowed: OrderState[]) {
  if (!allowed.includes(order.status)) refuse(400, '订单状态已变更，请刷新后重试');
}

/** Refuses goods that can't be had in these numbers. */
function expectInStock(wanted: readonly Wanted[]) {
  for (const { product, stock } of wanted) {
    if (!product.onShelf) refuse(400, `“${product.title}”已下架`);
    // Summed over all entries of the same stock, as a bought piece and a gift may share it: with 5
    // left, 3 bought and 3 free are refused although each would fit alone.
    const pieces = sumOf(wanted, (each) => (each.stock === stock ? each.count : 0));
    if (stock.number < pieces) refuse(400, `“${product.title}”库存不足`);
  }
}

function take(town: Town, { product, stock, count, priceCents, gift = false }: Wanted): OrderLine {
  const seller = sellerOf(town, product.sellerId);
  const { id: productId, title } = product;
  stock.number -= count;
  // True only for the sale that crosses the alert value: at an alert value of 10, going from 12 to
  // 9 warns, and going on from 9 to 7 does not warn again.
  const runsLow = stock.number <= stock.alertValue && stock.number + count > stock.alertValue;
  if (seller.kind === 'station' && runsLow) {
    warnOfGoods(town, product, goodsWarnings.lowStock, stock.picture);
  }
  // Copies title, picture and price, so that the line keeps what was bought when the product
  // changes.
  return {
    id: String(nextNumber(town, 'orderLine', 610_001)),
    productId,
    stockId: stock.id,
    title,
    attribute: stock.values.join(' '),
    picture: stock.picture,
    preferential: !!product.activity,
    priceCents,
    count,
    gift,
    inAfterSale: 0,
  };
}

const addStep = (town: Town, order: ProductOrder, step: number, text: string) =>
  order.steps.push({ step, text, at: town.now() });

/** Takes stock and points, and makes the order payable. */
export function placeOrder(town: Town, { wanted, cents, ...draft }: Draft) {
  // Comes before points and stock are touched, so goods that can't be had leave no trace.
  expectInStock(wanted);
  const { pointsUsed = 0, buyerId, buyingStationId } = draft;
  addPoints(town, buyerId, -pointsUsed, '下单抵扣');
  const seller = sellerOf(town, draft.sellerId);
  const order: ProductOrder = {
    ...draft,
    orderNum: newOrderNum(town, prefixes[seller.kind]),
    status: states.unpaid,
    lines: wanted.map((each) => take(town, each)),
    cents: { packing: 0, freight: 0, activity: 0, coupon: 0, points: 0, ...cents },
    pointsUsed,
    message: draft.message ?? '',
    remarks: [],
    placedAt: town.now(),
    steps: [],
    remindedAt: {},
    deletedByBuyer: false,
  };
  town.productOrders.push(order);
  addStep(town, order, 0, '订单已提交，等待商家处理');
  // Needs the finished order, since the amount due is added up from its lines and `cents`.
  openPayable(town, {
    orderNum: order.orderNum,
    payerId: buyerId,
    cents: dueCentsOf(order),
    channel: buyingStationId ? channels.supply : channels.mall,
    description: `${seller.name}${buyingStationId ? '采购' : '购物'}`,
    deadline: town.now() + payWithin,
  });
  tell(town, order, 'seller', '有新订单，等待买家付款');
  return order;
}

for (const prefix of Object.values(prefixes)) {
  definePayable(prefix, {
    paid(town, { orderNum }) {
      const order = findOrder(town.productOrders, orderNum);
      order.status = states.paid;
      order.paidAt = town.now();
      // Sold counts rise here and not on placing; `close` relies on `paidAt` to know whether to
      // lower them.
      for (const { productId, count } of order.lines) findProduct(town, productId).sold += count;
      tell(town, order, 'seller', '买家已付款，请及时发货');
    },
    // The clock closes the order, not one of its sides, so both are told.
    late(town, { orderNum }) {
      const order = findOrder(town.productOrders, orderNum);
      close(town, order, states.timedOut);
      tell(town, order, 'buyer', '订单超时未支付，已自动取消');
      tell(town, order, 'seller', '买家超时未支付，订单已关闭');
    },
  });
}

/**
 * Checks no status itself, so its callers must make sure that the order is still open; a second
 * run would give stock and points back again.
 */
function close(town: Town, order: ProductOrder, status: OrderState) {
  for (const { stockId, count } of order.lines) {
    const { product, stock } = findStock(town, stockId);
    stock.number += count;
    // An unpaid order was never counted as sold.
    if (order.paidAt) product.sold -= count;
  }
  addPoints(town, order.buyerId, order.pointsUsed, '订单关闭退回');
  closePayable(town, order.orderNum);
  order.status = status;
  order.closedAt = town.now();
}

/** Until it is shipped. Stock, points and money go back. */
export function cancelOrder(town: Town, order: ProductOrder, by: Side) {
  expectState(order, states.unpaid, states.paid);
  if (order.runner) refuse(400, '该订单已呼叫跑腿，暂时无法取消');
  close(town, order, by === 'buyer' ? states.cancelledByBuyer : states.cancelledBySeller);
  // Told after closing, because a notice copies the order's status as it is at that moment.
  if (by === 'buyer') tell(town, order, 'seller', '买家已取消订单');
  else tell(town, order, 'buyer', '商家已取消订单');
}

/** The buyer reminds of shipping, the seller of paying. */
export function remind(town: Town, order: ProductOrder, by: Side) {
  expectState(order, by === 'buyer' ? states.paid : states.unpaid);
  if (!mayRemind(town, order, by)) refuse(400, '今天已经提醒过了，明日再来吧');
  order.remindedAt[by] = town.now();
  if (by === 'buyer') tell(town, order, 'seller', '买家提醒您尽快发货');
  else tell(town, order, 'buyer', '商家提醒您尽快付款');
}

/** By express company, by the station itself, or with `riderPhone` by the runner that it called. */
export function shipOrder(town: Town, order: ProductOrder, riderPhone?: string) {
  expectState(order, states.paid);
  if (order.handOver?.mode === 1) refuse(400, '该订单由买家到店自提');
  // A called runner has to be known by phone before the goods leave; without a runner,
  // `riderPhone` has no effect.
  if (order.runner && !riderPhone) refuse(400, '该订单已呼叫跑腿');
  if (order.runner) order.runner.phone = riderPhone;
  // Only a station's own sale has `handOver`; it travels under the errand's number, or under the
  // order's own when the station delivers. Other parcels get a waybill number.
  if (order.handOver) {
    order.expressName = order.runner ? 'Tavi跑腿' : '服务站配送';
    order.expressOrderNum = order.runner?.errandNum ?? order.orderNum;
  } else {
    // Keeps the company that the buyer chose. It has to be set before the step below, whose text
    // names it.
    order.expressName ||= '德邦快递';
    order.expressOrderNum = String(nextNumber(town, 'waybill', 731_058_204_611));
  }
  order.status = states.shipped;
  order.shippedAt = town.now();
  addStep(
    town,
    order,
    1,
    order.handOver ? '商品已出站，正在为您配送' : `商家已发货，${order.expressName}已揽收`,
  );
  tell(town, order, 'buyer', '您的订单已发货', { expressNumber: order.expressOrderNum });
}

export function addTransit(town: Town, order: ProductOrder, text: string) {
  expectState(order, states.shipped);
  addStep(town, order, 2, text);
}

/**
 * Compares specifications by their values in order, since a station's copy of a product has stocks
 * of its own.
 */
const sameValues = (one: Stock) => (other: Stock) => one.values.join() === other.values.join();

/** The station's own product that a purchased line goes into. */
function stockedAs(town: Town, stationId: string, { stockId }: OrderLine) {
  const { product: supply, stock } = findStock(town, stockId);
  // A product from the same source that lacks this specification doesn't count, so the result may
  // be undefined and `stockUp` then makes a new product.
  return goodsOf(town, stationId).find(
    ({ sourceId, stocks }) => sourceId === supply.id && stocks.some(sameValues(stock)),
  );
}

/** With a shop's margin, ending in .9. */
function retailOf(town: Town, supply: Product, stationId: string) {
  const product = productFrom(town, supply, stationId);
  for (const stock of product.stocks) {
    // Half as much again, rounded up to a whole yuan, less 10 cents: 1230 becomes 1845, then 1900,
    // then 1890.
    stock.priceCents = Math.ceil((stock.priceCents * 1.5) / 100) * 100 - 10;
  }
  return product;
}

/** What a station has bought joins its stock; a product new to it stands off the shelf. */
function stockUp(town: Town, stationId: string, line: OrderLine) {
  const { product: supply, stock } = findStock(town, line.stockId);
  const own = stockedAs(town, stationId, line) ?? retailOf(town, supply, stationId);
  const held = own.stocks.find(sameValues(stock))!;
  // A return comes in with a negative count. The station may have sold some pieces since, so 3
  // held less 5 returned stops at 0.
  held.number = Math.max(0, held.number + line.count);
  // A return is no delivery and leaves the last one on record.
  if (line.count > 0) held.lastDelivery = { count: line.count, at: town.now() };
}

/** Puts what an evaluated purchase has brought on sale, once; closed goods hold back no others. */
export function shelvePurchase(town: Town, order: ProductOrder) {
  expectState(order, states.done);
  if (order.shelved) refuse(143, '商品已上架，请勿重复操作');
  const products = order.lines.map((line) => stockedAs(town, order.buyingStationId!, line)!);
  const closed = products.filter(({ applyState }) => applyState !== approvedForSale);
  // With nothing left to put on sale, this throws before any shelf or `shelved` changes. Two lines
  // of one product count twice on both sides, so the comparison still holds.
  if (closed.length === products.length) closed.forEach(expectApproved);
  for (const product of products) product.onShelf = !closed.includes(product);
  order.shelved = true;
  return closed;
}

/** Puts what is still to be had of an order into its buyer's cart or purchase list. */
export function buyAgain(town: Town, { buyerId, buyingStationId, sellerId, lines }: ProductOrder) {
  const wanted = lines
    .filter(({ gift }) => !gift)
    .map(({ stockId, count }) => ({ ...findStock(town, stockId), count }));
  // A line goes in whole or not at all: 5 wanted with 4 in stock is left out.
  const toBeHad = wanted.filter(
    ({ product, stock, count }) => product.onShelf && stock.number >= count,
  );
  // With nothing to be had, the cart tells why.
  addToCart(town, buyingStationId ?? buyerId, toBeHad.length ? toBeHad : wanted, {
    cloudStoreId: sellerId,
  });
}

/** Of what the buyer has paid, a station has all, and a cloud store its share of the goods. */
function earnedFrom(town: Town, order: ProductOrder, paidCents: number) {
  if (sellerOf(town, order.sellerId).kind !== 'cloudStore') return paidCents;
  const share = sumOf(order.lines, ({ priceCents, count }) => keepersShareOf(priceCents) * count);
  // In proportion to what is paid: of a share of 600 on 5000 due, 2500 paid earns 300.
  return Math.round((share * paidCents) / dueCentsOf(order));
}

function creditSeller(town: Town, order: ProductOrder, cents: number, description: string) {
  const { kind, userId } = sellerOf(town, order.sellerId);
  // A supplier has no wallet here, so neither its sales nor its refunds are booked. Negative
  // `cents` take money back from the other sellers.
  if (kind === 'supplier') return;
  credit(town, { userId, cents, channel: channels[kind], description, orderNum: order.orderNum });
}

/**
 * Shared by signing and pickup, which check the status. Running it twice would pay the seller,
 * reward the buyer and stock the station twice.
 */
function arrive(town: Town, order: ProductOrder, text: string) {
  order.status = states.received;
  order.receivedAt = town.now();
  addStep(town, order, 3, text);
  creditSeller(town, order, earnedFrom(town, order, dueCentsOf(order)), '商品销售收入');
  addPoints(town, order.buyerId, pointsEarnedBy(order), '购物奖励');
  const stationId = order.buyingStationId;
  if (stationId) for (const line of order.lines) stockUp(town, stationId, line);
}

/** The buyer signs: the seller is paid, and a customer earns points. */
export function receiveOrder(town: Town, order: ProductOrder) {
  expectState(order, states.shipped);
  arrive(town, order, `订单已签收，签收人：${order.address.contactUser}`);
  tell(town, order, 'seller', '买家已确认收货');
}

/** The station has handed the goods over its counter. */
export function confirmPickup(town: Town, order: ProductOrder) {
  expectState(order, states.paid);
  if (order.handOver?.mode !== 1) refuse(400, '该订单不是自提订单');
  // Goes from paid straight to received; a pickup is never shipped.
  arrive(town, order, `已在${sellerOf(town, order.sellerId).name}自提`);
  tell(town, order, 'buyer', '您的订单已完成自提');
}

/** For an after-sale: the money goes from the seller's wallet back to the buyer's. */
export function refundOrder(town: Town, order: ProductOrder, cents: number) {
  const back = refund(town, order.orderNum, cents);
  const left = dueCentsOf(order) - town.payables.get(order.orderNum)!.refundedCents;
  // The difference of two rounded earnings, so that partial refunds add up to what was earned.
  // With a share of 333 on 1000 due, two refunds of 500 take 166 and 167, where rounding each
  // alone would take 167 twice.
  const lost = earnedFrom(town, order, left + back) - earnedFrom(town, order, left);
  creditSeller(town, order, -lost, '售后退款');
}

/** Returned pieces join the seller's stock again, and leave that of a station that had bought them. */
export function takeBack(town: Town, order: ProductOrder, line: OrderLine, count: number) {
  findStock(town, line.stockId).stock.number += count;
  // Passes a copy with the count negated; the order's own line keeps what was bought.
  if (order.buyingStationId) stockUp(town, order.buyingStationId, { ...line, count: -count });
}

type Verdict = {
  line: OrderLine;
  level: number;
  packagingLevel?: number;
  deliveryLevel?: number;
  text: string;
  pictures?: string[];
  anonymous?: boolean;
};

/** Writes a review of each line's product, and ends the order. */
export function evaluateOrder(town: Town, order: ProductOrder, verdicts: readonly Verdict[]) {
  expectState(order, states.received);
  const { userId, userNickName, userAvatarUrl } = personOf(town, order.buyerId);
  for (const { line, text, pictures = [], anonymous, ...levels } of verdicts) {
    // Kept on the line, as `followUpOrder` finds the review by it.
    line.reviewId = String(nextNumber(town, 'review', 90_000_001));
    const { reviews } = findProduct(town, line.productId);
    reviews.unshift({
      id: line.reviewId,
      userId,
      nickName: anonymous ? '匿名用户' : userNickName,
      avatar: anonymous ? '' : userAvatarUrl,
      ...levels,
      text,
      pictures,
      options: line.attribute,
      at: town.now(),
      likes: 0,
      likedBy: new Set(),
      replies: [],
    });
    // Seeds evaluate in the past.
    reviews.sort((a, b) => b.at - a.at);
  }
  // Ends the time for after-sales too, which are open only to received orders.
  order.status = states.done;
  order.evaluation = { id: String(nextNumber(town, 'evaluation', 70_001)), followedUp: false };
  tell(town, order, 'seller', '买家已评价订单');
}

/** Adds to the reviews of an evaluated order, once. */
export function followUpOrder(town: Town, order: ProductOrder, verdicts: readonly Verdict[]) {
  // Refuses an order without an evaluation as well as one already followed up, since only an
  // explicit false passes.
  if (order.evaluation?.followedUp !== false) refuse(400, '该订单不能再追加评价');
  if (verdicts.length === 0) refuse(400, '追评不能为空');
  for (const { line, text, pictures = [] } of verdicts) {
    const review = findProduct(town, line.productId).reviews.find(({ id }) => id === line.reviewId);
    if (review) review.followUp = { text, pictures, at: town.now() };
  }
  order.evaluation.followedUp = true;
  tell(town, order, 'seller', '买家追加了评价');
}

/** Hides it from its buyer alone. */
export function deleteOrder(town: Town, order: ProductOrder) {
  // Relies on the order of the states: received, done and closed ones all stand at or above
  // `received`.
  if (order.status < states.received) refuse(400, '订单尚未完成，不能删除');
  order.deletedByBuyer = true;
  noteOrderDeleted(town, subjectOf(town, order, 'buyer'), order.orderNum);
}
