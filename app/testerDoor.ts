import { navigationRef, openByName } from '@/core/navigation';
import type { Login } from '@/core/net/login';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { dropStrangersRecords } from '@/core/storage/personalRecords';

declare global {
  interface Window {
    /** Opens any route; false while there is no navigator, or no such route. */
    openRoute: (name: string, params?: object) => boolean;
    routeInFront: () => string | undefined;
    /** Stores a login as signing in would, for the next start. */
    storeLogin: (login: Login, userInfo: object) => Promise<void>;
  }
}

/** What tests and tools may do in builds for the sandbox. */
export function openTesterDoor() {
  Object.assign(globalThis, {
    openRoute: openByName,
    routeInFront: () => navigationRef.getRootState()?.routes.at(-1)?.name,
    storeLogin: async (login, userInfo) => {
      await dropStrangersRecords(login.userId ?? '');
      await Promise.all([
        DeviceStorage.save('token', login),
        DeviceStorage.save('userInfo', userInfo),
      ]);
    },
  } satisfies Partial<Window>);
}
