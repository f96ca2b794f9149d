import { useId, useRef } from 'react';

import type { Paging } from '@/api/paging';
import { beginChange } from './freshness';
import { makeSure, type Answered, type Quietly } from './makeSure';

type Ids = Promise<string[] | undefined>;

type Creation<Answer> = {
  /** What was filled in; the moment of sending is no part of it. */
  form: unknown;
  send: (how: Quietly) => Promise<Answer>;
  /** The list that will show it, the newest first; undefined when no answer came. */
  listed: (page: Paging) => Ids;
};

const newest = { pageNum: 1, pageSize: 10 };

/**
 * For a form that makes something new: it is sent unless an earlier try has arrived, whatever that
 * said. The try is known by what has come into the list since, and `foundId` is its id.
 */
export function useCreation() {
  const key = `creation ${useId()}`;
  const lastTry = useRef(async (): Ids => []);
  return async <Answer extends Answered>({ form, send, listed }: Creation<Answer>) => {
    // From the press on: before it is sent, the person may have gone on to the list.
    const end = beginChange();
    const before = await listed(newest);
    if (!before) return undefined;
    // Further down the page, what is new to it has only moved up.
    const arrived = async () =>
      (await listed(newest))?.slice(0, 1).filter((id) => !before.includes(id));
    let foundId: string | undefined;
    const reply = await makeSure({
      key,
      form,
      send: (how) => {
        lastTry.current = arrived;
        return send(how);
      },
      isDone: async () => {
        const ids = await lastTry.current();
        foundId = ids?.[0];
        return ids && ids.length > 0;
      },
    });
    end(false);
    return { ...reply, foundId, changed: reply.changed };
  };
}
