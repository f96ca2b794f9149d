import type { IncomingMessage, ServerResponse } from 'node:http';

import { personOfAccount } from '@/sandbox/books/people';
import { pushTo, waitForPushes } from '@/sandbox/books/social/pushes';
import type { Acts } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';

/** GET /sandbox/pushes?userId=: stays open, and every notification to this user is a message. */
export function keepForPushes(town: Town, { url = '' }: IncomingMessage, line: ServerResponse) {
  const stop = waitForPushes(town, {
    userId: new URLSearchParams(url.slice(url.indexOf('?'))).get('userId'),
    tell: (extras) => line.write(`data: ${JSON.stringify(extras)}\n\n`),
  });
  line.on('close', stop);
  line.writeHead(200, {
    'Content-Type': 'text/event-stream',
    'Cache-Control': 'no-store',
    'Access-Control-Allow-Origin': '*',
  });
  line.flushHeaders();
}

/** {"do": "push", "account", "orderNum", "eventType"}: tells how many phones it reached. */
export const pushActs: Acts = {
  push: (town, { account, orderNum, eventType }) => ({
    phones: pushTo(town, personOfAccount(town, account).userId, { orderNum, eventType }),
  }),
};
