import { orderStates } from '@/api/shopping/orders';
import type { ListedPurchase, PurchaseDetail } from '@/api/station/purchases';
import type { OrderButton } from '@/widgets/order/OrderButtons';
import type { BuyerAction } from '@/widgets/order/useBuyerActions';

export type PurchaseAction = BuyerAction | 'replenish' | 'shelve' | 'afterSale';

type Button = OrderButton<PurchaseAction>;

export const statusLabel = (orderStatus: number) =>
  ['待付款', '待发货', '待收货', '待评价', '已完成'][orderStatus] ?? '已取消';

export const amountTitle = (orderStatus: number) =>
  orderStatus >= orderStates.paid && orderStatus <= orderStates.done
    ? '实付金额(含运费)'
    : '应付金额(含运费)';

const cancel: Button = { label: '取消订单', action: 'cancel' };
const remove: Button = { label: '删除订单', action: 'delete' };
const pay: Button = { label: '去支付', action: 'pay' };
const remind: Button = { label: '提醒发货', action: 'remind' };
const receive: Button = { label: '确认收货', action: 'receive' };
const replenish: Button = { label: '快速补货', action: 'replenish' };
const buyAgain: Button = { label: '再次购买', action: 'buyAgain' };
const shelve: Button = { label: '一键上架', action: 'shelve' };
const shelved: Button = { label: '已上架', action: 'shelve', disabled: true };

export type Card = ListedPurchase & {
  /** False once its goods were put on sale from this card. */
  Islighten?: boolean;
};

type Carded = Pick<
  Card,
  'orderStatus' | 'orderEvaluate' | 'orderAppend' | 'isAutoOnSale' | 'Islighten'
>;

export function cardButtons(card: Carded): Button[] {
  const red = (button: Button): Button => ({ ...button, look: 'outlined' });
  const followUp = card.orderAppend === 1 ? [red({ label: '追加评价', action: 'followUp' })] : [];
  const evaluate = card.orderEvaluate === 0 ? [] : [red({ label: '立即评价', action: 'evaluate' })];
  const shelving = card.Islighten === false ? { ...shelve, disabled: true } : red(shelve);
  const byStatus = [
    [cancel, ...followUp, red(pay)],
    [cancel, ...followUp, red(remind)],
    [red(replenish), ...followUp, red(receive)],
    [...evaluate, ...followUp, red(replenish)],
    [remove, ...followUp, red(replenish), card.isAutoOnSale === 1 ? shelving : shelved],
  ];
  return byStatus[card.orderStatus] ?? [remove, ...followUp, red(buyAgain)];
}

type Detailed = Pick<PurchaseDetail, 'orderStatus' | 'afterSale' | 'isAutoOnSale'>;

export function detailButtons({ orderStatus, afterSale, isAutoOnSale }: Detailed): Button[] {
  const claim: Button =
    afterSale === 1
      ? { label: '申请售后', action: 'afterSale' }
      : { label: '已申请售后', action: 'afterSale', disabled: true };
  const byStatus: [Button, Button][] = [
    [cancel, pay],
    [cancel, remind],
    [replenish, receive],
    [claim, replenish],
    [replenish, isAutoOnSale === 1 ? shelve : shelved],
  ];
  const [left, right] = byStatus[orderStatus] ?? [remove, buyAgain];
  return [left, { ...right, look: 'filled' }];
}
