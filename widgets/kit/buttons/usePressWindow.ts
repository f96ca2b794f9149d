import { useRef } from 'react';

import { now } from '@/core/clock';

/**
 * Wraps a press so that a double tap acts once: after an accepted press, others are ignored until
 * `time` milliseconds have passed.
 */
export function usePressWindow(press: (() => void) | undefined, time = 3000) {
  const last = useRef<number | undefined>(undefined);
  return () => {
    const at = now();
    // The phone's clock may be set back meanwhile.
    if (last.current !== undefined && Math.abs(at - last.current) <= time) return;
    last.current = at;
    press?.();
  };
}
