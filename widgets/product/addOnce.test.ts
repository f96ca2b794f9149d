import { act, waitFor } from '@testing-library/react-native';

import { addToCart, cartOf } from '@/sandbox/books/goods/cart';
import { goodsOf, type Product } from '@/sandbox/books/goods/goods';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRouteAs } from '@/tests/openRoute';
import { addToPurchaseList } from './addOnce';

/** Two products that the station's purchase list doesn't hold yet. */
async function openTwo() {
  const { town } = await openRouteAs('13800000004', neutral);
  const [wanted, other] = goodsOf(town, '8024')
    .filter(({ onShelf, limit, stocks }) => onShelf && !limit && stocks[0]!.number > 9)
    .filter(({ id }) => !cartOf(town, '7006').some(({ productId }) => productId === id));
  return { town, wanted: wanted!, other: other! };
}

const path = 'shoppingCard/addShoppingCart';

const add = ({ id, stocks: [stock] }: Product, productIds = [id]) =>
  addToPurchaseList([{ productStockId: stock!.id, productNum: 1 }], productIds);

test('goods that never arrived are added again, though others have come into the list since', async () => {
  const { town, wanted, other } = await openTwo();
  // As a replenishment names them, whichever are ticked.
  const products = [wanted.id, other.id];
  const list = 'shoppingCard/getShoppingCart';
  planNext(town, { path: list });
  planNext(town, { path: list, drop: true });
  planNext(town, { path, drop: true });
  expect((await act(() => add(wanted, products))).state).toBe(0);
  for (const goods of [other, wanted])
    expect((await act(() => add(goods, products))).state).toBe(200);
  const listed = cartOf(town, '7006').map(({ productId }) => productId);
  expect(listed).toEqual(expect.arrayContaining(products));
});

test('goods whose reply is lost while others are added aren’t called lost', async () => {
  const { town, wanted, other } = await openTwo();
  planNext(town, { path, lose: true, delay: 100 });
  const adding = add(wanted);
  await waitFor(() => expect(town.planned).toEqual([]));
  const replies = await act(() => Promise.all([adding, add(other)]));
  expect(replies.map(({ state }) => state)).toEqual([200, 200]);
});

test('goods that never arrived aren’t taken for those that a colleague adds meanwhile', async () => {
  const { town, wanted, other } = await openTwo();
  planNext(town, { path, drop: true, delay: 100 });
  const adding = add(wanted);
  await waitFor(() => expect(town.planned).toEqual([]));
  addToCart(town, '7006', [{ product: other, stock: other.stocks[0]!, count: 1 }]);
  expect((await act(() => adding)).state).toBe(0);
});
