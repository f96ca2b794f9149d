/*
 * Holds what the leaser's lists share: the button for an empty list and the phone call.
 */
import type { Nav } from '@/core/navigation/useNav';
import { callPhone } from '@/platform/callPhone';

/** The button of an empty list. */
export const goBrowsing = (nav: Nav) => ({
  btnText: '去逛逛',
  onClickBtn: () => nav.open('RentingHomePage'),
});

/**
 * Does nothing when the number is missing or empty.
 */
export function dial(number: string | undefined) {
  if (number) void callPhone(number);
}
