import assert from 'node:assert/strict';

import { swipe } from '@/tools/finger';
import { handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** Swipes rows by finger and mouse, turns a carousel, and scrolls tabs up to the bar above them. */
const journey: Journey = async ({ page, app }) => {
  const { text, see, gone, tap, open } = handsOn(page);
  const top = async (words: string) => (await text(words).boundingBox())!.y;
  const opened = page.getByLabel('收起');

  await restartAs(page, app, '13800000001');
  await open('Gallery', { section: 'Swiping' });
  await see('第1行');

  await page.getByLabel('下一页').tap();
  await see('车型 2 · 静止');

  const [first, fourth] = [await top('第1行'), await top('第4行')];
  await swipe(page, [300, first], [200, first]);
  await opened.waitFor();
  await page.mouse.move(300, fourth);
  await page.mouse.down();
  await page.mouse.move(200, fourth, { steps: 6 });
  await page.mouse.up();
  await page.getByLabel('删除').nth(3).tap();
  await gone('第4行');
  // The first row closed when the other was touched.
  await opened.waitFor({ state: 'detached' });
  assert.equal(await page.getByText('点了').count(), 0, 'a swipe is no tap');

  await swipe(page, [300, first], [200, first]);
  await opened.waitFor();
  await swipe(page, [180, 600], [170, 200]);
  await opened.waitFor({ state: 'detached' });
  const below = (await top('方按钮')) - (await top('重载已显示的页'));
  assert.ok(below > 30 && below < 60, `the tabs stand ${below} below the bar`);

  await tap('跳过空页');
  await see('第26行');
  await tap('表单');
  await see('这里不是列表');

  // A mouse drags a row of products, and opens none of them by it.
  await restartAs(page, app, '13800000004');
  await open('ServiceStationEnter');
  await see('销售订单');
  await tap('我的');
  const mark = page.getByLabel(/^(取消)?收藏 /).first();
  const from = (await mark.boundingBox())!;
  await page.mouse.move(300, from.y - 60);
  await page.mouse.down();
  await page.mouse.move(200, from.y - 60, { steps: 6 });
  await page.mouse.up();
  assert.equal(Math.round(from.x - ((await mark.boundingBox())?.x ?? 0)), 100);
};

export default journey;
