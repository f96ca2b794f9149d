import type { IncomingMessage, ServerResponse } from 'node:http';

import type { Acts } from '@/sandbox/server/door';
import { findPerson } from '@/sandbox/books/people';
import type { Town } from '@/sandbox/town';

type Phone = { userId: string | null; line: ServerResponse };

/** The phones that wait for notifications; they stay through a reset of the town. */
const waiting = new WeakMap<Town, Set<Phone>>();

/** GET /sandbox/pushes?userId=: stays open, and every notification to this user is a message. */
export function keepForPushes(
  town: Town,
  { url = '', headers }: IncomingMessage,
  line: ServerResponse,
) {
  const phones = waiting.get(town) ?? new Set();
  waiting.set(town, phones);
  const phone = { userId: new URL(url, `http://${headers.host}`).searchParams.get('userId'), line };
  phones.add(phone);
  line.on('close', () => phones.delete(phone));
  line.writeHead(200, {
    'Content-Type': 'text/event-stream',
    'Cache-Control': 'no-store',
    'Access-Control-Allow-Origin': '*',
  });
  line.flushHeaders();
}

/** {"do": "push", "account", "orderNum", "eventType"}: tells how many phones it reached. */
export const pushActs: Acts = {
  push(town, { account, orderNum, eventType }) {
    const person = findPerson(town, String(account));
    if (!person) throw new Error(`nobody has the account ${account}`);
    const phones = [...(waiting.get(town) ?? [])].filter(({ userId }) => userId === person.userId);
    const extras = JSON.stringify({ orderNum, eventType });
    for (const { line } of phones) line.write(`data: ${extras}\n\n`);
    return { phones: phones.length };
  },
};
