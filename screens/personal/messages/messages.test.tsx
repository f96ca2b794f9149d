import { act, screen, waitFor } from '@testing-library/react-native';

import { moveClock } from '@/core/clock';
import { navigationRef } from '@/core/navigation';
import { warnOfGoods } from '@/sandbox/books/goodsWarnings';
import { asPerson, unreadMark } from '@/sandbox/areas/personal/messages/unread';
import { goodsOf } from '@/sandbox/books/goods';
import { goodsWarnings, noticesFor, notify } from '@/sandbox/books/notices';
import { ids } from '@/sandbox/books/residents';
import { asStation, asUser } from '@/sandbox/books/roles';
import { openRoute, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, press, see, sent } from '@/tests/person';

const counts = 'commonMessage/userUnreadMessageDetail';
const goBack = () => act(async () => navigationRef.goBack());
const aTick = () => act(() => new Promise((resolve) => setTimeout(resolve, 1100)));
const badges = () => screen.queryAllByLabelText(/条未读/).length;

test('a category that was read loses its badge, and "已读" takes all the others', async () => {
  const { town } = await openRouteAs('wu.siyuan@example.cn', 'MyMsgHomePage', { source: 'my' });
  await see('暂无消息');
  expect(badges()).toBe(1);
  notify(town, asUser(ids.newcomer), {
    kind: 'interaction',
    interactionType: 2,
    fromUserId: ids.rider,
  });
  await press(/系统消息/);
  await see('鲜果上新季，坏单包赔');
  expect(await sent(town, 'commonMessage/readMessage')).toMatchObject({
    chatRoleList: [0, 1, 3, 4, 6],
    messageTypeSet: [3],
  });
  await goBack();
  await screen.findByLabelText('1条未读');
  expect(badges()).toBe(1);
  expect(unreadMark(town, asPerson(ids.newcomer))).toBe(0);
  await press('已读');
  await waitFor(() => expect(badges()).toBe(0));
  expect(unreadMark(town, asPerson(ids.newcomer))).toBe(1);
});

test('the centre polls only in front', async () => {
  const { town } = await openRoute('MyMsgHomePage', { source: 'my' });
  await see('•••');
  moveClock(30_000);
  await waitFor(() => expect(asked(town, counts)).toHaveLength(2), { timeout: 3000 });
  await press(/互动消息/);
  await sent(town, 'interactionMessage/interactionMessageSearch');
  moveClock(30_000);
  await aTick();
  expect(asked(town, counts)).toHaveLength(2);
});

test('a chat is ended only once the server agrees', async () => {
  const { town } = await openRouteAs('13800000007', 'MyMsgHomePage', { source: 'my' });
  await see('林小雨');
  town.planned.push({ path: 'chatMessage/endChat', state: 400, message: '请稍后再试' });
  await press('删除');
  await press('确定');
  await see('请稍后再试');
  expect(screen.getByText('林小雨')).toBeTruthy();
  await press('确定');
  await see('暂无消息');
});

test("a clerk reads the station's warnings one by one", async () => {
  const { town } = await openRouteAs('13800000008', 'MyMsgHomePage', { source: 'ServiceStation' });
  await see('对话列表');
  expect(await sent(town, counts)).toMatchObject({ messageTypeSet: '0,3,5', chatRoleList: '5' });
  town.notices = town.notices.filter(({ kind }) => kind !== 'goods');
  const [gone, low] = goodsOf(town, '7006').filter(({ onShelf }) => onShelf);
  gone!.onShelf = false;
  warnOfGoods(town, gone!, goodsWarnings.offShelf);
  warnOfGoods(town, low!, goodsWarnings.lowStock);
  await press(/商品消息/);
  await press('您的商品已下架，请联系系统管理员');
  await see('此商品已经下架啦～');
  await sent(town, 'productMessage/readProductMessage');
  const marks = noticesFor(town, [asStation('7006')], 'goods').map(({ readBy }) => readBy);
  expect(marks).toEqual([[], ['7006']]);
  await press('您的商品即将售罄，请注意补货');
  expect(routeInFront()).toBe('OneDataPage');
});

test("a customer gets none of a station's messages", async () => {
  await openRoute('MyMsgHomePage', { source: 'ServiceStation' });
  await see('您还不是服务站成员');
  await see('重试');
});
