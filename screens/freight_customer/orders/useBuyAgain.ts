import { useSubmit } from '@/core/input/useSubmit';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';

/** Lays an issuing screen that is filled from an earlier errand. */
export function useBuyAgain() {
  const { push } = useNav();
  const [buyAgain] = useSubmit(async ({ orderNum }: { orderNum: string }) => {
    await Promise.all(['item', 'item2', 'GoodsType'].map(DeviceStorage.delete));
    const { data } = await HttpClient.get('order/detail/errandOrderBuyAgain', { orderNum });
    if (data) push('IssueErrandOrderPage', { data });
  });
  return buyAgain;
}
