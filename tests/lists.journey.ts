/*
 * Works a gallery list by finger and judges it by what the page shows. The deleted first order is
 * the marker: it stays away until a pull reads the list again. Later steps go on from the scrolled
 * place, through a failed page to the picture viewer.
 */
import assert from 'node:assert/strict';

import { drag, swipe } from '@/tools/finger';
import { handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** Pulls a list, scrolls it on, loses the network on the way, and looks at a picture. */
const journey: Journey = async ({ page, app }) => {
  const { text, see, gone, tap, open } = handsOn(page);
  const spinner = page.getByRole('progressbar').filter({ visible: true });
  const flingTo = async (words: string) => {
    // Gives up after forty swipes, so words that never come fail in `see` instead of swiping on.
    for (let times = 0; times < 40 && !(await text(words).count()); times++) {
      await swipe(page, [180, 640], [180, 200]);
    }
    await see(words);
  };

  await restartAs(page, app, '13800000001');
  await open('Gallery', { section: 'Lists' });
  await see('全部第1单');

  await text('删除').first().tap();
  await gone('全部第1单');
  // Moves 30 pixels and keeps the finger down, so the spinner can be seen before `lift` lets go.
  const lift = await drag(page, [180, 300], [180, 330]);
  await spinner.waitFor();
  await lift();
  await spinner.waitFor({ state: 'detached' });
  assert.equal(await text('全部第1单').count(), 0, 'a short pull asks for nothing');
  await swipe(page, [180, 300], [180, 500]);
  await see('全部第1单');
  await spinner.waitFor({ state: 'detached' });

  await flingTo('全部第25单');
  await page.getByLabel('请求失败').tap();
  await flingTo('加载失败，点击重试');
  await page.getByLabel('请求失败').tap();
  await tap('加载失败，点击重试');
  await flingTo('全部第45单');

  await tap('商品');
  await tap('商品第1单');
  await see('2/60');
  await swipe(page, [300, 400], [80, 400]);
  await see('3/60');
  await swipe(page, [80, 400], [300, 400]);
  await see('2/60');
  await page.goBack();
  await gone('2/60');
  await see('商品第1单');
};

export default journey;
