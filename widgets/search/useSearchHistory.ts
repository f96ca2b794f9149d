/*
 * Keeps searched words in device storage under the caller's key, with a copy in state for display.
 * The copy is read on mount and again after a word is remembered; forgetting empties both.
 */
import { useEffect, useState } from 'react';

import { DeviceStorage } from '@/core/storage/DeviceStorage';

/**
 * Anything stored that is not a list counts as an empty history.
 */
const wordsOf = (stored: unknown): string[] => (Array.isArray(stored) ? stored : []);

const read = async (key: string) => wordsOf(await DeviceStorage.get(key));

/** What was searched, the newest first; a word that comes again keeps its place. */
export function useSearchHistory(key: string) {
  const [history, setHistory] = useState<string[]>([]);
  useEffect(() => void read(key).then(setHistory), [key]);
  return {
    history,
    remember(word: string) {
      void DeviceStorage.revise(key, (stored) =>
        wordsOf(stored).includes(word) ? stored : [word, ...wordsOf(stored)],
      );
      void read(key).then(setHistory);
    },
    forget() {
      void DeviceStorage.delete(key);
      setHistory([]);
    },
  };
}
