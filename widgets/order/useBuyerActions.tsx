/*
 * Turns a buyer's choice for an order into a request, a screen change or a confirmation dialog.
 * `run` dispatches: receive, cancel and delete put a question into `asking`, and the dialog drawn
 * from it sends the request once confirmed, while the other actions start without a question. What
 * differs between buyers comes in through `Buying`. The caller has to draw `overlays`, or no
 * question ever shows.
 */
import { useState } from 'react';

import { orderStates } from '@/api/shopping/orders';
import { useLater } from '@/core/hooks/timers';
import { useNewest } from '@/core/hooks/useNewest';
import { useSubmit } from '@/core/input/useSubmit';
import type { RootParamList } from '@/core/navigation';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { AddingToCart } from './AddingToCart';
import { cancelQuestion, deleteQuestion, receiptQuestion } from './buyerQuestions';

type Asked = 'receive' | 'cancel' | 'delete';
export type BuyerRequest = Asked | 'remind';
export type BuyerAction =
  BuyerRequest | 'buyAgain' | 'buyAgainQuietly' | 'pay' | 'evaluate' | 'followUp';

/** What differs between a customer and a station that buys. */
export type Buying = {
  send: (request: BuyerRequest, orderNum: string) => Promise<{ state: number }>;
  /** Nothing where the server didn't answer. */
  statusOf: (orderNum: string) => Promise<number | undefined>;
  buyAgain: (order: Order) => Promise<{ state: number }>;
  /** The word for receiving. */
  receipt: string;
  showCart: (nav: Nav) => void;
  checkstand: Pick<RootParamList['CheckstandPage'], 'source2'>;
  evaluation?: Pick<RootParamList['EvaluatePage'], 'source'>;
};

type Order = {
  orderNum: string;
  orderStatus: number;
  orderRemind: number;
  commentId?: string;
  /** What a station has bought. */
  serviceStationOrderProductDtoList?: readonly { productId: string }[];
};

/** What a buyer does with an order; `after` is told when a request has changed it. */
export function useBuyerActions(buying: Buying, after: (request: BuyerRequest) => void) {
  const nav = useNav();
  const follow = useNewest(after);
  // The order is kept with its action, because the dialog's wording and the check before a cancel
  // both depend on the status held here.
  const [asking, setAsking] = useState<{ action: Asked; order: Order }>();
  const [adding, setAdding] = useState(false);
  const { later } = useLater();

  // `shown` decides whether the adding overlay appears. It is cleared before the state is looked
  // at, so a refused reply doesn't leave it standing.
  const [buyAgain] = useSubmit(async (order: Order, shown: boolean) => {
    setAdding(shown);
    const reply = await buying.buyAgain(order);
    setAdding(false);
    if (reply.state !== 200) return;
    // The buyer may have moved on while the request ran; a toast then takes the place of opening
    // the cart.
    if (nav.isInFront()) buying.showCart(nav);
    else ToastComponent.show('添加成功');
  });

  // Resolves to true for state 200 alone, after the toast and the caller's `after`; the dialog's
  // action returns this result.
  const send = async (request: BuyerRequest, { orderNum }: Order, done: string) => {
    const reply = await buying.send(request, orderNum);
    if (reply.state !== 200) return false;
    ToastComponent.show(done);
    follow(request);
    return true;
  };

  /** An order that was paid since its question came up is asked about anew. */
  const stillCounts = async (order: Order) => {
    const orderStatus = await buying.statusOf(order.orderNum);
    // If an unpaid order turns out to be paid, the question is replaced by the one that mentions
    // the refund, and false holds the request back. No answer gives false too; any other status
    // lets the cancel go on.
    if (orderStatus !== orderStates.paid) return orderStatus !== undefined;
    setAsking({ action: 'cancel', order: { ...order, orderStatus } });
    return false;
  };

  const run = useNewest((action: BuyerAction, order: Order) => {
    const { orderNum, commentId = '' } = order;
    // Spreading an absent `evaluation` adds nothing, so the page then gets the order number alone.
    const evaluation = { ...buying.evaluation, orderNum };
    switch (action) {
      case 'pay':
        return nav.open('CheckstandPage', { ...buying.checkstand, orderNum });
      case 'remind':
        // Only 1 lets a reminder out; any other value ends in this toast without a request.
        if (order.orderRemind !== 1) return ToastComponent.show('商家已收到您的提醒，明日再来吧～');
        return send(action, order, '已提醒卖家发货');
      case 'evaluate':
        ToastComponent.show('订单评价后不可申请售后哦～');
        return later(800, () => nav.open('EvaluatePage', evaluation));
      case 'followUp':
        return nav.open('EvaluatePage', { ...evaluation, orderAppend: true, commentId });
      case 'buyAgain':
      case 'buyAgainQuietly':
        return buyAgain(order, action === 'buyAgain');
      // Only receive, cancel and delete are left here, which is what lets `action` fit `Asked`.
      default:
        return setAsking({ action, order });
    }
  });

  const dialog = ({ action, order }: NonNullable<typeof asking>) => {
    const [question, done] = {
      receive: [receiptQuestion(buying.receipt), `${buying.receipt}成功`] as const,
      cancel: [cancelQuestion(order.orderStatus), '取消成功'] as const,
      delete: [deleteQuestion(order.orderStatus), '删除成功'] as const,
    }[action];
    // A question asked anew carries the paid status, so confirming it skips the check and goes
    // straight to `send`.
    const asksUnpaid = action === 'cancel' && order.orderStatus === orderStates.unpaid;
    return (
      <ConfirmDialog
        plain
        {...question}
        action={async () =>
          (!asksUnpaid || (await stillCounts(order))) && send(action, order, done)
        }
        onClose={() => setAsking(undefined)}
      />
    );
  };

  const overlays = (
    <>
      {asking && dialog(asking)}
      {adding && <AddingToCart />}
    </>
  );
  return { run, overlays };
}
