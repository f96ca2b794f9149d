/*
 * Keeps texts by key in IndexedDB, in a store of its own; an absent key reads as null, not
 * undefined.
 */
import { createStore, del, get, keys, set } from 'idb-keyval';

const records = createStore('tavimo', 'records');

export const keyValueStore = {
  get: async (key: string) => (await get<string>(key, records)) ?? null,
  set: (key: string, text: string) => set(key, text, records),
  remove: (key: string): Promise<unknown> => del(key, records),
  keys: () => keys<string>(records),
};
