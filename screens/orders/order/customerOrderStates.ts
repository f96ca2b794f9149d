import { afterSaleKinds, refundStates, returnExchangeStates } from '@/api/shopping/afterSale';
import {
  orderStates,
  type CustomerOrder,
  type OrderDetail,
  type OrderItem,
} from '@/api/shopping/orders';
import { afterSaleKind } from '@/widgets/order/afterSale/states';
import type { OrderButton } from '@/widgets/order/OrderButtons';
import type { BuyerAction } from '@/widgets/order/useBuyerActions';

export type Action = BuyerAction | 'logistics' | 'afterSale';

type Button = OrderButton<Action>;

export const stateText = (orderStatus: number, unpaid: '待付款' | '待支付') =>
  [unpaid, '待发货', '待签收', '待评价', '交易成功'][orderStatus] ?? '交易关闭';

const cancel: Button = { label: '取消订单', action: 'cancel' };
const remove: Button = { label: '删除订单', action: 'delete' };
const evaluate: Button = { label: '立即评价', action: 'evaluate', look: 'filled' };
const followUp: Button = { label: '追加评价', action: 'followUp' };

/** Until the goods have arrived, a card and the details offer the same. */
const beforeReceipt: Button[][] = [
  [cancel, { label: '去支付', action: 'pay', look: 'filled' }],
  [cancel, { label: '提醒发货', action: 'remind', look: 'filled' }],
  [
    { label: '查看物流', action: 'logistics' },
    { label: '确认签收', action: 'receive', look: 'filled' },
  ],
];

const when = (offered: boolean, button: Button) => (offered ? [button] : []);

type Listed = Pick<CustomerOrder, 'orderStatus' | 'orderEvaluate' | 'orderAppend'>;

export function cardButtons({ orderStatus, orderEvaluate, orderAppend }: Listed): Button[] {
  const byState: Button[][] = [
    ...beforeReceipt,
    [{ label: '再次购买', action: 'buyAgainQuietly' }, ...when(orderEvaluate !== 0, evaluate)],
    [remove, { label: '再次购买', action: 'buyAgain' }],
  ];
  return [...(byState[orderStatus] ?? [remove]), ...when(orderAppend === 1, followUp)];
}

const isUnderWay = ({ refundApplyState, returnExchangeApplyState: state }: OrderItem) =>
  refundApplyState === refundStates.waiting ||
  state === returnExchangeStates.waiting ||
  state === returnExchangeStates.sendBack;

type Detailed = Listed & Pick<OrderDetail, 'afterSale' | 'userProductOrderProductDtoList'>;

export function detailButtons(order: Detailed): Button[] {
  const { orderStatus, orderEvaluate, orderAppend, afterSale } = order;
  if (
    orderStatus === orderStates.received &&
    order.userProductOrderProductDtoList?.some(isUnderWay)
  )
    return [];
  const byState: Button[][] = [
    ...beforeReceipt,
    [
      remove,
      ...when(afterSale === 1, { label: '申请售后', action: 'afterSale' }),
      ...when(orderEvaluate !== 0, evaluate),
    ],
  ];
  const ended: Button[] = [remove, { label: '再次购买', action: 'buyAgain', look: 'outlined' }];
  return [
    ...(byState[orderStatus] ?? ended),
    ...when(orderAppend === 1, { ...followUp, look: 'filled' }),
  ];
}

/** The button on an item of a received order, if it has one. */
export function afterSaleLabel(item: Partial<OrderItem>) {
  const { giveaway, afterSale, afterSaleType } = item;
  if (giveaway === 1 || (afterSaleType ?? '') === '') return undefined;
  if (afterSale === 1) return '申请售后';
  const outcome =
    afterSaleType === afterSaleKinds.refund
      ? ['中', '成功'][item.refundApplyState ?? -1]
      : ['中', '中', '成功'][item.returnExchangeApplyState ?? -1];
  return afterSaleKind(afterSaleType) + (outcome ?? '拒绝');
}
