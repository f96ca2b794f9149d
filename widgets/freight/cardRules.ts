import { ErrandOrderStatus as errand, type ErrandOrder } from '@/api/delivery/errands';
import { FastSendOrderStatus as freight, type FastSendOrder } from '@/api/delivery/freightOrders';
import type { SourceCode } from './orderModel';
import { rangeOf } from './OrderPrice';

export type ListedOrder = FastSendOrder | ErrandOrder;

export const isFreight = (order: ListedOrder): order is FastSendOrder =>
  'enableBargaining' in order;

export type CardAction =
  'details' | 'grab' | 'bargain' | 'cancel' | 'pickUp' | 'deliver' | 'pay' | 'buyAgain';

type Button = readonly [label: string, action: CardAction, look: 'plain' | 'outlined' | 'filled'];

const bySource: Record<SourceCode, (status: number, bargained: boolean) => Button[]> = {
  f_d(status, bargained) {
    if (status >= freight.underWay) return [['已送达', 'details', 'filled']];
    if (status >= freight.taken) {
      return [
        ['取消', 'cancel', 'outlined'],
        ['去取货', 'details', 'filled'],
      ];
    }
    if (!bargained) return [['抢单', 'grab', 'outlined']];
    return [[status === freight.openToOffers ? '议价' : '议价中', 'bargain', 'filled']];
  },
  f_c: (status) => (status === freight.unpaid ? [['去支付', 'pay', 'outlined']] : []),
  e_c(status) {
    const cancel: Button = ['取消订单', 'cancel', 'plain'];
    if (status === errand.unpaid) return [cancel, ['去支付', 'pay', 'filled']];
    if (status === errand.open || status === errand.taken) return [cancel];
    return status === errand.underWay ? [] : [['再来一单', 'buyAgain', 'filled']];
  },
  e_d(status) {
    if (status === errand.open) return [['抢单', 'grab', 'filled']];
    if (status !== errand.taken) return [['送达', 'deliver', 'filled']];
    return [
      ['取消', 'cancel', 'outlined'],
      ['取货', 'pickUp', 'filled'],
    ];
  },
};

/** Left to right. */
export const cardButtons = (source: SourceCode, status: number, bargained = false) =>
  bySource[source](Number(status), bargained);

export function cardPrice(source: SourceCode, order: ListedOrder) {
  if (!isFreight(order)) {
    return source === 'e_c' ? order.orderRealPayAmountDisplay : order.orderTotalPriceDisplay;
  }
  const offered = source === 'f_d' && order.orderStatus < freight.taken;
  const range = Number(order.enableBargaining) ? rangeOf(order) : undefined;
  return range ?? (offered ? order.singlePriceDisplay : order.orderDisplayPriceDisplay);
}
