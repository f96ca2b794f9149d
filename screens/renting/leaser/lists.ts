import { open } from '@/core/navigation';
import { callPhone } from '@/platform/callPhone';

/** The button of an empty list. */
export const goBrowsing = { btnText: '去逛逛', onClickBtn: () => open('RentingHomePage') };

export function dial(number: string | undefined) {
  if (number) void callPhone(number);
}
