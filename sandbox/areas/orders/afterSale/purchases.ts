/*
 * Serves a station's after-sales on its own purchases: which orders may still be applied for, how
 * much can be refunded, taking an application and following it afterwards. Each handler first
 * narrows the books to the caller's station, through callersStation or ownPurchase, and then
 * renames what it finds to the API's fields. The application form and the recalculated maximum
 * both go through ceiling, so they rest on the same calculation. An application is handed to
 * takeApplication and then logged.
 */
import { afterSaleKinds, type purchaseAfterSales } from '@/api/shopping/afterSale';
import { groupedBy } from '@/sandbox/books/goods/cart';
import { findProduct, guaranteesOf } from '@/sandbox/books/goods/goods';
import { sellerOf } from '@/sandbox/books/goods/sellers';
import { yuan } from '@/sandbox/books/money';
import {
  afterSalesOfPurchases,
  findAfterSale,
  mayApply,
  piecesLeft,
  type AfterSale,
  type Pieces,
} from '@/sandbox/books/orders/afterSales';
import { purchasesOf } from '@/sandbox/books/orders/order';
import { callersStation, logChange } from '@/sandbox/books/places/stations';
import type { Call, Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import { ownPurchase } from '../customerOrders';
import { ceilingView, chosenPieces, reasonsFor, takeApplication } from './applying';
import { appliedView, stepsView } from './views';

/**
 * The list and the progress view both start from this set, so an applyNumber is looked up among
 * the applications of the caller's station and nowhere else.
 */
const askedByStation = (town: Town, call: Call) =>
  afterSalesOfPurchases(town, callersStation(town, call).id);

/** One entry a product, with its specifications under it. */
const byProduct = <Line>(town: Town, pieces: Pieces[], lineView: (each: Pieces) => Line) =>
  groupedBy(pieces, ({ line }) => line.productId).map((same) => {
    // Lines of a group share one productId, so the first can supply title and picture for the
    // rest. The giveaway flag needs every line to be a gift: one gift line beside one paid line
    // gives 0.
    const { productId, title, picture } = same[0].line;
    return {
      productMainPictureUrl: picture,
      productTitle: title,
      giveaway: Number(same.every(({ line }) => line.gift)),
      serviceGuaranteeDetailSimpleDtoList: guaranteesOf(findProduct(town, productId)).map(
        ({ name }) => ({ serviceGuaranteeName: name }),
      ),
      serviceStationOrderProductDtoList: same.map(lineView),
    };
  });

const suppliesView = (town: Town, { pieces }: AfterSale) => ({
  stationPurchaseOrderAfterSaleProductDtoList: byProduct(town, pieces, ({ line, count }) => ({
    productAttribute: line.attribute,
    afterSaleAmount: count,
  })),
});

/**
 * The list's type is borrowed from chosenPieces, so the request and the function that reads it
 * cannot drift apart. It may be absent, and chosenPieces then receives undefined.
 */
type Chosen = Call<{
  orderNum: string;
  productOrderAfterSaleProductVoList?: Parameters<typeof chosenPieces>[2];
}>;

function ceiling(town: Town, call: Chosen) {
  const order = ownPurchase(town, call);
  const sent = call.params.productOrderAfterSaleProductVoList;
  return ceilingView(town, order, chosenPieces(town, order, sent));
}

export const purchaseAfterSaleHandlers: Handlers<typeof purchaseAfterSales> = {
  'order/detail/newServiceStationPurchaseOrderApplyInit'(town, call) {
    const purchases = purchasesOf(town, callersStation(town, call).id);
    // Filtering comes before paging, so the page and its counts cover only purchases that may
    // still be applied for.
    const open = purchases.filter((order) => mayApply(town, order));
    const { entries, ...counts } = readPage(open, call.params);
    // The count is what piecesLeft gives, not what was bought, and it becomes maxAfterSaleAmount.
    // No line is dropped for its count, so a used-up line still shows.
    const serviceStationPurchaseOrderApplyInitDtoList = entries.map((order) => ({
      supplierName: sellerOf(town, order.sellerId).name,
      subOrderNum: order.orderNum,
      serviceStationPurchaseOrderProductDtoList: byProduct(
        town,
        order.lines.map((line) => ({ line, count: piecesLeft(order, line) })),
        ({ line, count }) => ({
          productDetailId: line.id,
          productAttribute: line.attribute,
          itemPriceStr: yuan(line.priceCents),
          maxAfterSaleAmount: count,
          giveaway: Number(line.gift),
        }),
      ),
    }));
    return { serviceStationPurchaseOrderApplyInitDtoList, ...counts };
  },

  'order/detail/serviceStationPurchaseOrderAfterSaleInitGet': (town, call) => ({
    ...ceiling(town, call),
    afterSaleReasonList: reasonsFor(call.params.afterSaleType),
  }),

  'order/detail/serviceStationPurchaseApplyAfterSaleMaxAmountGet': (town, call) =>
    ceiling(town, call).maxRefundAmountStr,

  'order/detail/serviceStationPurchaseOrderApplyAfterSale'(town, call) {
    // This runs before the log entry, so an application that is refused with an error leaves no
    // trace in the station's log.
    takeApplication(town, ownPurchase(town, call), call.params);
    logChange(town, call, `为采购订单${call.params.orderNum}申请了售后`);
    return {};
  },

  'order/detail/serviceStationPurchaseOrderAfterSale'(town, call) {
    const { entries, ...counts } = readPage(askedByStation(town, call), call.params);
    const purchaseOrderAfterSaleSnapshotDtoList = entries.map((afterSale) => ({
      ...appliedView(afterSale),
      ...suppliesView(town, afterSale),
      storeName: sellerOf(town, afterSale.order.sellerId).name,
      subOrderNumber: afterSale.order.orderNum,
    }));
    return { purchaseOrderAfterSaleSnapshotDtoList, ...counts };
  },

  'order/detail/serviceStationPurchaseOrderAfterSaleProgress'(town, call) {
    const afterSale = findAfterSale(askedByStation(town, call), call.params.applyNumber);
    const progress = { ...stepsView(town, afterSale), ...suppliesView(town, afterSale) };
    // The same progress object goes under one of two keys. The choice must follow the same test on
    // kind as stepsView, which names the steps inside differently for a refund than for a return
    // or exchange.
    return afterSale.kind === afterSaleKinds.refund
      ? { refundProgressDto: progress }
      : { returnExchangeProgressDto: progress };
  },
};
