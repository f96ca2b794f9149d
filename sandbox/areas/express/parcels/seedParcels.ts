/*
 * Fills one station with parcels that wait, were collected or are being sent, spread over the
 * weeks before the town's present. A parcel's position in its list, the turn, picks its time and
 * person. Each event runs through asOf at its own moment, and a parcel's later events follow its
 * creation, since they need the parcel it returns.
 */
import { ExpressOrderStatus } from '@/api/station/parcels';
import { personOf } from '@/sandbox/books/people';
import { findStation } from '@/sandbox/books/places/stations';
import { ids, neighbourIds } from '@/sandbox/books/residents';
import { asOf, day, dayOf, hour, minute, momentOf } from '@/sandbox/books/time';
import { picture } from '@/sandbox/server/addresses';
import type { Town } from '@/sandbox/town';
import { cancelOrder, confirmOrder, handOut, refuseOrder, warnOfLongStay } from './parcels';
import { arrive, courierCollects, sendSomething } from './samples';

const { unconfirmed, awaitingCourier, handedOver, refused, cancelled } = ExpressOrderStatus;

const neighbours =
  '李国庆 周雅琴 吴晓东 徐丽萍 孙浩 朱敏 胡建华 郭婷婷 何志远 罗佳 梁文斌 谢春梅 董嘉怡'.split(' ');

/** Of the parcels that still wait. */
const daysOnShelf = [40, 35, 29, 26, 22, 19, 16, 13, 12, 10, 9, 8, 6, 6, 5, 4, 3, 2, 2, 1, 1, 0, 0, 0, 0]; // prettier-ignore
const daysSinceCollected = [38, 33, 30, 27, 24, 21, 18, 15, 11, 9, 7, 5, 3, 2, 0, 0];

/** From the oldest to the newest. */
const sendOrders = [
  ...[handedOver, handedOver, cancelled, handedOver, handedOver, refused, handedOver, handedOver],
  ...[cancelled, handedOver, handedOver, handedOver, refused, handedOver, cancelled, handedOver],
  ...[awaitingCourier, awaitingCourier, unconfirmed, awaitingCourier, unconfirmed, unconfirmed],
];

export function seedParcels(town: Town) {
  const station = findStation(town, '7006');
  const now = town.now();
  const today = momentOf(dayOf(now));
  // A past day gives a time between 09:00 and 17:00, scattered by turn: turn 17 gives 2329 % 480 =
  // 409 minutes, so about 15:49. Today's times count back from now by a share of at most five
  // hours, so they stay after midnight. The share is positive only up to turn 27; a longer list
  // would reach into the future.
  const momentAt = (daysAgo: number, turn: number) =>
    daysAgo > 0
      ? today - daysAgo * day + 9 * hour + ((turn * 137) % 480) * minute + turn * 1700
      : Math.round(now - Math.min(now - today, 5 * hour) * (0.95 - turn * 0.0343));
  const contact = (userId: string, name?: string) => {
    const { userNickName, phone } = personOf(town, userId);
    return { userId, contactUser: name ?? userNickName, contactPhone: phone };
  };
  // Name and id share one index, so neighbourIds needs at least as many entries as there are
  // names.
  const neighbour = (turn: number) =>
    contact(neighbourIds[turn % neighbours.length]!, neighbours[turn % neighbours.length]);

  for (const [turn, daysAgo] of daysOnShelf.entries()) {
    const owners: Record<number, string> = { 17: ids.customer, 20: ids.customer, 22: ids.secondCustomer, 24: ids.customer }; // prettier-ignore
    const addressee = owners[turn] ? contact(owners[turn]) : neighbour(turn);
    const at = momentAt(daysAgo, turn);
    const parcel = asOf(town, at, () => arrive(town, station, addressee));
    // The parcel of three days ago came at about 13:32, so its warning exists only once the clock
    // is past that time.
    if (at + 3 * day < now) asOf(town, at + 3 * day, () => warnOfLongStay(town, parcel));
  }
  for (const [turn, daysAgo] of daysSinceCollected.entries()) {
    const at = momentAt(daysAgo, turn + 1);
    const addressee = turn % 3 === 2 ? neighbour(turn + 5) : contact(ids.customer);
    const parcel = asOf(town, at, () => arrive(town, station, addressee));
    // The midpoint between arrival and now is the cap, so that a parcel which came today isn't
    // collected in the future.
    const collected = Math.min(at + (140 + turn * 7) * minute, Math.round((at + now) / 2));
    asOf(town, collected, () => handOut(town, [parcel]));
  }

  for (const [turn, status] of sendOrders.entries()) {
    const left = sendOrders.length - 1 - turn;
    // The six newest are zero to two days old, two for each day; the older ones lie two days
    // apart, from 4 back to 34.
    const at = momentAt(left < 6 ? Math.floor(left / 2) : left * 2 - 8, turn);
    const sender = turn % 3 === 1 ? neighbour(turn) : contact(ids.customer);
    const photos = [picture('goods-clip-paper-1.webp')];
    const goods = left === 0 ? { remark: '请帮忙套个防水袋，谢谢', photos, itemTypeId: '1' } : {};
    const parcel = asOf(town, at, () => sendSomething(town, station, sender, goods));
    // Shortly after midnight the newest orders are less than 23 minutes old, hence the cap at now.
    asOf(town, Math.min(now, at + 23 * minute), () => {
      if (status === refused) refuseOrder(town, parcel);
      else if (status === cancelled) cancelOrder(town, parcel);
      else if (status !== unconfirmed) confirmOrder(town, parcel);
    });
    if (status === handedOver) asOf(town, at + 131 * minute, () => courierCollects(town, parcel));
  }
}
