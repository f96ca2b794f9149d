import { useRef } from 'react';

import type { Reply } from '@/api';
import { useLoaded } from './useLoaded';

/**
 * What is shown of one month; until one is chosen, `month` is empty. A chosen one comes with its
 * data. If it fails the choice is over, and no later reading brings it.
 */
export function useLoadedMonth<Data extends object>(load: (month: string) => Promise<Reply<Data>>) {
  const chosen = useRef<string>(undefined);
  const loaded = useLoaded<Data & { month: string }>(async (shown) => {
    const month = chosen.current ?? shown?.month ?? '';
    const reply = await load(month);
    if (chosen.current === month) chosen.current = undefined;
    return reply.state === 200 ? { ...reply, data: { ...reply.data, month } } : reply;
  });
  const choose = (month: string) => {
    chosen.current = month;
    void loaded.reload();
  };
  return [loaded, choose] as const;
}
