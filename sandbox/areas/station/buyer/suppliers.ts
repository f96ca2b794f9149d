/*
 * Keeps a station's decisions about its suppliers and the invitations those suppliers send it. The
 * list of suppliers is not stored: it is worked out from paid orders, and a tie only adds a block
 * or a deletion time to it. Inviting reads the same ties to turn a blocked supplier away, then
 * saves the invitation with some of the goods the supplier has on the shelf.
 */
import { groupedBy } from '@/sandbox/books/goods/cart';
import { findSupplier } from '@/sandbox/books/goods/sellers';
import { sumOf } from '@/sandbox/books/money';
import { nextNumber } from '@/sandbox/books/numbers';
import { offerCoupon, type Between, type Coupon } from '@/sandbox/books/orders/coupons';
import { dueCentsOf, isPaidFor } from '@/sandbox/books/orders/order';
import { findStation } from '@/sandbox/books/places/stations';
import { refuse } from '@/sandbox/server/call';
import type { Acts } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';

/** What a station has decided about a supplier. */
type Tie = Between & { blocked: boolean; deletedAt?: number };

/**
 * Goods are held by id, so their title, price and shelf state are read when the invitation is
 * shown, not when it is sent.
 */
export type Invitation = Between & {
  id: string;
  guide: string;
  productIds: string[];
  coupon?: Coupon;
  at: number;
  handled: boolean;
};

export const emptySupplierTies = () => ({
  supplierTies: [] as Tie[],
  invitations: [] as Invitation[],
});

/**
 * Looks without creating. Undefined means nothing has been decided, which the readers here take as
 * neither blocked nor deleted.
 */
const findTie = (town: Town, { stationId, supplierId }: Between) =>
  town.supplierTies.find((tie) => tie.stationId === stationId && tie.supplierId === supplierId);

/**
 * Adds an unblocked tie on first use and returns the stored object itself, so a change made to the
 * result is a change to the town's record.
 */
export function tieOf(town: Town, between: Between) {
  if (!findTie(town, between)) town.supplierTies.push({ ...between, blocked: false });
  return findTie(town, between)!;
}

export const onOfferBy = (town: Town, supplierId: string) =>
  town.supplies.filter(({ sellerId, onShelf }) => onShelf && sellerId === supplierId);

/** Whom the station has paid, the latest first. A deleted one returns with the next purchase. */
export function suppliersOf(town: Town, stationId: string) {
  const paid = town.productOrders
    .filter((order) => order.buyingStationId === stationId && isPaidFor(order))
    .sort((a, b) => b.paidAt! - a.paidAt!);
  // Relies on the groups keeping the sorted order, so that the first order of a group is the
  // latest purchase.
  return groupedBy(paid, ({ sellerId }) => sellerId).flatMap((orders) => {
    const [{ sellerId: supplierId, paidAt }] = orders;
    const { blocked = false, deletedAt = 0 } = findTie(town, { stationId, supplierId }) ?? {};
    // With a deletion at 500, a latest purchase at 500 stays hidden and one at 501 brings the
    // supplier back. The sum then covers the older orders too.
    if (paidAt! <= deletedAt) return [];
    return { ...findSupplier(town, supplierId), blocked, cents: sumOf(orders, dueCentsOf) };
  });
}

/** The newest first. */
export const invitationsOf = (town: Town, stationId: string, handled: boolean) =>
  town.invitations
    .filter((each) => each.stationId === stationId && each.handled === handled)
    .sort((a, b) => b.at - a.at);

type Offer = { guide: string; products: number; off?: number; received?: boolean };

export function invite(town: Town, between: Between, { guide, products, off, received }: Offer) {
  if (findTie(town, between)?.blocked) refuse(400, '该服务站已屏蔽这家供应商');
  // An `off` that is missing, 0 or NaN gives no coupon.
  const invitation: Invitation = {
    ...between,
    id: String(nextNumber(town, 'invitation', 73_001)),
    guide,
    productIds: onOfferBy(town, between.supplierId)
      .slice(0, products)
      .map(({ id }) => id),
    coupon: off ? offerCoupon(town, between, off, !!received) : undefined,
    at: town.now(),
    handled: false,
  };
  town.invitations.push(invitation);
  return invitation;
}

export const supplierActs: Acts = {
  /** `coupon`: so many yuan off. */
  invite(town, { stationId = 7006, supplierId = 8003, text = '新货到仓，欢迎来店里看看', coupon }) {
    const between = {
      stationId: findStation(town, String(stationId)).id,
      supplierId: findSupplier(town, String(supplierId)).id,
    };
    // Without a coupon in the call this passes NaN, which `invite` treats as no coupon.
    const { id } = invite(town, between, { guide: String(text), products: 3, off: Number(coupon) });
    return { stationInvitationId: id };
  },
};
