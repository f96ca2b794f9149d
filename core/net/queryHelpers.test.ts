/*
 * Compares whole query strings, so the order of fields counts as much as the escaping, and an
 * empty list must stay apart from an absent field.
 */
import { urlEncode } from './queryHelpers';

test.each([
  [{ email: 'zhang=san+1&x@mail.cn' }, 'email=zhang%3Dsan%2B1%26x%40mail.cn'],
  [{ text: '50% 苹果', page: 1 }, 'text=50%25%20%E8%8B%B9%E6%9E%9C&page=1'],
  [{ ids: [3, 5], none: [] }, 'ids=3%2C5&none='],
  [{ free: '', absent: undefined, on: false }, 'free=&on=false'],
  [
    { list: [{ amount: '1.00', id: 2 }, { id: 3 }] },
    'list%5B0%5D.amount=1.00&list%5B0%5D.id=2&list%5B1%5D.id=3',
  ],
  [{}, ''],
])('%j travels as %s', (record, query) => {
  expect(urlEncode(record)).toBe(query);
});
