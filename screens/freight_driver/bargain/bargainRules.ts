/*
 * Works out, without touching the page, what a side may do next and whether its own offer has
 * reached the server. Both functions rely on the newest offer being first in the list.
 */
import { deliveryRoles, type UserRole } from '@/api/delivery/delivery';
import type { Bargain } from '@/api/delivery/freightOrders';
import { toCents } from '@/core/format/money';

/** What the page offers; `bargain` is absent while it loads. */
export function bargainView(bargain: Bargain | undefined, userRole: UserRole, updating: boolean) {
  const [latest] = bargain?.deliveryOrderBargainingRecordDtoList ?? [];
  // Until the data is there, the owner is assumed to be mid-bargain and the driver to be starting,
  // which settles the title and form of the first render.
  const begun = bargain ? !!latest : userRole === deliveryRoles.customer;
  if (!begun) return { title: '发起议价', form: true };
  if (updating) return { title: '更新议价', form: true };
  // The owner's turn comes when the latest offer is not their own; a driver waits as long as there
  // is no record to accept.
  const waiting =
    userRole === deliveryRoles.customer
      ? Number(latest?.submitUserType) !== 0 && '待我确认中…'
      : !bargain?.recordId && '等待货主确认中…';
  return { title: '议价确认', form: false, waiting, acceptable: bargain?.recordId };
}

type Offer = { bargainPrice: number; bargainNote: string };

/** Whether the talk ends with that offer of the reader's. */
export function isLatestOffer(bargain: Bargain, userRole: UserRole, offer: Offer) {
  // Compares in cents, so that '12.50' from the server equals the 12.5 that was sent. A missing
  // note equals an empty one.
  const [latest] = bargain.deliveryOrderBargainingRecordDtoList ?? [];
  return (
    !!latest &&
    Number(latest.submitUserType) === userRole &&
    toCents(latest.bargainPriceDisplay) === toCents(offer.bargainPrice) &&
    (latest.bargainNote ?? '') === offer.bargainNote
  );
}
