// eslint-disable-next-line no-restricted-imports -- a tapped notification opens over any screen
import { isSigningIn, livingParams, open } from '@/core/navigation';
import type { PushExtras } from '@/platform/push';

const nothing = () => {};

/** An order that is open already still reloads the list beneath it when it is left. */
const refreshOf = (route: 'FastSendOrderMap_c' | 'ErrandOrderDetails', orderNum: string) =>
  livingParams(route, { orderNum })?.refresh ?? nothing;

/** Opens the order that a notification is about; the number's first two digits name its business. */
export function openPushed({ orderNum, eventType }: PushExtras) {
  // Nobody could read it, and it would cover the sign-in.
  if (!orderNum || isSigningIn()) return;
  if (orderNum.startsWith('03') && eventType === 'DELIVERY_USER_ORDER_CANCELED') {
    const refresh = refreshOf('FastSendOrderMap_c', orderNum);
    open('FastSendOrderMap_c', { orderNum, orderStatus: 0, refresh });
  }
  if (orderNum.startsWith('06')) {
    open('ErrandOrderDetails', { orderNum, refresh: refreshOf('ErrandOrderDetails', orderNum) });
  }
}
