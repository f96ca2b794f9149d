/*
 * Checks the customer's tabs inside the running app: how the back button leaves it, how the chosen
 * tab follows presses and calls to open, and what can be reached after signing out. Leaving the
 * app and the back button are mocked, so the tests press the button themselves and count the times
 * the app was left.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { moveClock } from '@/core/clock';
import { navigationRef, open, push } from '@/core/navigation';
import { leaveApp } from '@/platform/leaveApp';
import { neutral, openRoute, routeInFront } from '@/tests/openRoute';
import { sent } from '@/tests/person';

jest.mock('@/platform/leaveApp');

jest.mock('@/platform/backButton');

const { pressBackButton } = jest.requireMock('@/platform/backButton');
const pressBack = () => act(async (): Promise<boolean> => pressBackButton());

test('the back button leaves the app at the second press within two seconds', async () => {
  await openRoute('Main');
  await act(async () => push(neutral));
  // With another screen in front, the press is not taken and doesn't count as the first of the
  // two.
  expect(await pressBack()).toBe(false);
  await act(async () => navigationRef.goBack());
  // Each row is the wait before a press and how often the app has been left by then. The press
  // after 2000 ms comes too late and counts as a first one again, so the one 1900 ms after it
  // leaves.
  for (const [wait, left] of [
    [0, 0],
    [2000, 0],
    [1900, 1],
  ] as const) {
    moveClock(wait);
    await pressBack();
    expect(leaveApp).toHaveBeenCalledTimes(left);
  }
  expect(screen.getByText('再按一次退出应用')).toBeTruthy();
  expect(routeInFront()).toBe('Main');
});

const bar = () => within(screen.getByTestId('tab bar'));

test('the frame turns to the tab that is pressed or asked for, as often as it is asked', async () => {
  const { town } = await openRoute('Main', { tab: 'My' });
  const chosen = () => bar().getByRole('tab', { selected: true });
  // The same key at the end shows that the frame was turned, not laid anew.
  const frame = navigationRef.getCurrentRoute()?.key;
  expect(chosen()).toHaveTextContent(/我的/);
  // The others load unseen.
  await sent(town, 'order/detail/userProductOrderSearch');

  await act(async () => fireEvent.press(bar().getByRole('tab', { name: /商城/ })));
  expect(chosen()).toHaveTextContent(/商城/);
  // Without a tab in the parameters the chosen one stays.
  await act(async () => open('Main'));
  expect(chosen()).toHaveTextContent(/商城/);

  // The second round asks with the same parameters as the first, and has to turn the frame all the
  // same.
  for (let time = 0; time < 2; time++) {
    await act(async () => open('Main', { tab: 'My' }));
    expect(chosen()).toHaveTextContent(/我的/);
    await act(async () => fireEvent.press(bar().getByRole('tab', { name: /商城/ })));
  }
  expect(navigationRef.getCurrentRoute()?.key).toBe(frame);
});

test('an iPhone can’t swipe from the login back to the settings of who has signed out', async () => {
  await openRoute('SettingPage');
  fireEvent.press(await screen.findByText('退出登录'));
  expect(routeInFront()).toBe('LoginPage');
  // The first screen with the swipe turned off has to be the login, so it must hold the
  // agreement's link and nothing of the settings.
  const held = screen.UNSAFE_getAllByProps({ gestureEnabled: false });
  expect(await within(held[0]!).findByText(/Tavimo平台协议/)).toBeOnTheScreen();
  expect(within(held[0]!).queryByText('退出登录', { includeHiddenElements: true })).toBeNull();
});
