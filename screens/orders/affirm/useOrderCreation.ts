import { useRef } from 'react';

import type { Reply } from '@/api';
import { useSubmit } from '@/core/input/useSubmit';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useLeave } from '@/core/navigation/useLeave';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure, type Quietly } from '@/core/net/makeSure';
import { placedUnpaid, tellPlaced } from '@/widgets/order/tellPlaced';
import { usePlacedOrders } from './usePlacedOrders';

export type AffirmProps = ScreenProps<'OrderAffirmPage'>;

const notReady = { state: 400, message: '' } as const;

/**
 * Sends `order`, once, and goes on to the checkstand; `create` answers nothing where it isn't ready.
 * Rows that were made for this purchase alone are deleted when it is left without an order.
 */
export function useOrderCreation(
  { params, back, routeKey }: AffirmProps,
  due: string | undefined,
  order: object,
  create: (how: Quietly) => Promise<Reply<{ orderNum?: string }> | undefined>,
) {
  const { push } = useNav();
  const leadOn = useLeadOn(placedUnpaid);
  const { source, source2, shoppingCartIdList } = params;
  const creation = useRef<Promise<{ state: number }>>(undefined);
  const findPlaced = usePlacedOrders(source2, due);
  useLeave(async () => {
    if (source !== 'buy' || (await creation.current)?.state === 200) return;
    const rows = { delType: 0, shoppingCartIdList } as const;
    await HttpClient.post('shoppingCard/delShoppingCartProduct', rows, { silent: [0, 400] });
  });
  return useSubmit(async () => {
    const sending = makeSure({
      key: `order ${routeKey}`,
      form: order,
      send: async (how) => (await create(how)) ?? notReady,
      isDone: findPlaced,
    });
    creation.current = sending;
    const reply = await sending;
    if (reply.state !== 200) return;
    // Only a reply names the number that pays several orders together.
    const orderNum =
      reply.data?.orderNum ?? (reply.found?.length === 1 ? reply.found[0] : undefined);
    if (!orderNum) {
      tellPlaced();
      return back();
    }
    leadOn(() => push('CheckstandPage', { orderNum, source2, refresh: back }));
  });
}
