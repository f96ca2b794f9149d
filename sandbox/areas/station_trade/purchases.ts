/*
 * Serves the buying side of a station: its purchase orders, the steps it can take on them,
 * restocking from an old order, and a supplier's shop. Orders are looked up among the caller's own
 * purchases, and changes of state are left to the shared order moves, with a log entry after them.
 * purchaseView gives the list and the detail page their common fields, and each adds its own.
 * stillOffered decides both whether an order can be restocked and what the restocking page holds.
 */
import { orderStates } from '@/api/shopping/orders';
import type { Purchase, PurchasedProduct, purchases } from '@/api/station/purchases';
import { wantedSupplies } from '@/sandbox/areas/mall/purchaseList';
import { ownPurchase } from '@/sandbox/areas/orders/customerOrders';
import { groupedBy } from '@/sandbox/books/goods/cart';
import {
  favouritesOf,
  findProduct,
  findStock,
  guaranteesOf,
  priceOf,
  type Supply,
} from '@/sandbox/books/goods/goods';
import { supplierContact, supplierProduct } from '@/sandbox/books/goods/goodsViews';
import { priceLines } from '@/sandbox/books/goods/pricing';
import { findSupplier } from '@/sandbox/books/goods/sellers';
import { yuan } from '@/sandbox/books/money';
import { mayApply, piecesLeft } from '@/sandbox/books/orders/afterSales';
import {
  buyAgain,
  cancelOrder,
  deleteOrder,
  receiveOrder,
  remind,
  shelvePurchase,
} from '@/sandbox/books/orders/moves';
import {
  findOrder,
  mayRemind,
  piecesOf,
  purchasesOf,
  type ProductOrder,
} from '@/sandbox/books/orders/order';
import { detailsView, sellerPhoneOf, sumsView } from '@/sandbox/books/orders/views';
import { callersStation, logChange } from '@/sandbox/books/places/stations';
import { dayOf } from '@/sandbox/books/time';
import { refuse, type Call, type Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';

/** An order's lines under their products; a gift stands apart from what was bought of it. */
const purchasedProducts = (town: Town, order: ProductOrder): PurchasedProduct[] =>
  groupedBy(order.lines, ({ productId, gift }) => `${productId} ${gift}`).map((lines) => {
    // The lines of a group share product and gift flag, so the first can speak for all. Product 12
    // both bought and given away makes two groups, under `12 true` and `12 false`.
    const [{ productId, picture, title, gift }] = lines;
    return {
      productId,
      productStockPictureUrl: picture,
      productTitle: title,
      giveaway: Number(gift),
      serviceGuaranteeDetailSimpleDtoList: guaranteesOf(findProduct(town, productId)).map(
        ({ name }) => ({ serviceGuaranteeName: name }),
      ),
      serviceStationPurchaseOrderProductAttributeDtoList: lines.map((line) => ({
        id: line.id,
        productAttribute: line.attribute,
        itemPriceStr: yuan(line.priceCents),
        totalBuyAmount: line.count,
        maxAfterSaleAmount: piecesLeft(order, line),
        giveaway: Number(gift),
      })),
    };
  });

/**
 * isAutoOnSale is 1 for an order that is done and whose goods have not been shelved yet, so the
 * offer goes away once they are.
 */
const purchaseView = (town: Town, order: ProductOrder): Purchase => ({
  subOrderNumber: order.orderNum,
  orderStatus: order.status,
  orderRemind: Number(mayRemind(town, order, 'buyer')),
  isAutoOnSale: Number(order.status === orderStates.done && !order.shelved),
  serviceStationOrderProductDtoList: purchasedProducts(town, order),
});

/** What was bought and is still on offer, with what a piece cost then. */
const stillOffered = (town: Town, { lines }: ProductOrder) =>
  lines
    .filter(({ gift }) => !gift)
    .map(({ stockId, count, priceCents }) => ({ ...findStock(town, stockId), count, priceCents }))
    .filter(({ product }) => product.onShelf);

/**
 * Gives a new array, which callers may sort without disturbing town.supplies.
 */
const offeredBy = (town: Town, supplierId: string) =>
  town.supplies.filter(({ sellerId, onShelf }) => onShelf && sellerId === supplierId);

/** By `orderType`; the lowest comes first. */
const ranks: ((supply: Supply) => number)[] = [
  (supply) => -(supply.sold + favouritesOf(supply)),
  (supply) => -supply.sold,
  priceOf,
  (supply) => -priceOf(supply),
  (supply) => -Number(supply.id),
];

/**
 * Makes a handler out of an order move. The move runs before the log, so a move that refuses
 * leaves no entry behind.
 */
const moving =
  (logged: string, move: (town: Town, order: ProductOrder) => void) =>
  (town: Town, call: Call<{ orderNum: string }>) => {
    move(town, ownPurchase(town, call));
    logChange(town, call, `${logged} ${call.params.orderNum}`);
    return {};
  };

export const purchaseHandlers: Handlers<typeof purchases> = {
  'order/detail/seriveStationPurchaseOrder'(town, call) {
    // Tabs run one ahead of the status: tab 1 lists status 0. Tab 0, or none, lists everything.
    const tab = Number(call.params.orderStatus);
    const listed = purchasesOf(town, callersStation(town, call).id).filter(
      ({ status }) => !tab || status === tab - 1,
    );
    const { entries, ...counts } = readPage(listed, call.params);
    const seriveStationPurchaseOrderSnapshotDtoList = entries.map((order) => {
      // amountPayable is taken out of the sums because this answer carries it under another name.
      const { amountPayable, ...sums } = sumsView(order);
      // Two attributes of one product are one kind, though their pieces add up.
      const kinds = new Set(order.lines.map(({ productId }) => productId)).size;
      // orderAppend is 1 only when an evaluation exists and has no follow-up. Without an
      // evaluation the comparison is with undefined and gives 0, which a plain negation would turn
      // into 1.
      return {
        ...purchaseView(town, order),
        ...sums,
        supplierName: findSupplier(town, order.sellerId).name,
        amountPayableStr: amountPayable,
        productTotalAmount: `共${kinds}种${piecesOf(order)}件`,
        orderEvaluate: Number(order.status === orderStates.received),
        orderAppend: Number(order.evaluation?.followedUp === false),
        commentId: order.evaluation?.id,
        isShelfState: Number(stillOffered(town, order).length > 0),
      };
    });
    return { seriveStationPurchaseOrderSnapshotDtoList, ...counts };
  },

  'order/detail/seriveStationPurchaseOrderDetail'(town, call) {
    const order = ownPurchase(town, call);
    const { lines, sellerId } = order;
    const { pageNum = 1, pageSize = 10 } = call.params;
    // Leaves out supplies that are in this order already, gifts included, so the page suggests
    // other goods of the same supplier.
    const others = offeredBy(town, sellerId).filter(({ id }) =>
      lines.every(({ productId }) => productId !== id),
    );
    const { entries, ...counts } = readPage(others, { pageNum, pageSize });
    // Later spreads win, so a field that purchaseView shares with detailsView takes its value from
    // purchaseView.
    return {
      ...detailsView(town, order),
      ...purchaseView(town, order),
      shopId: sellerId,
      shopName: findSupplier(town, sellerId).name,
      enterprisePhone: sellerPhoneOf(town, order),
      serviceStationId: callersStation(town, call).id,
      afterSale: Number(mayApply(town, order)),
      shopSimilarProductDtoList: entries.map((supply) => ({
        ...supplierProduct(town, supply),
        productId: supply.id,
      })),
      ...counts,
    };
  },

  'order/status/serviceStationCancelPurchaseOrder': moving('取消采购订单', (town, order) =>
    cancelOrder(town, order, 'buyer'),
  ),
  'order/status/serviceStationRemindSuplier': moving('提醒供应商发货', (town, order) =>
    remind(town, order, 'buyer'),
  ),
  'order/status/serviceStationDelOrder': moving('删除采购订单', deleteOrder),
  'order/status/serviceStationPurchaseOrderConfirm': moving('采购确认收货', receiveOrder),

  'order/manage/serviceStationProductsOnShelve'(town, call) {
    const { subOrderNum } = call.params;
    // Searches the station's purchases alone, so an order number from elsewhere is not found among
    // them.
    const order = findOrder(purchasesOf(town, callersStation(town, call).id), subOrderNum);
    // May hand back several closed products; the message below names the first.
    const [closed] = shelvePurchase(town, order);
    // Logged before the possible refusal, because by then the remaining goods are on the shelf, as
    // the message tells the keeper.
    logChange(town, call, `一键上架 ${subOrderNum}`);
    // Only with this state does the app both count the order as shelved and show the message.
    if (closed) refuse(143, `“${closed.title}”未通过平台审核，其余商品已上架`);
    return {};
  },

  'order/detail/serviceStationPurchaseOrderBuyAgain': moving('再次购买采购订单', buyAgain),

  'order/detail/serviceStationPurchaseOrderQuickReplenishment'(town, call) {
    const order = ownPurchase(town, call);
    // The count to be priced is capped at what is in stock, while countThen carries the old amount
    // along. An order for 20 with 12 left is priced for 12 and still shows 20 as buyAmount.
    const { lines } = priceLines(
      town,
      stillOffered(town, order).map(({ count, ...line }) => ({
        ...line,
        count: Math.min(count, line.stock.number),
        countThen: count,
      })),
    );
    // Gifts do not save an order from this refusal, as stillOffered drops them.
    if (lines.length === 0) refuse(105, '订单中的商品均已下架');
    // historyAgio is the change per piece since the order, in yuan: 1250 cents now against 1100
    // then gives 1.5, and a fall in price gives a negative number.
    return {
      supplierName: findSupplier(town, order.sellerId).name,
      lastTime: dayOf(order.placedAt),
      purchaseOrderProductQuickDtoList: groupedBy(lines, ({ product }) => product.id).map(
        (own) => ({
          productId: own[0].product.id,
          productMainPicture: own[0].product.pictures[0]!,
          productTittle: own[0].product.title,
          purchaseOrderProductQuickAttributeDtoList: own.map(({ stock, ...line }) => ({
            productStockId: stock.id,
            productAttribute: stock.values.join('/'),
            itemPriceStr: yuan(line.unitCents),
            historyAgio: (line.unitCents - line.priceCents) / 100,
            buyAmount: line.countThen,
            productStockNumber: stock.number,
          })),
        }),
      ),
    };
  },

  'shoppingCard/serviceStationPurchaseOrderProductAmount'(town, call) {
    // The station is not used further, so this call matters for the requests it refuses.
    callersStation(town, call);
    // The total comes from priceLines, as the restocking prices do, so both follow the same
    // pricing rules.
    const wanted = wantedSupplies(town, call.params.shoppingCartAmountCalculationDetailVoList);
    return yuan(priceLines(town, wanted).totalCents);
  },

  'supplierProduct/supplierShopDetail'(town, call) {
    callersStation(town, call);
    const supplier = findSupplier(town, call.params.supplierId);
    // Chosen before sorting, so an unknown `orderType` is refused rather than compared with
    // nothing.
    const rank = ranks[Number(call.params.orderType)] ?? refuse(400, '排序方式有误');
    // Ranks sort upwards, and the minus signs turn that round: 80 and 50 sold become -80 and -50,
    // which puts 80 first. By id, the highest number leads.
    const sorted = offeredBy(town, supplier.id).sort((a, b) => rank(a) - rank(b));
    const { entries, ...counts } = readPage(sorted, call.params);
    return {
      supplierContactDto: supplierContact(town, supplier),
      purchaseFavoriteProductDto: entries.map((supply) => ({
        id: supply.id,
        productPictureUrl: supply.pictures[0]!,
        productTitle: supply.title,
        price: yuan(priceOf(supply)),
        productSales: supply.sold,
      })),
      ...counts,
    };
  },
};
