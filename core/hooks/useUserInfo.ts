/*
 * Shares the stored user record between screens: a change is saved, then announced, and each
 * mounted useUserInfo reads the store again.
 */
import { useEffect, useState } from 'react';

import { sendEvent, useEvent } from '@/core/events';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { useNewest } from './useNewest';

export type UserInfo = { userId?: string; userNickName?: string; userAvatarUrl?: string };

/** The stored record of who is signed in, empty until it was read. */
export function useUserInfo() {
  const [userInfo, setUserInfo] = useState<UserInfo>({});
  const read = useNewest(async () => {
    const stored = (await DeviceStorage.get<UserInfo>('userInfo')) ?? {};
    // Keeping the held object when the content is equal spares a new drawing.
    setUserInfo((held) => (JSON.stringify(held) === JSON.stringify(stored) ? held : stored));
  });
  useEffect(() => void read(), [read]);
  useEvent('userInfoChanged', read);
  return userInfo;
}

export async function updateUserInfo(change: object) {
  // Saved before the event goes out, or listeners would read the old record.
  await DeviceStorage.update('userInfo', change);
  sendEvent('userInfoChanged');
}
