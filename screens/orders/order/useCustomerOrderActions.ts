/*
 * Lets a customer act on an order by giving the shared `useBuyerActions` the customer's endpoints
 * and cart. Opening logistics or an after-sale is handled here, and the remaining actions go on to
 * the shared hook, which also supplies the overlays.
 */
import type { CustomerOrder } from '@/api/shopping/orders';
import { useNewest } from '@/core/hooks/useNewest';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { useBuyerActions, type BuyerRequest, type Buying } from '@/widgets/order/useBuyerActions';
import { addOnce } from '@/widgets/product/addOnce';
import type { Action } from './customerOrderStates';

const paths = {
  receive: 'order/status/userConfirmReceipt',
  cancel: 'order/status/userCancelProductOrder',
  delete: 'order/status/userDelOrder',
  remind: 'order/status/userRemindEnterprise',
} as const;

const asCustomer: Buying = {
  send: (request, orderNum) => HttpClient.post(paths[request], { orderNum }),
  // Gives undefined when the reply has no data, so an unknown status is never mistaken for status
  // 0.
  statusOf: async (orderNum) =>
    (await HttpClient.get('order/detail/userProductOrderDetail', { orderNum })).data?.orderStatus,
  // The text names the order, so two orders give two different texts, and `how` must reach the
  // post unchanged.
  buyAgain: ({ orderNum }) =>
    addOnce('cart', undefined, `order ${orderNum}`, (how) =>
      HttpClient.post('order/detail/userBuyAgain', { orderNum }, how),
    ),
  receipt: '签收',
  checkstand: { source2: 'shoppingMall' },
  showCart: (nav) => nav.push('ShoppingCartPage', { source: 'shoppingMall' }),
};

/** What the list and the details do with an order; `after` is told when a request has changed it. */
export function useCustomerOrderActions(after: (request: BuyerRequest) => void) {
  const { open } = useNav();
  const buyer = useBuyerActions(asCustomer, after);
  const run = useNewest((action: Action, order: CustomerOrder) => {
    const orderNum = order.suborderNumber;
    if (action === 'logistics') return open('LogisticsPage', { orderNum, source: 1 });
    if (action === 'afterSale') return open('ApplyAfterSalePage', { orderNum, id: '' });
    // `orderNum` comes after the spread so that the customer's `suborderNumber` is the number
    // used.
    return buyer.run(action, { ...order, orderNum });
  });
  return { run, overlays: buyer.overlays };
}
