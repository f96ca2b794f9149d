import { open } from '@/core/navigation';
import type { PushExtras } from '@/platform/push';

const nothing = () => {};

/** Opens the order that a notification is about; the number's first two digits name its business. */
export function openPushed({ orderNum, eventType }: PushExtras) {
  if (!orderNum) return;
  if (orderNum.startsWith('03') && eventType === 'DELIVERY_USER_ORDER_CANCELED') {
    open('FastSendOrderMap_c', { orderNum, orderStatus: 0, refresh: nothing });
  }
  if (orderNum.startsWith('06')) open('ErrandOrderDetails', { orderNum, refresh: nothing });
}
