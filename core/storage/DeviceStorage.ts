import { keyValueStore } from '@/platform/keyValueStore';
import { secretStore } from '@/platform/secretStore';

type Json = string | number | boolean | null | object;

/** The login: encrypted at rest, and kept in memory since every reply of the server changes it. */
const loginKey = 'token';
const keptByDeleteAll = [loginKey, 'userInfo', 'deviceId'];

let login: string | null | undefined;
let loginAtRest: string | null | undefined;
let loginWritten: Promise<unknown> = Promise.resolve();

async function read(key: string) {
  if (key !== loginKey) return keyValueStore.get(key);
  if (login === undefined) loginAtRest = login = await secretStore.get(loginKey);
  return login;
}

/** Settles when the change can be read; `atRest` when it survives a restart. */
async function write(key: string, text: string | null) {
  if (key !== loginKey) {
    await (text === null ? keyValueStore.remove(key) : keyValueStore.set(key, text));
    return { atRest: undefined };
  }
  login = text;
  // Changes that come while one is being written are written as one.
  const atRest = loginWritten
    .catch(() => undefined)
    .then(async () => {
      const newest = login ?? null;
      if (newest === loginAtRest) return;
      await (newest === null ? secretStore.remove(key) : secretStore.set(key, newest));
      loginAtRest = newest;
    });
  loginWritten = atRest;
  return { atRest };
}

const last = new Map<string, Promise<unknown>>();

/** What is done with one key happens one after the other, so that no change undoes another. */
function inOrder<Result>(key: string, work: () => Promise<Result>) {
  const done = (last.get(key) ?? Promise.resolve()).then(work);
  last.set(
    key,
    done.catch(() => undefined),
  );
  return done;
}

const change = async (key: string, next: () => Promise<string | null>) => {
  const { atRest } = await inOrder(key, async () => write(key, await next()));
  await atRest;
};

const parse = (text: string | null) => (text === null ? null : JSON.parse(text));

async function getAllKeys() {
  await Promise.all(last.values());
  const keys = await keyValueStore.keys();
  return (await read(loginKey)) === null ? keys : [loginKey, ...keys];
}

/** The app's only way to keep data on the phone: one JSON value a key. */
export const DeviceStorage = {
  get: <Value extends Json>(key: string): Promise<Value | null> =>
    inOrder(key, async () => parse(await read(key))),

  save: (key: string, value: Json) => change(key, async () => JSON.stringify(value)),

  /** Lays the fields of `value` over those of the stored record; a text replaces what is there. */
  update: (key: string, value: string | object) =>
    DeviceStorage.revise(key, (stored) =>
      typeof value === 'string' ? value : { ...(stored as object | null), ...value },
    ),

  /** Stores what `next` makes of the stored value, with no other change between. */
  revise: (key: string, next: (stored: Json | null) => Json | null) =>
    change(key, async () => {
      const value = next(parse(await read(key)));
      return value === null ? null : JSON.stringify(value);
    }),

  delete: (key: string) => change(key, async () => null),

  async getAll(): Promise<[key: string, text: string][]> {
    const keys = await getAllKeys();
    return Promise.all(keys.map(async (key) => [key, (await read(key)) ?? ''] as [string, string]));
  },

  getAllKeys,

  /** Keeps the login, the user's display record and the push registration. */
  async deleteAll() {
    const keys = await getAllKeys();
    await Promise.all(
      keys.filter((key) => !keptByDeleteAll.includes(key)).map(DeviceStorage.delete),
    );
  },

  async deleteAlls() {
    await Promise.all((await getAllKeys()).map(DeviceStorage.delete));
  },
};
