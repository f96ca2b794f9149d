/*
 * Opens the city screen against the sandbox server, taps and types as a person would, then reads
 * back the location records left in storage. The position module is mocked, so a test decides
 * where the phone is. planNext delays or drops a request for cities, which shows how the screen
 * treats answers that come late or not at all.
 */
import { act, waitFor } from '@testing-library/react-native';

import type { RootParamList } from '@/core/navigation';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { readLocation, type LocationRecords } from '@/core/storage/locationRecords';
import { findPosition } from '@/platform/position';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRoute, routeInFront } from '@/tests/openRoute';
import { gone, press, see, type } from '@/tests/person';

jest.mock('@/platform/position');

const [provinceName, cityName] = ['浙江省', '宁波市'];
const [latitude, longitude] = [29.8683, 121.544];
const mall = {
  shoppingMallProvinceName: provinceName,
  shoppingMallhomeCityName: cityName,
  shoppingMallhomeLatitude: latitude,
  shoppingMallhomeLongitude: longitude,
  shoppingMalladdressName: cityName,
};

/**
 * Partial at both levels: a case names just the records it expects and, in them, the fields it
 * cares about.
 */
type Records = { [Name in keyof LocationRecords]?: Partial<LocationRecords[Name]> };

// The keys of a case are also the full list of records that may exist afterwards. They stand in
// sorted order, because the stored names are sorted before they are compared.
test.each<[RootParamList['ChoiceCity']['source'], Records]>([
  [
    'home',
    {
      adcode: { latitude, longitude, provinceName, cityName },
      adcodeHome: {
        homeProvinceName: provinceName,
        homeCityName: cityName,
        homeLatitude: latitude,
        homeLongitude: longitude,
      },
      adcodeShoppingMall: mall,
    },
  ],
  ['shopmall', { adcodeShoppingMall: mall }],
  [
    'serviceShop',
    {
      adcodeService: {
        serviceProvinceName: provinceName,
        serviceCityName: cityName,
        serviceLatitude: latitude,
        serviceLongitude: longitude,
        serviceAddressName: cityName,
      },
    },
  ],
  ['myAddr', { adcodeMyAddr: { MyAddrProvinceName: provinceName, MyAddrCityName: cityName } }],
])('a city that is found and tapped for %s is stored there alone', async (source, expected) => {
  const refresh = jest.fn();
  await openRoute('ChoiceCity', { source, refresh });
  await press(provinceName);
  await type('请输入城市名称', '宁');
  // "宁" keeps 宁波市 and filters 温州市 out.
  await gone('温州市');
  await press('江苏省');
  // 南京市 has no "宁" in it, so it can be seen only because tapping a province empties the search
  // text.
  await see('南京市');
  await press(provinceName);
  await press(cityName);
  // The screen goes back after it has saved and called refresh, so storage and the mock can be
  // checked from here on.
  await waitFor(() => expect(routeInFront()).toBe(neutral));
  expect(refresh).toHaveBeenCalledTimes(1);
  const names = (await DeviceStorage.getAllKeys()).filter((key) => key.startsWith('adcode'));
  // Compares the whole list of names, so one record too many fails as well as one missing.
  expect(names.sort()).toEqual(Object.keys(expected));
  for (const name of names as (keyof LocationRecords)[]) {
    expect(await readLocation(name)).toMatchObject(expected[name]!);
  }
});

test('the city where the phone is found is chosen by a tap on it', async () => {
  jest.mocked(findPosition).mockResolvedValue({ latitude: 30.28, longitude: 120.15 });
  // "定位" counts as no known city, so the place can't be tapped until the refresh has found one.
  await openRoute('ChoiceCity', { source: 'rentHouse', locationCity: '定位' });
  await press('刷新');
  await press('杭州市');
  await waitFor(() => expect(routeInFront()).toBe(neutral));
  // The location fields come from the refresh, the plain province and city from the tap on the
  // place.
  expect(await readLocation('adcode')).toMatchObject({
    ...{ provinceName: '浙江省', cityName: '杭州市' },
    ...{ locationProvince: '浙江省', locationCity: '杭州市' },
    ...{ latitude: 30.28, longitude: 120.15 },
  });
  expect(await readLocation('adcodeRentHouse')).toMatchObject({
    rentHouseProvinceName: '浙江省',
    rentHouseCityName: '杭州市',
  });
});

test('the cities are those of the province tapped last', async () => {
  const { town } = await openRoute('ChoiceCity', { source: 'home' });
  // The answer for 江苏省 is held back for 200 ms, so that of 浙江省 overtakes it.
  planNext(town, { path: 'area/citySimpleInfo', delay: 200 });
  await press('江苏省');
  await press(provinceName);
  await see(cityName);
  // Waits 300 ms, longer than the delay, so the late answer has arrived by the second look.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  await see(cityName);
});

test("a province whose cities didn't come is asked again by another tap", async () => {
  const { town } = await openRoute('ChoiceCity', { source: 'home' });
  // The lost answer leaves 江苏省's neighbour in the list, 河北省, chosen but without cities; the second
  // tap sends the request again.
  planNext(town, { path: 'area/citySimpleInfo', drop: true });
  await press('河北省');
  await see(/网络连接错误/);
  await press('河北省');
  await see('石家庄市');
});
