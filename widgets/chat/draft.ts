import { sendEvent } from '@/core/events';

/** What the composer's box holds. */
export type Draft = {
  text: string;
  /** Shown in place of `text` while an input method is composing. */
  unfinished?: string;
  /** Texts that didn't go out and aren't back in the box yet, oldest first. */
  failed: readonly string[];
  /** Those that are back; they stand first. */
  returned: string;
};

export const emptyDraft: Draft = { text: '', failed: [], returned: '' };

const lines = (...texts: string[]) => texts.filter(Boolean).join('\n');

/**
 * Puts failed texts back in their order, each on a line before what was typed since. They wait for
 * an input method, which a change of the box would break off.
 */
export function withFailedBack(draft: Draft): Draft {
  const { text, unfinished, failed } = draft;
  if (unfinished !== undefined || failed.length === 0) return draft;
  const earlier = `${text}\n`.startsWith(`${draft.returned}\n`) ? draft.returned : '';
  const returned = lines(earlier, ...failed);
  const since = earlier ? text.slice(earlier.length + 1) : text;
  return { text: lines(returned, since), failed: [], returned };
}

/** By talk: the texts that didn't go out, until a box of that talk takes them back. */
const waiting = new Map<string, readonly string[]>();

export function keepFailed(talk: string, text: string) {
  waiting.set(talk, [...(waiting.get(talk) ?? []), text]);
  sendEvent('messageFailed');
}

export function takeFailed(talk: string) {
  const texts = waiting.get(talk) ?? [];
  waiting.delete(talk);
  return texts;
}
