import assert from 'node:assert/strict';

import type { Locator } from 'playwright-core';

import { addToCart, cartOf, removeEntries } from '@/sandbox/books/goods/cart';
import { goodsOf } from '@/sandbox/books/goods/goods';
import { ids } from '@/sandbox/books/residents';
import { tapOn } from '@/tools/finger';
import { handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/**
 * On a quick line, a finger taps three times where once would do, also while the phone is busy drawing
 * what the first tap opened: each time one thing happens. Who looks for a moment is heard at once.
 */
const journey: Journey = async ({ page, app }) => {
  const { town } = app;
  const { tap, open, back, see, gone, text, label, button, answered } = handsOn(page);
  const heard = (path: string) => town.heard.filter((call) => call.path.includes(path)).length;
  async function tapThrice(first: Locator, next: Locator, gap?: number) {
    // Everything under way has been seen.
    await first.waitFor();
    await page.waitForTimeout(400);
    await page.evaluate(() => {
      const draw = () => {
        for (const end = performance.now() + 600; performance.now() < end;);
      };
      addEventListener('click', () => setTimeout(draw), { capture: true, once: true });
    });
    await tapOn(first, 3, gap);
    await next.waitFor();
    await answered();
  }
  async function lookAndTap(thing: Locator) {
    await thing.waitFor();
    await page.waitForTimeout(350);
    await tapOn(thing, 1);
  }

  // The bar rises with the first tap, and a product comes to lie under the finger.
  await restartAs(page, app, '13800000001');
  await tap('商城');
  await button(/人消费/)
    .first()
    .waitFor();
  await tapOn(text('价格'), 2);
  await answered();
  assert.deepEqual([heard('storeProductDetail'), await text('价格').count()], [0, 1]);

  await tapOn(text('搜一搜您感兴趣的商品'), 2);
  await label('搜索关键字').waitFor();
  await page.keyboard.type('peach');
  assert.equal(await label('搜索关键字').inputValue(), 'peach');

  // A like isn't taken back, nor does a picture close again.
  await open('AllEvaluatePage', { productId: '20001' });
  await tapOn(label(/^点赞/).first(), 2);
  await answered();
  assert.equal(heard('productCommentAgreeOrCancel'), 1);
  await open('InformationDetailsPage', { newsId: '3001' });
  await tapOn(label('点赞').first(), 2);
  await answered();
  assert.equal(heard('likeNews'), 1);
  await open('ProductDetails', { productId: '20001' });
  await tapOn(label('商品图片1'), 2);
  await page.waitForTimeout(700);
  assert.equal(await text(/^\d\/3$/).count(), 2);

  const product = goodsOf(town, '5004').find(
    ({ onShelf, stocks }) => onShelf && stocks[0]!.number > 0,
  )!;
  const [row] = addToCart(town, ids.customer, [{ product, stock: product.stocks[0]!, count: 1 }]);
  await restartAs(page, app, '13800000001');
  await open('ShoppingCartPage', { source: 'shoppingMall' });
  // A mode that is switched on isn't switched off again.
  await tapOn(text('编辑'), 2);
  await lookAndTap(text('完成'));
  await page.getByTestId(`row ${row}`).getByRole('checkbox').tap();
  await answered();
  await tapThrice(button('去结算'), button('提交订单'));
  assert.equal(heard('storeProductOrderCreate'), 0);
  await tapThrice(button('提交订单'), button(/^确认支付/), 320);
  assert.deepEqual([heard('storeProductOrderCreate'), heard('pay/prePay')], [1, 0]);

  await open('Main', { tab: 'OrderList' });
  for (let times = 0; times < 3; times++) {
    await lookAndTap(button('取消订单').first());
    await lookAndTap(text('取消'));
    await gone('取消');
  }
  await lookAndTap(button('去支付').first());
  await see('支付方式');

  // A picker's button lies over the page's own, which is in sight again while the picker sinks.
  await open('FeedbackPage', {});
  await lookAndTap(text('请选择反馈类型'));
  await lookAndTap(text('确定'));
  await lookAndTap(button('提交'));
  await see('请输入你的正确联系方式!');

  await open('NewConstructionAddressPage', { source: 2 });
  await lookAndTap(text('请选择所在地区'));
  await text('天津市').waitFor();
  await tapOn(text('天津市'), 2);
  await answered();
  await see('请选择区');

  await restartAs(page, app, '13800000003');
  await open('GoodsShopPage', { title: '微醺巷酒业', supplyId: '8001' });
  await tapOn(button('添加').first(), 2);
  await answered();
  assert.equal(heard('addShelfProduct'), 1);
  const topics = town.topics.slice(0, 3);
  await open('PublishContent', {
    checkTopicArr: topics.map(({ id }) => ({ id, topicTittle: '周末去哪儿' })),
    checkArrIds: topics.map(({ id }) => id),
  });
  await tapOn(label('移除周末去哪儿').first(), 2);
  await answered();
  assert.equal(await label('移除周末去哪儿').count(), 2);

  await restartAs(page, app, '13800000004');
  // While the keeper is elsewhere a clerk deletes a row: the next one slides under the finger.
  const rice = goodsOf(town, '8007').findLast(
    ({ stocks }) => stocks.length > 2 && stocks.every(({ number }) => number > 9),
  )!;
  const [top, meant, next] = addToCart(
    town,
    '7006',
    rice.stocks.map((stock) => ({ product: rice, stock, count: 1 })),
  );
  await open('ShoppingCartPage', {});
  const more = page.getByTestId(`row ${meant}`).getByLabel('增加');
  await more.waitFor();
  await open('SettingPage');
  removeEntries(town, [{ id: top! }]);
  town.lag = 900;
  await back();
  await tapOn(more, 8);
  town.lag = 0;
  await answered();
  assert.equal(cartOf(town, '7006').find(({ id }) => id === next)?.count, 1);

  await open('GoodsAdministrationPage');
  await tapOn(button('更多').first(), 2);
  await lookAndTap(text('下架商品'));

  await restartAs(page, app, '13800000007');
  await tap('我的');
  await tap('Tavi跑腿');
  await tapThrice(button('抢单').first(), button('取货').first());
  assert.deepEqual([heard('grabErrandOrder'), heard('errandOrderPickUp')], [1, 0]);
};

export default journey;
