/*
 * Makes sure that an area code is stored before a form asks for prices. A stored code is enough;
 * otherwise the position is looked up, turned into an area by the server and saved for later.
 */
import { useEffect, useState } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { HttpClient } from '@/core/net/HttpClient';
import { locate } from '@/core/position';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { readLocation, recordsOf } from '@/core/storage/locationRecords';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';

export const readAreaId = async () => (await readLocation('adcode'))?.adcode;

async function findArea() {
  if (await readAreaId()) return 'known';
  const position = await locate();
  if (!position) return 'refused';
  const { latitude, longitude } = position;
  const reply = await HttpClient.get('map/reGeo', { latitude, longitude });
  // Only a refused position closes the form. After a failed reply neither `onKnown` nor `leave` is
  // called, and the form stays open.
  if (reply.state !== 200) return 'unknown';
  await DeviceStorage.save('adcode', recordsOf(position, reply.data).adcode);
  return 'known';
}

type Options = {
  /** False where the opener names the area. */
  needed?: boolean;
  onKnown: () => void;
  /** Two seconds after the phone has refused its position. */
  leave: () => void;
};

/** Prices depend on the area: locates the phone unless one is stored. */
export function useArea({ needed = true, onKnown, leave }: Options) {
  const [refused, setRefused] = useState(false);
  // Its identity has to stay stable, as the effect below runs again whenever it changes.
  const start = useNewest(async () => {
    const area = needed ? await findArea() : 'known';
    if (area === 'known') onKnown();
    setRefused(area === 'refused');
  });
  const giveUp = useNewest(leave);
  useEffect(() => void start(), [start]);
  useEffect(() => {
    if (!refused) return;
    ToastComponent.show('定位失败，麻烦开启定位之后重新进入～');
    const timer = setTimeout(giveUp, 2000);
    // Leaving earlier cancels the timer, so `leave` can't close another page.
    return () => clearTimeout(timer);
  }, [refused, giveUp]);
}
