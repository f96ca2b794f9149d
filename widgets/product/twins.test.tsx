/*
 * Checks that pages keep two entries of the same product apart when different cloud stores sell
 * it. Server replies are altered on their way in, so that each known product list gains a twin of
 * its first row. Each case opens a page, taps the twin and checks that its own store reaches the
 * details page. Going back must still show the original's title.
 */
import { act } from '@testing-library/react-native';

import { orderStates } from '@/api/shopping/orders';
import { navigationRef, push, type RootParamList, type RouteName } from '@/core/navigation';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { ids } from '@/sandbox/books/residents';
import type { Town } from '@/sandbox/town';
import { neutral, openRouteAs } from '@/tests/openRoute';
import { opened, press, see } from '@/tests/person';

jest.mock('@/platform/position', () => ({
  findPosition: async () => ({ latitude: 30.27, longitude: 120.15 }),
}));

type Goods = { id?: string; productId?: string; cloudStoreId?: string; productTitle?: string };

/**
 * Whole field names only; other lists in a reply stay as they are.
 */
const lists = /^(storeProduct|guessLikeProduct|productDetail)DtoList$|^purchaseFavoriteProductDto$/;
const twin = { cloudStoreId: 'their shop', productTitle: '别家的' };

/** Each list has its first product once more, as another cloud store sells it. */
function sellTwice() {
  // Kept so that the replacement can pass each call on; calling global.fetch inside it would call
  // itself.
  const line = global.fetch;
  global.fetch = async (...call) => {
    const response = await line(...call);
    const reply = (await response.json()) as { data?: Record<string, Goods[]> };
    for (const [name, rows] of Object.entries(reply.data ?? {})) {
      // The order of the spreads matters: a row's own id replaces the marker, which stays only
      // where a row is known by productId alone. The store and title of the twin come last and
      // win.
      if (lists.test(name)) rows.splice(1, 0, { id: 'not the product', ...rows[0], ...twin });
    }
    // The body can be read only once, so the altered reply needs a new response.
    return new Response(JSON.stringify(reply), { headers: response.headers });
  };
}

const [customer, keeper] = ['13800000001', '13800000004'];
const done = (town: Town) =>
  town.productOrders.find(
    ({ buyerId, status }) => buyerId === ids.customer && status === orderStates.done,
  )!;
const found = { text: '果', source2: 'search' };

/**
 * The params are a function because the town exists only after the app has been opened.
 */
type Case = [account: string, route: RouteName, params: (town: Town) => object, opens: object];

test.each<Case>([
  [customer, 'Main', () => ({ tab: 'ShoppingMall' }), {}],
  [customer, 'HomeSearchResult', () => ({ ...found, source: 'home' }), { source: 'home' }],
  [customer, 'ShoppingActivities', () => ({}), {}],
  [customer, 'ProductDetails', ({ products }) => ({ productId: products[0]!.id }), { source: '' }],
  [customer, 'ShoppingCartPage', () => ({ source: 'shoppingMall' }), { source: '' }],
  [customer, 'OrderDetailsPage', done, { source: 'shoppingMall' }],
  [keeper, 'HomeSearchResult', () => ({ ...found, source: 'purchase' }), { source: 'purchase' }],
  [keeper, 'SupplierStorePage', () => ({ supplierId: '8003' }), { source: 'purchase' }],
])('as %s, %s lists what two cloud stores sell twice', async (account, route, params, opens) => {
  // The app opens first on a neutral route, so the page under test loads its lists after fetch has
  // been replaced.
  const { town } = await openRouteAs(account, neutral);
  await DeviceStorage.save('adcode', { latitude: 30.27, longitude: 120.15 });
  sellTwice();
  await act(async () => push(route, params(town) as RootParamList[typeof route]));
  await press(twin.productTitle);
  // Must be the product's real id: the marker would match no entry of the town, and the lookup of
  // the title below would throw.
  const { productId, ...rest } = (await opened('ProductDetails')) as { productId: string };
  expect(rest).toMatchObject({ cloudStoreId: twin.cloudStoreId, ...opens });
  await act(async () => navigationRef.goBack());
  await see([...town.products, ...town.supplies].find(({ id }) => id === productId)!.title);
});
