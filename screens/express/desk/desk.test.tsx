import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Keyboard } from 'react-native';

import { moveClock, now } from '@/core/clock';
import { format, timeOf } from '@/core/format/dates';
import { navigationRef, open } from '@/core/navigation';
import { day } from '@/sandbox/books/time';
import { act as offApp, planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, gone, opened, press, see, sent, type } from '@/tests/person';
import { deskQuery, noFilter } from './deskQuery';

const keeper = '13800000004';
const keptList = 'order/detail/stationCollectionExpressList';
const sentList = 'order/detail/stationCollectionAndSubstituteExpressList';
const newestAt = (town: Town, status: number) =>
  town.parcels.findLast((parcel) => parcel.status === status)!;
const lastAsked = (town: Town, path: string, params: object) =>
  waitFor(() => expect(asked(town, path).at(-1)?.params).toMatchObject(params));

test.each([
  [0, 0, 7, '2024-03-05', '2024-03-05'],
  [0, 1, undefined, '2020-04-01', '2024-03-04'],
  [0, 1, 7, '2024-02-27', '2024-03-05'],
  [1, 0, undefined, '2020-04-01', '2024-03-05'],
  [1, 2, 3, '2024-03-02', '2024-03-05'],
] as const)('kind %d, sub-tab %d, %s days: %s to %s', (kind, subTab, days, first, last) => {
  const justAfterMidnight = timeOf(2024, 3, 5, 0, 1);
  expect(
    deskQuery({ kind, subTab, filter: { ...noFilter, days } }, justAfterMidnight),
  ).toMatchObject({
    startTime: `${first} 00:00:00`,
    endTime: `${last} 23:59:59`,
  });
});

test('a sub-tab keeps the filter and outlives the desk; the title menu clears the filter', async () => {
  const { town } = await openRouteAs(keeper, 'ExpressPage');
  await see('未取件');
  await press('筛选');
  await press('文件');
  await press('食品');
  await lastAsked(town, keptList, { itemTypeIdSet: '3,2', expressIdSet: '', orderStatus: '1,2' });
  expect(screen.queryByText('7天内')).toBeNull();
  await press('确定');
  await press('历史未取');
  await lastAsked(town, keptList, { itemTypeIdSet: '3,2', orderStatus: '1' });
  await press('筛选');
  await press('7天内');
  const weekAgo = format(now() - 7 * day, 'yyyy-MM-dd 00:00:00');
  await lastAsked(town, keptList, { itemTypeIdSet: '3,2', startTime: weekAgo });
  await press('确定');
  await press('快递代收');
  await press('快递代发');
  await lastAsked(town, sentList, { itemTypeIdSet: '', orderStatus: '11,12' });

  screen.unmount();
  const again = await openRouteAs(keeper, 'ExpressPage');
  await lastAsked(again.town, keptList, { itemTypeIdSet: '', orderStatus: '1' });
  await press('今日录入');
  await see('已取件');
});

test.each([
  [0, '存放', 'DepositPage', { title: '快递存放' }],
  [0, '历史', 'HistoryOrders', { index: 0 }],
  [1, '新增', 'NewlyIncreasedPage', undefined],
  [1, '历史', 'HistoryOrders', { index: 1 }],
] as const)('kind %d: %s opens %s', async (kind, link, route, params) => {
  await openRouteAs(keeper, 'ExpressPage');
  if (kind === 1) {
    await press('快递代收');
    await press('快递代发');
  }
  await press(link);
  expect(await opened(route)).toEqual(params);
});

test('a finished order of the history leads to its own details', async () => {
  const { town } = await openRouteAs(keeper, 'HistoryOrders', { index: 1 });
  const { orderNum, status } = town.parcels.filter((parcel) => parcel.status === 13).at(-2)!;
  await press(`订单编号：${orderNum}`);
  expect(await opened('ExpressDetails2')).toEqual({
    title: '揽件详情',
    orderNum,
    orderStatus: status,
    userRole: 1,
    index: 1,
  });
});

test('the filter asks again for what it offers, if that didn’t load with the desk', async () => {
  const { town } = await openRouteAs(keeper, neutral);
  const path = 'station/express/searchCondition';
  planNext(town, { path, drop: true });
  await act(async () => open('ExpressPage'));
  await see(/^网络连接错误/);
  planNext(town, { path, delay: 100 });
  await press('筛选');
  await act(async () => open('SettingPage'));
  // The town lists a call at once, not when its late reply comes.
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  await act(async () => navigationRef.goBack());
  await see('未取件');
  expect(screen.queryByText('文件')).toBeNull();
  await press('筛选');
  await see('文件');
});

test('a desk that stays open past midnight asks for the new day', async () => {
  const { town } = await openRouteAs(keeper, 'ExpressPage');
  const card = await see('未取件');
  moveClock(day);
  fireEvent(card, 'refresh');
  await lastAsked(town, keptList, { startTime: format(now(), 'yyyy-MM-dd 00:00:00') });
});

test('only the newest search counts, and its details lead back to the desk', async () => {
  const { town } = await openRouteAs(keeper, 'ExpressPage');
  const { markingCode, orderNum } = newestAt(town, 1);
  const path = 'order/detail/markingCodeSearchCollectionExpress';
  await press('请输入你的取件码');
  const closeKeyboard = jest.spyOn(Keyboard, 'dismiss');
  planNext(town, { path, delay: 150 });
  await type('请输入你的取件码', markingCode.slice(0, 4));
  await type('请输入你的取件码', markingCode.slice(0, 5));
  await waitFor(() => expect(asked(town, path)).toMatchObject([{}, { state: 200 }]));
  expect(closeKeyboard).not.toHaveBeenCalled();
  await type('请输入你的取件码', markingCode);
  await see('一键取件');
  expect(closeKeyboard).toHaveBeenCalled();
  await act(() => new Promise((resolve) => setTimeout(resolve, 250)));

  await press(`订单编号：${orderNum}`);
  await see(`取货码：${markingCode}`);
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(routeInFront()).toBe('ExpressPage'));
});

test('all parcels of the code that was typed are handed out', async () => {
  const { town } = await openRouteAs(keeper, 'ExpressPage');
  const found = town.parcels.filter(({ status }) => status === 1).slice(-3, -1);
  const { markingCode } = found[0]!;
  found[1]!.markingCode = markingCode;
  await press('请输入你的取件码');
  await type('请输入你的取件码', markingCode);
  await press('一键取件');
  await see('取件成功');
  expect(found.map(({ status }) => status)).toEqual([2, 2]);
});

test('a pick-up goes out once, however long its reply takes', async () => {
  const { town } = await openRouteAs(keeper, 'SearchResultPage', {
    expressOrderType: 0,
    checkHistory: 0,
  });
  const path = 'order/status/stationPickUp';
  await type('请输入你的取件码', newestAt(town, 1).markingCode);
  planNext(town, { path, delay: 1000 });
  for (const button of ['一键取件', '一键取件', '取件']) await press(button);
  await see('取件成功');
  expect(asked(town, path)).toHaveLength(1);
});

test('a parcel whose pick-up got no reply is looked up again, by the desk too', async () => {
  const { town } = await openRouteAs(keeper, 'ExpressPage');
  const { markingCode, orderNum } = newestAt(town, 1);
  await press('历史未取');
  await see(`订单编号：${orderNum}`);
  await press('请输入你的取件码');
  await type('请输入你的取件码', markingCode);
  planNext(town, { path: 'order/status/stationPickUp', lose: true });
  await press('一键取件');
  await gone('一键取件');
  await act(async () => navigationRef.goBack());
  await gone(`订单编号：${orderNum}`);
});

test('a parcel that was handed out keeps its place, so that the next one isn’t hit', async () => {
  const { town } = await openRouteAs(keeper, 'ExpressPage');
  await press('历史未取');
  const waiting = (await screen.findAllByText('未取件')).length;
  await press('取件');
  await see('取件成功');
  await see('已取件');
  expect(screen.getAllByText('未取件')).toHaveLength(waiting - 1);
  expect(asked(town, 'order/status/stationPickUp')).toHaveLength(1);
});

test('a parcel that a colleague has handed out meanwhile leaves the desk', async () => {
  const { town } = await openRouteAs(keeper, 'ExpressPage');
  await press('历史未取');
  await see('未取件');
  for (const parcel of town.parcels) if (parcel.status === 1) parcel.status = 2;
  await press('取件');
  await see('该快递已取件');
  await waitFor(() => expect(screen.queryByText('未取件')).toBeNull());
});

test('what was typed for a courier stays after a refusal, unless the order was cancelled', async () => {
  const { town } = await openRouteAs(keeper, 'SearchResultPage', {
    expressOrderType: 1,
    checkHistory: 0,
  });
  const parcel = newestAt(town, 12);
  await type('请输入寄件码', parcel.markingCode);
  await press('一键揽件');
  await type('请输入快递单号', 'SF-1');
  await type('请输入发件金额', '12.5');
  await type('请输入快递成本', '10');
  await type('请输入揽件员姓名', '吴俊杰');
  await type('请输入揽件员联系方式', '1586812030');
  await press('确定');
  await see('请输入有效的手机号码');
  await type('请输入揽件员联系方式', '15868120300');
  const path = 'order/status/stationPackagePieces';
  planNext(town, { path, state: 400, message: '快递单号有误' });
  await press('确定');
  await see('快递单号有误');
  offApp(town, { do: 'cancelParcel', orderNum: parcel.orderNum });
  await press('确定');
  await see('该订单已取消');
  expect(await sent(town, path)).toEqual({
    orderNumList: [parcel.orderNum],
    expressNumber: 'SF1',
    expressManName: '吴俊杰',
    expressManContact: '15868120300',
    orderTotalPrice: '12.5',
    orderRealPayAmount: '10',
  });
  expect(parcel.status).toBe(15);
  await gone('物流信息录入');
});

test('a courier takes away the order whose button was pressed, with all that was entered', async () => {
  const { town } = await openRouteAs(keeper, 'ExpressPage');
  await press('快递代收');
  await press('快递代发');
  const [, second] = await screen.findAllByRole('button', { name: '揽件' });
  const parcel = town.parcels.filter(({ status }) => status === 12).at(-2)!;
  fireEvent.press(second!);
  await type('请输入快递单号', 'SF100');
  await type('请输入发件金额', '12.5');
  await type('请输入快递成本', '8');
  await type('请输入揽件员姓名', '吴俊杰');
  await type('请输入揽件员联系方式', '15868120300');
  await press('确定');
  await see('揽件成功');
  await gone('物流信息录入');
  await gone(`订单编号：${parcel.orderNum}`);
  expect(await sent(town, 'order/status/stationPackagePieces')).toEqual({
    orderNumList: [parcel.orderNum],
    expressNumber: 'SF100',
    expressManName: '吴俊杰',
    expressManContact: '15868120300',
    orderTotalPrice: '12.5',
    orderRealPayAmount: '8',
  });
});

test('an order that its sender has cancelled isn’t said to be refused', async () => {
  const { town } = await openRouteAs(keeper, 'ExpressPage');
  const { orderNum } = newestAt(town, 11);
  await press('快递代收');
  await press('快递代发');
  fireEvent.press(await see(`订单编号：${orderNum}`));
  await press('拒收');
  offApp(town, { do: 'cancelParcel', orderNum });
  await press('确定');
  await see('该订单已取消');
  await see('订单状态：用户已取消');
  expect(screen.queryByText('拒收成功')).toBeNull();
});

test('the details follow a send order from its confirmation to its refusal', async () => {
  const { town } = await openRouteAs(keeper, 'ExpressPage');
  const parcel = newestAt(town, 11);
  await press('快递代收');
  await press('快递代发');
  fireEvent.press(await see(`订单编号：${parcel.orderNum}`));
  await press('确认代发');
  await see(`寄件码：${parcel.markingCode}`);
  await press('拒收');
  await press('确定');
  await see('订单状态：服务站已拒收');
  await gone(() => screen.queryByLabelText('拒收'));
});
