import { useRef, useState } from 'react';

import type { ProviderSummary } from '@/api/delivery/delivery';
import { HttpClient } from '@/core/net/HttpClient';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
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
  const replyLost = useRef(false);

  /** Nothing where the server can't be asked. */
  async function workingOnServer() {
    const reply = await HttpClient.get(side.summary, {});
    return reply.state === 200 ? isAtWork(reply.data) : undefined;
  }

  async function switchTo(wanted: boolean) {
    if (replyLost.current) {
      const known = await workingOnServer();
      if (known !== !wanted) return known === wanted;
    }
    const { state, message } = await HttpClient.post(side.toggle, {}, { silent: [0] });
    replyLost.current = state === 0;
    if (state !== 0) return state === 200;
    const known = await workingOnServer();
    if (known === !wanted) ToastComponent.show(message);
    return known === wanted;
  }

  /** Tells whether it has switched. One at a time. */
  async function toggle() {
    if (!(await switchTo(!working))) return false;
    replyLost.current = false;
    setWorking(!working);
    return true;
  }
  return { working, toggle };
}
