/*
 * Opens the screen that picks a place to look around, chooses by different ways and checks the
 * address sent for coordinates and the record stored. Other tests cover searches that overtake
 * each other, the moment the opener hears of a new city, and the dimming under an empty search
 * field. The phone's position is mocked, while addresses and places come from the sandbox.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef, push } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { readLocation } from '@/core/storage/locationRecords';
import { findPosition } from '@/platform/position';
import { addressesOf } from '@/sandbox/books/addresses';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRoute, routeInFront } from '@/tests/openRoute';
import { opened, press, see, sent, type } from '@/tests/person';

jest.mock('@/platform/position');

const hint = '请输入小区名称、区域';

/**
 * Waits for the screen to close before reading, since the record is written first and the screen
 * goes back after that.
 */
const chosen = async () => {
  await waitFor(() => expect(routeInFront()).toBe(neutral));
  return (await readLocation('adcodeService'))?.serviceAddressName;
};

test('one of the own addresses, or a place found in the city, is looked around', async () => {
  jest.mocked(findPosition).mockResolvedValue({ latitude: 30.28, longitude: 120.15 });
  const refresh = jest.fn();
  const around = { source: 'service', latitude: 30.28, longitude: 120.15, refresh } as const;
  const { town } = await openRoute('ChoiceLocationAddr', around);
  // Takes the second address of the sandbox customer; the test needs at least two to be there.
  const { provinceName, cityName, areaName, townName, detailAddress } = addressesOf(
    town,
    ids.customer,
  )[1]!;
  // The stored name leaves out province and city, though the row shows them and the request for
  // coordinates contains them.
  const name = areaName + townName + detailAddress;
  await press(provinceName + cityName + name);
  expect(await chosen()).toBe(name);
  expect(await sent(town, 'map/addressLocation')).toMatchObject({
    exactAddress: provinceName + cityName + name,
  });
  expect(refresh).toHaveBeenCalledTimes(1);
  // Asks the sandbox for the same address once more, so the expected coordinates needn't be
  // written down here.
  const at = await HttpClient.get('map/addressLocation', {
    exactAddress: provinceName + cityName + name,
  });
  expect(await readLocation('adcodeService')).toMatchObject({
    serviceLatitude: at.data!.latitude,
    serviceLongitude: at.data!.longitude,
  });
});

test('the phone’s place, one near by and one found in the city are the mall’s then', async () => {
  const here = { latitude: 30.28, longitude: 120.15 };
  jest.mocked(findPosition).mockResolvedValue(here);
  const { town } = await openRoute(neutral);
  const { data: own } = await HttpClient.get('map/reGeo', here);
  const { data } = await HttpClient.post('map/poiSearch', { ...here, keyWord: '' });
  // The third place of the answer serves as the one near by, the fourth as the one to be searched
  // for.
  const [near, found] = data!.gouldPoiSearchBoList!.slice(2);
  const city = { provinceName: own!.provinceName, cityName: own!.cityName };
  const inCity = city.provinceName + city.cityName;
  // Three rounds: the phone's own place, opened without coordinates; a place near by, which needs
  // them for its list; and a typed one. The address sent has province and city put before it in
  // the first and last round, but not for the place near by.
  for (const [name, exactAddress, params, typed] of [
    [own!.nearbyPoiName, inCity + own!.nearbyPoiName, {}],
    [near!.name!, near!.address!, here],
    [found!.name!, inCity + found!.address!, { ...here, ...city }, found!.name!],
  ] as const) {
    // Each round opens the screen anew from the neutral route, to which the round before has
    // returned.
    await act(async () => push('ChoiceLocationAddr', { source: 'shoppingmall', ...params }));
    if (typed) await type(hint, typed);
    await press(name);
    await waitFor(() => expect(routeInFront()).toBe(neutral));
    expect(await sent(town, 'map/addressLocation')).toMatchObject({ exactAddress });
    expect(await readLocation('adcodeShoppingMall')).toMatchObject({
      shoppingMalladdressName: name,
    });
  }
});

test('the places are those of the text typed last', async () => {
  const city = { provinceName: '浙江省', cityName: '杭州市' };
  const around = { source: 'service', latitude: 30.28, longitude: 120.15, ...city } as const;
  const { town } = await openRoute('ChoiceLocationAddr', around);
  // Holds back the answer for "锦绣" by 200 ms, so the one for "桂花" comes first.
  planNext(town, { path: 'map/poiSearch', delay: 200 });
  await type(hint, '锦绣');
  await type(hint, '桂花');
  await see('桂花城');
  // After 300 ms the late answer is in too, and must not have replaced the places shown.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  await see('桂花城');
});

test('who changes only the city tells the opener on leaving', async () => {
  const refresh = jest.fn();
  // The phone is in 宁波市 while the screen looks around 杭州市, which shows that the city screen is
  // handed the phone's city and not the one looked at.
  const phone = { locationCity: '宁波市', locationProvince: '浙江省' };
  const area = { latitude: 30.28, longitude: 120.15, cityName: '杭州市', ...phone, refresh };
  await openRoute('ChoiceLocationAddr', { source: 'service', ...area });
  await press('城市：杭州市');
  expect(await opened('ChoiceCity')).toMatchObject({ source: 'serviceShop', ...phone });
  // One tap is enough here, as this province is chosen without a city.
  await press('上海市');
  await screen.findByLabelText('城市：上海市');
  // The new city is already on the button, yet the opener hears of it only when this screen is
  // left.
  expect(refresh).not.toHaveBeenCalled();
  await act(async () => navigationRef.goBack());
  expect(refresh).toHaveBeenCalledTimes(1);
});

test('the places are dimmed under the empty field, until a tap on them or on the cross', async () => {
  jest.mocked(findPosition).mockResolvedValue({ latitude: 30.28, longitude: 120.15 });
  await openRoute('ChoiceLocationAddr', { source: 'shoppingmall' });
  await see('收货地址');
  // The dimming layer is found by its label; the query gives null instead of throwing when there
  // is none.
  const isDimmed = () => !!screen.queryByLabelText('关闭');
  expect(isDimmed()).toBe(false);
  fireEvent(screen.getByPlaceholderText(hint), 'focus');
  await press('关闭');
  expect(isDimmed()).toBe(false);

  // Deleting the typed text dims the places again, because the field is still in use; the cross
  // below ends the search and leaves them clear.
  await type(hint, '桂');
  await type(hint, '');
  expect(isDimmed()).toBe(true);
  await type(hint, '桂');
  await press('清除');
  await see('收货地址');
  expect(isDimmed()).toBe(false);
});
