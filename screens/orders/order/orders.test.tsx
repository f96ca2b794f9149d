/*
 * Drives the order list and order details screens as a person would, against a sandbox `town` that
 * holds the orders. Tests read and change the same `town` objects that the server side answers
 * from, so an order altered before the page is pushed is what the page loads, and one altered
 * afterwards plays a change the page hasn't heard of. Expectations are checked twice where it
 * matters: by the text on the screen and by the order's state in the town. The table tests need no
 * screen and check the pure functions for buttons, after-sale labels and logistics steps.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { OrderItem } from '@/api/shopping/orders';
import { navigationRef, open, push } from '@/core/navigation';
import { writeClipboard } from '@/platform/clipboard';
import { addressesOf } from '@/sandbox/books/addresses';
import { cartOf } from '@/sandbox/books/goods/cart';
import { sellerOf } from '@/sandbox/books/goods/sellers';
import { yuan } from '@/sandbox/books/money';
import { dueCentsOf, ordersOfCustomer, piecesOf } from '@/sandbox/books/orders/order';
import { sellerPhoneOf } from '@/sandbox/books/orders/views';
import { ids } from '@/sandbox/books/residents';
import { timeText } from '@/sandbox/books/time';
import { act as offTheApp, planNext } from '@/sandbox/server/door';
import { neutral, openRoute, openRouteAs, routeInFront } from '@/tests/openRoute';
import {
  asked,
  gone,
  leadsTo,
  opened,
  press,
  pressRefused,
  reads,
  rings,
  see,
  sent,
  tabsHold,
} from '@/tests/person';
import { logisticsSteps } from '@/widgets/order/logisticsSteps';
import { afterSaleLabel, cardButtons, detailButtons } from './customerOrderStates';

// Jest hoists this call above the imports, so `writeClipboard` is already a mock when the screens
// import it, and a test can decide its result.
jest.mock('@/platform/clipboard');

/**
 * The order is looked up among those of `ids.customer` whatever the account, which is how another
 * account gets to open an order that isn't its own. The page is pushed on top of `neutral`, so
 * going back must end there. The sandbox has to hold an order of that status without `handOver`,
 * because the result of `find` is not checked.
 */
async function openDetails(status: number, account = '13800000001') {
  const { town } = await openRouteAs(account, neutral);
  const order = ordersOfCustomer(town, ids.customer).find(
    (each) => each.status === status && !each.handOver,
  )!;
  act(() => push('OrderDetailsPage', { orderNum: order.orderNum }));
  return { town, order };
}

test('signing for a parcel turns the list to what is to be evaluated', async () => {
  const { town } = await openRoute('OrderListPage');
  await press('待收货');
  // The count of three also makes the test wait for the list before it presses a card's button.
  await waitFor(() => expect(screen.getAllByText('待签收')).toHaveLength(3));
  await press('确认签收');
  await press('确定签收');
  await see('签收成功');
  await see('立即评价');
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('待评价');
  // The order number is taken from the request itself, since the test doesn't choose which of the
  // three cards gets pressed.
  const { orderNum } = (await sent(town, 'order/status/userConfirmReceipt')) as {
    orderNum: string;
  };
  expect(town.productOrders.find((order) => order.orderNum === orderNum)?.status).toBe(3);
});

test('a card reads what its order costs, and leads to paying that order', async () => {
  const { town } = await openRoute(neutral);
  const unpaid = ordersOfCustomer(town, ids.customer).filter(({ status }) => status === 0);
  // With the other orders removed, the sums and the pay button can only belong to unpaid orders.
  town.productOrders = town.productOrders.filter((order) => unpaid.includes(order));
  act(() => push('OrderListPage'));
  for (const order of unpaid) {
    await see(`共${piecesOf(order)}件`);
    await see(`应付：￥${yuan(dueCentsOf(order))}`);
  }
  await press('去支付');
  expect(await opened('CheckstandPage')).toEqual({
    orderNum: unpaid.at(-1)!.orderNum,
    source2: 'shoppingMall',
  });
});

test('each tab holds the orders of its state', async () => {
  const { town } = await openRoute(neutral);
  const all = ordersOfCustomer(town, ids.customer);
  const tabs = ['待付款', '待发货', '待收货', '待评价'];
  // The index of a tab is the status its order must have: 待付款 is 0 and 待评价 is 3. The titles carry
  // the tab's name, so an order under the wrong tab would show.
  town.productOrders = tabs.map((tab, state) => {
    const order = all.find(({ status }) => status === state)!;
    order.lines[0]!.title = `商品（${tab}）`;
    return order;
  });
  act(() => push('OrderListPage'));
  await tabsHold(Object.fromEntries(tabs.map((tab) => [tab, `商品（${tab}）`])));
});

test('a seller is reminded once, and an order shipped meanwhile can’t be cancelled', async () => {
  const { town, order } = await openDetails(1);
  await press('提醒发货');
  await see('已提醒卖家发货');
  // One read comes from opening the page and the second follows the reminder. The second press
  // must wait for it, since the page knows only from that reply that the reminder was given.
  await waitFor(() => expect(asked(town, 'order/detail/userProductOrderDetail')).toHaveLength(2));
  // Leaves the reply 50 ms to be rendered; the request being counted doesn't yet mean that the
  // page has its answer.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  await press('提醒发货');
  await see('商家已收到您的提醒，明日再来吧～');
  // Still one after two presses: the second was answered by the page without a request.
  expect(asked(town, 'order/status/userRemindEnterprise')).toHaveLength(1);

  // Ships the order behind the page's back: the page still shows status 1 while the town has 2, so
  // the cancellation starts from an outdated state.
  offTheApp(town, { do: 'shipOrder', orderNum: order.orderNum });
  await press('取消订单');
  await press('确定');
  await see('订单状态已变更，请刷新后重试');
  await see('待签收');
  await gone('货款3-5个工作日原路退回');
  expect(order.status).toBe(2);
});

test('an order paid meanwhile isn’t cancelled by the question for an unpaid one', async () => {
  const { order } = await openDetails(0);
  await press('取消订单');
  await see('订单一旦取消，将无法恢复');
  // Set while the question is open, so the text being confirmed is that of an unpaid order, though
  // the order is now paid.
  order.status = 1;
  await press('确定');
  await see('货款3-5个工作日原路退回');
  // The first confirmation only brought up the question about the refund. The order is cancelled
  // after that one is confirmed too.
  expect(order.status).toBe(1);
  await press('确定');
  await see('取消成功');
});

test('an order that ran out meanwhile isn’t said to be paid back', async () => {
  const { order } = await openDetails(0);
  await press('取消订单');
  await see('订单一旦取消，将无法恢复');
  order.status = 7;
  await press('确定');
  await see('订单状态已变更，请刷新后重试');
});

test('the total is what the confirmation said, with the discounts taken off', async () => {
  const { town } = await openRoute(neutral);
  const order = ordersOfCustomer(town, ids.customer).find(({ status }) => status === 0)!;
  // The amounts are in cents: 800 reads as ￥8.00, 200 as —￥2.00 and 50 as —￥0.50. They are set
  // before the push so that the first load has them.
  Object.assign(order.cents, { freight: 800, activity: 200, points: 50 });
  const { orderNum } = order;
  act(() => push('OrderDetailsPage', { orderNum }));
  const due = `￥${yuan(dueCentsOf(order))}`;
  await reads({
    运费: '￥8.00',
    活动优惠: '—￥2.00',
    积分抵扣: '—￥0.50',
    总金额: due,
    应付金额: due,
  });
});

test('details of another order never stand in for those that are asked for', async () => {
  const { town, order } = await openDetails(0);
  await see(`订单编号：${order.orderNum}`);
  const other = ordersOfCustomer(town, ids.customer).find(
    (each) => each.status === 0 && each !== order,
  )!;
  // Uses `open` while the details of the first order are already in front, so the page has to take
  // up the new number.
  act(() => open('OrderDetailsPage', { orderNum: other.orderNum }));
  await see(`订单编号：${other.orderNum}`);
  await press('取消订单');
  await press('确定');
  await see('交易关闭');
  // Both orders began at 0, so the pair proves that the cancellation reached the order on display
  // and left the first one alone.
  expect([order.status, other.status]).toEqual([0, 5]);
});

test('a finished order can be bought again, and deleting it leaves its page', async () => {
  const { town, order } = await openDetails(4);
  await press(order.lines[0]!.title);
  expect(await opened('ProductDetails')).toEqual({
    productId: order.lines[0]!.productId,
    cloudStoreId: order.sellerId,
    source: 'shoppingMall',
    productType: 'sellWell',
  });
  await act(async () => navigationRef.goBack());
  await pressRefused('再次购买', town, 'order/detail/userBuyAgain');
  // The next call to this path is planned with `lose`, and yet a single press must end in the cart
  // with the item in it.
  planNext(town, { path: 'order/detail/userBuyAgain', lose: true });
  await press('再次购买');
  await waitFor(() => expect(routeInFront()).toBe('ShoppingCartPage'));
  expect(cartOf(town, ids.customer)[0]?.stockId).toBe(order.lines[0]!.stockId);
  await press('返回');
  await press('删除订单');
  await see(/无法处理您的售后问题/);
  await press('确定');
  // The details were pushed over `neutral`, so seeing that route in front means the deleted
  // order's page has closed.
  await waitFor(() => expect(routeInFront()).toBe(neutral));
  expect(ordersOfCustomer(town, ids.customer)).not.toContain(order);
});

test('the details lead to the seller, and change the address of their own order', async () => {
  const { town, order } = await openDetails(0);
  const { orderNum } = order;
  await press('联系客服');
  await opened('ChatPage');
  expect(await sent(town, 'chatMessage/contactOrderProvider')).toMatchObject({
    orderNum,
    userRole: 0,
    userSubjectId: ids.customer,
  });
  await press('返回');
  const { contactUser, contactPhone, detailAddress } = addressesOf(town, ids.customer)[2]!;
  await press('修改地址');
  // A pattern matches the address as part of a longer text, so the row may show more than the
  // address.
  await press(new RegExp(detailAddress));
  await opened('OrderDetailsPage');
  expect(order.address).toMatchObject({ contactUser, contactPhone, detailAddress });
});

test('a stranger is refused, and can still go back', async () => {
  // The second account opens an order that belongs to `ids.customer`.
  await openDetails(2, '13800000002');
  await see('订单不存在');
  await press('返回');
  await waitFor(() => expect(routeInFront()).toBe(neutral));
});

test('a copy that failed isn’t called a success', async () => {
  const { order } = await openDetails(2);
  await press('查看物流');
  await see('运输中');
  // The mocked copy resolves to false instead of throwing, so the page has to look at the result
  // before it reports success.
  jest.mocked(writeClipboard).mockResolvedValue(false);
  await press('复制');
  await see('复制失败');
  expect(writeClipboard).toHaveBeenCalledWith(order.expressOrderNum);
});

/**
 * The cast lets one field stand for a whole item.
 */
const refunding = [{ refundApplyState: 0 } as OrderItem];

// Each row gives the fields that differ from the defaults, then the labels expected on the card
// and in the details, joined by blanks. A screen without buttons joins to an empty text.
test.each([
  [{ orderStatus: 3 }, '再次购买 立即评价', '删除订单 申请售后 立即评价'],
  [{ orderStatus: 3, orderEvaluate: 0, afterSale: 0 }, '再次购买', '删除订单'],
  [{ orderStatus: 3, userProductOrderProductDtoList: refunding }, '再次购买 立即评价', ''],
  [{ orderStatus: 4, orderAppend: 1 }, '删除订单 再次购买 追加评价', '删除订单 再次购买 追加评价'],
  [{ orderStatus: 7 }, '删除订单', '删除订单 再次购买'],
])('the buttons of %j', (fields, onCard, inDetails) => {
  // The row is spread last and wins over the defaults: the second row turns `orderEvaluate` and
  // `afterSale` to 0, and with them 立即评价 and 申请售后 go.
  const order = { orderEvaluate: 1, orderAppend: 0, afterSale: 1, ...fields };
  const labels = [cardButtons(order), detailButtons(order)].map((all) =>
    all.map(({ label }) => label).join(' '),
  );
  expect(labels).toEqual([onCard, inDetails]);
});

// A type of 0 is a real type and differs from a missing one: with `afterSale` 1 the former gives
// 申请售后, the latter no label. A giveaway gets none even with a type.
test.each([
  [{ afterSale: 1, afterSaleType: 2, giveaway: 1 }, undefined],
  [{ afterSale: 1 }, undefined],
  [{ afterSale: 1, afterSaleType: 0 }, '申请售后'],
  [{ afterSaleType: 2, refundApplyState: 1 }, '退款成功'],
  [{ afterSaleType: 1, returnExchangeApplyState: 1 }, '退货中'],
  [{ afterSaleType: 0, returnExchangeApplyState: 4 }, '换货拒绝'],
])('the after-sale label of %j', (item, label) => expect(afterSaleLabel(item)).toBe(label));

test('each step shows once, and the transit with all its entries, last first', () => {
  // The remark is the entry's index, which makes the outcome traceable. Progress 2 is at indexes 1
  // and 2 and keeps both, reversed to '2,1'; progress 1 is at 3 and 4 and keeps only '3'.
  const entries = [3, 2, 2, 1, 1, 0].map((logisticsProgress, index) => ({
    logisticsProgress,
    orderRemark: `${index}`,
    updateTime: '',
  }));
  const shown = logisticsSteps(entries).map(({ entries }) =>
    entries.map((each) => each.orderRemark).join(),
  );
  expect(shown).toEqual(['0', '2,1', '3', '5']);
});

test('the details lead to the way of their parcel, and each item to its own after-sale', async () => {
  const { town, order: shipped } = await openDetails(2);
  const { orderNum, sellerId, steps } = shipped;
  await see(steps.at(-1)!.text);
  await see(timeText(steps.at(-1)!.at));
  await see(`发货时间：${timeText(shipped.shippedAt!)}`);
  expect(screen.queryByText(/^收货时间/)).toBeNull();
  await rings('拨打电话', sellerPhoneOf(town, shipped));
  await leadsTo([
    [steps.at(-1)!.text, 'LogisticsPage', { orderNum, source: 1 }],
    [sellerOf(town, sellerId).name, 'MyCloudPage', { userId: sellerId, currentIndex: 3 }],
  ]);

  // Needs a second line, and no line in an after-sale.
  const received = ordersOfCustomer(town, ids.customer).find(
    ({ status, lines }) => status === 3 && lines[1] && !lines.some((line) => line.inAfterSale),
  )!;
  // The second item mustn't be a gift here, as the test counts on it having its own after-sale
  // button.
  received.lines[1]!.gift = false;
  act(() => push('OrderDetailsPage', { orderNum: received.orderNum }));
  // `getAllByRole` below doesn't wait, so the page must have shown the second item by then.
  await see(received.lines[1]!.title);
  fireEvent.press(screen.getAllByRole('button', { name: '申请售后' })[1]!);
  expect(await opened('ApplyAfterSalePage')).toEqual({
    orderNum: received.orderNum,
    id: received.lines[1]!.id,
  });
});
