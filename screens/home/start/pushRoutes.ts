// eslint-disable-next-line no-restricted-imports -- a tapped notification opens over any screen
import { isSigningIn, open } from '@/core/navigation';
import type { PushExtras } from '@/platform/push';

/** Opens the order that a notification is about; the number's first two digits name its business. */
export function openPushed({ orderNum, eventType }: PushExtras) {
  // Nobody could read it, and it would cover the sign-in.
  if (!orderNum || isSigningIn()) return;
  if (orderNum.startsWith('03') && eventType === 'DELIVERY_USER_ORDER_CANCELED') {
    open('FastSendOrderMap_c', { orderNum, orderStatus: 0 });
  }
  if (orderNum.startsWith('06')) open('ErrandOrderDetails', { orderNum });
}
