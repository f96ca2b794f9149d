/*
 * Puts a product's last variant into the cart and counts it up there, while late files and slow
 * answers stretch the steps. The cart entry is checked both in the town's books and on the screen,
 * and the way back has to end on the home tab.
 */
import assert from 'node:assert/strict';

import { cartOf } from '@/sandbox/books/goods/cart';
import { yuan } from '@/sandbox/books/money';
import { ids } from '@/sandbox/books/residents';
import { handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** On a slow line: from a product's chooser into the cart, and with two quick backs out of both. */
const journey: Journey = async ({ page, app }) => {
  const { see, button, open } = handsOn(page);
  const product = app.town.products.find(({ title }) => title.includes('牛油果'))!;
  const stock = product.stocks.at(-1)!;

  // What the screens share comes last of all.
  await page.route(/__common/, async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    await route.continue();
  });
  await restartAs(page, app, '13800000001');
  app.town.lag = 300;
  await open('ProductDetails', { productId: product.id });

  await button('加入购物车').tap();
  await page.getByRole('radio', { name: stock.values[0] }).tap();
  await see(`￥${yuan(stock.priceCents)}`);
  await button('增加').tap();
  await button('确定').tap();
  await see('添加成功，在购物车等亲～');

  await button('购物车').tap();
  const [entry] = cartOf(app.town, ids.customer);
  // Strict equality on objects: the entry must hold this very stock, not a lookalike.
  assert.equal(entry?.stock, stock);
  const row = page.getByTestId(`row ${entry.id}`);
  await row.getByLabel('增加').tap();
  await row.getByRole('checkbox').tap();
  // One to begin with, one added in the chooser and one in the cart make 3; at 1250 cents a piece
  // that is 3750.
  await see(`合计：￥${yuan(3 * stock.priceCents)}`);

  // Both calls run in one script, so the second doesn't wait for the first to finish.
  await page.evaluate('history.back(); history.back()');
  await page.getByRole('tab', { name: '首页', selected: true }).waitFor();
};

export default journey;
