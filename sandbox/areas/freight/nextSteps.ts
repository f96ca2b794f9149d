import {
  deliverErrand,
  errandStatus,
  grabErrand,
  pickUpErrand,
  rateErrand,
  type Errand,
} from '@/sandbox/books/delivery/errands';
import {
  confirmReceipt,
  freightStatus,
  grabFreight,
  handInReceipts,
  stepFreight,
  type FreightOrder,
} from '@/sandbox/books/delivery/freightOrders';
import { pay, payMethods } from '@/sandbox/books/payables';
import { ids } from '@/sandbox/books/residents';
import { picture } from '@/sandbox/server/addresses';
import type { Town } from '@/sandbox/town';

export const sampleReceipt = picture('paper-receipt.webp');

/** Whoever's turn it is takes the usual next step: for seeds and testers. */
export function advanceFreight(town: Town, order: FreightOrder, driverId = ids.driver, stars = 10) {
  const { status, ownerId, orderNum } = order;
  const is = freightStatus;
  if (status === is.open) grabFreight(town, order, driverId);
  else if (status < is.taken) pay(town, ownerId, orderNum, payMethods.weChat);
  else if (status === is.taken || status === is.loading || status === is.underWay) {
    stepFreight(town, order, status);
  } else if (status === is.arrived) handInReceipts(town, order, [sampleReceipt]);
  else confirmReceipt(town, order, stars, '');
}

export function advanceErrand(town: Town, errand: Errand, riderId = ids.rider, stars = 10) {
  const { status, customerId, orderNum } = errand;
  const is = errandStatus;
  if (status === is.unpaid) pay(town, customerId, orderNum, payMethods.weChat);
  else if (status === is.open) grabErrand(town, errand, riderId);
  else if (status === is.taken) pickUpErrand(town, errand);
  else if (status === is.underWay) deliverErrand(town, errand);
  else rateErrand(town, errand, stars, '');
}
