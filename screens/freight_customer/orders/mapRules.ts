import type { Coordinates } from '@/api/delivery/delivery';
import type { ErrandOnMap } from '@/api/delivery/deliveryTracking';
import { ErrandOrderStatus as errand } from '@/api/delivery/errands';
import { FastSendOrderStatus as freight, type FreightOnMap } from '@/api/delivery/freightOrders';
import type { PictureName } from '@/core/look/pictures';
import type { Wording } from '@/widgets/freight/orderModel';

export type Pin = { picture: PictureName; position: Coordinates; label?: string };

type Candidate = [shown: boolean, picture: PictureName, position?: Coordinates, label?: string];

const pinsOf = (...candidates: Candidate[]): Pin[] =>
  candidates.flatMap(([shown, picture, position, label]) =>
    shown && position ? [{ picture, position, label }] : [],
  );

const ends: PictureName[] = ['icon_zhong', 'icon_shou'];

/** The map’s middle: the start while it is shown, then whoever carries the goods, else the end. */
export const centerOf = (pins: Pin[]) =>
  (pins.find(({ picture }) => !ends.includes(picture)) ?? pins[0])!.position;

export const awaitsDriver = (status?: number) =>
  status === freight.open || status === freight.openToOffers;

const driverLabels: Wording = { 7: '已到达起点', 8: '运输中', 9: '到达目的地' };

type Ends = Record<'startAddress' | 'endAddress', Coordinates>;

export function freightPins(order: Ends & Pick<FreightOnMap, 'orderStatus' | 'driverAddress'>) {
  const status = order.orderStatus;
  const startLabel = status === freight.taken ? '司机已接单' : undefined;
  return pinsOf(
    [
      status <= freight.taken || status > freight.arrived,
      'icon_start',
      order.startAddress,
      startLabel,
    ],
    [status > freight.taken || status === freight.unpaid, 'icon_zhong', order.endAddress],
    [status >= freight.taken, 'icon_si', order.driverAddress, driverLabels[status]],
  );
}

export const hasOffers = ({ orderStatus, bargainingUserNum }: FreightOnMap) =>
  (orderStatus === freight.bargaining || orderStatus === freight.driverAgreed) &&
  bargainingUserNum > 0;

/** What a paid or bargained order waits for. */
export function waitingText(order: FreightOnMap) {
  if (order.orderStatus > freight.bargaining) return '';
  return hasOffers(order) ? `目前有${order.bargainingUserNum}司机提出议价` : '正在为您匹配司机';
}

type ErrandPlaces = Record<'startOrderAddressDetail' | 'endOrderAddressDetail', Coordinates> &
  Pick<
    ErrandOnMap,
    'orderStatus' | 'errandOrderDriverAddressDto' | 'totalDistanceDisplay' | 'totalMinutes'
  >;

export function errandPins(order: ErrandPlaces) {
  const status = order.orderStatus;
  const distance = status === errand.open ? `订单距离${order.totalDistanceDisplay}` : undefined;
  const minutes = status === errand.underWay ? `预计${order.totalMinutes}分钟送达` : undefined;
  return pinsOf(
    [status !== errand.underWay, 'icon_fa', order.startOrderAddressDetail, distance],
    [status === errand.unpaid || status > errand.taken, 'icon_shou', order.endOrderAddressDetail],
    [status >= errand.taken, 'icon_che', order.errandOrderDriverAddressDto, minutes],
  );
}
