/*
 * Drives the goods, figures and review pages against a sandbox town. Tests sign in as a resident,
 * change the town's data or plan a slow or failing reply, then press by visible text and check the
 * screen, the data and the recorded requests. `shopOf` and `openReview` cut the data down to one
 * product or review, so that a label such as 更多 has one match. The objects they return are the
 * town's own, so changing one changes what the server answers.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { OrderState } from '@/api/shopping/orders';
import { colors } from '@/core/look/theme';
import { navigationRef, push } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { seedOrder } from '@/sandbox/areas/orders/seedOrders';
import { goodsOf, type Product } from '@/sandbox/books/goods/goods';
import { answerReview, ratings } from '@/sandbox/books/goods/reviews';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, gone, opened, press, see, sent, type } from '@/tests/person';

jest.mock('@/platform/backButton');
/**
 * Stands for the phone's back button: true means that something on screen took the press, false
 * that nothing did.
 */
const { pressBackButton } = jest.requireMock('@/platform/backButton');
jest.mock('@/platform/position', () => ({
  findPosition: async () => ({ latitude: 30.27, longitude: 120.15 }),
}));

const listPath = 'order/status/getServiceStationProductManage';
const togglePath = 'product/serverStationProductShelfOffOrUp';

/** The keeper's phone, and a shop of one product. */
async function shopOf(fits: (product: Product) => boolean) {
  const { town } = await openRouteAs('13800000004', neutral);
  const product = goodsOf(town, '7006').find(fits)!;
  // Other sellers' products stay, among them any that this one is supplied from; just the
  // station's remaining goods go.
  town.products = town.products.filter((each) => each === product || each.sellerId !== '7006');
  town.productOrders = [];
  return { town, product };
}

/**
 * A `sourceId` is required too, because without it the menu has no 快速补货.
 */
const onSale = ({ onShelf, sourceId }: Product) => onShelf && !!sourceId;

describe('goods administration', () => {
  test('what a colleague has taken off the shelf isn’t put back', async () => {
    const { town, product } = await shopOf(onSale);
    act(() => push('GoodsAdministrationPage'));
    await press('更多');
    // Changed behind the page, whose row still offers 下架商品.
    product.onShelf = false;
    await press('下架商品');
    await see('下架成功');
    // The wished state already holds, so no toggle may be sent: it would put the product back on
    // the shelf.
    expect([product.onShelf, asked(town, togglePath)]).toEqual([false, []]);
  });

  test('the back button closes a product’s menu before it leaves', async () => {
    await shopOf(onSale);
    act(() => push('GoodsAdministrationPage'));
    await press('更多');
    act(() => expect(pressBackButton()).toBe(true));
    await gone('下架商品');
    expect(pressBackButton()).toBe(false);
  });

  test('two presses at one moment undo each other, and claim no success', async () => {
    const { town, product } = await shopOf(onSale);
    act(() => push('GoodsAdministrationPage'));
    await press('更多');
    // The slow list reply leaves a gap between the page's check and its toggle, in which the
    // colleague's press can fall.
    planNext(town, { path: listPath, delay: 300 });
    await press('下架商品');
    // The plan is used up once the list has been asked for. Changing the product any sooner would
    // repeat the first test, where the check already finds it off the shelf.
    await waitFor(() => expect(town.planned).toHaveLength(0));
    product.onShelf = false;
    await see('商品状态已变化，请重试');
    expect(screen.queryByText('下架成功')).toBeNull();
  });

  test('a product goes off the shelf once, however often it is pressed, and back on', async () => {
    const { town, product } = await shopOf(onSale);
    act(() => push('GoodsAdministrationPage'));
    await press('更多');
    // Keeps the first toggle under way while the second press arrives.
    planNext(town, { path: togglePath, delay: 300 });
    await press('下架商品');
    await press('下架商品');
    await see('下架成功');
    // The shop's one product has left the 出售中 list, which is now empty.
    await see('还没有商品哦...');
    expect(asked(town, togglePath)).toHaveLength(1);
    expect(product.onShelf).toBe(false);

    await press('已下架(1)');
    await see('允许上架');
    await press('更多');
    await press('上架商品');
    await see('出售中(1)');
    expect(product.onShelf).toBe(true);
  });

  test('closed goods stay off the shelf, with their menu open', async () => {
    const { product } = await shopOf(({ applyState }) => applyState !== 3);
    act(() => push('GoodsAdministrationPage'));
    await press('已下架(1)');
    await see('不能上架');
    await press('更多');
    await press('上架商品');
    await see(/未通过平台审核/);
    expect(product.onShelf).toBe(false);
    // The refusal leaves the menu as it was, so its entry must still be there.
    expect(screen.getByText('上架商品')).toBeOnTheScreen();
  });

  test('an open menu takes the next press; it replenishes from the supplier', async () => {
    const { product } = await shopOf(onSale);
    act(() => push('GoodsAdministrationPage'));
    await press('更多');
    await see('快速补货');
    // This press closes the menu and goes no further, so the goods page must stay in front.
    await press('评价');
    await gone('快速补货');
    expect(routeInFront()).toBe('GoodsAdministrationPage');

    await press('更多');
    await press('快速补货');
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'ProductDetails',
      params: { productId: product.sourceId, cloudStoreId: '', source: 'purchase', visible5: true },
    });
    await see('确定');
  });

  test('sorting and searching ask for page 1', async () => {
    const { town } = await openRouteAs('13800000004', 'GoodsAdministrationPage');
    // Looks at the newest list request; the recorded parameters are text, hence '1' and not 1.
    const latest = (params: object) =>
      waitFor(() => expect(asked(town, listPath).at(-1)?.params).toMatchObject(params));
    // The list starts at 0, so the time chip gives 1, then 0. After 销量 it gives 1 again, not the 0
    // it had before.
    for (const [chip, collation] of [
      ['添加时间', '1'],
      ['添加时间', '0'],
      ['销量', '2'],
      ['添加时间', '1'],
      ['库存', '3'],
    ] as const) {
      await press(chip);
      await latest({ collation, pageNum: '1' });
    }
    await type('搜索...', '猕猴桃');
    await see('出售中(2)');
    // The `&` belongs to the search text; sent unescaped, it would end the parameter.
    await type('搜索...', '现摘&');
    await see('出售中(1)');
    // Spaces alone count as no search, so an empty name is expected.
    await type('搜索...', '  ');
    await latest({ productName: '' });
  });

  test('the goods stay in sight while the chosen order is loaded again', async () => {
    const { town, product } = await shopOf(onSale);
    act(() => push('GoodsAdministrationPage'));
    await see(product.title);
    await press('销量');
    // Holds back the second reply, so the check below runs while the list is still loading and
    // would fail if the rows had been cleared.
    planNext(town, { path: listPath, delay: 300 });
    await press('销量');
    expect(screen.getByText(product.title)).toBeOnTheScreen();
  });

  test("another station's goods can be neither read nor unshelved", async () => {
    const { town } = await openRouteAs('13800000009', neutral);
    const product = goodsOf(town, '7006').find(onSale)!;
    act(() => push('OneDataPage', { productId: product.id }));
    await see('商品不存在');
    // Posts directly, without a page in between, so the refusal has to come from the server.
    await act(() => HttpClient.post(togglePath, { productId: product.id }));
    expect(product.onShelf).toBe(true);
  });
});

describe('figures', () => {
  test('they count what was paid in the period, and each board has its own order', async () => {
    const { town } = await openRouteAs('13800000004', neutral);
    town.productOrders = [];
    const [cheap, dear] = goodsOf(town, '7006') as [Product, Product];
    const sell = (product: Product, count: number, daysAgo: number, status: OrderState) => {
      // In cents: the cheap product sells at 1.00 and the dear one at 50.00.
      const priceCents = product === cheap ? 100 : 5000;
      const wanted = [{ product, stock: product.stocks[0]!, count, priceCents }];
      const paidFirst = status > 4;
      seedOrder(town, {
        buyer: ids.customer,
        sellerId: '7006',
        daysAgo,
        status,
        wanted,
        paidFirst,
      });
    };
    // Two orders count: 5 × 1.00 = 5.00 within 7日, and 2 × 50.00 more within 30日, which makes
    // 105.00. The three orders of 9 must stay out: one has status 0, one status 5 although seeded
    // with `paidFirst`, and one is 40 days old.
    sell(cheap, 5, 2, 3);
    sell(dear, 2, 20, 3);
    sell(dear, 9, 0, 0);
    sell(dear, 9, 3, 5);
    sell(dear, 9, 40, 3);
    // Reads the board from top to bottom. By units, 5 comes before 2; by turnover, 100.00 comes
    // before 5.00, so the order turns round.
    const board = () => screen.getAllByText(/^销售量/).map((each) => each.props.children);

    act(() => push('DataAnalysisPage'));
    await see('暂无数据');
    await press('7日');
    await see('7日成交额（元）');
    await see('5.00');
    await press('30日');
    await see('105.00');
    await waitFor(() => expect(board()).toEqual(['销售量  5', '销售量  2']));
    await press('成交额榜');
    await waitFor(() => expect(board()).toEqual(['销售量  2', '销售量  5']));
  });

  test('stock is red down from its alert value, and figures keep their own period', async () => {
    const { town, product } = await shopOf(({ stocks }) => stocks.length === 2);
    // The two stocks lie on either side of the limit: 5 equals its alert value and is red, 6 is
    // just above it. The name has nine characters, one more than the table shows before it cuts.
    Object.assign(product.stocks[0]!, { number: 5, alertValue: 5, values: ['一二三四五六七八九'] });
    Object.assign(product.stocks[1]!, { number: 6, alertValue: 5 });
    act(() => push('GoodsAdministrationPage'));
    await press(product.title);
    expect(await see('5件')).toHaveStyle({ color: colors.price });
    expect(await see('6件')).toHaveStyle({ color: colors.textFaint });
    await see('一二三四五六七八...');

    await press('7日');
    await see('7日销量（件）');
    const path = 'order/status/getServiceStationProductCommodity';
    // The 30日 load fails, so the tab moves on but the figures on screen are still those of 7日 and
    // mustn't be titled 30日.
    planNext(town, { path, state: 400, message: '系统繁忙' });
    await press('30日');
    await see('系统繁忙');
    expect(screen.queryByText('30日销量（件）')).toBeNull();
  });
});

describe('reviews', () => {
  async function openReview() {
    const { town, product } = await shopOf(({ reviews }) => reviews.some(ratings.bad));
    const review = product.reviews.find(ratings.bad)!;
    // With no likes or replies, the labels start at 点赞 0 and 回复 0, and a single review makes each
    // match once.
    product.reviews = [Object.assign(review, { likes: 0, replies: [] })];
    act(() => push('OneEvaluatePage', { productId: product.id }));
    // The page opens on 好评, which is empty because the one review left is a bad one.
    await see('暂无评价...');
    await press('差评(1)');
    return { town, product, review };
  }

  test('the keeper answers as the shop, and likes', async () => {
    const { town, review } = await openReview();
    await press('回复 0');
    await press('壮士请留言');
    await type('壮士请留言', '抱歉，给您补发一份');
    await press('发布');
    await see('评论（1）');
    await press('关闭');
    await screen.findByLabelText('回复 1');

    await press('点赞 0');
    await screen.findByLabelText('取消点赞 1');
    await see('店家回复：抱歉，给您补发一份');
    // The like must carry the comment's id, not that of its writer.
    expect(await sent(town, 'order/comment/productCommentAgreeOrCancel')).toMatchObject({
      commentId: review.id,
    });
  });

  test('a late count of replies goes to its review, though a reload has moved that down', async () => {
    const { town, product, review } = await openReview();
    const thread = 'order/comment/reply/orderProductCommentReplySearch';
    const counts = () =>
      screen.getAllByLabelText(/^回复 \d/).map(({ props }) => props.accessibilityLabel);
    await screen.findByLabelText('回复 0');
    let answer = () => {};
    // Stays pending until `answer` is called, which lets the test decide when the replies arrive.
    const held = new Promise<void>((resolve) => (answer = resolve));
    const { fetch } = global;
    // Holds up the replies request alone; the reload passes straight through and can finish first.
    global.fetch = async (address, options) => {
      if (String(address).includes(thread)) await held;
      return fetch(address, options);
    };
    await press('回复 0');

    // The newer review goes in front, so the one whose replies are awaited moves from first place
    // to second.
    product.reviews.unshift({ ...review, id: 'newer', at: town.now(), replies: [] });
    await act(async () => fireEvent(screen.getByText(review.text), 'refresh'));
    await waitFor(() => expect(counts()).toEqual(['回复 0', '回复 0']));
    // Added before the held request is let through, so the late count is 1. It belongs to the
    // second row; an edit by position would have put it on the first.
    answerReview(town, review, ids.secondCustomer, '我的也是这样');
    answer();
    await waitFor(() => expect(counts()).toEqual(['回复 0', '回复 1']));
  });

  test('a report names the review and its writer', async () => {
    const { review } = await openReview();
    await press('更多');
    await press('举报');
    // `newsId` is the review's id and `receiverId` its writer's, the pair that `saidIn` keeps
    // apart.
    expect(await opened('ReportPostPage')).toEqual({
      newsId: review.id,
      newsUserNickName: review.nickName,
      newsContent: review.text,
      receiverId: review.userId,
      senderRole: 5,
      receiverRole: 2,
      reportModule: 1,
      title: '举报评论',
      source: 'evaluate',
    });
    await see('提交举报');
  });
});
