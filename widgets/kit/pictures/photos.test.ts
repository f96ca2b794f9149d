/*
 * Tests the photo list, the upload queue and the stored pictures against a server whose answers
 * the test gives by hand. Holding the posts back lets batches overlap and be answered in another
 * order than they were sent, which is where photos and addresses could get mixed up.
 */
import { act, renderHook } from '@testing-library/react-native';

import { HttpClient } from '@/core/net/HttpClient';
import { withLastKept } from './photoList';
import * as picking from './pickPictures';
import { useStoredPictures } from './useStoredPictures';
import { useUploadQueue } from './useUploadQueue';

/** Holds every post back; `answer(n, data)` settles the nth, and fails it without data. */
function slowServer() {
  const waiting: ((reply: unknown) => void)[] = [];
  const post = jest.spyOn(HttpClient, 'post');
  // The spy outlives a single test, so earlier calls are cleared; otherwise the counts of posts
  // would include them.
  post.mockClear().mockImplementation(() => new Promise((settle) => waiting.push(settle)) as never);
  // `call` counts posts from 0 in the order they were sent.
  const answer = (call: number, data?: unknown) =>
    act(async () => waiting[call]?.(data ? { state: 200, data } : { state: 500 }));
  return { post, answer };
}

// In the second case six are picked for four places: the first three stay and the last takes the
// fourth, giving `abcf`.
test.each([
  ['ab', 'c', 'abc'],
  ['', 'abcdef', 'abcf'],
  ['abc', 'def', 'abcf'],
  ['abcd', '', 'abcd'],
])('%j and the pick %j leave %j in four places', (held, picked, left) =>
  expect(withLastKept([...held], [...picked], 4).join('')).toBe(left),
);

// Three photos are held when the last batch comes, so `f` finds no place. Then `a` is deleted
// while its batch is under way, the third batch is answered first and the second fails, which
// drops `c`. The late first answer must still give `/B` to `b`, although `b` has moved to the
// front.
test('each photo gets its own address, however batches overlap, fail or lose photos', async () => {
  const { post, answer } = slowServer();
  const { result } = renderHook(() => useUploadQueue());
  for (const picked of [['a', 'b'], ['c'], ['d', 'e', 'f']]) {
    act(() => void result.current.upload(picked));
  }
  expect(post).toHaveBeenLastCalledWith('fs/fileBatchCompress', { imgCodeArr: ['d', 'e'] });
  act(() => result.current.tiles.onDelete(0));
  await answer(2, ['/D', '/E']);
  await answer(1);
  expect(result.current.tiles.pictures).toEqual(['b', '/D', '/E']);
  expect(result.current.busy).toBe(true);
  await answer(0, ['/A', '/B']);
  expect(result.current).toMatchObject({ busy: false, addresses: ['/B', '/D', '/E'] });
});

// The two photos still uploading already take places, so three of five remain.
test('the picker offers no more than the places that are left', async () => {
  slowServer();
  const pick = jest.spyOn(picking, 'pickPictures').mockResolvedValue([]);
  const { result } = renderHook(() => useUploadQueue());
  act(() => void result.current.upload(['a', 'b']));
  await act(async () => result.current.tiles.onAdd());
  expect(pick).toHaveBeenCalledWith(expect.objectContaining({ count: 3 }));
});

// The first answer fails both `a` and `b`. Just `b` is retried, so `failed` stays true for `a`,
// and `addresses` leaves it out.
test('a failed photo can keep its place, and is sent again alone', async () => {
  const { post, answer } = slowServer();
  const { result } = renderHook(() => useUploadQueue({ keepsFailed: true }));
  for (const picked of [['a', 'b'], ['c']]) act(() => void result.current.upload(picked));
  await answer(0);
  await answer(1, ['/C']);
  act(() => result.current.tiles.onRetry(1));
  expect(post).toHaveBeenLastCalledWith('fs/fileBatchCompress', { imgCodeArr: ['b'] });
  await answer(2, ['/B']);
  expect(result.current).toMatchObject({ busy: false, failed: true, addresses: ['/B', '/C'] });
});

// Three of the four are addresses and get posted; the name of an app picture doesn't. The first is
// replaced before its answer comes, and the second fails, so `dataOf` gives back its address.
// `awaitData` then sends one more post, the fourth, for that one alone.
test('stored pictures come side by side, and only a failed one is asked for again', async () => {
  const { post, answer } = slowServer();
  const [front, back, hand] = ['http://town/1', 'http://town/2', 'http://town/3'];
  const { result, rerender } = renderHook((held: string[]) => useStoredPictures(held), {
    initialProps: [front, back, hand, 'img_shouchi'],
  });
  expect(post).toHaveBeenCalledTimes(3);
  const held = ['data:new', back, hand, 'img_shouchi'];
  rerender(held);
  await answer(0, 'data:front');
  await answer(1);
  await answer(2, 'data:hand');
  expect(held.map(result.current.dataOf)).toEqual(['data:new', back, 'data:hand', 'img_shouchi']);
  expect(result.current.missing).toBe(true);
  const sent = Promise.all(held.map(result.current.awaitData));
  await answer(3, 'data:back');
  expect(await sent).toEqual(['data:new', 'data:back', 'data:hand', 'img_shouchi']);
  expect(post).toHaveBeenCalledTimes(4);
  expect(result.current.missing).toBe(false);
});
