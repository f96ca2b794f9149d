import { waitFor } from '@testing-library/react-native';

import { readLocation } from '@/core/storage/locationRecords';
import { findPosition } from '@/platform/position';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRoute, routeInFront } from '@/tests/openRoute';
import { press, see } from '@/tests/person';

jest.mock('@/platform/position');

test('the city that is tapped becomes that of the home', async () => {
  await openRoute('ChoiceCity', { source: 'home' });
  await press('河北省');
  await press('唐山市');
  await waitFor(() => expect(routeInFront()).toBe(neutral));
  expect(await readLocation('adcodeHome')).toMatchObject({
    homeProvinceName: '河北省',
    homeCityName: '唐山市',
  });
});

test('the city where the phone is found is chosen by a tap on it', async () => {
  jest.mocked(findPosition).mockResolvedValue({ latitude: 30.28, longitude: 120.15 });
  await openRoute('ChoiceCity', { source: 'rentHouse', locationCity: '定位' });
  await press('刷新');
  await press('杭州市');
  await waitFor(() => expect(routeInFront()).toBe(neutral));
  expect(await readLocation('adcode')).toMatchObject({ cityName: '杭州市', longitude: 120.15 });
  expect(await readLocation('adcodeRentHouse')).toMatchObject({
    rentHouseProvinceName: '浙江省',
    rentHouseCityName: '杭州市',
  });
});

test("a province whose cities didn't come is asked again by another tap", async () => {
  const { town } = await openRoute('ChoiceCity', { source: 'home' });
  planNext(town, { path: 'area/citySimpleInfo', drop: true });
  await press('河北省');
  await see(/网络连接错误/);
  await press('河北省');
  await see('石家庄市');
});
