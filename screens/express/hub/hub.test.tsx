/*
 * Plays a person using the parcel hub against a sandbox town, then checks what the screen shows,
 * which requests the town got and what its records hold. Tests that need a position or chosen
 * addresses open a neutral route first, write to storage and only then push the hub, because the
 * form for sending reads that storage when it mounts. Replies are dropped or delayed through
 * planNext, which has to be called before the step that sends the request.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { SendOrder } from '@/api/station/parcels';
import { sendEvent } from '@/core/events';
import { navigationRef, push } from '@/core/navigation';
import { saveAddressRecord } from '@/core/storage/addressRecords';
import { chooseLocation } from '@/core/storage/locationRecords';
import { customerOf } from '@/sandbox/areas/express/parcels/parcels';
import { addressesOf } from '@/sandbox/books/addresses';
import { stationsNear } from '@/sandbox/books/places/stations';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRoute, routeInFront } from '@/tests/openRoute';
import {
  asked,
  gone,
  leadsTo,
  opened,
  press,
  pressAgain,
  pressRefused,
  see,
  sent,
  type,
} from '@/tests/person';

/**
 * Leaves the hub open on the tab 寄快递. The position is stored before the push, since a later write
 * would go unnoticed until the event refreshLocationData.
 */
async function openFormAt(homeLatitude: number, homeLongitude: number) {
  const { town } = await openRoute(neutral);
  await chooseLocation('adcodeHome', { homeLatitude, homeLongitude });
  await act(async () => push('ExpressagePage'));
  await press('寄快递');
  return town;
}

test('a cancelled order changes its own row, without a reload', async () => {
  const { town } = await openRoute('ExpressagePage');
  // A function rather than a number, so that the same count can be taken before and after the
  // cancellation.
  const cancelled = () => town.parcels.filter(({ status }) => status === 15).length;
  const before = cancelled();
  await press('我寄的');
  await press('取消');
  await press('确定');
  await see('取消成功');
  expect(await screen.findAllByText('已取消')).toHaveLength(1);
  expect(cancelled()).toBe(before + 1);
  // Still the one request that filled the tab, so the row must have changed without a second load.
  expect(asked(town, 'order/detail/userCollectionAndSubstituteExpressList')).toHaveLength(1);
});

test('an order that its courier took away meanwhile can no longer be cancelled, and shows it', async () => {
  const { town } = await openRoute('ExpressagePage');
  await press('我寄的');
  await see('取消');
  // Changed only once the list is on the screen: the row still offers 取消 while the town already
  // holds status 13.
  for (const parcel of town.parcels) if ([11, 12].includes(parcel.status)) parcel.status = 13;
  await press('取消');
  await press('确定');
  await gone('取消');
});

test.each([
  ['我收的', 0, 'kept', 2],
  ['我寄的', 1, 'sent', 13],
] as const)('%s: a waybill number leads to its parcel', async (tab, index, kind, status) => {
  const { town } = await openRoute('ExpressagePage');
  const { expressNumber, orderNum } = town.parcels.find(
    (parcel) =>
      parcel.kind === kind && parcel.status === status && customerOf(town, parcel) === ids.customer,
  )!;
  await press(tab);
  await type('请输入快递单号', expressNumber!);
  fireEvent(screen.getByPlaceholderText('请输入快递单号'), 'submitEditing');
  expect(await opened('ExpressSearchResult')).toEqual({ expressNumber, type: index });
  // With index 1 the row is looked up by its order number, with index 0 by its waybill number, as
  // the two kinds of row print different ones.
  const row = index ? `订单编号：${orderNum}` : `快递单号：${expressNumber}`;
  const details = { title: '快递详情', orderNum, orderStatus: status, userRole: 0, index };
  await leadsTo([[row, 'ExpressDetails2', details]]);
});

test('with no station near nothing can be sent', async () => {
  // A position with no station near. The courier sheet then stays shut, and the order stops at the
  // first of its checks, the one for a station.
  await openFormAt(43.8, 87.6);
  await see('附近暂无服务站');
  await press('选择快递');
  await see('暂无快递');
  await press('发起订单');
  await see('请选择服务站！');
});

test('a station is found once the phone is', async () => {
  await openRoute(neutral);
  await act(async () => push('ExpressagePage'));
  await press('寄快递');
  await see('附近暂无服务站');
  await chooseLocation('adcodeHome', { homeLatitude: 30.2772, homeLongitude: 120.1513 });
  // The event makes the form read the stored position again, which it does only while no search
  // has begun. Storing the position alone would change nothing on the screen.
  act(() => sendEvent('refreshLocationData'));
  await see('锦绣花园服务站');
});

test('stations that didn’t load are looked for again, not denied', async () => {
  const { town } = await openRoute(neutral);
  await chooseLocation('adcodeHome', { homeLatitude: 30.2772, homeLongitude: 120.1513 });
  // Planned before the push, because the form starts its search from there. The form keeps the
  // position of the failed search, and the press on 加载失败，点击重试 searches with it again.
  planNext(town, { path: 'station/nearbyServiceStation', drop: true });
  await act(async () => push('ExpressagePage'));
  await press('寄快递');
  await press('加载失败，点击重试');
  await see('锦绣花园服务站');
});

test('the courier outlasts a change of tab, but goes with its station', async () => {
  await openFormAt(30.2772, 120.1513);
  await see('锦绣花园服务站');
  await press('选择快递');
  await press('中通快递');
  await press('保存');
  await press('我收的');
  await press('寄快递');
  const courierRow = () => screen.getByRole('button', { name: '选择快递' });
  expect(courierRow()).toHaveTextContent(/中通快递/);

  await press('选择快递');
  // Marks another company and closes the sheet without saving. The mark must not become the
  // choice, and on reopening it is back on 中通快递.
  fireEvent.press((await screen.findAllByRole('radio', { checked: false }))[0]!);
  await press('关闭');
  await gone('快递公司');
  await press('选择快递');
  expect(await screen.findByRole('radio', { checked: true })).toHaveTextContent('中通快递');
  await press('保存');
  await gone('快递公司');
  expect(courierRow()).toHaveTextContent(/中通快递/);

  await press('最近');
  await press('青石巷服务站');
  await press('保存');
  await gone('最近');
  // Taking another station empties both the courier and the mark, so the row asks for a choice
  // again and saving the untouched sheet below is turned down.
  await waitFor(() => expect(courierRow()).toHaveTextContent(/请选择/));
  await press('选择快递');
  await see('快递公司');
  await press('保存');
  await see('请选择快递公司');
});

/**
 * Fills in the whole form and stops short of 发起订单. Sender and receiver are the first and third
 * address of the customer's book, stored before the hub opens so that it finds them on mounting.
 */
async function fillOrder() {
  const { town } = await openRoute(neutral);
  const [sender, , receiver] = addressesOf(town, ids.customer);
  await saveAddressRecord('item', sender!);
  await saveAddressRecord('item2', receiver!);
  await act(async () => push('ExpressagePage'));
  for (const step of ['寄快递', '最近', '青石巷服务站', '保存']) await press(step);
  for (const choice of [
    [/物品/, '文件'],
    ['选择快递', '中通快递'],
  ]) {
    for (const step of [...choice, '保存']) await press(step);
    // Waits until no radio button is left, so that the next press can't land on a sheet that is
    // still closing.
    await gone(() => screen.queryAllByRole('radio')[0] ?? null);
  }
  return { town, sender, receiver };
}

test('an order that got no reply is found when it is sent again', async () => {
  const { town } = await fillOrder();
  const before = town.parcels.length;
  await pressAgain(
    '发起订单',
    town,
    'order/create/express/substitute',
    'order/detail/userCollectionAndSubstituteExpressList',
  );
  await see('发布成功');
  // One more and not two: the second press finds the order that had already arrived.
  expect(town.parcels).toHaveLength(before + 1);
});

test('an order goes from the sender to the receiver, by the chosen station and courier', async () => {
  const { town, sender, receiver } = await fillOrder();
  // A refusal leaves the form as it was filled, so a plain second press is enough to send the
  // order.
  await pressRefused('发起订单', town, 'order/create/express/substitute');
  await press('发起订单');
  await see('发布成功');
  const order = (await sent(town, 'order/create/express/substitute')) as SendOrder;
  // The sent addresses stand on the expected side, so that toMatchObject lets the stored ones hold
  // further fields.
  expect([sender, receiver]).toMatchObject([order.startAddress, order.endAddress]);
  expect(order).toMatchObject({
    serviceStationId: '7010',
    expressId: '2',
    expressOrderGoodsInfoVo: { itemTypeId: '3' },
    userRole: 0,
  });
});

test.each([
  ['comes', {}],
  ['fails', { drop: true }],
])('an order goes to the receiver as edited, when the reload of the book %s', async (_, reload) => {
  const town = await openFormAt(30.2772, 120.1513);
  const inFront = (route: string) => waitFor(() => expect(routeInFront()).toBe(route));
  const book = addressesOf(town, ids.customer);
  for (const [side, row] of [
    ['发件人', book[0]!],
    ['收件人', book.at(-1)!],
  ] as const) {
    await press(side);
    await press(new RegExp(row.detailAddress));
    await inFront('ExpressagePage');
  }
  for (const step of ['物品类型', '衣物', '保存', '选择快递', '中通快递', '保存'])
    await press(step);

  await press(/^收件人/);
  await press('编辑');
  await type('请输入联系方式', '13900001111');
  // Set just before the save, to catch the reload that follows it. In the second case that reload
  // is dropped, so the form can't owe the new number to it.
  planNext(town, { path: 'user/address/userAddressList', ...reload });
  await press('保存');
  await inFront('AddressAdministrationPage');
  await act(async () => navigationRef.goBack());
  // Station and courier aren't chosen again: an edit that leaves the sender's position alone must
  // keep them.
  await press('发起订单');
  expect(await sent(town, 'order/create/express/substitute')).toMatchObject({
    startAddress: { contactPhone: book[0]!.contactPhone },
    endAddress: { contactPhone: '13900001111' },
  });
});

test('the station is near the sender, also when the answer for Home comes later', async () => {
  const { town } = await openRoute(neutral);
  await chooseLocation('adcodeHome', { homeLatitude: 30.2772, homeLongitude: 120.1513 });
  // Holds back the answer for the home position by 1500 ms, so that the search for the sender,
  // begun later, overtakes it.
  planNext(town, { path: 'station/nearbyServiceStation', delay: 1500 });
  await act(async () => push('ExpressagePage'));
  await press('寄快递');
  await press('发件人');
  await see('地址管理');
  const { refresh } = navigationRef.getCurrentRoute()!.params as { refresh: () => void };
  const far = addressesOf(town, ids.customer).find(({ cityName }) => cityName === '成都市')!;
  // Stands in for a choice in the address book: the sender is stored first, then the refresh that
  // the form passed along reads it.
  await saveAddressRecord('item', far);
  await act(async () => {
    refresh();
    navigationRef.goBack();
  });
  const { name } = stationsNear(town, far)[0]!.station;
  await see(name);
  // Long enough for the delayed answer to have come. Were it taken, the station near the home
  // position would replace this one.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1500)));
  expect(screen.getByText(name)).toBeOnTheScreen();
});
