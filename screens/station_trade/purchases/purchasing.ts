import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { isGone } from '@/widgets/kit/lists/isListed';
import type { Buying } from '@/widgets/order/useBuyerActions';
import { addOnce } from '@/widgets/product/addOnce';

const paths = {
  receive: 'order/status/serviceStationPurchaseOrderConfirm',
  cancel: 'order/status/serviceStationCancelPurchaseOrder',
  delete: 'order/status/serviceStationDelOrder',
  remind: 'order/status/serviceStationRemindSuplier',
} as const;

const isDeleted = (orderNum: string) =>
  isGone(
    {
      load: (page) =>
        HttpClient.get('order/detail/seriveStationPurchaseOrder', { orderStatus: '', ...page }),
      rows: (data) => data.seriveStationPurchaseOrderSnapshotDtoList,
    },
    (order) => order.subOrderNumber === orderNum,
  );

/** The details of a deleted order can't be read again, so a lost reply is looked up in the list. */
const remove = (orderNum: string) =>
  makeSure({
    key: `purchase ${orderNum}`,
    send: (how) => HttpClient.post(paths.delete, { orderNum }, how),
    isDone: () => isDeleted(orderNum),
  });

export const asStation: Buying = {
  send: (request, orderNum) =>
    request === 'delete' ? remove(orderNum) : HttpClient.post(paths[request], { orderNum }),
  statusOf: async (orderNum) =>
    (await HttpClient.get('order/detail/seriveStationPurchaseOrderDetail', { orderNum })).data
      ?.orderStatus,
  buyAgain({ orderNum, serviceStationOrderProductDtoList: bought }) {
    const productIds = bought?.map(({ productId }) => productId);
    return addOnce('purchaseList', productIds, `order ${orderNum}`, (how) =>
      HttpClient.post('order/detail/serviceStationPurchaseOrderBuyAgain', { orderNum }, how),
    );
  },
  receipt: '收货',
  showCart: (nav) => nav.push('ShoppingCartPage'),
  checkstand: { source2: 'serviceStation' },
  evaluation: { source: 'purchase' },
};

export const shelve = (subOrderNum: string) =>
  HttpClient.post('order/manage/serviceStationProductsOnShelve', { subOrderNum });
