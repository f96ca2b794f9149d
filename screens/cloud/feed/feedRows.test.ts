/*
 * Checks that removing a post puts the daily row back in its place, and that an edit reaches one
 * block only.
 */
import type { CloudStoreNews } from '@/api/cloud/posts';
import { editBlock, keyOfRow, postRows, withDailyRow } from './feedRows';

const posts = (...ids: number[]) => ids.map((id) => ({ id }) as CloudStoreNews);

// In the second case the daily row stands after 1 to 5; without 2, post 6 moves up above it and it
// is again at index 5.
test.each([
  [[1, 2, 3], 1, 2],
  [[1, 2, 3, 4, 5, 6, 7], 2, 5],
])('of %j without %i, the daily row stands at %i', (ids, gone, place) => {
  const rows = withDailyRow(postRows(posts(...ids), 'discover'));
  const left = editBlock(rows, (post) => (post.id === gone ? undefined : post), {
    block: 'discover',
  });
  expect(left).toHaveLength(ids.length);
  expect(left.findIndex(({ kind }) => kind === 'daily')).toBe(place);
});

test('a post in both blocks is two rows, each edited by itself', () => {
  const rows = [...postRows(posts(1), 'followed'), ...postRows(posts(1, 2), 'recommended')];
  const left = editBlock(rows, (post) => (post.id === 1 ? undefined : post), {
    block: 'recommended',
  });
  expect(left.map(keyOfRow)).toEqual(['followed 1', 'recommended 2']);
});
