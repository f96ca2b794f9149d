import { useEffect } from 'react';

import { useLater } from '@/core/hooks/timers';
import { useNewest } from '@/core/hooks/useNewest';
import { useNav } from '@/core/navigation/useNav';
import { useReopened } from '@/core/navigation/useReopened';
import { useReturned } from '@/core/navigation/useReturned';

/** Grows when a change is sent and when it ends: a reading that overlapped one is old. */
let changes = 0;

type Watcher = { isInFront: () => boolean; look?: () => void; doubt?: () => void };

const watchers = new Set<Watcher>();

/**
 * Stands around every change. After its end what is in front looks whether it's old, except what has
 * asked for it: that knows what to do, unless the outcome is `inDoubt`.
 */
export function beginChange() {
  changes++;
  const asking = [...watchers].filter(({ isInFront }) => isInFront());
  return (inDoubt: boolean) => {
    changes++;
    for (const watcher of [...watchers]) {
      const asked = asking.includes(watcher);
      if (asked && inDoubt) watcher.doubt?.();
      if (watcher.isInFront() && (inDoubt || !asked)) watcher.look?.();
    }
  };
}

/** Of one loader: whether something was changed since its last reading that succeeded. */
export function newReading() {
  let begunAt = -1;
  let begun = 0;
  return {
    begin: () => {
      begunAt = changes;
      begun++;
    },
    fail: () => {
      begunAt = -1;
    },
    isOld: () => begunAt < changes,
    begun: () => begun,
  };
}

export type Reading = ReturnType<typeof newReading>;

function useWatcher({ look, doubt }: Omit<Watcher, 'isInFront'>) {
  const { isInFront } = useNav();
  useEffect(() => {
    const watcher = { isInFront, look, doubt };
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  }, [isInFront, look, doubt]);
}

/** Runs when a change that was asked for from here is refused as `contested`, or its reply lost. */
export const useDoubt = (run: () => unknown) => useWatcher({ doubt: useNewest(run) });

/**
 * Reads again when the screen or tab comes to the front with something old, or `open` returns to it.
 * `useLoaded` and lists have it.
 */
export function useFresh({ isOld, begun, fail }: Reading, reread: () => unknown) {
  const { isInFront } = useNav();
  const timer = useLater();
  const look = useNewest(() => {
    const before = begun();
    // The screen may be about to load by itself.
    timer.later(0, () => void (begun() === before && isOld() && reread()));
  });
  useWatcher({ look });
  useReturned(look);
  useReopened(() => {
    // What was read no longer counts.
    fail();
    if (isInFront()) look();
  });
}
