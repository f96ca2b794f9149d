/*
 * Drives the address book, its form and the station page as a user would, against a sandbox
 * server. Opening a route gives back the `town`, whose data a test may read, or change behind the
 * app's back. `planNext` makes a coming reply slow or refused. The results are checked in three
 * places: on the screen, in the stored records, and in the requests that were sent.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef, open, type RootParamList } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import {
  readAddressRecord,
  readDeliveryAddress,
  saveAddressRecord,
  stationChoice,
} from '@/core/storage/addressRecords';
import { ContactsPicker } from '@/platform/contacts';
import { addressesOf } from '@/sandbox/books/addresses';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRoute, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, gone, press, says, see, sent, type } from '@/tests/person';

/**
 * The route under test, followed by the request paths. `remove` ends in a slash so that an id can
 * be appended to it.
 */
const book = 'AddressAdministrationPage';
const list = 'user/address/userAddressList';
const save = 'user/address/saveOrUpdateUserAddress';
const remove = 'user/address/delUserAddress/';

/**
 * `until` waits for a route to come to the front. `left` waits for the neutral one, which means
 * that the book has closed itself.
 */
const until = (route: string) => waitFor(() => expect(routeInFront()).toBe(route));
const left = () => until(neutral);
/**
 * Opens the book again within the same test, so the records of the first visit are still stored.
 */
const reopen = (params: RootParamList[typeof book]) => act(async () => open(book, params));

/**
 * The index counts the visible matches of `name`, which equals the row as long as each card shows
 * that text once. Hidden elements are left out so that a page underneath doesn't shift the count.
 */
async function pressInRow(index: number, name: string) {
  const found = await screen.findAllByText(name, { includeHiddenElements: false });
  fireEvent.press(found[index]!);
}

// Odd sources choose a sender and store under 'item', even ones a receiver under 'item2'.
test.each([
  [1, 'item', '发'],
  [2, 'item2', '收'],
  [3, 'item', '发'],
  [6, 'item2', '收'],
] as const)('source %i stores %s before it tells its opener', async (source, record, wording) => {
  // The read starts inside `refresh` itself. Reading after the page had closed would also pass if
  // the record were stored too late.
  let seen: Promise<unknown> | undefined;
  await openRoute(book, { source, refresh: () => (seen = readAddressRecord(record)) });
  await press(new RegExp(`${wording}货地址：四川省成都市武侯区玉林街道`));
  await left();
  expect(await seen).toMatchObject({ id: '302', contactUser: '陈建国' });
  // The other side's record stays empty, and without a `source2` no delivery address is stored
  // either.
  expect(await readAddressRecord(record === 'item' ? 'item2' : 'item')).toBeUndefined();
  expect(await readDeliveryAddress()).toBeUndefined();
});

test('a sender is marked at the next visit, until the book changes', async () => {
  const { town } = await openRoute(book, { source: 1 });
  await says('默认 13800000001 发货地址：浙江省杭州市西湖区翠苑');
  await pressInRow(1, '选择');
  await left();
  await reopen({ source: 1 });
  // The mark comes from the stored list, where the row pressed at the first visit carries it.
  expect((await screen.findAllByRole('radio'))[1]).toBeChecked();
  // Still one request after two visits: the second was served from 'addressList1'.
  expect(asked(town, list)).toHaveLength(1);

  await pressInRow(1, '编辑');
  await type('请输入联系方式', '13900001111');
  await press('保存');
  await until(book);
  await see('13900001111');
  // Saving dropped the stored list, and the reload that follows doesn't write it again. A later
  // choice does.
  expect(await readAddressRecord('addressList1')).toBeUndefined();
  const edited = addressesOf(town, ids.customer)[1];
  // The latitude is not among the fields shown in the form, yet it must survive an edit.
  expect(edited).toMatchObject({ id: '302', contactPhone: '13900001111', latitude: 30.5931 });
});

test('an address that was deleted on another phone is offered no more, nor at the next visit', async () => {
  const { town } = await openRoute(book, { source: 1 });
  await pressInRow(1, '选择');
  await left();
  await reopen({ source: 1 });
  const others = addressesOf(town, ids.customer).slice(1);
  // Removes the first address on the server alone, so the app still shows it from its stored list.
  town.addressBook.set(ids.customer, others);
  await pressInRow(0, '删除');
  await see('地址不存在');
  await act(async () => navigationRef.goBack());
  // The deletion was refused, but the stored lists are dropped all the same. This visit therefore
  // asks the server and no longer shows the address.
  await reopen({ source: 1 });
  await waitFor(() => expect(screen.getAllByText('选择')).toHaveLength(others.length));
});

test('while one address is being deleted another can be, but not the same again', async () => {
  const { town } = await openRoute(book, { source: 2, source3: 'my' });
  // Keeps the first deletion under way while the other presses arrive.
  planNext(town, { path: remove, delay: 1000 });
  // Three presses, two requests: the second press on row 0 finds its deletion still running.
  for (const row of [0, 0, 1]) await pressInRow(row, '删除');
  await waitFor(() =>
    expect(asked(town, remove).map(({ path }) => path)).toEqual([`${remove}301`, `${remove}302`]),
  );
  await waitFor(() =>
    expect(screen.getAllByText('删除')).toHaveLength(addressesOf(town, ids.customer).length),
  );
  // The slow reply would drop the next test's station.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
});

test('a station is only offered until its block is tapped, and another one is kept', async () => {
  const { town } = await openRoute(book, { source: 2, source2: 'P_D' });
  // Delays the stations of the first press, so that they arrive after those of the second.
  planNext(town, { path: 'station/nearbyServiceStation', delay: 200 });
  await pressInRow(1, '选择服务站');
  await pressInRow(2, '选择服务站');
  await see(/望江小区南门/);
  // Waits past the 200 ms delay. The late reply has come in by then and must not replace the
  // station of the row pressed last.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  await see(/望江小区南门/);
  // Merely offering a station stores nothing.
  expect(await readAddressRecord('selectStationData')).toBeUndefined();

  await press(/如您不便/);
  await press('南门口便民站');
  await press('保存');
  await until(book);
  await press(/收货地址：.*河坊街南门口/);
  await left();
  // A mix of two sources: the address and service id belong to the station, the contact and
  // `userAddressId` to the row it stands in for.
  expect(await readDeliveryAddress()).toEqual({
    address: '浙江省杭州市上城区清波街道河坊街南门口58号',
    userAddressId: '303',
    serviceStationId: '7009',
    contactUser: '林小雨',
    contactPhone: '13800000001',
  });

  // The block returns without a new search, rebuilt from the stored choice.
  await reopen({ source: 2, source2: 'P_D' });
  await see(/河坊街南门口/);
  expect(await readDeliveryAddress()).toMatchObject({ serviceStationId: '7009' });
  // No station is near Beijing.
  await pressInRow(3, '选择服务站');
  await gone(/如您不便/);
  await press(/望京西园/);
  await left();
  // A plain address clears the service id, so the earlier station doesn't stick to the new
  // delivery address.
  expect(await readDeliveryAddress()).toMatchObject({ userAddressId: '304', serviceStationId: '' });
  expect(await readAddressRecord('selectStationData')).toBeUndefined();
});

test('an order that refuses the address keeps the book open', async () => {
  const refresh = jest.fn();
  const path = 'order/address/userOrderAddressUpdate';
  const { town } = await openRoute(book, { source: 2, source2: 'O_D', orderNum: '0201', refresh });
  const [forTheMall] = addressesOf(town, ids.customer);
  // Stored beforehand to show that a refusal leaves it alone, and not just that nothing new is
  // written.
  await saveAddressRecord('shoppingMallAddress', forTheMall!);
  planNext(town, { path, state: 400, message: '订单已发货' });
  await press(/望京西园/);
  await see('订单已发货');
  expect(routeInFront()).toBe(book);
  expect(await readAddressRecord('shoppingMallAddress')).toEqual(forTheMall);
  expect(refresh).not.toHaveBeenCalled();
  // The request did go out, with the fields an order needs. The address lies in a municipality,
  // hence the empty `cityId`.
  expect(await sent(town, path)).toMatchObject({
    orderNum: '0201',
    orderAddressSimpleVo: {
      provinceId: '110000',
      cityId: '',
      townId: '110105026',
      contactUser: '林致远',
    },
  });
});

// The third row is index 2. A station stored for row 1 lies before it and keeps its position. For
// row 2 the address itself goes, and for row 4 the position would shift to 3, so both are dropped.
test.each([
  [1, true],
  [2, false],
  [4, false],
])('deleting the third row with a station stored for row %i keeps it: %s', async (index, kept) => {
  const { town } = await openRoute(book, { source: 2, source3: 'my' });
  await saveAddressRecord('selectStationData', stationChoice([], 0, index));
  await saveAddressRecord('addressList2', addressesOf(town, ids.customer));
  // Refuses the first attempt, so one test covers both the failure and the deletion that follows.
  planNext(town, { path: remove, state: 400, message: '删除失败' });
  await pressInRow(2, '删除');
  await see('删除失败');
  // In a book opened with 'my' a tap on an address chooses nothing: the book stays in front and
  // there are no radios.
  await press(/太和广场/);
  expect([routeInFront(), screen.queryByRole('radio')]).toEqual([book, null]);

  // Spied on from here, so that the first recorded call is the second deletion. The id travels in
  // the path and the body is an empty JSON string.
  const fetched = jest.spyOn(global, 'fetch');
  await pressInRow(2, '删除');
  await see('已删除');
  expect(fetched.mock.calls[0]).toMatchObject([`http://sandbox/v1/${remove}303`, { body: '""' }]);
  await gone(/太和广场/);
  expect(addressesOf(town, ids.customer)).toHaveLength(4);
  expect(!!(await readAddressRecord('selectStationData'))).toBe(kept);
  expect(await readAddressRecord('addressList2')).toBeUndefined();
});

test('the form says what it lacks, keeps all after a refusal, and saves a municipality', async () => {
  const { town } = await openRoute(book, { source: 2, source3: 'my' });
  // A leftover station choice, there to show at the end that a new address drops it.
  await saveAddressRecord('selectStationData', stationChoice([]));
  await press('新建地址');
  const lacks = async (message: string) => {
    await press('保存');
    // The region message is also the text shown while no region is picked, so it appears twice.
    // The other prompts are placeholders, which a search by text doesn't count.
    await waitFor(() =>
      expect(screen.getAllByText(message).length).toBe(message === '请选择所在地区' ? 2 : 1),
    );
  };
  await lacks('请输入收货人姓名');
  // The input rule strips the space and the full stop, which the later look for '张三' confirms.
  await type('请输入收货人姓名', '张 三。');
  await lacks('请输入联系方式');

  const picked = jest.spyOn(ContactsPicker, 'openContacts');
  // A contact without a number must not overwrite the name already typed.
  picked.mockResolvedValueOnce({ name: '没有号码', phone: '' });
  await press('通讯录');
  await see('获取联系人失败');
  screen.getByDisplayValue('张三');
  // The spaces go but the prefix stays, so the number is refused until it is typed again.
  picked.mockResolvedValueOnce({ name: '李四', phone: '+86 139 0000 2222' });
  await press('通讯录');
  await screen.findByDisplayValue('+8613900002222');
  await lacks('请输入有效的手机号码');
  await type('请输入联系方式', '13900002222');
  await lacks('请选择所在地区');
  // A municipality goes straight from the top level to the district, which gives the empty
  // `cityId` checked below.
  for (const name of ['请选择所在地区', '上海市', '黄浦区', '外滩街道']) await press(name);
  await type(/请输入详细地址信息/, '  ');
  await lacks('请输入详细地址');
  // The outer spaces are trimmed on saving, the inner one stays.
  await type(/请输入详细地址信息/, ' 中山东一路 12号 ');
  fireEvent(screen.getByLabelText('设为默认地址'), 'valueChange', true);

  planNext(town, { path: save, state: 400, message: '地址太多' });
  // Here the message comes from the server. The next press saves with nothing retyped, which
  // proves that the form kept its contents.
  await lacks('地址太多');
  await press('保存');
  await see('收货地址：上海市黄浦区外滩街道中山东一路 12号');
  expect(await sent(town, save)).toMatchObject({
    id: '',
    contactUser: '李四',
    provinceId: '310000',
    cityId: '',
    detailAddress: '中山东一路 12号',
  });
  // The new address comes last and is the sole default; the earlier five have none.
  expect(addressesOf(town, ids.customer).map((each) => each.defaultAddress)).toEqual([
    0, 0, 0, 0, 0, 1,
  ]);
  expect(await readAddressRecord('selectStationData')).toBeUndefined();
});

test('an address that is opened and saved stays as it was, and nobody else can save it', async () => {
  const { town } = await openRoute(neutral);
  const before = addressesOf(town, ids.customer);
  for (const item of before) {
    // Saved untouched, so a loss in turning the region into form state and back would show up as a
    // difference.
    await act(async () => open('NewConstructionAddressPage', { source: 2, item }));
    await press('保存');
    await left();
  }
  // Shows that the saves did reach the server. Otherwise the unchanged book would prove nothing.
  expect(asked(town, save)).toHaveLength(before.length);
  expect(addressesOf(town, ids.customer)).toEqual(before);

  screen.unmount();
  await openRouteAs('wu.siyuan@example.cn', book, { source: 1 });
  await see('还没有添加收货地址哦');
  // Posted directly, since this resident's empty book offers no row to press. Both ids belong to
  // the first resident.
  const replies = await act(() =>
    Promise.all([
      HttpClient.post('user/address/delUserAddress/:id', { id: '301' }),
      HttpClient.post(save, { ...before[0]!, defaultAddress: 1 }),
    ]),
  );
  expect(replies.map(({ message }) => message)).toEqual(['地址不存在', '地址不存在']);
});
