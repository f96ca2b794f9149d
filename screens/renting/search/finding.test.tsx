/*
 * Walks through the ways of finding a house: the home, the place search, the keyword search, the
 * filtered list and the map. Most tests start from a stored centre in Hangzhou, act by pressing
 * and typing, and then compare the requests that the sandbox server received. Races are staged by
 * delaying the next answer on one path and waiting it out. The phone's position is mocked, so a
 * test decides whether and when it is found.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { push, type ParamsArgument, type RouteName } from '@/core/navigation';
import { notLocated } from '@/core/position';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { chooseLocation } from '@/core/storage/locationRecords';
import { findPosition } from '@/platform/position';
import { planNext } from '@/sandbox/server/door';
import { openRoute, routeInFront } from '@/tests/openRoute';
import { asked, leadsTo, opened, press, see, sent, type } from '@/tests/person';

// Jest lifts this call above the imports, so the screens get the mocked module too.
jest.mock('@/platform/position');

/**
 * Serves both as the phone's position and as the stored centre.
 */
const here = { latitude: 30.2741, longitude: 120.1551 };
/**
 * The placeholder that the home, the place search and the keyword search have in common.
 */
const hint = '请输入小区名称、区域';
const listPath = 'houseLeaser/getHouseBaseInfo';
const buildingsPath = 'houseLeaser/getHouseInfoOnMap';
const stripPath = 'houseLeaser/getHouseBaseInfoInMap';

// By default the phone is located; a test without a position replaces this answer before it opens
// its screen.
beforeEach(() => jest.mocked(findPosition).mockResolvedValue(here));

/**
 * Begins on the settings screen so that the centre is stored before the screen under test mounts
 * and reads it. Returns the town, whose received requests the tests look at.
 */
async function openInHangzhou<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>) {
  const { town } = await openRoute('SettingPage');
  await chooseLocation('adcodeRentHouse', {
    rentHouseProvinceName: '浙江省',
    rentHouseCityName: '杭州市',
    rentHouseLatitude: here.latitude,
    rentHouseLongitude: here.longitude,
    areaCode: '330106',
  });
  act(() => push(name, ...params));
  return town;
}

/**
 * Waits in real time, 250 ms for a delay of 200, inside `act`, so that a late answer has arrived
 * and been applied before a test says that it changed nothing.
 */
const outlast = (delay: number) => act(() => new Promise((done) => setTimeout(done, delay + 50)));

test('without a record or a position the home shows the houses of the default centre', async () => {
  // No record is stored and no position is found, which leaves only the default centre.
  jest.mocked(findPosition).mockResolvedValue(undefined);
  const { town } = await openRoute('RentingHomePage');
  await see(notLocated);
  await see(/^锦江华庭/);
  await see('定位');
  await see('地图找房');
  const centre = { latitude: 30.568768475141223, longitude: 104.06625205271625 };
  await leadsTo([
    [hint, 'RentSearchPage', { source: 'house', title: '房源搜索' }],
    ['地图找房', 'MapFindHouse', { source: 'map', ...centre }],
  ]);
  await press('地铁周边');
  // The strict comparison tells null from an empty string and fails on an extra key, even one that
  // is undefined.
  expect(await sent(town, listPath)).toStrictEqual({
    housePosition: '',
    ...{ rentType: null, lowerHouseRent: null, upperHouseRent: null, floorType: null },
    ...{ lowerHouseArea: null, upperHouseArea: null, roomNum: null, parlaurNum: null },
    ...{ houseDeco: '', renttimeId: '', pageNum: 1, pageSize: 8, aroundSubway: '地铁' },
    ...{ ...centre, cityName: '成都' },
  });
});

test('a city that is chosen while the phone is being located holds', async () => {
  // Does nothing until the promise below puts its own resolver here; the test can then locate the
  // phone at a moment of its choosing.
  let find = (_position: typeof here) => {};
  jest.mocked(findPosition).mockReturnValue(new Promise((resolve) => (find = resolve)));
  await openRoute('RentingHomePage');
  for (const step of ['选择城市', '浙江省', '宁波市']) await press(step);
  await see('宁波...');
  // The position arrives only now, after Ningbo was chosen, and must not replace it.
  await act(async () => find(here));
  await outlast(50);
  await see('宁波...');
});

test("the home's menu leads where its entries say", async () => {
  await openInHangzhou('RentingHomePage');
  await leadsTo([['地图找房', 'MapFindHouse', { source: 'map', ...here }]]);
  // Only the kind of agreement is checked by its title; the text itself may be any string.
  const agreement = (title: RegExp) => ({
    title: expect.stringMatching(title) as string,
    data: expect.any(String) as string,
  });
  for (const road of [
    ['预约中心', 'AppointmentCenter'],
    ['已定房源', 'HouseOrder'],
    ['收藏房源', 'HouseCollection'],
    ['历史浏览', 'BrowsingHistory'],
    ['用户协议', 'UserAgreementPage', agreement(/用户.*协议/)],
    ['隐私政策', 'UserAgreementPage', agreement(/隐私/)],
  ] as const) {
    // Opened anew for each entry, because following one leaves the menu.
    await press('我的租房');
    await leadsTo([road]);
  }
});

test('a city is chosen beside the one where the phone was last', async () => {
  await openInHangzhou('RentSearchPage', {});
  await see('杭州...');
  // A second record, apart from the renting centre: it tells where the phone was last, and the
  // city screen receives it as its location.
  await chooseLocation('adcode', { locationProvince: '浙江省', locationCity: '杭州市' });
  await press('选择城市');
  expect(await opened('ChoiceCity')).toEqual({
    source: 'rentHouse',
    locationCity: '杭州市',
    locationProvince: '浙江省',
    refresh: expect.any(Function) as unknown,
  });
});

test('a picked place becomes the centre before the list asks, and a late proposal is dropped', async () => {
  const town = await openInHangzhou('RentSearchPage', {});
  await see('杭州...');
  // Delays only the next answer, the one for "锦绣", so it comes after the one for "桂花".
  planNext(town, { path: 'map/poiSearch', delay: 200 });
  await type(hint, '锦绣');
  await type(hint, '桂花');
  await see('桂花城');
  await outlast(200);
  // By now the late answer is in, and its place must not have been put among the newer ones.
  expect(screen.queryByText('锦绣花园')).toBeNull();

  await press('桂花城');
  await see(/^桂花城\d/);
  const request = await sent(town, listPath);
  // The latitude is the picked place's and no longer the stored 30.2741, so the centre was written
  // before the list asked.
  expect(request).toMatchObject({ housePosition: '桂花城', latitude: 30.2851, cityName: '杭州市' });
  // The title is not the subway one, so the field is missing altogether rather than null.
  expect(request).not.toHaveProperty('aroundSubway');
  expect(await DeviceStorage.get('houseSearchData')).toEqual(['桂花城']);
});

test('without a record places are sought around the default centre, by their own address', async () => {
  const { town } = await openRoute('RentSearchPage', {});
  // No typed city helps here: the search goes out with the default centre's coordinates.
  await type(hint, '春熙里');
  await press(/红星路三段16号/);
  await see(/^春熙里\d/);
  expect(await sent(town, 'map/poiSearch')).toMatchObject({ latitude: 30.568768475141223 });
  // The address is sent alone, with no province or city in front of it.
  expect(await sent(town, 'map/addressLocation')).toMatchObject({
    exactAddress: '锦江区春熙路街道红星路三段16号',
  });
});

test('the keyword search refuses blanks and trims the rest', async () => {
  const town = await openInHangzhou('HouseSearch');
  // Submits as the keyboard's search key does, after putting the text in.
  const search = async (text: string) => {
    await type(hint, text);
    fireEvent(screen.getByPlaceholderText(hint), 'submitEditing');
  };
  // Blanks bring the toast, and the keyword screen stays in front.
  await search('  ');
  await see('请输入搜索关键字哦～');
  expect(routeInFront()).toBe('HouseSearch');
  // The list's parameter, its request and the history must all hold the trimmed word.
  await search(' 翠苑 ');
  expect(await opened('HouseSelect')).toEqual({ keyWords: '翠苑', title: 'Tavi租房' });
  expect(await sent(town, listPath)).toMatchObject({ housePosition: '翠苑' });
  expect(await DeviceStorage.get('hotArr')).toEqual(['翠苑']);

  // The list has a field of its own with another placeholder, and its text is trimmed as well.
  const field = screen.getByPlaceholderText('请输入小区名称');
  fireEvent.changeText(field, ' 桂花 ');
  fireEvent(field, 'submitEditing');
  await see(/^桂花城\d/);
});

test('filters change only with a choice, and streets are those of the district last tapped', async () => {
  const town = await openInHangzhou('HouseSelect', { title: 'Tavi租房' });
  // Waits until the latest request contains the given fields; its other fields are left open.
  const asks = (fields: object) =>
    waitFor(() => expect(asked(town, listPath).at(-1)?.params).toMatchObject(fields));
  await press('位置');
  await press('2km');
  await asks({ nearby: 2 });

  // The tab now carries the chosen distance as its label, so pressing "2km" opens the place panel
  // again.
  await press('2km');
  await press('区域');
  // The streets of the first district come late, after those of the second have been shown.
  planNext(town, { path: 'area/getTownSimpleInfo', delay: 200 });
  await press('上城区');
  await press('西湖区');
  await see('翠苑街道');
  await outlast(200);
  expect(screen.queryByText('湖滨街道')).toBeNull();

  await press('更多');
  for (const step of ['两室一厅', '精装修', '确定']) await press(step);
  // The distance is still 2: tapping districts without picking a street has not changed the
  // filter.
  await asks({ nearby: 2, roomNum: 2, parlaurNum: 1, houseDeco: '3', renttimeId: '' });

  // The reset button exists only in the drawer, so its absence tells that the drawer has closed.
  const drawerGone = () => waitFor(() => expect(screen.queryAllByText('重置').length).toBe(0));
  await drawerGone();
  await press('更多');
  // Closing without confirming drops the reset, so the layout is still checked when the drawer
  // opens again. Only the reset that is confirmed further down clears it in the request.
  await press('重置');
  await press('关闭');
  await drawerGone();
  await press('更多');
  await waitFor(() => expect(screen.getByRole('radio', { name: '两室一厅' })).toBeChecked());
  await press('重置');
  await press('确定');
  await asks({ nearby: 2, roomNum: null, houseDeco: null });
});

test('the panel is that of the filter pressed last, however late another’s choices come', async () => {
  const town = await openInHangzhou('HouseSelect', { title: 'Tavi租房' });
  for (const late of ['租金', '更多']) {
    // The choices for this filter arrive a second late, when the place panel has long been open.
    planNext(town, { path: 'houseCommon/getHouseLadder', delay: 1000 });
    await press(late);
    await press('位置');
    await see('2km');
    await outlast(1000);
    // The late choices must not bring their own panel up in place of the distances.
    expect(screen.queryByText('重置')).toBeNull();
    expect(screen.getByText('2km')).toBeOnTheScreen();
    // A second press closes the panel, so the next round starts with none open.
    await press('位置');
  }
});

test('every filter reaches the search', async () => {
  const town = await openInHangzhou('HouseSelect', { title: 'Tavi租房' });
  // Compares the whole request this time, so a filter that should have gone would be noticed.
  const asks = (fields: object) =>
    waitFor(() => expect(asked(town, listPath).at(-1)?.params).toEqual(fields));
  for (const step of ['位置', '2km']) await press(step);
  await asks(expect.objectContaining({ nearby: 2 }) as object);
  await press('2km');
  // The first request for districts is refused. The panel has to stay usable, and pressing "区域"
  // again has to bring the districts after all.
  planNext(town, { path: 'area/areaSimpleInfo', state: 400, message: '请稍候' });
  await press('区域');
  await see('10km');
  for (const step of ['区域', '西湖区', '翠苑街道', '合/整', '合租', '租金']) await press(step);
  await type('最低价格', '800');
  await type('最高价格', '9000');
  await press('确定');
  await press('更多');
  for (const choice of ['50-70m²', '中楼层', '一室一厅', '精装修', '一年起']) {
    await press(choice);
    expect(screen.getByRole('radio', { name: choice })).toBeChecked();
  }
  await press('确定');
  // The rents stay text, as they were typed, while the area "50-70m²" becomes the numbers 50 and
  // 70. No distance is listed, since the district has taken its place.
  const wanted = {
    ...{ housePosition: '', rentType: 2, lowerHouseRent: '800', upperHouseRent: '9000' },
    ...{ lowerHouseArea: 50, upperHouseArea: 70, floorType: 2, roomNum: 1, parlaurNum: 1 },
    ...{ houseDeco: '3', renttimeId: '4', ...here, cityName: '杭州市', pageNum: 1, pageSize: 8 },
  };
  await asks({ ...wanted, areaName: '西湖区', townName: '翠苑街道' });

  await press('翠苑街...');
  // Several lists offer "不限"; the first one has to clear the district and the street together.
  fireEvent.press(screen.getAllByRole('radio', { name: '不限' })[0]!);
  await asks({ ...wanted, areaName: null, townName: null });
});

test('each choice of a rent asks once, also of the same one', async () => {
  const town = await openInHangzhou('HouseSelect', { title: 'Tavi租房' });
  // Opening the list makes the first request, so the counts below go on from 1.
  await sent(town, listPath);
  // After the first choice the tab is labelled with the shortened rent, and the second round picks
  // the same rent again: it must still make a third request.
  for (const [tab, requests] of [
    ['租金', 2],
    ['100...', 3],
  ] as const) {
    await press(tab);
    await press('1000 - 2000 元');
    await waitFor(() => expect(asked(town, listPath)).toHaveLength(requests));
    // Leaves time for a surplus request to show up before the count is checked again.
    await outlast(300);
    expect(asked(town, listPath)).toHaveLength(requests);
  }
});

test("on the map a rent narrows the chosen building, and another's late houses are dropped", async () => {
  const town = await openInHangzhou('MapFindHouse', here);
  await see(/^锦绣花园\d/);
  await outlast(200);
  // The houses of the first building pressed come late, when the second one is already chosen.
  planNext(town, { path: stripPath, delay: 200 });
  await press('翠苑三区');
  await press('青石巷小区');
  await see(/^青石巷小区\d/);
  await outlast(200);
  expect(screen.queryAllByText(/^翠苑三区\d/)).toEqual([]);

  await press('租金');
  await press('1000元以下');
  await waitFor(() => expect(screen.getAllByText(/^青石巷小区\d/)).toHaveLength(1));
  // The rent has narrowed the strip without searching buildings again: the only request is still
  // the one made on opening.
  expect(asked(town, buildingsPath)).toHaveLength(1);

  // Holds back the buildings of the first street, so that the search for the second street
  // overtakes it.
  planNext(town, { path: buildingsPath, delay: 1500 });
  for (const step of ['位置', '区域', '西湖区', '翠苑街道']) await press(step);
  await waitFor(() => expect(asked(town, buildingsPath)).toHaveLength(2));
  for (const step of ['翠苑街...', '上城区', '清波街道']) await press(step);
  await waitFor(() => expect(asked(town, buildingsPath)).toHaveLength(3));
  // City, district and street are joined into one address, which is then turned into a point.
  expect(await sent(town, 'map/addressLocation')).toMatchObject({
    exactAddress: '杭州市上城区清波街道',
  });
  const buildingId = town.buildings.find(({ name }) => name === '清波新村')!.id;
  await outlast(1500);
  // After the late answer is in, the strip still belongs to the second street's building, and the
  // rent limit chosen before has outlived the new search.
  expect(await sent(town, stripPath)).toMatchObject({ buildingId, upperHouseRent: 1000 });
});

test('on the map a distance without a position changes nothing', async () => {
  // The stored centre still lets the map open with buildings; only the phone's own position is
  // missing.
  jest.mocked(findPosition).mockResolvedValue(undefined);
  const town = await openInHangzhou('MapFindHouse', here);
  await see(/^锦绣花园\d/);
  await press('位置');
  await press('1km');
  await outlast(300);
  // The tab keeps its plain label, so the distance was not taken into the filters, and the single
  // request is the one from opening.
  await see('位置');
  expect(asked(town, buildingsPath)).toHaveLength(1);
});
