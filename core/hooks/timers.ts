import { useEffect, useRef } from 'react';

import { useNewest } from './useNewest';

/** Runs once, this many milliseconds after a delay is given; not if it is taken back before. */
export function useAfter(delay: number | undefined, run: () => void) {
  const runNewest = useNewest(run);
  useEffect(() => {
    if (delay === undefined) return;
    const timer = setTimeout(() => runNewest(), delay);
    return () => clearTimeout(timer);
  }, [delay, runNewest]);
}

/** One timer, which ends with its component: what is put off `later` replaces what still waits. */
export function useLater() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const cancel = useNewest(() => clearTimeout(timer.current));
  const later = useNewest((delay: number, run: () => void) => {
    cancel();
    timer.current = setTimeout(run, delay);
  });
  useEffect(() => cancel, [cancel]);
  return { later, cancel };
}
