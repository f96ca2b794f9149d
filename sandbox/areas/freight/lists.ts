import { roadKm } from '@/sandbox/books/delivery/pricing';
import type { Provider } from '@/sandbox/books/delivery/providers';
import type { Position } from '@/sandbox/books/places/places';

type Listed = { status: number; hiddenFrom: string[]; orderNum: string };

/** Those of an `orderStatusList` that this person hasn't deleted, newest first. */
export const inStatuses = <Order extends Listed>(
  orders: Order[],
  userId: string,
  statusList: string,
) => {
  const statuses = String(statusList).split(',').map(Number);
  return orders
    .filter(({ status, hiddenFrom }) => statuses.includes(status) && !hiddenFrom.includes(userId))
    .sort((a, b) => b.orderNum.localeCompare(a.orderNum));
};

/** Those that start within reach of a provider, nearest first. */
export function nearestFirst<Order extends { start: Position }>(
  orders: Order[],
  { position }: Provider,
  withinKm: number,
) {
  if (!position) return [];
  const away = ({ start }: Order) => roadKm(position, start);
  return orders.filter((order) => away(order) <= withinKm).sort((a, b) => away(a) - away(b));
}
