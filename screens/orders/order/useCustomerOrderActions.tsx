/*
 * Carries out what a customer presses on an order. `run` sorts the actions: some open another
 * page, some post at once, and receiving, cancelling and deleting first put a question into
 * `asking`, whose dialog then calls `confirm`. Callers must render `overlays`, or those three
 * would never get past the question. Changes are reported through `follow`, directly or as the
 * `refresh` handed to an opened page.
 */
import { useEffect, useRef, useState } from 'react';

import type { CustomerOrder } from '@/api/orders';
import { useNewest } from '@/core/hooks/useNewest';
import { useSubmit } from '@/core/input/useSubmit';
import { open, push } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { AddingToCart } from '@/widgets/order/AddingToCart';
import { questionOf, type Action } from './customerOrderStates';

/**
 * The keys are the actions that need a confirmation; each holds its path and the toast for
 * success.
 */
const confirmed = {
  receive: ['order/status/userConfirmReceipt', '签收成功'],
  cancel: ['order/status/userCancelProductOrder', '取消成功'],
  delete: ['order/status/userDelOrder', '删除成功'],
} as const;

type Asking = { action: keyof typeof confirmed; order: CustomerOrder };

/** What the list and the details do with an order; `after` is told when an action has changed it. */
export function useCustomerOrderActions(after: (action: Action) => void) {
  // Timers and opened pages call back long after the render that started them, hence `follow`
  // instead of `after` itself.
  const follow = useNewest(after);
  const [asking, setAsking] = useState<Asking>();
  const [adding, setAdding] = useState(false);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this, leaving within the delay would still open EvaluatePage.
  useEffect(() => () => clearTimeout(pause.current), []);

  const [buyAgain] = useSubmit(async (orderNum: string, shown: boolean) => {
    setAdding(shown);
    const reply = await HttpClient.post('order/detail/userBuyAgain', { orderNum });
    // Comes before the state is looked at, so the overlay also goes when the server refuses.
    setAdding(false);
    if (reply.state === 200) push('ShoppingCartPage', { source: 'shoppingMall' });
  });

  const remind = async ({ suborderNumber: orderNum, orderRemind }: CustomerOrder) => {
    // Only 1 allows a reminder; otherwise the toast answers and no request is sent.
    if (orderRemind !== 1) return ToastComponent.show('商家已收到您的提醒，明日再来吧～');
    const reply = await HttpClient.post('order/status/userRemindEnterprise', { orderNum });
    if (reply.state !== 200) return;
    follow('remind');
    ToastComponent.show('已提醒卖家发货');
  };

  const run = useNewest((action: Action, order: CustomerOrder) => {
    const { suborderNumber: orderNum, commentId } = order;
    const refresh = () => follow(action);
    switch (action) {
      case 'pay':
        return open('CheckstandPage', {
          orderNum,
          source: 'orderList',
          source2: 'shoppingMall',
          refresh,
        });
      case 'remind':
        return void remind(order);
      case 'evaluate':
        ToastComponent.show('订单评价后不可申请售后哦～');
        // A second press within the 800 ms restarts the wait, so one page opens instead of two.
        clearTimeout(pause.current);
        pause.current = setTimeout(() => open('EvaluatePage', { orderNum, refresh }), 800);
        return;
      case 'followUp':
        return open('EvaluatePage', {
          orderNum,
          orderAppend: true,
          commentId: commentId ?? '',
          refresh,
        });
      case 'logistics':
        return open('LogisticsPage', { orderNum, source: 1 });
      case 'afterSale':
        return open('ApplyAfterSalePage', { orderNum, id: '', refresh });
      case 'buyAgain':
      case 'buyAgainQuietly':
        return buyAgain(orderNum, action === 'buyAgain');
      default:
        // Only the keys of `confirmed` may arrive here. A new action without its own case fails to
        // compile.
        return setAsking({ action, order });
    }
  });

  const confirm = async ({ action, order }: Asking) => {
    const [path, done] = confirmed[action];
    const reply = await HttpClient.post(path, { orderNum: order.suborderNumber });
    // The dialog gets false for a refusal, and neither the toast nor `follow` runs.
    if (reply.state !== 200) return false;
    ToastComponent.show(done);
    follow(action);
    return true;
  };

  const overlays = (
    <>
      {asking && (
        <ConfirmDialog
          plain
          {...questionOf(asking.action, asking.order.orderStatus)}
          action={() => confirm(asking)}
          onClose={() => setAsking(undefined)}
        />
      )}
      {adding && <AddingToCart />}
    </>
  );
  return { run, overlays };
}
