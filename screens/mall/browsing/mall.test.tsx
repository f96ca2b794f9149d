/*
 * Tests the mall as a person uses it, by pressing what is on the screen, against a sandbox server
 * that keeps a record of the requests it heard. Most tests open the tab, act, and then look at the
 * latest search sent, at the page that was opened or at what is shown. The phone's position is
 * mocked and set before each test, so a test can replace it with a refusal or with an answer that
 * comes later.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef, push } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { chooseLocation, readLocation } from '@/core/storage/locationRecords';
import { findPosition } from '@/platform/position';
import { productsAround } from '@/sandbox/books/goods/goods';
import { storeProduct } from '@/sandbox/books/goods/goodsViews';
import { sellerOf } from '@/sandbox/books/goods/sellers';
import { handlers } from '@/sandbox/handlers';
import { refuse } from '@/sandbox/server/call';
import { planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { neutral, openRoute } from '@/tests/openRoute';
import { leadsTo, opened, press, pressAndWait, see } from '@/tests/person';

jest.mock('@/platform/position');
jest.mock('@/platform/clipboard', () => ({ readClipboard: async () => '' }));

const hangzhou = { latitude: 30.28, longitude: 120.15 };

/**
 * In the order in which they were heard, so at(-1) is the newest. The values are compared as text,
 * as in '104.06'.
 */
const searches = (town: Town) =>
  town.heard
    .filter(({ path }) => path === 'product/storeProductSearch')
    .map(({ params }) => params as Record<string, string>);

/**
 * Waits for text from the product rows, so a test starts with the first list loaded and its search
 * already recorded.
 */
const openMall = async () => {
  const { town } = await openRoute('Main', { tab: 'ShoppingMall' });
  await screen.findAllByText(/人消费/);
  return town;
};

// Set again each time, as two of the tests below put another answer in its place.
beforeEach(() => jest.mocked(findPosition).mockResolvedValue(hangzhou));

// The reply for fruit is held back while pets are chosen, so the older answer comes after the
// newer one and must not replace it.
test('only the newest choice fills the list', async () => {
  const town = await openMall();
  planNext(town, { path: 'product/storeProductSearch', delay: 150 });
  fireEvent.press(await screen.findByText('新鲜水果'));
  // The request for fruit has to be on its way before the next press, or the planned delay could
  // fall on the one for pets.
  await waitFor(() => expect(searches(town).at(-1)?.categoryId).toBe('fruit'));
  fireEvent.press(screen.getByText('宠物用品'));
  const isShown = (category: string) =>
    town.products.some(
      ({ parentCategory, title }) => parentCategory === category && screen.queryByText(title),
    );
  await waitFor(() => expect(isShown('pet')).toBe(true));
  // Longer than the delay of 150, so the late reply has arrived by the time the list is looked at.
  await act(() => new Promise((resolve) => setTimeout(resolve, 250)));
  expect([isShown('pet'), isShown('fruit')]).toEqual([true, false]);
});

// Names and ids are taken from the server's own replies, so the test holds when the sandbox's
// categories change, as long as there are enough of them.
test('the bars lead on, and a category to its goods', async () => {
  await openMall();
  const { data } = await HttpClient.get('productCategory/storeProductCategoryInit', {});
  const search = { text: '', source2: '', hotCategory: 1 };
  const hot = data!.hotCategory![1]!;
  await leadsTo([
    [
      /^位置/,
      'ChoiceLocationAddr',
      expect.objectContaining({ ...hangzhou, source: 'shoppingmall', cityName: '杭州市' }),
    ],
    ['搜一搜您感兴趣的商品', 'SearchPage', { source: 'shopMall', text: '', source2: 'search' }],
    ['分类', 'ClassifyPage', { data: expect.objectContaining({ hotCategory: data!.hotCategory }) }],
    [hot.categoryName, 'HomeSearchResult', { ...search, categoryId: hot.id }],
  ]);
  const { id: parentCategoryId, categoryName } = data!.firstLevelCategory![2]!;
  const below = await HttpClient.get('productCategory/productCategorySimpleInfo', {
    parentCategoryId,
  });
  const inner = below.data![1]!;
  // The categories below are asked for when their parent is chosen, so the test waits for one of
  // them before pressing it.
  await press(categoryName);
  await see(inner.categoryName);
  // The same search as before except for hotCategory, which is 0 once a first-level category is
  // chosen.
  const toInner = { ...search, hotCategory: 0, categoryId: inner.id };
  await leadsTo([[inner.categoryName, 'HomeSearchResult', toInner]]);
});

// Starts on a neutral page, because the shelves must be changed before the mall asks for its
// goods.
test('a product opens in the cloud store that lists it', async () => {
  const { town } = await openRoute(neutral);
  const { id, title, sellerId } = productsAround(town, hangzhou.latitude, hangzhou.longitude).find(
    ({ sellerId }) => sellerOf(town, sellerId).kind === 'cloudStore',
  )!;
  // Takes every other product off the shelf, so the one title looked for is sure to be in the
  // list.
  for (const product of town.products) product.onShelf = product.id === id;
  await act(async () => push('Main', { tab: 'ShoppingMall' }));
  await press(title);
  expect(await opened('ProductDetails')).toEqual({
    productId: id,
    cloudStoreId: sellerId,
    productType: 'sellWell',
  });
});

test.each([
  ['the mall', () => push('Main', { tab: 'ShoppingMall' })],
  ['a search', () => push('HomeSearchResult', { text: '水果', source2: 'search' })],
])('in %s, rows that carry only a productId are told apart and opened', async (_, show) => {
  const { town } = await openRoute(neutral);
  const goods = town.products.filter(({ onShelf }) => onShelf).slice(0, 2);
  // The undefined id comes after the spread and so removes the one from storeProduct; productId is
  // then all that tells the two rows apart.
  const rows = goods.map((each) => ({
    ...storeProduct(town, each),
    id: undefined,
    productId: each.id,
  }));
  const search = jest
    .spyOn(handlers, 'product/storeProductSearch')
    .mockReturnValue({ storeProductDtoList: rows, total: 2, hasNextPage: false });
  await act(async () => show());
  // Seeing the second title shows that both rows are drawn. With a shared key one could take the
  // other's place.
  await see(goods[1]!.title);
  await press(goods[0]!.title);
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ productId: goods[0]!.id });
  search.mockRestore();
});

// Covers three rules of the panel: 不包邮 replaces 包邮, a guarantee pressed twice is unmarked again,
// and a price is tidied, here from '.5元' to '0.5'.
test('what is marked in the filter is what is sent', async () => {
  const town = await openMall();
  const mark = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
  fireEvent.press(screen.getByText('筛选'));
  await screen.findByText('是否包邮');
  mark('包邮');
  mark('不包邮');
  mark('正品保障');
  mark('七天退换');
  mark('正品保障');
  fireEvent.changeText(screen.getByPlaceholderText('最高价格'), '.5元');
  fireEvent.press(screen.getByText('确定'));
  await waitFor(() =>
    expect(searches(town).at(-1)).toMatchObject({
      freeShipping: '0',
      serviceGuaranteeList: '1',
      highestPrice: '0.5',
      pageNum: '1',
    }),
  );
  // Opened a second time, the panel has to show the values that were sent, the tidied price
  // included.
  fireEvent.press(screen.getByText('筛选'));
  await waitFor(() => expect(screen.getByPlaceholderText('最高价格').props.value).toBe('0.5'));
  expect(screen.getByRole('checkbox', { name: '不包邮' })).toBeChecked();
  expect(screen.getByRole('checkbox', { name: '正品保障' })).not.toBeChecked();
});

// One brand without any guarantee is enough for the filter to open; two empty lists aren't.
test.each([
  ['no criteria', [], false],
  ['a single brand', [{ id: '1', brandName: '山野' }], true],
])('whether the filter opens with %s', async (_, productBrandSimpleDtoList, opens) => {
  const criteria = jest
    .spyOn(handlers, 'product/storeProductSearchScreeningCriteriaInit')
    .mockReturnValue({ productBrandSimpleDtoList, serviceGuaranteeDetailSimpleDtoList: [] });
  await openMall();
  // Restored before the press, so the outcome rests on the criteria that came when the mall was
  // opened.
  criteria.mockRestore();
  await pressAndWait('筛选');
  expect(!!screen.queryByText('是否包邮')).toBe(opens);
});

// The refusal holds for one call. The press leads to a second, which reaches the real handler, and
// the filter opens without another press.
test('the filter asks again for criteria that didn’t come at the start', async () => {
  jest
    .spyOn(handlers, 'product/storeProductSearchScreeningCriteriaInit')
    .mockImplementationOnce(() => refuse(400, '请稍后重试'));
  await openMall();
  await press('筛选');
  await see('是否包邮');
});

// The filter is asked for, the page left, and the criteria arrive in the meantime. Back in the
// mall the drawer must be closed, and a new press must still open it.
test('criteria that come late open no filter for someone who has been elsewhere', async () => {
  const path = 'product/storeProductSearchScreeningCriteriaInit';
  jest.spyOn(handlers, path).mockImplementationOnce(() => refuse(400, '请稍后重试'));
  const town = await openMall();
  // Planned after the mall has opened, so the delay falls on the request made by the press.
  planNext(town, { path, delay: 100 });
  await press('筛选');
  await act(async () => push(neutral));
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  await act(async () => navigationRef.goBack());
  expect(screen.queryByText('是否包邮')).toBeNull();
  await press('筛选');
  await see('是否包邮');
});

// The position is held back until a place has been chosen by hand, and must not overwrite that
// choice when it comes. It still counts elsewhere: the home record gets its city.
test('a place chosen while the phone is located stays chosen', async () => {
  let found: (position: typeof hangzhou) => void = () => {};
  // The promise hands out its resolve function, so the test decides when the phone is located.
  jest.mocked(findPosition).mockReturnValue(new Promise((resolve) => (found = resolve)));
  const { town } = await openRoute('Main');
  await waitFor(() => expect(findPosition).toHaveBeenCalled());
  await chooseLocation('adcodeShoppingMall', {
    shoppingMallhomeLatitude: 30.57,
    shoppingMallhomeLongitude: 104.06,
    shoppingMalladdressName: '玉林公园',
  });
  await act(async () => found(hangzhou));
  fireEvent.press(screen.getByText('商城'));
  await screen.findByText('玉林公园');
  await waitFor(() => expect(searches(town).at(-1)?.longitude).toBe('104.06'));
  expect((await readLocation('adcodeHome'))?.homeCityName).toBe('杭州市');
});

// An undefined position stands for the refusal. Until a city is chosen no search may go out, as
// there are no coordinates to send; afterwards the search carries those of the city.
test('a refused position is remembered, and the city asked for', async () => {
  jest.mocked(findPosition).mockResolvedValue(undefined);
  const { town } = await openRoute('Main', { tab: 'ShoppingMall' });
  await press('选择城市');
  expect(await DeviceStorage.get('authorizationRefusal')).toBe(true);
  expect(searches(town)).toEqual([]);
  // A municipality has no cities to choose from.
  fireEvent.press(await screen.findByText('上海市'));
  await screen.findAllByText(/人消费/);
  expect(await readLocation('adcode')).toMatchObject({
    provinceName: '上海市',
    cityName: '上海市',
  });
  expect(searches(town).at(-1)?.longitude).toBe('121.4737');
});
