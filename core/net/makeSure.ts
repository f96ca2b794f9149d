import { showSystemToast } from '@/core/systemToast';
import { readLogin } from './login';

/** Options for `HttpClient`: a lost reply isn't reported before the look. */
export type Quietly = { silent: readonly number[] };

/** What a call answers; the rest is only told by a look. */
export type Answered = { state: number; message: string; found?: undefined; changed?: undefined };

type Change<Answer, Seen> = {
  /** Names the thing that is changed; where another text is another thing, with the text. */
  key: string;
  /** What was filled in, where the server takes only one: the first holds, and the person is told. */
  form?: unknown;
  send: (how: Quietly) => Promise<Answer>;
  /** Asks the server whether the thing is as wanted; undefined when no answer came. */
  isDone: () => Promise<Seen | false | undefined>;
  /** In place of the message of the reply that was lost. */
  message?: string;
};

/** What a look has shown, in place of a reply. */
type Found<Seen> = {
  state: 200 | 0;
  message: string;
  data?: undefined;
  found?: Seen;
  /** What has arrived is an earlier form. */
  changed?: boolean;
};

/** The things whose last change got no reply, and hasn't been seen to arrive. */
const inDoubt = new Map<string, { form?: string; isDone?: () => Promise<unknown> }>();

/**
 * Sends what does harm when sent twice: a toggle, a payment. A lost reply counts as a success once
 * the server shows the change; until then nothing is sent again without looking first.
 */
export async function makeSure<Answer extends Answered, Seen = true>({
  key: thing,
  form: filledIn,
  send,
  isDone,
  message = '',
}: Change<Answer, Seen>): Promise<(Answer & Answered) | Found<Seen>> {
  const key = `${(await readLogin()).userId} ${thing}`;
  const form = JSON.stringify(filledIn);
  const succeed = (found: Seen): Found<Seen> => {
    const changed = inDoubt.get(key)?.form !== form;
    inDoubt.delete(key);
    if (changed) showSystemToast('之前已提交成功，本次修改未生效');
    return { state: 200, message, found, changed };
  };

  const doubt = inDoubt.get(key);
  if (doubt) {
    // A form is looked for as it was sent.
    const look = (doubt.isDone ?? isDone) as typeof isDone;
    const found = await look();
    if (found === undefined) return { state: 0, message: '' };
    if (found) return succeed(found);
  }
  const reply = await send({ silent: [0] });
  if (reply.state === 200) inDoubt.delete(key);
  if (reply.state !== 0) return reply;

  inDoubt.set(key, { form, isDone: form ? isDone : undefined });
  const found = await isDone();
  if (found) return succeed(found);
  // A look that failed has told the user already.
  if (found === false) showSystemToast(reply.message);
  return reply;
}
