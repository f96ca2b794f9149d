import type { SignedIn } from '@/api/personal/accounts';
import { openAlone } from '@/core/navigation';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { dropStrangersRecords } from '@/core/storage/personalRecords';
import { registerPush } from '@/platform/push';

/** Nobody waits for the push service: its answer may come when the app has long been open. */
export async function storeDeviceId() {
  const deviceId = await registerPush();
  if (deviceId) await DeviceStorage.save('deviceId', deviceId);
}

/** Asks the push service only where no id is stored; one that has none stops nothing. */
export async function ensureDeviceId() {
  if (!(await DeviceStorage.get('deviceId'))) await storeDeviceId().catch(() => undefined);
}

/** Makes this the phone's login, in place of any other, and opens the app. */
export function signIn(
  { refreshToken, userToken, userId, userNickName, userAvatarUrl }: SignedIn,
  { registersPush = true } = {},
) {
  // A phone that can't store them asks for a login again at its next start.
  const ignore = () => undefined;
  if (registersPush) storeDeviceId().catch(ignore);
  dropStrangersRecords(userId).catch(ignore);
  DeviceStorage.save('token', { refreshToken, userToken, userId }).catch(ignore);
  DeviceStorage.save('userInfo', { userNickName, userAvatarUrl, userId }).catch(ignore);
  openAlone('Main');
}
