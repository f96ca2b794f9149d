import { useEffect } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { useOnTop } from '@/core/navigation/useOnTop';
import { onBackButton } from '@/platform/backButton';

/** The back button closes what a screen draws over itself, before it leaves the screen. */
export function useBackCloses(shown: boolean, close: () => void) {
  const inFront = useOnTop();
  const back = useNewest(() => {
    close();
    return true;
  });
  useEffect(() => (shown && inFront ? onBackButton(back) : undefined), [shown, inFront, back]);
}
