import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { useNewest } from '@/core/hooks/useNewest';

export type HeaderAction =
  'switchLeft' | 'switchRight' | 'switch' | 'switchView' | 'switchRigh' | 'recompose' | 'rejection';

type Actions = Partial<Record<HeaderAction, () => void>>;

const installed = new Map<string, (action: HeaderAction) => boolean>();

/** Runs what the screen installed for a header button; false if it has installed nothing. */
export const runHeaderAction = (routeKey: string, action: HeaderAction) =>
  installed.get(routeKey)?.(action) ?? false;

/** Gives the header's buttons their meaning while the screen lives. */
export function useHeaderActions(actions: Actions) {
  const { key } = useRoute();
  const run = useNewest((action: HeaderAction) => {
    const chosen = actions[action];
    chosen?.();
    return chosen !== undefined;
  });
  useEffect(() => {
    installed.set(key, run);
    return () => {
      installed.delete(key);
    };
  }, [key, run]);
}
