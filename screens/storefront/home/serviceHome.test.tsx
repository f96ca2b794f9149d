/*
 * Tests the storefront's home page through its route, with the phone's position mocked and the
 * replies coming from the test town. The cases differ in where the place comes from: the phone, a
 * stored choice, or nowhere. They check what is shown, where presses lead, and how often nearby
 * stations were requested. Expected names and ids are mostly read from the town or its replies,
 * not written out here.
 */
import { act, screen, waitFor, within } from '@testing-library/react-native';

import { navigationRef, push } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { notLocated } from '@/core/position';
import { chooseLocation, readLocation } from '@/core/storage/locationRecords';
import { findPosition } from '@/platform/position';
import { neutral, openRoute, routeInFront } from '@/tests/openRoute';
import { asked, gone, leadsTo, press, see, sent } from '@/tests/person';

jest.mock('@/platform/position');

/**
 * `hangzhou` has the shape of a phone position, while `chengdu` has the field names of the stored
 * `adcodeService` record. The latter carries no province or city.
 */
const hangzhou = { latitude: 30.2741, longitude: 120.1551 };
const chengdu = {
  serviceLatitude: 30.5761,
  serviceLongitude: 104.0712,
  serviceAddressName: '东大街',
};

/**
 * A function, because the route in front changes with each press.
 */
const paramsInFront = () => navigationRef.getCurrentRoute()?.params;

test('shows what is around the phone, and hands a browse task on to a product', async () => {
  jest.mocked(findPosition).mockResolvedValue(hangzhou);
  const { town } = await openRoute('serviceHomePage', { taskId: '3', taskTime: 15 });
  await see('锦绣花园服务站');
  const groups = await screen.findAllByTestId('nearby posts');
  // Seven posts are grouped in threes, so the last group holds the one left over.
  expect(groups.map((group) => within(group).getAllByRole('button').length)).toEqual([3, 3, 1]);
  // Using the phone's place must not store it as a choice, or it would override the phone on the
  // next visit.
  expect(await readLocation('adcodeService')).toBeFalsy();

  // The best seller of station 7006 by number sold. `filter` returns a new array, so sorting it
  // leaves the town's own list in order.
  const [best] = town.products
    .filter((each) => each.sellerId === '7006')
    .sort((a, b) => b.sold - a.sold);
  await press(best!.title);
  await waitFor(() => expect(routeInFront()).toBe('ProductDetails'));
  expect(paramsInFront()).toMatchObject({ productId: best!.id, taskId: '3', taskTime: 15 });
  await see('加入购物车');
});

test('what is around the phone leads on', async () => {
  jest.mocked(findPosition).mockResolvedValue(hangzhou);
  await openRoute('serviceHomePage');
  await see('锦绣花园服务站');
  // The test sends its own request to learn which values the page should show. It then uses the
  // second station, index 1, for its texts and id.
  const page = { ...hangzhou, pageNum: 1, pageSize: 5 };
  const stations = await HttpClient.get('stationProduct/nearbyServiceStation', page);
  const { id, serviceStationSimpleDto, distance, timeConsuming } = stations.data!.pageData![1]!;
  for (const reach of [distance, timeConsuming]) await see(reach);
  const news = await HttpClient.post('cloudStoreCommon/getCloudStoreNearbyNews', hangzhou);
  const post = news.data!.cloudStoreNewsInfoDtoList![1]!;
  // Each entry names the text to press, the route expected in front and, where it matters, the
  // parameters handed over.
  await leadsTo([
    ['搜一搜你感兴趣的商品', 'SearchPage', { source: 'service' }],
    ['我的快递', 'ExpressagePage'],
    ['想要租房', 'RentingHomePage'],
    ['最新消息', 'MyMsgHomePage', { source: 'my' }],
    [serviceStationSimpleDto!.shopName, 'ServiceStationShop', { serviceStationId: id }],
    [post.newsContent, 'InformationDetailsPage', { newsId: String(post.id) }],
  ]);

  await press('生活圈');
  await see('全部动态');
  const circles = await HttpClient.get('station/initServiceStationLifeCircleHomePage', hangzhou);
  const { serviceStationLifeCircleName, serviceStationLifeCircleId, serviceStationId } =
    circles.data!.serviceStationLifeCircleList![1]!;
  const own = circles.data!.browseLifeCircleNewDtoList![1]!;
  // Shared, because the same post is reached twice: from the circle page as it opens, and again
  // after 全部动态 is pressed.
  const toOwn = [
    'InformationDetailsPage',
    { entrance: 'life', newsId: String(own.newsId) },
  ] as const;
  await leadsTo([
    [
      serviceStationLifeCircleName!,
      'ACertainCircleOfLife',
      { serviceStationLifeCircleId, serviceStationId },
    ],
    [own.lifeCircleNewContent!, ...toOwn],
  ]);
  await press('全部动态');
  await leadsTo([[own.lifeCircleNewContent!, ...toOwn]]);
});

test('a chosen place holds against the phone, which only tells the chooser where it is', async () => {
  jest.mocked(findPosition).mockResolvedValue(hangzhou);
  // Starts on a neutral route so that the choice is stored before the home page mounts.
  // `useServicePlace` reads the record on mount, so a later write would go unnoticed.
  const { town } = await openRoute(neutral);
  await chooseLocation('adcodeService', chengdu);
  act(() => push('serviceHomePage'));
  await see('锦江南门口便民站');
  // The bar shortens the three-character name, while the accessibility label pressed next holds it
  // whole.
  await see('东大...');
  await press('位置：东大街');
  // The two origins meet here: the latitude is that of the chosen place, the city that of the
  // phone.
  expect(paramsInFront()).toMatchObject({ latitude: 30.5761, locationCity: '杭州市' });
  await sent(town, 'map/poiSearch');
  // Exactly one request shows that finding the phone afterwards did not start a second search.
  expect(asked(town, 'stationProduct/nearbyServiceStation')).toHaveLength(1);
});

test('without any position it says so, and no spinner stays', async () => {
  jest.mocked(findPosition).mockResolvedValue(undefined);
  const { town } = await openRoute('serviceHomePage');
  await see(notLocated);
  await gone(() => screen.queryByLabelText('正在加载'));
  // With no place, the label falls back to 地址, and pressing it gives a hint instead of opening the
  // chooser.
  await press('位置：地址');
  await see('请先返回首页选择你当前的位置哦～');
  expect(asked(town, 'stationProduct/nearbyServiceStation')).toHaveLength(0);
});
