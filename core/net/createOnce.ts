import type { Reply } from '@/api';
import type { Paging } from '@/api/paging';
import { beginChange } from './freshness';
import { makeSure, type Answered, type Quietly } from './makeSure';
import { quietlyIf } from './quietly';

type Creation<Answer, Data> = {
  /** Names the thing that is made, or else the form. */
  key: string;
  /** What was filled in, less the moment of sending. None for goods: others add the same. */
  form?: unknown;
  send: (how: Quietly) => Promise<Answer>;
  /** The list that will show it, the newest first. */
  load: (page: Paging) => Promise<Reply<Data>>;
  /** Those that could be the new one's: others add to the list, too. */
  ids: (data: Data) => readonly string[] | undefined;
  /** The ids as the form opened, for where the list is down now. */
  earlier?: readonly string[];
  message?: string;
};

/** How long somebody who has pressed may wait for the look before sending. */
const patience = 5000;

/**
 * Sends what makes something new, unless an earlier try has arrived, whatever that said. The new one
 * is known by an id that wasn't in the list before, which is `found`.
 */
export async function createOnce<Answer extends Answered, Data extends object>({
  form,
  load,
  ids,
  earlier,
  ...creation
}: Creation<Answer, Data>) {
  const listed = async (pageSize: number, quiet: boolean) => {
    const { data } = await quietlyIf(quiet, () => load({ pageNum: 1, pageSize }));
    return data && new Set(ids(data));
  };
  // From the press on: before it is sent, the person may have gone on to the list.
  const end = beginChange();
  // Further down than later: what moves up meanwhile isn't new. A list that is down stops nobody.
  let isSent = false;
  const look = async () => (await listed(20, true)) ?? (isSent ? undefined : listed(20, true));
  let before = look().catch(() => undefined);
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise((resolve) => {
    timer = setTimeout(resolve, patience);
  });
  await Promise.race([before, late]);
  clearTimeout(timer!);
  isSent = true;
  const reply = await makeSure({
    ...creation,
    form: form ?? '',
    isDone: async () => {
      const known = (await before) ?? (earlier && new Set(earlier));
      if (!known) return false;
      const now = await listed(10, false);
      const found = now && [...now].find((id) => !known.has(id));
      // Later, what hasn't come can't be told from other things that are added.
      if (now && form === undefined) before = Promise.resolve(undefined);
      return now && (found ?? false);
    },
  });
  end(false);
  return reply;
}
