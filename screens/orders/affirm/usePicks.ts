import { useState } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import type { Picked } from './choices';

/** The buyer's picks by group, and a count of those that the server must price. */
export function usePicks() {
  const [picks, setPicks] = useState<Record<string, Picked | undefined>>({});
  const [changes, setChanges] = useState(0);
  const reprice = useNewest(() => setChanges((count) => count + 1));
  const pick = useNewest((group: string, picked: Picked) => {
    setPicks((held) => ({ ...held, [group]: { ...held[group], ...picked } }));
    if (picked.message === undefined) reprice();
  });
  return { picks, pick, changes, reprice };
}
