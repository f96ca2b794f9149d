import { readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
};
const packed = new Set(['.ico', '.jpg', '.png', '.webp']);

type WebFile = { changed: number; headers: Record<string, string>; body: Buffer; small?: Buffer };

/** The built browser app, read once and kept as it travels. */
export function openWebFiles(root: string) {
  const kept = new Map<string, WebFile>();

  async function read(file: string): Promise<WebFile | undefined> {
    const { mtimeMs: changed } = await stat(file);
    const known = kept.get(file);
    if (known?.changed === changed) return known;
    const extension = path.extname(file);
    const body = await readFile(file);
    const found = {
      changed,
      headers: {
        'Content-Type': types[extension] ?? 'application/octet-stream',
        'Cache-Control': /[.-][0-9a-f]{32}\./.test(file)
          ? 'public, max-age=31536000, immutable'
          : 'no-cache',
      },
      body,
      small: packed.has(extension) ? undefined : await promisify(gzip)(body),
    };
    kept.set(file, found);
    return found;
  }

  /** The file at an address; the app itself where the address names none. */
  return async (address: string) => {
    // Resolved as an absolute path first, so that ".." can't climb out of the root.
    const file = path.join(root, path.posix.resolve('/', address.replaceAll('\\', '/')));
    return read(path.extname(address) ? file : path.join(root, 'index.html')).catch(
      () => undefined,
    );
  };
}
