import { act, screen, waitFor, within } from '@testing-library/react-native';

import { navigationRef, push } from '@/core/navigation';
import { notLocated } from '@/core/position';
import { chooseLocation, readLocation } from '@/core/storage/locationRecords';
import { findPosition } from '@/platform/position';
import { neutral, openRoute, routeInFront } from '@/tests/openRoute';
import { asked, gone, press, see, sent } from '@/tests/person';

jest.mock('@/platform/position');

const hangzhou = { latitude: 30.2741, longitude: 120.1551 };
const chengdu = {
  serviceLatitude: 30.5761,
  serviceLongitude: 104.0712,
  serviceAddressName: '东大街',
};

const paramsInFront = () => navigationRef.getCurrentRoute()?.params;

test('shows what is around the phone, and hands a browse task on to a product', async () => {
  jest.mocked(findPosition).mockResolvedValue(hangzhou);
  const { town } = await openRoute('serviceHomePage', { taskId: '3', taskTime: 15 });
  await see('锦绣花园服务站');
  const groups = await screen.findAllByTestId('nearby posts');
  expect(groups.map((group) => within(group).getAllByRole('button').length)).toEqual([3, 3, 1]);
  expect(await readLocation('adcodeService')).toBeFalsy();

  const [best] = town.products
    .filter((each) => each.sellerId === '7006')
    .sort((a, b) => b.sold - a.sold);
  await press(best!.title);
  await waitFor(() => expect(routeInFront()).toBe('ProductDetails'));
  expect(paramsInFront()).toMatchObject({ productId: best!.id, taskId: '3', taskTime: 15 });
  await see('加入购物车');
});

test('a chosen place holds against the phone, which only tells the chooser where it is', async () => {
  jest.mocked(findPosition).mockResolvedValue(hangzhou);
  const { town } = await openRoute(neutral);
  await chooseLocation('adcodeService', chengdu);
  act(() => push('serviceHomePage'));
  await see('锦江南门口便民站');
  await see('东大...');
  await press('位置：东大街');
  expect(paramsInFront()).toMatchObject({ latitude: 30.5761, locationCity: '杭州市' });
  await sent(town, 'map/poiSearch');
  expect(asked(town, 'stationProduct/nearbyServiceStation')).toHaveLength(1);
});

test('without any position it says so, and no spinner stays', async () => {
  jest.mocked(findPosition).mockResolvedValue(undefined);
  const { town } = await openRoute('serviceHomePage');
  await see(notLocated);
  await gone(() => screen.queryByLabelText('正在加载'));
  await press('位置：地址');
  await see('请先返回首页选择你当前的位置哦～');
  expect(asked(town, 'stationProduct/nearbyServiceStation')).toHaveLength(0);
});
