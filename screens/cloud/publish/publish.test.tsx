/*
 * Runs the publishing form and its pickers against a sandbox server, whose state each test reads
 * through town. The helpers act as a person would, pressing and typing by visible label, while
 * planNext makes the next request to a path slow, failing or bare. The tests cover a full post,
 * the reasons one is held back, mentions, goods, topics and what happens when a reply is lost or
 * lacks an id. Steps inside a test build on each other, so their order matters.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { findProduct } from '@/sandbox/books/goods/goods';
import { shelfOf } from '@/sandbox/books/goods/shelves';
import { findPicture } from '@/sandbox/books/pictures';
import { ids } from '@/sandbox/books/residents';
import { asUser } from '@/sandbox/books/roles';
import { noticesFor } from '@/sandbox/books/social/notices';
import { planNext } from '@/sandbox/server/door';
import {
  neutral,
  openRoute,
  openRouteAs,
  returnAfterChange,
  routeInFront,
} from '@/tests/openRoute';
import {
  asked,
  gone,
  opened,
  press,
  pressAgain,
  pressAndWait,
  see,
  sent,
  type,
  uploaded,
} from '@/tests/person';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

// Replaces the system's picture picker, which cannot open in a test; addPhotos supplies its
// answer.
jest.mock('@/widgets/kit/pictures/pickPictures');

const cloudStore = '13800000003';
/**
 * Fifteen characters, so it passes the minimum of ten.
 */
const text = '今天的晚饭是一碗热腾腾的片儿川';
const goBack = () => act(async () => navigationRef.goBack());
/**
 * The searches for friends and goods are run by the end of editing, so typing alone is not enough
 * in those tests.
 */
const endEditing = (placeholder: string) =>
  act(async () => fireEvent(screen.getByPlaceholderText(placeholder), 'blur'));
/**
 * Waits in real time, inside act so that state changes in the meantime are applied.
 */
const wait = (time: number) => act(() => new Promise((resolve) => setTimeout(resolve, time)));

/** Each photo's bytes are its name. */
async function addPhotos(...names: string[]) {
  // Encoding the name lets a test recognise a photo by its stored body: 'one' becomes 'b25l' and
  // is read back as 'one'.
  jest.mocked(pickPictures).mockResolvedValue(names.map((n) => `data:image/png;base64,${btoa(n)}`));
  await pressAndWait('添加图片');
}

// Walks through each part of the form once and then compares the stored post, the request and the
// friend's notice with what was entered.
test('a post carries all that was chosen, and back from its details passes the form', async () => {
  const { town } = await openRouteAs(cloudStore, 'PublishContent', {
    checkTopicArr: [{ id: '402', topicTittle: '今天吃什么' }],
    checkArrIds: ['402'],
  });
  // Needed before the place chip is pressed, which opens nothing without a stored position. The
  // same values are expected on the post.
  await DeviceStorage.save('adcode', { latitude: 30.27, longitude: 120.15 });
  await addPhotos('one', 'two', 'three');
  await uploaded();
  await press('删除图片2');
  // The outer blank has to be trimmed, and the two blanks with the line break have to become one
  // blank, as expected further down.
  await type('动态内容', ` ${text}  \n好吃`);
  await press('#参与话题');
  await pressAndWait('家有萌宠');
  await press('#参与话题');
  await pressAndWait('当季水果');
  // A topic added by the picker is taken out through its chip, which leaves 402 from the start and
  // the added 403.
  await press('移除当季水果');
  await see('推荐您的商品');
  await press('你在哪里');
  await see(/社区服务中心/);
  await type('请输入地址', '湖滨公园');
  await gone(/社区服务中心/);
  await press('湖滨公园');
  await press('@提醒谁看');
  await press('糯米团子');
  // One friend ticked out of 33 listed.
  await press('完成(1/33)');
  const [first] = shelfOf(town, ids.cloudStore);
  await press(findProduct(town, first!).title);
  await press('投稿');

  await see('动态详情');
  // The full address is checked on the request, the short one on the stored post.
  expect(await sent(town, 'cloudStore/releaseNews')).toMatchObject({
    currentAddress: '上城区湖滨街道人民路3号',
  });
  const [post] = town.posts;
  expect(post).toMatchObject({
    text: `${text} 好吃`,
    topicIds: ['402', '403'],
    productIds: [first],
    simpleAddress: '湖滨公园',
    position: { latitude: 30.27, longitude: 120.15 },
  });
  // Comparing bodies shows both that the deleted second photo is gone and that the others kept
  // their order.
  expect(post!.pictures.map((each) => String(findPicture(town, each)?.body))).toEqual([
    'one',
    'three',
  ]);
  // The mentioned friend must have received a notice that carries the text of this post.
  expect(noticesFor(town, [asUser('12040')], 'interaction')).toContainEqual(
    expect.objectContaining({ post: expect.objectContaining({ newsContent: post!.text }) }),
  );
  // Going back must not land on the form that was just sent.
  await goBack();
  expect(routeInFront()).toBe(neutral);
});

// The obstacles are met in the order of the form's checks, each one cleared before the next press.
test('what keeps a post back is told, and the form loses nothing', async () => {
  const { town } = await openRoute('PublishContent');
  const refusal = async (message: string | RegExp) => {
    await press('投稿');
    await see(message);
  };
  await press('你在哪里');
  await see('请先返回首页选择你当前的位置哦～');
  await refusal('请添加动态图片！');
  // The delay leaves time to press while the photo is still uploading; the error afterwards gives
  // the failed state.
  planNext(town, { path: 'fs/fileBatchCompress', state: 500, delay: 600 });
  await addPhotos('one');
  // Nine characters between blanks: eleven as typed, but too short once trimmed.
  await type('动态内容', ' 一二三四五六七八九 ');
  await refusal('请输入10字以上动态内容！');
  // Long enough for the form's own check, but the sandbox server refuses it as sensitive, which is
  // seen once the photo is up.
  await type('动态内容', `${text}，加微信`);
  await refusal('数据处理中，请稍后重试！');
  await see('上传失败');
  await refusal('图片上传失败，请重试或删除');
  // A press on the failed photo uploads it again.
  await press('图片1');
  await uploaded();
  await refusal(/含有敏感内容/);
  await press('确定');

  await type('动态内容', text);
  // Keeps the request under way, so that the second press meets a busy button.
  planNext(town, { path: 'cloudStore/releaseNews', delay: 1000 });
  await press('投稿');
  expect(screen.getByRole('button', { name: '投稿' })).toBeBusy();
  await press('投稿');
  await see('发布成功');
  // One request was refused and one accepted; the press on the busy button added none.
  expect(asked(town, 'cloudStore/releaseNews')).toHaveLength(2);
  // No position was stored in this test, so the post has none.
  expect(town.posts[0]).toMatchObject({ text, position: undefined });
});

describe('friends', () => {
  test('ticks count only after 完成, ten at most, and a late search opens nothing', async () => {
    const { town } = await openRouteAs(cloudStore, 'PublishContent');
    await press('@提醒谁看');
    await see('糯米团子');
    // The goods behind the sheet are checkboxes too, so the friends are taken from the end.
    const rows = screen.getAllByRole('checkbox').slice(-10);
    for (const row of rows) fireEvent.press(row);
    await type('输入关键字搜索相关内容', '林小雨');
    await endEditing('输入关键字搜索相关内容');
    // Ten are still ticked although the search lists one: ticks outlast the filter.
    await see('完成(10/1)');
    await press('林小雨');
    await see('只能选择10个好友！');

    // The answer is held back until after the sheet is cancelled; waiting 700 then outlasts the
    // delay of 600.
    planNext(town, { path: 'cloudStore/getUserFollowInfo', delay: 600 });
    await type('输入关键字搜索相关内容', '糯米');
    await endEditing('输入关键字搜索相关内容');
    await press('取消');
    await gone('选择好友');
    await wait(700);
    expect(screen.queryByText('选择好友')).toBeNull();
    // Cancelling mentions nobody, but the ten ticks are still there when the sheet opens again.
    expect(screen.queryByLabelText(/^已提醒/)).toBeNull();

    await press('@提醒谁看');
    await press('完成(10/33)');
    await screen.findByLabelText('已提醒10人');
  });

  // Coming back to the screen loads the friends again, and that success must not open the sheet a
  // failed tap had asked for.
  test('no sheet opens later by itself once its tap has failed', async () => {
    const { town } = await openRouteAs(cloudStore, 'PublishContent');
    const path = 'cloudStore/getUserFollowInfo';
    planNext(town, { path, state: 500 });
    await press('@提醒谁看');
    await see('请稍后重试');
    await returnAfterChange();
    // The failed request of the tap and the one made on return.
    expect(asked(town, path)).toHaveLength(2);
    expect(screen.queryByText('选择好友')).toBeNull();
    await press('@提醒谁看');
    await see('选择好友');
  });

  test('someone who follows nobody gets no sheet', async () => {
    await openRouteAs('wu.siyuan@example.cn', 'PublishContent');
    await press('@提醒谁看');
    await see('你还没有好友哦～');
    expect(screen.queryByText('选择好友')).toBeNull();
  });
});

// Fills the limit of three, is refused a fourth, and then swaps the second item for the last one
// of the shelf.
test('three goods at most; one found by a search heads the form', async () => {
  const { town } = await openRouteAs(cloudStore, 'PublishContent');
  const titles = shelfOf(town, ids.cloudStore).map((id) => findProduct(town, id).title);
  const [first, second, third, last] = [titles[0]!, titles[1]!, titles[2]!, titles.at(-1)!];
  expect((await screen.findAllByRole('checkbox'))[0]).toHaveTextContent(/￥ 96.51\/赚￥ 8.39$/);
  for (const title of [first, second, third]) await press(title);
  await press('查看更多');
  await type('请输入搜索内容', last);
  await endEditing('请输入搜索内容');
  await press(last);
  await see('只能选择3个以内的商品！');
  // The field is emptied so that the second item is listed again and can be unticked.
  await type('请输入搜索内容', '');
  await endEditing('请输入搜索内容');
  await press(second);
  await type('请输入搜索内容', last);
  await endEditing('请输入搜索内容');
  await press(last);
  await goBack();
  const rows = screen.getAllByRole('checkbox');
  // The ticked rows must be exactly the top three, in the order chosen: first, third, last.
  expect(screen.getAllByRole('checkbox', { checked: true })).toEqual(rows.slice(0, 3));
  for (const [place, title] of [first, third, last].entries()) {
    expect(rows[place]).toHaveTextContent(title, { exact: false });
  }
});

describe('topic pickers', () => {
  // Both pickers are opened with topic 402 already chosen.
  const chosen = {
    checkTopicArr: [{ id: '402', topicTittle: '今天吃什么' }],
    checkArrIds: ['402'],
  };

  test('blanks search nothing, the cross brings the hot ones back, a tap takes one out', async () => {
    const returnArr = jest.fn();
    const { town } = await openRoute('SelectAdtopicPage', { ...chosen, returnArr });
    const field = screen.getByPlaceholderText('输入关键字搜索相关内容');
    fireEvent(field, 'focus');
    // A single blank must bring the hint and send no search.
    fireEvent.changeText(field, ' ');
    await see('请输入关键字搜索');
    expect(asked(town, 'cloudStoreCommon/searchTopic')).toEqual([]);
    fireEvent.changeText(field, '露营');
    await gone('今天吃什么');
    await see('露营去');
    await press('清除');
    // The topic was chosen at the start, so the tap removes it. Comparing all calls also proves
    // that the callback ran just once.
    await press('今天吃什么');
    await waitFor(() => expect(returnArr.mock.calls).toEqual([[[], []]]));
    expect(await sent(town, 'cloudStoreCommon/hotTopic')).toMatchObject({ pageSize: '30' });
  });

  test('the other one returns several in the order ticked', async () => {
    const returnArr = jest.fn();
    await openRoute('TopicSearchPage', { ...chosen, returnArr });
    // Ticked first and then hidden by the search, this topic must still be in the result.
    await press('读书角');
    await type('输入关键字搜索相关内容', '萌宠');
    expect(screen.queryByText('读书角')).toBeNull();
    await press('家有萌宠');
    expect(screen.getByRole('checkbox', { name: /家有萌宠/ })).toBeChecked();
    await press('返回');
    await waitFor(() =>
      expect(returnArr).toHaveBeenCalledWith(['402', '426', '403'], expect.anything()),
    );
  });
});

// The second try must open the post that the first one made; one more post than before shows that
// it was not stored twice.
test('a post that got no reply is found when it is sent again', async () => {
  const { town } = await openRouteAs(cloudStore, 'PublishContent', {});
  await addPhotos('one');
  await uploaded();
  await type('动态内容', text);
  const before = town.posts.length;
  await pressAgain('投稿', town, 'cloudStore/releaseNews', 'cloudStore/othersCenter');
  expect(await opened('InformationDetailsPage')).toMatchObject({ newsId: town.posts[0]!.id });
  expect(town.posts).toHaveLength(before + 1);
});

test('a post whose id is not told is published, and its form goes', async () => {
  const { town } = await openRouteAs(cloudStore, 'PublishContent', {});
  await addPhotos('one');
  await uploaded();
  await type('动态内容', text);
  // The reply succeeds without naming the post, so there are no details to open and the form
  // simply closes.
  planNext(town, { path: 'cloudStore/releaseNews', bare: true });
  await press('投稿');
  await see('发布成功');
  await waitFor(() => expect(routeInFront()).toBe(neutral));
  expect(town.posts[0]).toMatchObject({ text });
});
