/*
 * Drives the station's deposit and walk-in forms through the screen, against a sandbox server
 * whose state is the `town`. Each form test signs in as the keeper, fills in the form as a person
 * would, and then checks both the messages shown and what the town holds or was sent. Several plan
 * a failing, slow or lost reply just before the step it should hit. `enterWalkIn` brings the
 * walk-in tests to a complete form that is ready to save.
 */
import { act, screen, waitFor } from '@testing-library/react-native';

import { navigationRef, push } from '@/core/navigation';
import { refuseOrder } from '@/sandbox/areas/express/parcels/parcels';
import { sendSomething } from '@/sandbox/areas/express/parcels/samples';
import { detailView } from '@/sandbox/areas/express/parcels/views';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRouteAs } from '@/tests/openRoute';
import {
  asked,
  gone,
  opened,
  press,
  pressAgain,
  pressMeanwhile,
  pressRefused,
  see,
  sent,
  type,
} from '@/tests/person';
import { clipInput } from './formRules';

const keeper = '13800000004';

// The second row's input is the first row's result, so cleaning a text twice can take away more
// than cleaning it once.
test.each([
  ['A1😀-中', 'A1-中'],
  ['A1-中', 'A1-'],
  ['A1- ', 'A1'],
])('the clip number %s becomes %s', (typed, kept) => expect(clipInput(typed)).toBe(kept));

test('a correction keeps number and code, and insists on a courier that the station still has', async () => {
  const { town } = await openRouteAs(keeper, neutral);
  // Courier 2 is excluded because it becomes the station's only courier below, which leaves this
  // parcel with one that the station no longer has.
  const parcel = town.parcels.find(({ status, courier }) => status === 1 && courier.id !== '2')!;
  const { orderNum, markingCode } = parcel;
  const data = detailView(town, parcel);
  town.stations[0]!.courierIds = ['2'];
  const line = global.fetch;
  let connect = () => {};
  const connected = new Promise<void>((resolve) => (connect = resolve));
  // Holds every request until `connect` is called, so that the save button can be seen disabled
  // while the form still loads. Later requests pass straight through.
  global.fetch = (...call: Parameters<typeof line>) => connected.then(() => line(...call));
  await act(async () => push('DepositPage', { title: '修改', data }));
  const save = await screen.findByRole('button', { name: '保存' });
  expect(save).toBeDisabled();
  connect();
  await waitFor(() => expect(save).toBeEnabled());
  await press('物品类型');
  await see('物品信息');
  expect(screen.queryByText('备注')).toBeNull();
  await press('关闭');
  await gone('物品信息');
  await press('保存');
  await see('请选择快递公司');
  await press(parcel.courier.name);
  await press('中通快递');
  // The sheet is closed without its save button, so the tap alone has to have taken the courier.
  // The parcel's courier id at the end proves it.
  await press('关闭');
  await gone(() => screen.queryByRole('radio'));
  await type('请输入收件人姓名', '王芳');
  await type('请输入收件人手机号码', '13912345678');
  await type('请输入指示夹编号', '1234567');
  await press('保存');
  await see('指示夹编号必须为8位数');
  await type('请输入指示夹编号', '12345678');
  await pressRefused('保存', town, 'order/create/express/collection');
  await press('保存');
  await see('修改成功');
  // The shelf number keeps its first character, and the typed clip number replaces the rest.
  const shelfNumber = `${data.shelfNumber![0]}12345678`;
  expect(parcel).toMatchObject({ orderNum, markingCode, shelfNumber, courier: { id: '2' } });
  expect(await sent(town, 'order/create/express/collection')).toMatchObject({
    collectionExpressOrderAddressVo: { contactUser: '王芳', contactPhone: '13912345678' },
  });
});

test('a correction that got no reply shows once its form is left', async () => {
  const { town } = await openRouteAs(keeper, neutral);
  const parcel = town.parcels.find(({ status }) => status === 1)!;
  const { orderNum } = parcel;
  const shown = { title: '快递详情', orderNum, userRole: 1, index: 0, isToday: true };
  await act(async () => push('ExpressDetails2', shown));
  await press('修改');
  // The expected data takes a round trip through JSON, so it is compared in the form in which a
  // reply can carry it.
  expect(await opened('DepositPage')).toEqual({
    title: '修改',
    data: JSON.parse(JSON.stringify(detailView(town, parcel))) as object,
  });
  await type('请输入收件人姓名', '王芳');
  await waitFor(() => expect(screen.getByRole('button', { name: '保存' })).toBeEnabled());
  // The reply is lost but the change is made: the form reports a network error, yet the details
  // page shows the new name after going back.
  planNext(town, { path: 'order/create/express/collection', lose: true });
  await press('保存');
  await see('网络连接错误，请稍后重试');
  await act(async () => navigationRef.goBack());
  await see(/王芳/);
});

const lookup = 'map/addressLocation';

async function enterWalkIn() {
  const { town } = await openRouteAs(keeper, 'NewlyIncreasedPage');
  const sheetClosed = () => gone(() => screen.queryByRole('radio'));
  await press('请选择');
  await press('文件');
  await press('保存');
  await sheetClosed();
  await press('请选择快递公司');
  await press('顺丰速运');
  await press('保存');
  await sheetClosed();
  const sides = { 收: ['北京市', '东城区', '东华门街道'], 发: ['天津市', '和平区', '劝业场街道'] };
  for (const [side, regions] of Object.entries(sides)) {
    await type(`请输入${side}货人姓名`, `${side}货员`);
    await type(`请输入${side}货人电话号码`, side === '收' ? '13912345678' : '13987654321');
    // The address is typed before the region is picked, so each side asks for a position just
    // once, when its last region is chosen. That makes the two lookups awaited below. The blanks
    // around the address are there to be trimmed.
    await type(`请输入${side}货详细地址`, ' 1号 ');
    await press(`请选择${side}货地区`);
    for (const region of regions) await press(region);
    await see(regions.join(''));
  }
  await waitFor(() => expect(asked(town, lookup)).toHaveLength(2));
  return town;
}

test('a walk-in order that got no reply is found when it is saved again', async () => {
  const town = await enterWalkIn();
  const before = town.parcels.length;
  await pressAgain(
    '保存',
    town,
    'order/create/express/substitute',
    'order/detail/stationCollectionAndSubstituteExpressList',
  );
  await see('发布成功');
  // One more parcel, not two: the second save has to recognise the order that the first one made.
  expect(town.parcels).toHaveLength(before + 1);
});

test('a walk-in order that never arrived isn’t taken for an older one that moves up', async () => {
  const town = await enterWalkIn();
  const [station] = town.stations;
  const older = Array.from({ length: 11 }, () =>
    sendSomething(town, station!, { contactUser: '发货员', contactPhone: '13987654321' }),
  );
  // Now this older order has the same receiver and sender names as the new one, which makes it the
  // one that could be mistaken for it. Refusing another order during the save lets it move up.
  older[0]!.to.contactUser = '收货员';
  const path = 'order/create/express/substitute';
  await pressMeanwhile('保存', town, { path, drop: true }, () => refuseOrder(town, older[5]!));
  await see('网络连接错误，请稍后重试');
  await press('保存');
  await see('发布成功');
});

test("a walk-in order waits for the newest place's position, and never sends an older one", async () => {
  const town = await enterWalkIn();
  // The lookup for the second address fails. The position of the first address is still known from
  // before, so the message proves that it isn't used in its place.
  planNext(town, { path: lookup, state: 500 });
  await type('请输入收货详细地址', '2号');
  await press('保存');
  await see('未获取到收货地址经纬度，请重新选择');
  // The slow reply makes the save overtake the lookup, so the order can only succeed by waiting
  // for it.
  planNext(town, { path: lookup, delay: 200 });
  await type('请输入收货详细地址', '3号');
  await pressRefused('保存', town, 'order/create/express/substitute');
  await press('保存');
  await see('发布成功');
  expect(await sent(town, 'order/create/express/substitute')).toMatchObject({
    userRole: 1,
    endAddress: {
      provinceId: '110000',
      cityId: '',
      detailAddress: '3号',
      latitude: expect.any(Number),
      contactUser: '收货员',
      contactPhone: '13912345678',
    },
    startAddress: {
      provinceId: '120000',
      detailAddress: '1号',
      contactUser: '发货员',
      contactPhone: '13987654321',
    },
    expressOrderGoodsInfoVo: { estimatedWeight: 1, goodsPictureCodeList: [], itemTypeId: '3' },
  });
  expect(town.parcels.at(-1)).toMatchObject({ stationId: '7006', status: 11 });
});
