import { act, screen, waitFor } from '@testing-library/react-native';

import { push } from '@/core/navigation';
import { seedOrder } from '@/sandbox/areas/orders/seedOrders';
import { addToCart, cartOf } from '@/sandbox/books/goods/cart';
import { findProduct, goodsOf, priceOf } from '@/sandbox/books/goods/goods';
import { findSupplier } from '@/sandbox/books/goods/sellers';
import { balanceOf, yuan } from '@/sandbox/books/money';
import {
  dueCentsOf,
  goodsCentsOf,
  purchasesOf,
  type ProductOrder,
} from '@/sandbox/books/orders/order';
import { sellerPhoneOf } from '@/sandbox/books/orders/views';
import { findStation } from '@/sandbox/books/places/stations';
import { ids } from '@/sandbox/books/residents';
import { timeText } from '@/sandbox/books/time';
import { planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import {
  asked,
  leadsTo,
  opened,
  press,
  pressMeanwhile,
  reads,
  rings,
  see,
  sent,
  tabsHold,
} from '@/tests/person';
import { cardButtons, detailButtons } from './purchaseStates';

/** The clerk's list, with one order in it. */
async function openList(fits: (order: ProductOrder, town: Town) => boolean) {
  const { town } = await openRouteAs('13800000008', neutral);
  const order = purchasesOf(town, '7006').find((each) => fits(each, town))!;
  town.productOrders = [order];
  act(() => push('PurchaseOrderListPage', { userProductOrderSearchType: '' }));
  return { town, order };
}

const ownOf = (town: Town, { lines }: ProductOrder) =>
  goodsOf(town, '7006').find(({ sourceId }) => sourceId === lines[0]!.productId);

test.each([
  [{ orderStatus: 0 }, '取消订单 去支付', '取消订单 去支付'],
  [{ orderStatus: 1 }, '取消订单 提醒发货', '取消订单 提醒发货'],
  [{ orderStatus: 2 }, '快速补货 确认收货', '快速补货 确认收货'],
  [{ orderStatus: 3 }, '立即评价 快速补货', '申请售后 快速补货'],
  [{ orderStatus: 3, orderEvaluate: 0, afterSale: 0 }, '快速补货', '(已申请售后) 快速补货'],
  [{ orderStatus: 4, orderAppend: 1 }, '删除订单 追加评价 快速补货 一键上架', '快速补货 一键上架'],
  [{ orderStatus: 4, isAutoOnSale: 0 }, '删除订单 快速补货 (已上架)', '快速补货 (已上架)'],
  [{ orderStatus: 7 }, '删除订单 再次购买', '删除订单 再次购买'],
])('%j offers "%s" on its card and "%s" in its details', (fields, card, details) => {
  const order = { orderEvaluate: 1, orderAppend: 0, isAutoOnSale: 1, afterSale: 1, ...fields };
  const labels = [cardButtons, detailButtons].map((buttons) =>
    buttons(order)
      .map(({ label, disabled }) => (disabled ? `(${label})` : label))
      .join(' '),
  );
  expect(labels).toEqual([card, details]);
});

test('each tab holds the orders of its state', async () => {
  const { town } = await openRouteAs('13800000008', neutral);
  const all = purchasesOf(town, '7006');
  const tabs = ['待付款', '待发货', '待收货', '待评价'];
  town.productOrders = tabs.map((tab, state) => {
    const order = all.find(({ status }) => status === state)!;
    order.lines[0]!.title = `商品（${tab}）`;
    return order;
  });
  act(() => push('PurchaseOrderListPage', { userProductOrderSearchType: '' }));
  await tabsHold(Object.fromEntries(tabs.map((tab) => [tab, `商品（${tab}）`])));
});

test('an unpaid order leads to its supplier, and to its checkstand', async () => {
  const { town, order } = await openList(({ status }) => status === 0);
  const { orderNum } = order;
  await press(order.lines[0]!.title);
  await press('联系客服');
  await opened('ChatPage');
  expect(await sent(town, 'chatMessage/contactOrderProvider')).toMatchObject({
    orderNum,
    userRole: 5,
    userSubjectId: '7006',
  });
  await press('返回');
  await press('去支付');
  expect(await opened('CheckstandPage')).toEqual({ orderNum, source2: 'serviceStation' });
});

test('receiving turns to what is to be evaluated', async () => {
  const { town } = await openList(({ status }) => status === 2);
  await press('确认收货');
  await press('确定收货');
  await see('立即评价');
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('待评价');
  expect(await sent(town, 'order/detail/seriveStationPurchaseOrder')).toMatchObject({
    orderStatus: '4',
  });
});

test('one tap puts new goods on sale above their cost, and only once', async () => {
  const { town, order } = await openList(
    (each, town) => each.status === 4 && ownOf(town, each)?.onShelf === false,
  );
  const path = 'order/manage/serviceStationProductsOnShelve';
  planNext(town, { path, state: 400, message: '稍后再试' });
  await press('一键上架');
  await see('稍后再试');
  await press('一键上架');
  await waitFor(() => expect(screen.getByRole('button', { name: '一键上架' })).toBeDisabled());
  const own = ownOf(town, order)!;
  expect(own.onShelf).toBe(true);
  expect(priceOf(own)).toBeGreaterThan(priceOf(findProduct(town, own.sourceId!)));

  order.shelved = false;
  await press(order.lines[0]!.title);
  await see('订单编号');
  order.shelved = true;
  await press('一键上架');
  await see('商品已上架，请勿重复操作');
});

test('goods that the platform has closed stay off the shelf, by name, and hold back no others', async () => {
  const { town } = await openRouteAs('13800000009', neutral);
  const buyer = findStation(town, '7007');
  seedOrder(town, { buyer, sellerId: '8003', daysAgo: 3, counts: [5, 5], status: 4 });
  const goods = goodsOf(town, buyer.id);
  goods[0]!.applyState = 4;
  act(() => push('PurchaseOrderListPage', { userProductOrderSearchType: '' }));
  await press('一键上架');
  await see(`“${goods[0]!.title}”未通过平台审核，其余商品已上架`);
  await waitFor(() => expect(screen.getByRole('button', { name: '一键上架' })).toBeDisabled());
  expect(goods.map(({ onShelf }) => onShelf)).toEqual([false, true]);
});

test('a paid order is cancelled for its money, bought again and deleted', async () => {
  const { town, order } = await openList(({ status }) => status === 1);
  const before = balanceOf(town, ids.keeper);
  const [{ title, stockId, count }] = order.lines as [ProductOrder['lines'][number]];
  await press(title);
  await see('付款时间');
  await press('取消订单');
  await see('货款3-5个工作日原路退回');
  await press('确定');
  await see('已取消');
  expect(balanceOf(town, ids.keeper)).toBe(before + dueCentsOf(order));

  planNext(town, { path: 'order/detail/serviceStationPurchaseOrderBuyAgain', lose: true });
  await press('再次购买');
  await waitFor(() => expect(routeInFront()).toBe('ShoppingCartPage'));
  expect(cartOf(town, '7006')[0]).toMatchObject({ stockId, count });
  expect(cartOf(town, ids.clerk)).toEqual([]);

  await press('返回');
  await press('删除订单');
  await press('确定');
  await see('暂无订单...');
  expect(routeInFront()).toBe('PurchaseOrderListPage');
});

test('what is bought again and never arrived isn’t taken for what a colleague adds', async () => {
  const { town, order } = await openList(({ status }) => status > 4);
  const other = goodsOf(town, '8024').find(({ id }) => id !== order.lines[0]!.productId)!;
  const path = 'order/detail/serviceStationPurchaseOrderBuyAgain';
  await pressMeanwhile('再次购买', town, { path, drop: true }, () =>
    addToCart(town, '7006', [{ product: other, stock: other.stocks[0]!, count: 1 }]),
  );
  await see(/^网络连接错误/);
  expect(routeInFront()).toBe('PurchaseOrderListPage');
});

test('a deletion whose reply is lost closes the details of what is gone', async () => {
  const { town, order } = await openList(({ status }) => status > 4);
  await press(order.lines[0]!.title);
  await see('订单编号');
  planNext(town, { path: 'order/status/serviceStationDelOrder', lose: true });
  await press('删除订单');
  await press('确定');
  await see('删除成功');
  await see('暂无订单...');
  expect(routeInFront()).toBe('PurchaseOrderListPage');
});

test('withdrawn goods can’t be replenished, from the card or from the details', async () => {
  const { town, order } = await openList(
    ({ lines }, town) => !findProduct(town, lines[0]!.productId).onShelf,
  );
  const replenishment = 'order/detail/serviceStationPurchaseOrderQuickReplenishment';
  await press('快速补货');
  await see('此商品已下架');
  expect(asked(town, replenishment)).toEqual([]);

  await press(order.lines[0]!.title);
  await see('订单编号');
  await press('快速补货');
  await sent(town, replenishment);
  await waitFor(() => expect(routeInFront()).toBe('PurchaseOrderDetailsPage'));
});

test('a shipped purchase leads to its parcel, its supplier and its goods', async () => {
  const { town } = await openRouteAs('13800000004', neutral);
  const order = purchasesOf(town, '7006').find(
    ({ status, lines }) => status === 2 && new Set(lines.map((line) => line.productId)).size > 1,
  )!;
  const { orderNum, sellerId, lines, steps } = order;
  act(() => push('PurchaseOrderDetailsPage', { orderNum }));
  const { productId, title } = lines.at(-1)!;
  await reads({
    商品总价: `￥${yuan(goodsCentsOf(lines))}`,
    下单时间: timeText(order.placedAt),
    付款时间: timeText(order.paidAt!),
    发货时间: timeText(order.shippedAt!),
  });
  await rings('拨打电话', sellerPhoneOf(town, order));
  for (const { priceCents, count } of lines) await see(`￥${yuan(priceCents)} x${count}`);
  await leadsTo([
    [steps.at(-1)!.text, 'LogisticsPage', { orderNum, source: 2 }],
    [findSupplier(town, sellerId).name, 'SupplierStorePage', { supplierId: sellerId }],
    [title, 'ProductDetails', { productId, cloudStoreId: '', source: 'purchase' }],
  ]);
});
