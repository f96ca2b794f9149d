import { useEffect } from 'react';

import { now } from '@/core/clock';
import { useNewest } from '@/core/hooks/useNewest';
import { showSystemToast } from '@/core/systemToast';
import { onBackButton } from '@/platform/backButton';
import { leaveApp } from '@/platform/leaveApp';
import { useOnTop } from './useOnTop';

let lastWarning: number | undefined;

/** While the screen is in front, the back button leaves the app at its second press. */
export function useSecondBackLeaves() {
  const inFront = useOnTop();
  const pressBack = useNewest(() => {
    if (!inFront) return false;
    const at = now();
    if (lastWarning !== undefined && at - lastWarning < 2000) {
      leaveApp();
      return true;
    }
    lastWarning = at;
    showSystemToast('再按一次退出应用');
    return true;
  });
  useEffect(() => onBackButton(pressBack), [pressBack]);
}
