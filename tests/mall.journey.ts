/*
 * Goes through the mall as a customer whose browser grants no position, checking the screen
 * together with the searches the town has heard. `searches` reads that record anew at each call,
 * and `lastSearch` takes its last entry, so a check right after a tap is retried until the request
 * is there. Order and filter add up along the way: a later search has to carry what was chosen
 * before it.
 */
import assert from 'node:assert/strict';

import { swipe, untilAtRest } from '@/tools/finger';
import { eventually, handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** A position that was refused, a city chosen by hand, and a walk through the mall there. */
const journey: Journey = async ({ page, app }) => {
  const { text, see, gone, tap, answered } = handsOn(page);
  const cards = page.getByRole('button').filter({ hasText: '￥', visible: true });
  const searches = () =>
    app.town.heard
      .filter(({ path }) => path === 'product/storeProductSearch')
      .map(({ params }) => params as Record<string, string>);
  const lastSearch = () => searches().at(-1)!;

  await page.context().clearPermissions();
  await restartAs(page, app, '13800000001');
  await tap('商城');
  await tap('选择城市');
  // Without a position or a city there is no place to search around, so nothing may have been
  // asked yet.
  assert.equal(searches().length, 0);
  await tap('四川省');
  await tap('成都市');
  await cards.first().waitFor();
  assert.ok(await text('成都市').isVisible());
  assert.equal(lastSearch().latitude, '30.5728');

  await tap('新鲜水果');
  await see('浆果樱桃');
  await tap('热门');
  await answered();
  await cards.first().waitFor();
  for (let times = 0; times < 6; times++) await swipe(page, [180, 700], [180, 200]);
  await eventually(() => assert.ok(Number(lastSearch().pageNum) > 1));

  // In the middle of the list the orders hang at the lower edge of the bar.
  const bottomOf = async (words: string) => {
    const { y, height } = (await text(words).locator('../..').boundingBox())!;
    return y + height;
  };
  await tap('综合');
  await eventually(async () => {
    const menu = (await page.getByRole('radiogroup').boundingBox())!;
    // The menu's top has to meet the bar's lower edge; one pixel is left for rounding.
    assert.ok(Math.abs(menu.y - (await bottomOf('销量'))) <= 1);
  });
  await tap('评论由高到低');
  await tap('价格');
  await eventually(() => assert.equal(lastSearch().sortAttr, '5'));
  await answered();
  await eventually(async () => {
    const prices = await cards.evaluateAll((all) =>
      all.map((card) => Number(/￥([\d.]+)/.exec(card.textContent ?? '')?.[1])),
    );
    // `sort` works in place, so it gets a copy; sorting `prices` itself would compare the array
    // with itself.
    assert.deepEqual(
      prices,
      [...prices].sort((a, b) => a - b),
    );
    assert.ok(prices.length > 1);
  });

  await tap('筛选');
  await page.getByPlaceholder('最低价格').fill('50');
  await tap('包邮');
  await tap('确定');
  await gone('确定');
  await answered();
  // The filter keeps the price order and asks from page '1' again. Here desc '0' goes with the
  // rising prices checked above.
  const { sortAttr, desc, freeShipping, lowestPrice, pageNum } = lastSearch();
  assert.deepEqual(
    [sortAttr, desc, freeShipping, lowestPrice, pageNum],
    ['5', '0', '1', '50', '1'],
  );

  // Back from a product the list stands where it was.
  await swipe(page, [180, 600], [180, 300]);
  const third = cards.nth(3);
  await third.evaluate((card) => card.scrollIntoView({ block: 'center' }));
  await page.evaluate(untilAtRest);
  // The text finds the card again after the return, when its index may differ.
  const title = (await third.textContent())!;
  const before = await third.boundingBox();
  await third.tap();
  await see('加入购物车');
  await page.goBack();
  const after = page.getByRole('button').filter({ hasText: title, visible: true }).first();
  await after.waitFor();
  await eventually(async () => assert.deepEqual(await after.boundingBox(), before));

  // A rider's order calls from wherever the customer is.
  const pushed = await fetch(`${app.address}/sandbox/act`, {
    method: 'POST',
    body: JSON.stringify({ do: 'push', account: '13800000001', orderNum: '0612345' }),
  });
  assert.deepEqual(await pushed.json(), { phones: 1 });
  await see('订单详情');
};

export default journey;
