/*
 * Flattens the groups of `hotSearchMap` into their keys, dropping repeats.
 */
import type { HotWords } from '@/api/common/search';

export const hotWordsOf = ({ hotSearchMap }: HotWords) => [
  ...new Set(Object.values(hotSearchMap ?? {}).flatMap((words) => Object.keys(words))),
];
