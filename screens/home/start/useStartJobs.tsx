import { useEffect, useState } from 'react';

import { sendEvent } from '@/core/events';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { storeDeviceId } from '@/core/net/signIn';
import { isServed, locate, notLocated } from '@/core/position';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { recordsOf, startLocating } from '@/core/storage/locationRecords';
import { showSystemToast } from '@/core/systemToast';
import { readClipboard, writeClipboard } from '@/platform/clipboard';
import { onNotification } from '@/platform/push';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { ShareCodeOpenDialog } from '@/widgets/post/sharing/ShareCodeOpenDialog';
import { isShareCode, offerOf, type OpenPost } from './friendsShare';
import { openPushed } from './pushRoutes';

/** What orders and addresses leave behind for the next form, for as long as the home screen lives. */
const drafts = ['shoppingMallAddress', 'item', 'item2', 'addressList1', 'addressList2'].concat([
  'cargoType',
  'extra',
]);

/**
 * What the app does each time the customer's frame opens: receive notifications, look for a friend's
 * share code, and find out where the phone is.
 */
export function useStartJobs(openPost: OpenPost) {
  const [userId, setUserId] = useState('');
  useEffect(() => {
    storeDeviceId().catch(() => undefined);
    void DeviceStorage.get<{ userId: string }>('userInfo').then((user) => {
      if (user) setUserId(user.userId);
    });
    return () => drafts.forEach((key) => void DeviceStorage.delete(key));
  }, []);
  useEffect(() => (userId ? onNotification(openPushed, userId) : undefined), [userId]);
  useEffect(() => void findPlace(), []);
  return { sharedDialog: useFriendsShare(userId, openPost) };
}

/** Stores where the phone is, for every business. */
async function findPlace() {
  const save = startLocating();
  if (await DeviceStorage.get('authorizationRefusal')) {
    ToastComponent.show('请手动设置您所在的城市！');
    return;
  }
  const position = await locate();
  if (!position) await DeviceStorage.save('authorizationRefusal', true);
  if (!position || !isServed(position)) {
    showSystemToast(notLocated);
    return;
  }
  const reply = await HttpClient.get('map/reGeo', position);
  if (reply.state !== 200) return;
  await save(recordsOf(position, reply.data));
  sendEvent('refreshLocationData');
}

/** The offer to open what a friend's code on the clipboard names. */
function useFriendsShare(userId: string, openPost: OpenPost) {
  const nav = useNav();
  const [offer, setOffer] = useState<ReturnType<typeof offerOf>>();
  useEffect(() => {
    if (!userId) return;
    void readOffer(nav, openPost).then((found) => found?.shareUserId !== userId && setOffer(found));
  }, [nav, userId, openPost]);
  if (!offer) return null;
  const close = () => {
    setOffer(undefined);
    void writeClipboard('');
  };
  return (
    <ShareCodeOpenDialog
      shareDesc={offer.shareDesc}
      click={() => {
        close();
        offer.open();
      }}
      clickExit={close}
    />
  );
}

async function readOffer(nav: Nav, openPost: OpenPost) {
  const shareCode = await readClipboard();
  if (!isShareCode(shareCode)) return undefined;
  const reply = await HttpClient.get('share/shareCodeDecrypt', { shareCode });
  return reply.state === 200 ? offerOf(nav, reply.data, openPost) : undefined;
}
