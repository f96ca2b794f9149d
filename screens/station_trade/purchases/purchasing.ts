import { HttpClient } from '@/core/net/HttpClient';
import type { Buying } from '@/widgets/order/useBuyerActions';

const paths = {
  receive: 'order/status/serviceStationPurchaseOrderConfirm',
  cancel: 'order/status/serviceStationCancelPurchaseOrder',
  delete: 'order/status/serviceStationDelOrder',
  remind: 'order/status/serviceStationRemindSuplier',
  buyAgain: 'order/detail/serviceStationPurchaseOrderBuyAgain',
} as const;

export const asStation: Buying = {
  send: (request, orderNum) => HttpClient.post(paths[request], { orderNum }),
  receipt: '收货',
  pay: (nav, orderNum, refresh) =>
    nav.push('CheckstandPage', {
      orderNum,
      source: 'orderList',
      source2: 'serviceStation',
      refresh,
    }),
  showCart: (nav) => nav.push('ShoppingCartPage'),
  evaluation: { source: 'purchase' },
};

export const shelve = (subOrderNum: string) =>
  HttpClient.post('order/manage/serviceStationProductsOnShelve', { subOrderNum });
