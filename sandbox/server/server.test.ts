/*
 * Runs the real server on a local port and checks it from outside over plain HTTP: the built app's
 * files, addresses that must find nothing, broken input, and who may use the door and the pushes.
 * One server and one temporary folder are shared by the tests, so calls heard and plans made in
 * one test remain for the next. The network test opens a second server of its own, and the last
 * test needs only a town.
 */
import { mkdtempSync, mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { request, type IncomingHttpHeaders } from 'node:http';
import { networkInterfaces, tmpdir } from 'node:os';
import path from 'node:path';
import { gunzipSync } from 'node:zlib';

import { keepPicture } from '@/sandbox/books/pictures';
import { createTown } from '@/sandbox/town';
import { startServer } from './server';

const folder = mkdtempSync(path.join(tmpdir(), 'sandbox-'));
/**
 * The 32 hex digits make this look like a built file with a hash in its name, which the first test
 * expects to be cached as immutable.
 */
const script = `app-${'0a'.repeat(16)}.js`;
let server: Awaited<ReturnType<typeof startServer>>;

beforeAll(async () => {
  mkdirSync(path.join(folder, 'web'));
  // Lies beside the web root, so the addresses that climb out of it have a real file to miss.
  writeFileSync(path.join(folder, 'secret.txt'), 'secret');
  writeFileSync(path.join(folder, 'web/index.html'), 'the app');
  writeFileSync(path.join(folder, 'web', script), 'run()');
  // Port 0 lets the system choose a free one; `ask` reads it from `server.port`.
  server = await startServer({ port: 0, webRoot: path.join(folder, 'web') });
});

afterAll(async () => {
  await server.close();
  rmSync(folder, { recursive: true });
});

type Response = { status?: number; headers: IncomingHttpHeaders; body: Buffer };

// Not through `fetch`, which tidies addresses before it sends them.
const ask = (address: string, method = 'GET', body = '', headers = {}, at = {}) =>
  new Promise<Response>((resolve, reject) =>
    request({ port: server.port, path: address, method, headers, ...at }, (response) => {
      // The line for pushes never ends.
      if (response.headers['content-type'] === 'text/event-stream') {
        // Waiting for the end would hang here, so the promise settles on status and headers alone.
        response.destroy();
        return resolve({
          status: response.statusCode,
          headers: response.headers,
          body: Buffer.of(),
        });
      }
      const chunks: Buffer[] = [];
      // A reply cut off after its headers fails here, not on the request; a dropped call rejects
      // this way.
      response.on('error', reject);
      response.on('data', (chunk) => chunks.push(chunk));
      response.on('end', () =>
        resolve({
          status: response.statusCode,
          headers: response.headers,
          body: Buffer.concat(chunks),
        }),
      );
    })
      .on('error', reject)
      .end(body),
  );

test('serves the built app', async () => {
  const index = await ask('/some/screen');
  expect(String(index.body)).toBe('the app');
  expect(index.headers['cache-control']).toBe('no-cache');

  const packed = await ask(`/${script}`, 'GET', '', { 'Accept-Encoding': 'gzip' });
  expect(String(gunzipSync(packed.body))).toBe('run()');
  expect(packed.headers['cache-control']).toContain('immutable');
});

test.each([
  '/../secret.txt',
  '/..%2fsecret.txt',
  '/%2e%2e/secret.txt',
  '/sandbox/pictures/..%2fserver.ts',
  '/sandbox/pictures/..%2f..%2fassets%2ficon.png',
  '/sandbox/pictures/..%5c..%5cassets%5cicon.png',
  '/missing.js',
  '/%00.js',
])('finds nothing at %s', async (address) => {
  expect((await ask(address)).status).toBe(404);
});

test('survives broken input', async () => {
  expect((await ask('/%zz')).status).toBe(400);
  expect((await ask('/sandbox/pushes?userId=1', 'GET', '', { Host: 'a b' })).status).toBe(200);
  expect((await ask('/sandbox/next', 'POST', '{')).status).toBe(400);
  // One megabyte over the 34 MB that the server accepts. This call is turned away before `answer`,
  // so it isn't among the calls heard below.
  expect((await ask('/v1/user/refreshToken', 'POST', ' '.repeat(35 * 1024 * 1024))).status).toBe(
    413,
  );
  expect((await ask('/sandbox/next', 'POST', '{"path":"a/b","drop":true}')).status).toBe(200);
  // "a/b" is no declared operation, yet the plan applies, because `answer` looks for one before
  // the operation is resolved. The drop is recorded with state 0.
  await expect(ask('/v1/a/b')).rejects.toThrow();
  const heard = JSON.parse(String((await ask('/sandbox/calls')).body));
  expect(heard).toMatchObject([{ method: 'GET', path: 'a/b', state: 0 }]);
});

test.each([
  ['a tool', {}, 200, 200],
  ['the app on another port', { Origin: 'http://localhost:8081' }, 200, 200],
  ['another site', { Origin: 'http://localhost.example.com' }, 403, 403],
  ['a framed page', { Origin: 'null' }, 403, 403],
  ['a site whose name points here', { Host: 'example.com' }, 403, 200],
])('the door and the pushes, asked by %s', async (_who, headers, door, pushes) => {
  expect((await ask('/sandbox/calls', 'GET', '', headers)).status).toBe(door);
  // Pushes that are barred fall through to the door, which gives the 403.
  expect((await ask('/sandbox/pushes?userId=1', 'GET', '', headers)).status).toBe(pushes);
});

const host = Object.values(networkInterfaces())
  .flat()
  .find((each) => each?.family === 'IPv4' && !each.internal)?.address;

// Skipped on a machine that has no outside IPv4 address.
(host ? test : test.skip)('the network gets in only when asked, and not to the door', async () => {
  await expect(ask('/', 'GET', '', {}, { host })).rejects.toThrow('ECONNREFUSED');
  // `startServer` reads the variable when it is called, so it is removed once the second server
  // listens.
  process.env.SANDBOX_HOST = '0.0.0.0';
  const open = await startServer({ port: 0 });
  delete process.env.SANDBOX_HOST;
  const fromPhone = (address: string, method?: string, body?: string) =>
    ask(address, method, body, { Host: 'localhost' }, { host, port: open.port });
  const replies = await Promise.all([
    fromPhone('/v1/guidePicture/getGuidePicture'),
    fromPhone('/sandbox/update'),
    fromPhone('/sandbox/act', 'POST', '{"do":"payOutside","prepayId":"unknown"}'),
    fromPhone('/sandbox/act', 'POST', '{"do":"creditWallet"}'),
    fromPhone('/sandbox/calls'),
  ]).finally(open.close);
  // The unknown payment gets past the door and fails inside the act, hence 400; crediting a wallet
  // is not a played service, hence 403.
  expect(replies.map(({ status }) => status)).toEqual([200, 200, 400, 403, 403]);
});

test('the town keeps no picture that could carry a script', () => {
  const town = createTown();
  expect(() => keepPicture(town, 'data:image/svg+xml;base64,PHN2Zy8+')).toThrow('图片格式不正确');
  expect(keepPicture(town, 'data:image/webp;base64,UklGRg==')).toContain('pictures/');
});
