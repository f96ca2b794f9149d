import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { open, push } from '@/core/navigation';
import { driverOffers } from '@/sandbox/books/delivery/bargaining';
import { ids } from '@/sandbox/books/residents';
import { act as offApp, planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { openPushed } from '@/screens/home/start/pushRoutes';
import { neutral, openRoute, openRouteAs, routeInFront } from '@/tests/openRoute';
import {
  asked,
  gone,
  opened,
  pass,
  press,
  pressRefused,
  pressUnseen,
  see,
  sent,
  type,
} from '@/tests/person';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

jest.mock('@/widgets/kit/pictures/pickPictures');

beforeEach(() => {
  jest.useFakeTimers({ advanceTimers: true });
  jest.mocked(pickPictures).mockResolvedValue(['data:image/png;base64,AAAA']);
});
afterEach(() => jest.useRealTimers());

const freightAt = (town: Town, status: number) =>
  town.freightOrders.find((order) => order.status === status && order.ownerId === ids.customer)!;

const errandAt = (town: Town, status: number) =>
  town.errands.find((errand) => errand.status === status && errand.customerId === ids.customer)!;

const inFront = (route: string) => waitFor(() => expect(routeInFront()).toBe(route));
const card = async (orderNum: string) => within(await screen.findByTestId(orderNum));
const seeOnCard = (orderNum: string, text: string) =>
  waitFor(() => within(screen.getByTestId(orderNum)).getByText(text));
const lists = 'order/detail/deliveryOrderList';

async function openReceipt() {
  const { town } = await openRoute('FastSendOrderList_c', { source: 'f_c' });
  const order = freightAt(town, 10);
  await press('进行中');
  fireEvent.press((await card(order.orderNum)).getByText('待确认收货'));
  await see('订单评价');
  return { town, order };
}

test('the map polls while it is in front and no driver has the order', async () => {
  const { town } = await openRoute(neutral);
  const { orderNum } = freightAt(town, 2);
  const reads = () => asked(town, 'order/detail/deliveryOrderDetailSimpleInfo').length;
  const readsIn = async (milliseconds: number) => {
    const before = reads();
    await pass(milliseconds);
    return reads() - before;
  };
  await act(async () => open('FastSendOrderMap_c', { orderNum, orderStatus: 0 }));
  await see('等待接单');
  await see(/^\d+s$/);
  expect(await readsIn(3200)).toBeGreaterThanOrEqual(3);
  planNext(town, { path: 'order/detail/deliveryOrderDetailSimpleInfo', drop: true });
  await see(/^网络连接错误/);
  await press('正在为您匹配司机');
  await inFront('FastSendOrderDetails');
  expect(await readsIn(3000)).toBe(0);
  await press('返回');
  await pass(100);
  offApp(town, { do: 'advanceDelivery', orderNum });
  await pass(1500);
  await see('司机已接单');
  await see('待司机取货');
  expect(await readsIn(3000)).toBe(0);
  await press('发送消息');
  expect(await sent(town, 'chatMessage/contactOrderProvider')).toMatchObject({
    orderNum,
    userSubjectId: ids.customer,
  });
  expect(await opened('ChatPage')).toMatchObject({
    item: { otherPartyUserInfoDto: { userId: ids.driver } },
  });
});

test('cancelling among the offers closes them, even unanswered, and the map shows it', async () => {
  const { town } = await openRoute(neutral);
  const order = freightAt(town, 4);
  planNext(town, { path: 'order/status/cancelDeliveryOrder', lose: true });
  await act(async () => open('FastSendOrderMap_c', { orderNum: order.orderNum }));
  await press('目前有2司机提出议价');
  await see('马师傅');
  for (const step of ['取消订单', '等待时间太长', '确定']) await press(step);
  await see('订单已取消');
  expect(routeInFront()).toBe('FastSendOrderMap_c');
  expect(order.cancellation).toBe('等待时间太长');
});

test('a reason that is refused cancels nothing, and can be mended', async () => {
  const { town } = await openRoute(neutral);
  const order = freightAt(town, 4);
  await act(async () => open('BargainListPage', { orderNum: order.orderNum }));
  for (const step of ['取消订单', '其他原因']) await press(step);
  await type(/^请输入/, '加微信退款');
  await press('确定');
  await see('内容含有敏感词');
  expect(routeInFront()).toBe('BargainListPage');
  await type(/^请输入/, '不用了');
  await press('确定');
  await inFront(neutral);
  expect(order.cancellation).toBe('不用了');
});

test('the offer that is confirmed is the one that is paid', async () => {
  const { town } = await openRoute(neutral);
  const order = freightAt(town, 4);
  await act(async () => open('BargainListPage', { orderNum: order.orderNum }));
  const { driverId, cents } = order.offers.at(-1)!;
  await press('确认订单');
  expect(await opened('CheckstandPage')).toMatchObject({ orderNum: order.orderNum });
  expect(order).toMatchObject({ chosen: { driverId }, cents });
});

test('a trip that can no longer be cancelled shows how far it has come', async () => {
  const { town } = await openRoute(neutral);
  const order = freightAt(town, 6);
  await act(async () => open('FastSendOrderMap_c', { orderNum: order.orderNum }));
  await see('司机已接单');
  order.status = 8;
  for (const step of ['取消订单', '等待时间太长', '确定']) await press(step);
  await see('当前状态不能取消订单');
  await gone('司机已接单');
  await gone('等待时间太长');
});

test('an offer that its driver has raised meanwhile isn’t confirmed, but shown', async () => {
  const { town } = await openRoute(neutral);
  const order = freightAt(town, 4);
  await act(async () => open('BargainListPage', { orderNum: order.orderNum }));
  await see('确认订单');
  driverOffers(town, order, order.offers.at(-1)!.driverId, { cents: 12345, note: '' });
  await press('确认订单');
  await see('￥123.45');
  expect(order.chosen).toBeUndefined();
});

test.each([
  ['FastSendOrderList_c', 'f_c'],
  ['FastSendOrderMap_c', 'f_c'],
  ['FastSendOrderDetails', 'f_c'],
  ['FastSendOrderList_c', 'e_c'],
  ['ErrandOrderMap_c', 'e_c'],
  ['ErrandOrderDetails_c', 'e_c'],
] as const)('%s leads to paying its unpaid order (%s)', async (route, source) => {
  const { town } = await openRoute(neutral);
  const { orderNum } = source === 'f_c' ? freightAt(town, 1) : errandAt(town, 1);
  await act(async () => open(route, { source, orderNum, userRole: 0 }));
  await press(/^去?支付$/);
  expect(await opened('CheckstandPage')).toEqual({ orderNum, source: 'orderList' });
});

test.each([
  ['a dispute', 12, ['查看'], 'ArbitrationDetailsPage', { userRole: 0 }],
  ['the address', 8, [], 'FastSendOrderDetails', { userRole: 0 }],
  ['the offers', 4, [], 'BargainListPage', {}],
] as const)(
  '%s on the map leads to that order’s own page',
  async (_, status, steps, route, more) => {
    const { town } = await openRoute(neutral);
    const { orderNum } = freightAt(town, status);
    await act(async () => open('FastSendOrderMap_c', { orderNum }));
    await screen.findByTestId('map-card');
    for (const step of steps) await press(step);
    if (!steps.length) fireEvent.press(screen.getByTestId('map-card'));
    expect(await opened(route)).toEqual({ orderNum, ...more });
  },
);

test('the last of several offers leads to the talk about it', async () => {
  const { town } = await openRoute(neutral);
  const { orderNum, offers } = freightAt(town, 4);
  await act(async () => open('BargainListPage', { orderNum }));
  await press('进入议价');
  expect(offers.length).toBeGreaterThan(1);
  expect(await opened('BargainPage')).toMatchObject({
    orderNum,
    userRole: 0,
    recordId: offers.at(-1)!.id,
  });
});

test('the orders are opened on all of them, also where the list still lies below', async () => {
  const list = ['FastSendOrderList_c', { source: 'f_c' }] as const;
  const { town } = await openRoute(...list);
  await press('已完成');
  await waitFor(() => expect(asked(town, lists)).toHaveLength(2));
  await act(async () => push(neutral));
  await act(async () => open(...list));
  await waitFor(() => expect(screen.getByRole('tab', { name: '全部' })).toBeSelected());
  expect(await sent(town, lists)).toMatchObject({ orderStatusList: expect.stringMatching(/^1,/) });
  const { orderNum } = freightAt(town, 6);
  await screen.findByTestId(orderNum);
  await act(async () => push(neutral));
  planNext(town, { path: lists, delay: 40 });
  await act(async () => open(...list));
  screen.getByTestId(orderNum);
  await pass(50);
  expect(asked(town, lists)).toHaveLength(4);
});

test('a push onto the open map shows the cancellation, and so does the list beneath', async () => {
  const { town } = await openRoute('FastSendOrderList_c', { source: 'f_c' });
  const { orderNum } = freightAt(town, 6);
  fireEvent.press((await card(orderNum)).getByText('待司机取货'));
  await see('司机已接单');
  offApp(town, { do: 'cancelDelivery', orderNum });
  await act(async () => openPushed({ orderNum, eventType: 'DELIVERY_USER_ORDER_CANCELED' }));
  await see('订单已取消');
  await press('返回');
  await seeOnCard(orderNum, '已取消');
});

test('a receipt is confirmed with its stars, and the list reloads once', async () => {
  const { town, order } = await openReceipt();
  const before = asked(town, lists).length;
  await press('3星');
  planNext(town, { path: 'order/status/confirmReceipt', state: 400, message: '请稍后再试' });
  await press('确认收货');
  await see('请稍后再试');
  await pass(100);
  expect(screen.queryByText('已确认，订单完成')).toBeNull();
  expect(routeInFront()).toBe('ConfirmReceiptPage');
  await press('确认收货');
  await see('已确认，订单完成');
  await inFront('FastSendOrderList_c');
  await pass(100);
  expect(await sent(town, 'order/status/confirmReceipt')).toMatchObject({ orderStar: 6 });
  expect([order.status, asked(town, lists).length - before]).toEqual([11, 1]);
});

test('a receipt that was confirmed unseen keeps its stars, and who changes them is told so', async () => {
  const { town } = await openReceipt();
  const details = 'order/detail/deliveryOrderDetailSimpleInfo';
  await pressUnseen('确认收货', town, 'order/status/confirmReceipt', details);
  await press('3星');
  await press('确认收货');
  await see('之前已提交成功，本次修改未生效');
});

test('an objection needs words and a picture; one back from it ends on the reloaded list', async () => {
  const { town, order } = await openReceipt();
  await press('订单投诉');
  await type('请输入您的异议', '   ');
  await press('提交');
  await see('请输入您的异议');
  await type('请输入您的异议', '箱子破了');
  await press('提交');
  await see('请上传异议图片');
  await press('添加图片');
  await screen.findByLabelText('删除图片1');
  await press('提交');
  await see('等待司机反馈中…');
  expect(screen.queryByText('提出异议')).toBeNull();
  const before = asked(town, lists).length;
  await press('返回');
  await inFront('FastSendOrderList_c');
  await seeOnCard(order.orderNum, '仲裁中');
  expect(asked(town, lists)).toHaveLength(before + 1);
});

test.each([
  ['13800000005', '备注：卸货时发现外包装破损，有一处磕碰'],
  ['13800000010', '您不是该订单的司机'],
])('the dispute as %s reads it', async (account, text) => {
  const { town } = await openRouteAs(account, neutral);
  const { orderNum } = freightAt(town, 12);
  await act(async () => open('ArbitrationDetailsPage', { orderNum, userRole: 1 }));
  await see(text);
});

test('the driver answers an objection once', async () => {
  const { town } = await openRouteAs('13800000005', neutral);
  const { orderNum } = freightAt(town, 12);
  await act(async () => open('ArbitrationDetailsPage', { orderNum, userRole: 1 }));
  await press('提出异议');
  await type('请输入您的异议', '装车前就破了');
  await press('添加图片');
  await screen.findByLabelText('删除图片1');
  await pressRefused('提交', town, 'order/status/deliveryOrderArbitration');
  planNext(town, { path: 'order/status/deliveryOrderArbitration', drop: true });
  await press('提交');
  await see(/^网络连接错误/);
  await press('提交');
  await see('等待客服协调问题…');
  await see('备注：装车前就破了');
  expect(screen.queryByText('提出异议')).toBeNull();
});

test('an errand is cancelled from its card, which doesn’t open', async () => {
  const { town } = await openRoute('FastSendOrderList_c', { source: 'e_c' });
  const { orderNum } = errandAt(town, 2);
  fireEvent.press((await card(orderNum)).getByText('取消订单'));
  await press('没有骑手接单');
  await press('确定');
  await seeOnCard(orderNum, '再来一单');
  expect(routeInFront()).toBe('FastSendOrderList_c');
});

test('an errand’s map notices the rider within a minute, and rates the delivery', async () => {
  const { town } = await openRoute(neutral);
  const errand = errandAt(town, 2);
  const { orderNum } = errand;
  await act(async () => open('ErrandOrderMap_c', { orderNum }));
  await see('接单中...');
  for (let step = 0; step < 3; step++) offApp(town, { do: 'advanceDelivery', orderNum });
  await pass(61_000);
  await press('订单评价');
  await press('2星');
  await type('请输入你想说的话...', '有点慢');
  await press('确定');
  await see('再来一单');
  expect(screen.queryByText('订单评价')).toBeNull();
  expect([errand.evaluation, town.riders.get(ids.rider)!.ratings.at(-1)]).toEqual(['有点慢', 4]);
});

test.each([
  {
    path: 'order/status/errandOrderSubmitEvaluation',
    async before(town: Town) {
      const { orderNum } = errandAt(town, 5);
      await act(async () => open('ErrandOrderMap_c', { orderNum }));
      await press('订单评价');
    },
    button: '确定',
    reads: '再来一单',
  },
  {
    path: 'order/status/deliveryOrderArbitration',
    async before(town: Town) {
      const { orderNum } = freightAt(town, 10);
      await act(async () => open('ConfirmReceiptPage', { orderNum }));
      await press('订单投诉');
      await type('请输入您的异议', '箱子破了');
      await press('添加图片');
      await screen.findByLabelText('删除图片1');
    },
    button: '提交',
    reads: '等待司机反馈中…',
  },
])('an owner whose $path goes unanswered sees what it did', async (step) => {
  const { town } = await openRoute(neutral);
  await step.before(town);
  planNext(town, { path: step.path, lose: true });
  await press(step.button);
  await see(step.reads);
  await gone(step.button);
  expect(asked(town, step.path)).toHaveLength(1);
});
