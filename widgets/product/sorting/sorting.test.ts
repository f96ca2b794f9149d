/*
 * Plays sequences of taps on the goods' scheme and checks the order that the query would get.
 */
import {
  firstSorting,
  goodsOrders,
  sortByTitle,
  sortOverall,
  type GoodsOrder,
  type Sorting,
} from './sorting';

/**
 * Keyed by the words used in the cases below.
 */
const taps: Record<string, (now: Sorting<GoodsOrder>) => Sorting<GoodsOrder>> = {
  综合排序: (now) => sortOverall(goodsOrders, now, 0),
  收藏量由高到低: (now) => sortOverall(goodsOrders, now, 1),
  评论由高到低: (now) => sortOverall(goodsOrders, now, 2),
  销量: (now) => sortByTitle(goodsOrders, now, '销量'),
  到货时间: (now) => sortByTitle(goodsOrders, now, '到货时间'),
  价格: (now) => sortByTitle(goodsOrders, now, '价格'),
};

// 销量 resets the price's direction, so the next price tap rises (0). 综合排序 keeps it, so the next one
// falls (1).
test.each([
  ['', 0, 1],
  ['收藏量由高到低', 1, 1],
  ['评论由高到低', 2, 1],
  ['销量', 3, 1],
  ['到货时间', 4, 0],
  ['价格', 5, 0],
  ['价格 价格', 5, 1],
  ['价格 价格 价格', 5, 0],
  ['价格 销量 价格', 5, 0],
  ['价格 综合排序 价格', 5, 1],
])('%s asks for order %d, descending %d', (tapped, sortAttr, desc) => {
  // An empty sequence splits into one empty string; dropping it leaves the first sorting
  // untouched.
  const sorting = tapped
    .split(' ')
    .filter(Boolean)
    .reduce((now, tap) => taps[tap]!(now), firstSorting(goodsOrders));
  expect(sorting.order).toEqual({ sortAttr, desc });
});
