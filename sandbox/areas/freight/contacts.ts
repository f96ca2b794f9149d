/*
 * Opens the chat between a customer and the provider who holds the order, from either side. The
 * order number's prefix picks the errand or freight book, whose lookup ties the caller to the
 * order. The role goes with the provider's party in both directions, so both sides name the same
 * two parties.
 */
import { roles } from '@/api/common/roles';
import { heldErrand, ownErrand } from '@/sandbox/books/delivery/errands';
import { heldFreight, ownFreight } from '@/sandbox/books/delivery/freightOrders';
import { orderPrefix } from '@/sandbox/books/numbers';
import { contact, userParty } from '@/sandbox/books/social/chats';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';

export const isErrand = (orderNum: unknown) => String(orderNum).startsWith(orderPrefix.errand);

export const isDelivery = (orderNum: string) =>
  isErrand(orderNum) || orderNum.startsWith(orderPrefix.freight);

/** The customer's talk with whoever holds the order. */
export function contactProvider(town: Town, userId: string, orderNum: string) {
  const [providerId, role] = isErrand(orderNum)
    ? [ownErrand(town, userId, orderNum).riderId, roles.rider]
    : [ownFreight(town, userId, orderNum).carrier?.driverId, roles.driver];
  // An order exists before anyone takes it, so the provider may be missing here; the holder's side
  // needs no such check.
  if (!providerId) refuse(400, '订单还没有人接单');
  return contact(town, userParty(userId), userParty(providerId, role));
}

/** The same talk from the holder's side. */
export function contactCustomer(town: Town, userId: string, orderNum: string) {
  const [customerId, role] = isErrand(orderNum)
    ? [heldErrand(town, userId, orderNum).customerId, roles.rider]
    : [heldFreight(town, userId, orderNum).ownerId, roles.driver];
  return contact(town, userParty(userId, role), userParty(customerId));
}
