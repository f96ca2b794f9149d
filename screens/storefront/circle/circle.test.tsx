/*
 * Plays a customer on the circle's screens against a sandbox server. `openRoute` opens a screen
 * and gives the `town`, the server's data; the tests then press and type, and check the screen,
 * the requests sent and what the town holds. `planNext` makes a coming request fail or wait, so it
 * has to be called before the step that sends it.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { navigationRef, push } from '@/core/navigation';
import { findPicture } from '@/sandbox/books/pictures';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRoute, routeInFront } from '@/tests/openRoute';
import {
  asked,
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

// The real picker would need a device's gallery; `pick` supplies its answers.
jest.mock('@/widgets/kit/pictures/pickPictures');

const field = '一起分享你的生活（至少10字以上）';
const text = '今晚七点广场放露天电影，记得带小板凳';

/**
 * The given words become the bodies of the pictures, so a test can tell later which photos arrived
 * and in what order.
 */
async function pick(...contents: string[]) {
  const pictures = contents.map((content) => `data:image/png;base64,${btoa(content)}`);
  // Answers one opening of the picker, so it is set just before the press.
  jest.mocked(pickPictures).mockResolvedValueOnce(pictures);
  await pressAndWait('添加图片');
}

/**
 * A function, so that each try inside `waitFor` looks at the list as it is by then.
 */
const firstPost = () => within(screen.getAllByTestId('life post')[0]!);

test('the hottest come first, then the newest; a search sends its text once and as typed', async () => {
  const { town } = await openRoute('ACertainCircleOfLife', { serviceStationId: '7006' });
  // The full badge shows that a post with more than 999 leads the list.
  await waitFor(() => firstPost().getByText('999+'));
  const { name, notice } = town.lifeCircles.find(({ id }) => id === '9006')!;
  await see(name);
  await see(notice);
  expect(screen.queryByLabelText('已举报')).toBeNull();
  await press('最新');
  await waitFor(() => firstPost().getByText(/贵宾犬/));

  await press('搜索');
  await type('输入关键字搜索相关内容', ' 帐篷 ');
  // Requests made so far, so that the slice below holds only those the search caused.
  const before = asked(town, 'station/browseLifeCircleNews').length;
  const box = screen.getByPlaceholderText('输入关键字搜索相关内容');
  // Submitting a field also blurs it, and both may start a search. The expected array has one
  // entry, so a second request would fail the test.
  fireEvent(box, 'submitEditing');
  fireEvent(box, 'blur');
  await waitFor(() => firstPost().getByText(/帐篷/));
  expect(asked(town, 'station/browseLifeCircleNews').slice(before)).toMatchObject([
    { params: { newsContent: ' 帐篷 ', pageNum: '1' } },
  ]);
  expect(screen.getByLabelText('清除')).toBeOnTheScreen();

  // What was typed since isn't searched for because another screen covers the field.
  await type('输入关键字搜索相关内容', '贵宾犬');
  act(() => push(neutral));
  fireEvent(box, 'blur');
  await act(async () => navigationRef.goBack());
  // One more than before the search: the text typed afterwards was not asked for.
  expect(asked(town, 'station/browseLifeCircleNews')).toHaveLength(before + 1);
});

test('a report of the circle goes to its keeper and marks it on the next visit', async () => {
  const { town } = await openRoute('ACertainCircleOfLife', { serviceStationId: '7006' });
  await press('更多');
  await press('举报');
  await press('发布广告');
  await press('提交举报');
  // The screen is opened with the station's id, 7006, but the report names the circle, 9006.
  expect(await sent(town, 'common/reportManagement')).toMatchObject({
    reportModule: 7,
    sourceId: '9006',
    receiverId: ids.keeper,
  });
  // Opens the circle anew, since the mark is expected on the next visit.
  act(() => push('ACertainCircleOfLife', { serviceStationId: '7006' }));
  await screen.findByLabelText('已举报');
});

test('a post goes out with the photos that are shown, in their order, once none is pending', async () => {
  const { town } = await openRoute('PublishCircleLife', { lifeCircleId: '9006' });
  await press('发布');
  await see('请添加动态图片！');

  // Meets only the next upload: 'first' fails, while 'second' and 'third' get through.
  planNext(town, { path: 'fs/fileBatchCompress', drop: true });
  await pick('first');
  await see('上传失败');
  await pick('second', 'third');
  await uploaded();
  // The tiles are first, second and third, so this takes out 'second' and leaves the failed one.
  await press('删除图片2');
  await press('发布');
  await see('图片上传失败，请重试或删除');

  // Pressing the failed tile uploads it again; 800 ms keep it pending while the form is filled in
  // and sent.
  planNext(town, { path: 'fs/fileBatchCompress', delay: 800 });
  await press('图片1');
  await type(field, text);
  await press('发布');
  await see('数据处理中，请稍后重试！');
  await uploaded();

  await press('社区通知');
  // Keeps the first sending open while the button is pressed again. Only one request may come of
  // the two presses.
  planNext(town, { path: 'station/addLifeCircleNews', delay: 300 });
  await press('发布');
  await press('发布');
  await waitFor(() => expect(routeInFront()).toBe('InformationDetailsPage'));
  expect(asked(town, 'station/addLifeCircleNews')).toHaveLength(1);
  const [post] = town.lifePosts;
  expect(post).toMatchObject({ text, type: '社区通知', stationId: '7006', userId: ids.customer });
  // 'first' was the last to finish uploading and still comes first: the order is that of the
  // tiles.
  expect(post!.pictures.map((each) => String(findPicture(town, each)?.body))).toEqual([
    'first',
    'third',
  ]);
});

test('a short or a forbidden text is refused, and the form keeps what it has', async () => {
  await openRoute('PublishCircleLife', { lifeCircleId: '9006' });
  await pick('photo');
  await uploaded();
  // Eleven characters with the blanks, nine without them, so it is one short.
  await type(field, ' 一二三四五六七八九 ');
  await press('发布');
  await see('请输入10字以上动态内容！');

  // Long enough to pass the form's own checks, so the refusal has to come from the server.
  await type(field, `${text}，赌博`);
  await press('发布');
  await see('警告');
  await press('确定');
  expect(screen.getByDisplayValue(`${text}，赌博`)).toBeTruthy();
  expect(screen.getByLabelText('图片1')).toBeTruthy();
});

test('a post that got no reply is found when it is sent again', async () => {
  const { town } = await openRoute('PublishCircleLife', { lifeCircleId: '9006' });
  await pick('photo');
  await type(field, text);
  await uploaded();
  // Counted before the first sending, so that a post made twice would show up as two more.
  const before = town.lifePosts.length;
  await pressAgain('发布', town, 'station/addLifeCircleNews', 'station/browseMyLifeCircleNews');
  expect(await opened('InformationDetailsPage')).toMatchObject({ newsId: town.lifePosts[0]!.id });
  expect(town.lifePosts).toHaveLength(before + 1);
});

test('a post that is answered after its form was left opens nothing', async () => {
  const { town } = await openRoute('ACertainCircleOfLife', { serviceStationId: '7006' });
  await press('发帖');
  await pick('photo');
  await type(field, text);
  await uploaded();
  // Leaves time to go back before the answer comes.
  planNext(town, { path: 'station/addLifeCircleNews', delay: 500 });
  await press('发布');
  await press('返回');
  // The success is still told, but the circle stays in front.
  await see('发布成功');
  expect(routeInFront()).toBe('ACertainCircleOfLife');
});

test('a post whose form was left before it went out shows in the list', async () => {
  const { town } = await openRoute('myAllCircleInformation', {});
  // Pushed on top, so the list stays open beneath and has to show the new post without being
  // opened again.
  await act(async () => push('PublishCircleLife', { lifeCircleId: '9006' }));
  await pick('photo');
  await type(field, text);
  await uploaded();
  // Keeps this reading pending while the form is left.
  planNext(town, { path: 'station/browseMyLifeCircleNews', delay: 500 });
  await press('发布');
  await press('返回');
  await see(text);
});
