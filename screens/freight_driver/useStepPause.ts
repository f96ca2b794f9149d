import { useState } from 'react';

import { useLater } from '@/core/hooks/timers';

/**
 * `[stepped, pause]`: the order whose step was just taken. Its next one has its button in the same
 * place, where a slow tapper goes on.
 */
export function useStepPause() {
  const [stepped, setStepped] = useState<string>();
  const { later } = useLater();
  const pause = (orderNum: string) => {
    setStepped(orderNum);
    later(3000, () => setStepped(undefined));
  };
  return [stepped, pause] as const;
}
