/*
 * Prices chosen cart rows and turns them into orders, once for shoppers buying from stores and
 * once for stations buying from suppliers. Both sides work in two stages: a confirm screen that
 * quotes and remembers what was chosen in town.confirmations, and a create call that quotes afresh
 * from the current rows. Quotes come one a seller from quotesFor, with the buyer's choices matched
 * by seller id. In a create, everything in this code that can refuse the quotes runs before the
 * rows leave the cart and placeOrders is called.
 */
import type { checkout } from '@/api/shopping/checkout';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import { addressesOf, defaultAddressOf, findAddress } from '@/sandbox/books/addresses';
import {
  checkAvailable,
  entriesOf,
  gramsOf,
  groupedBy,
  removeEntries,
} from '@/sandbox/books/goods/cart';
import { guaranteesOf } from '@/sandbox/books/goods/goods';
import { pointsOf, sumOf, yuan } from '@/sandbox/books/money';
import { findCourier } from '@/sandbox/books/places/couriers';
import { addressText } from '@/sandbox/books/places/regions';
import { callersStation, findStation, logChange } from '@/sandbox/books/places/stations';
import { day, minute, momentOf } from '@/sandbox/books/time';
import { refuse, signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { draftOf, groupView, placeOrders, quotesFor, type Quote } from './quotes';
import { stationAddress } from './stationAddress';

/** The rows of a cart or a purchase list; rows of the other one are refused. */
function rowsOf(town: Town, call: Call, owner: string, ids: readonly string[]) {
  // Rows are read for the signed-in user, then checked against the owner: the user's own id for a
  // cart, the station's id for a purchase list. One row of the other owner refuses the whole
  // request, as does an empty result.
  const rows = entriesOf(town, signedIn(call).userId, ids);
  if (rows.length === 0 || rows.some((row) => row.owner !== owner))
    refuse(400, '请选择要结算的商品');
  return rows;
}

/**
 * Here confirmOrderId holds a seller's id, because the confirm screen sends that id out under this
 * name and gets it back with the choices.
 */
type StoreChoice = {
  confirmOrderId: string;
  chooseLogisticsCompany: string;
  orderRemark: string;
  pickupTime: string;
  serviceStationDistributionMode: string | number;
};

/**
 * Adds to each quote the points it could take and the chosen time. Points are worked out whether
 * or not the buyer wants to use them; the callers decide whether to subtract them. The time is an
 * empty string when none was chosen.
 */
function storeQuotes(
  town: Town,
  call: Call,
  ids: readonly string[],
  to: Parameters<typeof quotesFor>[2],
  choices: readonly StoreChoice[] = [],
) {
  const { userId } = signedIn(call);
  const choiceFor = (sellerId: string) => choices.find((each) => each.confirmOrderId === sellerId);
  let pointsLeft = pointsOf(town, userId);
  // The mode may arrive as a number or as text, so it is compared as text. A seller without a
  // choice yields 'undefined', which is not '1', and so counts as delivery.
  return quotesFor(town, rowsOf(town, call, userId, ids), to, (sellerId) => ({
    companyId: choiceFor(sellerId)?.chooseLogisticsCompany,
    message: choiceFor(sellerId)?.orderRemark,
    pickup: String(choiceFor(sellerId)?.serviceStationDistributionMode) === '1',
  })).map((quote) => {
    // A point is worth a cent, and points pay at most a tenth of the goods.
    const points = Math.min(pointsLeft, Math.floor(quote.totalCents / 10));
    // Quotes draw on one balance in turn. With 1000 points and totals of 80.00 and 60.00, the
    // first may take 800 and leaves 200, so the second takes 200 although its own limit is 600.
    pointsLeft -= points;
    return { ...quote, points, time: choiceFor(quote.seller.id)?.pickupTime ?? '' };
  });
}

function handOverOf(town: Town, { choice, time }: Quote & { time: string }) {
  if (!time) refuse(400, '缺少送货或自提时间');
  const ahead = momentOf(time) - town.now();
  // The condition is written as a negation so that an unreadable time, if it comes out as NaN,
  // fails both comparisons and is refused too. Times up to ten minutes past still pass, which
  // leaves room for a slow checkout.
  if (!(ahead > -10 * minute && ahead < 8 * day)) refuse(400, '所选时间已失效，请重新选择');
  return { mode: choice.pickup ? 1 : 0, time } as const;
}

type SupplierChoice = { supplierId?: string; logisticsCompanyId?: string; orderRemark?: string };

/**
 * The counterpart of storeQuotes for a purchase list: rows must belong to the station, goods go to
 * the station's address, and there are no points or pickup. A supplier missing from the choices
 * gets undefined for courier and message.
 */
function supplierQuotes(
  town: Town,
  call: Call,
  ids: readonly string[],
  choices: readonly SupplierChoice[],
) {
  const station = callersStation(town, call);
  return quotesFor(town, rowsOf(town, call, station.id, ids), station.address, (sellerId) => {
    const choice = choices.find(({ supplierId }) => supplierId === sellerId);
    return { companyId: choice?.logisticsCompanyId, message: choice?.orderRemark };
  });
}

/** What can stop a create, before anything is taken. */
function checkOrderable(quotes: readonly Quote[]) {
  // Rows of all quotes are checked together, so one unavailable row stops every order of the
  // request. The rows are returned so that the caller can remove exactly those that were checked.
  const rows = quotes.flatMap(({ lines }) => lines);
  checkAvailable(rows, { named: rows.length > 1 });
  for (const { choice } of quotes) refuseSensitive(choice.message ?? '');
  return rows;
}

/**
 * Specifications of one product are gathered under its title and picture, while each keeps its own
 * cart id, price and count.
 */
const supplierGoodsView = ({ lines }: Quote) =>
  groupedBy(lines, ({ productId }) => productId).map((same) => ({
    productPictureUrl: same[0].product.pictures[0],
    productTitle: same[0].product.title,
    serviceGuaranteeDetailSimpleDtoList: guaranteesOf(same[0].product).map(({ name }) => ({
      serviceGuaranteeName: name,
    })),
    supplierProductSpecificationDetailsDtoList: same.map(({ id, stock, unitCents, count }) => ({
      shoppingCartId: id,
      productSku: stock.values.join(' '),
      productPrice: yuan(unitCents),
      productNum: count,
    })),
  }));

export const checkoutHandlers: Handlers<typeof checkout> = {
  'shoppingCard/storeProductOrderConfirmInit'(town, call) {
    const { userId } = signedIn(call);
    const { shoppingCartIdList, userAddressId, serviceStationId, orderAddressType } = call.params;
    const known = addressesOf(town, userId).find(({ id }) => id === userAddressId);
    // An unknown or missing address id falls back to the default address, which may be missing as
    // well; the quotes are then made without a destination.
    const address = known ?? defaultAddressOf(town, userId);
    // A receiving station counts only with an address that was really found. After a fall back to
    // the default address it is ignored.
    const station =
      known && orderAddressType === '1' ? findStation(town, serviceStationId) : undefined;
    // The station's fields are spread last to cover the place of the person's address. The
    // person's address id survives as userAddressId, since id now names the station.
    const shown =
      address && station
        ? {
            ...address,
            ...station.address,
            id: station.id,
            userAddressId: address.id,
            defaultAddress: 0,
          }
        : address;
    const entryIds = shoppingCartIdList.split(',');
    const to = shown && { cityName: shown.cityName, atStation: !!station };
    const quotes = storeQuotes(
      town,
      call,
      entryIds,
      to,
      call.params.storeProductOrderConfirmVoList,
    );
    // The create call sends no receiving station, so it is remembered here by user, together with
    // the address it was chosen for. A later confirm replaces the entry.
    town.confirmations.set(userId, {
      entryIds,
      addressId: address?.id,
      receivingStationId: station?.id,
    });

    const points = sumOf(quotes, (quote) => quote.points);
    // The points on offer are shown either way, but lower the amount to pay only when they are
    // switched on: 1200 points are worth 12.00.
    const pointsTaken = call.params.usePoints === '1' ? points : 0;
    return {
      userAddressDto: shown,
      productOrderConfirmStoreDtoList: quotes.map((quote) => ({
        ...groupView(quote),
        confirmOrderId: quote.seller.id,
        storeType: quote.seller.kind === 'station' ? 3 : 2,
        storeName: quote.seller.name,
        pickupTime: quote.time,
        serviceStationDistributionModeName:
          quote.time && (quote.choice.pickup ? '门店自提' : '送货时间'),
        shoppingCartProductDtoList: quote.lines.map(({ product, stock, unitCents, count }) => ({
          productStockPictureUrl: stock.picture,
          productTitle: product.title,
          productAttribute: stock.values.join(' '),
          productPriceStr: yuan(unitCents),
          productNum: count,
        })),
      })),
      totalAmountStr: yuan(sumOf(quotes, (quote) => quote.amounts.goods)),
      packingFeeStr: yuan(sumOf(quotes, (quote) => quote.amounts.packing)),
      productFreightStr: yuan(sumOf(quotes, (quote) => quote.amounts.freight)),
      specialOfferStr: yuan(sumOf(quotes, (quote) => quote.amounts.off)),
      realPayAmountStr: yuan(sumOf(quotes, (quote) => quote.amounts.due) - pointsTaken),
      usePointsDiscount: points / 100,
      usePointsDiscountStr: yuan(points),
      usePointsNum: points,
      totalPointsNum: pointsOf(town, userId),
    };
  },

  'order/create/storeProductOrderCreate'(town, call) {
    const { userId: buyerId } = signedIn(call);
    const { shoppingCartIdList, usePoints, userAddressId, storeProductOrderConfirmVoList } =
      call.params;
    if (!userAddressId) refuse(400, '缺少收货地址');
    const own = findAddress(town, buyerId, userAddressId);
    const last = town.confirmations.get(buyerId);
    // The remembered station applies only if the order uses the address it was confirmed with.
    // With another address the goods go to that address itself.
    const receivingStationId = last?.addressId === own.id ? last.receivingStationId : undefined;
    const { contactUser, contactPhone } = own;
    // A parcel sent to a station takes the station's place but keeps the buyer's own name and
    // phone.
    const address = receivingStationId
      ? {
          ...stationAddress(town, findStation(town, receivingStationId)),
          contactUser,
          contactPhone,
        }
      : { ...own };
    const to = { cityName: address.cityName, atStation: !!receivingStationId };
    const quotes = storeQuotes(town, call, shoppingCartIdList, to, storeProductOrderConfirmVoList);
    const rows = checkOrderable(quotes);
    // Drafts are built before the cart is touched, because handOverOf can still refuse a missing
    // or outdated time. Only quotes from stations need one.
    const drafts = quotes.map((quote) => {
      const pointsUsed = usePoints ? quote.points : 0;
      const handOver = quote.seller.kind === 'station' ? handOverOf(town, quote) : undefined;
      return {
        ...draftOf(quote, pointsUsed),
        buyerId,
        address,
        receivingStationId,
        handOver,
        pointsUsed,
      };
    });
    removeEntries(town, rows);
    return placeOrders(town, drafts);
  },

  'shoppingCard/newShoppingCartConfirmOrderInit'(town, call) {
    const { userId } = signedIn(call);
    const { initVo } = call.params;
    const named = initVo.map(({ shoppingCartId }) => shoppingCartId);
    // A first visit names rows without suppliers. Later visits carry choices by supplier, so the
    // rows come from the remembered confirmation, or from the request if nothing is remembered.
    const isFirst = initVo.every(({ supplierId }) => supplierId === undefined);
    const entryIds = isFirst ? named : (town.confirmations.get(userId)?.entryIds ?? named);
    const quotes = supplierQuotes(town, call, entryIds, initVo);
    // Stored after quoting, so rows that were refused are not remembered. The new entry replaces
    // the user's whole confirmation, including any address and receiving station from a store
    // checkout.
    town.confirmations.set(userId, { entryIds });

    const station = callersStation(town, call);
    const { contactUser, contactPhone } = stationAddress(town, station);
    // Counts distinct products, not specifications: two sizes of one product and one of another
    // make 2 kinds.
    const kinds = new Set(quotes.flatMap(({ lines }) => lines.map(({ productId }) => productId)))
      .size;
    return {
      id: station.id,
      userAddress: addressText(station.address),
      contactUser,
      contactPhone,
      shoppingCartConfirmProductDto: quotes.map((quote) => ({
        ...groupView(quote),
        supplierId: quote.seller.id,
        nickname: quote.seller.name,
        expressName: quote.company?.name,
        productNum: quote.pieces,
        productWeightStr: (sumOf(quote.lines, (line) => gramsOf(line) * line.count) / 1000).toFixed(
          1,
        ),
        weightCompany: 'kg',
        supplierProductSpecificationDetailsDto: supplierGoodsView(quote),
      })),
      total: yuan(sumOf(quotes, (quote) => quote.amounts.goods)),
      calculationFreight: yuan(sumOf(quotes, (quote) => quote.amounts.freight)),
      specialOffer: yuan(sumOf(quotes, (quote) => quote.amounts.off)),
      realPayAmount: yuan(sumOf(quotes, (quote) => quote.amounts.due)),
      productNumInformation: `共${kinds}种${sumOf(quotes, (quote) => quote.pieces)}件`,
    };
  },

  'order/create/cashierProductOrderCreateInfo'(town, call) {
    const station = callersStation(town, call);
    const { shoppingCartIdList, cashierProductOrderDetailVoList } = call.params;
    const quotes = supplierQuotes(town, call, shoppingCartIdList, cashierProductOrderDetailVoList);
    // The check is evaluated as an argument, so it has passed before any row is removed.
    removeEntries(town, checkOrderable(quotes));
    // The keeper is recorded as buyer whoever submits the purchase, which matches payerOf at the
    // checkstand, where the station's purchases are paid as its keeper.
    const buyer = {
      buyerId: station.keeperId,
      buyingStationId: station.id,
      address: stationAddress(town, station),
    };
    const created = placeOrders(
      town,
      quotes.map((quote) => ({ ...draftOf(quote), ...buyer })),
    );
    logChange(town, call, `提交了采购订单${created.orderNum}`);
    return created;
  },

  'supplier/logistics/supplierFreightTemplateInitRule'(_town, { params }) {
    // An unknown courier stops here, so the destructuring has a value to read. The rule below is
    // fixed text, in which only the courier's name varies.
    const { name } = findCourier(params.companyId) ?? refuse(400, '运费模板不存在');
    return `由${name}承运。同一供应商的货品合并发货，按其中最高的一项运费计收；收货地与发货地不在同一城市的，每单加收4元。`;
  },
};
