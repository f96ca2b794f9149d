import { act } from '@testing-library/react-native';

import { push } from '@/core/navigation';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { productsAround } from '@/sandbox/books/goods/goods';
import { sellerOf } from '@/sandbox/books/goods/sellers';
import type { Town } from '@/sandbox/town';
import { neutral, openRouteAs } from '@/tests/openRoute';
import { leadsTo, see, sent } from '@/tests/person';

const place = { latitude: 30.27, longitude: 120.15 };

const soldByCloudStore = (town: Town) =>
  productsAround(town, place.latitude, place.longitude).find(
    ({ sellerId }) => sellerOf(town, sellerId).kind === 'cloudStore',
  )!;

test.each([
  ['a customer', { source: 'shoppingMall' }, soldByCloudStore, ''],
  ['a station', {}, (town: Town) => town.supplies[1]!, 'purchase'],
] as const)(
  'goods like those in the cart of %s open where they are sold',
  async (_, cart, find, source) => {
    const { town } = await openRouteAs('13800000009', neutral);
    await DeviceStorage.save('adcode', place);
    const product = find(town);
    for (const each of [...town.products, ...town.supplies]) each.onShelf = each === product;
    act(() => push('ShoppingCartPage', cart));
    await see(product.title);
    expect(await sent(town, 'product/guessLikeProduct')).toMatchObject({
      latitude: '30.27',
      longitude: '120.15',
    });
    const shown = {
      productId: product.id,
      cloudStoreId: source ? '' : product.sellerId,
      ...{ source, productType: 'sellWell' },
    };
    await leadsTo([[product.title, 'ProductDetails', shown]]);
  },
);
