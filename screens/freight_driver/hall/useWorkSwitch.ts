import { useState } from 'react';

import type { ProviderSummary } from '@/api/delivery/delivery';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import type { ProviderSource } from '../params';
import { sides } from '../sides';

const isAtWork = ({ workStatus }: ProviderSummary) => Number(workStatus) !== 0;

/**
 * Whether the provider is at work. The call that switches carries no value, so a second one undoes
 * the first: none is sent while it isn't known what the last one did.
 */
export function useWorkSwitch(source: ProviderSource, first: ProviderSummary) {
  const side = sides[source];
  const [working, setWorking] = useState(isAtWork(first));

  /** Tells whether it has switched. One at a time. */
  async function toggle() {
    const { state } = await makeSure({
      key: `work ${source}`,
      send: (how) => HttpClient.post(side.toggle, {}, how),
      isDone: async () => {
        const { data } = await HttpClient.get(side.summary, {});
        return data && isAtWork(data) !== working;
      },
    });
    if (state === 200) setWorking(!working);
    return state === 200;
  }
  return { working, toggle };
}
