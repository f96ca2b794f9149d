import { freightToAgree, type ConfirmGroup } from '@/api/shopping/checkout';
import { groupedBy, type CartLine } from '@/sandbox/books/goods/cart';
import { priceLines } from '@/sandbox/books/goods/pricing';
import { sellerOf } from '@/sandbox/books/goods/sellers';
import { shippingOf, type Destination } from '@/sandbox/books/goods/shipping';
import { yuan } from '@/sandbox/books/money';
import { newOrderNum } from '@/sandbox/books/numbers';
import { placeOrder, type Draft } from '@/sandbox/books/orders/moves';
import { bundlePayables } from '@/sandbox/books/payables';
import type { Town } from '@/sandbox/town';

type Confirmation = { entryIds: string[]; addressId?: string; receivingStationId?: string };

/** By user: what the last init was asked for and later calls don't repeat. */
export const emptyConfirmations = () => ({ confirmations: new Map<string, Confirmation>() });

type Choice = { companyId?: string; message?: string; pickup?: boolean };

const stationPacking = 100;

/** One parcel holds a seller's goods, and costs what the dearest of them would alone. */
function carriersOf(town: Town, lines: readonly CartLine[], to: Destination | undefined) {
  const offers = lines.map(({ product }) => shippingOf(town, product, to));
  const all = offers.flatMap(({ companies }) => companies);
  const companies = groupedBy(all, ({ id }) => id).map((same) => ({
    ...same[0],
    cents: Math.max(...same.map(({ cents }) => cents)),
  }));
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
    const [company] = [choice.companyId, ...lines.map((line) => line.companyId), usualId].flatMap(
      (wanted) => companies.filter(({ id }) => id === wanted),
    );
    const priced = priceLines(town, lines);
    const freightCents = choice.pickup ? 0 : (company?.cents ?? 0);
    const packingCents = seller.kind === 'station' ? stationPacking : 0;
    const dueCents = priced.totalCents + freightCents + packingCents;
    return { ...priced, seller, choice, companies, company, freightCents, packingCents, dueCents };
  });

export type Quote = ReturnType<typeof quotesFor>[number];

function activitiesOf({ lines, reductionCents }: Quote) {
  const names = new Set(lines.flatMap(({ product }) => product.activity?.name ?? []));
  return [...(reductionCents ? [`满减优惠，已减${yuan(reductionCents)}元`] : []), ...names].map(
    (activityName, index) => ({ id: String(index + 1), activityName }),
  );
}

export const groupView = (quote: Quote): ConfirmGroup => ({
  chooseLogisticsCompany: quote.company?.id ?? (quote.choice.pickup ? '' : freightToAgree),
  orderRemark: quote.choice.message ?? '',
  productFreight: quote.freightCents / 100,
  productFreightStr: yuan(quote.freightCents),
  packingFee: quote.packingCents / 100,
  packingFeeStr: yuan(quote.packingCents),
  serviceStationActivitySimpleDtoList: activitiesOf(quote),
  supplierLogisticsCompanyFreightDetailDtoList: quote.companies.map(({ id, name, cents }) => ({
    id: `${quote.seller.id}-${id}`,
    logisticsCompanyId: id,
    expressName: name,
    productFreightStr: yuan(cents),
  })),
});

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
  cents: {
    packing: quote.packingCents,
    freight: quote.freightCents,
    activity: quote.reductionCents,
    points: pointsCents,
  },
});

/** One order a seller. The number pays them all; each can also be paid under its own. */
export function placeOrders(town: Town, drafts: readonly Draft[]) {
  const numbers = drafts.map((draft) => placeOrder(town, draft).orderNum);
  if (numbers.length === 1) return { orderNum: numbers[0]! };
  const orderNum = newOrderNum(town, numbers[0]!.slice(0, 2));
  bundlePayables(town, orderNum, numbers);
  return { orderNum };
}
