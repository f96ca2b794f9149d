import type { CustomerOrder, OrderDetail, OrderItem } from '@/api/orders';
import type { OrderButton } from '@/widgets/order/OrderButtons';

export type Action =
  | 'pay'
  | 'remind'
  | 'receive'
  | 'cancel'
  | 'delete'
  | 'evaluate'
  | 'followUp'
  | 'logistics'
  | 'afterSale'
  | 'buyAgain'
  | 'buyAgainQuietly';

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
  refundApplyState === 0 || state === 0 || state === 1;

type Detailed = Listed & Pick<OrderDetail, 'afterSale' | 'userProductOrderProductDtoList'>;

export function detailButtons(order: Detailed): Button[] {
  const { orderStatus, orderEvaluate, orderAppend, afterSale } = order;
  if (orderStatus === 3 && order.userProductOrderProductDtoList?.some(isUnderWay)) return [];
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

export const afterSaleKind = (afterSaleType: number | undefined) =>
  afterSaleType === 2 ? '退款' : afterSaleType === 1 ? '退货' : '换货';

/** The button on an item of a received order, if it has one. */
export function afterSaleLabel(item: Partial<OrderItem>) {
  const { giveaway, afterSale, afterSaleType } = item;
  if (giveaway === 1 || (afterSaleType ?? '') === '') return undefined;
  if (afterSale === 1) return '申请售后';
  const outcome =
    afterSaleType === 2
      ? ['中', '成功'][item.refundApplyState ?? -1]
      : ['中', '中', '成功'][item.returnExchangeApplyState ?? -1];
  return afterSaleKind(afterSaleType) + (outcome ?? '拒绝');
}

type Question = { title: string; content: string; content2?: string; rightBtnText?: string };

export function questionOf(action: 'receive' | 'cancel' | 'delete', orderStatus: number): Question {
  if (action === 'receive') {
    return {
      title: '确认签收',
      content: '为保证您的售后权益',
      content2: '请收到商品检查无误后，再确认签收',
      rightBtnText: '确定签收',
    };
  }
  if (action === 'cancel') {
    return orderStatus === 0
      ? { title: '取消订单', content: '订单一旦取消，将无法恢复' }
      : { title: '取消订单', content: '取消订单后', content2: '货款3-5个工作日原路退回' };
  }
  return orderStatus === 4
    ? {
        title: '删除订单',
        content: '订单删除后，无法恢复',
        content2: '无法处理您的售后问题\n请谨慎操作',
      }
    : { title: '删除订单', content: '订单删除后', content2: '订单无法恢复，请谨慎操作' };
}
