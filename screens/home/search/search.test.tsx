/*
 * Opens the search, result and category screens by route and acts on them as a person would,
 * through labels and visible texts. The sandbox town returned by openRoute records the requests it
 * hears, and the tests judge the screens by those requests, by the routes that open and by what
 * stays in storage. Most steps press or type first and then wait for the latest request to one
 * path, because a reply and the next render arrive later. Expected figures come either from fixed
 * sandbox residents or from asking the sandbox the same thing as the screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'react-native';

import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { chooseLocation } from '@/core/storage/locationRecords';
import { findPosition } from '@/platform/position';
import { findProduct } from '@/sandbox/books/goods/goods';
import { ids } from '@/sandbox/books/residents';
import { findPost, hottestFirst, postsBy } from '@/sandbox/books/social/posts';
import { planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { openRoute, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, gone, leadsTo, opened, press, pressable, see, sent, type } from '@/tests/person';

// Jest lifts this call above the imports, so the screens already load the mocked module.
jest.mock('@/platform/position');

beforeEach(() => {
  // Set anew before each test, so the test that takes the position away doesn't spoil the ones
  // after it.
  jest.mocked(findPosition).mockResolvedValue({ latitude: 30.28, longitude: 120.15 });
  // Answers at once with a size of 4 by 3, so that layouts which wait for a picture's size go on
  // without loading one.
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(((_: string, told: (w: number, h: number) => void) =>
      told(4, 3)) as typeof Image.getSize);
});

const products = 'product/storeProductSearch';
/**
 * Compares only the newest request to the path, and only the named params. Before the first
 * request the optional chain gives undefined, which fails the match, so waitFor tries again.
 */
const asks = (town: Town, path: string, params: object) =>
  waitFor(() => expect(asked(town, path).at(-1)?.params).toMatchObject(params));

/**
 * Typing alone sends nothing; the submit event starts the search. The async act lets the promises
 * it sets off settle before the test goes on.
 */
async function search(field: string, text: string) {
  await type(field, text);
  await act(async () => fireEvent(screen.getByLabelText(field), 'submitEditing'));
}

test('a word is searched and kept without its blanks, and keeps its place', async () => {
  const { town } = await openRoute('SearchPage', { source: 'shopMall', text: '' });
  await DeviceStorage.save('goodsSearchData', ['牛奶', '大米']);
  // Two blanks trim to an empty word, so the toast appears and the route stays where it is.
  await search('搜索关键字', '  ');
  await see('请输入搜索关键字哦～');
  expect(routeInFront()).toBe('SearchPage');

  await search('搜索关键字', ' A&B 100% ');
  // Only the outer blanks go: the inner blank, the ampersand and the percent sign must reach the
  // server as typed.
  await asks(town, products, { keywords: 'A&B 100%' });
  expect(await sent(town, products)).not.toHaveProperty('categoryLevel');
  await see('暂无搜索项，换一个试一试...');
  await press('取消');
  await press('大米');
  await asks(town, products, { keywords: '大米' });
  // The new word went to the front of the two saved ones. Searching 大米 again neither doubled it
  // nor moved it from its last place.
  expect(await DeviceStorage.get('goodsSearchData')).toEqual(['A&B 100%', '牛奶', '大米']);
});

test.each([
  ['cloud', '露营', 'cloudSearchData', 'CloudSearchResult', { keyWords: '水果' }],
  ['service', '露营', 'serviceSearchData', 'HomeSearchResult', { source: 'service' }],
  ['purchase', '耳机', 'purchaseSearchData', 'HomeSearchResult', { source: 'purchase' }],
] as const)(
  'the search of %s offers %s, keeps its words in %s and finds in %s',
  async (source, hotWord, key, route, to) => {
    await openRouteAs('13800000004', 'SearchPage', { source });
    await see(hotWord);
    await search('搜索关键字', '水果');
    const found = { text: '水果', source2: 'search', nearServices: undefined };
    // Only HomeSearchResult gets the common params merged with the row's own; the cloud route
    // takes its keyWords and nothing else. toEqual ignores keys that are undefined, so
    // nearServices may be absent.
    expect(await opened(route)).toEqual(route === 'HomeSearchResult' ? { ...found, ...to } : to);
    await waitFor(async () => expect(await DeviceStorage.get(key)).toEqual(['水果']));
  },
);

test('typing asks nothing; a tab takes the text, resets the order and keeps the filter', async () => {
  const { town } = await openRoute('HomeSearchResult', {
    text: '水果',
    source: 'home',
    source2: 'search',
  });
  // Waits for the first results, so that the requests of opening don't mix with those of the
  // presses below.
  await screen.findAllByText(/人消费/);
  await press('价格');
  await press('筛选');
  await press('包邮');
  await press('确定');
  await asks(town, products, { sortAttr: '5', desc: '0', freeShipping: '1' });
  // Counts the requests to every path, so a request that typing sent anywhere would show.
  const before = town.heard.length;
  await type('搜一搜你感兴趣的商品', '服务站');
  expect(town.heard).toHaveLength(before);

  fireEvent.press(screen.getByRole('tab', { name: '服务站' }));
  await press('评分');
  await asks(town, 'stationProduct/getServiceStationSearch', {
    keywords: '服务站',
    isSortByScore: '1',
  });
  await screen.findAllByText(/已售:/);
  await press('商品');
  // Back on the goods, the price order 5 and 0 has given way to 0 and 1, while the typed text and
  // the free shipping filter are still sent.
  await asks(town, products, { keywords: '服务站', sortAttr: '0', desc: '1', freeShipping: '1' });
});

test('the order that holds already still sends what was typed since', async () => {
  const { town } = await openRoute('HomeSearchResult', { text: '水果', source2: 'search' });
  await press('销量');
  await asks(town, products, { keywords: '水果', sortAttr: '3' });
  await type('搜一搜你感兴趣的商品', '牛奶');
  // The order is already 3, so the choice itself changes nothing; the request goes out because
  // each choice also submits, and it picks up the new keyword.
  await press('销量');
  await asks(town, products, { keywords: '牛奶', sortAttr: '3' });
});

test('without a position the search says so and asks nothing', async () => {
  jest.mocked(findPosition).mockResolvedValue(undefined);
  const { town } = await openRoute('HomeSearchResult', { text: '水果', source2: 'search' });
  await see(/^定位失败/);
  // The toast is awaited first, so the count is taken after the search has given up on a place.
  expect(asked(town, products)).toHaveLength(0);
});

test('a new search closes the menu of orders', async () => {
  await openRoute('HomeSearchResult', { text: '水果', source: 'home', source2: 'search' });
  await screen.findAllByText(/人消费/);
  await press('综合');
  await see('评论由高到低');
  await search('搜一搜你感兴趣的商品', '茶');
  await gone('评论由高到低');
});

test('the page that is opened without an area searches the mall', async () => {
  const { town } = await openRoute('SearchPage');
  await press('牛奶');
  await asks(town, products, { keywords: '牛奶' });
});

test.each([
  [undefined, '104.06'],
  ['services', '121.47'],
] as const)(
  'a category opened with source %s is searched around its own place',
  async (source, longitude) => {
    const fruit = { id: 'fruit', categoryName: '新鲜水果' };
    // Two tabs are expected below in both cases, although the services case passes in only one
    // category.
    const firstLevelCategory = source ? [fruit] : [{ id: '', categoryName: '热门' }, fruit];
    const { town } = await openRoute('ClassifyPage', { data: { firstLevelCategory }, source });
    // Both places are stored with different longitudes, so the number in the request tells which
    // record the page read.
    await chooseLocation('adcodeShoppingMall', { shoppingMallhomeLongitude: 104.06 });
    await chooseLocation('adcodeService', { serviceLongitude: 121.47 });
    expect(await screen.findAllByRole('tab')).toHaveLength(2);
    const origin = { source: 'shopMall', text: '', nearServices: !!source };
    await leadsTo([['试一试搜你感兴趣的商品', 'SearchPage', origin]]);
    // Makes one request for the grid fail, so that the retry button appears and has to bring the
    // grid back.
    planNext(town, { path: 'productCategory/productCategorySimpleInfo', state: 500 });
    await press('新鲜水果');
    await press('重试');
    await press('浆果樱桃');
    await asks(town, products, { categoryId: 'fruit-berry', categoryLevel: '2', longitude });
  },
);

test('a late reply doesn’t put its category’s grid beside another row', async () => {
  const firstLevelCategory = [
    { id: 'fruit', categoryName: '新鲜水果' },
    { id: 'seafood', categoryName: '水产' },
  ];
  const path = 'productCategory/productCategorySimpleInfo';
  const { town } = await openRoute('ClassifyPage', {
    data: { firstLevelCategory },
    source: 'services',
  });
  // The reply takes 500 ms and the wait below 700 ms, so it arrives while the other row is chosen.
  planNext(town, { path, delay: 500 });
  await press('新鲜水果');
  // Makes sure that the slow request is under way before the row changes; otherwise there might be
  // no late reply to test.
  await sent(town, path);
  await press('水产');
  await act(() => new Promise((resolve) => setTimeout(resolve, 700)));
  expect(screen.queryByText('浆果樱桃')).toBeNull();
  // Shows that the grid does exist for this row, so its absence above was not for want of data.
  await press('新鲜水果');
  await see('浆果樱桃');
});

test('each cloud store has the stars of its score, and a tab forgets its order’s title', async () => {
  await openRoute('HomeSearchResult', { text: '店', source: 'home', source2: 'search' });
  await press('云店');
  await see(/获赞:/);
  const stars = screen.getAllByLabelText(/^[\d.]+星$/).map(({ props }) => props.accessibilityLabel);
  // The stars are half the score: 10 gives 5, 8 gives 4 and 7 gives 3.5.
  expect(stars).toEqual(['5星', '4星', '3.5星']);
  for (const score of [10, 8, 7]) screen.getByText(`${score}分`);

  await press('综合');
  await press('人气从高到低');
  // The menu now carries the name of the chosen order. Leaving for another tab and coming back
  // must restore the first title and select it.
  await gone('综合');
  await press('商品');
  await see('综合');
  await press('云店');
  expect(await screen.findByRole('button', { name: /^综合/ })).toBeSelected();
});

test.each([
  [
    '服务站',
    ['湖心岛服务站', / 9分 已售:930929分钟2.2km$/],
    ['ServiceStationShop', { serviceStationId: '7017' }],
    'stationProduct/getServiceStationSearch',
    { 评分: 'isSortByScore', 销量: 'isSortByMonthSale' },
  ],
  [
    '云店',
    ['王芳的小厨房', / 7分 粉丝:41 获赞:1635进店$/],
    ['MyCloudPage', { userId: ids.cloudStore, currentIndex: 3 }],
    'cloudStoreCommon/getCloudStoreSearchInfo',
    { 人气: 'isPopularitySort', 粉丝: 'isFansNumSort', 获赞: 'isLikeSort' },
  ],
] as const)(
  'each %s tells its figures, leads to its own page and is ordered as asked',
  async (tab, [name, figures], [route, to], path, orders) => {
    const { town } = await openRoute('HomeSearchResult', {
      text: '店',
      source: 'home',
      source2: 'search',
    });
    await press(tab);
    // The texts of a row are joined without separators, which is why the figures run into each
    // other in the patterns.
    expect(await pressable(name)).toHaveTextContent(figures);
    await leadsTo([[name, route, to]]);
    const flags: string[] = Object.values(orders);
    // Expects exactly one flag to be 1 and the others 0, so an order left on from the press before
    // fails the test.
    const isOrderedBy = (flag: string) =>
      asks(town, path, Object.fromEntries(flags.map((each) => [each, each === flag ? '1' : '0'])));
    for (const [title, flag] of Object.entries(orders)) {
      await press(title);
      await isOrderedBy(flag);
    }
    // It is called after what was chosen in it.
    let menu = '综合';
    for (const [title, flag] of Object.entries(orders)) {
      // The chosen order's name can stand both on the menu and on its own button; the first match
      // is taken as the menu.
      fireEvent.press(screen.getAllByText(menu)[0]!);
      await press(new RegExp(`^${title}[从由]高到低$`));
      await isOrderedBy(flag);
      menu = title;
    }
    // A blank search from a filled list shows the toast and also empties the list, rather than
    // leaving the old results.
    await search('搜一搜你感兴趣的商品', '  ');
    await see('请输入搜索关键字哦～');
    await see('暂无搜索项，换一个试一试...');
  },
);

test.each([
  ['商品', /^南枝记 妃子笑荔枝/],
  ['服务站', /^沙田里 麒麟西瓜/],
])('a product found among %s opens as itself', async (tab, title) => {
  const { town } = await openRoute('HomeSearchResult', {
    text: '水果',
    source: 'home',
    source2: 'search',
  });
  await press(tab);
  await press(title);
  // The id is whatever the sandbox lists first under that title, so it is looked up in the town
  // and checked by its title instead of a fixed value.
  const { productId, ...rest } = (await opened('ProductDetails')) as { productId: string };
  expect(findProduct(town, productId).title).toMatch(title);
  expect(rest).toEqual({ cloudStoreId: '', source: 'home', productType: 'sellWell' });
});

test('a picture of a cloud store leads to its post', async () => {
  const { town } = await openRoute('HomeSearchResult', {
    text: '王芳',
    source: 'home',
    source2: 'search',
  });
  await press('云店');
  const [, second] = await screen.findAllByLabelText('查看动态');
  fireEvent.press(second!);
  const { newsId } = (await opened('InformationDetailsPage')) as { newsId: string };
  // The second picture must lead to the second hottest post, so opening the first one by mistake
  // would fail.
  expect(findPost(town, newsId)).toBe(hottestFirst(postsBy(town, ids.cloudStore))[1]);
});

test('a hot topic leads to its page', async () => {
  await openRoute('SearchPage', { source: 'cloud' });
  // Asks for the same topics as the page shows, so the test holds no copy of their titles.
  const hot = await act(() =>
    HttpClient.get('cloudStoreCommon/hotTopic', { pageNum: 1, pageSize: 10 }),
  );
  const topic = hot.data!.cloudStoreTopicInfoDtoList![1]!;
  await leadsTo([
    [new RegExp(`^${topic.topicTittle}`), 'TopicDetailsPage', { topicId: topic.id }],
    ['更多热搜', 'AdtopicPage'],
  ]);
});

test("a station's category lists its own supplies, which open for a purchase", async () => {
  const { town } = await openRouteAs('13800000004', 'ClassifyPage');
  const offer = 'order/status/serviceStationPurchaseInformation';
  const hot = await HttpClient.get(offer, { parentCategoryId: '' });
  const { id: productId, productTitle } = hot.data!.productDetailDtoList![1]!;
  expect(await pressable(new RegExp(productTitle!))).toHaveTextContent(/已售\d+件/);
  await leadsTo([
    ['试一试搜你感兴趣的商品', 'SearchPage', { source: 'purchase', text: '' }],
    [
      new RegExp(productTitle!),
      'ProductDetails',
      { productId, cloudStoreId: '', source: 'purchase' },
    ],
  ]);
  // From here the supplies come from the chosen subcategory, and their details open with a
  // productType, which those of the first list lack.
  await press('新鲜水果');
  await press('浆果樱桃');
  const path = 'product/serviceStationSecondaryClassification';
  const query = { parentCategoryId: 'fruit-berry', orderByType: 3, productType: 0 } as const;
  await asks(town, path, { parentCategoryId: 'fruit-berry' });
  const { data } = await HttpClient.get(path, { ...query, pageSize: 10, pageNum: 1 });
  const product = data!.secondaryClassificationDetailDtoList![1]!;
  // Hides the imported helper of the same name for the rest of this test.
  const opened = {
    productId: product.id,
    cloudStoreId: '',
    source: 'purchase',
    productType: 'sellWell',
  };
  await leadsTo([[new RegExp(product.productTitle!), 'ProductDetails', opened]]);
  for (const [title, orderByType] of Object.entries({ 销量: '0', 新品: '4' })) {
    await press(title);
    await asks(town, path, { orderByType });
  }
});

test('a station sorts, narrows and filters supplies', async () => {
  const path = 'product/purchaseConditionSearchInformation';
  const { town } = await openRouteAs('13800000004', 'HomeSearchResult', {
    text: '水果',
    source: 'purchase',
    source2: 'search',
  });
  await screen.findAllByText(/成交额:/);
  // Pressing the price again switches between 1 and 2. After another order it starts at 1 again,
  // as the last row shows.
  for (const [title, orderByType] of [
    ['价格', '1'],
    ['价格', '2'],
    ['价格', '1'],
    ['综合', '3'],
    ['成交额', '0'],
    ['价格', '1'],
  ] as const) {
    await press(title);
    await asks(town, path, { orderByType });
  }
  await press('平台活动');
  // Narrowing keeps the price order chosen last and starts again from the first page.
  await asks(town, path, { productName: '水果', orderByType: '1', productType: '1', pageNum: '1' });
  await press('筛选');
  await press('坏单包赔');
  await type('请输入起批数量', '3');
  await type('最低价格', '5');
  await type('最高价格', '90');
  await press('确定');
  // One guarantee was chosen, so its list is a single id without a comma; no brand was chosen, so
  // that list is sent empty.
  await asks(town, path, {
    serviceGuaranteeIdList: expect.stringMatching(/^\w+$/),
    productBrandIdList: '',
    stockNumber: '3',
    floorPrice: '5',
    ceilingPrice: '90',
  });
});
