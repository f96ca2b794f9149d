import { useEffect } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { onBackButton } from '@/platform/backButton';
import { useOnTop } from './Overlay';

/** The back button closes what a screen draws over itself, before it leaves the screen. */
export function useBackCloses(shown: boolean, close: () => void) {
  const inFront = useOnTop();
  const back = useNewest(() => {
    close();
    return true;
  });
  useEffect(() => (shown && inFront ? onBackButton(back) : undefined), [shown, inFront, back]);
}
