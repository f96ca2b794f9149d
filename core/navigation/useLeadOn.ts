import { useRoute } from '@react-navigation/native';

import { showSystemToast } from '@/core/systemToast';
import { closeScreen } from '.';
import { useNav } from './useNav';

/**
 * For a form whose success shows in the screen that `next` opens. Somebody who has gone elsewhere is
 * `told` instead, the form closes, so that it isn't sent again, and its opener gets its `refresh`.
 */
export function useLeadOn(told?: string) {
  const { isInFront } = useNav();
  const { key } = useRoute();
  return <Result>(next: () => Result, refresh?: () => void) => {
    if (isInFront()) return next();
    if (told) showSystemToast(told);
    closeScreen(key);
    refresh?.();
    return undefined;
  };
}
