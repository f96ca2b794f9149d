/*
 * Decides which buttons and which status text a viewing or booking card gets. These are pure
 * functions of a few fields, so they can be tested without a screen. They return action names
 * only; the screen that shows the card carries them out.
 */
import {
  houseStatus,
  reserveStatus,
  type LeaserBooking,
  type LeaserViewing,
} from '@/api/renting/houses';
import { minutesLeft } from '../house/houseFacts';

/**
 * green marks the button that the card draws filled.
 */
export type CardButton<Action> = { label: string; action: Action; green?: boolean };

export type ViewingAction = 'cancel' | 'move' | 'delete' | 'judge' | 'again' | 'call';
export type BookingAction = 'cancel' | 'call' | 'pay';

const { waiting, accepted, viewed, refused } = reserveStatus;

export function viewingButtons(
  viewing: Pick<LeaserViewing, 'reserveStatus' | 'isReserveComment'>,
): CardButton<ViewingAction>[] {
  const remove = { label: '删除记录', action: 'delete' } as const;
  const call = { label: '电话联系', action: 'call', green: true } as const;
  switch (viewing.reserveStatus) {
    case waiting:
    case accepted:
      return [{ label: '取消预约', action: 'cancel' }, { label: '更改时间', action: 'move' }, call];
    case viewed:
      // A verdict can be given once: after that only removal is left.
      return viewing.isReserveComment === 0
        ? [remove, { label: '评价房源', action: 'judge', green: true }]
        : [remove];
    case refused:
      return [remove, { label: '再次预约', action: 'again' }, call];
    // A status not named above still offers the call, and viewingStatus gives it no text.
    default:
      return [call];
  }
}

export type CardStatus = { text: string; red?: boolean };

export function viewingStatus(
  viewing: Pick<LeaserViewing, 'reserveStatus' | 'reserveTime'>,
): CardStatus | undefined {
  const minutes = minutesLeft(viewing.reserveTime);
  switch (viewing.reserveStatus) {
    case waiting:
      return { text: '等待确认', red: true };
    case accepted:
      // With 45 minutes left this reads 45分钟后约见; without a count there is no status.
      return minutes === undefined ? undefined : { text: `${minutes}分钟后约见` };
    case viewed:
      return { text: '已约见' };
    case refused:
      return { text: '拒绝您的请求', red: true };
  }
}

export function bookingButtons(
  booking: Pick<LeaserBooking, 'houseStatus' | 'isPay'>,
): CardButton<BookingAction>[] {
  // Always the last button: call once isPay is 1, pay until then.
  const last: CardButton<BookingAction> =
    booking.isPay === 1
      ? { label: '联系房东', action: 'call', green: true }
      : { label: '去支付', action: 'pay', green: true };
  // Once the house is occupied the booking can no longer be cancelled here.
  return booking.houseStatus === houseStatus.occupied
    ? [last]
    : [{ label: '取消预定', action: 'cancel' }, last];
}
