import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { navigationRef, push, type RootParamList } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { saveAddressRecord } from '@/core/storage/addressRecords';
import { addressesOf } from '@/sandbox/books/addresses';
import { cartOf } from '@/sandbox/books/goods/cart';
import type { Product } from '@/sandbox/books/goods/goods';
import { shippingOf } from '@/sandbox/books/goods/shipping';
import { yuan } from '@/sandbox/books/money';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, pass, press, pressAndWait, pressRefused, see, sent, turnTo } from '@/tests/person';

jest.mock('@/platform/position', () => ({
  findPosition: async () => ({ latitude: 30.27, longitude: 120.15 }),
}));

type Params = Omit<RootParamList['ProductDetails'], 'productId'>;

async function openProduct<One extends Product>(pick: (town: Town) => One, params: Params = {}) {
  const account = params.source === 'purchase' ? '13800000004' : '13800000001';
  const { town } = await openRouteAs(account, neutral);
  const product = pick(town);
  await act(async () => push('ProductDetails', { productId: product.id, ...params }));
  await see('参数');
  return { town, product };
}

const named = (name: string) => (town: Town) =>
  town.products.find(({ title, sellerId }) => title.includes(name) && Number(sellerId) < 7000)!;
const paramsInFront = () => navigationRef.getCurrentRoute()?.params as Record<string, unknown>;
const callBack = () => act(async () => (paramsInFront().refresh as () => void)());
const heard = (town: Town, path: string, times: number) =>
  waitFor(() => expect(asked(town, path)).toHaveLength(times));
const lookup = 'product/productStockChoose';

beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

describe('a customer', () => {
  /** The first stock costs 10.00, the second 11.00, and so on. */
  const twoColumns = (town: Town) => {
    const product = town.products.find(
      ({ options, onShelf, activity }) =>
        onShelf && !activity && options[0]!.values.length > 1 && options.length === 2,
    )!;
    product.stocks.forEach((stock, at) =>
      Object.assign(stock, { number: 9, priceCents: 1000 + at * 100 }),
    );
    return product;
  };

  test('gets the combination on screen, also after a late and a failed lookup', async () => {
    const { town, product } = await openProduct(twoColumns);
    const [first, second, third] = product.stocks;
    await pressAndWait('加入购物车');
    await press(first!.values[1]!);
    await pressAndWait('确定');
    await see('请选择全部参数再提交哦～');

    planNext(town, { path: lookup, delay: 300 });
    await press(first!.values[0]!);
    await press(second!.values[1]!);
    await see('￥11.00');
    await pass(400);
    await see('￥11.00');
    await see(`已选：${second!.values.toReversed().join('/')}`);

    planNext(town, { path: lookup, state: 500, delay: 1000 });
    await press(third!.values[1]!);
    await pressAndWait('确定');
    await see('正在查询价格，请稍后再试');
    await see('请稍后重试');
    await pressAndWait('确定');
    await see('￥12.00');
    expect(asked(town, 'shoppingCard/addProduct')).toEqual([]);

    await press('增加');
    await pressAndWait('确定');
    await see('添加成功，在购物车等亲～');
    expect(cartOf(town, ids.customer)[0]).toMatchObject({ stockId: third!.id, count: 2 });
    await heard(town, 'product/storeProductDetail', 2);
    expect(asked(town, 'product/productSpecificationsInit')).toHaveLength(1);
  });

  test('reads the price of what was confirmed, not of what was only tapped', async () => {
    const { product } = await openProduct(twoColumns);
    const [, confirmed, tapped] = product.stocks;
    await pressAndWait('加入购物车');
    for (const value of confirmed!.values) await press(value);
    await see('￥11.00');
    await pressAndWait('确定');
    await see('添加成功，在购物车等亲～');

    await pressAndWait('加入购物车');
    for (const value of tapped!.values) await press(value);
    await see('￥12.00');
    await pressAndWait('关闭');
    await see(confirmed!.values.join('/'));
    expect(screen.getByText(/^¥\s11\.00$/)).toBeOnTheScreen();
  });

  test('cannot confirm a sold-out combination, and may choose another', async () => {
    const { town, product } = await openProduct(named('牛油果'));
    product.stocks[0]!.number = 0;
    await pressAndWait('立即购买');
    await press(product.stocks[0]!.values[0]!);
    await see('此规格已抢光～');
    expect(screen.getByRole('button', { name: '确定' })).toBeDisabled();
    await press('关闭');
    await pressAndWait('立即购买');
    await press(/&黄柠檬/);
    await heard(town, lookup, 2);
    await pass(20);
    await pressAndWait('确定');
    expect(await sent(town, 'shoppingCard/addProduct')).toMatchObject({
      stockId: product.stocks.at(-1)!.id,
      buyNow: 1,
    });
  });

  test('buys a single specification at once, looking it up again where that had failed', async () => {
    const { town, product } = await openProduct((town) => {
      for (const state of [500, 500]) planNext(town, { path: lookup, state });
      return named('黄柠檬')(town);
    });
    await see('2斤装/四川安岳');
    await heard(town, lookup, 2);
    const stored = addressesOf(town, ids.customer)[1]!;
    await saveAddressRecord('shoppingMallAddress', stored);
    const inCart = cartOf(town, ids.customer).length;
    await pressAndWait('立即购买');
    await see('提交订单');
    const entry = town.cartEntries.at(-1)!;
    expect(entry).toMatchObject({ stockId: product.stocks[0]!.id, count: 1, buyNow: true });
    expect(paramsInFront()).toMatchObject({
      source: 'buy',
      shoppingCartIdList: [entry.id],
      address: { userAddressId: stored.id, serviceStationId: '' },
    });
    expect(cartOf(town, ids.customer)).toHaveLength(inCart);
  });

  test('asks the server for the one specification where several stocks have it', async () => {
    const { town } = await openProduct((town) => {
      const product = named('黄柠檬')(town);
      product.stocks.push({ ...product.stocks[0]!, id: 'another' });
      return product;
    });
    await see('2斤装/四川安岳');
    await pressAndWait('立即购买');
    expect(await sent(town, 'shoppingCard/addProduct')).toMatchObject({ stockId: '', buyNow: 1 });
    await see('商品规格不存在');
  });

  test("meets the cart's limit from its button, and the buy-now limit from the row", async () => {
    const { product } = await openProduct(named('白心火龙果'));
    await pressAndWait('加入购物车');
    await press('增加');
    await see('此商品限购，请检查购物车');
    await press('关闭');
    await pressAndWait(/^已选/);
    await press('增加');
    await press('增加');
    await see(`此商品限购${product.limit}哦～`);
  });

  test('chooses a preferential stock without a lookup', async () => {
    const { town, product } = await openProduct(
      (town) => town.products.find(({ activity, onShelf }) => activity && onShelf)!,
      { productType: 'movingGoods' },
    );
    const stock = product.stocks.findLast(({ number }) => number > 0)!;
    await pressAndWait('加入购物车');
    await press(stock.values[0]!);
    await pressAndWait('确定');
    expect(await sent(town, 'shoppingCard/addProduct')).toMatchObject({
      stockId: stock.id,
      supplierLogisticsCompanyId: '',
    });
    expect(asked(town, lookup)).toEqual([]);
  });

  test('buys through the cloud store that led here, with the company that was picked', async () => {
    const { town, product } = await openProduct(
      (town) => Object.assign(named('黄柠檬')(town), { freightCents: 800 }),
      { cloudStoreId: ids.cloudStore },
    );
    const dearest = shippingOf(town, product).companies[0]!;
    await see('2斤装/四川安岳');
    await press(/^快递公司/);
    await turnTo(dearest.name);
    await press('确定');
    await see(`${yuan(dearest.cents)}元`);
    await pressRefused('加入购物车', town, 'shoppingCard/addProduct');
    await pressAndWait('加入购物车');
    expect(await sent(town, 'shoppingCard/addProduct')).toMatchObject({
      productId: product.id,
      stockId: product.stocks[0]!.id,
      productNum: 1,
      cloudStoreId: ids.cloudStore,
      supplierLogisticsCompanyId: dearest.id,
      buyNow: 0,
    });
  });

  test('sees the freight follow the address', async () => {
    const { town } = await openProduct((town) =>
      Object.assign(named('牛油果')(town), { freightCents: 800 }),
    );
    await see('8.00元');
    await pressAndWait(/^送至/);
    const far = addressesOf(town, ids.customer).find(({ cityName }) => cityName === '成都市')!;
    planNext(town, { path: 'product/chooseLogisticsCompany', delay: 500 });
    for (const address of [addressesOf(town, ids.customer)[0]!, far]) {
      await saveAddressRecord('shoppingMallAddress', address);
      await callBack();
    }
    await act(async () => navigationRef.goBack());
    await see('12.00元');
    await pass(600);
    await see('12.00元');
    await see(/^四川省成都市/);
  });

  test.each([
    ['default', 0],
    ['chosen', 2],
  ])('sees the %s address follow an edit in the book', async (_, row) => {
    const { town } = await openProduct(named('牛油果'));
    if (row) {
      await pressAndWait(/^送至/);
      await pressAndWait(new RegExp(addressesOf(town, ids.customer)[row]!.detailAddress));
      await waitFor(() => expect(routeInFront()).toBe('ProductDetails'));
    }
    await pressAndWait(/^送至/);
    fireEvent.press((await screen.findAllByText('编辑'))[row]!);
    fireEvent.changeText(await screen.findByPlaceholderText(/^请输入详细地址/), '新门牌9号');
    await pressAndWait('保存');
    await waitFor(() => expect(routeInFront()).toBe('AddressAdministrationPage'));
    await act(async () => navigationRef.goBack());
    await see(/新门牌9号$/);
  });

  test('without an address is led to the form, and nothing is added', async () => {
    const { town } = await openProduct((town) => {
      town.addressBook.delete(ids.customer);
      return named('黄柠檬')(town);
    });
    await pressAndWait('加入购物车');
    await see('还没有地址哦～');
    await pressAndWait('确定');
    await see(/保存/);
    expect(routeInFront()).toBe('NewConstructionAddressPage');
    expect(paramsInFront()).toMatchObject({ source: 6, source2: 'P_D' });
    expect(asked(town, 'shoppingCard/addProduct')).toEqual([]);
  });

  test('adds nothing twice, whatever becomes of the replies', async () => {
    const { town, product } = await openProduct(named('黄柠檬'));
    const add = 'shoppingCard/addProduct';
    const look = 'shoppingCard/mallShoppingCartInit';
    const held = () =>
      cartOf(town, ids.customer).find(({ productId }) => productId === product.id)?.count ?? 0;
    const before = held();
    const pressFor = async (answer: string, pieces: number) => {
      await pressAndWait('加入购物车');
      await see(answer);
      expect(held()).toBe(before + pieces);
      await pass(3000);
    };
    planNext(town, { path: add, lose: true });
    await pressFor('添加成功，在购物车等亲～', 1);

    planNext(town, { path: add, drop: true });
    await pressFor('网络连接错误，请稍后重试', 1);
    town.cartEntries.find(({ productId }) => productId !== product.id)!.count++;
    await pressFor('添加成功，在购物车等亲～', 2);

    planNext(town, { path: add, lose: true });
    planNext(town, { path: look, delay: 0 });
    planNext(town, { path: look, drop: true });
    await pressFor('网络连接错误，请稍后重试', 3);
    await pressFor('添加成功，在购物车等亲～', 3);

    planNext(town, { path: look, state: 500 });
    await pressFor('添加成功，在购物车等亲～', 4);
  });

  test('finds in the cart what was added while it opened', async () => {
    const { town } = await openProduct(named('黄柠檬'));
    town.cartEntries = [];
    planNext(town, { path: 'shoppingCard/mallShoppingCartInit', delay: 500 });
    await press('加入购物车');
    await press('购物车');
    await see(/^已选：/);
  });

  test('buys also when none of the addresses is marked as the default', async () => {
    await openProduct((town) => {
      for (const address of addressesOf(town, ids.customer)) address.defaultAddress = 0;
      return named('黄柠檬')(town);
    });
    await see('2斤装/四川安岳');
    await pressAndWait('立即购买');
    await see('提交订单');
  });
});

describe('a station', () => {
  const pricing = 'shoppingCard/shoppingCartAmountCalculation';
  const limited = (town: Town) => {
    const supply = town.supplies.findLast(
      ({ onShelf, stocks, terms }) => onShelf && stocks.length > 1 && terms.ladder.length === 0,
    )!;
    for (const stock of supply.stocks) Object.assign(stock, { number: 9, priceCents: 1000 });
    return Object.assign(supply, { limit: 2 });
  };
  const raise = async ({ stocks }: Product, at: number) =>
    fireEvent.press(
      within(await screen.findByTestId(`stock ${stocks[at]!.id}`)).getByLabelText('增加'),
    );

  test('takes several specifications within one limit; a failed pricing takes its press back', async () => {
    const { town, product } = await openProduct(limited, { source: 'purchase' });
    await heard(town, 'order/create/getProductQuickReplenishment', 1);
    await pressAndWait('加入进货单');
    await pressAndWait('确定');
    await see('请先选择产品哦～');

    planNext(town, { path: pricing, state: 500, delay: 200 });
    await raise(product, 1);
    await pressAndWait('确定');
    await see('请稍后重试');
    expect(asked(town, 'shoppingCard/addShoppingCart')).toEqual([]);
    await raise(product, 1);
    await see(/数量：1\s金额：￥10.00/);
    await raise(product, 0);
    await see(/数量：2\s金额：￥20.00/);
    await see(`${product.stocks[1]!.values[0]}、${product.stocks[0]!.values[0]}`);
    await raise(product, 0);
    await see('此商品限购2哦～');
    await pressRefused('确定', town, 'shoppingCard/addShoppingCart');
    planNext(town, { path: 'shoppingCard/addShoppingCart', lose: true });
    await pressAndWait('确定');
    await see('添加成功，在进货单等亲～');
    await see('请选择商品规格');
    const held = cartOf(town, '7006').filter(({ productId }) => productId === product.id);
    expect(held.map(({ count }) => count)).toEqual([1, 1]);

    await heard(town, 'order/create/getProductQuickReplenishment', 2);
    await pass(20);
    await pressAndWait('加入进货单');
    await raise(product, 0);
    await see('此商品限购，请检查进货单');

    await press('关闭');
    await pressAndWait('进货单');
    await see('编辑');
    const [entry] = held;
    await HttpClient.post('shoppingCard/delShoppingCartProduct', {
      shoppingCartIdList: [entry!.id],
    });
    await act(async () => navigationRef.goBack());
    await heard(town, 'order/create/getProductQuickReplenishment', 3);
    await pass(20);
    await pressAndWait('加入进货单');
    await raise(product, 0);
    await see(/数量：1\s金额：￥10.00/);
  });

  test('finds the sheet cleared after a reload, and fills the purchase list from it', async () => {
    const { town, product } = await openProduct(limited, { source: 'purchase', visible5: true });
    await raise(product, 0);
    await see(/数量：1\s金额：￥10.00/);
    planNext(town, { path: pricing, delay: 500 });
    await raise(product, 0);
    await press('关闭');
    fireEvent(screen.getByText('参数'), 'refresh');
    await heard(town, 'order/create/getProductQuickReplenishment', 2);
    await press(/请选择商品规格/);
    await see(/数量：0\s金额：￥0$/);
    await pass(600);
    await see(/数量：0\s金额：￥0$/);

    await raise(product, 1);
    await see(/数量：1\s金额：￥10.00/);
    await pressAndWait('加入进货单');
    await see('添加成功，在进货单等亲～');
    expect(cartOf(town, '7006')[0]).toMatchObject({ stockId: product.stocks[1]!.id, count: 1 });

    await heard(town, 'order/create/getProductQuickReplenishment', 3);
    await press(/请选择商品规格/);
    await raise(product, 0);
    await see(/数量：1\s金额：￥10.00/);
    await pressAndWait('立即购买');
    await see('提交订单');
  });

  test('that replenishes finds the sheet open, and buys once the pricing is through', async () => {
    const { town, product } = await openProduct(limited, { source: 'purchase', visible5: true });
    planNext(town, { path: pricing, delay: 200 });
    await raise(product, 0);
    await raise(product, 0);
    await pressAndWait('确定');
    expect(asked(town, 'shoppingCard/addShoppingCart')).toEqual([]);
    await see('提交订单');
    const entry = town.cartEntries.at(-1)!;
    expect(entry).toMatchObject({ owner: '7006', count: 1, buyNow: true });
    expect(paramsInFront()).toMatchObject({
      source2: 'serviceStation',
      shoppingCartIdList: [entry.id],
    });
  });
});
