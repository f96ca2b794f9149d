import { createStore, del, get, getMany, set } from 'idb-keyval';

const secrets = createStore('tavimo-secrets', 'secrets');

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

/** The browser keeps the key and never hands it out. */
let sealingKey: CryptoKey | undefined;

async function makeKey() {
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await set('key', key, secrets);
  return key;
}

/**
 * Over plain http on a network address the browser can't encrypt: secrets then live in memory only
 * and a reload asks to sign in again.
 */
const canSeal = globalThis.crypto?.subtle !== undefined;

export const secretStore = {
  async get(name: string) {
    if (!canSeal) return null;
    const [key, sealed] = (await getMany(['key', name], secrets)) as [CryptoKey?, Sealed?];
    sealingKey = key;
    if (!key || !sealed) return null;
    try {
      const text = await crypto.subtle.decrypt(
        { name: 'AES-GCM', iv: sealed.iv },
        key,
        sealed.data,
      );
      return new TextDecoder().decode(text);
    } catch {
      // Sealed by a key that the browser has since dropped.
      return null;
    }
  },
  async set(name: string, text: string) {
    if (!canSeal) return;
    sealingKey ??= (await get<CryptoKey>('key', secrets)) ?? (await makeKey());
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      sealingKey,
      new TextEncoder().encode(text),
    );
    await set(name, { iv, data } satisfies Sealed, secrets);
  },
  remove: (name: string): Promise<unknown> => del(name, secrets),
};
