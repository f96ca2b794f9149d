import { act, render, screen } from '@testing-library/react-native';

import { AppFrame } from '@/app/AppFrame';
import Navigator from '@/app/Navigator';
import { navigationRef, push, type ParamsArgument, type RouteName } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { findPerson, signIn } from '@/sandbox/books/people';
import { townFetch } from '@/sandbox/server/townFetch';
import { createTown, type Town } from '@/sandbox/town';

/** What lies under the route that a test opens. It asks nothing, and no screen leads to it. */
export const neutral = 'Gallery';

/** Signs an account of the town in on this phone, or nobody. */
export async function signInAs(town: Town, account: string | undefined) {
  await DeviceStorage.deleteAlls();
  const person = account && findPerson(town, account);
  if (!person) return;
  const { userId, userNickName, userAvatarUrl } = person;
  await DeviceStorage.save('token', { userId, ...signIn(town, person) });
  await DeviceStorage.save('userInfo', { userId, userNickName, userAvatarUrl });
}

/**
 * Opens a route in the app's navigator, above a neutral screen, with a new town in place of the
 * network: `const { town } = await openRoute('SettingPage')`.
 */
export async function openRoute<Name extends RouteName>(
  name: Name,
  ...params: ParamsArgument<Name>
) {
  return openRouteAs('13800000001', name, ...params);
}

export async function openRouteAs<Name extends RouteName>(
  account: string | undefined,
  name: Name,
  ...params: ParamsArgument<Name>
) {
  const town = createTown();
  global.fetch = townFetch(town);
  await signInAs(town, account);
  render(
    <AppFrame>
      <Navigator initialRouteName={neutral} />
    </AppFrame>,
  );
  await act(async () => {
    push(name, ...params);
    // Tabs that aren't in front come a moment later.
    await new Promise((resolve) => setTimeout(resolve, 40));
  });
  return { town, screen };
}

/** Changes something on another screen and comes back, to what is then read again. */
export async function returnAfterChange() {
  await act(async () => push(neutral));
  await act(() =>
    HttpClient.post('userPersonalCenter/messageSettings', { isOpen: 0, messageCode: 2 }),
  );
  await act(async () => navigationRef.goBack());
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
}

/** The name of the route in front. */
export const routeInFront = () => navigationRef.getCurrentRoute()?.name;
