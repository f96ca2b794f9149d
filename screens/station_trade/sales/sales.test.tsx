import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { Sale } from '@/api/station/sales';
import { push } from '@/core/navigation';
import { seedOrder } from '@/sandbox/areas/orders/seedOrders';
import { weightOf } from '@/sandbox/areas/station_trade/sales';
import { findProduct } from '@/sandbox/books/goods/goods';
import { balanceOf, yuan } from '@/sandbox/books/money';
import { cancelOrder } from '@/sandbox/books/orders/moves';
import { goodsCentsOf, piecesOf, salesOf, type ProductOrder } from '@/sandbox/books/orders/order';
import { pay, payMethods } from '@/sandbox/books/payables';
import { ids } from '@/sandbox/books/residents';
import { timeText } from '@/sandbox/books/time';
import { act as offTheApp, planNext } from '@/sandbox/server/door';
import { neutral, openRouteAs } from '@/tests/openRoute';
import {
  asked,
  gone,
  leadsTo,
  opened,
  press,
  reads,
  rings,
  see,
  sent,
  tabsHold,
  type,
} from '@/tests/person';
import { cardButtons, detailButtons } from './saleStates';

const keeper = '13800000004';

const toDeliver = ({ status, handOver, runner }: ProductOrder) =>
  status === 1 && handOver?.mode === 0 && !runner;

async function openDetails(fits: (order: ProductOrder) => boolean, account = keeper) {
  const { town } = await openRouteAs(account, neutral);
  const order = salesOf(town, '7006').find(fits)!;
  const show = () =>
    act(() =>
      push('SaleOrderDetailsPage', { title: '待付款', orderStatus: 0, orderNum: order.orderNum }),
    );
  show();
  return { town, order, show };
}

/** The list of these orders alone, whatever else the town has sold. */
async function openList(pick: (sales: ProductOrder[]) => ProductOrder[]) {
  const { town } = await openRouteAs(keeper, neutral);
  const orders = pick(salesOf(town, '7006'));
  for (const { cents } of orders) Object.assign(cents, { freight: 800, activity: 300, points: 50 });
  town.productOrders = town.productOrders.filter((each) => orders.includes(each));
  act(() => push('SaleOrderListPage', { index: 0, orderStatus: '' }));
  return { town, orders };
}

test.each<[Partial<Sale>, string, string]>([
  [{ orderStatus: 0 }, '取消订单 提醒付款', '取消订单 提醒付款'],
  [{ orderStatus: 0, orderRemind: 0 }, '取消订单 已提醒', '取消订单 提醒付款'],
  [{ orderStatus: 1 }, '呼叫跑腿 自己配送', '呼叫跑腿 自己配送'],
  [{ orderStatus: 1, distributionMode: 1 }, '门店自提', '门店自提'],
  [{ orderStatus: 2 }, '订单跟踪 联系买家', '订单跟踪 联系买家'],
  [{ orderStatus: 2, adoptionMode: 1 }, '订单跟踪 联系跑腿', '订单跟踪 联系跑腿'],
  [{ orderStatus: 2, distributionMode: 1 }, '查看订单', '备注订单'],
  [{ orderStatus: 4 }, '备注订单 查看订单', '备注订单'],
  [{ orderStatus: 5 }, '查看订单', ''],
])('%j offers "%s" on its card and "%s" in its details', (fields, card, details) => {
  const usual = { orderStatus: 0, distributionMode: 0, adoptionMode: 0, isCall: 0, orderRemind: 1 };
  const labels = [cardButtons, detailButtons].map((buttons) =>
    buttons({ ...usual, ...fields })
      .map(({ label }) => label)
      .join(' '),
  );
  expect(labels).toEqual([card, details]);
});

test.each([
  ['card', cardButtons],
  ['details', detailButtons],
])('with a runner on the way, the buttons of the %s only say so', (_, buttons) => {
  const called = {
    orderStatus: 1,
    distributionMode: 0,
    adoptionMode: 0,
    isCall: 1,
    orderRemind: 1,
  };
  const says = { toast: expect.stringMatching(/^已呼叫/) as string };
  expect(buttons(called).map(({ action }) => action)).toEqual([says, says]);
});

test('a page of closed orders doesn’t hide the older ones', async () => {
  const { town, orders } = await openList((sales) => [
    ...sales.filter(({ status }) => status > 5).slice(0, 10),
    sales.at(-1)!,
  ]);
  await see(`订单编号:${orders.at(-1)!.orderNum}`);
  expect(screen.getAllByText(/^订单编号/)).toHaveLength(1);
  expect(asked(town, 'order/detail/serviceStationSalesOrders')).toHaveLength(2);
});

test('each tab holds the orders of its state', async () => {
  const states = { 待付款: 0, 待发货: 1, 待收货: 2, 交易成功: 4 };
  const { orders } = await openList((sales) =>
    Object.values(states).map((state) => sales.find(({ status }) => status === state)!),
  );
  await tabsHold(
    Object.fromEntries(
      Object.keys(states).map((tab, at) => [tab, `订单编号:${orders[at]!.orderNum}`]),
    ),
  );
});

test('a reminder marks its own card, and an order that its buyer has cancelled is refused', async () => {
  const { town, orders } = await openList((sales) =>
    sales.filter(({ status, remindedAt }) => status === 0 && !remindedAt.seller).slice(0, 1),
  );
  await press('提醒付款');
  await press('已提醒');
  await see('已经提醒过啦～');
  expect(asked(town, 'order/status/serviceStationRemindPayment')).toHaveLength(1);

  cancelOrder(town, orders[0]!, 'buyer');
  await press('取消订单');
  await press('确定');
  await see('订单状态已变更，请刷新后重试');
  await see('用户主动取消');
  await gone('确认取消此订单吗');
  expect(orders[0]!.status).toBe(5);
  expect(await sent(town, 'order/status/serviceStationCancelOrder')).toMatchObject({
    orderNum: orders[0]!.orderNum,
  });
});

test('an order that was paid a moment before is not cancelled', async () => {
  const { town, order } = await openDetails(({ status }) => status === 0);
  await press('取消订单');
  pay(town, order.buyerId, order.orderNum, payMethods.weChat);
  await press('确定');
  await see('订单状态已变更，请刷新后重试');
  expect(order.status).toBe(1);
  await see('自己配送');
});

test('an unpaid order is cancelled, and offers nothing any more', async () => {
  const { town, order } = await openDetails(({ status }) => status === 0);
  await press('取消订单');
  await press('确定');
  await see('交易关闭');
  expect(await sent(town, 'order/status/serviceStationCancelOrder')).toMatchObject({
    orderNum: order.orderNum,
  });
  expect(order.status).toBe(6);
  expect(screen.queryByText('提醒付款')).toBeNull();
});

test('a late reminder marks its own card, after a reload has put another in its place', async () => {
  const { town, orders } = await openList((sales) =>
    sales.filter(({ status, remindedAt }) => status === 0 && !remindedAt.seller).slice(0, 1),
  );
  const path = 'order/status/serviceStationRemindPayment';
  planNext(town, { path, delay: 800 });
  await press('提醒付款');
  await sent(town, path);
  const newer = seedOrder(town, { buyer: ids.customer, sellerId: '7006', daysAgo: 0, status: 0 });
  fireEvent(screen.getByText(`订单编号:${orders[0]!.orderNum}`), 'refresh');
  await see(`订单编号:${newer.orderNum}`);
  await see('已提醒买家付款');
  const labels = screen.getAllByText(/^(提醒付款|已提醒)$/).map(({ props }) => props.children);
  expect(labels).toEqual(['提醒付款', '已提醒']);
});

test('a called runner holds the order until the pickup ships it; a cancelled one frees it', async () => {
  const { town, order, show } = await openDetails(toDeliver);
  const before = balanceOf(town, ids.keeper);
  await press('呼叫跑腿');
  await press('确定');
  await see('已呼叫跑腿');
  await press('自己配送');
  await see('已呼叫跑腿，请关注跑腿订单～');
  await see('待发货');
  expect(balanceOf(town, ids.keeper)).toBeLessThan(before);

  offTheApp(town, { do: 'cancelDelivery', orderNum: order.runner!.errandNum, by: 'customer' });
  expect(balanceOf(town, ids.keeper)).toBe(before);
  await press('返回');
  show();
  await press('呼叫跑腿');
  await press('确定');
  await waitFor(() => expect(order.runner).toBeDefined());
  const advance = { do: 'advanceDelivery', orderNum: order.runner!.errandNum };
  offTheApp(town, advance);
  expect(order.status).toBe(1);
  offTheApp(town, advance);
  expect(order).toMatchObject({ status: 2, runner: { phone: '13800000007' } });
  await press('返回');
  show();
  await see('联系跑腿');
});

test.each([
  ['呼叫跑腿', 'order/status/serviceStationDelivery', 1],
  ['自己配送', 'order/status/serviceStationConfirmDelivery', 0],
])('%s is sent to %s with adoption mode %i', async (button, path, adoptionMode) => {
  const { town, order } = await openDetails(toDeliver);
  await press(button);
  await press('确定');
  expect(await sent(town, path)).toMatchObject({ orderNumber: order.orderNum, adoptionMode });
});

test('a pickup is confirmed for its order, which has left the shop with that', async () => {
  const { town, order } = await openDetails(
    ({ status, handOver }) => status === 1 && handOver?.mode === 1,
  );
  await see('待发货');
  expect(screen.queryByText('发货时间')).toBeNull();
  await press('门店自提');
  await press('确定');
  await sent(town, 'order/status/serviceStationConfirmUser');
  await see('发货时间');
  expect(order.status).toBe(3);
  expect(screen.getAllByText(/^\d{4}-\d\d-\d\d \d\d:/)).toHaveLength(3);
});

test('an order that was fetched at the counter was shipped at that moment', async () => {
  const { order } = await openDetails(
    ({ status, handOver }) => status === 4 && handOver?.mode === 1,
  );
  await see('发货时间');
  expect(screen.getAllByText(timeText(order.receivedAt!))).toHaveLength(2);
});

test('the details tell what the order costs, and when it moved', async () => {
  const { town } = await openRouteAs(keeper, neutral);
  const order = salesOf(town, '7006').find(
    ({ status, handOver, lines }) => status === 4 && handOver?.mode === 0 && lines.length > 1,
  )!;
  const cents = { packing: 100, freight: 800, activity: 300, coupon: 0, points: 50 };
  Object.assign(order, { cents, message: '放在门口' });
  const { orderNum } = order;
  act(() => push('SaleOrderDetailsPage', { title: '交易成功', orderStatus: 4, orderNum }));
  const goods = goodsCentsOf(order.lines);
  await reads({
    商品数量: String(piecesOf(order)),
    商品总重量: weightOf(town, order),
    商品总价: `￥${yuan(goods + 100)}`,
    运费: '￥8.00',
    活动优惠: '-￥3.50',
    总金额: `￥${yuan(goods + 550)}`,
    应付金额: `￥${yuan(goods + 550)}`,
    买家留言: '放在门口',
    下单时间: timeText(order.placedAt),
    付款时间: timeText(order.paidAt!),
    发货时间: timeText(order.shippedAt!),
    取货时间: timeText(order.receivedAt!),
  });
});

test('another station sees nothing of the order', async () => {
  await openDetails(toDeliver, '13800000009');
  await see('订单不存在');
  expect(screen.queryByText('自己配送')).toBeNull();
});

test('a remark that wasn’t saved stays in its sheet', async () => {
  const { town, order } = await openDetails(({ status }) => status === 3);
  await press('备注订单');
  await type('备注订单', '  ');
  await press('完成');
  await see('请输入备注内容');
  await type('备注订单', ' 送了赠品 ');
  planNext(town, { path: 'order/comment/reply/serviceStationRemarkOrder', state: 500 });
  await press('完成');
  await see('请稍后重试');
  expect(screen.queryByText('商家备注')).toBeNull();
  await press('完成');
  await see('商家备注');
  expect(order.remarks).toEqual(['送了赠品']);
  expect(await sent(town, 'order/comment/reply/serviceStationRemarkOrder')).toEqual({
    subOrderNum: order.orderNum,
    serviceStationCommentContent: '送了赠品',
  });
});

test('a remark whose reply was lost isn’t written twice', async () => {
  const { town, order } = await openDetails(({ status }) => status === 3);
  await press('备注订单');
  await type('备注订单', '送了赠品');
  planNext(town, { path: 'order/comment/reply/serviceStationRemarkOrder', lose: true });
  await press('完成');
  await see('备注成功');
  expect(screen.getAllByText('送了赠品')).toHaveLength(1);
  expect(order.remarks).toEqual(['送了赠品']);
});

test('an answer to a review whose reply was lost isn’t given twice', async () => {
  const { town } = await openDetails(({ status, lines }) => status === 4 && lines.length === 1);
  const path = 'order/comment/reply/serviceStationOrderComment';
  await press('回复评论');
  await press('请输入店家回复');
  await type('请输入店家回复', '谢谢支持');
  planNext(town, { path, lose: true });
  await press('完成');
  await see('回复成功');
  await gone('完成');
  expect(asked(town, path)).toHaveLength(1);
});

test('a reply is the shop’s, and is still there when the review is opened again', async () => {
  const { town, order } = await openDetails(
    ({ status, lines }) => status === 4 && lines.length === 1,
  );
  const write = async (text: string) => {
    await press('请输入店家回复');
    const field = await screen.findByPlaceholderText('请输入店家回复');
    expect(field.props.value).toBe('');
    fireEvent.changeText(field, text);
    await press('完成');
  };
  await see('交易成功');
  await press('回复评论');
  await write('加微信有优惠');
  await see('警告');
  await press('确定');
  const path = 'order/comment/reply/serviceStationOrderComment';
  planNext(town, { path, state: 500 });
  await write(' 谢谢支持 ');
  await see('请稍后重试');
  expect(screen.queryByText('回复成功')).toBeNull();
  await press('完成');
  await see('回复成功');
  await press('返回');
  await press('回复评论');
  await see('谢谢支持');
  const [{ productId, reviewId }] = order.lines as [ProductOrder['lines'][number]];
  const review = findProduct(town, productId).reviews.find(({ id }) => id === reviewId);
  expect(review?.replies).toMatchObject([{ text: '谢谢支持', fromStore: true }]);
});

test('a card leads to its own order, and to where that is', async () => {
  const { orders } = await openList((sales) =>
    sales.filter(({ status, handOver }) => status === 2 && handOver?.mode === 0).slice(0, 2),
  );
  const [{ orderNum, steps, lines, cents, address }] = orders.slice(-1) as [ProductOrder];
  const details = { title: '待收货', orderStatus: 2 };
  await see(`订单编号:${orderNum}`);
  await see(`总价: ￥${yuan(goodsCentsOf(lines) + cents.packing)}`);
  await see('优惠: ￥3.50');
  await see('运费: ￥8.00');
  await leadsTo([[`订单编号:${orderNum}`, 'SaleOrderDetailsPage', { ...details, orderNum }]]);
  await rings('联系买家', address.contactPhone);
  await press('订单跟踪');
  expect(await opened('ServiceLogisticsPage')).toEqual({ orderNum });
  await see(steps.at(-1)!.text);
});
