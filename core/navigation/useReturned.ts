import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useNewest } from '@/core/hooks/useNewest';

/** Runs when this screen comes to the front again, however those above it were closed. */
export function useReturned(run: () => unknown) {
  const newest = useNewest(run);
  const inFront = useIsFocused();
  const away = useRef(false);
  useEffect(() => {
    if (inFront && away.current) newest();
    away.current = !inFront;
  }, [inFront, newest]);
}
