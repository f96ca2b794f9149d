/*
 * Runs both activity pages against the sandbox server: it pages through the list with one failed
 * request on the way, then opens a product and compares it with the sandbox's own data.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { findProduct, productsAround } from '@/sandbox/books/goods/goods';
import { storeProduct } from '@/sandbox/books/goods/goodsViews';
import { planNext } from '@/sandbox/server/door';
import { openRoute } from '@/tests/openRoute';
import { asked, opened, press, see } from '@/tests/person';

// A fixed position, so that the products around it can be worked out again at the end of the test.
jest.mock('@/platform/position', () => ({
  findPosition: async () => ({ latitude: 30.27, longitude: 120.15 }),
}));

const path = 'product/storeActivityProductSearch';

/**
 * Reports a scroll that has come to rest at the very end: the offset 900 and the visible 600 make
 * up the content's 1500.
 */
const restAtEnd = () =>
  act(async () =>
    fireEvent(screen.getAllByTestId('line')[0]!, 'momentumScrollEnd', {
      nativeEvent: {
        contentOffset: { x: 0, y: 900 },
        contentSize: { width: 375, height: 1500 },
        layoutMeasurement: { width: 375, height: 600 },
      },
    }),
  );

test.each([
  ['ShoppingActivities', '0'],
  ['SelectedListing', '1'],
] as const)(
  '%s pages activity %s to its end, past a failed page, and opens a product',
  async (route, activityType) => {
    const { town } = await openRoute(route);
    await screen.findAllByTestId('line');
    // Planned only after the first rows are there, so that the failure hits page 2 and not page 1.
    planNext(town, { path, state: 500 });
    await restAtEnd();
    await press('加载失败，点击重试');
    await waitFor(() => expect(asked(town, path)).toHaveLength(3));
    // Four more rests, though one page is left: those after page 3 must not ask for anything. The
    // short wait lets a running request finish first.
    for (let times = 0; times < 4; times++) {
      await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
      await restAtEnd();
    }
    // Page 2 appears twice, as the failed request and its retry. The lengths must match too, so a
    // surplus request fails the test.
    expect(asked(town, path).map(({ params }) => params)).toMatchObject(
      ['1', '2', '2', '3'].map((pageNum) => ({ activityType, pageNum })),
    );

    const { title } = town.products.find((each) => screen.queryByText(each.title))!;
    await press(title);
    const { productId, ...rest } = (await opened('ProductDetails')) as { productId: string };
    const product = findProduct(town, productId);
    expect(product.title).toBe(title);
    expect(productsAround(town, 30.27, 120.15)).toContain(product);
    expect(rest).toEqual({ cloudStoreId: storeProduct(town, product).cloudStoreId ?? '' });
    await see('加入购物车');
  },
);
