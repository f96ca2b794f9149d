/*
 * Drives the cart through the rendered app against the sandbox's server, for the customer and for
 * a station's clerk. The tests read the expected entries and prices from the sandbox's books, and
 * change those books or plan late, refused and dropped replies to bring about awkward timing. The
 * helpers find an entry by its row's test id and work out expected totals in cents. The first
 * table checks the tick rule by itself, without a screen.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { navigationRef, push } from '@/core/navigation';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { cartOf, removeEntries, type CartLine } from '@/sandbox/books/goods/cart';
import { isCollected } from '@/sandbox/books/goods/collections';
import { findSupplier, sellerOf } from '@/sandbox/books/goods/sellers';
import { yuan } from '@/sandbox/books/money';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRoute, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, gone, leadsTo, opened, press, see } from '@/tests/person';
import * as ticking from '@/widgets/product/ticking/Tick';
import { toggled } from '@/widgets/product/ticking/ticks';

// Each letter is an id. If all tapped ids are ticked already, they are removed: "bca" with "ab"
// leaves "c". Otherwise those missing are added and the tapped ones go to the end in their own
// order: "bc" with "ab" gives "cab".
test.each([
  ['', 'b', 'b'],
  ['ba', 'b', 'a'],
  ['bc', 'ab', 'cab'],
  ['bca', 'ab', 'c'],
  ['cb', 'abc', 'abc'],
])('with "%s" ticked, the tick of "%s" leaves "%s"', (ticks, tapped, left) => {
  expect(toggled([...ticks], [...tapped]).join('')).toBe(left);
});

/**
 * Looked up afresh at each use, so an element from an earlier render is never held on to.
 */
const row = ({ id }: CartLine) => within(screen.getByTestId(`row ${id}`));
const tick = (line: CartLine) => fireEvent.press(row(line).getByRole('checkbox'));
const step = (line: CartLine, name: string) => fireEvent.press(row(line).getByLabelText(name));
const box = (name: string) => screen.getByRole('checkbox', { name });
const total = (cents: number) => see(`合计：￥${yuan(cents)}`);
/**
 * Reads the price at the time of the call, so a price changed in the book shows up in the next
 * expected total.
 */
const cost = ({ stock, count }: CartLine) => stock.priceCents * count;
const paramsInFront = () => navigationRef.getCurrentRoute()?.params as Record<string, unknown>;
/**
 * Real time passes inside `act`, so state updates from late replies are applied before the test
 * goes on.
 */
const wait = (time: number) => act(() => new Promise((resolve) => setTimeout(resolve, time)));

describe("the customer's cart", () => {
  async function openCart() {
    const { town } = await openRoute('ShoppingCartPage', { source: 'shoppingMall' });
    // The total appears once the contents have loaded; the entries can't be found before that.
    await total(0);
    // The tests build on two entries of seller 7006. The cart holds others too, which is why
    // ticking both doesn't tick everything.
    const [single, pair] = cartOf(town, ids.customer).filter(
      ({ product }) => product.sellerId === '7006',
    );
    return { town, single: single!, pair: pair! };
  }

  test('shows the total of the newest ticks, and takes exactly those to the order', async () => {
    const { town, single, pair } = await openCart();
    const page = { productId: pair.productId, cloudStoreId: '7006', source: '' };
    const cloudStore = cartOf(town, ids.customer)
      .map(({ product }) => sellerOf(town, product.sellerId))
      .find(({ kind }) => kind === 'cloudStore')!;
    await leadsTo([
      [pair.product.title, 'ProductDetails', { ...page, productType: 'sellWell' }],
      [sellerOf(town, '7006').name, 'ServiceStationShop', { serviceStationId: '7006' }],
      [cloudStore.name, 'MyCloudPage', { userId: cloudStore.id, currentIndex: 3 }],
    ]);
    row(pair).getByText(`已选：${pair.stock.values.join('/')}`);
    row(pair).getByText(`￥${yuan(pair.stock.priceCents)}`);
    await press('去结算');
    await see('请先勾选要结算的宝贝哦');

    // The reply to the first tick is held back for 200 ms, so the second tick's reply can overtake
    // it. After 300 ms both have come, and the total must still be that of the two ticks.
    planNext(town, { path: 'shoppingCard/chooseShoppingCartProduct', delay: 200 });
    tick(pair);
    tick(single);
    await wait(300);
    await total(cost(pair) + cost(single));
    expect(box(`选择 ${sellerOf(town, '7006').name}`)).toBeChecked();
    expect(box('全选')).not.toBeChecked();

    await press('去结算');
    await waitFor(() => expect(routeInFront()).toBe('OrderAffirmPage'));
    // The order of the ids matters in this comparison: `pair` was ticked first.
    expect(paramsInFront()).toMatchObject({
      source2: 'shoppingMall',
      shoppingCartIdList: [pair.id, single.id],
    });
    await act(async () => navigationRef.goBack());
    await total(cost(pair) + cost(single));
  });

  test('takes entries, prices and counts from the reply to a step, and keeps the ticks that remain', async () => {
    const { town, single, pair } = await openCart();
    tick(single);
    tick(pair);
    await total(cost(pair) + cost(single));
    // Changes the book behind the screen's back. The page learns of the missing entry and the new
    // price only from the reply to its next step.
    removeEntries(town, [single]);
    pair.stock.priceCents = 777;
    // The count begins at 2: the first press brings it to 1, the second is refused with the toast.
    // One piece at 777 cents makes the total 777.
    step(pair, '减少');
    step(pair, '减少');
    await see('不能再少了哦');
    await total(777);
    expect(row(pair).getByLabelText('数量 1')).toBeTruthy();
    await press('编辑');
    await press('删除');
    // Both were ticked, but the removed entry's tick has gone with it, so the question counts 1.
    await see('确定删除这1个宝贝吗？');
  });

  test('keeps the newest counts and the total of the newest ticks, however late a load comes', async () => {
    const { town, single, pair } = await openCart();
    const late = () => planNext(town, { path: 'shoppingCard/mallShoppingCartInit', delay: 200 });
    // The planned reply leaves the list when a request takes it, so an empty list means the slow
    // load is under way.
    const loading = () => waitFor(() => expect(town.planned).toEqual([]));
    tick(pair);
    await total(cost(pair));
    late();
    step(pair, '增加');
    await loading();
    step(single, '增加');
    await waitFor(() => row(single).getByLabelText('数量 2'));
    // Long enough for the slow load to arrive. It was asked for before the second step, so it must
    // not set the count back to 1.
    await wait(300);
    expect(row(single).getByLabelText('数量 2')).toBeTruthy();

    late();
    step(pair, '减少');
    await loading();
    tick(single);
    await wait(300);
    // `pair` went from 2 to 3 and back to 2, `single` from 1 to 2. Hence two pieces of each,
    // although the load under way was asked for before `single` was ticked.
    await total(2 * (pair.stock.priceCents + single.stock.priceCents));
  });

  test('leaves nothing ticked after a pull', async () => {
    const { pair } = await openCart();
    tick(pair);
    await total(cost(pair));
    // The event climbs from the title to the list around it, whose refresh handler answers it.
    await act(async () => fireEvent(screen.getByText(pair.product.title), 'refresh'));
    await total(0);
    expect(row(pair).getByRole('checkbox')).not.toBeChecked();
  });

  test('a tick and a step draw no other entry again', async () => {
    // The spy still draws the real tick and merely records its props, so counting the calls with
    // one title counts how often that entry was drawn.
    const drawn = jest.spyOn(ticking, 'Tick');
    const { single, pair } = await openCart();
    const drawnAgain = () =>
      drawn.mock.calls.filter(([{ name }]) => name === `选择 ${single.product.title}`).length;
    expect(drawnAgain()).toBeGreaterThan(0);
    // Forgets the draws from loading; what is counted afterwards comes from the tick and the step
    // on the other entry.
    drawn.mockClear();
    tick(pair);
    await total(cost(pair));
    expect(drawnAgain()).toBe(0);
    step(pair, '减少');
    await total(pair.stock.priceCents);
    expect(drawnAgain()).toBe(0);
    drawn.mockRestore();
  });

  test('keeps its question when a move to the favourites is refused', async () => {
    const { town, pair } = await openCart();
    await press('编辑');
    await press('移入收藏');
    await see('请先勾选要收藏的宝贝哦');
    tick(pair);
    await press('移入收藏');
    // Just the next removal is refused. The second press finds its button because the question has
    // stayed open.
    planNext(town, { path: 'shoppingCard/delShoppingCartProduct', state: 500 });
    await press('收藏');
    await see('请稍后重试');
    await press('收藏');
    await see('移入收藏成功');
    await gone(() => screen.queryByTestId(`row ${pair.id}`));
    expect(isCollected(pair.product, ids.customer)).toBe(true);
    await see('完成');
  });

  test('asks for an address, and checks out again once there is one', async () => {
    const { town, pair } = await openCart();
    const book = town.addressBook.get(ids.customer)!;
    // The address is taken away before checking out and put back later under the same customer,
    // which stands for the form having saved it.
    town.addressBook.delete(ids.customer);
    tick(pair);
    await press('去结算');
    await press('确定');
    await waitFor(() => expect(routeInFront()).toBe('NewConstructionAddressPage'));
    town.addressBook.set(ids.customer, book);
    // As the form does: it closes, then calls back.
    const saved = paramsInFront().refresh as () => void;
    await act(async () => {
      navigationRef.goBack();
      saved();
    });
    await waitFor(() => expect(routeInFront()).toBe('OrderAffirmPage'));
    // The device still has no address of its own; the server's check alone let the order through.
    expect(paramsInFront()).not.toHaveProperty('address');
  });
});

test("a clerk ticks the station's list on three levels, passes a ladder step, checks out and deletes", async () => {
  const { town } = await openRouteAs('13800000008', 'ShoppingCartPage');
  await see('0种0件;不含运费');
  expect(screen.getByRole('button', { name: '结算' })).toBeDisabled();
  const [one, other] = cartOf(town, '7006') as [CartLine, CartLine];
  const supply = town.supplies.find(({ id }) => id === one.productId)!;
  // Any total from 1 cent up is lowered by 100 cents, hence the `- 100` in the sums below.
  supply.terms.reductions = [{ fromCents: 1, offCents: 100 }];
  await see(findSupplier(town, supply.sellerId).name);
  const [first, second] = supply.terms.ladder;

  tick(one);
  await total(one.count * first!.priceCents - 100);
  // One of the product's two rows is ticked, so the product's own tick is still off; pressing it
  // ticks both.
  expect(box(`选择 ${supply.title}`)).not.toBeChecked();
  fireEvent.press(box(`选择 ${supply.title}`));
  await see(/^共1种19件/);
  expect(row(other).getByRole('checkbox')).toBeChecked();

  // The rows held 19 pieces together and now hold 20, which reaches the ladder's second price.
  // That price counts for both rows, so the untouched one changes too.
  step(other, '增加');
  await total(20 * second!.priceCents - 100);
  expect(row(one).getByText(`￥${yuan(second!.priceCents)}`)).toBeTruthy();
  // Ticking in the purchase list never uses this request, unlike the customer's cart.
  expect(asked(town, 'shoppingCard/chooseShoppingCartProduct')).toEqual([]);

  await press(/^结算/);
  expect(await opened('OrderAffirmPage')).toEqual({
    source: 'shoppingCart',
    source2: 'serviceStation',
    shoppingCartIdList: expect.arrayContaining([one.id, other.id]),
  });
  await act(async () => navigationRef.goBack());

  await press('编辑');
  expect(screen.queryByLabelText('增加')).toBeNull();
  await press('删除');
  await see('确定删除这2个宝贝吗？');
  await press('删除');
  await gone(supply.title);
});

test('an empty purchase list says so, above the similar goods', async () => {
  await openRouteAs('13800000009', neutral);
  await DeviceStorage.save('adcode', { latitude: 30.27, longitude: 120.15 });
  act(() => push('ShoppingCartPage'));
  await see('相似商品');
  await see('还没有添加商品哦');
});

test('a cart that was left on a dead line before it came offers to try again', async () => {
  const { town } = await openRoute(neutral);
  const path = 'shoppingCard/mallShoppingCartInit';
  // Two loads fail: the first after 200 ms, when another screen already covers the cart, the
  // second at once on the way back. The retry is the first load to succeed.
  for (const delay of [200, 0]) planNext(town, { path, drop: true, delay });
  await act(async () => push('ShoppingCartPage', { source: 'shoppingMall' }));
  act(() => push(neutral));
  await act(async () => navigationRef.goBack());
  await press('重试');
  await total(0);
});
