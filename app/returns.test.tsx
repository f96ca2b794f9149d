import { act, fireEvent, screen, within } from '@testing-library/react-native';

import type { Path } from '@/api';
import { navigationRef, push } from '@/core/navigation';
import { ids } from '@/sandbox/books/residents';
import { addComment, publishLifePost, publishPost } from '@/sandbox/books/social/posts';
import { planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { neutral, openRouteAs } from '@/tests/openRoute';
import { press, see, type } from '@/tests/person';

jest.mock('@/platform/position', () => ({
  findPosition: async () => ({ latitude: 30.27, longitude: 120.15 }),
}));

const goBack = () => act(async () => navigationRef.goBack());
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

describe('a feed stays where it is read', () => {
  /** The first two posts that can be seen. */
  const shown = (town: Town) =>
    screen
      .getAllByTestId(/post$/)
      .slice(0, 2)
      .map((card) =>
        [...town.posts, ...town.lifePosts].find(({ text }) => within(card).queryByText(text)),
      );

  /** Somebody whom the customer follows writes what everybody reads. */
  function stir(town: Town) {
    const draft = { text: '今晚的烟花太好看了，大家都来', pictures: [] };
    const life = { ...draft, stationId: '7006', type: '生活分享' };
    const posts = [
      publishPost(town, ids.cloudStore, draft),
      publishLifePost(town, ids.cloudStore, life),
    ];
    for (const post of posts) {
      post.likes = 99_999;
      for (let said = 0; said < 40; said++) addComment(town, post, ids.driver, '好看');
    }
  }

  const cloud = () => push('Main', { tab: 'CloudPage' });
  const circle = () => push('ACertainCircleOfLife', { serviceStationId: '7006' });

  test.each<[string, string, () => void, string | undefined, Path]>([
    [
      '首页 热门',
      ids.customer,
      () => push('Main'),
      undefined,
      'cloudStoreCommon/getCloudStoreRecommendNews',
    ],
    [
      '首页 热议',
      ids.customer,
      () => push('Main'),
      '热议',
      'cloudStoreCommon/getCloudStoreHotNews',
    ],
    ['云秀 发现', ids.customer, cloud, undefined, 'cloudStoreCommon/recommendNews'],
    ['云秀 关注', ids.customer, cloud, '关注', 'cloudStore/followUserNews'],
    ['云秀 关注, for who follows nobody', ids.newcomer, cloud, '关注', 'cloudStore/followUserNews'],
    ['生活圈 最热', ids.customer, circle, undefined, 'station/browseLifeCircleNews'],
  ])('%s', async (_, reader, open, tab, path) => {
    const account = reader === ids.newcomer ? 'wu.siyuan@example.cn' : '13800000001';
    const { town } = await openRouteAs(account, neutral);
    planNext(town, { path, drop: true });
    await act(async () => open());
    if (tab) await press(tab);
    await see('网络连接错误，请稍后重试');
    act(() => push(neutral));
    await goBack();
    await screen.findAllByTestId(/post$/);

    const before = shown(town);
    const read = before.at(-1);
    const comments = read!.comments.length;
    fireEvent.press(screen.getAllByText(read!.text)[0]!);
    await see(`${comments}条评论`);
    await press('壮士请留言');
    await type('壮士请留言', '真不错');
    await press('发布');
    await see(`${comments + 1}条评论`);
    stir(town);
    await goBack();
    await within(screen.getAllByTestId(/post$/)[before.length - 1]!).findByText(
      new RegExp(`^(查看)?${comments + 1}(条评论)?$`),
    );
    await settle();
    expect(shown(town)).toEqual(before);
  });
});
