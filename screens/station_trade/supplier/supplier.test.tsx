import { act, screen, waitFor } from '@testing-library/react-native';

import { open } from '@/core/navigation';
import { goodsOf, priceOf } from '@/sandbox/books/goods/goods';
import { findSupplier } from '@/sandbox/books/goods/sellers';
import { openRouteAs } from '@/tests/openRoute';
import { asked, leadsTo, press, see } from '@/tests/person';

test('the price turns with each tap, and begins rising again after another order', async () => {
  const { town } = await openRouteAs('13800000004', 'SupplierStorePage', { supplierId: '8003' });
  await see('主营：产地鲜果');
  await see(`回头率：${findSupplier(town, '8003').returnRate}%`);
  const orders = () =>
    asked(town, 'supplierProduct/supplierShopDetail').map(
      ({ params }) => (params as { orderType: string }).orderType,
    );
  for (const [at, title] of [/^价格/, /^价格/, /^新品/, /^价格/].entries()) {
    await press(title);
    await waitFor(() => expect(orders()).toHaveLength(at + 2));
  }
  expect(orders()).toEqual(['0', '2', '3', '4', '2']);
  const [cheapest] = goodsOf(town, '8003')
    .filter(({ onShelf }) => onShelf)
    .sort((a, b) => priceOf(a) - priceOf(b));
  await waitFor(() =>
    expect(screen.getAllByRole('button', { name: /已售/ })[0]).toHaveTextContent(cheapest!.title, {
      exact: false,
    }),
  );
  const { id: productId, title } = cheapest!;
  await leadsTo([[title, 'ProductDetails', { productId, cloudStoreId: '', source: 'purchase' }]]);

  act(() => open('SupplierStorePage', { supplierId: '8026' }));
  await see('一湖秋蟹庄');
  await see('暂无商品...');
});
