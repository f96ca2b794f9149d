/*
 * Decides, from the fields of an order message alone, which screen its notice opens and which
 * number describes it. Early checks settle business '07' and deleted orders; then the business
 * type picks the screen, and the reader's role or the service number chooses between variants.
 * Nothing is opened here: OrderMsgPage takes the target and acts on it.
 */
import { roles } from '@/api/common/roles';
import { deliveryRoles } from '@/api/delivery/delivery';
import type { OrderMessage } from '@/api/personal/messages';
import { ExpressOrderStatus, parcelRoles } from '@/api/station/parcels';
import type { RootParamList, RouteName } from '@/core/navigation';

/**
 * Mapping over the route names and indexing by them gives a union in which each route is tied to
 * its own params.
 */
export type Target = {
  [Name in RouteName]: {
    route: Name;
    params: RootParamList[Name];
    /** A driver's or a rider's screen, which needs the phone's position first. */
    located?: true;
  };
}[RouteName];

/**
 * Indexed by orderStatus, so the order counts: status 1 is '待发货', and a status past 4, such as 6,
 * falls back to '交易关闭'.
 */
const saleTitles = ['待付款', '待发货', '待收货', '已收货', '交易成功'];

/** The screen behind an order's notice; none for orders without a page. */
export function orderTarget(message: OrderMessage): Target | 'deleted' | undefined {
  const { orderType, orderNum, orderStatus, serviceNumber, audienceRole } = message;
  // Must come before the deletion check, or a deleted '07' order would give 'deleted' and not
  // undefined.
  if (orderType === '07') return undefined;
  if (message.userDelete !== 0) return 'deleted';
  // Stays falsy when there is no service number, which is what the cases below test. '2077' gives
  // afterSaleType '2'.
  const afterSale = serviceNumber && {
    applyNumber: serviceNumber,
    afterSaleType: serviceNumber.charAt(0),
  };
  const isCustomer = audienceRole === roles.customer;
  switch (orderType) {
    case '00':
      return afterSale
        ? { route: 'PurchaseAfterSaleOrderDetails', params: afterSale }
        : { route: 'PurchaseOrderDetailsPage', params: { orderNum, orderStatus } };
    case '01':
    case '02':
      // Tested ahead of afterSale, so a station gets the sale page even when a service number is
      // present.
      if (audienceRole === roles.station) {
        const title = saleTitles[orderStatus] ?? '交易关闭';
        return { route: 'SaleOrderDetailsPage', params: { title, orderStatus, orderNum } };
      }
      return afterSale
        ? { route: 'AfterSaleOrderDetails', params: afterSale }
        : { route: 'OrderDetailsPage', params: { orderNum } };
    case '03':
      return isCustomer
        ? { route: 'FastSendOrderDetails', params: { orderNum, userRole: deliveryRoles.customer } }
        : {
            route: 'FastSendOrderDetails',
            params: { orderNum, userRole: deliveryRoles.provider },
            located: true,
          };
    case '06':
      return isCustomer
        ? { route: 'ErrandOrderDetails_c', params: { orderNum, userRole: deliveryRoles.customer } }
        : {
            route: 'ErrandOrderDetails',
            params: { orderNum, userRole: deliveryRoles.provider },
            located: true,
          };
    case '04':
    case '05': {
      const isToday = orderType === '05';
      const parcel = { title: '快递详情', orderNum, index: isToday ? 0 : 1 } as const;
      if (isCustomer)
        return { route: 'ExpressDetails2', params: { ...parcel, userRole: parcelRoles.customer } };
      // Only '04' orders use this title; '05' keeps '快递详情' whatever the status.
      const sending = orderStatus === ExpressOrderStatus.unconfirmed ? '代发详情' : '揽件详情';
      const title = isToday ? parcel.title : sending;
      return {
        route: 'ExpressDetails2',
        params: { ...parcel, title, userRole: parcelRoles.station, isToday, orderStatus },
      };
    }
    default:
      return undefined;
  }
}

export function numberLine({ expressNumber, serviceNumber, orderNum }: OrderMessage) {
  if (expressNumber) return `快递单号：${expressNumber}`;
  return serviceNumber ? `服务单号：${serviceNumber}` : `订单编号：${orderNum}`;
}
