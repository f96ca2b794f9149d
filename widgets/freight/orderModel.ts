import { ErrandOrderStatus } from '@/api/delivery/errands';
import { FastSendOrderStatus } from '@/api/delivery/freightOrders';
import { accents, colors } from '@/core/look/theme';

export { ErrandOrderStatus, FastSendOrderStatus };

/** Freight or errands. */
export type Business = 'f' | 'e';

/** A business with its customer, or its driver or rider. */
export type SourceCode = 'f_c' | 'f_d' | 'e_c' | 'e_d';

export const businessOf = (source: SourceCode): Business => (source[0] === 'f' ? 'f' : 'e');

export const businesses = {
  f: { color: accents.freight.main, endColor: colors.coral, orderType: '03', final: [11, 13, 14] },
  e: { color: accents.errand.main, endColor: colors.price, orderType: '06', final: [5, 6, 7] },
};

/** Such an order can be deleted. */
export const isFinal = (business: Business, status: number) =>
  businesses[business].final.includes(Number(status));

/** By status. A screen that words some otherwise hands its own in. */
export type Wording = Partial<Record<number, string>>;

const freightTexts: Wording = {
  1: '待支付',
  2: '待司机抢单',
  3: '待议价',
  4: '议价中',
  5: '待确认司机',
  6: '待司机取货',
  7: '装货中',
  8: '运输中',
  9: '已到达',
  10: '待确认收货',
  11: '已完成',
  12: '仲裁中',
  13: '已取消',
};

const errandTexts: Wording = {
  1: '待支付',
  2: '待接单',
  3: '待提货',
  4: '待送达',
  5: '已完成',
  6: '已完成',
};

export const freightStatusText = (status: number, own?: Wording) =>
  own?.[status] ?? freightTexts[status] ?? '仲裁完成';

export const errandStatusText = (status: number, own?: Wording) =>
  own?.[status] ?? errandTexts[status] ?? '已取消';

export const isArbitrated = (status: number) =>
  status === FastSendOrderStatus.disputed || status === FastSendOrderStatus.decided;

export const orderTypeText = (orderType: number) => (Number(orderType) === 0 ? '即时' : '预约');
