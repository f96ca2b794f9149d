import { orderStates } from '@/api/shopping/orders';
import type { Sale } from '@/api/station/sales';
import type { OrderButton } from '@/widgets/order/OrderButtons';

export type Move = 'cancel' | 'callRunner' | 'deliver' | 'pickup';

export type SaleAction =
  | 'remind'
  | 'track'
  | 'phone'
  | 'remark'
  | 'details'
  | { move: Move; title: string; content: string }
  | { toast: string };

type Button = OrderButton<SaleAction>;

export const cardLabel = (orderStatus: number) =>
  ['待付款', '待发货', '已发货', '已收货', '已完成', '用户取消'][orderStatus];

export const detailsTitle = (orderStatus: number) =>
  ['待付款', '待发货', '待收货', '已收货', '交易成功'][orderStatus] ?? '交易关闭';

/** What the station or the clock has closed takes no place in the list. */
export const hasCard = ({ orderStatus }: Sale) => orderStatus < orderStates.cancelledBySeller;

const ask = (move: Move, title: string, content: string) => ({ move, title, content });

const cancel: Button = { label: '取消订单', action: ask('cancel', '取消订单', '确认取消此订单吗') };
const track: Button = { label: '订单跟踪', action: 'track' };
const remark: Button = { label: '备注订单', action: 'remark' };
const details: Button = { label: '查看订单', action: 'details' };
const callRunner = ask('callRunner', '呼叫跑腿', '确认呼叫跑腿吗');
const reminded = { toast: '已经提醒过啦～' };
const runnerCalled = { toast: '已呼叫跑腿，请关注跑腿订单～' };

const contactLabel = ({ adoptionMode }: Sale) => (adoptionMode === 1 ? '联系跑腿' : '联系买家');

export function cardButtons(sale: Sale): Button[] {
  const { orderStatus, distributionMode, isCall, orderRemind } = sale;
  const look = 'outlined';
  const delivered = distributionMode === 0;
  if (orderStatus === orderStates.unpaid) {
    return orderRemind === 0
      ? [cancel, { label: '已提醒', action: reminded }]
      : [cancel, { label: '提醒付款', action: 'remind', look }];
  }
  if (orderStatus === orderStates.paid && !delivered) {
    return [{ label: '门店自提', action: ask('pickup', '门店自提', '确认门店自提此订单吗'), look }];
  }
  if (orderStatus === orderStates.paid) {
    const again = { toast: '已呼叫过跑腿，请关注跑腿订单～' };
    const deliver = ask('deliver', '自己配送', '确认自己配送订单吗');
    return [
      { label: '呼叫跑腿', action: isCall === 1 ? again : callRunner },
      { label: '自己配送', action: isCall === 1 ? runnerCalled : deliver, look },
    ];
  }
  if (orderStatus === orderStates.shipped && delivered) {
    return [track, { label: contactLabel(sale), action: 'phone', look }];
  }
  return orderStatus === orderStates.received || orderStatus === orderStates.done
    ? [remark, details]
    : [details];
}

export function detailButtons(sale: Sale): Button[] {
  const { orderStatus, distributionMode, isCall, orderRemind } = sale;
  const look = 'filled';
  const delivered = distributionMode === 0;
  if (orderStatus === orderStates.unpaid) {
    return [cancel, { label: '提醒付款', action: orderRemind === 0 ? reminded : 'remind', look }];
  }
  if (orderStatus === orderStates.paid && !delivered) {
    return [{ label: '门店自提', action: ask('pickup', '配送订单', '确认门店自提此订单吗'), look }];
  }
  if (orderStatus === orderStates.paid) {
    const again = { toast: '已呼叫过跑腿，请耐心等待骑手接单～' };
    const deliver = ask('deliver', '配送订单', '确认配送此订单吗');
    return [
      { label: '呼叫跑腿', action: isCall === 1 ? again : callRunner },
      { label: '自己配送', action: isCall === 1 ? runnerCalled : deliver, look },
    ];
  }
  if (orderStatus === orderStates.shipped && delivered) {
    return [track, { label: contactLabel(sale), action: 'phone', look }];
  }
  return orderStatus < orderStates.cancelledByBuyer ? [remark] : [];
}
