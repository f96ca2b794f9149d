import { useRoute } from '@react-navigation/native';

import { showSystemToast } from '@/core/systemToast';
import { closeScreen } from '.';
import { useNav } from './useNav';

/**
 * For a form whose success shows in the screen that `next` opens. Somebody who has gone elsewhere is
 * `told` instead, and the form closes, so that it isn't sent again.
 */
export function useLeadOn(told?: string) {
  const { isInFront } = useNav();
  const { key } = useRoute();
  return (next: () => unknown) => {
    if (isInFront()) {
      next();
      return;
    }
    if (told) showSystemToast(told);
    closeScreen(key);
  };
}
