import { deliveryRoles, type UserRole } from '@/api/delivery/delivery';
import { FastSendOrderStatus as is, type FreightDetails } from '@/api/delivery/freightOrders';
import { clip } from '@/core/format/clip';
import { freightStatusText, orderTypeText } from '@/widgets/freight/orderModel';

/** What the driver's map does and shows at a status. */
export const mapAt = (status: number) => ({
  tracks: status !== is.open && status !== is.openToOffers && status <= is.arrived,
  reports: status >= is.taken && status <= is.delivered,
  driver: status <= is.arrived,
  start: status <= is.taken || status >= is.delivered,
  startLabel: status <= is.taken,
  end: status >= is.loading,
});

/** Of two times such as "03月05日 09:30"; a day that both share is named once. */
export function timeSpanText(startTime = '', endTime = '') {
  const day = startTime.slice(0, 6);
  if (day !== endTime.slice(0, 6)) return `${startTime}—${endTime}`;
  return `${day} ${startTime.slice(7, 12)}—${endTime.slice(7, 12)}`;
}

export const weightText = (least: number, most: number) =>
  Number(most) === 0 ? `>${least}kg` : `${least}—${most}kg`;

export const receiptLabel = '电子回单';

type Row = [label: string, value: string | undefined | false];

/** The rows of "订单信息". */
export function orderRows(order: FreightDetails, userRole: UserRole) {
  const status = Number(order.orderStatus);
  const driver = status >= is.taken ? order.deliveryOrderDriverDto : undefined;
  const running = status < is.delivered;
  const cancelled = status === is.cancelled;
  const ofOwner = userRole === deliveryRoles.customer;
  const wording = { 2: '待抢单', 5: '待我确认价格', 10: ofOwner ? '已送达' : '待确认' };
  const rows: Row[] = [
    ['订单编号', order.orderNum],
    ['订单类型', orderTypeText(order.orderType)],
    ['用车时间', running && timeSpanText(order.startTime, order.endTime)],
    ['订单状态', (ofOwner || !running) && freightStatusText(status, wording)],
    ['司机姓名', ofOwner && driver?.userNickName],
    ['车牌号码', ofOwner && driver?.licensePlateNumber],
    ['接单时间', !ofOwner && running && driver && order.orderTime],
    ['接单车辆', !ofOwner && !!order.orderTime && driver?.licensePlateNumber],
    [
      '完成时间',
      status >= is.done && status !== is.disputed && !cancelled && order.orderCompleteTime,
    ],
    [receiptLabel, !running && !cancelled && !!order.receiptPictureList?.length && '已上传'],
    ['取消时间', cancelled && order.cancelTime],
    ['取消原因', cancelled && clip(order.cancelReason, 17)],
  ];
  return rows.filter(([, value]) => value);
}
