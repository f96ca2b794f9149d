/*
 * Works out what a set of cart lines costs and turns the result into orders. `quotesFor` groups
 * the lines by seller and settles courier, coupon and amounts for each group. `groupView` shows
 * such a quote to the app and `draftOf` makes an order draft of it, so the sums shown and the sums
 * ordered come from the same calculation. `placeOrders` then places the drafts and answers with a
 * single number to pay under. Amounts are in cents until a view converts them.
 */
import { freightToAgree, type ConfirmGroup } from '@/api/shopping/checkout';
import { groupedBy, type CartLine } from '@/sandbox/books/goods/cart';
import { priceLines } from '@/sandbox/books/goods/pricing';
import { sellerOf } from '@/sandbox/books/goods/sellers';
import { shippingOf, type Destination } from '@/sandbox/books/goods/shipping';
import { yuan } from '@/sandbox/books/money';
import { newOrderNum } from '@/sandbox/books/numbers';
import { bestCoupon } from '@/sandbox/books/orders/coupons';
import { placeOrder, type Draft } from '@/sandbox/books/orders/moves';
import { addUp } from '@/sandbox/books/orders/order';
import { bundlePayables } from '@/sandbox/books/payables';
import type { Town } from '@/sandbox/town';

type Confirmation = { entryIds: string[]; addressId?: string; receivingStationId?: string };

/** By user: what the last init was asked for and later calls don't repeat. */
export const emptyConfirmations = () => ({ confirmations: new Map<string, Confirmation>() });

type Choice = { companyId?: string; message?: string; pickup?: boolean };

/**
 * In cents, so 1 yuan an order, charged when the seller is a station.
 */
const stationPacking = 100;

/** One parcel holds a seller's goods, and costs what the dearest of them would alone. */
function carriersOf(town: Town, lines: readonly CartLine[], to: Destination | undefined) {
  const offers = lines.map(({ product }) => shippingOf(town, product, to));
  // Companies offered for any of the goods are kept, even if some other product in the parcel
  // doesn't list them.
  const all = offers.flatMap(({ companies }) => companies);
  // If a company asks 800 cents for one product and 1200 for another, the parcel costs 1200 with
  // it, not 2000. Name and other details come from its first offer.
  const companies = groupedBy(all, ({ id }) => id).map((same) => ({
    ...same[0],
    cents: Math.max(...same.map(({ cents }) => cents)),
  }));
  // The first product that has a usual company settles it for the parcel.
  return { companies, usualId: offers.find(({ usual }) => usual)?.usual?.id };
}

/** What the rows cost, a seller at a time: the init shows these quotes and the create orders them. */
export const quotesFor = (
  town: Town,
  rows: readonly CartLine[],
  to: Destination | undefined,
  choiceFor: (sellerId: string) => Choice,
) =>
  groupedBy(rows, ({ sellerId }) => sellerId).map((lines) => {
    const seller = sellerOf(town, lines[0].sellerId);
    const choice = choiceFor(seller.id);
    const { companies, usualId } = carriersOf(town, lines, to);
    // Wishes in order of rank: the buyer's choice, then the companies set on the cart lines, then
    // the usual one. A wish that isn't on offer, or is undefined, matches nothing and the next one
    // moves up. If none matches, `company` is undefined.
    const [company] = [choice.companyId, ...lines.map((line) => line.companyId), usualId].flatMap(
      (wanted) => companies.filter(({ id }) => id === wanted),
    );
    const priced = priceLines(town, lines);
    const between = { stationId: lines[0].owner, supplierId: seller.id };
    const coupon = bestCoupon(town, between, priced.goodsCents);
    // A coupon's `off` is in yuan, so 5 becomes 500 cents here. Freight is 0 for pickup and also
    // while no company is found; `groupView` tells these two cases apart. Points start at 0 and
    // are filled in by `draftOf`.
    const cents = {
      packing: seller.kind === 'station' ? stationPacking : 0,
      freight: choice.pickup ? 0 : (company?.cents ?? 0),
      activity: priced.reductionCents,
      coupon: (coupon?.off ?? 0) * 100,
      points: 0,
    };
    const amounts = addUp(priced.goodsCents, cents);
    return { ...priced, seller, choice, companies, company, coupon, cents, amounts };
  });

export type Quote = ReturnType<typeof quotesFor>[number];

/** The first names all that comes off: the app shows no other. */
function activitiesOf({ lines, cents }: Quote) {
  // A set, because several lines can belong to the same activity and its name should appear once.
  const names = new Set(lines.flatMap(({ product }) => product.activity?.name ?? []));
  const off = [
    cents.activity && `满减${yuan(cents.activity)}元`,
    cents.coupon && `优惠券减${yuan(cents.coupon)}元`,
  ];
  // With nothing taken off, the joined text is empty and gets filtered out before numbering, so
  // the ids still start at 1.
  return [off.filter(Boolean).join('，'), ...names]
    .filter(Boolean)
    .map((activityName, index) => ({ id: String(index + 1), activityName }));
}

/**
 * Without a company, pickup sends an empty choice and delivery sends `freightToAgree`, so a
 * freight of 0 isn't mistaken for a free delivery. The detail ids start with the seller's id,
 * since the same company can appear under several sellers.
 */
export const groupView = (quote: Quote): ConfirmGroup => ({
  chooseLogisticsCompany: quote.company?.id ?? (quote.choice.pickup ? '' : freightToAgree),
  orderRemark: quote.choice.message ?? '',
  productFreight: quote.cents.freight / 100,
  productFreightStr: yuan(quote.cents.freight),
  packingFee: quote.cents.packing / 100,
  packingFeeStr: yuan(quote.cents.packing),
  serviceStationActivitySimpleDtoList: activitiesOf(quote),
  supplierLogisticsCompanyFreightDetailDtoList: quote.companies.map(({ id, name, cents }) => ({
    id: `${quote.seller.id}-${id}`,
    logisticsCompanyId: id,
    expressName: name,
    productFreightStr: yuan(cents),
  })),
});

/**
 * Carries the quote's amounts over unchanged, apart from the points, which the caller supplies in
 * cents. A station's order names no courier.
 */
export const draftOf = (quote: Quote, pointsCents = 0) => ({
  sellerId: quote.seller.id,
  wanted: quote.lines.map(({ product, stock, count, unitCents }) => ({
    product,
    stock,
    count,
    priceCents: unitCents,
  })),
  expressName: quote.seller.kind === 'station' ? undefined : quote.company?.name,
  message: quote.choice.message,
  couponId: quote.coupon?.id,
  cents: { ...quote.cents, points: pointsCents },
});

/** One order a seller. The number pays them all; each can also be paid under its own. */
export function placeOrders(town: Town, drafts: readonly Draft[]) {
  // Needs at least one draft, as the numbers below are taken from the first order.
  const numbers = drafts.map((draft) => placeOrder(town, draft).orderNum);
  if (numbers.length === 1) return { orderNum: numbers[0]! };
  // The shared number starts with the same two characters as the first order's, so code that reads
  // a number's prefix treats both alike. Two drafts thus use three numbers: one for each order and
  // one for the bundle.
  const orderNum = newOrderNum(town, numbers[0]!.slice(0, 2));
  bundlePayables(town, orderNum, numbers);
  return { orderNum };
}
