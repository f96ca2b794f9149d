/*
 * Answers fetch calls from an in-process town: the address is cut down to what follows `/v1/`,
 * answer gives the reply, and an abort, or no reply at all, rejects as a failed request.
 */
import type { Town } from '@/sandbox/town';
import { answer } from './answer';

const lost = () => new TypeError('Network request failed');

/** Takes the place of `fetch` in tests: this town answers, whatever the base address. */
export const townFetch =
  (town: Town): typeof fetch =>
  async (input, init) => {
    const url = String(input).replace(/^.*?\/v1\//, '');
    const aborted = new Promise<never>((_resolve, reject) =>
      init?.signal?.addEventListener('abort', () => reject(lost())),
    );
    // An abort ends only the waiting; the town may still act on the call.
    const reply = await Promise.race([
      aborted,
      answer(town, {
        method: init?.method ?? 'GET',
        url,
        headers: Object.fromEntries(new Headers(init?.headers).entries()),
        body: typeof init?.body === 'string' ? init.body : undefined,
        origin: 'http://sandbox',
      }),
    ]);
    if (!reply) throw lost();
    return new Response(reply.body, { headers: reply.headers });
  };
