import type { Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';

/** Carries a data URI or an address between a house's details and the receipt page. */
const key = 'receiptImg';

export const readReceipt = () => DeviceStorage.get<string>(key);

export const dropReceipt = () => void DeviceStorage.delete(key);

/** False where the phone has no room for it. */
export const keepReceipt = (picture: string) =>
  DeviceStorage.save(key, picture).then(
    () => true,
    () => false,
  );

/** The same for a receipt that is to be shown now: a failure is told. */
export async function storeReceipt(picture: string) {
  const kept = await keepReceipt(picture);
  if (!kept) ToastComponent.show('存储空间不足，无法打开收据');
  return kept;
}

/** Shows the receipt that the server keeps under a deal's key, unless the user has gone on. */
export async function viewReceipt(nav: Nav, receipt: string | undefined) {
  const { data } = await HttpClient.post('houseCommon/getHouseReceipt', { receipt });
  if (!data || !nav.isInFront()) return;
  if (await storeReceipt(data.resourcesUrl)) nav.open('UploadReceiptPage', { receipt: 'chakan' });
}
