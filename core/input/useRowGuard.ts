import { useRef } from 'react';

/**
 * One run at a time for each row of a list, while other rows stay free:
 * `guarded([row.id], async () => …)` does nothing as long as one of these rows is being dealt with.
 */
export function useRowGuard() {
  const busy = useRef(new Set<string>());
  return async (keys: readonly string[], run: () => Promise<unknown>) => {
    if (keys.some((key) => busy.current.has(key))) return;
    for (const key of keys) busy.current.add(key);
    await run().finally(() => keys.forEach((key) => busy.current.delete(key)));
  };
}
