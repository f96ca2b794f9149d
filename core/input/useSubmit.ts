import { useRef, useState } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { always, isFirstOfRun } from './taps';

/**
 * Runs an action one at a time: `const [submit, busy] = useSubmit(async () => …)`. Calls while it
 * runs, and the second of two quick taps, do nothing. A run that fails ends like any other.
 */
export function useSubmit<Arguments extends unknown[]>(run: (...values: Arguments) => unknown) {
  const [busy, setBusy] = useState(false);
  const running = useRef(false);
  const since = useRef(always);
  const submit = useNewest((...values: Arguments) => {
    if (running.current || !isFirstOfRun(since)) return;
    running.current = true;
    setBusy(true);
    void new Promise((settle) => settle(run(...values))).finally(() => {
      running.current = false;
      setBusy(false);
    });
  });
  return [submit, busy] as const;
}
