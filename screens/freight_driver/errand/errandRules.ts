import { ErrandOrderStatus as is, type ErrandDetails } from '@/api/delivery/errands';
import { errandStatusText } from '@/widgets/freight/orderModel';
import type { StepName } from '../providerSteps';

export const riderSteps: Partial<Record<number, { label: string; step: StepName }>> = {
  [is.open]: { label: '抢单', step: 'grabErrand' },
  [is.taken]: { label: '取货', step: 'pickUp' },
  [is.underWay]: { label: '送达', step: 'deliver' },
};

/** The rows of "订单信息". The history begins with the placing; a rider's begins with the payment. */
export function errandRows(errand: ErrandDetails) {
  const status = Number(errand.orderStatus);
  const reached = status === is.cancelled ? is.taken : status;
  const timeOf = (step: number) =>
    reached >= step && errand.orderStatusHistoryDtoList?.[step - 1]?.updateTime;
  const inHand = status === is.taken || status === is.underWay;
  const rows = [
    ['订单编号', errand.orderNum],
    ['下单时间', timeOf(is.open)],
    ['抢单时间', timeOf(is.taken)],
    ['取货时间', timeOf(is.underWay)],
    ['送达时间', timeOf(is.delivered)],
    ['订单状态', errandStatusText(status, { 2: '待抢单' })],
    ['取件码', inHand && errand.pickupCode],
  ] as const;
  return rows.filter(([, value]) => value);
}
