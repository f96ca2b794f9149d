/*
 * Answers the app's requests about orders, both for a signed-in customer and for a station that
 * buys from suppliers. A request that names an order first looks it up with `ownOrder` or
 * `ownPurchase`, which search just the caller's side, and hands the result on to a view or a move.
 * The list request filters and pages the customer's orders before it builds any view. The acts at
 * the end have no caller, so they search the whole town by number.
 */
import {
  orderStates,
  type CustomerOrder,
  type OrderItem,
  type orders,
} from '@/api/shopping/orders';
import { contactProvider, isDelivery } from '@/sandbox/areas/freight/contacts';
import { sellerOf } from '@/sandbox/books/goods/sellers';
import { yuan } from '@/sandbox/books/money';
import { afterSalesOf, isUnderWay } from '@/sandbox/books/orders/afterSales';
import {
  addTransit,
  buyAgain,
  cancelOrder,
  confirmPickup,
  deleteOrder,
  receiveOrder,
  remind,
  shipOrder,
} from '@/sandbox/books/orders/moves';
import {
  dueCentsOf,
  findOrder,
  mayRemind,
  ordersOfCustomer,
  piecesOf,
  pointsEarnedBy,
  purchasesOf,
  type OrderLine,
  type ProductOrder,
} from '@/sandbox/books/orders/order';
import { detailsView, goodsView, logisticsView, sellerPhoneOf } from '@/sandbox/books/orders/views';
import { callersStation } from '@/sandbox/books/places/stations';
import { contact, sellerParty, userParty } from '@/sandbox/books/social/chats';
import { signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import type { Acts } from '@/sandbox/server/door';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import { appliedView } from './afterSale/views';

type Numbered = Call<{ orderNum: string }>;

/** The calling customer's order of that number. */
export const ownOrder = (town: Town, call: Numbered) =>
  findOrder(ordersOfCustomer(town, signedIn(call).userId), call.params.orderNum);

/**
 * Searches what the caller's station has bought, where `ownOrder` searches what the caller bought
 * as a customer. The two lists are kept apart, so a handler has to pick the one that fits its
 * request.
 */
export const ownPurchase = (town: Town, call: Numbered) =>
  findOrder(purchasesOf(town, callersStation(town, call).id), call.params.orderNum);

/**
 * The flags go out as 0 or 1, hence the `Number` round each condition. `orderAppend` compares with
 * `false` on purpose: without an evaluation the left side is undefined, which gives 0, so a
 * follow-up is offered only once a first evaluation exists.
 */
function customerView(town: Town, order: ProductOrder): CustomerOrder {
  const { kind, name } = sellerOf(town, order.sellerId);
  return {
    suborderNumber: order.orderNum,
    orderStatus: order.status,
    orderRemind: Number(mayRemind(town, order, 'buyer')),
    orderEvaluate: Number(order.status === orderStates.received),
    orderAppend: Number(order.evaluation?.followedUp === false),
    commentId: order.evaluation?.id,
    storeType: kind === 'cloudStore' ? 2 : 3,
    storeName: name,
  };
}

/**
 * Counts what can still go into after-sale. A line of 3 pieces with 1 in after-sale gives
 * `canAfterSaleAmount` 2 and, once received and not a gift, `afterSale` 1; with all 3 in
 * after-sale they become 0 and 0.
 */
function itemView(town: Town, order: ProductOrder, line: OrderLine): OrderItem {
  const served = order.status === orderStates.received && !line.gift;
  // One application can cover pieces of several lines, so a line takes each application that holds
  // at least one of its pieces.
  const applied = afterSalesOf(town, order).filter(({ pieces }) =>
    pieces.some((each) => each.line.id === line.id),
  );
  // An application still under way wins over the first in the list. With neither, `shown` is
  // undefined and the spread below adds no fields.
  const shown = applied.find(isUnderWay) ?? applied[0];
  return {
    ...goodsView(line),
    id: line.id,
    productId: line.productId,
    productType: Number(line.preferential),
    giveaway: Number(line.gift),
    itemNum: line.count,
    canAfterSaleAmount: line.count - line.inAfterSale,
    afterSale: Number(served && line.inAfterSale < line.count),
    afterSaleType: served ? 2 : undefined,
    ...(shown && { ...appliedView(shown), userDeleteAfterSale: Number(shown.deletedByBuyer) }),
  };
}

/**
 * Turns a move into a handler: it finds the caller's own order, runs the move on it and answers
 * with an empty object. Whatever the move returns is dropped, and an error it throws passes
 * through.
 */
const moving =
  (move: (town: Town, order: ProductOrder) => void) => (town: Town, call: Numbered) => {
    move(town, ownOrder(town, call));
    return {};
  };

export const customerOrderHandlers: Handlers<typeof orders> = {
  'order/detail/userProductOrderSearch'(town, call) {
    // Tabs are one ahead of the states: tab 1 lists state 0, tab 4 lists state 3. Tab 0 lists
    // everything, and so does a missing tab, since `NaN` is falsy too.
    const tab = Number(call.params.userProductOrderSearchType);
    const listed = ordersOfCustomer(town, signedIn(call).userId).filter(
      ({ status }) => !tab || status === tab - 1,
    );
    // The page's entries are taken out and the remaining fields of `readPage` go into the answer
    // as they are.
    const { entries, ...counts } = readPage(listed, call.params);
    const userProductOrderSnapshotDtoList = entries.map((order) => ({
      ...customerView(town, order),
      userProductOrderProductDto: goodsView(order.lines[0]!),
      productTotalAmount: piecesOf(order),
      amountPayableStr: yuan(dueCentsOf(order)),
    }));
    return { userProductOrderSnapshotDtoList, ...counts };
  },

  'order/detail/userProductOrderDetail'(town, call) {
    const order = ownOrder(town, call);
    // The items are built before the answer because the order's own `afterSale` flag is derived
    // from them: one item that can go into after-sale is enough.
    const items = order.lines.map((line) => itemView(town, order, line));
    return {
      ...customerView(town, order),
      ...detailsView(town, order),
      id: order.sellerId,
      afterSale: Number(items.some(({ afterSale }) => afterSale)),
      enterprisePhone: sellerPhoneOf(town, order),
      orderIntegration: pointsEarnedBy(order),
      userProductOrderProductDtoList: items,
    };
  },

  'order/detail/userProductOrderLogisticsProgress': (town, call) =>
    logisticsView(ownOrder(town, call)),
  'order/detail/serviceStationPurchaseOrderLogisticsProgress': (town, call) =>
    logisticsView(ownPurchase(town, call)),

  'order/status/userRemindEnterprise': moving((town, order) => remind(town, order, 'buyer')),
  'order/status/userConfirmReceipt': moving(receiveOrder),
  'order/status/userCancelProductOrder': moving((town, order) => cancelOrder(town, order, 'buyer')),
  'order/status/userDelOrder': moving(deleteOrder),

  'order/detail/userBuyAgain': moving(buyAgain),

  'chatMessage/contactOrderProvider'(town, call) {
    const { orderNum } = call.params;
    // The number alone decides who is contacted, and the order of the tests counts: deliveries
    // first, then numbers starting with 00 as station purchases, and what remains as the
    // customer's own order.
    if (isDelivery(orderNum)) return contactProvider(town, signedIn(call).userId, orderNum);
    if (orderNum.startsWith('00')) {
      // In a purchase the station takes part as a seller party, not as its keeper's user, so the
      // chat runs between two sellers.
      const supplier = sellerParty(town, ownPurchase(town, call).sellerId);
      return contact(town, sellerParty(town, callersStation(town, call).id), supplier);
    }
    const { buyerId, sellerId } = ownOrder(town, call);
    return contact(town, userParty(buyerId), sellerParty(town, sellerId));
  },
};

/**
 * Takes `unknown` because the acts pass on their arguments unchecked, and looks through the orders
 * of all buyers.
 */
const anyOrder = (town: Town, orderNum: unknown) => findOrder(town.productOrders, orderNum);

/** What a seller does off the app, each with `orderNum`. */
export const orderActs: Acts = {
  shipOrder: (town, { orderNum }) => shipOrder(town, anyOrder(town, orderNum)),
  // The default text applies only when `text` is left out; another value, even a number, is turned
  // into a string.
  addTransit: (town, { orderNum, text = '快件已到达杭州市转运中心' }) =>
    addTransit(town, anyOrder(town, orderNum), String(text)),
  confirmPickup: (town, { orderNum }) => confirmPickup(town, anyOrder(town, orderNum)),
  cancelAsSeller: (town, { orderNum }) => cancelOrder(town, anyOrder(town, orderNum), 'seller'),
};
