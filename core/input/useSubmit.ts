import { useRef, useState } from 'react';

import { now } from '@/core/clock';
import { useNewest } from '@/core/hooks/useNewest';
import { always, isFirstOfRun } from './taps';

/**
 * Runs an action one at a time: `const [submit, busy] = useSubmit(async () => …)`. Calls while it
 * runs, and the second of two quick taps, do nothing. A run that fails ends like any other.
 * `pause` keeps it closed that long after each start, for slow tappers.
 */
export function useSubmit<Arguments extends unknown[]>(
  run: (...values: Arguments) => unknown,
  pause = 0,
) {
  const [busy, setBusy] = useState(false);
  const running = useRef(false);
  const startedAt = useRef(-Infinity);
  const since = useRef(always);
  const submit = useNewest((...values: Arguments) => {
    const at = now();
    // The phone's clock may be set back.
    if (running.current || Math.abs(at - startedAt.current) < pause || !isFirstOfRun(since)) return;
    startedAt.current = at;
    running.current = true;
    setBusy(true);
    void new Promise((settle) => settle(run(...values))).finally(() => {
      running.current = false;
      setBusy(false);
    });
  });
  return [submit, busy] as const;
}
