/*
 * Exercises the home tab against the sandbox server: the city, the entries, the feed, the menus of
 * posts and comments, sharing, and where banners lead. Position and clipboard are mocked, since
 * both would need a device. Outcomes are read from the front route, the screen, device storage, or
 * the requests and posts that `town` holds.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'react-native';

import { navigationRef } from '@/core/navigation';
import { navOf } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { writeClipboard } from '@/platform/clipboard';
import { findPosition } from '@/platform/position';
import { ids } from '@/sandbox/books/residents';
import { findPost } from '@/sandbox/books/social/posts';
import { planNext } from '@/sandbox/server/door';
import { openRoute, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, gone, leadsTo, press, see, sent } from '@/tests/person';
import { toRoute } from './blocks/entries';

jest.mock('@/platform/position');
jest.mock('@/platform/clipboard', () => ({
  readClipboard: async () => '',
  writeClipboard: jest.fn(),
}));

// This position makes 杭州市 the city at the start and supplies the longitude 120.15 that the first
// 家乡 request carries.
beforeEach(() =>
  jest.mocked(findPosition).mockResolvedValue({ latitude: 30.28, longitude: 120.15 }),
);

const opens = (route: string) => waitFor(() => expect(routeInFront()).toBe(route));

test('家乡 and the mall follow the city that is chosen', async () => {
  const { town } = await openRoute('Main');
  const path = 'cloudStoreCommon/getCloudStoreHomeNews';
  await screen.findByLabelText('城市：杭州市');
  await press('热议');
  await sent(town, 'cloudStoreCommon/getCloudStoreHotNews');
  await press('家乡');
  expect(await sent(town, path)).toMatchObject({ longitude: '120.15', pageSize: '5' });
  await press('城市：杭州市');
  await press('上海市');
  await screen.findByLabelText('城市：上海市');
  // Choosing a city must cause a second request by itself. Without this wait the next line could
  // still read the first one, with the old longitude.
  await waitFor(() => expect(asked(town, path)).toHaveLength(2));
  expect(await sent(town, path)).toMatchObject({ longitude: '121.4737', pageNum: '1' });
  fireEvent.press(screen.getByRole('tab', { name: '商城' }));
  await waitFor(async () =>
    expect(await sent(town, 'product/storeProductSearch')).toMatchObject({ longitude: '121.4737' }),
  );
});

test('what Home shows leads to its own page', async () => {
  // Answers at once with a picture of 4 by 3, so nothing has to be loaded to learn a size.
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(((_: string, told: (w: number, h: number) => void) =>
      told(4, 3)) as typeof Image.getSize);
  const { town } = await openRoute('Main');
  const page = { pageNum: 1, pageSize: 10 };
  // The expected star comes from the server's own answer, so its name and id needn't be written
  // out in the table below.
  const stars = await act(() => HttpClient.get('cloudStoreCommon/getCloudStoreStarList', page));
  const star = stars.data!.cloudStoreStarListDtoList![1]!;
  await leadsTo([
    [/^签到$/, 'GradeCentre'],
    [/今日血拼/, 'ShoppingActivities'],
    [/精选清单/, 'SelectedListing'],
    ['快递收发', 'ExpressagePage'],
    ['Tavi租房', 'RentingHomePage'],
    ['服务站', 'serviceHomePage'],
    [
      'Tavi跑腿',
      'IssueErrandOrderPage',
      { data: '', bannerPicture: expect.stringMatching(/banner-errands/) },
    ],
    [star.userNickName, 'MyCloudPage', { userId: star.userId }],
    ['活动3', 'SupplierRecruitment', { number: '4008123456' }],
    [/^城市/, 'ChoiceCity', { source: 'home', locationCity: '杭州市', locationProvince: '浙江省' }],
    // The words take turns.
    ['水果', 'SearchPage', { source: 'home', text: expect.stringMatching(/./), source2: 'search' }],
  ]);
  const path = 'cloudStoreCommon/getCloudStoreStarList';
  const before = asked(town, path).length;
  // `fireEvent` climbs from the text to the nearest ancestor with an `onRefresh` handler, which
  // stands for pulling the list down.
  fireEvent(screen.getByText('星光榜'), 'refresh');
  await waitFor(() => expect(asked(town, path)).toHaveLength(before + 1));
});

test('freight opens with the vehicles and without a draft, and not at all without them', async () => {
  const { town } = await openRoute('Main');
  await Promise.all(['item', 'cargoType'].map((key) => DeviceStorage.save(key, { id: '1' })));
  // The failure is planned for one request, so the first press stays on the home tab and the
  // second gets the vehicles and opens the page.
  planNext(town, { path: 'vehicle/type/allVehicleTypeInfo', state: 500 });
  await press('Tavi拉货');
  await see('请稍后重试');
  expect(routeInFront()).toBe('Main');
  await press('Tavi拉货');
  await opens('IssueOrderPage');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    data: expect.arrayContaining([expect.anything()]),
    bannerPicture: expect.stringMatching(/banner-freight/),
  });
  expect(await Promise.all(['item', 'cargoType'].map(DeviceStorage.get))).toEqual([null, null]);
});

test('an errand begins without the goods of an earlier one', async () => {
  await openRoute('Main');
  await DeviceStorage.save('GoodsType', { type: '鲜花 17kg' });
  await press('Tavi跑腿');
  await opens('IssueErrandOrderPage');
  expect(await DeviceStorage.get('GoodsType')).toBeNull();
});

test('a post leaves the feed only once the server has hidden it; the menu closes either way', async () => {
  const { town } = await openRoute('Main');
  const hottest = /^下班绕到西湖边/;
  // Checks first that the post is there, which in the second call proves that the failed attempt
  // left it in the feed. The closing wait proves that the menu went away in both cases.
  const hide = async () => {
    await see(hottest);
    fireEvent.press(screen.getAllByLabelText('更多')[0]!);
    await press('不感兴趣');
    await gone('不感兴趣');
  };
  planNext(town, { path: 'cloudStoreCommon/moreDetail', state: 500 });
  await hide();
  await hide();
  await gone(hottest);
  expect(await sent(town, 'cloudStoreCommon/moreDetail')).toHaveProperty('encryption');
});

test.each([
  [true, '复制成功'],
  [false, '复制失败，请长按口令复制'],
])(
  'a share code copied: %s says "%s", and no closing empties the clipboard',
  async (done, told) => {
    // Resetting drops the calls of the row before, so the count at the end covers this one alone.
    // `done` is what the clipboard reports about the copy.
    jest.mocked(writeClipboard).mockReset().mockResolvedValue(done);
    await openRoute('Main');
    fireEvent.press((await screen.findAllByLabelText('分享'))[0]!);
    await see(told);
    expect(screen.queryAllByText(/请长按口令复制/)).toHaveLength(done ? 0 : 1);
    await press('粘贴给好友');
    await press('更多');
    await press('取消');
    await gone('不感兴趣');
    // Exactly one write, the one with the code: clearing the clipboard on closing a sheet would
    // add a second entry here.
    expect(jest.mocked(writeClipboard).mock.calls).toEqual([[expect.stringContaining('hi:/tvq')]]);
  },
);

test('a card shows the like that was given on its own page', async () => {
  const { town } = await openRoute('Main');
  const hottest = findPost(town, '3002');
  await press(/^下班绕到西湖边/);
  await see('3条评论');
  await press('点赞');
  await screen.findByLabelText('取消点赞');
  await act(async () => navigationRef.goBack());

  // Back on the feed, the card has to show the like without a reload being asked for. The line
  // after it checks that the sandbox recorded it too.
  await screen.findByLabelText('取消点赞');
  expect(hottest.likedBy.has(ids.customer)).toBe(true);
});

test('a comment is answered no more once its menu was dismissed', async () => {
  await openRoute('Main');
  await press('查看3条评论');
  await press('更多：阿泽');
  // 取消 leaves the comment chosen for an answer, while 关闭 drops it. Several elements can carry that
  // second label, so the last in tree order is pressed.
  await press('取消');
  await see('@阿泽');
  await press('更多：阿泽');
  fireEvent.press(screen.getAllByLabelText('关闭').at(-1)!);
  await gone('@阿泽');
  await see('评论（3）');
});

/**
 * The same config ends on different pages, depending on the account that follows it.
 */
const station = '{"isCheck":1,"Check":"ServiceStationEnter"}';

// No config here names `SettingPage`, where each row starts, so ending there means that nothing
// was opened. That is expected for a check that doesn't fit its page, an unknown page, broken
// JSON, and a `null` that parses but has no fields.
test.each([
  ['13800000001', '{"isCheck":0,"Check":"SelectedListing"}', 'SelectedListing'],
  ['13800000001', station, 'ApplyServiceStationPage'],
  ['13800000016', station, 'AuditingPage'],
  ['13800000017', station, 'AuditingPage'],
  ['13800000004', station, 'ServiceStationEnter'],
  ['13800000001', '{"isCheck":1,"Check":"RecruitmentOperationsPage"}', 'RecruitmentOperationsPage'],
  ['13800000001', '{"isCheck":1,"Check":"SelectedListing"}', 'SettingPage'],
  ['13800000001', '{"isCheck":0,"Check":"Nowhere"}', 'SettingPage'],
  ['13800000001', '{broken', 'SettingPage'],
  ['13800000001', 'null', 'SettingPage'],
])('for %s the banner %s ends on %s', async (account, bannerConfig, route) => {
  await openRouteAs(account, 'SettingPage');
  await act(() =>
    toRoute(
      navOf(() => true),
      { bannerPictureUrl: '', bannerConfig },
    ),
  );
  expect(routeInFront()).toBe(route);
});
