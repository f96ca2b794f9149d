/*
 * Puts the app's API, the tester's door, pictures, tiles, pages and the built browser app behind
 * one HTTP port, all working on one town. `serve` takes each request: a push line is handed over
 * and stays open, while anything else goes to `respond`, which picks a branch by the address and
 * returns a `Reply` to be written. An undefined reply means the connection is cut instead. Errors
 * thrown on the way to a reply become a 400 with their message.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

import { findPage } from '@/sandbox/areas/common/pages';
import { keepForPushes } from '@/sandbox/areas/common/push';
import { findPicture } from '@/sandbox/books/pictures';
import { createTown, type Town } from '@/sandbox/town';
import { isOwnPage, isThisMachine } from './access';
import { answer } from './answer';
import { isPlayedService, knock } from './door';
import { readParams } from './params';
import { findTile } from './tiles';
import { openWebFiles } from './webFiles';

type Options = { port: number; webRoot?: string; town?: Town };

/** A house is listed with eight pictures of up to 4 MB in one body. */
const largestBody = 34 * 1024 * 1024;

/** The body's text; undefined for one that is too large. */
async function readBody(request: IncomingMessage) {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    // Past the limit the chunks are let go but reading goes on, so memory stays bounded and the
    // sender can finish and receive the 413.
    if (size <= largestBody) chunks.push(chunk);
    else chunks.length = 0;
  }
  return size <= largestBody ? Buffer.concat(chunks).toString() : undefined;
}

/** In development the app comes from another port. */
const crossOrigin = ({ headers }: IncomingMessage) => ({
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Headers': headers['access-control-request-headers'] ?? '*',
  'Access-Control-Expose-Headers': 'req-sign',
  'Access-Control-Max-Age': '600',
});

const json = { 'Content-Type': 'application/json; charset=utf-8' };

type Reply = [status: number, headers: Record<string, string>, body?: string | Buffer];

const nothing: Reply = [404, {}];
const barred: Reply = [403, json, '{"message":"the door opens only to localhost"}'];

/** Serves the town, the tester's door and the built browser app from one port. */
export async function startServer({ port, webRoot, town = createTown() }: Options) {
  // Without a web root, every address outside "/v1/" and "/sandbox/" gets a 404.
  const webFile = webRoot === undefined ? undefined : openWebFiles(webRoot);

  async function call(request: IncomingMessage, url: string): Promise<Reply | undefined> {
    const { method = 'GET' } = request;
    const body = await readBody(request);
    if (body === undefined) return [413, json, '{"state":413,"message":"上传内容过大"}'];
    const headers = Object.fromEntries(
      Object.entries(request.headers).map(([name, value]) => [name, String(value)]),
    );
    const from = request.socket.remoteAddress ?? '';
    headers['x-forwarded-for'] = from === '::1' ? '127.0.0.1' : from.replace('::ffff:', '');
    const origin = `http://${headers.host ?? 'localhost'}`;
    const reply = await answer(town, { method, url, headers, body, origin });
    // The HTTP status is 200 even for a refusal, whose state is in the body. An undefined reply,
    // dropped or lost, is passed on as it is.
    return reply && [200, { ...json, ...reply.headers }, reply.body];
  }

  function picture(name: string): Reply {
    const found = findPicture(town, name);
    if (!found) return nothing;
    return [200, { 'Content-Type': found.type, 'Cache-Control': 'max-age=600' }, found.body];
  }

  function page(name: string): Reply {
    const found = findPage(name);
    return found ? [200, { 'Content-Type': 'text/html; charset=utf-8' }, found] : nothing;
  }

  function tile(name: string): Reply {
    const found = findTile(name);
    if (!found) return nothing;
    return [200, { 'Content-Type': 'image/png', 'Cache-Control': 'max-age=86400' }, found];
  }

  async function door(request: IncomingMessage, name: string, query: string): Promise<Reply> {
    if (!isOwnPage(request)) return barred;
    const { method = 'GET' } = request;
    const fields = readParams(method === 'GET' ? query : await readBody(request), method);
    const asked = `${method} ${name}`;
    // The fields must be read first, because "POST act" is open to other machines only when they
    // ask for `payOutside`.
    if (!isThisMachine(request) && !isPlayedService(asked, fields)) return barred;
    return [200, json, JSON.stringify(knock(town, asked, fields))];
  }

  async function file(request: IncomingMessage, address: string): Promise<Reply> {
    const found = await webFile?.(address);
    if (!found) return nothing;
    const headers = { ...found.headers, Vary: 'Accept-Encoding' };
    // `Vary` goes with both forms, so that a cache doesn't give the packed one to a client that
    // can't unpack it.
    return found.small && /\bgzip\b/.test(String(request.headers['accept-encoding']))
      ? [200, { ...headers, 'Content-Encoding': 'gzip' }, found.small]
      : [200, headers, found.body];
  }

  async function respond(request: IncomingMessage): Promise<Reply | undefined> {
    const { method, url = '/' } = request;
    if (method === 'OPTIONS') return [204, {}];
    // Passed on still encoded: `answer` splits off the query and decodes the values itself.
    if (url.startsWith('/v1/')) return call(request, url.slice('/v1/'.length));
    const [encoded = '', query = ''] = url.split(/\?(.*)/s);
    // Malformed encoding such as "/%zz" throws here and ends as a 400.
    const address = decodeURIComponent(encoded);
    if (!address.startsWith('/sandbox/')) return file(request, address);
    // Only the first slash splits, so "pictures/a/b" asks for the picture "a/b".
    const [kind = '', name = ''] = address.slice('/sandbox/'.length).split(/\/(.*)/s);
    if (kind === 'pictures') return picture(name);
    if (kind === 'tiles') return tile(name);
    if (kind === 'pages') return page(name);
    return door(request, kind, query);
  }

  async function serve(request: IncomingMessage, response: ServerResponse) {
    // Comes before `respond` because this response must stay open and not be ended by a reply. A
    // page that isn't the app's own goes on to the door and is barred there.
    if (request.url?.startsWith('/sandbox/pushes?') && isOwnPage(request)) {
      keepForPushes(town, request, response);
      return;
    }
    const reply = await respond(request).catch(
      // The door's refusals end here too, and tell what it expects.
      (error: Error): Reply => [400, json, JSON.stringify({ message: error.message })],
    );
    if (reply) {
      const [status, headers, body] = reply;
      // The reply's own headers come last and win over the shared ones.
      response.writeHead(status, { ...crossOrigin(request), ...headers }).end(body);
    } else {
      // Browsers ask again by themselves where not even a header came.
      response.flushHeaders();
      // Waits a turn so that the headers can leave before the socket is destroyed.
      setImmediate(() => response.destroy());
    }
  }

  const server = createServer((request, response) => {
    // Catches what fails outside `respond`, such as in keeping a push line or writing the reply;
    // headers may already be out, so the connection is closed.
    serve(request, response).catch((error: unknown) => {
      console.error(error);
      response.destroy();
    });
  });
  // Only this machine can connect unless the variable names another address to listen on.
  const host = process.env.SANDBOX_HOST || '127.0.0.1';
  // Resolves once the port is open; a port already in use rejects the start.
  await new Promise<void>((resolve, reject) =>
    server.once('error', reject).listen(port, host, () => resolve()),
  );
  return {
    port: (server.address() as AddressInfo).port,
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        // `close` waits for open connections, and push lines don't end by themselves, so they are
        // cut after new ones are no longer accepted.
        server.closeAllConnections();
      }),
  };
}
