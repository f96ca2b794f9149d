/*
 * Tests how the cart merges entries and keeps to stock and limit. Each case calls `shop` for a
 * town of its own, so changes to products don't reach the next.
 */
import { createTown } from '@/sandbox/town';
import { ids } from '../residents';
import { addToCart, cartOf, changeCount, entriesOf, limitLeft } from './cart';

const buyer = ids.newcomer;

/** Two stocks of five pieces; one buyer may take six, and has two of the first in the cart. */
function shop() {
  const town = createTown();
  const product = town.products.find(({ onShelf, stocks }) => onShelf && stocks.length === 2)!;
  product.limit = 6;
  for (const stock of product.stocks) stock.number = 5;
  const add = (at: number, count: number, buyNow = false) =>
    addToCart(town, buyer, [{ product, stock: product.stocks[at]!, count }], { buyNow })[0]!;
  return { town, product, add, id: add(0, 2) };
}

test('a stock raises its entry, and buying now stays apart', () => {
  const { town, product, add, id } = shop();
  expect(add(0, 1)).toBe(id);
  // Five pieces fit the stock of five because buying now ignores the two or three in the cart.
  expect(add(0, 5, true)).not.toBe(id);
  expect(cartOf(town, buyer).map(({ count }) => count)).toEqual([3]);
  expect(limitLeft(town, buyer, product)).toBe(3);
});

// Each refusal has one cause: 2 + 4 pieces exceed the stock of 5 but not the limit of 6, while 5
// of the second stock fit it but make 7 for the product.
test.each<[string, (made: ReturnType<typeof shop>) => unknown]>([
  ['库存不足，仅剩5件', ({ add }) => add(0, 4)],
  ['此商品限购6件', ({ add }) => add(1, 5)],
  ['数量有误', ({ add }) => add(1, 0.5)],
  ['不能再少了哦', ({ town }) => changeCount(town, cartOf(town, buyer)[0]!, -2)],
  ['不能操作他人的购物车', ({ town, id }) => entriesOf(town, ids.keeper, [id])],
  [
    '商品已下架',
    ({ town, product }) => {
      product.onShelf = false;
      changeCount(town, cartOf(town, buyer)[0]!, 1);
    },
  ],
])('"%s" leaves the cart as it was', (message, attempt) => {
  const made = shop();
  expect(() => attempt(made)).toThrow(message);
  expect(cartOf(made.town, buyer).map(({ count }) => count)).toEqual([2]);
});

test("a specification that has sold out doesn't hinder adding another", () => {
  const { town, product, add } = shop();
  // The two pieces held still count towards the limit, but their empty stock isn't checked when
  // the other is added.
  product.stocks[0]!.number = 0;
  add(1, 1);
  expect(cartOf(town, buyer)).toHaveLength(2);
});
