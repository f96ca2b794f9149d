/*
 * Toggles whether a product is collected, through an endpoint chosen by `goods.purchase`. The
 * shown goods change only after a 200 reply and through `edit`, so a refused request leaves the
 * screen as it was.
 */
import { useSubmit } from '@/core/input/useSubmit';
import { HttpClient } from '@/core/net/HttpClient';
import type { Goods } from './goods';

/** Collects the product, or no more. */
export function useCollect(
  goods: Goods,
  edit: (next: (shown: Goods) => Goods) => void,
  onCollected: () => void,
) {
  const { productId, cloudStoreId } = goods.asked;
  // Used only when the reply names no new state: a `focusState` of 1 gives 0, while 0 or undefined
  // gives 1.
  const turned = goods.focusState ? 0 : 1;
  const [collect] = useSubmit(async () => {
    if (!goods.purchase) {
      const reply = await HttpClient.post('product/productAttentionOrCancel', {
        productId,
        cloudStoreId,
      });
      if (reply.state !== 200) return;
      const { targetFocusState = turned } = reply.data;
      edit((shown) => ({ ...shown, focusState: targetFocusState }));
      if (targetFocusState === 1) onCollected();
      return;
    }
    const reply = await HttpClient.post('product/serviceStationPurchaseDetails', { productId });
    if (reply.state !== 200) return;
    const { focusState = turned } = reply.data;
    // `focusNum` is text, so "12" becomes "13", or "11" when the new state is 0.
    edit((shown) =>
      shown.purchase
        ? {
            ...shown,
            focusState,
            focusNum: String(Number(shown.focusNum) + (focusState === 0 ? -1 : 1)),
          }
        : shown,
    );
  });
  return collect;
}
