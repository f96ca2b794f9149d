import type { HotWords } from '@/api/search';

export const noKeyword = '请输入搜索关键字哦～';

export const hotWordsOf = ({ hotSearchMap }: HotWords) => [
  ...new Set(Object.values(hotSearchMap ?? {}).flatMap((words) => Object.keys(words))),
];
