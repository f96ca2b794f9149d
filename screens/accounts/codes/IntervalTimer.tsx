import { useEffect, type ReactNode } from 'react';

import { now } from '@/core/clock';
import { useNewest } from '@/core/hooks/useNewest';

type Props = {
  /** Milliseconds between calls. */
  interval: number;
  /** Told how many intervals have passed: more than one after the phone slept. */
  onTimer: (passed: number) => void;
  children?: ReactNode;
};

/** Calls the newest `onTimer` again and again for as long as it is shown. */
export function IntervalTimer({ interval, onTimer, children }: Props) {
  const tick = useNewest(onTimer);
  useEffect(() => {
    let last = now();
    const timer = setInterval(() => {
      const at = now();
      tick(Math.max(1, Math.round((at - last) / interval)));
      last = at;
    }, interval);
    return () => clearInterval(timer);
  }, [interval, tick]);
  return children;
}
