import assert from 'node:assert/strict';

import type { Journey } from '../tools/journeys';
import { restartAs } from '../tools/openApp';

/** Pulls a list, scrolls it on, loses the network on the way, and looks at a picture. */
const journey: Journey = async ({ page, app }) => {
  const text = (words: string) => page.getByText(words, { exact: true }).filter({ visible: true });
  const spinner = page.getByRole('progressbar').filter({ visible: true });
  const devtools = await page.context().newCDPSession(page);
  const fingers = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...at: [number, number][]) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: at.map(([x, y], id) => ({ x, y, id })),
    });
  const drag = async (from: [number, number], to: [number, number]) => {
    await fingers('touchStart', from);
    for (let step = 1; step <= 5; step++) {
      const along = (a: number, b: number) => a + ((b - a) * step) / 5;
      await fingers('touchMove', [along(from[0], to[0]), along(from[1], to[1])]);
      await page.waitForTimeout(16);
    }
  };
  const flingTo = async (words: string) => {
    for (let times = 0; times < 40 && !(await text(words).count()); times++) {
      await drag([180, 640], [180, 200]);
      await fingers('touchEnd');
      await page.waitForTimeout(200);
    }
    await text(words).waitFor();
  };

  await restartAs(page, app, '13800000001');
  await page.evaluate(() => window.openRoute('Gallery', { section: 'Lists' }));
  await text('全部第1单').waitFor();

  await text('删除').first().tap();
  await text('全部第1单').waitFor({ state: 'detached' });
  await drag([180, 300], [180, 330]);
  await spinner.waitFor();
  await fingers('touchEnd');
  await spinner.waitFor({ state: 'detached' });
  assert.equal(await text('全部第1单').count(), 0, 'a short pull asks for nothing');
  await drag([180, 300], [180, 500]);
  await fingers('touchEnd');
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
  await drag([300, 400], [80, 400]);
  await fingers('touchEnd');
  await text('3/60').waitFor();
  await page.goBack();
  await text('3/60').waitFor({ state: 'detached' });
  await text('商品第1单').waitFor();
};

export default journey;
