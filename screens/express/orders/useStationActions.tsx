/*
 * Carries out what a station presses on its orders. Picking up and confirming are posted at once
 * under the row guard, while refusing and handing over only set the state from which `dialogs` is
 * drawn, and the dialogs do the rest. Every success ends in `succeed`, which shows a toast and
 * calls `after`. Only the direct posts tell it the new status; after a dialog it gets no `Moved`.
 */
import { useState } from 'react';

import { ExpressOrderStatus } from '@/api/station/parcels';
import { useNewest } from '@/core/hooks/useNewest';
import { useRowGuard } from '@/core/input/useRowGuard';
import { HttpClient } from '@/core/net/HttpClient';
import { showSystemToast } from '@/core/systemToast';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { CourierPickUpDialog } from './CourierPickUpDialog';
import { stationBlue } from './look';
import type { CardButton } from './orderRules';

/** Orders that one press has moved on. */
export type Moved = { orderNums: readonly string[]; orderStatus: number };

/**
 * What a station does with its orders. `run` takes a button's label, `after` follows each success,
 * and the screen draws `dialogs`.
 */
export function useStationActions(after: (moved?: Moved) => unknown, complain = showSystemToast) {
  const [refusing, setRefusing] = useState<string>();
  const [handingOver, setHandingOver] = useState<string[]>();

  const succeed = useNewest((message: string, moved?: Moved) => {
    ToastComponent.show(message);
    // Handed back so that `run` can await it: the guarded task then lasts until the work in
    // `after` is done.
    return after(moved);
  });

  const guarded = useRowGuard();
  const run = useNewest(async (action: CardButton, ...orderNumList: string[]) => {
    // Refusing and confirming take one order, the first. Without any number the text is empty, and
    // the check on `refusing` below then draws no dialog.
    const [orderNum = ''] = orderNumList;
    if (action === '拒收') return setRefusing(orderNum);
    if (action === '揽件') return setHandingOver(orderNumList);
    await guarded(orderNumList, async () => {
      const reply = await (action === '取件'
        ? HttpClient.post('order/status/stationPickUp', { orderNumList })
        : HttpClient.post('order/status/stationConfirmExpressOrder', { orderNum }));
      // Any other state ends the task without a toast from here, and `after` isn't called, so the
      // list isn't told of a move.
      if (reply.state !== 200) return;
      const { pickedUp, awaitingCourier } = ExpressOrderStatus;
      await (action === '取件'
        ? succeed('取件成功', { orderNums: orderNumList, orderStatus: pickedUp })
        : succeed('确认成功', { orderNums: orderNumList, orderStatus: awaitingCourier }));
    });
  });

  const refuse = async (orderNum: string) => {
    const { state } = await HttpClient.post('order/status/stationRefuseExpressOrder', { orderNum });
    // Not awaited, unlike in `run`: the dialog learns the outcome without waiting for the work in
    // `after`.
    if (state === 200) succeed('拒收成功');
    return state === 200;
  };

  const dialogs = (
    <>
      {!!refusing && (
        <ConfirmDialog
          title="拒收订单"
          content="确定拒收此订单吗？"
          btnColor={stationBlue}
          action={() => refuse(refusing)}
          onClose={() => setRefusing(undefined)}
        />
      )}
      {handingOver && (
        <CourierPickUpDialog
          orderNumList={handingOver}
          complain={complain}
          onSuccess={() => {
            setHandingOver(undefined);
            succeed('揽件成功');
          }}
          onClose={() => setHandingOver(undefined)}
        />
      )}
    </>
  );
  return { run, dialogs };
}
