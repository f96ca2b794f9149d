/*
 * Builds the functions that turn a route's parameters into its header. A route group calls bar
 * once with a title, a look and options; the function it gets back works out the title and the
 * right button anew on each call. The button builders and the order titles are handed to bar as
 * arguments. They share no changing state, and the titles must cope with missing parameters, since
 * a route may be opened without them.
 */
import { FastSendOrderStatus } from '@/api/delivery/freightOrders';
import { ExpressOrderStatus, parcelRoles } from '@/api/station/parcels';
import type { IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { accents, colors } from '@/core/look/theme';
import type { HeaderAction } from '@/core/navigation/headerActions';

export type Look = 'flat' | 'flatBold' | 'hairline' | 'hairlineBold';

/**
 * Label and icon are both optional: the text builders set only a label and icon sets only a
 * picture, so whoever reads label must expect undefined.
 */
export type HeaderButton = {
  action: HeaderAction;
  label?: string;
  icon?: { name: IconName; size: number };
  color: string;
  size?: number;
  bold?: boolean;
  /** How much further from the edge it stands. */
  inset?: number;
  /** Background of a pill around the label. */
  pill?: string;
  /** Whether the picture of a read message stands before the label. */
  readMark?: boolean;
};

export type Header = {
  title: string;
  look: Look;
  background?: string;
  tint?: string;
  /** What the back arrow calls in place of going back. */
  left?: HeaderAction;
  leftInset?: number;
  /**
   * False is allowed so that a function can return a condition joined to the button by &&.
   */
  right?: HeaderButton | false;
};

/**
 * Title and look are left out because bar takes them as arguments of their own; right widens to a
 * function for buttons that depend on the parameters.
 */
type Options<Params> = Omit<Header, 'title' | 'look' | 'right'> & {
  right?: HeaderButton | ((params: Params) => HeaderButton | false);
};

/** A route's header, computed from its parameters each time they change. */
export const bar =
  <Params>(
    title: string | ((params: Params) => string),
    look: Look,
    { right, ...rest }: Options<Params> = {},
  ) =>
  (params: Params): Header => ({
    ...rest,
    title: typeof title === 'string' ? title : title(params),
    look,
    right: typeof right === 'function' ? right(params) : right,
  });

/** The title that the opener passes. */
export const titled =
  (fallback = '') =>
  ({ title }: { title?: string }) =>
    title || fallback;

/**
 * Fixes the look first and takes label and action later: text('完成', 'switch') yields size 13 and
 * the text colour with that label and action.
 */
const button =
  (look: Omit<HeaderButton, 'action' | 'label'>) =>
  (label: string, action: HeaderAction): HeaderButton => ({ ...look, label, action });

export const text = button({ size: 13, color: colors.text });
export const greyText = button({ size: 13, color: colors.textFaint });
export const boldText = button({ size: 13, color: colors.text, bold: true });
export const redText = button({ size: 13, color: accents.station.main, bold: true });
export const largeText = button({ size: 15, color: colors.text });
export const redPill = button({ size: 15, color: '#fff', pill: '#F83D34' });
export const greyPill = button({ size: 15, color: '#878787', pill: '#f5f5f5' });
export const readMark = button({ size: 11, color: colors.textFaint, readMark: true });

/**
 * The picture's size goes through scaleSize here, whereas the text builders hand over their sizes
 * as written.
 */
export const icon = (
  name: IconName,
  action: HeaderAction,
  size = 19,
  color: string = colors.textFaint,
): HeaderButton => ({ action, color, icon: { name, size: scaleSize(size) } });

type WithStatus = { orderStatus?: number | string };

/**
 * The status may be a string, so it is parsed before it is compared. A missing one parses to NaN,
 * for which < is false, and so gets the ended title.
 */
export const driverOrderTitle = ({ orderStatus }: WithStatus) =>
  parseInt(String(orderStatus), 10) < FastSendOrderStatus.delivered ? '订单详情' : '行程结束';

const customerOrderTitles: Record<string, string> = {
  [FastSendOrderStatus.unpaid]: '等待支付',
  [FastSendOrderStatus.open]: '等待接单',
  [FastSendOrderStatus.openToOffers]: '等待接单',
  [FastSendOrderStatus.bargaining]: '等待接单',
  [FastSendOrderStatus.driverAgreed]: '等待接单',
  [FastSendOrderStatus.taken]: '待司机取货',
  [FastSendOrderStatus.loading]: '装货中',
  [FastSendOrderStatus.underWay]: '运输中',
  [FastSendOrderStatus.arrived]: '已到达',
};

/**
 * Object keys are strings, so 1 and '1' find the same title. A missing status, or one without an
 * entry such as 0, falls through to the ended title.
 */
export const customerOrderTitle = ({ orderStatus = '' }: WithStatus) =>
  customerOrderTitles[orderStatus] ?? '行程结束';

const purchaseOrderTitles = ['待付款', '待发货', '待收货 ', '待评价', '已完成'];

/**
 * The status is the index: 2 gives the third title, while 5 lies past the end and gives the
 * cancelled one. The -1 matters for null, which Number would turn into 0, the title of an unpaid
 * order.
 */
export const purchaseOrderTitle = ({ orderStatus }: WithStatus) =>
  purchaseOrderTitles[Number(orderStatus ?? -1)] ?? '已取消';

export type ParcelParams = WithStatus & {
  title?: string;
  userRole?: number;
  isToday?: boolean | '';
  index?: number;
};

/** A station may correct today's parcels and refuse those that it collects for a courier. */
export function parcelAction({ userRole, isToday, index, orderStatus }: ParcelParams) {
  if (userRole !== parcelRoles.station) return false;
  // Lets '12' match like 12; a missing status becomes NaN and matches nothing below.
  const status = Number(orderStatus);
  const { onShelf, unconfirmed, awaitingCourier } = ExpressOrderStatus;
  // Stands before the check of index, so a correction is offered whatever index is.
  if (isToday && status === onShelf) return text('修改', 'recompose');
  // Refusing doesn't depend on isToday: role 1, index 1 and status '12' give the button even when
  // isToday is ''. With index 0 the result is false, so there is no button.
  return (
    index === 1 &&
    (status === unconfirmed || status === awaitingCourier) &&
    text('拒收', 'rejection')
  );
}
