import { useRef } from 'react';

import type { Reply } from '@/api';
import { useReturned } from '@/core/navigation/useReturned';
import { quietlyIf } from '@/core/net/quietly';
import { useLoaded } from './useLoaded';

/** `useLoaded` for what others change, too: it's read again, quietly, at every return. */
export function useShared<Data>(
  load: (shown?: Data) => Promise<Reply<Data, number>>,
  instead?: Data,
  isShared = true,
) {
  const returning = useRef(false);
  const loaded = useLoaded<Data>(
    (shown) => quietlyIf(returning.current, () => load(shown)),
    instead,
  );
  useReturned(() => {
    // What has failed is asked for again by itself.
    if (!isShared || loaded.missed) return;
    returning.current = true;
    void loaded.reload();
    returning.current = false;
  });
  return loaded;
}
