import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Image, Linking } from 'react-native';

import { roles } from '@/api/common/roles';
import { moveClock } from '@/core/clock';
import { navigationRef, push } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { goodsOf } from '@/sandbox/books/goods/goods';
import { ids } from '@/sandbox/books/residents';
import { asStation, asUser } from '@/sandbox/books/roles';
import { findChat, sendMessage } from '@/sandbox/books/social/chats';
import { expire } from '@/sandbox/server/door';
import { neutral, openRouteAs, routeInFront, signInAs } from '@/tests/openRoute';
import { asked, leadsTo, opened, pass, photoOf, press, see, sent, type } from '@/tests/person';
import * as picking from '@/widgets/kit/pictures/pickPictures';

jest.mock('@/platform/backButton');
const { pressBackButton } = jest.requireMock('@/platform/backButton');

const [me, station] = [asUser(ids.secondCustomer), asStation('7006')];
const contact = (productId: string, userSubjectId: string, userRole = 0) =>
  HttpClient.post('chatMessage/contactProductSeller', { productId, userRole, userSubjectId });

/** The second customer asks station 7006 about one of its products, for the first time. */
async function openChat() {
  const { town } = await openRouteAs('13800000002', neutral);
  const productId = goodsOf(town, '7006')[0]!.id;
  const { data: item } = await contact(productId, me.subjectId);
  const enter = (more = {}) =>
    act(async () => push('ChatPage', { item: item!, productId, ...more }));
  await enter();
  await see('发给客服');
  await sent(town, 'chatMessage/userConversation');
  return { town, productId, enter, chat: findChat(town, me, station)! };
}

afterEach(() => jest.useRealTimers());

const composed = () => screen.getByLabelText('消息').props.value as string;

test("the product's card is offered until it is the last thing said", async () => {
  const { town, productId, enter, chat } = await openChat();
  const product = goodsOf(town, '7006')[0]!;
  const goods = { productId, cloudStoreId: '', source: '' };
  await leadsTo([[new RegExp(`^${product.title}`), 'ProductDetails', goods]]);
  await enter({ cloudStoreId: ids.cloudStore, userRole: roles.station });
  const supply = { productId, cloudStoreId: ids.cloudStore, source: 'purchase' };
  await leadsTo([[new RegExp(`^${product.title}`), 'ProductDetails', supply]]);
  await act(async () => navigationRef.goBack());
  town.planned.push({ path: 'chatMessage/sendChatMessage', drop: true });
  await press('发给客服');
  await see(/网络连接错误/);
  town.planned.push({ path: 'chatMessage/sendChatMessage', lose: true });
  await press('发给客服');
  await waitFor(() => expect(chat.messages).toMatchObject([{ messageContent: productId }]));
  await see(chat.messages[0]!.productTitle!);
  expect(screen.queryByText('发给客服')).toBeNull();
  await enter();
  await see(chat.messages[0]!.productTitle!);
  expect(screen.queryByText('发给客服')).toBeNull();
});

test('what both sides write is shown once, also when a poll runs beside a send', async () => {
  const { town, chat } = await openChat();
  const id = sendMessage(town, chat, station, '您好');
  await type('消息', '在吗');
  town.planned.push({ path: 'chatMessage/sendChatMessage', delay: 1500 });
  await press('发送');
  await see('您好');
  sendMessage(town, chat, station, '有货的');
  await press('发送');
  moveClock(40_000);
  await see('在吗');
  for (const text of ['您好', '有货的', '在吗']) expect(screen.getAllByText(text)).toHaveLength(1);
  expect(asked(town, 'chatMessage/sendChatMessage')).toHaveLength(1);
  expect(asked(town, 'chatMessage/userConversation').map(({ params }) => params)).toContainEqual(
    expect.objectContaining({ conversationSearchType: '1', latestMessageId: id }),
  );
});

test('a text that does not go out stays in the composer', async () => {
  const { town, chat } = await openChat();
  await type('消息', '好'.repeat(141));
  await see('最多输入140个字');
  town.planned.push({ path: 'chatMessage/userConversation', drop: true });
  await press('发送');
  await see(/网络连接错误/);
  await waitFor(() => expect(composed()).toHaveLength(140));
  await type('消息', '加微信聊');
  await press('发送');
  await see('警告');
  expect(await sent(town, 'chatMessage/sendChatMessage')).toMatchObject({ cloudStoreId: '' });
  expect([composed(), chat.messages]).toEqual(['加微信聊', []]);
});

test('the box empties at the press, and texts go in their order, whatever they begin with', async () => {
  const { town, chat } = await openChat();
  town.planned.push({ path: 'chatMessage/userConversation', delay: 1000 });
  for (const text of ['好', '好的，明天见']) {
    await type('消息', text);
    await press('发送');
    expect(composed()).toBe('');
  }
  await type('消息', '好吗');
  await see('好的，明天见');
  expect(chat.messages.map(({ messageContent }) => messageContent)).toEqual(['好', '好的，明天见']);
  expect(composed()).toBe('好吗');
});

test('failed texts return in their order, once the input method has finished the next', async () => {
  const { town } = await openChat();
  const path = 'chatMessage/sendChatMessage';
  town.planned.push({ path, drop: true, delay: 1000 }, { path, state: 400, message: '系统繁忙' });
  for (const text of ['一', '二']) {
    await type('消息', text);
    await press('发送');
  }
  const change = (text: string) => {
    fireEvent(screen.getByLabelText('消息'), 'change', { nativeEvent: { text } });
    return type('消息', text);
  };
  await change('ni\u2006hao');
  await see('系统繁忙');
  expect(composed()).toBe('ni\u2006hao');
  await change('你好');
  await waitFor(() => expect(composed()).toBe('一\n二\n你好'));
});

test('a text under way when its talk is left shows at the next visit, or is back in the box', async () => {
  const { town, enter } = await openChat();
  town.planned.push(
    { path: 'chatMessage/userConversation', delay: 1000 },
    { path: 'chatMessage/sendChatMessage' },
    { path: 'chatMessage/sendChatMessage', state: 400, message: '系统繁忙' },
  );
  for (const text of ['在吗', '还有货吗']) {
    await type('消息', text);
    await press('发送');
  }
  await act(async () => navigationRef.goBack());
  await enter();
  await see('发给客服');
  expect([screen.queryByText('在吗'), composed()]).toEqual([null, '']);
  await see('在吗');
  await waitFor(() => expect(composed()).toBe('还有货吗'));
});

test('a text with which the login ends is back in the box at the next visit', async () => {
  const { town, enter } = await openChat();
  for (const token of ['userToken', 'refreshToken'] as const) expire(town, '13800000002', token);
  await type('消息', '在吗');
  await press('发送');
  await opened('LoginPage');
  await signInAs(town, '13800000002');
  await enter();
  await waitFor(() => expect(composed()).toBe('在吗'));
});

test('a box that a returned text has overfilled is shortened before it is sent', async () => {
  const { town } = await openChat();
  town.planned.push({ path: 'chatMessage/userConversation', drop: true, delay: 500 });
  await type('消息', '好'.repeat(140));
  await press('发送');
  await type('消息', '在吗');
  await waitFor(() => expect(composed()).toHaveLength(143));
  await press('发送');
  await see('最多输入140个字');
  await type('消息', `${'好'.repeat(139)}\n在吗`);
  expect(composed()).toHaveLength(142);
});

test('a photo is taken and sent, and what either side has sent can be opened', async () => {
  const { town, productId, chat } = await openChat();
  const pick = jest.spyOn(picking, 'pickPictures').mockResolvedValue([photoOf('tea')]);
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  sendMessage(town, chat, station, '产地见 www.tea.cn/7 ，谢谢');
  await press('发给客服');
  await press('发送图片');
  await press('拍照');
  expect(pick).toHaveBeenCalledWith({ from: 'camera' });
  await press('www.tea.cn/7');
  expect(openURL).toHaveBeenCalledWith('https://www.tea.cn/7');

  await waitFor(() => expect(chat.messages).toHaveLength(3));
  const { resourceUrl } = chat.messages.find(({ messageType }) => messageType === 1)!;
  const { productPictureUrl, productTitle } = chat.messages.find(
    ({ messageContent }) => messageContent === productId,
  )!;
  for (const [name, picture] of [
    ['查看图片', resourceUrl],
    [productTitle, productPictureUrl],
  ]) {
    await press(name!);
    const [shown] = screen.UNSAFE_getAllByType(Image).slice(-1);
    expect(shown!.props.source.uri).toContain(picture!.split('/').at(-1));
    act(() => pressBackButton());
  }
});

test('nobody chats as someone else', async () => {
  const { productId } = await openChat();
  await act(async () => {
    expect((await contact(productId, ids.customer)).state).toBe(400);
    expect((await contact(productId, '7006', 5)).state).toBe(400);
  });
});

test('the other side is reported from the menu, and the talk is as it was left', async () => {
  const { town } = await openChat();
  await press('发给客服');
  await type('消息', '在吗');
  await press('发送');
  await see('在吗');
  await press('更多');
  await press('举报用户');
  expect(await opened('ConversationReportPage')).toEqual({
    source: 'report',
    otherPartyUserId: ids.keeper,
    otherPartyUserRole: roles.station,
    userId: ids.secondCustomer,
    userRole: roles.customer,
  });
  const talk = 'chatMessage/userConversation';
  const before = asked(town, talk).length;
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(asked(town, talk).length).toBeGreaterThan(before));
  await act(async () => {});
  expect(screen.queryByText('发给客服')).toBeNull();
});

// Last in its file: Node's timers hang in a test with real ones that follows it.
test('under the login a chat stops asking, and no call lays a second login page', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { town, productId } = await openChat();
  for (const token of ['userToken', 'refreshToken'] as const) expire(town, '13800000002', token);
  await pass(41_000);
  expect(routeInFront()).toBe('LoginPage');
  await act(async () => push('PhonePasswordLoginPage', { userAccount: '13800000002' }));
  const heard = town.heard.length;
  await pass(90_000);
  expect(town.heard).toHaveLength(heard);
  await act(() => contact(productId, me.subjectId));
  expect(routeInFront()).toBe('PhonePasswordLoginPage');
});
