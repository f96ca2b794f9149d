import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Image } from 'react-native';

import type { CloudNewsComment } from '@/api/cloud/posts';
import { moveClock } from '@/core/clock';
import { navigationRef, push } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { readClipboard } from '@/platform/clipboard';
import { personOf } from '@/sandbox/books/people';
import { ids } from '@/sandbox/books/residents';
import {
  addComment,
  deletePost,
  findPost,
  isFollowing,
  setFollow,
  setLike,
} from '@/sandbox/books/social/posts';
import { hotTopics } from '@/sandbox/books/social/postViews';
import { planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { neutral, openRoute, openRouteAs, routeInFront } from '@/tests/openRoute';
import {
  asked,
  gone,
  leadsTo,
  opened,
  press,
  pressable,
  pressBackdrop,
  pressRefused,
  scrollTo,
  see,
  sent,
  type,
} from '@/tests/person';
import { postComments } from '@/widgets/post/comments/postComments';
import { sayOnce } from '@/widgets/post/comments/sayOnce';

jest.mock('@/platform/clipboard', () => {
  let held = '';
  return {
    readClipboard: async () => held,
    writeClipboard: async (text: string) => ((held = text), true),
  };
});

beforeEach(() => {
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(((_: string, told: (w: number, h: number) => void) =>
      told(4, 3)) as typeof Image.getSize);
});

/** 王芳's, with 25 comments and three goods. */
const dumplings = { id: '3001', text: /^今天包了猪肉白菜/ };
/** The hottest, by someone whom the customer doesn't follow. */
const lake = { id: '3002', text: /^下班绕到西湖边/ };
/** The customer's own. */
const milkTea = { id: '3004', text: /^和同事拼的珍珠奶茶/ };

const cardOf = (text: RegExp) =>
  waitFor(() => {
    const card = screen.getAllByTestId('post').findLast((each) => within(each).queryByText(text));
    if (!card) throw new Error(`No card says ${String(text)}`);
    return within(card);
  });

async function pressIn({ text }: { text: RegExp }, name: string | RegExp) {
  const card = await cardOf(text);
  // Without the handler's promise, which would be awaited.
  await act(async () => void fireEvent.press(card.queryByLabelText(name) ?? card.getByText(name)));
}

const reportsOf = (town: Town) => town.reports.filter(({ senderId }) => senderId === ids.customer);
const goBack = () => act(async () => navigationRef.goBack());
const pagesAsked = (town: Town, path: string) =>
  asked(town, path).map(({ params }) => Number((params as { pageNum: string }).pageNum));

const restAtEnd = (text: RegExp) =>
  act(async () =>
    fireEvent(screen.getAllByText(text)[0]!, 'momentumScrollEnd', {
      nativeEvent: {
        contentOffset: { x: 0, y: 900 },
        contentSize: { width: 375, height: 1500 },
        layoutMeasurement: { width: 375, height: 600 },
      },
    }),
  );

describe('the tab', () => {
  test('asks at the start, and draws its cards when it is first shown', async () => {
    const { town } = await openRoute('Main');
    await sent(town, 'cloudStoreCommon/recommendNews');
    expect(screen.queryByText('大家都在搜', { includeHiddenElements: true })).toBeNull();
    await press('云秀');
    await see('大家都在搜');
    expect((await cardOf(lake.text)).getByText('999+')).toBeTruthy();
    expect(asked(town, 'cloudStoreCommon/recommendNews')).toHaveLength(1);
  });

  test('关注 runs through the followed posts into the recommended ones, from their page 1', async () => {
    const { town } = await openRoute('Main', { tab: 'CloudPage' });
    await cardOf(lake.text);
    await press('关注');
    await see(/^新沙发到家/);
    const recommended = () => pagesAsked(town, 'cloudStoreCommon/recommendNews');
    while (recommended().length < 3) await restAtEnd(/^新沙发到家/);
    expect(recommended()).toEqual([1, 1, 2]);
    expect(pagesAsked(town, 'cloudStore/followUserNews')).toEqual([1, 2, 3, 4]);
  });

  test('who follows nobody is led to people, and finds their posts afterwards', async () => {
    await openRouteAs('wu.siyuan@example.cn', 'Main', { tab: 'CloudPage' });
    await press('关注');
    await cardOf(lake.text);
    await press('添加关注');
    await see('热门用户');
    const page = { pageNum: 1, pageSize: 10 };
    const people = await HttpClient.get('cloudStoreCommon/recommendFollowUserGet', page);
    const { userNickName, cloudStoreSimpleNewsInfoDtoList: posts = [] } =
      people.data!.cloudStoreRecommendFollowUserDtoList![1]!;
    const newsId = String(posts.slice(0, 3).at(-1)!.newsId);
    await leadsTo([[`${userNickName}的动态`, 'InformationDetailsPage', { newsId }]]);
    fireEvent.press((await screen.findAllByText('+ 关注'))[0]!);
    await see('已关注');
    await goBack();
    await see(/^江边的烟花/);
    expect(screen.queryByText('添加关注')).toBeNull();
  });

  test('what stands above the posts leads on', async () => {
    await openRoute('Main', { tab: 'CloudPage' });
    await cardOf(lake.text);
    const page = { pageNum: 1, pageSize: 10 };
    const topics = await HttpClient.get('cloudStoreCommon/hotTopic', page, { signed: false });
    const { id, topicTittle } = topics.data!.cloudStoreTopicInfoDtoList![1]!;
    await leadsTo([
      ['大家都在搜', 'SearchPage', { source: 'cloud' }],
      ['我的云秀', 'MyCloudPage', { userId: ids.customer }],
      [`#${topicTittle.replaceAll('#', '')}#`, 'TopicDetailsPage', { topicId: id }],
      ['查看全部热门话题', 'AdtopicPage'],
    ]);
  });

  test('the newest posts, the day’s goods and what comes with scrolling are at hand', async () => {
    const { town } = await openRoute(neutral);
    town.posts = town.posts.slice(1, 2);
    act(() => push('Main', { tab: 'CloudPage' }));
    await cardOf(lake.text);
    await press('最新');
    await sent(town, 'cloudStoreCommon/latestNews');
    const places = asked(town, 'bannerPicture/getBannerPictures').map(({ params }) => params);
    expect(places).toContainEqual(expect.objectContaining({ locationNumber: '2' }));
    fireEvent(screen.getByText('热门话题'), 'refresh');
    await waitFor(() =>
      expect(
        ['latestNews', 'dailyNews', 'hotTopic'].map(
          (path) => asked(town, `cloudStoreCommon/${path}`).length,
        ),
      ).toEqual([2, 2, 2]),
    );
    const daily = { newsId: lake.id, title: '每日情报' };
    expect(await pressable(/数码相机/)).toHaveTextContent(/￥799.90\d+人已购$/);
    await leadsTo([
      ['查看全部每日情报', 'InformationListPage'],
      [/数码相机/, 'InformationDetailsPage', daily],
    ]);
    expect(screen.queryByLabelText(/^(搜索|发布动态)$/)).toBeNull();
    await scrollTo(lake.text, 90);
    await leadsTo([
      ['搜索', 'SearchPage', { source: 'cloud' }],
      ['发布动态', 'PublishContent'],
    ]);
  });

  test('a card follows what was done in its details', async () => {
    await openRoute('Main', { tab: 'CloudPage' });
    await pressIn(dumplings, dumplings.text);
    await see('25条评论');
    await pressIn(dumplings, '点赞');
    await see('422');
    await goBack();
    await waitFor(async () => (await cardOf(dumplings.text)).getByLabelText('取消点赞'));
    expect((await cardOf(dumplings.text)).getByText('422')).toBeTruthy();
  });

  test('a card follows a like whose details were left before the reply', async () => {
    const { town } = await openRoute('Main', { tab: 'CloudPage' });
    await pressIn(dumplings, dumplings.text);
    await see('25条评论');
    planNext(town, { path: 'cloudStoreCommon/likeNews', delay: 500 });
    await pressIn(dumplings, '点赞');
    await goBack();
    await (await cardOf(dumplings.text)).findByLabelText('取消点赞');
  });

  test('after a post was hidden, 关注 asks for the page before once more', async () => {
    const { town } = await openRoute('Main', { tab: 'CloudPage' });
    const path = 'cloudStore/followUserNews';
    await cardOf(lake.text);
    await press('关注');
    await see(/^新沙发到家/);
    await restAtEnd(/^新沙发到家/);
    await waitFor(() => expect(pagesAsked(town, path)).toEqual([1, 2]));
    await pressIn({ text: /^新沙发到家/ }, '更多');
    await press('不感兴趣');
    await gone(/^新沙发到家/);
    await restAtEnd(/条评论$/);
    await waitFor(() => expect(pagesAsked(town, path)).toEqual([1, 2, 2, 3]));
  });

  test('a stale card is corrected, and undoes no follow or like', async () => {
    const { town } = await openRoute('Main', { tab: 'CloudPage' });
    await cardOf(lake.text);
    const post = findPost(town, lake.id);
    // From the reader's other phone.
    setFollow(town, ids.customer, post.userId, true);
    setLike(town, post, ids.customer, true);
    act(() => push('InformationListPage'));
    await see('查看25条评论');
    await goBack();

    await pressIn(lake, '+ 关注');
    await pressIn(lake, '点赞');
    const card = await cardOf(lake.text);
    await card.findByLabelText('取消点赞');
    expect(card.getByText('已关注')).toBeTruthy();
    expect(post.likedBy.has(ids.customer)).toBe(true);
    expect(isFollowing(town, ids.customer, post.userId)).toBe(true);
  });

  test('a slow like goes once and lands on its post, though the one above has left', async () => {
    const { town } = await openRoute('Main', { tab: 'CloudPage' });
    const path = 'cloudStoreCommon/likeNews';
    await cardOf(dumplings.text);
    planNext(town, { path, delay: 2000 });
    await pressIn(dumplings, '点赞');
    await pressIn(dumplings, '点赞');
    await pressIn(lake, '更多');
    await press('不感兴趣');
    await gone(lake.text);
    await (await cardOf(dumplings.text)).findByLabelText('取消点赞', {}, { timeout: 5000 });
    expect(screen.queryByText(lake.text)).toBeNull();
    expect(asked(town, path)).toHaveLength(1);
  });

  test("a shared post is offered at a friend's next start, and not at one's own", async () => {
    await openRoute('Main', { tab: 'CloudPage' });
    await pressIn(lake, '分享');
    await press('粘贴给好友');
    screen.unmount();
    const { town } = await openRoute('Main');
    await sent(town, 'share/shareCodeDecrypt');
    await act(async () => {});
    expect(screen.queryByText(/给你分享了/)).toBeNull();
    screen.unmount();

    await openRouteAs('13800000002', 'Main');
    await see('林小雨给你分享了一条云秀');
    await press('打开');
    await see('3条评论');
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ newsId: lake.id });
    expect(await readClipboard()).toBe('');
  });

  test('a post is hidden, or found deleted under the finger', async () => {
    const { town } = await openRoute('Main', { tab: 'CloudPage' });
    await cardOf(dumplings.text);
    deletePost(town, findPost(town, dumplings.id));
    await pressIn(dumplings, '点赞');
    await see('该动态已删除');
    expect((await cardOf(dumplings.text)).getByLabelText('点赞')).toBeTruthy();

    await pressIn(lake, '更多');
    await press('不感兴趣');
    await gone(lake.text);
    expect(findPost(town, lake.id).hiddenFrom.has(ids.customer)).toBe(true);
  });
});

test('a card leads to its author and to the reader’s own page, and one’s own is collected', async () => {
  const { town } = await openRoute('InformationListPage');
  await cardOf(lake.text);
  const { userId } = findPost(town, lake.id);
  await leadsTo([
    [`${personOf(town, userId).userNickName}的主页`, 'MyCloudPage', { userId }],
    ['我的主页', 'MyCloudPage', { userId: ids.customer }],
  ]);
  act(() => push('InformationDetailsPage', { newsId: milkTea.id }));
  await pressIn(milkTea, '更多');
  await pressRefused('收藏', town, 'cloudStoreCommon/collectNews');
  expect(screen.queryByLabelText('取消收藏')).toBeNull();
  await press('收藏');
  await (await cardOf(milkTea.text)).findByLabelText('取消收藏');
  expect(findPost(town, milkTea.id).collectedBy.has(ids.customer)).toBe(true);
});

describe('comments', () => {
  test('an answer goes to its comment; a refused text waits to be mended', async () => {
    const { town } = await openRoute('InformationListPage');
    await pressIn(dumplings, '壮士请留言');
    await see('评论（25）');
    for (const name of ['一碗片儿川', '桂花糕']) {
      await press(`回复${name}`);
      expect(screen.getByPlaceholderText(`@${name}`)).toHaveDisplayValue('');
      await type(`@${name}`, '加微信');
      await press('发布');
      await pressBackdrop('警告');
      await gone('警告');
    }
    await press('加微信');
    await type('@桂花糕', '我也爱吃');
    await press('发布');
    await see('评论（26）');

    const { comments } = findPost(town, dumplings.id);
    expect(await sent(town, 'cloudStore/commentNews')).toEqual({
      content: '我也爱吃',
      newsId: dumplings.id,
      parentId: comments.find(({ text }) => text === '治愈了')!.id,
    });
    expect(town.notices.at(-1)).toMatchObject({ kind: 'reply', answered: '治愈了' });
    expect((await cardOf(dumplings.text)).getByText('查看26条评论')).toBeTruthy();
  });

  test('one is reported as a comment, to its author', async () => {
    const { town } = await openRoute('InformationDetailsPage', { newsId: dumplings.id });
    const { id, userId } = findPost(town, dumplings.id).comments.find(
      ({ text }) => text === '治愈了',
    )!;
    await press('回复桂花糕');
    await type('@桂花糕', '我也是');
    await press('关闭');
    for (const step of ['更多：桂花糕', '举报']) await press(step);
    await see('投诉桂花糕的评论');
    for (const step of ['虚假信息', '提交举报']) await press(step);
    await see(/^举报成功/);
    expect(reportsOf(town)).toMatchObject([
      { reportModule: 2, sourceId: id, receiverId: userId, receiverRole: 1 },
    ]);
  });

  test('a slow comment goes once and leaves the next draft, and a lost one its own', async () => {
    const { town } = await openRoute('InformationDetailsPage', { newsId: dumplings.id });
    await press('壮士请留言');
    await type('壮士请留言', '第一句');
    planNext(town, { path: 'cloudStore/commentNews', delay: 300 });
    await press('发布');
    fireEvent(screen.getByDisplayValue('第一句'), 'submitEditing');
    await press('关闭');
    await press('壮士请留言');
    await type('壮士请留言', '第二句');
    await see('26条评论');
    expect(asked(town, 'cloudStore/commentNews')).toHaveLength(1);

    planNext(town, { path: 'cloudStore/commentNews', drop: true });
    await press('发布');
    await see('网络连接错误，请稍后重试');
    expect(screen.getByDisplayValue('第二句')).toBeTruthy();

    // The one that arrived is no sign of another in the same words.
    await type('壮士请留言', '第一句');
    planNext(town, { path: 'cloudStore/commentNews', drop: true });
    await press('发布');
    await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    expect(screen.getByDisplayValue('第一句')).toBeTruthy();
  });

  test('an answer that never arrived is sent again, unlike one that arrives late', async () => {
    const { town } = await openRoute(neutral);
    const path = 'cloudStore/commentNews';
    const thread = postComments(dumplings.id);
    const { data } = await thread.load({ pageNum: 1, pageSize: 25 });
    const [one, ...others] = thread.rows(data!)!;
    const nameOf = (entry?: CloudNewsComment) => thread.said(entry!).name;
    const twin = others.find((entry) => nameOf(entry) === nameOf(one));
    const stranger = others.find((entry) => nameOf(entry) !== nameOf(one));
    for (const [words, other] of [
      ['谢谢', twin],
      ['多谢', stranger],
    ] as const) {
      planNext(town, { path, drop: true });
      for (const answered of [one, other, one]) await act(() => sayOnce(thread, words, answered));
    }
    planNext(town, { path, drop: true });
    await act(() => sayOnce(thread, '好的', one));
    addComment(town, findPost(town, dumplings.id), ids.customer, '好的', one!.id);
    await act(() => sayOnce(thread, '好的', one));
    const states = asked(town, path).map(({ state }) => state);
    expect(states).toEqual([0, 200, 200, 0, 200, 200, 0]);
  });
});

test('a comment that got no reply isn’t said twice, though the phone’s clock is off', async () => {
  const { town } = await openRoute('InformationDetailsPage', { newsId: dumplings.id });
  moveClock(6 * 60_000);
  await press('壮士请留言');
  await type('壮士请留言', '看着就香');
  planNext(town, { path: 'cloudStore/commentNews', lose: true });
  await press('发布');
  await see('26条评论');
  moveClock(-6 * 60_000);
  expect(asked(town, 'cloudStore/commentNews')).toHaveLength(1);
});

describe('the details', () => {
  test.each([
    ['at once', goBack],
    ['by waiting', async () => {}],
  ])('left %s after a delete reload their opener once', async (_how, leave) => {
    const [refresh, refreshPage] = [jest.fn(), jest.fn()];
    await openRoute('InformationDetailsPage', { newsId: milkTea.id, refresh, refreshPage });
    await pressIn(milkTea, '收藏');
    await screen.findByLabelText('取消收藏');
    await pressIn(milkTea, '更多');
    await press('删除');
    await see('删除成功');
    await leave();
    await act(() => new Promise((resolve) => setTimeout(resolve, 1100)));
    expect(routeInFront()).toBe(neutral);
    expect(refreshPage).toHaveBeenCalledTimes(1);
    expect(refresh).not.toHaveBeenCalled();
    expect(await DeviceStorage.get('newId')).toBeNull();
  });

  test('report their post to its author', async () => {
    const { town } = await openRoute('InformationDetailsPage', { newsId: lake.id });
    await pressIn(lake, '更多');
    await press('举报该帖');
    await see(/^投诉.*的帖子$/);
    for (const step of ['虚假信息', '提交举报']) await press(step);
    await see(/^举报成功/);
    expect(reportsOf(town)).toMatchObject([
      { reportModule: 0, sourceId: lake.id, receiverId: findPost(town, lake.id).userId },
    ]);
  });

  test("sell their goods through the author's cloud store", async () => {
    const { town } = await openRoute('InformationDetailsPage', { newsId: dumplings.id });
    const { userId, productIds, topicIds } = findPost(town, dumplings.id);
    await leadsTo([['今天吃什么', 'TopicDetailsPage', { topicId: topicIds.at(-1) }]]);
    await press('去购买');
    expect(await opened('ProductDetails')).toEqual({
      productId: productIds.at(-1),
      cloudStoreId: userId,
    });
    await goBack();
    await press('查看图片');
    expect(screen.getAllByText('1/2')).toHaveLength(2);
  });

  test("of a life circle's post have their own like and report", async () => {
    const { town } = await openRoute(neutral);
    const { id, userId, likedBy } = town.lifePosts[0]!;
    const dog = { text: /贵宾犬/ };
    addComment(town, town.lifePosts[0]!, ids.secondCustomer, '是我家的');
    act(() => push('InformationDetailsPage', { newsId: id, entrance: 'life' }));
    await pressIn(dog, '点赞');
    await screen.findByLabelText('取消点赞');
    expect(likedBy.has(ids.customer)).toBe(true);
    expect(screen.queryByLabelText('分享')).toBeNull();
    await see('邻里互助');
    await pressIn(dog, '取消点赞');
    await screen.findByLabelText('点赞');
    expect(likedBy.has(ids.customer)).toBe(false);

    await press('更多：陈建国');
    await press('举报');
    expect(await opened('ReportPostPage')).toMatchObject({ reportModule: 9, receiverRole: 0 });
    await goBack();
    await pressIn(dog, '更多');
    expect(screen.queryByText('不感兴趣')).toBeNull();
    await press('举报该帖');
    await press('提交举报');
    await see('请选择举报类型！');
    await press('虚假信息');
    await type('请填写举报理由', ' 狗   已经找到了 ');
    await press('提交举报');
    await see(/^举报成功/);
    await press('提交举报');
    await waitFor(() => expect(routeInFront()).toBe('InformationDetailsPage'));
    expect(reportsOf(town)).toMatchObject([
      {
        reportModule: 8,
        sourceId: id,
        receiverId: userId,
        receiverRole: 0,
        reportReason: '狗 已经找到了',
      },
    ]);
    await act(async () => fireEvent(screen.getByText(dog.text), 'refresh'));
    await see(/该帖已被举报/);
  });
});

test.each([
  ['report', '10002', undefined, 4, '10002'],
  [undefined, '7006', '10004', 6, '10004'],
  ['life', '9006', '10004', 7, '10004'],
] as const)(
  'a party is reported from %s',
  async (source, otherPartyUserId, receiverId, reportModule, receiver) => {
    const { town } = await openRoute('ConversationReportPage', {
      ...{ source, otherPartyUserId, receiverId },
      ...{ otherPartyUserRole: 5, userId: ids.customer, userRole: 0 },
    });
    await press('发布广告');
    planNext(town, { path: 'common/reportManagement', delay: 500 });
    await press('提交举报');
    await press('提交举报');
    await see(/^举报成功/);
    expect(reportsOf(town)).toMatchObject([
      { reportModule, sourceId: otherPartyUserId, receiverId: receiver },
    ]);
  },
);

test('a topic is followed and left again, and its posts are liked in their columns', async () => {
  const { town } = await openRoute('TopicDetailsPage', { topicId: '401' });
  await press('+ 关注话题');
  await see('41人关注');
  await press('已关注');
  await see('40人关注');
  const [topic] = hotTopics(town);
  await press(topic!.topicContent!);
  expect(screen.getAllByText(topic!.topicContent!)).toHaveLength(2);
  await press('关闭');
  const chosen = {
    checkTopicArr: [{ id: '401', topicTittle: '记录美好生活' }],
    checkArrIds: ['401'],
  };
  await leadsTo([['参与话题', 'PublishContent', chosen]]);
  const titles = screen.getAllByText('记录美好生活').length;
  await scrollTo(lake.text, 300);
  expect(screen.getAllByText('记录美好生活')).toHaveLength(titles + 1);
  await pressIn(lake, '点赞');
  await (await cardOf(lake.text)).findByLabelText('取消点赞');
  expect(findPost(town, lake.id).likedBy.has(ids.customer)).toBe(true);
});

test('each topic is listed with its figures and opens', async () => {
  await openRoute('AdtopicPage');
  expect(await pressable('今天吃什么')).toHaveTextContent(/4837人浏览4人参与39人关注8条动态$/);
  await leadsTo([['今天吃什么', 'TopicDetailsPage', { topicId: '402' }]]);
});

test('a topic leads to its posts and people, and the bar names it below its banner', async () => {
  const { town } = await openRoute('TopicDetailsPage', { topicId: '401' });
  await cardOf(lake.text);
  const { userId } = findPost(town, lake.id);
  await leadsTo([
    [lake.text, 'InformationDetailsPage', { newsId: lake.id }],
    [personOf(town, userId).userNickName, 'MyCloudPage', { userId }],
  ]);
  const name = town.topics.find(({ id }) => id === '401')!.title.replaceAll('#', '');
  await see(name);
  for (const [y, times] of [
    [500, 2],
    [0, 1],
  ] as const) {
    await scrollTo(name, y);
    expect(screen.getAllByText(name)).toHaveLength(times);
  }
});

test('a topic that has not come offers nothing to act on', async () => {
  await openRoute('TopicDetailsPage', { topicId: '9' });
  await see('重试');
  expect(screen.queryByText(/关注|参与话题/)).toBeNull();
});

test('the search finds posts by any characters, and users; blanks ask nothing', async () => {
  const { town } = await openRoute('CloudSearchResult', { keyWords: '#旅行&美食#' });
  await see(/^古镇的早晨/);
  const field = '请输入动态或者用户进行搜索';
  await type(field, '陈建国');
  await press('用户');
  await leadsTo([['陈建国', 'MyCloudPage', { userId: ids.secondCustomer }]]);
  planNext(town, { path: 'cloudStoreCommon/followUser', state: 500 });
  await press('+ 关注');
  await see('请稍后重试');
  await press('+ 关注');
  await see('已关注');
  expect(isFollowing(town, ids.customer, ids.secondCustomer)).toBe(true);

  await type(field, '  ');
  await press('动态');
  await see('请输入搜索关键字哦～');
  await see('暂无搜索项，换一个试一试...');
  expect(asked(town, 'cloudStoreCommon/searchInfoGet')).toHaveLength(2);
  await type(field, ' 火锅 ');
  await act(async () => fireEvent(screen.getByPlaceholderText(field), 'blur'));
  await see(/^降温了就该吃火锅/);
  expect(await sent(town, 'cloudStoreCommon/searchInfoGet')).toMatchObject({ keyWord: '火锅' });
});

test('after a post is liked no more, the page before is asked for once more', async () => {
  const { town } = await openRoute(neutral);
  for (const post of town.posts) setLike(town, post, ids.customer, true);
  act(() => push('MyCloudPage', { userId: ids.customer, currentIndex: 1 }));
  const path = 'cloudStore/likeCloudStoreNewsGet';
  await see(dumplings.text);
  fireEvent.press(screen.getAllByLabelText('取消点赞')[0]!);
  await screen.findByLabelText('点赞');
  await restAtEnd(dumplings.text);
  await waitFor(() => expect(pagesAsked(town, path)).toEqual([1, 1, 2]));
});

test('the posts about a product are those that recommend it', async () => {
  const { town } = await openRoute(neutral);
  const { productIds, text } = findPost(town, dumplings.id);
  act(() => push('VelmarSpeakPage', { productId: productIds[1]! }));
  await see(text);
  expect(screen.queryByText(lake.text)).toBeNull();
});
