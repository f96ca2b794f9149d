/*
 * Opens routes in a rendered app and checks what ends up in front. One test follows a single route
 * there and back, one walks through the routes by name without parameters, and one tries a name
 * that doesn't exist. They share the navigation state behind navigationRef, so each starts with
 * openRoute.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef, openByName, type RouteName } from '@/core/navigation';
import { openRoute, routeInFront } from '@/tests/openRoute';
import { routes } from './all';

test('an unbuilt route opens under its own header and has a way back', async () => {
  await openRoute('HistoryOrders', { index: 0 });
  expect(screen.getByText('取件历史')).toBeTruthy();
  fireEvent.press(screen.getByText('返回'));
  expect(routeInFront()).toBe('CommonErrorPage');
});

test('every route opens by name, without parameters too, and the app lives on', async () => {
  // Keeps console.error quiet during the walk; failures are collected in a list instead.
  jest.spyOn(console, 'error').mockImplementation();
  await openRoute('CommonErrorPage');
  const failed: string[] = [];
  for (const name of Object.keys(routes) as RouteName[]) {
    // CommonErrorPage is already in front and is where each round starts.
    if (name === 'Main' || name === 'CommonErrorPage') continue;
    await act(async () => {
      openByName(name);
      // Gives the screen's import and first render a moment to finish inside act before the
      // checks.
      await new Promise((resolve) => setTimeout(resolve, 5));
    });
    // Names are gathered, not asserted one by one, so a single run reports all the routes that
    // fail.
    if (routeInFront() !== name) failed.push(name);
    else if (screen.queryByText('系统未知异常，请稍后重试～')) failed.push(`${name}: error`);
    // Returns to the starting page, so that opened screens don't pile up under the next one.
    await act(async () => navigationRef.goBack());
  }
  expect(failed).toEqual([]);
}, 60_000);

test('a name that no route has opens nothing', async () => {
  await openRoute('SettingPage');
  await act(async () => void openByName('NoSuchPage'));
  expect(routeInFront()).toBe('SettingPage');
});
