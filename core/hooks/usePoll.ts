import { useEffect } from 'react';

import { now } from '@/core/clock';
import { isSigningIn } from '@/core/navigation';
import { useNewest } from './useNewest';

/**
 * Runs `run` every `every` milliseconds while `active`, the first time after one interval. What is
 * due counts by the clock, so a phone that slept catches up with one run; a run that takes longer
 * than the interval isn't overtaken. It rests under the login page.
 */
export function usePoll(run: () => unknown, every: number, active = true) {
  const newest = useNewest(run);
  useEffect(() => {
    if (!active) return;
    let last = now();
    let running = false;
    const tick = Math.min(every, 1000);
    const timer = setInterval(() => {
      if (isSigningIn()) return;
      const at = now();
      // A timer may come a moment early, and that mustn't cost a whole tick.
      if (running || (at >= last && at < last + every - tick / 2)) return;
      last = at;
      running = true;
      void new Promise((settle) => settle(newest())).finally(() => (running = false));
    }, tick);
    return () => clearInterval(timer);
  }, [newest, every, active]);
}
