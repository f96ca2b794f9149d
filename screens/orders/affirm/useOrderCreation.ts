import { useRef } from 'react';

import type { Reply } from '@/api';
import { useSubmit } from '@/core/input/useSubmit';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useLeave } from '@/core/navigation/useLeave';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { placedUnpaid, tellPlaced } from '@/widgets/order/tellPlaced';

export type AffirmProps = ScreenProps<'OrderAffirmPage'>;

/**
 * Sends the order, once, and goes on to the checkstand; `create` answers nothing where it isn't ready.
 * Rows that were made for this purchase alone are deleted when it is left without an order.
 */
export function useOrderCreation(
  { params, back }: AffirmProps,
  create: () => Promise<Reply<{ orderNum?: string }> | undefined>,
) {
  const { push } = useNav();
  const leadOn = useLeadOn(placedUnpaid);
  const { source, source2, shoppingCartIdList, refresh } = params;
  const creation = useRef<ReturnType<typeof create>>(undefined);
  useLeave(async () => {
    if (source !== 'buy' || (await creation.current)?.state === 200) return;
    const rows = { delType: 0, shoppingCartIdList } as const;
    await HttpClient.post('shoppingCard/delShoppingCartProduct', rows, { silent: [0, 400] });
  });
  return useSubmit(async () => {
    creation.current = create();
    const reply = await creation.current;
    // The order may exist, and its rows be gone from the cart.
    if (reply?.state === 0) refresh?.();
    if (reply?.state !== 200) return;
    const done = () => {
      back();
      refresh?.();
    };
    const { orderNum } = reply.data;
    if (!orderNum) {
      tellPlaced();
      return done();
    }
    leadOn(
      () => push('CheckstandPage', { orderNum, source: 'orderAffirm', source2, refresh: done }),
      refresh,
    );
  });
}
