import { ErrandOrderStatus } from '@/api/delivery/errands';
import { FastSendOrderStatus } from '@/api/delivery/freightOrders';
import { accents, colors } from '@/core/look/theme';

/** Freight or errands. */
export type Business = 'f' | 'e';

/** A business with its customer, or its driver or rider. */
export type SourceCode = 'f_c' | 'f_d' | 'e_c' | 'e_d';

export const businessOf = (source: SourceCode): Business => (source[0] === 'f' ? 'f' : 'e');

const [freight, errand] = [FastSendOrderStatus, ErrandOrderStatus];

export const businesses = {
  f: {
    color: accents.freight.main,
    endColor: colors.coral,
    orderType: '03',
    final: [freight.done, freight.cancelled, freight.decided],
  },
  e: {
    color: accents.errand.main,
    endColor: colors.price,
    orderType: '06',
    final: [errand.delivered, errand.rated, errand.cancelled],
  },
};

/** Such an order can be deleted. */
export const isFinal = (business: Business, status: number) =>
  businesses[business].final.some((each) => each === Number(status));

/** By status. A screen that words some otherwise hands its own in. */
export type Wording = Partial<Record<number, string>>;

const freightTexts: Wording = {
  [freight.unpaid]: '待支付',
  [freight.open]: '待司机抢单',
  [freight.openToOffers]: '待议价',
  [freight.bargaining]: '议价中',
  [freight.driverAgreed]: '待确认司机',
  [freight.taken]: '待司机取货',
  [freight.loading]: '装货中',
  [freight.underWay]: '运输中',
  [freight.arrived]: '已到达',
  [freight.delivered]: '待确认收货',
  [freight.done]: '已完成',
  [freight.disputed]: '仲裁中',
  [freight.cancelled]: '已取消',
};

const errandTexts: Wording = {
  [errand.unpaid]: '待支付',
  [errand.open]: '待接单',
  [errand.taken]: '待提货',
  [errand.underWay]: '待送达',
  [errand.delivered]: '已完成',
  [errand.rated]: '已完成',
};

export const freightStatusText = (status: number, own?: Wording) =>
  own?.[status] ?? freightTexts[status] ?? '仲裁完成';

export const errandStatusText = (status: number, own?: Wording) =>
  own?.[status] ?? errandTexts[status] ?? '已取消';

export const isArbitrated = (status: number) =>
  status === FastSendOrderStatus.disputed || status === FastSendOrderStatus.decided;

export const orderTypeText = (orderType: number) => (Number(orderType) === 0 ? '即时' : '预约');
