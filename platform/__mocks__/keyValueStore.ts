/**
 * Holds stored texts in memory for tests; an absent key reads as null.
 */
const texts = new Map<string, string>();

export const keyValueStore = {
  get: async (key: string) => texts.get(key) ?? null,
  set: async (key: string, text: string) => void texts.set(key, text),
  remove: async (key: string) => void texts.delete(key),
  keys: async () => [...texts.keys()],
};
