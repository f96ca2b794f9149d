import assert from 'node:assert/strict';

import { drag, swipe } from '@/tools/finger';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** Pulls a list, scrolls it on, loses the network on the way, and looks at a picture. */
const journey: Journey = async ({ page, app }) => {
  const text = (words: string) => page.getByText(words, { exact: true }).filter({ visible: true });
  const spinner = page.getByRole('progressbar').filter({ visible: true });
  const flingTo = async (words: string) => {
    for (let times = 0; times < 40 && !(await text(words).count()); times++) {
      await swipe(page, [180, 640], [180, 200]);
    }
    await text(words).waitFor();
  };

  await restartAs(page, app, '13800000001');
  await page.evaluate(() => window.openRoute('Gallery', { section: 'Lists' }));
  await text('全部第1单').waitFor();

  await text('删除').first().tap();
  await text('全部第1单').waitFor({ state: 'detached' });
  const lift = await drag(page, [180, 300], [180, 330]);
  await spinner.waitFor();
  await lift();
  await spinner.waitFor({ state: 'detached' });
  assert.equal(await text('全部第1单').count(), 0, 'a short pull asks for nothing');
  await swipe(page, [180, 300], [180, 500]);
  await text('全部第1单').waitFor();
  await spinner.waitFor({ state: 'detached' });

  await flingTo('全部第25单');
  await page.getByLabel('请求失败').tap();
  await flingTo('加载失败，点击重试');
  await page.getByLabel('请求失败').tap();
  await text('加载失败，点击重试').tap();
  await flingTo('全部第45单');

  await text('商品').tap();
  await text('商品第1单').tap();
  await text('2/60').waitFor();
  await swipe(page, [300, 400], [80, 400]);
  await text('3/60').waitFor();
  await page.goBack();
  await text('3/60').waitFor({ state: 'detached' });
  await text('商品第1单').waitFor();
};

export default journey;
