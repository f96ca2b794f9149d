/*
 * Exercises the cloud page and the pages opened from it through the rendered app and a sandbox
 * server. Each test opens a route, presses and types as a user would, then compares the screen
 * with `town`, the state behind the server. `planNext` spoils or delays a coming reply, so it has
 * to be called before the step that sends the request.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Image } from 'react-native';

import { navigationRef, push } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { personOf } from '@/sandbox/books/people';
import { ids } from '@/sandbox/books/residents';
import { followedBy, isFollowing } from '@/sandbox/books/social/posts';
import { starCoverOf } from '@/sandbox/books/social/starCovers';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRoute, openRouteAs, routeInFront } from '@/tests/openRoute';
import {
  gone,
  leadsTo,
  opened,
  photoOf,
  press,
  pressable,
  pressAndWait,
  scrollTo,
  see,
  sent,
  type,
  uploaded,
} from '@/tests/person';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

// Replaces the picker, which can't open in a test. Tests that reach it set the pictures it
// resolves to beforehand.
jest.mock('@/widgets/kit/pictures/pickPictures');
jest.mock('@/platform/clipboard', () => ({ writeClipboard: async () => true }));

// Reports 4 by 3 for any address, immediately, so that layouts which wait for a picture's size can
// go on without loading one.
beforeEach(() => {
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(((_: string, told: (w: number, h: number) => void) =>
      told(4, 3)) as typeof Image.getSize);
});

/**
 * The async `act` lets the updates that leaving sets off, such as values handed back to the page
 * beneath, finish before the next check.
 */
const goBack = () => act(async () => navigationRef.goBack());
const openKitchen = () => openRouteAs('13800000003', 'MyCloudPage', { userId: ids.cloudStore });

// The follow is made in the chat and not on the page, so the page beneath has to pick it up
// without a press of its own button.
test('a stranger follows in the chat, shares, and is offered nothing of the owner’s', async () => {
  const { town } = await openRoute('MyCloudPage', { userId: '5002', currentIndex: 3 });
  await see('+ 关注');
  await see(town.introductions.get('5002')!);
  await press('发私信');
  const title = personOf(town, '5002').userNickName;
  const chat = { cloudStoreId: '5002', title, currentUserId: ids.customer };
  expect(await opened('CloudChatPage')).toEqual(chat);
  await press('加关注');
  await see('已关注');
  await goBack();
  await gone('+ 关注');
  expect(isFollowing(town, ids.customer, '5002')).toBe(true);
  // Covers the counts too: for a visitor they are text without a button role. The 已关注 face is no
  // button either, so nothing may match.
  expect(screen.queryByRole('button', { name: /关注|粉丝/ })).toBeNull();
  expect(screen.queryByText(/星光榜封面|添加商品|赚￥/)).toBeNull();
  await scrollTo('作品', 300);
  // Once the head is scrolled away, 私信 must open the chat with exactly the parameters that the
  // button in the head gave.
  await leadsTo([['私信', 'CloudChatPage', chat]]);
  await press('分享');
  // The code is read off the screen and decoded by the server, which proves that the shared text
  // really leads back to this user.
  const shareCode = String((await see(/hi:\/tvq/)).props.children);
  const shared = await HttpClient.get('share/shareCodeDecrypt', { shareCode });
  expect(shared.data?.followCloudStoreCodeDto?.cloudStoreId).toBe('5002');
});

// Without a record the head can't tell what to offer, even though the viewer is known; the buttons
// have to wait for the reload.
test('a page without its record has no buttons, until 重试 brings it', async () => {
  // Starts on a neutral route because `town` is needed to plan the failures, and the cloud page
  // sends its requests as soon as it opens.
  const { town } = await openRoute(neutral);
  planNext(town, { path: 'cloudStore/getCloudStoreUserCenterInit', drop: true });
  planNext(town, { path: 'cloudStore/othersCenter', drop: true });
  await act(async () => push('MyCloudPage', { userId: '5002' }));
  await see('重试');
  expect(screen.queryByText(/关注|星光榜封面/)).toBeNull();
  await press('重试');
  await see('+ 关注');
});

test('a tap on another author turns the whole page to them', async () => {
  const { town } = await openKitchen();
  await press('喜欢');
  const { userId } = town.posts.find(({ likedBy }) => likedBy.has(ids.cloudStore))!;
  const { userNickName } = town.people.find((each) => each.userId === userId)!;
  await press(userNickName);
  await press('发私信');
  expect(await sent(town, 'chatMessage/contactCloudStoreInit')).toMatchObject({
    cloudStoreId: userId,
  });
  await goBack();
  // Two routes, not three: the tap changed the parameters of the page already there instead of
  // pushing another one. The first route may be anything.
  expect(navigationRef.getRootState()?.routes).toMatchObject([{}, { params: { userId } }]);
  expect(screen.queryByText(/王芳的小厨房|星光榜封面/)).toBeNull();
  // The tap was made under 喜欢, but the new user's page starts again at its first tab.
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('作品');
});

test('the owner sees what a sale earns, and searches the shop', async () => {
  const { town } = await openKitchen();
  await leadsTo([['41 粉丝', 'AttentionFans', { userId: ids.cloudStore, fansOrFollow: 0 }]]);
  await press('云店');
  expect(await pressable(/原切牛排/)).toHaveTextContent(/￥104.90 \/ 赚￥8.39$/);
  // The spaces around the word are deliberate. The search runs on blur, and the request checked
  // below must carry the word without them.
  await type('搜索', ' 羊腿 ');
  fireEvent(screen.getByPlaceholderText('搜索'), 'blur');
  await gone(/原切牛排/);
  await see(/羊腿/);
  expect(await sent(town, 'cloudStore/cloudShelf')).toMatchObject({
    userId: ids.cloudStore,
    userShelfProductKeywords: '羊腿',
  });
});

// Goes through the three ways a draft can end: abandoned, refused and saved. Pressing the old
// signature by its text also proves that the header shows it again.
test('only a saved signature stays in the header', async () => {
  const { town } = await openKitchen();
  const saved = '家常菜和当季好食材，每天更新';
  const field = '写点什么让大家了解你吧';
  await press(saved);
  await type(field, '再想想');
  await see('再想想');
  await press('关闭');
  await press(saved);
  await type(field, '有事加微信');
  await press('确定');
  await see(/含有敏感内容/);
  await see(saved);
  await press('确定');
  await gone(/含有敏感内容/);
  // Two spaces are trimmed to '', so the header falls back to its placeholder and the server
  // stores an empty signature.
  await type(field, '  ');
  await press('确定');
  await see('修改成功');
  await see('写点什么让大家了解一下你吧');
  expect(town.introductions.get(ids.cloudStore)).toBe('');
});

// The count starts at 33. Two are unfollowed in the 关注 tab, leaving 31, and one fan is followed,
// which makes 32. The press on 已关注 among the fans must change nothing; if it unfollowed, the end
// would be 31.
test('only the 关注 tab unfollows, and the count comes back', async () => {
  const { town } = await openKitchen();
  await press('33 关注');
  const asked = { userId: ids.cloudStore, fansOrFollow: 1, pageNum: 1, pageSize: 15 } as const;
  const { data } = await HttpClient.get('cloudStore/fansAndFollow', asked);
  const { userId, userNickName } = data!.cloudStoreUserFansAndFollowDtoList![1]!;
  await see('已关注');
  await leadsTo([[new RegExp(`^${userNickName.slice(0, 6)}`), 'MyCloudPage', { userId }]]);
  const rows = async () => (await screen.findAllByTestId('user')).map((row) => within(row));
  // Each row is awaited before the next press, so the two requests don't overlap.
  for (const row of (await rows()).slice(0, 2)) {
    fireEvent.press(row.getByText('已关注'));
    await row.findByText('+ 关注');
  }
  await press('粉丝');
  // Queried anew because the other tab has rows of its own; those held from before belong to the
  // 关注 tab.
  const fans = await rows();
  fireEvent.press(fans.find((row) => row.queryByText('已关注'))!.getByText('已关注'));
  fireEvent.press(fans[0]!.getByText('+ 关注'));
  await fans[0]!.findByText('已关注');
  await goBack();
  await see('32 关注');
  expect(followedBy(town, ids.cloudStore)).toHaveLength(32);
});

// Two uploads: the first is refused while the page is open, the second is answered after it was
// left.
test('a refused cover goes; one saved after leaving reaches the page and the star list', async () => {
  const { town } = await openKitchen();
  const shown = async () => (await screen.findByLabelText('封面')).props.source.uri;
  jest.mocked(pickPictures).mockResolvedValue(['data:image/png;base64,AAAA']);
  await press('星光榜封面');
  const old = await shown();
  planNext(town, { path: 'cloudStore/updateUserStarListPicture', state: 819 });
  await pressAndWait('编辑');
  await see(/含有敏感内容/);
  await press('确定');
  expect(await shown()).toBe(old);

  // The delay of 200 ms leaves time to go back before the reply. The wait for a `data:` address
  // below makes sure that the upload has begun by then.
  planNext(town, { path: 'cloudStore/updateUserStarListPicture', delay: 200 });
  await pressAndWait('编辑');
  await waitFor(async () => expect(await shown()).toMatch(/^data:/));
  await goBack();
  await see('修改成功');
  // Opening the page again fetches by the key in the record, so the new cover appears only if the
  // late reply reached the page beneath.
  await press('星光榜封面');
  // Compares just the last part of the address, because the server may put a different beginning
  // before the file name.
  const name = starCoverOf(town, ids.cloudStore)!.address.split('/').at(-1)!;
  const cover = await shown();
  expect(cover).toContain(name);
  expect(cover).not.toBe(old);
  const stars = await HttpClient.get('cloudStoreCommon/getCloudStoreStarList', {
    pageNum: 1,
    pageSize: 10,
  });
  expect(stars.data?.cloudStoreStarListDtoList).toContainEqual(
    expect.objectContaining({ userId: ids.cloudStore, starListPicture: cover }),
  );
});

// The fetch of the old cover takes 1000 ms and is overtaken by a save. Waiting 1200 ms more
// guarantees that the old reply has arrived before the picture is checked.
test('the old cover doesn’t come over a new one that was faster', async () => {
  const { town } = await openKitchen();
  const chosen = photoOf('新封面');
  jest.mocked(pickPictures).mockResolvedValue([chosen]);
  planNext(town, { path: 'cloudStore/getUserStarListPicture', delay: 1000 });
  await press('星光榜封面');
  await pressAndWait('编辑');
  await see('修改成功');
  await act(() => new Promise((resolve) => setTimeout(resolve, 1200)));
  expect(screen.getByLabelText('封面').props.source).toEqual({ uri: chosen });
});

test('the empty tabs of a newcomer lead on, and show the first post', async () => {
  const account = 'wu.siyuan@example.cn';
  await openRouteAs(account, 'MyCloudPage', { userId: ids.newcomer });
  await press('去发布');
  jest.mocked(pickPictures).mockResolvedValue(['data:image/png;base64,AAAA']);
  await pressAndWait('添加图片');
  await type('动态内容', '第一条动态，请多关照');
  // The post is sent only after the upload has ended, since it has to refer to the uploaded
  // picture.
  await uploaded();
  await press('投稿');
  await waitFor(() => expect(routeInFront()).toBe('InformationDetailsPage'));
  // One step back from the new post reaches the cloud page, so the publishing page must no longer
  // lie between them.
  await goBack();
  expect(routeInFront()).toBe('MyCloudPage');
  await see('第一条动态，请多关照');
  await press('收藏');
  await see('收藏空空如也...');
  await press('去逛逛');
  expect(routeInFront()).toBe(neutral);
});
