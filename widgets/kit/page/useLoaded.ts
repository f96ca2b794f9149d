import { useEffect, useRef, useState } from 'react';

import type { Reply } from '@/api';
import { useNewest } from '@/core/hooks/useNewest';
import { newReading, useFresh } from '@/core/net/freshness';
import { quietlyIf } from '@/core/net/quietly';
import { isRefused, refusalOf } from '@/core/net/refusalOf';

export type Loaded<Data> = {
  /** Absent until the first reply with data. */
  data?: Data;
  state: 'loading' | 'failed' | 'ready';
  /** Why the first load failed, where the server said so. */
  refusal?: string;
  /** The first load failed and none has succeeded since, whatever is shown instead. */
  missed?: boolean;
  /** Asks again; what is shown stays until the reply, and after a failure. */
  reload: () => Promise<void>;
  /** The same, without a word of what fails. */
  reread: () => Promise<void>;
  /** Changes what is shown, without asking the server; a reply from before doesn't undo it. */
  setData: (data: Data) => void;
};

const isSuccess = <Data>(
  reply: Reply<Data, number>,
): reply is Extract<Reply<Data>, { state: 200 }> => reply.state === 200;

/**
 * What a screen stands on: asked for when it opens, given to `Screen` as `loaded`. A screen that is
 * of use without it names what to show `instead` when the first load fails. The server holds a person
 * to a reply that `binds`, such as an amount: nothing older stays while it is asked for again.
 */
export function useLoaded<Data>(
  load: (shown?: Data) => Promise<Reply<Data, number>>,
  instead?: Data,
  { binds = false } = {},
): Loaded<Data> {
  const [first, setFirst] = useState<Pick<Loaded<Data>, 'data' | 'state' | 'refusal' | 'missed'>>({
    state: 'loading',
  });
  const newestRequest = useRef(0);
  const edits = useRef(0);
  const ask = useNewest(() => load(first.data));
  const [reading] = useState(newReading);
  const read = useNewest(async (quiet: boolean) => {
    const request = ++newestRequest.current;
    const wasOld = reading.isOld();
    if (binds || (first.missed && !quiet)) setFirst({ state: 'loading' });
    let reply: Reply<Data, number>;
    let editsBefore: number;
    do {
      editsBefore = edits.current;
      reading.begin();
      reply = await quietlyIf(quiet, ask);
      if (request !== newestRequest.current) return;
    } while (editsBefore !== edits.current);
    if (isSuccess(reply)) setFirst({ data: reply.data, state: 'ready' });
    else {
      if (!isRefused(reply)) reading.fail();
      setFirst((shown) => {
        // A change may have taken away what is shown.
        if (shown.state === 'ready' && !(wasOld && isRefused(reply))) return shown;
        return instead === undefined
          ? { state: 'failed', refusal: refusalOf(reply), missed: true }
          : { data: instead, state: 'ready', missed: true };
      });
    }
  });
  const reload = useNewest(() => read(false));
  const reread = useNewest(() => read(true));
  useEffect(() => {
    void reload();
  }, [reload]);
  useFresh(reading, reread);
  const setData = useNewest((data: Data) => {
    edits.current++;
    setFirst({ data, state: 'ready' });
  });
  return { ...first, reload, reread, setData };
}
