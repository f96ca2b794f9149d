import { afterSaleKinds as kinds, type AfterSaleKind } from '@/api/shopping/afterSale';
import { orderStates } from '@/api/shopping/orders';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { sellerOf } from '../goods/sellers';
import { sumOf, yuan } from '../money';
import { newOrderNum } from '../numbers';
import { noticesFor } from '../social/notices';
import { newestFirst } from '../time';
import { refundOrder, takeBack } from './moves';
import {
  dueCentsOf,
  goodsCentsOf,
  subjectOf,
  tell,
  type OrderLine,
  type ProductOrder,
  type Side,
} from './order';

export type Pieces = { line: OrderLine; count: number };

/** A buyer's wish for a refund, a return or an exchange: one record for buyer and seller. */
export type AfterSale = {
  applyNumber: string;
  kind: AfterSaleKind;
  order: ProductOrder;
  pieces: Pieces[];
  /** 0 for an exchange. */
  cents: number;
  reason: string;
  phone: string;
  pictures: string[];
  /** `sendBack`: the seller has agreed and waits for the goods. */
  state: 'waiting' | 'sendBack' | 'settled' | 'refused';
  appliedAt: number;
  decision?: { at: number; note: string };
  settledAt?: number;
  deletedByBuyer: boolean;
};

/** Oldest first. */
export const emptyAfterSales = () => ({ afterSales: [] as AfterSale[] });

export const kindNames = ['换货', '退货', '退款'] as const;

const listed = (town: Town, keeps: (each: AfterSale) => boolean) =>
  newestFirst(town.afterSales.filter(keeps), ({ appliedAt }) => appliedAt);

/** These four lists are newest first. */
export const afterSalesOf = (town: Town, { orderNum }: ProductOrder) =>
  listed(town, ({ order }) => order.orderNum === orderNum);

export const afterSalesOfCustomer = (town: Town, userId: string) =>
  listed(
    town,
    ({ order, deletedByBuyer }) =>
      order.buyerId === userId && !order.buyingStationId && !deletedByBuyer,
  );

export const afterSalesOfPurchases = (town: Town, stationId: string) =>
  listed(town, ({ order }) => order.buyingStationId === stationId);

export const afterSalesOfSeller = (town: Town, sellerId: string) =>
  listed(town, ({ order }) => order.sellerId === sellerId);

/** Looks in one of the lists above, so that a stranger's is refused like an unknown one. */
export const findAfterSale = (all: readonly AfterSale[], applyNumber: unknown) =>
  all.find((each) => each.applyNumber === applyNumber) ?? refuse(400, '售后记录不存在');

export const isUnderWay = ({ state }: AfterSale) => state === 'waiting' || state === 'sendBack';

export const hasOpenAfterSale = (town: Town, userId: string) =>
  town.afterSales.some(
    (each) => isUnderWay(each) && (each.order.buyerId === userId || each.order.sellerId === userId),
  );

/** How many wait for this seller's decision. */
export const undecidedCount = (town: Town, sellerId: string) =>
  afterSalesOfSeller(town, sellerId).filter(({ state }) => state === 'waiting').length;

const hasPiecesLeft = ({ lines }: ProductOrder) =>
  lines.some(({ gift, count, inAfterSale }) => !gift && inAfterSale < count);

/** The most that an application may take of a line. A gift goes back only with bought goods. */
export const piecesLeft = (order: ProductOrder, line: OrderLine) =>
  hasPiecesLeft(order) ? line.count - line.inAfterSale : 0;

/** What was paid and is neither refunded nor asked for. */
const centsLeft = (town: Town, order: ProductOrder) =>
  dueCentsOf(order) -
  sumOf(afterSalesOf(town, order), ({ state, cents }) => (state === 'refused' ? 0 : cents));

/** Once every piece of a purchase has had its after-sale, the rest of the money may be asked for. */
const isRefundOnly = (town: Town, order: ProductOrder) =>
  !!order.buyingStationId &&
  !hasPiecesLeft(order) &&
  !afterSalesOf(town, order).some(isUnderWay) &&
  centsLeft(town, order) > 0;

export const mayApply = (town: Town, order: ProductOrder) =>
  order.status === orderStates.received && (hasPiecesLeft(order) || isRefundOnly(town, order));

export function expectApplicable(town: Town, order: ProductOrder) {
  if (order.status === orderStates.done) refuse(400, '订单已评价，不可申请售后');
  if (!mayApply(town, order)) refuse(400, '该订单当前不可申请售后');
}

/** The pieces' share of what was paid; the shares of all pieces add up to the cent. */
export function ceilingOf(town: Town, order: ProductOrder, pieces: readonly Pieces[]) {
  const left = centsLeft(town, order);
  if (isRefundOnly(town, order)) return left;
  const shareOf = (worth: number) =>
    Math.round((dueCentsOf(order) * worth) / goodsCentsOf(order.lines));
  const taken = sumOf(order.lines, (line) => line.priceCents * line.inAfterSale);
  const chosen = sumOf(pieces, ({ line, count }) => line.priceCents * count);
  return Math.min(left, shareOf(taken + chosen) - shareOf(taken));
}

const report = (town: Town, { order, applyNumber }: AfterSale, side: Side, change: string) =>
  tell(town, order, side, change, { serviceNumber: applyNumber });

export type Wish = Pick<AfterSale, 'kind' | 'pieces' | 'cents' | 'reason' | 'phone' | 'pictures'>;

/** Holds the pieces and the money against further applications. */
export function applyForAfterSale(town: Town, order: ProductOrder, wish: Wish) {
  expectApplicable(town, order);
  const { kind, pieces } = wish;
  const refundOnly = isRefundOnly(town, order);
  if (refundOnly && kind !== kinds.refund) refuse(400, '该订单只能申请退款');
  if (!refundOnly && pieces.every(({ line }) => line.gift)) {
    refuse(400, pieces.length ? '赠品不能单独申请售后' : '请选择需要售后的商品');
  }
  const cents = kind === kinds.exchange ? 0 : wish.cents;
  const ceiling = ceilingOf(town, order, pieces);
  if (kind !== kinds.exchange && !(cents > 0)) refuse(400, '退款金额必须大于0');
  if (cents > ceiling) refuse(400, `退款金额不能超过￥${yuan(ceiling)}`);

  for (const { line, count } of pieces) line.inAfterSale += count;
  const afterSale: AfterSale = {
    ...wish,
    applyNumber: newOrderNum(town, String(kind)),
    order,
    pieces: refundOnly
      ? order.lines.filter(({ gift }) => !gift).map((line) => ({ line, count: 0 }))
      : pieces,
    cents,
    state: 'waiting',
    appliedAt: town.now(),
    deletedByBuyer: false,
  };
  town.afterSales.push(afterSale);
  report(town, afterSale, 'seller', `买家申请${kindNames[kind]}，请及时处理`);
  return afterSale;
}

function decide(town: Town, afterSale: AfterSale, note: string) {
  if (afterSale.state !== 'waiting') refuse(400, '该售后申请已处理，请刷新后查看');
  afterSale.decision = { at: town.now(), note };
}

function settle(town: Town, afterSale: AfterSale) {
  const { order, kind, cents, pieces } = afterSale;
  afterSale.state = 'settled';
  afterSale.settledAt = town.now();
  refundOrder(town, order, cents);
  if (kind === kinds.return)
    for (const each of pieces) takeBack(town, order, each.line, each.count);
  const refunded = cents ? `，￥${yuan(cents)}已退回钱包` : '';
  report(town, afterSale, 'buyer', `${kindNames[kind]}成功${refunded}`);
}

/** A refund is settled at once, and so is everything at a station, where goods cross the counter. */
export function agreeToAfterSale(town: Town, afterSale: AfterSale) {
  const { order, kind } = afterSale;
  decide(town, afterSale, `商家同意${kindNames[kind]}`);
  if (kind === kinds.refund || sellerOf(town, order.sellerId).kind === 'station') {
    return settle(town, afterSale);
  }
  afterSale.state = 'sendBack';
  report(town, afterSale, 'buyer', `商家已同意${kindNames[kind]}，请寄回商品`);
}

/** The goods have come back to the seller. */
export function finishAfterSale(town: Town, afterSale: AfterSale) {
  if (afterSale.state !== 'sendBack') refuse(400, '该售后申请不在等待寄回商品');
  settle(town, afterSale);
}

/** The pieces may be applied for again. */
export function refuseAfterSale(town: Town, afterSale: AfterSale, reason: string) {
  if (!reason.trim()) refuse(400, '拒绝原因不能为空');
  decide(town, afterSale, reason);
  afterSale.state = 'refused';
  for (const { line, count } of afterSale.pieces) line.inAfterSale -= count;
  report(town, afterSale, 'buyer', `商家拒绝了您的${kindNames[afterSale.kind]}申请`);
}

/** Hides it from its buyer alone. */
export function deleteAfterSale(town: Town, afterSale: AfterSale) {
  if (isUnderWay(afterSale)) refuse(400, '售后尚未结束，不能删除');
  afterSale.deletedByBuyer = true;
  for (const notice of noticesFor(town, [subjectOf(town, afterSale.order, 'buyer')], 'order')) {
    if (notice.serviceNumber === afterSale.applyNumber) notice.deleted = true;
  }
}
