/*
 * Holds what differs between freight drivers and errand riders, and loads the order lists of both.
 * `sides` is indexed by the provider's source and supplies colours, status groups, endpoints and
 * routes. loadOrders takes the same source, adds position and paging, and picks one of four
 * endpoints. The replies name their lists differently, which orderPaging evens out for the list
 * screens.
 */
import type { Reply } from '@/api';
import { deliveryRoles, type Coordinates } from '@/api/delivery/delivery';
import { ErrandOrderStatus as errand, type RidersErrand } from '@/api/delivery/errands';
import { FastSendOrderStatus as freight, type FastSendOrder } from '@/api/delivery/freightOrders';
import type { Counts, Paging } from '@/api/paging';
import { HttpClient } from '@/core/net/HttpClient';
import { businesses } from '@/widgets/freight/orderModel';
import { readWhereabouts } from '@/widgets/freight/trip/whereabouts';
import type { ProviderSource } from './params';

/**
 * Both entries need the same keys, since callers read them through a variable source. Freight has
 * two statuses in each group where errands have one, hence the arrays.
 */
export const sides = {
  f_d: {
    color: businesses.f.color,
    statuses: {
      toFetch: [freight.taken, freight.loading],
      underWay: [freight.underWay, freight.arrived],
    },
    grab: 'grabFreight',
    summary: 'driver/driverSummaryInfo',
    toggle: 'driver/updateDriverWorkStatus',
    report: 'driver/reportingPosition',
    interval: 60_000,
    orderRoute: 'FastSendOrderMap_d',
  },
  e_d: {
    color: businesses.e.color,
    statuses: { toFetch: [errand.taken], underWay: [errand.underWay] },
    grab: 'grabErrand',
    summary: 'rider/riderSummaryInfo',
    toggle: 'rider/updateRiderWorkStatus',
    report: 'rider/reportingPosition',
    interval: 120_000,
    orderRoute: 'ErrandOrderDetails',
  },
} as const;

export type ProvidersOrder = FastSendOrder | RidersErrand;

/**
 * The list fields are optional because the name depends on the endpoint.
 */
type Orders = Counts & {
  newDeliveryOrderDtoList?: ProvidersOrder[];
  deliveryOrderListList?: ProvidersOrder[];
  errandOrderListDtoList?: ProvidersOrder[];
};

type Asked = {
  /** Without them: the new tasks. */
  statuses?: readonly number[];
  /** In place of the stored position. */
  fix?: Coordinates;
};

/** A page of the orders that a provider could take, or holds. */
export async function loadOrders(
  source: ProviderSource,
  { pageSize, pageNum }: Paging,
  { statuses: orderStatusList, fix }: Asked,
): Promise<Reply<Orders>> {
  // The device id is split off because the errand endpoint for held orders is called without it,
  // while the other three get it.
  const { deviceId, ...at } = await readWhereabouts(fix);
  const page = { pageSize, pageNum };
  // Only missing statuses ask for new tasks; an empty array is truthy and goes on to the held
  // orders.
  if (!orderStatusList) {
    const path =
      source === 'f_d' ? 'order/grab/newDeliveryOrderList' : 'order/grab/newErrandOrderList';
    return HttpClient.get(path, { deviceId, ...at, ...page });
  }
  return source === 'f_d'
    ? HttpClient.get('order/detail/deliveryOrderList', {
        deviceId,
        ...at,
        userRole: deliveryRoles.provider,
        ...page,
        orderStatusList,
      })
    : HttpClient.get('order/detail/riderErrandOrderBriefInfo', { ...at, ...page, orderStatusList });
}

/** What the hall's and the history's lists have in common. */
export const orderPaging = {
  endLineFrom: 4,
  // Takes the first list that is present. An empty list counts as present, and the result is
  // undefined if the reply has none.
  rows: (data: Orders) =>
    data.newDeliveryOrderDtoList ?? data.deliveryOrderListList ?? data.errandOrderListDtoList,
  // Order numbers identify the rows, so they must be unique within a list.
  keyOf: ({ orderNum }: ProvidersOrder) => orderNum,
} as const;
