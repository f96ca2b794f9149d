import assert from 'node:assert/strict';

import { swipe } from '@/tools/finger';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** Swipes rows by finger and mouse, turns a carousel, and scrolls tabs up to the bar above them. */
const journey: Journey = async ({ page, app }) => {
  const text = (words: string) => page.getByText(words, { exact: true }).filter({ visible: true });
  const top = async (words: string) => (await text(words).boundingBox())!.y;
  const opened = page.getByLabel('收起');

  await restartAs(page, app, '13800000001');
  await page.evaluate(() => window.openRoute('Gallery', { section: 'Swiping' }));
  await text('第1行').waitFor();

  await page.getByLabel('下一页').tap();
  await text('车型 2 · 静止').waitFor();

  const [first, fourth] = [await top('第1行'), await top('第4行')];
  await swipe(page, [300, first], [200, first]);
  await opened.waitFor();
  await page.mouse.move(300, fourth);
  await page.mouse.down();
  await page.mouse.move(200, fourth, { steps: 6 });
  await page.mouse.up();
  await page.getByLabel('删除').nth(3).tap();
  await text('第4行').waitFor({ state: 'detached' });
  assert.equal(await opened.count(), 0, 'the first row closed when the other was touched');
  assert.equal(await page.getByText('点了').count(), 0, 'a swipe is no tap');

  await swipe(page, [300, first], [200, first]);
  await opened.waitFor();
  await swipe(page, [180, 600], [170, 200]);
  await opened.waitFor({ state: 'detached' });
  const below = (await top('方按钮')) - (await top('重载已显示的页'));
  assert.ok(below > 30 && below < 60, `the tabs stand ${below} below the bar`);

  await text('跳过空页').tap();
  await text('第26行').waitFor();
  await text('表单').tap();
  await text('这里不是列表').waitFor();
};

export default journey;
