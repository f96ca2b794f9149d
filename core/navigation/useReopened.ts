import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { onReopened } from '.';

/** Runs when `open` returns to this living screen; not when the screen above it is left. */
export function useReopened(run: () => unknown) {
  const key = useContext(NavigationRouteContext)?.key;
  const newest = useNewest(run);
  useEffect(() => onReopened((reopened) => reopened === key && newest()), [key, newest]);
}
