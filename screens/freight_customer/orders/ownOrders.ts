import type { Reply } from '@/api';
import { deliveryRoles } from '@/api/delivery/delivery';
import { ErrandOrderStatus } from '@/api/delivery/errands';
import { FastSendOrderStatus } from '@/api/delivery/freightOrders';
import type { Counts, Paging } from '@/api/paging';
import type { RootParamList } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import type { ListedOrder } from '@/widgets/freight/cardRules';
import { readWhereabouts } from '@/widgets/freight/trip/whereabouts';

type Listing = Pick<RootParamList['FastSendOrderList_c'], 'source' | 'deliveryConsumerRole'>;

export type Orders = Counts & {
  deliveryOrderListList?: ListedOrder[];
  errandOrderBriefInfoDtoList?: ListedOrder[];
};

export const allStatuses = {
  f_c: Object.values(FastSendOrderStatus),
  e_c: Object.values(ErrandOrderStatus),
};

export async function loadOrders(
  { source, deliveryConsumerRole }: Listing,
  orderStatusList: readonly number[],
  { pageSize, pageNum }: Paging,
): Promise<Reply<Orders>> {
  const page = { pageSize, pageNum, orderStatusList };
  if (source === 'e_c') return HttpClient.get('order/detail/userErrandOrderBriefInfo', page);
  return HttpClient.get('order/detail/deliveryOrderList', {
    deliveryConsumerRole,
    ...(await readWhereabouts()),
    userRole: deliveryRoles.customer,
    ...page,
  });
}

export const ordersOf = (data: Orders) =>
  data.deliveryOrderListList ?? data.errandOrderBriefInfoDtoList;
