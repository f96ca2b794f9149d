/*
 * Signs a call: a random text, the time and the salt are joined in one of three orders and hashed
 * with MD5. All but the salt is returned beside the digest, so that a holder of the salt can
 * recompute it.
 */
import { md5 } from 'js-md5';

import { now } from '@/core/clock';
import { settings } from '@/core/settings';

type SignatureFields = { encryption: string; mode: number; round: string; time: number };

const characters = '0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ';

const below = (limit: number) => Math.floor(Math.random() * limit);

/** The digest of one set of fields; the sandbox checks calls with it. */
export function digest({ mode, round, time }: Omit<SignatureFields, 'encryption'>, salt: string) {
  if (mode === 1) return md5(`${time}${salt}${round}`);
  if (mode === 2) return md5(`${salt}${round}${time}`);
  return md5(`${round}${salt}${time}`);
}

export function getEncryption(): SignatureFields {
  // Gives 16 to 32 characters; 62 must stay the length of `characters`.
  const round = Array.from({ length: 16 + below(17) }, () => characters[below(62)]).join('');
  const fields = { mode: 1 + below(3), round, time: now() };
  return { encryption: digest(fields, settings.signatureSalt), ...fields };
}
