import { useEffect } from 'react';

import type { Reply } from '@/api';
import { isRefused } from '@/core/net/refusalOf';
import { useLoaded } from '@/widgets/kit/page/useLoaded';

/** What the server asks for the goods, anew after each of the `changes`. */
export function useQuote<Quote>(price: (shown?: Quote) => Promise<Reply<Quote>>, changes: number) {
  const loaded = useLoaded<Quote>(async (shown) => {
    const reply = await price(shown);
    // An order that arrived unseen has taken the goods: the form stays, and its next press finds it.
    return shown && isRefused(reply) ? { state: 200, message: '', data: shown } : reply;
  });
  const { reload } = loaded;
  useEffect(() => {
    if (changes) void reload();
  }, [changes, reload]);
  return loaded;
}
