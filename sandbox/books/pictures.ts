import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import path from 'node:path';

import { picture } from '@/sandbox/server/addresses';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';

const folder = path.join(__dirname, '../pictures');
const appFolder = path.join(__dirname, '../../assets/pictures');
const types: Record<string, string> = {
  '.gif': 'image/gif',
  '.jpg': 'image/jpeg',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
};

type Picture = { type: string; body: Buffer };

export const emptyPictures = () => ({
  uploads: new Map<string, { type: string; base64: string }>(),
});

/** No SVG: its scripts would run at the app's own address. */
const readDataUri = (text: string) => {
  const [, type, base64] = /^data:(image\/(?:jpeg|png|webp|gif));base64,(.+)$/s.exec(text) ?? [];
  return type && base64 ? { type, base64 } : refuse(400, '图片格式不正确');
};

function keep(town: Town, upload: { type: string; base64: string }) {
  const name = randomUUID();
  town.uploads.set(name, upload);
  return picture(name);
}

/** Keeps a picture that came as a data URI and tells its address. */
export const keepPicture = (town: Town, dataUri: string) => keep(town, readDataUri(dataUri));

/** Keeps what the town has made itself, at an address that nobody can guess. */
export const keepFile = (town: Town, type: string, body: Buffer | string) =>
  keep(town, { type, base64: Buffer.from(body).toString('base64') });

/** The picture at an address, or of that name alone. */
export function findPicture(town: Town, address: string): Picture | undefined {
  // On Windows a backslash would lead out of the folder, too.
  const name = path.win32.basename(address);
  const type = types[path.extname(name)];
  if (!type) {
    const upload = town.uploads.get(name);
    return upload && { type: upload.type, body: Buffer.from(upload.base64, 'base64') };
  }
  try {
    return { type, body: readFileSync(path.join(name.includes('@') ? appFolder : folder, name)) };
  } catch {
    return undefined;
  }
}

/** The town's own address of a picture that the app names by the address it was given. */
export function ownPicture(town: Town, address: string) {
  const name = /^(?:sandbox:\/|https?:\/\/[^/]+\/sandbox)\/pictures\/([\w.-]+)$/.exec(address)?.[1];
  if (!name || !findPicture(town, name)) refuse(400, '图片不存在');
  return picture(name);
}

/** A form's picture field: a new picture as a data URI, or the address of one that the town has. */
export const takePicture = (town: Town, sent: string) =>
  sent.startsWith('data:') ? keepPicture(town, sent) : ownPicture(town, sent);
