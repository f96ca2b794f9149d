import { createOnce } from '@/core/net/createOnce';
import { readLogin } from '@/core/net/login';
import { sameId } from '../postRules';
import type { Thread } from './thread';

/** Sends a comment unless an earlier try of it has arrived. */
export async function sayOnce<Entry, Data extends object>(
  { place, load, rows, keyOf, said, send }: Thread<Entry, Data>,
  text: string,
  answered?: Entry,
) {
  const { userId } = await readLogin();
  const words = text.trim();
  const whom = answered ? said(answered).name : '';
  return createOnce({
    key: `comment ${place} ${words} ${whom}`,
    form: words,
    send: (how) => send(text, answered, how),
    load,
    ids: (data) =>
      rows(data)
        ?.filter((entry) => {
          const { userId: speaker, text: spoken, answers = '' } = said(entry);
          return sameId(speaker, userId) && spoken?.trim() === words && answers === whom;
        })
        .map((entry) => String(keyOf(entry))),
  });
}
