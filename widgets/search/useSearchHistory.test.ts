/*
 * Checks the search history against device storage, by mounting the hook anew to see what was
 * really kept.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useSearchHistory } from './useSearchHistory';

/**
 * The empty `act` lets the first read from storage finish before the history is looked at.
 */
const open = async () => {
  const { result } = renderHook(() => useSearchHistory('houseSearchData'));
  await act(async () => {});
  return result;
};

test('a word stands once, the newest first, until all are forgotten for good', async () => {
  const { current } = await open();
  for (const word of ['近地铁', '带阳台', '近地铁']) await act(async () => current.remember(word));
  const later = await open();
  expect(later.current.history).toEqual(['带阳台', '近地铁']);
  await act(async () => later.current.forget());
  expect([later.current.history, (await open()).current.history]).toEqual([[], []]);
});
