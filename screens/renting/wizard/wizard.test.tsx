import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { ListingBody } from '@/api/renting/houseLetting';
import { navigationRef, push } from '@/core/navigation';
import { readAddressRecord, saveAddressRecord } from '@/core/storage/addressRecords';
import type { StationChoice } from '@/core/storage/addressRecords';
import { findHouse, listHouse, type House } from '@/sandbox/areas/renting/houses';
import {
  decorations,
  facilities,
  nameOf,
  payTypes,
  rentTerms,
} from '@/sandbox/areas/renting/options';
import { seededHouses } from '@/sandbox/areas/renting/seedHouses';
import { findPicture } from '@/sandbox/books/pictures';
import { findStation } from '@/sandbox/books/places/stations';
import { planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { openRouteAs, routeInFront } from '@/tests/openRoute';
import {
  asked,
  gone,
  photoOf,
  press,
  pressAndWait,
  pressRefused,
  reads,
  see,
  sent,
  turnTo,
  type,
} from '@/tests/person';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

jest.mock('@/widgets/kit/pictures/pickPictures');

const save = 'houseLandlord/saveOrUpdateHouseBaseInfo';
const listed = 'houseLandlord/getHouseBaseInfoByStatus';
const fetchPicture = 'fs/analysis/url';

async function edit(houseId: string, before?: (town: Town) => void) {
  const { town } = await openRouteAs('13800000006', 'HousingResourcePage');
  before?.(town);
  await act(async () => push('AddHousingResourcePage', { houseId }));
  return { town, house: findHouse(town, houseId) };
}

/** Presses until the stored pictures have arrived. */
async function goOn(step: 2 | 3) {
  await see(step === 2 ? '您的身份' : '更多');
  await waitFor(async () => {
    if (routeInFront() !== `AddHousingResourcePage${step}`) await press('下一步');
    expect(routeInFront()).toBe(`AddHousingResourcePage${step}`);
  });
  await see(step === 2 ? '房源主标题' : '提交房源');
}

async function submit() {
  await press('提交房源');
  await see('是否提交房源信息？');
  await press('确定');
}

/** All that the landlord has said, with the pictures themselves in place of their addresses. */
const contents = (town: Town, house: House) =>
  JSON.stringify({ ...house, status: 0, beforeStatus: 0, updateTime: 0 }, (_, value: unknown) =>
    String(value).startsWith('sandbox://') && typeof value === 'string'
      ? findPicture(town, value)?.body.toString('base64')
      : value,
  );

test.each([
  ['idle', ['id'], ['manageId', 'agentName', 'delegationPicture']],
  ['byAgent', ['manageId', 'agentName', 'delegationPicture'], ['id']],
] as const)('an untouched edit leaves the %s house as it was', async (which, has, lacks) => {
  const { town, house } = await edit(seededHouses[which]);
  const before: unknown = JSON.parse(contents(town, house));
  const leftBehind = { selectStation: { id: '7010', serviceStationName: '别处' } };
  await saveAddressRecord('selectStationData', leftBehind as StationChoice);
  await reads({ 身份证照: '已上传', 所有权证: '已上传' });
  await goOn(2);
  planNext(town, { path: fetchPicture, delay: 60 });
  await goOn(3);
  await submit();
  await see('发布成功');

  expect([house.status, JSON.parse(contents(town, house))]).toEqual([0, before]);
  const { houseManageInfoVo } = (await sent(town, save)) as ListingBody;
  for (const field of has) expect(houseManageInfoVo).toHaveProperty(field);
  for (const field of lacks) expect(houseManageInfoVo).not.toHaveProperty(field);
  const stack = navigationRef.getRootState()!.routes.map(({ name }) => name);
  expect([stack.at(-1), stack.filter((name) => name.startsWith('Add'))]).toEqual([
    'HousingResourcePage',
    [],
  ]);
  expect(await readAddressRecord('selectStationData')).toBeUndefined();
});

test('what is changed goes out, and reads so before', async () => {
  const { town, house } = await edit(seededHouses.idle);
  const [cover, , ...others] = house.photos;
  const flipped = facilities.find(({ deviceId }) => !house.deviceIds.includes(deviceId))!;
  const deviceIds = [...house.deviceIds, flipped.deviceId];
  await goOn(2);
  await press(flipped.deviceName);
  await press('删除图片2');
  await goOn(3);
  await reads({
    装修: nameOf(decorations, house.houseDeco)!,
    租期: nameOf(rentTerms, house.renttimeId)!,
    付款: nameOf(payTypes, house.payId)!,
    代租: findStation(town, house.serviceId).name,
  });
  expect(screen.getByRole('radio', { name: '整租' })).toBeChecked();
  await press('合租');
  expect(screen.getByRole('radio', { name: '合租' })).toBeChecked();
  await type('请输入房源楼栋、单元、房号', '9幢901');
  await type('请输入房屋面积', '55.5');
  const { houseFloor, totalFloor } = house;
  const floor = houseFloor + 1;
  const payId = house.payId === '2' ? '3' : '2';
  for (const [row, before, entry] of [
    [/^户型/, ['2室', '1厅', '1卫'], '3室'],
    [/^楼层/, [`${houseFloor}楼`, `${totalFloor}楼`], `${floor}楼`],
    [/^付款/, [nameOf(payTypes, house.payId)], nameOf(payTypes, payId)!],
  ] as const) {
    await press(row);
    const wheels = await screen.findAllByRole('adjustable');
    expect(wheels.map(({ props }) => props['aria-valuetext'])).toEqual(before);
    await turnTo(entry);
    await press('确定');
  }
  await reads({ 户型: '3室1厅1卫', 楼层: `${floor}/${totalFloor}` });
  await pressRefused(submit, town, 'houseLandlord/saveOrUpdateHouseBaseInfo');
  await submit();
  await see('发布成功');
  expect(house).toMatchObject({
    ...{ rentType: 2, houseAddress: '9幢901', houseArea: 55.5, roomNum: 3, parlaurNum: 1 },
    ...{ houseFloor: floor, totalFloor, payId },
  });
  expect(new Set(house.deviceIds)).toEqual(new Set(deviceIds));
  const picture = (address: string) => findPicture(town, address)?.body.toString('base64');
  expect(house.photos.map(picture)).toEqual([cover!, ...others].map(picture));
});

test('new certificates go out each in its place', async () => {
  const { town } = await edit(seededHouses.byAgent);
  for (const [row, ...boxes] of [
    [/身份证照/, '请上传身份证正面', '请上传身份证反面'],
    [/所有权证/, '请上传房屋所有权证'],
    [/委\s+托\s+书/, '代理人请上传房东委托书'],
  ] as const) {
    // Saved as they were, the stored ones stay.
    for (const step of [row, '保存', row]) await press(step);
    for (const box of boxes) {
      jest.mocked(pickPictures).mockResolvedValueOnce([photoOf(box)]);
      await pressAndWait(box);
    }
    await press('保存');
    await waitFor(() => expect(routeInFront()).toBe('AddHousingResourcePage'));
  }
  await goOn(2);
  await goOn(3);
  await submit();
  expect(await sent(town, save)).toMatchObject({
    houseManageInfoVo: {
      frontIdcard: photoOf('请上传身份证正面'),
      backIdcard: photoOf('请上传身份证反面'),
      ownershipProve: photoOf('请上传房屋所有权证'),
      delegationPicture: photoOf('代理人请上传房东委托书'),
    },
  });
});

test('a house that did not load offers to load again, and a lost certificate is asked for again', async () => {
  const { town } = await edit(seededHouses.refused, (town) => {
    planNext(town, { path: 'houseLandlord/getHouseBaseInfoById', drop: true });
    planNext(town, { path: fetchPicture, drop: true });
  });
  await see('重试');
  expect(screen.queryByText('下一步')).toBeNull();
  await press('重试');
  await waitFor(() => expect(asked(town, fetchPicture)).toHaveLength(3));

  await press('代理人');
  await type('请输入代理人姓名', '孙 小美！');
  await type('请输入代理人联系方式', '13900001111');
  await press('下一步');
  await see('请上传委托书！');
  await press('房东');
  await press('下一步');
  await see('数据处理中，请稍后重试！');
  await goOn(2);
  expect(asked(town, fetchPicture).length).toBeGreaterThan(3);
});

test('a stored photo that was lost holds the second step up until it has come', async () => {
  const { town, house } = await edit(seededHouses.idle);
  await see('您的身份');
  await waitFor(() => expect(asked(town, fetchPicture)).toHaveLength(3));
  planNext(town, { path: fetchPicture, drop: true });
  await goOn(2);
  const all = 3 + house.photos.length;
  await waitFor(() => expect(asked(town, fetchPicture)).toHaveLength(all));
  await goOn(3);
  expect(asked(town, fetchPicture)).toHaveLength(all + 1);
});

test('another address needs a station again, and a lost save keeps everything for another try', async () => {
  const { town, house } = await edit(seededHouses.idle);
  await goOn(2);
  await type('请输入小区名称', ' 翠苑四区 ');
  fireEvent(screen.getByPlaceholderText('请输入小区名称'), 'blur');
  await goOn(3);
  await press('提交房源');
  await see('请选择服务站帮您代租！');
  await press(/^代租 请选择/);
  await press('青石巷服务站');
  await press('保存');
  await waitFor(() => expect(routeInFront()).toBe('AddHousingResourcePage3'));
  await see('青石巷服务站');

  planNext(town, { path: save, drop: true });
  await submit();
  await gone('是否提交房源信息？');
  expect(house.status).toBe(5);
  await submit();
  await see('发布成功');
  expect(house).toMatchObject({ status: 0, serviceId: '7010', building: { name: '翠苑四区' } });
});

test.each([
  ['edited', 0],
  ['new', 1],
])(
  'a lost reply to the listing of a %s house is no failure, and nothing is listed twice',
  async (which, more) => {
    const { town, house } = await edit(seededHouses.idle);
    const before = town.houses.length;
    await goOn(2);
    await goOn(3);
    if (which === 'new') await act(async () => navigationRef.setParams({ houseId: '' }));
    planNext(town, { path: save, lose: true });
    await submit();
    await see('发布成功');
    expect(asked(town, save)).toHaveLength(1);
    expect([town.houses.length - before, house.status]).toEqual([more, more ? 5 : 0]);
  },
);

test("an earlier rent's fee that comes late is neither shown nor sent", async () => {
  const { town } = await edit(seededHouses.idle);
  await goOn(2);
  await goOn(3);
  planNext(town, { path: 'houseCommon/calculateRentFee', delay: 150 });
  for (const rent of ['1000', '2000']) {
    await type('请输入月租金价格', rent);
    fireEvent(screen.getByPlaceholderText('请输入月租金价格'), 'blur');
    await act(() => new Promise((resolve) => setTimeout(resolve, 30)));
  }
  await see('700');
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(screen.queryByText('350')).toBeNull();
  await submit();
  expect(await sent(town, save)).toMatchObject({ houseRent: '2000.00', rentFee: '700.00' });
});

test.each([
  ['edited', 0],
  ['new', 1],
])('%s: a listing that arrived unseen is not sent again with another rent', async (which, more) => {
  const { town, house } = await edit(seededHouses.refused);
  const before = town.houses.length;
  await goOn(2);
  if (which === 'new') await act(async () => navigationRef.setParams({ houseId: '' }));
  await goOn(3);
  planNext(town, { path: save, lose: true });
  planNext(town, { path: listed });
  planNext(town, { path: listed, drop: true });
  await submit();
  await gone('是否提交房源信息？');

  await act(async () => navigationRef.goBack());
  await goOn(3);
  await type('请输入月租金价格', '5200');
  await submit();
  await see('之前已提交成功，本次修改未生效');
  expect(asked(town, save)).toHaveLength(1);
  expect([town.houses.length - before, house.houseRent]).toEqual([more, 4400]);
});

test.each([
  ['编辑', ['编辑']],
  ['认证失败', [/^翠苑三区6幢/, '重新提交']],
])('%s: a house sent unseen shows in the list when the wizard is given up', async (word, way) => {
  const { town } = await openRouteAs('13800000006', 'HousingResourcePage');
  await see(word);
  const before = screen.getAllByText(word).length;
  for (const step of way) await press(step);
  await goOn(2);
  await goOn(3);
  planNext(town, { path: save, lose: true });
  planNext(town, { path: listed });
  planNext(town, { path: listed, drop: true });
  await submit();
  await gone('是否提交房源信息？');
  for (let step = 3; step > 0; step--) await act(async () => navigationRef.goBack());
  expect(routeInFront()).toBe('HousingResourcePage');
  await waitFor(() => expect(screen.queryAllByText(word).length).toBeLessThan(before));
});

test('a second room that never arrived is not taken for the first, which is just like it', async () => {
  const { town } = await edit(seededHouses.idle, (town) => {
    const flat = findHouse(town, seededHouses.idle);
    listHouse(town, flat.landlordId, flat);
  });
  await goOn(2);
  await goOn(3);
  await act(async () => navigationRef.setParams({ houseId: '' }));
  planNext(town, { path: save, drop: true });
  await submit();
  await see(/^网络连接错误/);
  expect(screen.queryByText('发布成功')).toBeNull();
});
