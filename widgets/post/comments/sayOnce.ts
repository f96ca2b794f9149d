import { now } from '@/core/clock';
import { parseTime } from '@/core/format/dates';
import { readLogin } from '@/core/net/login';
import { makeSure } from '@/core/net/makeSure';
import { sameId } from '../postRules';
import type { Thread } from './thread';

const isRecent = (moment: number) => Math.abs(now() - moment) < 5 * 60_000;

/** How many such words of the caller's are among the newest. */
async function timesJustSaid<Entry, Data extends object>(
  { load, rows, said }: Thread<Entry, Data>,
  words: string,
) {
  const [{ userId }, { data }] = await Promise.all([
    readLogin(),
    load({ pageNum: 1, pageSize: 10 }),
  ]);
  if (!data) return undefined;
  return (rows(data) ?? [])
    .map(said)
    .filter(
      (each) =>
        sameId(each.userId, userId) && each.text.trim() === words && isRecent(parseTime(each.time)),
    ).length;
}

/** When words arrived in a place: the same ones said twice are two comments. */
const arrivals = new Map<string, number[]>();

/** Sends a comment unless an earlier try of it has arrived. */
export async function sayOnce<Entry, Data extends object>(
  thread: Thread<Entry, Data>,
  text: string,
  answered?: Entry,
) {
  const words = text.trim();
  const place = `${thread.place} ${words}`;
  const before = (arrivals.get(place) ?? []).filter(isRecent);
  const reply = await makeSure({
    key: `comment ${place} ${answered ? thread.keyOf(answered) : ''}`,
    send: (how) => thread.send(text, answered, how),
    isDone: async () => {
      const times = await timesJustSaid(thread, words);
      return times === undefined ? undefined : times > before.length;
    },
  });
  if (reply.state === 200) arrivals.set(place, [...before, now()]);
  return reply;
}
