import { act } from '@testing-library/react-native';

import { cartOf } from '@/sandbox/books/goods/cart';
import { goodsOf } from '@/sandbox/books/goods/goods';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRouteAs } from '@/tests/openRoute';
import { addToPurchaseList } from './addOnce';

test('goods that never arrived are added again, though others have come into the list since', async () => {
  const { town } = await openRouteAs('13800000004', neutral);
  const stocks = goodsOf(town, '8024').flatMap(({ onShelf, limit, stocks: [stock] }) =>
    onShelf && !limit && stock!.number > 9 ? [stock!.id] : [],
  );
  const [wanted, other] = stocks.filter(
    (id) => !cartOf(town, '7006').some((e) => e.stockId === id),
  );
  const add = (productStockId = '') =>
    act(() => addToPurchaseList([{ productStockId, productNum: 1 }]));

  const list = 'shoppingCard/getShoppingCart';
  planNext(town, { path: list });
  planNext(town, { path: list, drop: true });
  planNext(town, { path: 'shoppingCard/addShoppingCart', drop: true });
  expect((await add(wanted)).state).toBe(0);
  for (const id of [other, wanted]) expect((await add(id)).state).toBe(200);
  const listed = cartOf(town, '7006').map(({ stockId }) => stockId);
  expect(listed).toEqual(expect.arrayContaining([wanted, other]));
});
