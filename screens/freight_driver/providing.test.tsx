import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { open } from '@/core/navigation';
import { readLocation } from '@/core/storage/locationRecords';
import { callPhone } from '@/platform/callPhone';
import { findPosition } from '@/platform/position';
import * as receiver from '@/platform/watchPosition';
import { grabFreight } from '@/sandbox/books/delivery/freightOrders';
import { isAtWork } from '@/sandbox/books/delivery/providers';
import { personOf } from '@/sandbox/books/people';
import { ids } from '@/sandbox/books/residents';
import { act as offApp, expire, planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import {
  asked,
  dragKnob,
  gone,
  opened,
  pass,
  photoOf,
  press,
  pressAndWait,
  pressRefused,
  says,
  see,
  sent,
  type,
} from '@/tests/person';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

jest.mock('@/platform/callPhone');
jest.mock('@/platform/position');
jest.mock('@/widgets/kit/pictures/pickPictures');

const { movePhone } = receiver as unknown as typeof import('@/platform/__mocks__/watchPosition');
const accounts = { f_d: '13800000005', e_d: '13800000007' };
const square = { latitude: 30.2741, longitude: 120.1551 };

beforeEach(() => {
  jest.useFakeTimers({ advanceTimers: true });
  jest.mocked(findPosition).mockResolvedValue(square);
});
afterEach(() => jest.useRealTimers());

const openHall = (source: 'f_d' | 'e_d', account: string = accounts[source], workStatus = 1) =>
  openRouteAs(account, 'FastSendOrderList', {
    source,
    data: {
      workStatus,
      userNickName: '师傅',
      userAvatarUrl: '',
      todayIncoming: 12.5,
      onlineTime: 3,
      startLevel: 9,
    },
  });

/** The app on a neutral screen, so that an order can be looked up before its page opens. */
async function townOf(account: string) {
  const { town } = await openRouteAs(account, neutral);
  return town;
}

const freightAt = (town: Town, status: number) =>
  town.freightOrders.find((order) => order.status === status && order.ownerId === ids.customer)!;

const inFront = (route: string) => waitFor(() => expect(routeInFront()).toBe(route));

async function pressOnCard(orderNum: string, label: string) {
  await pass(3000);
  fireEvent.press(within(await screen.findByTestId(orderNum)).getByText(label));
}

async function slide(label: string) {
  await see(label);
  await gone(() => screen.queryByLabelText('正在提交'));
  dragKnob();
}

test('a driver whose login has ended signs in undisturbed by his moving', async () => {
  const { town } = await openHall('f_d');
  const driveOn = async (degrees: number) => {
    await act(async () => movePhone({ ...square, latitude: square.latitude + degrees }));
    await pass(60_000);
  };
  await press('配送中');
  await driveOn(0.01);
  for (const token of ['userToken', 'refreshToken'] as const) expire(town, accounts.f_d, token);
  await driveOn(0.02);
  await inFront('LoginPage');
  await act(async () => open('PhonePasswordLoginPage', { userAccount: accounts.f_d }));
  const heard = town.heard.length;
  await driveOn(0.03);
  expect([routeInFront(), town.heard.length]).toEqual(['PhonePasswordLoginPage', heard]);
});

test('a driver carries an order to its settlement, and one back returns to a reloaded hall', async () => {
  const { town } = await openHall('f_d');
  const order = freightAt(town, 6);
  await press('待取货');
  await pressOnCard(order.orderNum, '去取货');
  await see('到达发货点');
  dragKnob(100);
  await pass(100);
  expect(order.status).toBe(6);

  planNext(town, { path: 'order/status/reachStartPoint', delay: 500 });
  dragKnob();
  await screen.findByLabelText('正在提交');
  dragKnob();
  await slide('装货完成');
  expect(asked(town, 'order/status/reachStartPoint')).toHaveLength(1);
  await see('到达卸货点');
  fireEvent.press(screen.getByTestId('map-card'));
  await see('收货人姓名');
  await slide('到达卸货点');

  await see('订单金额');
  await slide('发起收款');
  await see('请上传回单');
  for (const picked of [['一', '二'], ['三']]) {
    jest.mocked(pickPictures).mockResolvedValueOnce(picked.map(photoOf));
    await pressAndWait('电子回单');
  }
  await see('已上传');
  planNext(town, { path: 'order/status/uploadReceiptRecord', drop: true });
  await slide('发起收款');
  await see('网络连接错误，请稍后重试');
  await pass(100);
  expect(screen.queryByText('已成功发起收款')).toBeNull();
  await slide('发起收款');
  await see('历史订单');
  await see('仲裁中');
  expect(order.status).toBe(10);
  expect(await sent(town, 'order/status/uploadReceiptRecord')).toMatchObject({
    orderNum: order.orderNum,
    receiptPictureCodeList: ['一', '二', '三'].map(photoOf),
  });

  town.heard.length = 0;
  await act(async () => fireEvent.press(screen.getAllByLabelText('返回').at(-1)!));
  await inFront('FastSendOrderList');
  await see('去取货');
  expect(asked(town, 'order/detail/deliveryOrderList')).toHaveLength(1);
  expect(screen.queryByTestId(order.orderNum)).toBeNull();
});

test.each([
  ['the hall', (orderNum: string) => pressOnCard(orderNum, '抢单')],
  [
    'its details',
    async (orderNum: string) => {
      await act(async () => open('FastSendOrderDetails', { orderNum, userRole: 1 }));
      await press('抢单');
    },
  ],
])('an order that is grabbed in %s goes to the driver', async (_where, grab) => {
  const { town } = await openHall('f_d');
  await see('抢单');
  const order = town.freightOrders.findLast(
    ({ status, orderNum }) => status === 2 && screen.queryByTestId(orderNum),
  )!;
  await grab(order.orderNum);
  await see('抢单成功');
  expect(order.carrier?.driverId).toBe(ids.driver);
});

test('a rider grabs, picks up and delivers from the hall, which follows with its tabs', async () => {
  const { town } = await openHall('e_d');
  await press('抢单');
  const { orderNum } = (await sent(town, 'order/grab/grabErrandOrder')) as { orderNum: string };
  await see('取货');
  expect(routeInFront()).toBe('FastSendOrderList');
  await pressOnCard(orderNum, '取货');
  await see('送达');
  await pressOnCard(orderNum, '送达');
  await see('已送达，订单完成');
  await gone(() => screen.queryByTestId(orderNum));
  expect(await sent(town, 'order/status/errandOrderPickUp')).toEqual({
    deviceId: '',
    ...square,
    orderNum,
  });
});

test.each([
  ['f_d', '新任务', '抢单', 'order/grab/grabDeliveryOrder'],
  ['e_d', '新任务', '抢单', 'order/grab/grabErrandOrder'],
  ['e_d', '待取货', '取货', 'order/status/errandOrderPickUp'],
] as const)(
  'in the hall %s, under %s, a refused %s is no success',
  async (source, tab, button, path) => {
    const { town } = await openHall(source);
    await press(tab);
    planNext(town, { path, state: 400, message: '订单状态已变更' });
    await press(button);
    await see('订单状态已变更');
    await pass(100);
    expect(screen.queryByText(/成功$/)).toBeNull();
    expect(screen.getByRole('tab', { selected: true })).toHaveTextContent(tab, { exact: false });
  },
);

test('two quick taps on the work switch toggle once', async () => {
  const { town } = await openHall('f_d', '13800000010', 0);
  await see('立即开启');
  expect(asked(town, 'order/grab/newDeliveryOrderList')).toEqual([]);
  await press('个人中心');
  await says('12.50 今日收入 3h 在线时长');
  planNext(town, { path: 'driver/updateDriverWorkStatus', delay: 2000 });
  const work = await screen.findByLabelText('开工设置');
  expect(work).not.toBeChecked();
  fireEvent(work, 'valueChange', true);
  await pass(1000);
  fireEvent(work, 'valueChange', true);
  await pass(1500);
  await see('抢单');
  expect(work).toBeChecked();
  expect(isAtWork(town.drivers.get(ids.secondDriver)!)).toBe(true);
});

test('the hall takes no further step for three seconds after one', async () => {
  const { town } = await openHall('e_d');
  await press('抢单');
  await see('取货');
  await pass(900);
  await press('取货');
  await pass(2100);
  expect(asked(town, 'order/status/errandOrderPickUp')).toEqual([]);
  fireEvent.press(screen.getAllByText('取货').at(-1)!);
  await see('取货成功');
});

test('after a grab the next order can be grabbed at once', async () => {
  const { town } = await openHall('e_d');
  await press('抢单');
  await see('取货');
  await press('新任务');
  await press('抢单');
  await see('取货');
  expect(asked(town, 'order/grab/grabErrandOrder')).toMatchObject([{ state: 200 }, { state: 200 }]);
});

const networkFault = '网络连接错误，请稍后重试';

test.each([
  ['was lost', { lose: true }, false],
  ['was lost, and so was the check', { lose: true }, true],
  ['never left', { drop: true }, false],
])('a driver gets to work though the switch’s call %s', async (_, mishap, lineDown) => {
  const { town } = await openHall('f_d', '13800000010', 0);
  const path = 'driver/updateDriverWorkStatus';
  planNext(town, { path, ...mishap });
  if (lineDown) planNext(town, { path: 'driver/driverSummaryInfo', drop: true });
  await press('立即开启');
  if (lineDown || 'drop' in mishap) {
    await see(networkFault);
    await press('立即开启');
  }
  await see('抢单');
  expect(isAtWork(town.drivers.get(ids.secondDriver)!)).toBe(true);
});

test.each([
  ['f_d', 'order/grab/grabDeliveryOrder', 'order/detail/deliveryOrderList'],
  ['e_d', 'order/grab/grabErrandOrder', 'order/detail/riderErrandOrderBriefInfo'],
] as const)(
  '%s: a grab that went through unanswered isn’t sent again',
  async (side, path, held) => {
    const { town } = await openHall(side);
    planNext(town, { path, lose: true });
    planNext(town, { path: held, drop: true });
    await press('抢单');
    await see(networkFault);
    await press('抢单');
    await see('抢单成功');
    expect(asked(town, path)).toHaveLength(1);
  },
);

test('an unanswered grab of what another driver has taken is no success', async () => {
  const { town } = await openHall('f_d');
  await see('抢单');
  const order = town.freightOrders.find(
    ({ status, orderNum }) => status === 2 && screen.queryByTestId(orderNum),
  )!;
  grabFreight(town, order, ids.secondDriver);
  planNext(town, { path: 'order/grab/grabDeliveryOrder', lose: true });
  await pressOnCard(order.orderNum, '抢单');
  await see(networkFault);
  await waitFor(() => expect(screen.queryByTestId(order.orderNum)).toBeNull());
});

test.each([
  [6, '到达发货点'],
  [8, '到达卸货点'],
])('a trip called off at %i stays in front of the driver who slides on', async (status, step) => {
  const town = await townOf(accounts.f_d);
  const order = freightAt(town, 6);
  order.status = status;
  act(() => open('FastSendOrderMap_d', { orderNum: order.orderNum }));
  await see(step);
  order.status = 13;
  await slide(step);
  await gone(step);
  expect(routeInFront()).toBe('FastSendOrderMap_d');
});

test('the map of a trip that another driver was quicker to grab offers no next step', async () => {
  const town = await townOf(accounts.f_d);
  const order = town.freightOrders.find(({ status }) => status === 2)!;
  grabFreight(town, order, ids.secondDriver);
  act(() => open('FastSendOrderMap_d', { orderNum: order.orderNum }));
  await see(/^尾号/);
  await pass(100);
  expect(screen.queryByText(/^(到达发货点|导航)$/)).toBeNull();
});

test('an errand without a code is carried on by its own rider, and by no other', async () => {
  const town = await townOf(accounts.e_d);
  const errand = town.errands.find(({ status }) => status === 3)!;
  errand.pickupCode = undefined;
  const show = (orderStatus: number) =>
    act(async () => open('ErrandOrderDetails', { orderNum: errand.orderNum, orderStatus }));
  await show(3);
  await see('取货');
  errand.riderId = ids.secondDriver;
  // From the hall, where it was still to be had.
  await show(2);
  await see('配送信息');
  expect(screen.queryByText('取货')).toBeNull();
});

test('an errand that its customer has called off shows so to the rider who picks it up', async () => {
  const town = await townOf(accounts.e_d);
  const errand = town.errands.find(({ status }) => status === 3)!;
  act(() => open('ErrandOrderDetails', { orderNum: errand.orderNum }));
  await see('取货');
  errand.status = 7;
  await press('取货');
  await see('已取消');
  expect(screen.queryByText('取货')).toBeNull();
});

test('a refused pick-up can be tried again at once; the delivery waits three seconds', async () => {
  const town = await townOf(accounts.e_d);
  const errand = town.errands.find(({ status }) => status === 3)!;
  await act(async () => open('ErrandOrderDetails', { orderNum: errand.orderNum }));
  planNext(town, { path: 'order/status/errandOrderPickUp', state: 400, message: '系统繁忙' });
  await press('取货');
  await see('系统繁忙');
  await press('取货');
  await see('取货成功');
  await pass(2000);
  await press(/送达$/);
  expect(asked(town, 'order/status/errandOrderArrived')).toEqual([]);
  await pass(1000);
  await press(/送达$/);
  await see('已送达，订单完成');
});

test('a rider whose replies are all lost is led through grab, pick-up and delivery', async () => {
  const { town } = await openHall('e_d');
  const steps = ['grab/grabErrandOrder', 'status/errandOrderPickUp', 'status/errandOrderArrived'];
  for (const step of steps) planNext(town, { path: `order/${step}`, lose: true });
  await press('抢单');
  await see('抢单成功');
  const { orderNum } = (await sent(town, 'order/grab/grabErrandOrder')) as { orderNum: string };
  await pressOnCard(orderNum, '取货');
  await see('取货成功');
  await pressOnCard(orderNum, '送达');
  await see('已送达，订单完成');
});

test('a driver whose replies are all lost slides on, settlement included', async () => {
  const town = await townOf(accounts.f_d);
  const steps = ['reachStartPoint', 'loadingCompleted', 'reachEndPoint', 'uploadReceiptRecord'];
  for (const step of steps) planNext(town, { path: `order/status/${step}`, lose: true });
  act(() => open('FastSendOrderDetails', { orderNum: freightAt(town, 6).orderNum, userRole: 1 }));
  for (const label of ['到达发货点', '装货完成', '到达卸货点']) await slide(label);
  await inFront('OrderCloseAccountPage');
  jest.mocked(pickPictures).mockResolvedValueOnce([photoOf('回单')]);
  await pressAndWait('电子回单');
  await slide('发起收款');
  await inFront('HistoryOrdersPage');
});

test('who adds a receipt after the first ones arrived unseen is told that those hold', async () => {
  const town = await townOf(accounts.f_d);
  act(() => open('OrderCloseAccountPage', { orderNum: freightAt(town, 9).orderNum }));
  const addReceipt = async (name: string) => {
    jest.mocked(pickPictures).mockResolvedValueOnce([photoOf(name)]);
    await pressAndWait('电子回单');
  };
  await addReceipt('一');
  planNext(town, { path: 'order/status/uploadReceiptRecord', lose: true });
  planNext(town, { path: 'order/detail/deliveryOrderDetailSimpleInfo', drop: true });
  await slide('发起收款');
  await see(/^网络连接错误/);
  await addReceipt('二');
  await slide('发起收款');
  await see('之前已提交成功，本次修改未生效');
});

test('the hall reports changed fixes at its interval, and not from the first tab', async () => {
  const { town } = await openHall('f_d');
  const reports = () => asked(town, 'driver/reportingPosition').length;
  const moveTo = async (latitude: number, wait = 100) => {
    movePhone({ ...square, latitude });
    await pass(wait);
  };
  await see('抢单');
  await moveTo(30.28);
  expect(reports()).toBe(0);
  await press('配送中');
  await moveTo(30.28);
  await press('新任务');
  await press('配送中');
  await moveTo(30.28);
  await moveTo(30.29, 50_000);
  expect(reports()).toBe(1);
  await pass(11_000);
  const fix = { ...square, latitude: 30.29 };
  expect(reports()).toBe(2);
  expect(await sent(town, 'order/detail/deliveryOrderList')).toMatchObject({
    latitude: String(fix.latitude),
  });
  expect(await readLocation('adcode')).toEqual(fix);
});

test.each([
  ['f_d', '统计报表', 'StatementPage', { source: 'f_d' }],
  ['f_d', '车辆管理', 'VehicleManagePage', undefined],
  ['f_d', '历史订单', 'HistoryOrdersPage', { source: 'f_d' }],
  ['f_d', '收款码', 'GatheringCodePage', undefined],
  ['f_d', '接单设置', 'ReceivingOrderSetPage', { data: expect.any(Object) as unknown }],
  ['e_d', '统计报表', 'StatementPage', { source: 'e_d' }],
  ['e_d', '历史订单', 'HistoryOrdersPage', { source: 'e_d' }],
] as const)('the menu of the hall %s leads by %s to %s', async (source, entry, route, params) => {
  await openHall(source);
  await press('个人中心');
  await press(entry);
  expect(await opened(route)).toEqual(params);
});

test('the hall leads to the talk about an order’s price, and calls off the one that is pressed', async () => {
  const { town } = await openHall('f_d');
  await press('议价');
  const { orderNum, ...talk } = (await opened('BargainPage')) as { orderNum: string };
  expect(talk).toEqual({ userRole: 1 });
  expect(town.freightOrders.find((order) => order.orderNum === orderNum)?.status).toBe(3);
  await press('返回');
  await press('待取货');
  const taken = freightAt(town, 6);
  await pressOnCard(taken.orderNum, '取消');
  for (const step of ['其他原因', '确定']) await press(step);
  await see('请选择或者输入取消原因');
  await type('请输入...', '爆胎了');
  await press('确定');
  await gone(() => screen.queryByTestId(taken.orderNum));
  expect(taken.cancellation).toBe('爆胎了');
});

test.each([
  ['f_d', 'FastSendOrderMap_d'],
  ['e_d', 'ErrandOrderDetails'],
] as const)('an order of the history (%s) opens as it stood there', async (source, route) => {
  const { town } = await openRouteAs(accounts[source], 'HistoryOrdersPage', { source });
  const cards = await screen.findAllByText(/^(订单编号|待确认|已完成|仲裁)/);
  fireEvent.press(cards.at(-1)!);
  const { orderNum, orderStatus } = (await opened(route)) as {
    orderNum: string;
    orderStatus: number;
  };
  const order = [...town.freightOrders, ...town.errands].find(
    (each) => each.orderNum === orderNum,
  )!;
  expect(orderStatus).toBe(order.status);
});

test('without a position the hall says so and closes', async () => {
  jest.mocked(findPosition).mockResolvedValue(undefined);
  const { town } = await openHall('e_d');
  await see('定位失败，麻烦开启定位之后重新进入～');
  await pass(2000);
  expect(routeInFront()).not.toBe('FastSendOrderList');
  expect(asked(town, 'order/grab/newErrandOrderList')).toEqual([]);
});

test("a rider's fix reads the errand again; cancelling needs a reason and leaves", async () => {
  const town = await townOf(accounts.e_d);
  const errand = town.errands.find(({ status }) => status === 3)!;
  act(() => open('ErrandOrderDetails', { orderNum: errand.orderNum, orderStatus: 3 }));
  await see(errand.pickupCode!);
  act(() => movePhone({ latitude: 30.29, longitude: 120.17 }));
  await waitFor(() =>
    expect(town.riders.get(ids.rider)!.position).toEqual({ latitude: 30.29, longitude: 120.17 }),
  );

  await press('取消订单');
  await press('其他原因');
  await type('请输入...', '  ');
  await press('确定');
  await see('请选择或者输入取消原因');
  await type('请输入...', '爆胎了');
  await press('确定');
  await inFront(neutral);
  expect(errand.cancellation).toBe('爆胎了');
});

test("another driver's order has neither a slider nor an empty box for the receiver", async () => {
  const town = await townOf('13800000010');
  act(() => open('FastSendOrderDetails', { orderNum: freightAt(town, 7).orderNum, userRole: 1 }));
  await see('浙A6L528');
  expect(screen.queryByTestId('slide-knob')).toBeNull();
  expect(screen.queryByText('收货人')).toBeNull();
});

test("a driver offers, and accepts the owner's answer", async () => {
  const town = await townOf(accounts.f_d);
  const order = freightAt(town, 3);
  const { orderNum } = order;
  act(() => open('FastSendOrderDetails', { orderNum, userRole: 1 }));
  await press('议价');
  expect(await opened('BargainPage')).toEqual({ orderNum, userRole: 1 });
  await press('提交议价');
  await see('请输入提议价格');
  await type('请输入提议价格', '88.505');
  await type('请输入议价备注', '车上有推车');
  await pressRefused('提交议价', town, 'order/bargain/driverSubmitBargaining');
  await press('提交议价');
  await see('等待货主确认中…');
  expect(screen.queryByText(/确认议价结果/)).toBeNull();
  await press('返回');

  offApp(town, { do: 'offerPrice', orderNum, by: 'customer', amount: 70 });
  act(() => open('BargainPage', { orderNum, userRole: 1 }));
  await pressRefused(/^确认议价结果/, town, 'order/bargain/driverConfirmBargaining');
  await press(/确认议价结果\s￥70.00/);
  await inFront('FastSendOrderDetails');
  expect(order.status).toBe(5);
  expect(order.offers).toMatchObject([{ cents: 8850, note: '车上有推车' }, { cents: 7000 }]);
});

test("an owner can't accept the own answer until the driver has, and then pays", async () => {
  const town = await townOf('13800000001');
  const { orderNum, offers } = freightAt(town, 4);
  act(() => open('BargainPage', { orderNum, userRole: 0, recordId: offers.at(-1)!.id }));
  await see('待我确认中…');
  await press('更新议价');
  await type('请输入提议价格', '40');
  await press('提交议价');
  await press(/确认议价结果\s￥40.00/);
  await see('请等待司机确认您的报价');
  offApp(town, { do: 'acceptOffer', orderNum });
  await press(/确认议价结果/);
  await inFront('CheckstandPage');
  expect(town.payables.get(orderNum)?.cents).toBe(4000);
});

test('the history deletes only what has ended, and only for the driver', async () => {
  const { town } = await openRouteAs(accounts.f_d, 'HistoryOrdersPage', { source: 'f_d' });
  await see('待确认');
  const remove = (row: number) =>
    fireEvent.press(screen.getAllByText('删除', { includeHiddenElements: true })[row]!);
  remove(0);
  expect(screen.queryByText('删除订单')).toBeNull();
  remove(2);
  await pressRefused('确定', town, 'order/status/deliveryOrderDelete');
  await press('确定');
  await gone('仲裁完成');
  expect(freightAt(town, 14).hiddenFrom).toEqual([ids.driver]);
});

test.each([
  ['the owner’s number', '13800000001', [['13800000001']]],
  ['nothing where there is none', '', []],
])('联系货主 dials %s', async (_, phone, dialled) => {
  jest.mocked(callPhone).mockClear();
  const town = await townOf(accounts.f_d);
  const { orderNum, start } = freightAt(town, 6);
  start.contactPhone = personOf(town, ids.customer).phone = phone;
  await act(async () => open('FastSendOrderDetails', { orderNum, userRole: 1 }));
  await press('联系货主');
  expect(jest.mocked(callPhone).mock.calls).toEqual(dialled);
  if (!dialled.length) await see('暂无联系电话');
});
