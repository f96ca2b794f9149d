import { useEffect, useState } from 'react';

import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { useNewest } from './useNewest';

export type UserInfo = { userId?: string; userNickName?: string; userAvatarUrl?: string };

/** The stored record of who is signed in, empty until it was read, and how to read it again. */
export function useUserInfo() {
  const [userInfo, setUserInfo] = useState<UserInfo>({});
  const read = useNewest(async () => {
    const stored = (await DeviceStorage.get<UserInfo>('userInfo')) ?? {};
    setUserInfo((held) => (JSON.stringify(held) === JSON.stringify(stored) ? held : stored));
  });
  useEffect(() => void read(), [read]);
  return [userInfo, read] as const;
}
