/*
 * Opens a real route in the sandbox and counts how often its path is asked for, to pin when a
 * screen loads again after the person comes back to it. Each round trip pushes `Gallery`, may do
 * something there, goes back and lets timers run. The first test covers changes that end before
 * the return, the second one that is still under way.
 */
import { act, screen, waitFor } from '@testing-library/react-native';

import { navigationRef, push } from '@/core/navigation';
import { planNext } from '@/sandbox/server/door';
import { openRoute } from '@/tests/openRoute';
import { asked, see } from '@/tests/person';
import { HttpClient } from './HttpClient';

const change = () =>
  HttpClient.post('userPersonalCenter/messageSettings', { isOpen: 0, messageCode: 2 });

/**
 * A return rereads from a timer of 0 ms, so a count taken without this wait could miss it.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

async function returnAfter(doing?: () => unknown) {
  await act(async () => push('Gallery'));
  await act(async () => void (await doing?.()));
  await act(async () => navigationRef.goBack());
  await settle();
}

test.each([
  ['a page', 'SetPayPage', 'userPersonalCenter/getUserPayPasswordInfo', '密码使用状态'],
  ['a list', 'AfterSaleOrderList', 'order/detail/userProductOrderAfterSale', '查看详情'],
] as const)('%s is read again only after a change, and silently', async (_, route, path, text) => {
  const { town } = await openRoute(route);
  await see(new RegExp(text));
  const readings = () => asked(town, path).length;
  await returnAfter();
  expect(readings()).toBe(1);

  // The dropped reading still counts as asked, hence 2; since it failed, the next return asks
  // again, and the one after that doesn't.
  planNext(town, { path, drop: true });
  await returnAfter(change);
  expect(readings()).toBe(2);
  expect(screen.queryByText('网络连接错误，请稍后重试')).toBeNull();
  await see(new RegExp(text));

  // What failed is still to be done.
  await returnAfter();
  expect(readings()).toBe(3);
  await returnAfter();
  expect(readings()).toBe(3);
});

test('a change that ends after the return makes the screen in front read again, but not its own', async () => {
  const path = 'order/detail/userProductOrderAfterSale';
  const { town } = await openRoute('AfterSaleOrderList');
  await see(/查看详情/);
  planNext(town, { path: 'userPersonalCenter/messageSettings', delay: 200 });
  // Not awaited: the reply takes 200 ms and settling 50, so the count of 2 is taken while the
  // change is still running.
  await returnAfter(() => void change());
  expect(asked(town, path)).toHaveLength(2);
  await waitFor(() => expect(asked(town, path)).toHaveLength(3));

  await act(change);
  await settle();
  expect(asked(town, path)).toHaveLength(3);
  // With its reply lost, even the screen that asked for the change can't know the outcome, so it
  // reads again.
  planNext(town, { path: 'userPersonalCenter/messageSettings', lose: true });
  await act(change);
  await waitFor(() => expect(asked(town, path)).toHaveLength(4));
});
