/*
 * Joins a user's record with the id of whoever is looking, and gives the parts of the page one
 * object to read and act through. The two come from separate reads, so each can be missing for a
 * while. Local changes are merged into the loaded record by `amend`, which spares a second
 * request.
 */
import { useEffect, useState } from 'react';

import type { CloudUserCenter } from '@/api/cloud/cloudPage';
import { useNewest } from '@/core/hooks/useNewest';
import type { UserInfo } from '@/core/hooks/useUserInfo';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { noting, turn } from '@/widgets/post/knownStates';

/** Whose page it is, who looks at it, and what the one can do with the other. */
export function useCloudUser(userId: string) {
  const { open } = useNav();
  const loaded = useLoaded(() =>
    noting(HttpClient.post('cloudStore/getCloudStoreUserCenterInit', { userId }), (data) => [
      ['follow', userId, data.isFollow !== 0],
    ]),
  );
  const record = loaded.data;
  const amend = useNewest((fields: Partial<CloudUserCenter>) => {
    // Without a loaded record there is nothing to merge into, and the change is dropped.
    if (record) loaded.setData({ ...record, ...fields });
  });

  // Undefined until it was read; empty when nobody is signed in.
  const [viewerId, setViewerId] = useState<string>();
  // The stored id is made a string because `own` compares strictly with the route's `userId`: the
  // number 5002 would not equal '5002'.
  useEffect(() => {
    void DeviceStorage.get<UserInfo>('userInfo').then((stored) =>
      setViewerId(String(stored?.userId ?? '')),
    );
  }, []);

  return {
    userId,
    record,
    viewerId,
    /** Undefined while the viewer isn't known. */
    own: viewerId === undefined ? undefined : viewerId === userId,
    amend,
    // Loads again after a failure only; a load that is running or has succeeded is left alone.
    loadIfMissing: () => (loaded.state === 'failed' ? loaded.reload() : undefined),
    follow: async () => {
      // Does nothing unless the record says "not followed". The record changes after `turn` has
      // succeeded, so a failed request leaves the button in place.
      if (record?.isFollow === 0 && (await turn('follow', userId, true))) amend({ isFollow: 1 });
    },
    chat: () =>
      open('CloudChatPage', {
        cloudStoreId: userId,
        title: record?.userNickName,
        currentUserId: viewerId,
      }),
  };
}

export type CloudUser = ReturnType<typeof useCloudUser>;
