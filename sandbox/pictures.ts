import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import path from 'node:path';

import { picture } from '@/sandbox/server/addresses';
import { refuse } from '@/sandbox/server/call';
import type { Town } from './town';

const folder = path.join(__dirname, 'pictures');
const types: Record<string, string> = {
  '.gif': 'image/gif',
  '.jpg': 'image/jpeg',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
};

export type Picture = { type: string; body: Buffer };

export const emptyPictures = () => ({ uploads: new Map<string, Picture>() });

/** Keeps a picture that came as a data URI and tells its address. */
export function keepPicture(town: Town, dataUri: string) {
  const [, type, base64] = /^data:(image\/[\w.+-]+);base64,(.+)$/s.exec(dataUri) ?? [];
  if (!type || !base64) refuse(400, '图片格式不正确');
  const name = randomUUID();
  town.uploads.set(name, { type, body: Buffer.from(base64, 'base64') });
  return picture(name);
}

/** The picture at an address, or of that name alone. */
export function findPicture(town: Town, address: string): Picture | undefined {
  const name = path.posix.basename(address);
  const type = types[path.extname(name)];
  if (!type) return town.uploads.get(name);
  try {
    return { type, body: readFileSync(path.join(folder, name)) };
  } catch {
    return undefined;
  }
}
