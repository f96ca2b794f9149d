/*
 * Fills the town with orders whose after-sales have reached different stages, for one customer,
 * some neighbours and a buying station. Each row becomes one order, and each story in it claims
 * pieces from the order line at the same position. The stories are played through the books' own
 * functions for applying, deciding and finishing, with the clock set back by asOf, so records and
 * notices carry past times. The order must exist before its stories run, and old notices are
 * marked read last.
 */
import { afterSaleKinds, type AfterSaleKind } from '@/api/shopping/afterSale';
import { orderStates } from '@/api/shopping/orders';
import { findProduct } from '@/sandbox/books/goods/goods';
import {
  agreeToAfterSale,
  applyForAfterSale,
  ceilingOf,
  finishAfterSale,
  refuseAfterSale,
  type AfterSale,
} from '@/sandbox/books/orders/afterSales';
import { findStation, type Station } from '@/sandbox/books/places/stations';
import { ids, neighbourIds } from '@/sandbox/books/residents';
import { markRead } from '@/sandbox/books/social/notices';
import { asOf, day, hour } from '@/sandbox/books/time';
import type { Town } from '@/sandbox/town';
import { seedOrder } from '../seedOrders';
import { refusalReasons } from './sales';

/**
 * The word return is reserved and cannot name a variable, hence sendBack. The state of the same
 * spelling in the rows below is a separate thing.
 */
const { exchange, refund, return: sendBack } = afterSaleKinds;

/** Each on a line of its own, for this many pieces. */
type Story = [kind: AfterSaleKind, state: AfterSale['state'], reason: string, pieces?: number];
/**
 * Days may be fractional: 0.9 puts an order less than a day back.
 */
type Row = [sellerId: string, daysAgo: number, ...stories: Story[]];

// prettier-ignore
const ofCustomer: Row[] = [
  ['5006', 34, [refund, 'settled', '少件或漏发，箱子里没找到'], [exchange, 'refused', '规格选错了']],
  ['5011', 27, [sendBack, 'settled', '与描述不符'], [refund, 'refused', '未收到商品']],
  ['7006', 17, [exchange, 'settled', '商家发错货'], [sendBack, 'refused', '不想要了']],
  ['5013', 9, [sendBack, 'sendBack', '运输中破损，外箱都压扁了'], [exchange, 'sendBack', '商品有瑕疵'], [exchange, 'waiting', '规格选错了，想换一种']],
  ['7006', 3.2, [refund, 'waiting', '少件或漏发'], [sendBack, 'waiting', '商品质量问题，打开就发现了']],
];

// prettier-ignore
const ofNeighbours: Row[] = [
  ['7006', 22, [refund, 'settled', '已与商家协商一致'], [exchange, 'refused', '商品有瑕疵']],
  ['7006', 14, [sendBack, 'settled', '运输中破损'], [refund, 'refused', '未收到商品']],
  ['7006', 2.5, [refund, 'settled', '少件或漏发，小票上有，袋子里没有']],
  ['7006', 1.5, [exchange, 'waiting', '商家发错货，不是我选的那种']],
  ['7006', 0.9, [sendBack, 'waiting', '不想要了，家里人已经买过']],
];

// prettier-ignore
const ofPurchases: Row[] = [
  ['8005', 33, [refund, 'settled', '少件或漏发，清点少了两件', 2], [sendBack, 'refused', '不想要了', 5], [exchange, 'settled', '商家发错货', 4]],
  ['8009', 21, [exchange, 'settled', '运输中破损，整箱受潮', 10]],
  ['8006', 13, [sendBack, 'settled', '商品质量问题', 3], [refund, 'refused', '未收到商品', 2], [exchange, 'refused', '规格选错了', 6]],
  ['8013', 8, [sendBack, 'sendBack', '与描述不符', 10], [exchange, 'sendBack', '商品有瑕疵', 10]],
  ['8014', 4, [refund, 'waiting', '少件或漏发', 1], [sendBack, 'waiting', '运输中破损', 2], [exchange, 'waiting', '商家发错货', 3]],
];

/**
 * The buyer's type decides the sort of order: a string is a person's id, a Station object makes it
 * a purchase. Purchase lines hold 10 pieces and others 3, so a story may not claim more than that.
 */
function seedRow(town: Town, buyer: string | Station, [sellerId, daysAgo, ...stories]: Row) {
  const isPurchase = typeof buyer !== 'string';
  const order = seedOrder(town, {
    buyer,
    sellerId,
    daysAgo,
    status: orderStates.received,
    counts: stories.map(() => (isPurchase ? 10 : 3)),
    gift: isPurchase && stories.length > 2,
  });
  const noticesBefore = town.notices.length;
  stories.forEach(([kind, state, reason, count = 1], index) => {
    const line = order.lines[index]!;
    // Stories of one order are spaced three hours apart: the third (index 2) applies 2 + 3 × 2 = 8
    // hours after receipt and is decided at 12.3 hours. The cap at the present keeps recent orders
    // from getting events in the future.
    const after = <Result>(time: number, run: () => Result) =>
      asOf(town, Math.min(order.receivedAt! + (2 + 3 * index) * hour + time, town.now()), run);
    const pieces = [{ line, count }];
    const afterSale = after(0, () =>
      applyForAfterSale(town, order, {
        kind,
        pieces,
        cents: ceilingOf(town, order, pieces),
        reason,
        phone: order.address.contactPhone,
        pictures: findProduct(town, line.productId).pictures.slice(0, 3),
      }),
    );
    if (state === 'waiting') return;
    // The kind's number picks a position in the small array, and that picks the note: kind 0 leads
    // to 3, the fourth reason.
    const objection = refusalReasons[[3, 1, 0][kind]!]!;
    after(4.3 * hour, () =>
      state === 'refused'
        ? refuseAfterSale(town, afterSale, objection)
        : agreeToAfterSale(town, afterSale),
    );
    // The decision may already have brought the after-sale to the story's state, and then nothing
    // is left to finish. The test relies on the deciding functions changing this same object.
    if (afterSale.state !== state) after(3.1 * day, () => finishAfterSale(town, afterSale));
  });
  // Only notices added by this row are looked at, and those older than a day are marked read.
  // Notices to everyone have no single subjectId to mark them for.
  for (const notice of town.notices.slice(noticesBefore)) {
    if (notice.to !== 'everyone' && notice.at < town.now() - day) {
      markRead([notice], notice.to.subjectId);
    }
  }
}

export function seedAfterSales(town: Town) {
  for (const row of ofCustomer) seedRow(town, ids.customer, row);
  // Neighbours are taken from position 25 onwards, one a row, so the five rows use positions 25 to
  // 29.
  ofNeighbours.forEach((row, index) => seedRow(town, neighbourIds[25 + index]!, row));
  for (const row of ofPurchases) seedRow(town, findStation(town, '7006'), row);
}
