/*
 * Drives the message screens as a signed-in person would, against the sandbox server. A test opens
 * a route under some account, presses what is on screen, and then checks three things: the text
 * shown, the requests that `town` received, and the route in front. `town` is the server's state,
 * and several tests change it directly before or between the presses. Names, counts and texts in
 * the expectations belong to the seeded data, so a change of the seeds can break them.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { roles } from '@/api/common/roles';
import { moveClock } from '@/core/clock';
import { navigationRef, push } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { findPosition } from '@/platform/position';
import { asPerson, unreadMark } from '@/sandbox/areas/personal/messages/unread';
import { goodsOf } from '@/sandbox/books/goods/goods';
import { warnOfGoods } from '@/sandbox/books/goods/goodsWarnings';
import { ids } from '@/sandbox/books/residents';
import { asStation, asUser, type Subject } from '@/sandbox/books/roles';
import { findChat, sendMessage } from '@/sandbox/books/social/chats';
import { goodsWarnings, noticesFor, notify, type Notice } from '@/sandbox/books/social/notices';
import { publishLifePost } from '@/sandbox/books/social/posts';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRoute, openRouteAs, routeInFront, signInAs } from '@/tests/openRoute';
import {
  asked,
  gone,
  leadsTo,
  opened,
  press,
  pressable,
  pressAndWait,
  see,
  sent,
} from '@/tests/person';
import { messageKinds } from '@/widgets/chat/chatRows';

// Without a factory Jest replaces the module's functions by mocks, so the position is whatever a
// test decides.
jest.mock('@/platform/position');

// Set anew before each test, which also undoes the missing position that one of the tests below
// sets.
beforeEach(() =>
  jest.mocked(findPosition).mockResolvedValue({ latitude: 30.28, longitude: 120.15 }),
);

const counts = 'commonMessage/userUnreadMessageDetail';
const goBack = () => act(async () => navigationRef.goBack());
/**
 * Gives an unwanted request time to show up before a test asserts that there was none.
 */
const aTick = () => act(() => new Promise((resolve) => setTimeout(resolve, 1100)));
/**
 * Finds badges by the label that `Badge` sets, whatever the number. The `queryAll` form returns an
 * empty list instead of throwing, so that 0 can be expected.
 */
const badges = () => screen.queryAllByLabelText(/条未读/).length;

// Starts from a single badge, that of the system messages. Reading that category must clear it and
// nothing else, while "已读" must clear what is left.
test('a category that was read loses its badge, and "已读" takes all the others', async () => {
  const { town } = await openRouteAs('wu.siyuan@example.cn', 'MyMsgHomePage', { source: 'my' });
  await see('暂无消息');
  expect(badges()).toBe(1);
  // Arrives while the page is already open, so its badge can appear only after the counts have
  // been fetched again.
  notify(town, asUser(ids.newcomer), {
    kind: 'interaction',
    interactionType: 2,
    fromUserId: ids.rider,
  });
  await press(/系统消息/);
  await see('鲜果上新季，坏单包赔');
  // Opening a category marks its own type alone, here 3, but for every chat role of the customer's
  // side.
  expect(await sent(town, 'commonMessage/readMessage')).toMatchObject({
    chatRoleList: [0, 1, 3, 4, 6],
    messageTypeSet: [3],
  });
  await goBack();
  await within(await pressable(/互动消息/)).findByLabelText('1条未读');
  expect(badges()).toBe(1);
  // The mark is 0 while something is unread and becomes 1 once "已读" has gone through.
  expect(unreadMark(town, asPerson(ids.newcomer))).toBe(0);
  await press('已读');
  await waitFor(() => expect(badges()).toBe(0));
  expect(unreadMark(town, asPerson(ids.newcomer))).toBe(1);
});

test('the badges go also when the reply to "已读" is lost', async () => {
  const { town } = await openRouteAs('wu.siyuan@example.cn', 'MyMsgHomePage', { source: 'my' });
  // Without this wait the last check could pass before the counts had even loaded, when there is
  // no badge yet.
  await waitFor(() => expect(badges()).toBe(1));
  planNext(town, { path: 'commonMessage/readMessage', lose: true });
  await press('已读');
  await waitFor(() => expect(badges()).toBe(0));
});

// The patterns also pin the layout. A tile draws its badge before the name, giving "4系统消息", while
// a row ends with it, after the name and the latest title.
test.each([
  [
    '13800000001',
    'my',
    /4系统消息$/,
    { 站内消息: 'InstationMsgPage', 互动消息: 'InteractMsgPage' },
  ],
  [
    '13800000004',
    'ServiceStation',
    /^系统消息鲜果上新季，坏单包赔4$/,
    { 商品消息: 'ProductMsgPage' },
  ],
] as const)('%s finds the categories of "%s" by name', async (account, source, system, more) => {
  const { town } = await openRouteAs(account, 'MyMsgHomePage', { source });
  expect(await pressable('系统消息')).toHaveTextContent(system);
  // The two shared categories come first and the account's own after them; `types` below must
  // follow the same order.
  const routes = { 订单消息: 'OrderMsgPage', 系统消息: 'SystemMsgPage', ...more } as const;
  // The station's third page, that of the products, has no type here because opening it must not
  // send `readMessage`.
  const types = source === 'my' ? [0, 3, 1, 2] : [0, 3];
  for (const [place, [name, route]] of Object.entries(routes).entries()) {
    await press(name);
    expect(await opened(route)).toEqual({ source });
    // The types read so far, one request for each. At the station's third category the slice still
    // holds just 0 and 3, and since `toMatchObject` compares the length of arrays, a further
    // request would fail the test.
    const read = types.slice(0, place + 1).map((type) => ({ messageTypeSet: [type] }));
    await waitFor(() =>
      expect(asked(town, 'commonMessage/readMessage').map(({ params }) => params)).toMatchObject(
        read,
      ),
    );
    await goBack();
  }
});

// In the patterns `.*` skips the time and the closing 1 is the unread badge.
test('a chat is listed with its partner’s role and last words, and with a warning if reported', async () => {
  const { town } = await openRoute(neutral);
  const said = { messageContent: '1', productTitle: '' };
  for (const [id, role, messageType] of [
    [ids.driver, roles.driver, messageKinds.picture],
    [ids.landlord, roles.landlord, messageKinds.product],
  ] as const) {
    const other = asUser(id, role);
    // The partner is the sender, so that the message counts as unread for the customer.
    sendMessage(town, findChat(town, asUser(ids.customer), other)!, other, {
      ...said,
      messageType,
    });
  }
  // Opened after the messages were sent, so the first load already has them.
  await act(async () => push('MyMsgHomePage', { source: 'my' }));
  for (const [name, text] of [
    ['周大勇', /^周大勇骑手.*取到了，大概二十分钟送到1$/],
    ['刘师傅货运', /^刘师傅货运司机.*\[图片\]1$/],
    ['孙美丽', /^孙美丽房东.*\[商品\]1$/],
  ] as const)
    expect(await pressable(name)).toHaveTextContent(text);
  within(await pressable('糯米团子')).getByLabelText('已被举报');
  // One warning in the whole list, so the other chats are shown without it.
  expect(screen.getAllByLabelText('已被举报')).toHaveLength(1);
  await press('周大勇');
  await see('取到了，大概二十分钟送到');
  // Checked after the chat's own words have appeared; on a page still loading the absence would
  // prove nothing.
  expect(screen.queryByText(/对方已被举报/)).toBeNull();
  await goBack();
  await press('糯米团子');
  await see(/对方已被举报/);
});

test('a chat and an announcement open as themselves', async () => {
  await openRoute('MyMsgHomePage', { source: 'my' });
  // Matched in part: the whole chat record is passed on, but the partner's identity is what
  // counts.
  const rider = expect.objectContaining({ subjectId: ids.rider, role: roles.rider });
  const item = expect.objectContaining({ otherPartyUserInfoDto: rider });
  await leadsTo([['周大勇', 'ChatPage', { item }]]);
  await press(/系统消息/);
  const page = { pageNum: 1, pageSize: 10 };
  // Fetches the first page directly, to compare the screen with what the server gives instead of
  // with fixed texts.
  const { data } = await HttpClient.get('systemMessage/systemMessageSearch', page);
  const { messageTitle, messageOutline, messageDetail } = data!.systemMessageDtoList![1]!;
  expect(await pressable(messageTitle)).toHaveTextContent(
    new RegExp(`${messageTitle}${messageOutline}$`),
  );
  await leadsTo([[messageTitle, 'SystemMsgDetails', { messageDetail }]]);
});

test('the centre polls only in front', async () => {
  const { town } = await openRoute('MyMsgHomePage', { source: 'my' });
  // These dots stand for a count above 99, and show that the first counts have arrived.
  await see('•••');
  moveClock(30_000);
  await waitFor(() => expect(asked(town, counts)).toHaveLength(2));
  await press(/互动消息/);
  // Makes sure the other page is open and loading before the clock moves; otherwise the centre
  // might still be in front and poll.
  await sent(town, 'interactionMessage/interactionMessageSearch');
  moveClock(30_000);
  await aTick();
  expect(asked(town, counts)).toHaveLength(2);
});

test('a chat is ended only once the server agrees', async () => {
  const { town } = await openRoute('MyMsgHomePage', { source: 'my' });
  await see('周大勇');
  // Applies to the next call alone, so the second press of "确定" succeeds.
  town.planned.push({ path: 'chatMessage/endChat', state: 400, message: '请稍后再试' });
  // The third delete button belongs to the chat with 周大勇.
  fireEvent.press(screen.getAllByLabelText('删除')[2]!);
  await press('确定');
  await see('请稍后再试');
  expect(screen.getByText('周大勇')).toBeTruthy();
  await press('确定');
  await gone('周大勇');
  await gone('删除聊天');
  // Another chat is still there, so one row was removed and not the list.
  expect(screen.getByText('陈建国')).toBeTruthy();
});

test("a clerk reads the station's warnings one by one", async () => {
  const { town } = await openRouteAs('13800000008', 'MyMsgHomePage', { source: 'ServiceStation' });
  await see('对话列表');
  // The types and roles of a GET arrive as joined strings, whereas those of the POST above stay
  // arrays.
  expect(await sent(town, counts)).toMatchObject({ messageTypeSet: '0,3,5', chatRoleList: '5' });
  // Clears the seeded warnings, leaving the three made below as the complete list.
  town.notices = town.notices.filter(({ kind }) => kind !== 'goods');
  // Within this test `gone` is a product and hides the imported helper of that name.
  const [gone, low] = goodsOf(town, '7006').filter(({ onShelf }) => onShelf);
  // No product has the id 0, which gives the warning whose product can't be found.
  warnOfGoods(town, { ...low!, id: '0' }, goodsWarnings.closed);
  gone!.onShelf = false;
  warnOfGoods(town, gone!, goodsWarnings.offShelf);
  warnOfGoods(town, low!, goodsWarnings.lowStock);
  await press(/商品消息/);
  await press('您的商品已下架，请联系系统管理员');
  await see('此商品已经下架啦～');
  await sent(town, 'productMessage/readProductMessage');
  const marks = noticesFor(town, [asStation('7006')], 'goods').map(({ readBy }) => readBy);
  // In the order they were made: closed, off the shelf, low stock. Just the second has been
  // pressed by now, and its reader is the station, not the clerk.
  expect(marks).toEqual([[], ['7006'], []]);
  await press('您的商品已关闭，请联系系统管理员');
  await see('此商品已经找不到啦～');
  await press('您的商品即将售罄，请注意补货');
  expect(routeInFront()).toBe('OneDataPage');
});

test('an answer is told from a comment, and each like from the others', async () => {
  const { town } = await openRoute('InstationMsgPage', { source: 'my' });
  await see('评论了我：今天也要开开心心');
  await see('回复了我：谢谢你还记得');
  await see('我的评论：翻到这条，还是很喜欢');
  await see(/^山里的茶：灯笼挂上，红包备好/);
  await see('回复了我：看了你的评价，我也下单了');
  await act(async () => push('InteractMsgPage', { source: 'my' }));
  // The place in the list is the `interactionType`. Type 1 has no wording here, so a notice of
  // that type among those compared would fail the test.
  const wording = ['赞了这条云秀', '', '了我', '赞了你的评论', '赞了这条生活圈'];
  await see(wording[3]!);
  const told = screen.getAllByText(/^(赞了|了我)/).map(({ props }) => props.children);
  const notices = noticesFor(town, [asUser(ids.customer)], 'interaction');
  // The list may draw fewer rows than there are notices, so just as many are compared, in the
  // server's order.
  expect(told).toEqual(
    notices.slice(0, told.length).map(({ interactionType }) => wording[interactionType]),
  );
});

test('a keeper reports a customer in the name of the station', async () => {
  await openRouteAs('13800000004', 'MyMsgHomePage', { source: 'ServiceStation' });
  await press('林小雨');
  await press('更多');
  // The reporter is station 7006 in the role of a station, although a keeper is signed in.
  const report = {
    source: 'report',
    otherPartyUserId: ids.customer,
    otherPartyUserRole: roles.customer,
    userId: '7006',
    userRole: roles.station,
  };
  await leadsTo([['举报用户', 'ConversationReportPage', report]]);
});

test("a customer gets none of a station's messages", async () => {
  await openRoute('MyMsgHomePage', { source: 'ServiceStation' });
  await see('您还不是服务站成员');
  await see('重试');
});

/**
 * The account to sign in with, and the subject whose notices it reads; the keeper reads those of
 * the station.
 */
const readers = {
  customer: ['13800000001', asUser(ids.customer)],
  keeper: ['13800000004', asStation('7006')],
  driver: ['13800000005', asUser(ids.driver, roles.driver)],
  rider: ['13800000007', asUser(ids.rider, roles.rider)],
} satisfies Record<string, [string, Subject]>;

/**
 * Names a notice by the first two characters of its order number, so one beginning with 02 that
 * has a service number is "02 after-sale". A deleted order is "deleted" whatever its number.
 */
const kindOf = ({ orderNum, serviceNumber, deleted }: Notice<'order'>) =>
  deleted ? 'deleted' : orderNum.slice(0, 2) + (serviceNumber ? ' after-sale' : '');

async function tapSeededNotice(who: keyof typeof readers, kind: string) {
  const [account, reader] = readers[who];
  const { town } = await openRouteAs(account, neutral);
  const notice = noticesFor(town, [reader], 'order').find((each) => kindOf(each) === kind)!;
  // Leaves the chosen notice as the only one, so that a press on its text can't hit another.
  town.notices = [notice];
  await act(async () => push('OrderMsgPage', { source: who === 'keeper' ? '' : 'my' }));
  expect(await pressable(notice.change)).toHaveTextContent(
    new RegExp(`${notice.change}${notice.title}(订|快递|服务)单`),
  );
  await pressAndWait(notice.change);
  return notice;
}

// The same prefix may lead to different pages: 01 opens one for the customer and another for the
// keeper, and 06 differs between customer and rider.
test.each<[keyof typeof readers, string, string]>([
  ['customer', '01', 'OrderDetailsPage'],
  ['customer', '02 after-sale', 'AfterSaleOrderDetails'],
  ['customer', '03', 'FastSendOrderDetails'],
  ['customer', '04', 'ExpressDetails2'],
  ['customer', '06', 'ErrandOrderDetails_c'],
  ['keeper', '00', 'PurchaseOrderDetailsPage'],
  ['keeper', '00 after-sale', 'PurchaseAfterSaleOrderDetails'],
  ['keeper', '01', 'SaleOrderDetailsPage'],
  ['keeper', '05', 'ExpressDetails2'],
  ['driver', '03', 'FastSendOrderDetails'],
  ['rider', '06', 'ErrandOrderDetails'],
])("the %s's notice %s shows its order in %s", async (who, kind, route) => {
  const { orderNum, serviceNumber } = await tapSeededNotice(who, kind);
  await waitFor(() => expect(routeInFront()).toBe(route));
  // The right page isn't enough: it must show this very order, or the service number if the notice
  // has one.
  await screen.findAllByText(new RegExp(serviceNumber ?? orderNum));
});

test.each([
  ['customer', 'deleted', '此订单已被删除，不存在啦～'],
  ['rider', '06', '定位失败，麻烦开启定位之后重新进入～'],
] as const)(
  "without a position the %s's notice %s only says why it stays shut",
  async (who, kind, why) => {
    // The errand is refused for want of a position, the deleted order for being deleted; both
    // leave the list in front.
    jest.mocked(findPosition).mockResolvedValue(undefined);
    await tapSeededNotice(who, kind);
    await see(why);
    expect(routeInFront()).toBe('OrderMsgPage');
  },
);

test('an author is told of a circle post that the station removed, not of their own removal', async () => {
  const { town } = await openRouteAs('13800000002', neutral);
  // The post has the same author both times, but the removal is sent by whoever is signed in. The
  // first call is thus the author's own removal and the second the station's.
  const postAndRemove = (text: string) => {
    // Copies a post of station 7006, so that the new one belongs to the station whose keeper
    // removes it.
    const { id } = publishLifePost(town, ids.secondCustomer, {
      ...town.lifePosts.find(({ stationId }) => stationId === '7006')!,
      text,
    });
    return HttpClient.post('station/delLifeCircleNews', { lifeCircleNewsId: id });
  };
  await postAndRemove('发错了');
  await signInAs(town, '13800000004');
  await postAndRemove('低价转让');
  await signInAs(town, '13800000002');
  await act(async () => push('InstationMsgPage', { source: 'my' }));
  await see(/低价转让/);
  expect(screen.getAllByText('生活圈动态删除通知')).toHaveLength(1);
});
