/*
 * Tells whether an order's status is shipped, received or done.
 */
import { orderStates } from '@/api/shopping/orders';

const sinceShipping: number[] = [orderStates.shipped, orderStates.received, orderStates.done];

export const wasShipped = (orderStatus: number) => sinceShipping.includes(orderStatus);
