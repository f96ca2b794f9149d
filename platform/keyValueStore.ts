import Storage from 'expo-sqlite/kv-store';

/** Texts by key that survive a restart; single texts may be several megabytes long. */
export const keyValueStore = {
  get: (key: string) => Storage.getItem(key),
  set: (key: string, text: string) => Storage.setItem(key, text),
  remove: (key: string): Promise<unknown> => Storage.removeItem(key),
  keys: () => Storage.getAllKeys(),
};
