import { act, fireEvent, screen } from '@testing-library/react-native';

import { moveClock } from '@/core/clock';
import { navigationRef, push } from '@/core/navigation';
import { leaveApp } from '@/platform/leaveApp';
import { openRoute, routeInFront } from '@/tests/openRoute';

jest.mock('@/platform/leaveApp');

jest.mock('@/platform/backButton');

const { pressBackButton } = jest.requireMock('@/platform/backButton');
const pressBack = () => act(async (): Promise<boolean> => pressBackButton());

test('the back button leaves the app at the second press within two seconds', async () => {
  await openRoute('Main');
  await act(async () => push('HistoryOrders', { index: 0 }));
  expect(await pressBack()).toBe(false);
  await act(async () => navigationRef.goBack());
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

test('a tab keeps its place, and the frame opens at the tab that is asked for', async () => {
  await openRoute('Main', { tab: 'My' });
  const selected = () => screen.getAllByRole('tab', { selected: true }).length;
  expect(screen.getByText('设置')).toBeTruthy();
  fireEvent.press(screen.getByText('订单'));
  expect(selected()).toBe(1);
});
