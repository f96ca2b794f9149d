/*
 * Tests the keeper's pages for posts, circle settings and figures, opened as a given account
 * against the sandbox town. Besides the visible texts, they check the recorded requests and the
 * town's own data, so both the screen and the stored result are covered. Picking pictures is
 * mocked, since no real gallery is there.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { findPicture } from '@/sandbox/books/pictures';
import { ids } from '@/sandbox/books/residents';
import { monthOf } from '@/sandbox/books/time';
import { act as inTown } from '@/sandbox/server/door';
import { openRouteAs } from '@/tests/openRoute';
import { asked, leadsTo, photoOf, press, pressRefused, see, sent } from '@/tests/person';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

jest.mock('@/widgets/kit/pictures/pickPictures');

const keeper = '13800000004';
const posts = 'station/browseLifeCircleNews';

test('a month is asked for only once it is confirmed, and forgotten by another period', async () => {
  const { town } = await openRouteAs(keeper, 'DynamicManagement', {});
  await see(/贵宾犬/);
  await press('自定义');
  await see('确定');
  expect(screen.getByRole('tab', { name: '自定义' })).toBeSelected();
  // Opening the picker selects the tab but must not load: the single request is the one from
  // opening the page.
  expect(asked(town, posts)).toHaveLength(1);

  await press('确定');
  // The picker is confirmed without being turned, so it yields the current month by the town's
  // clock.
  const month = monthOf(town.now());
  await see(month);
  await press('近30日');
  // The tab shows its plain label again because choosing another period clears the month.
  await see('自定义');
  await waitFor(() =>
    expect(asked(town, posts).map(({ params }) => params)).toMatchObject([
      { browseType: '1', timeType: '0', browseTime: '' },
      { timeType: '2', browseTime: `${month}-01 01:01:01` },
      { timeType: '1', browseTime: '' },
    ]),
  );
});

test('the keeper reports a post as a post', async () => {
  const { town } = await openRouteAs(keeper, 'DynamicManagement', {});
  await see(/贵宾犬/);
  await press('举报');
  await see(/的帖子$/);
  await press('垃圾广告');
  // The first submission is refused and the second goes through, so the form must survive a
  // failure with its input intact.
  await pressRefused('提交举报', town, 'common/reportManagement');
  await press('提交举报');
  const report = await sent(town, 'common/reportManagement');
  expect(report).toMatchObject({ reportModule: 8, receiverRole: 0 });
  expect(town.reports.at(-1)?.senderId).toBe(ids.keeper);
});

test('the circle’s notice, posts and figures open as those of this circle', async () => {
  const { town } = await openRouteAs(keeper, 'LifeCircleHomePage', {});
  // The expected id and notice come from the town's circle of station 7006, the one this keeper
  // runs.
  const { id, notice } = town.lifeCircles.find(({ stationId }) => stationId === '7006')!;
  const ofCircle = { serviceStationLifeCircleId: id };
  const editing = { ...ofCircle, source: 'life', noticeContent: notice, title: '设置公告' };
  await leadsTo([
    ['生活圈公告', 'EditAnnouncementPage', editing],
    ['生活圈动态管理', 'DynamicManagement', ofCircle],
    ['用户发帖数统计', 'StatisticsActivePersons', { typeContent: 1, title: '用户发帖数统计' }],
  ]);
});

test('another picture of the circle is kept there', async () => {
  const { town } = await openRouteAs(keeper, 'LifeCircleHomePage', {});
  const circle = town.lifeCircles.find(({ stationId }) => stationId === '7006')!;
  jest.mocked(pickPictures).mockResolvedValue([photoOf('广场')]);
  await press('背景图');
  await press('更换');
  // First the town must hold the new picture under the circle's background, then the page must
  // show it. Both happen after asynchronous work, hence the two waits.
  await waitFor(() => expect(findPicture(town, circle.background)?.body.toString()).toBe('广场'));
  await waitFor(() =>
    expect(screen.getByLabelText('生活圈背景图').props.source).toEqual({ uri: photoOf('广场') }),
  );
});

test('someone who keeps no station is told so', async () => {
  // This account differs from the keeper's, so a message takes the place of the rows.
  await openRouteAs('13800000001', 'LifeCircleHomePage', {});
  await see('您还不是服务站成员');
  expect(screen.queryByText('生活圈动态管理')).toBeNull();
});

test('today’s point in the chart rises when a customer posts', async () => {
  const { town } = await openRouteAs(keeper, 'StatisticsActivePersons', { typeContent: 1 });
  const today = async (days: number) => {
    // The chart's label must consist of exactly `days` points, so after the switch the query waits
    // until all 30 are there and can't match the old 7. Today is the last point: "05-01 2，05-02 4"
    // split at spaces ends in 4.
    const chart = await screen.findByLabelText(new RegExp(`^(\\d\\d-\\d\\d \\d+，?){${days}}$`));
    return Number(chart.props.accessibilityLabel.split(' ').at(-1));
  };
  const before = await today(7);
  inTown(town, { do: 'postInCircle', account: '13800000002', text: '今晚七点广场放露天电影' });
  // The post is made straight in the town, so the open page knows nothing of it until another
  // period makes it load again.
  await press('近30日');
  expect(await today(30)).toBe(before + 1);
});
