import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { roles } from '@/api/common/roles';
import { moveClock } from '@/core/clock';
import { push } from '@/core/navigation';
import { ids } from '@/sandbox/books/residents';
import { isFollowing } from '@/sandbox/books/social/posts';
import { act as inTown, planNext } from '@/sandbox/server/door';
import { openRoute, openRouteAs, signInAs } from '@/tests/openRoute';
import { asked, opened, press, see, sent, type } from '@/tests/person';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

jest.mock('@/widgets/kit/pictures/pickPictures');

test('a first chat: a message goes, and the other is blocked and followed', async () => {
  const { town } = await openRouteAs('wu.siyuan@example.cn', 'CloudChatPage', {
    cloudStoreId: ids.cloudStore,
  });
  expect(await sent(town, 'chatMessage/userConversation')).toMatchObject({
    latestMessageId: '001',
  });
  await type('消息', '你好呀');
  await press('发送');
  await see('你好呀');
  planNext(town, { path: 'cloudStore/shieldCloudStore', state: 500 });
  await press('屏蔽用户');
  await see('请稍后重试');
  await press('屏蔽用户');
  await see('屏蔽成功');
  await see('取消屏蔽');
  await press('加关注');
  await press('已关注');
  expect(isFollowing(town, ids.newcomer, ids.cloudStore)).toBe(true);
  expect(asked(town, 'chatMessage/readChatMessage')).toHaveLength(1);
  await press('更多');
  planNext(town, { path: 'cloudStore/shieldCloudStore', lose: true });
  fireEvent.press(screen.getAllByText('取消屏蔽').at(-1)!);
  await see('已取消屏蔽');
  await see('屏蔽用户');
});

test.each([
  [{ lose: true }, 2, ''],
  [{ drop: true }, 1, '嗯嗯'],
])(
  'a repeated text that meets %j comes back only if it never arrived',
  async (mishap, times, box) => {
    const { town } = await openRouteAs('wu.siyuan@example.cn', 'CloudChatPage', {
      cloudStoreId: ids.cloudStore,
    });
    const path = 'chatMessage/sendChatMessage';
    planNext(town, { path, delay: 500 });
    planNext(town, { path, ...mishap });
    for (const text of ['嗯嗯', '嗯嗯', '再见']) {
      await type('消息', text);
      await press('发送');
    }
    await see('再见');
    expect(screen.getAllByText('嗯嗯')).toHaveLength(times);
    expect(screen.getByLabelText('消息')).toHaveDisplayValue(box);
  },
);

test('a picture that arrived without a reply is shown, and pressing again sends no second one', async () => {
  const { town } = await openRouteAs('wu.siyuan@example.cn', 'CloudChatPage', {
    cloudStoreId: ids.cloudStore,
  });
  jest.mocked(pickPictures).mockResolvedValue(['data:image/png;base64,AAAA']);
  planNext(town, { path: 'chatMessage/sendChatMessage', lose: true });
  planNext(town, { path: 'chatMessage/userConversation', drop: true });
  for (const times of [1, 2]) {
    await press('发送图片');
    await press('打开图库');
    if (times === 1) await see('网络连接错误，请稍后重试');
  }
  await screen.findByLabelText('查看图片');
  expect(asked(town, 'chatMessage/sendChatMessage')).toHaveLength(1);
});

test('a long talk is reloaded whole; who is blocked keeps the text', async () => {
  const { town } = await openRoute('CloudChatPage', { cloudStoreId: ids.secondCustomer });
  await see('好嘞，我也下一单');
  const other = { account: '13800000001', from: '陈建国' };
  inTown(town, { do: 'write', ...other, text: '取到了' });
  moveClock(50_000);
  await screen.findByText('取到了');
  const rows = screen.getByTestId('talk').props.data as { text?: string }[];
  expect(rows).toHaveLength(503);
  expect(rows.at(-1)?.text).toBe('目前暂只支持最多看500条哦～');
  inTown(town, { do: 'block', ...other });
  await type('消息', '好的');
  await press('发送');
  await see('对方已屏蔽你');
  await waitFor(() => expect(screen.getByLabelText('消息').props.value).toBe('好的'));
});

test('whoever opens a chat with a reported user is warned', async () => {
  const chat = { cloudStoreId: ids.cloudStore };
  const { town } = await openRoute('CloudChatPage', chat);
  await see('屏蔽用户');
  expect(screen.queryByText(/对方已被举报/)).toBeNull();
  await press('更多');
  await press('举报用户');
  expect(await opened('ConversationReportPage')).toEqual({
    source: 'report',
    otherPartyUserId: ids.cloudStore,
    otherPartyUserRole: roles.cloudStore,
    userId: ids.customer,
    userRole: roles.customer,
  });
  await press('骚扰辱骂');
  await press('提交举报');
  await see(/^举报成功/);

  await signInAs(town, '13800000002');
  await act(async () => push('CloudChatPage', chat));
  await see(/对方已被举报/);
});
