import { accents, colors } from '@/core/look/theme';

/** Freight or errands. */
export type Business = 'f' | 'e';

/** A business with its customer, or its driver or rider. */
export type SourceCode = 'f_c' | 'f_d' | 'e_c' | 'e_d';

export const businessOf = (source: SourceCode): Business => (source[0] === 'f' ? 'f' : 'e');

export const freightRed = '#FF645F';

export const businesses = {
  f: { color: accents.freight.main, endColor: freightRed, orderType: '03', final: [11, 13, 14] },
  e: { color: accents.errand.main, endColor: colors.price, orderType: '06', final: [5, 6, 7] },
};

/** Such an order can be deleted. */
export const isFinal = (business: Business, status: number) =>
  businesses[business].final.includes(Number(status));

export const FastSendOrderStatus = {
  unpaid: 1,
  open: 2,
  openToOffers: 3,
  bargaining: 4,
  driverAgreed: 5,
  taken: 6,
  loading: 7,
  underWay: 8,
  arrived: 9,
  delivered: 10,
  done: 11,
  disputed: 12,
  cancelled: 13,
  decided: 14,
} as const;

export const ErrandOrderStatus = {
  unpaid: 1,
  open: 2,
  taken: 3,
  underWay: 4,
  delivered: 5,
  rated: 6,
  cancelled: 7,
} as const;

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
