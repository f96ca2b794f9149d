/*
 * Drives the shop's screens by their visible labels against the sandbox server, and checks what is
 * shown, what was sent and what the town's books then hold. Each test opens a screen and gets its
 * `town`, from which it picks the goods to press. `planNext` prepares the next request to a path,
 * to delay or lose it, so it has to come before the press that sends that request.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { navigationRef, open, push } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { cartOf } from '@/sandbox/books/goods/cart';
import { isCollected } from '@/sandbox/books/goods/collections';
import { goodsOf, priceOf, type Product } from '@/sandbox/books/goods/goods';
import { yuan } from '@/sandbox/books/money';
import { findStation } from '@/sandbox/books/places/stations';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { openRouteAs, routeInFront } from '@/tests/openRoute';
import {
  asked,
  gone,
  leadsTo,
  press,
  pressRefused,
  reads,
  rings,
  scrollTo,
  see,
  sent,
  type,
} from '@/tests/person';

const enter = (serviceStationId = '7006') =>
  openRouteAs('wu.siyuan@example.cn', 'ServiceStationShop', { serviceStationId });

/**
 * The expected order of the bestsellers: goods on the shelf, most sold first. `filter` returns a
 * new array, so the sort doesn't disturb what `goodsOf` gave.
 */
const shelf = (town: Town) =>
  goodsOf(town, '7006')
    .filter(({ onShelf }) => onShelf)
    .sort((a, b) => b.sold - a.sold);
/**
 * Relies on the station having at least one activity item on its shelf.
 */
const bestOffer = (town: Town) => shelf(town).find(({ activity }) => activity)!;

/**
 * Typing alone starts no search, so the submit event of the keyboard is fired as well.
 */
async function search(field: string, text: string) {
  await type(field, text);
  fireEvent(screen.getByPlaceholderText(field), 'submitEditing');
}

test('activity goods go in at once; the sheet steps, is refused below one piece, and clears', async () => {
  const { town } = await enter();
  await press('¥0元起送');
  await see('购物车还没添加商品哦');

  await press('活动商品');
  // The first add is planned to get lost. The cart must still end with exactly one piece, neither
  // none nor two.
  planNext(town, { path: 'shoppingCard/addProduct', lose: true });
  await press(`添加${bestOffer(town).title}`);
  await see(/^共1件/);
  const [line] = cartOf(town, ids.newcomer);
  expect(await sent(town, 'shoppingCard/addProduct')).toMatchObject({ stockId: line!.stockId });
  // No request for specifications means that the chooser was never involved.
  expect(asked(town, 'product/productSpecificationsInit')).toHaveLength(0);

  await press('已选商品');
  await press('增加');
  await see(/^共2件/);
  await see(`￥${yuan(2 * line!.stock.priceCents)}`);
  // Looked up within the row of this cart line, so that a button of the same label elsewhere can't
  // be hit.
  const fewer = within(screen.getByTestId(`row ${line!.id}`)).getByLabelText('减少');
  // Both presses are fired with nothing awaited between them. From two pieces the first leads to
  // one; the second would lead to none and must bring the message instead.
  fireEvent.press(fewer);
  fireEvent.press(fewer);
  await see('不能再少了哦');
  await see(/^共1件/);

  // The clearing is refused at first, and the button must still work on the next press.
  await pressRefused('清空', town, 'shoppingCard/delShoppingCartProduct');
  await press('清空');
  await see('请选购商品');
  expect(cartOf(town, ids.newcomer)).toEqual([]);
});

test('a cart that lies under the shop shows what was added since', async () => {
  const { town } = await enter();
  const add = `添加${bestOffer(town).title}`;
  await press(add);
  await press('立即结算');
  await screen.findByLabelText('数量 1');

  // The station's name in the cart leads back to the shop, which leaves the cart below it. After
  // the second add the cart must show 2, not the 1 it had loaded before.
  await press('锦绣花园服务站');
  await press(add);
  await see(/^共2件/);
  await press('立即结算');
  await screen.findByLabelText('数量 2');
});

test('other goods go through the chooser, which closes also when they sell out meanwhile', async () => {
  const { town } = await enter();
  const product = shelf(town).find(({ activity }) => !activity)!;
  // More than two in stock, so the two pieces added first don't use it up.
  const stock = product.stocks.find(({ number }) => number > 2)!;
  const choose = async () => {
    await press(`添加${product.title}`);
    for (const value of stock.values) await press(value);
    // The quantity is busy while the chosen values are being looked up; pressing on earlier would
    // act on an unfinished choice.
    await waitFor(() => expect(screen.getByTestId('quantity')).not.toBeBusy());
  };
  await choose();
  await press('增加');
  await press('确定');
  await see(/^共2件/);

  await choose();
  // The chooser starts again at one piece, although two were taken the time before.
  expect(screen.getByLabelText('数量 1')).toBeTruthy();
  // Changed in the books while the chooser is open, so the app learns of it only from the reply to
  // its add.
  stock.number = 0;
  await press('确定');
  await see('此规格已抢光');
  await gone('确定');
  // Still the two pieces of the first round: the failed add changed nothing.
  expect(cartOf(town, ids.newcomer)).toMatchObject([{ count: 2 }]);
});

test('the chooser is that of the goods pressed last, also when the others’ replies come later', async () => {
  const { town } = await enter();
  const [one, other] = shelf(town).filter(({ activity }) => !activity) as [Product, Product];
  // Longer than the 1000 ms planned below, so a delayed reply has come in by the end of the pause.
  const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 1200)));
  const choose = async ({ stocks }: Product) => {
    for (const value of stocks[0]!.values) await press(value);
    await waitFor(() => expect(screen.getByTestId('quantity')).not.toBeBusy());
  };
  // The delay hits the request for `one`, so its reply arrives after that for `other`, which was
  // pressed last and whose chooser must stay.
  planNext(town, { path: 'product/productSpecificationsInit', delay: 1000 });
  await press(`添加${one.title}`);
  await press(`添加${other.title}`);
  await pause();
  await choose(other);
  // Now the add itself is slow. The chooser is closed and opened for `one` while that reply is
  // still on its way, and its arrival must not close the new chooser; otherwise the last 确定 would
  // find nothing to press.
  planNext(town, { path: 'shoppingCard/addProduct', delay: 1000 });
  await press('确定');
  await press('关闭');
  await press(`添加${one.title}`);
  await choose(one);
  await pause();
  await press('确定');
  await see(/^共2件/);
  // The line added last comes first in the cart.
  expect(cartOf(town, ids.newcomer).map(({ productId }) => productId)).toEqual([one.id, other.id]);
});

test('the bestsellers came with the shop, and another tab brings them back', async () => {
  const { town } = await enter();
  const [best, next] = shelf(town) as [Product, Product];
  await see(best.title);
  await see(`￥${yuan(priceOf(best))}`);
  const page = {
    productId: next.id,
    cloudStoreId: '',
    productType: next.activity ? 'movingGoods' : 'sellWell',
  };
  await leadsTo([
    [next.title, 'ProductDetails', page],
    ['进入生活圈', 'ACertainCircleOfLife', { serviceStationId: '7006' }],
  ]);
  await press('更多');
  await leadsTo([['购物车', 'ShoppingCartPage', { source: 'service' }]]);
  // Nothing has been searched for so far, so the rows seen until now came with the shop's own
  // reply.
  expect(asked(town, 'stationProduct/serviceStationProductSearch')).toHaveLength(0);
  await scrollTo(next.title, 900);
  // The first request for more asks for page 2 straight away, because page 1 was already there.
  // The bestsellers go by an empty category id.
  expect(await sent(town, 'stationProduct/serviceStationProductSearch')).toMatchObject({
    categoryId: '',
    pageNum: '2',
  });
  await press('新鲜水果');
  await see(shelf(town).find(({ parentCategory }) => parentCategory === 'fruit')!.title);
  expect(screen.queryByText(best.title)).toBeNull();

  await press('评价');
  // The label ends in a count, which the pattern leaves open.
  await press(/^差评 \d+$/);
  // Opening the tab already asks for the first condition, so the last request is the one to look
  // at, and it may take a moment to appear.
  await waitFor(() =>
    expect(asked(town, 'order/comment/serviceStationCommentSearch').at(-1)?.params).toMatchObject({
      searchConditionId: '4',
      pageNum: '1',
    }),
  );
  await press('选购');
  await see(best.title);
  // The fruit category was chosen before leaving; coming back must select the bestsellers again.
  expect(screen.getByRole('tab', { name: '畅销榜' })).toBeSelected();
});

test('a search among the activity goods adds at once, and the shop hears of it', async () => {
  const { town } = await enter();
  const { title } = bestOffer(town);
  await press('活动商品');
  const magnifiers = () => screen.UNSAFE_queryAllByProps({ name: 'search' }).length;
  expect(magnifiers()).toBe(1);
  // The magnifier goes on focus and must stay away after the blur.
  for (const event of ['focus', 'blur']) fireEvent(screen.getByPlaceholderText('搜索'), event);
  expect(magnifiers()).toBe(0);
  await search('搜索', '  ');
  await see('请输入关键字');
  // The spaces around the keywords must be gone on arrival, while % and &, which have a meaning in
  // URLs, must come through unchanged.
  await search('搜索', ' 100%&a ');
  await see('暂无搜索项，换一个试一试...');
  expect(await sent(town, 'stationProduct/serviceStationPreferentialProductSearch')).toMatchObject({
    keywords: '100%&a',
  });

  await press('清除');
  expect(screen.getByPlaceholderText('输入关键字搜索相关内容')).toHaveDisplayValue('');
  await search('输入关键字搜索相关内容', title);
  await press(`添加${title}`);
  await see(/^共1件/);
  await press('取消');
  await waitFor(() => expect(routeInFront()).toBe('ServiceStationShop'));
  // The piece was added on the search page, yet the shop below must show it without being opened
  // anew.
  await see(/^共1件/);
});

test('collecting, contacting and reporting name the station', async () => {
  const { town } = await enter();
  await press('收藏');
  await see('已收藏');
  // Read from the server's books, as the label alone would not prove that the change was stored.
  expect(isCollected(findStation(town, 7006), ids.newcomer)).toBe(true);
  await press('已收藏');
  await see('收藏');
  expect(isCollected(findStation(town, 7006), ids.newcomer)).toBe(false);

  await press('更多');
  await press('举报商家');
  await press('售卖假货');
  await press('提交举报');
  expect(await sent(town, 'common/reportManagement')).toMatchObject({
    reportModule: 6,
    sourceId: '7006',
    senderId: ids.newcomer,
    receiverId: ids.keeper,
  });

  // Pushes a second shop screen, which loads the station afresh and so brings the mark of the
  // report just sent.
  act(() => push('ServiceStationShop', { serviceStationId: '7006' }));
  await screen.findByLabelText('已举报');
  await press('更多');
  await press('联系客服');
  await waitFor(() => expect(routeInFront()).toBe('ChatPage'));
});

test('the shop tells who keeps it, and shows the picture that was tapped', async () => {
  const { town } = await enter();
  const { phone, hours } = findStation(town, '7006');
  await press('商家');
  await reads({ 营业时间: hours });
  await rings('联系商家', phone);
  // Hides the imported helper `asked` within this test.
  const asked = { serviceStationId: '7006' };
  const { data } = await HttpClient.get('station/serviceStationBusiness', asked);
  // The expected address is taken from the same endpoint that the tab loads from, so the test
  // holds for whatever licence the sandbox gives.
  const licence = { businessLicense: data!.businessLicenseUrl, title: '营业执照' };
  await leadsTo([['营业资质', 'SeeImgPage', licence]]);
  await press('图片2');
  // The second of three, so this station has all its pictures and none is dropped from the strip.
  await see('2/3');
});

test.each([
  ['ServiceStationShop', '服务站'],
  ['ACertainCircleOfLife', '生活圈'],
] as const)('%s is returned to only for the same station', async (route, kind) => {
  await openRouteAs('wu.siyuan@example.cn', route, { serviceStationId: '7006' });
  await see(`锦绣花园${kind}`);
  // Route keys tell screens apart even where route and station are the same, so equal keys mean
  // that the very same screens are still there.
  const stack = () => navigationRef.getRootState()!.routes.map(({ key }) => key);
  const before = stack();

  await act(async () => open(route, { serviceStationId: '7008' }));
  await see(`望江小区${kind}`);
  // Another station gets a screen of its own on top, with the earlier stack untouched beneath it.
  expect(stack().slice(0, -1)).toEqual(before);
  await act(async () => open(route, { serviceStationId: '7006' }));
  // Opening the first station again goes back to its screen: the upper one is gone and no third
  // was added.
  expect(stack()).toEqual(before);
});

test('a reload from before the cart was cleared doesn’t bring its rows back', async () => {
  const { town } = await enter();
  const load = 'shoppingCard/mallShoppingCartInit';
  await press('活动商品');
  await press(`添加${bestOffer(town).title}`);
  await see(/^共1件/);
  await press('已选商品');
  // Delays the cart reload that follows the next step, so that its reply, with two pieces in it,
  // is overtaken by the clearing.
  planNext(town, { path: load, delay: 600 });
  await press('增加');
  // Waits until the plan has been used up, that is until the slow reload is under way. Clearing
  // sooner could let a later reload take the delay instead.
  await waitFor(() => expect(town.planned).toHaveLength(0));
  await press('清空');
  await see('请选购商品');
  // 700 ms outlast the 600 of the delay, so the old reply has arrived by the time the rows are
  // checked.
  await act(() => new Promise((resolve) => setTimeout(resolve, 700)));
  expect(screen.queryAllByText(/^共2件/)).toHaveLength(0);
});
