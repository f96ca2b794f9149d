import type { PricedErrand } from '@/api/delivery/deliveryTracking';
import { ErrandOrderStatus as is } from '@/api/delivery/errands';
import { format, parseTime } from '@/core/format/dates';
import { fromCents, toCents } from '@/core/format/money';
import type { Fact } from '@/widgets/freight/details/LabelValueRow';
import { errandStatusText } from '@/widgets/freight/orderModel';
import { priceRows } from '../prices/chargeRows';

type Course = Pick<
  PricedErrand,
  'orderNum' | 'orderStatus' | 'orderStatusHistoryDtoList' | 'pickupCode'
>;

export function courseRows(order: Course): Fact[] {
  const status = Number(order.orderStatus);
  const cancelled = status === is.cancelled;
  /** The history has an entry for each status from the first on. */
  const timeOf = (reached: number) => {
    const entry = status >= reached && order.orderStatusHistoryDtoList?.[reached - 1];
    return entry && format(parseTime(entry.updateTime), 'MM月dd日 hh:mm');
  };
  return [
    ['订单编号', order.orderNum],
    ['下单时间', timeOf(is.unpaid)],
    ['接单时间', timeOf(is.taken)],
    ['取货时间', !cancelled && timeOf(is.underWay)],
    ['送达时间', !cancelled && timeOf(is.delivered)],
    ['订单状态', errandStatusText(status)],
    ['取件码', (status === is.taken || status === is.underWay) && order.pickupCode],
  ];
}

export function amountRows(rows: PricedErrand['orderPriceDetailDtoList']): Fact[] {
  const total = (rows ?? []).reduce((cents, { price }) => cents + toCents(price), 0);
  return [...priceRows(rows), ['订单合计', `${fromCents(total)}元`]];
}
