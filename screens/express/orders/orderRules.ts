/*
 * Works out what an order's card says and offers from its status, the list it stands in and the
 * user's role. Nothing is kept between calls. A raw status goes through `statusOf` first, since
 * the rules compare strictly with numbers.
 */
import { ExpressOrderStatus, parcelRoles, type ExpressOrderRow } from '@/api/station/parcels';

const { onShelf, pickedUp, unconfirmed, awaitingCourier, handedOver, refused, cancelled } =
  ExpressOrderStatus;

/**
 * The status may come as text: '12' becomes 12, which the strict comparisons and the button rules
 * need.
 */
export const statusOf = ({ orderStatus }: { orderStatus: number | string }) => Number(orderStatus);

/** A send order that can still be refused or cancelled. */
const isUnderWay = (status: number) => status === unconfirmed || status === awaitingCourier;

/** `other` stands for every code that the table lacks. */
type Texts = { [status: number]: string; other: string };

const ofSendOrders = {
  [unconfirmed]: '待服务站确认',
  [awaitingCourier]: '待揽件',
  [handedOver]: '已揽件',
  [refused]: '已拒收',
  other: '用户已取消',
};

/**
 * Later keys win, so each place spreads the common texts first and then replaces its own. Where
 * `other` is emptied, `cancelled` needs an entry of its own, or a cancelled order would show
 * nothing.
 */
const texts = {
  keptAtStation: { [onShelf]: '未取件', other: '已取件' },
  keptForCustomer: { [onShelf]: '服务站已签收', other: '收件人已签收' },
  sentDetails: ofSendOrders,
  sentStationCard: { ...ofSendOrders, [unconfirmed]: '待确认' },
  sentStationLine: {
    ...ofSendOrders,
    [unconfirmed]: '待确认代发',
    [refused]: '服务站已拒收',
    [cancelled]: '用户已取消',
    other: '',
  },
  customerCard: {
    ...ofSendOrders,
    [onShelf]: '服务站已签收',
    [pickedUp]: '等待代发',
    [refused]: '服务站已拒收',
    [cancelled]: '已取消',
    other: '',
  },
} satisfies Record<string, Texts>;

export function statusText(place: keyof typeof texts, status: number) {
  const table: Texts = texts[place];
  return table[status] ?? table.other;
}

/** The latest step of a send order, and its time. */
export function lastStep(order: Pick<ExpressOrderRow, 'orderStatus' | 'orderTime' | 'pieceTime'>) {
  const status = statusOf(order);
  if (isUnderWay(status)) return ['下单时间', order.orderTime] as const;
  // Whatever is neither handed over nor refused counts as cancelled here, unknown codes included,
  // in line with `other` of the send orders.
  const step = status === handedOver ? '揽件' : status === refused ? '拒收' : '取消';
  return [`${step}时间`, order.pieceTime] as const;
}

/** "receive": a station's shelf. "search": what a customer found by waybill number. */
export type CardSource = 'send' | 'receive' | 'search';

export function cardTime(row: ExpressOrderRow, source: CardSource) {
  if (source === 'send') return lastStep(row);
  if (source === 'receive') return ['存放时间', row.storeTime] as const;
  return statusOf(row) === onShelf
    ? (['存放时间', row.storageTime] as const)
    : (['取件时间', row.pickingTime] as const);
}

export type CardButton = '取件' | '拒收' | '确认' | '揽件' | '查看' | '取消';

export function cardButtons(status: number, source: CardSource, userRole: number): CardButton[] {
  // Relies on the order of the codes: refused and everything above it, such as 14 and 15, offers
  // nothing.
  if (status >= refused) return [];
  if (userRole === parcelRoles.customer) {
    // The list is asked first: a customer who found an order at 11 by search may only view it,
    // while 12 among the sent ones can be cancelled.
    return source === 'search' || status === onShelf || status === handedOver ? ['查看'] : ['取消'];
  }
  if (source === 'receive') return status === pickedUp ? [] : ['取件'];
  return status === handedOver ? [] : ['拒收', status === unconfirmed ? '确认' : '揽件'];
}
