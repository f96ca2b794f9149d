import { roles } from '@/api/common/roles';
import type { RegionIds } from '@/api/personal/addressBook';
import { orderStates, type OrderAddress, type OrderState } from '@/api/shopping/orders';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { asSeller, sellerOf } from '../goods/sellers';
import { sumOf } from '../money';
import type { Position } from '../places/places';
import { asStation, asUser, type Subject } from '../roles';
import { notify, type OrderNews } from '../social/notices';
import { dayOf, newestFirst } from '../time';

/** One specification as it was bought; later changes of the product don't reach it. */
export type OrderLine = {
  id: string;
  productId: string;
  stockId: string;
  title: string;
  attribute: string;
  picture: string;
  preferential: boolean;
  /** Of one piece; 0 for a gift. */
  priceCents: number;
  count: number;
  gift: boolean;
  /** Pieces that an after-sale holds or has settled. */
  inAfterSale: number;
  /** In the product's `reviews`. */
  reviewId?: string;
};

export type Side = 'buyer' | 'seller';

/** What one seller sells to one buyer: a customer's order, a station's sale, a station's purchase. */
export type ProductOrder = {
  orderNum: string;
  status: OrderState;
  /** Who pays; for a purchase the keeper. */
  buyerId: string;
  /** Only a purchase has it: the station that buys. */
  buyingStationId?: string;
  sellerId: string;
  lines: OrderLine[];
  address: OrderAddress & RegionIds & Position;
  /** The station that receives the parcel for the buyer. */
  receivingStationId?: string;
  /** A station's sale: 0 delivered, 1 fetched at the station, and when ("yyyy-MM-dd HH:mm:ss"). */
  handOver?: { mode: 0 | 1; time: string };
  /** The company that the buyer chose; from shipping on, whoever carries it. */
  expressName?: string;
  expressOrderNum?: string;
  /** The errand that the station has called for it, and once picked up its rider's phone. */
  runner?: { errandNum: string; phone?: string };
  cents: { packing: number; freight: number; activity: number; coupon: number; points: number };
  pointsUsed: number;
  /** Taken off a purchase. */
  couponId?: string;
  /** The buyer's. */
  message: string;
  /** The seller's own, newest first. */
  remarks: string[];
  placedAt: number;
  paidAt?: number;
  shippedAt?: number;
  receivedAt?: number;
  closedAt?: number;
  /** Oldest first: 0 placed, 1 shipped, 2 on its way, 3 signed for. */
  steps: { step: number; text: string; at: number }[];
  /** When each side last reminded the other. */
  remindedAt: Partial<Record<Side, number>>;
  evaluation?: { id: string; followedUp: boolean };
  /** A purchase whose goods were put on sale with one tap. */
  shelved?: boolean;
  deletedByBuyer: boolean;
};

/** Oldest first. */
export const emptyProductOrders = () => ({ productOrders: [] as ProductOrder[] });

export const piecesOf = ({ lines }: ProductOrder) => sumOf(lines, ({ count }) => count);

export const goodsCentsOf = (lines: readonly Pick<OrderLine, 'priceCents' | 'count'>[]) =>
  sumOf(lines, ({ priceCents, count }) => priceCents * count);

/** What every side is shown, and what is paid, earned and refunded. */
export function addUp(goods: number, cents: ProductOrder['cents']) {
  const off = cents.activity + cents.coupon + cents.points;
  return { ...cents, goods, off, due: goods + cents.packing + cents.freight - off };
}

export const amountsOf = ({ lines, cents }: ProductOrder) => addUp(goodsCentsOf(lines), cents);

export const dueCentsOf = (order: ProductOrder) => amountsOf(order).due;

/** Paid, and not cancelled since. */
export const isPaidFor = ({ status }: ProductOrder) =>
  status >= orderStates.paid && status <= orderStates.done;

/** A customer earns a point for each yuan paid, on receipt. */
export const pointsEarnedBy = (order: ProductOrder) =>
  order.buyingStationId || order.status > orderStates.done
    ? 0
    : Math.floor(dueCentsOf(order) / 100);

/** Once a day. */
export function mayRemind(town: Town, order: ProductOrder, side: Side) {
  const last = order.remindedAt[side];
  return last === undefined || dayOf(last) !== dayOf(town.now());
}

const listed = (town: Town, keeps: (order: ProductOrder) => boolean) =>
  newestFirst(town.productOrders.filter(keeps), ({ placedAt }) => placedAt);

/** These three lists are newest first; the buyer's leave out what the buyer deleted. */
export const ordersOfCustomer = (town: Town, userId: string) =>
  listed(town, (each) => each.buyerId === userId && !each.buyingStationId && !each.deletedByBuyer);

export const purchasesOf = (town: Town, stationId: string) =>
  listed(town, (each) => each.buyingStationId === stationId && !each.deletedByBuyer);

export const salesOf = (town: Town, sellerId: string) =>
  listed(town, (each) => each.sellerId === sellerId);

/** Looks in one of the lists above, so that a stranger's order is refused like an unknown one. */
export const findOrder = (orders: readonly ProductOrder[], orderNum: unknown) =>
  orders.find((order) => order.orderNum === orderNum) ?? refuse(400, '订单不存在');

export const hasOpenOrders = (town: Town, userId: string) =>
  town.productOrders.some(
    ({ buyerId, sellerId, status }) =>
      status < orderStates.received && (buyerId === userId || sellerId === userId),
  );

export const subjectOf = (town: Town, order: ProductOrder, side: Side): Subject => {
  if (side === 'seller') return asSeller(sellerOf(town, order.sellerId));
  return order.buyingStationId ? asStation(order.buyingStationId) : asUser(order.buyerId);
};

/** Leaves one side a notice about the order as it stands now. */
export function tell(
  town: Town,
  order: ProductOrder,
  side: Side,
  change: string,
  more?: Pick<OrderNews, 'expressNumber' | 'serviceNumber'>,
) {
  const to = subjectOf(town, order, side);
  // A cloud store's supplier sends and answers; its keeper has no page of the order.
  if (to.role === roles.cloudStore) return;
  const { title, picture } = order.lines[0]!;
  notify(town, to, {
    kind: 'order',
    orderNum: order.orderNum,
    orderStatus: order.status,
    change,
    title,
    cover: picture,
    isCall: !!order.runner,
    ...more,
  });
}
