import assert from 'node:assert/strict';

import { swipe } from '@/tools/finger';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** A position that was refused, a city chosen by hand, and a walk through the mall there. */
const journey: Journey = async ({ page, app }) => {
  const text = (words: string) => page.getByText(words, { exact: true }).filter({ visible: true });
  const cards = page.getByRole('button').filter({ hasText: '￥', visible: true });
  const searches = () =>
    app.town.heard
      .filter(({ path }) => path === 'product/storeProductSearch')
      .map(({ params }) => params as Record<string, string>);
  const lastSearch = () => searches().at(-1)!;

  await page.context().clearPermissions();
  await restartAs(page, app, '13800000001');
  await text('商城').tap();
  await text('选择城市').tap();
  assert.equal(searches().length, 0);
  await text('四川省').tap();
  await text('成都市').tap();
  await cards.first().waitFor();
  assert.ok(await text('成都市').isVisible());
  assert.equal(lastSearch().latitude, '30.5728');

  await text('新鲜水果').tap();
  await text('浆果樱桃').waitFor();
  await text('热门').tap();
  await cards.first().waitFor();
  for (let times = 0; times < 6; times++) await swipe(page, [180, 700], [180, 200]);
  assert.ok(Number(lastSearch().pageNum) > 1);

  // In the middle of the list the orders hang at the lower edge of the bar.
  const bottomOf = async (words: string) => {
    const { y, height } = (await text(words).locator('../..').boundingBox())!;
    return y + height;
  };
  await text('综合').tap();
  await page.waitForTimeout(400);
  const menu = (await page.getByRole('radiogroup').boundingBox())!;
  assert.ok(Math.abs(menu.y - (await bottomOf('销量'))) <= 1);
  await text('评论由高到低').tap();
  await text('价格').tap();
  await page.waitForTimeout(500);
  const prices = await cards.evaluateAll((all) =>
    all.map((card) => Number(/￥([\d.]+)/.exec(card.textContent ?? '')?.[1])),
  );
  assert.deepEqual(
    prices,
    [...prices].sort((a, b) => a - b),
  );

  await text('筛选').tap();
  await page.getByPlaceholder('最低价格').fill('50');
  await text('包邮').tap();
  await text('确定').tap();
  await text('确定').waitFor({ state: 'hidden' });
  const { sortAttr, desc, freeShipping, lowestPrice, pageNum } = lastSearch();
  assert.deepEqual(
    [sortAttr, desc, freeShipping, lowestPrice, pageNum],
    ['5', '0', '1', '50', '1'],
  );

  // Back from a product the list stands where it was.
  await swipe(page, [180, 600], [180, 300]);
  const third = cards.nth(3);
  await third.evaluate((card) => card.scrollIntoView({ block: 'center' }));
  await page.waitForTimeout(300);
  const title = (await third.textContent())!;
  const before = await third.boundingBox();
  await third.tap();
  await page.waitForTimeout(600);
  await page.goBack();
  const after = page.getByRole('button').filter({ hasText: title, visible: true }).first();
  await after.waitFor();
  assert.deepEqual(await after.boundingBox(), before);

  // A rider's order calls from wherever the customer is.
  const pushed = await fetch(`${app.address}/sandbox/act`, {
    method: 'POST',
    body: JSON.stringify({ do: 'push', account: '13800000001', orderNum: '0612345' }),
  });
  assert.deepEqual(await pushed.json(), { phones: 1 });
  await text('订单详情').waitFor();
};

export default journey;
