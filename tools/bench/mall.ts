import type { Page } from 'playwright-core';

import { benchFlinging } from './flinging';
import { check, median, ms, row } from './measure';

const slowedBy = 4;

/** From a tap on one of the tabs to goods on the screen that weren't there before, in the page. */
async function timeToGoods(tab: string) {
  const frame = () => new Promise(requestAnimationFrame);
  const find = () =>
    [...document.querySelectorAll<HTMLElement>('[role="tab"]')].find(({ textContent }) =>
      textContent?.endsWith(tab),
    );
  const rows = () => [...document.querySelectorAll('[data-testid="row"]')];
  while (!find()) await frame();
  // Watching must not take the time that is measured: rows of a new answer are new elements.
  const before = new Set(rows().filter((row) => row.checkVisibility()));
  const startedAt = performance.now();
  find()!.click();
  while (!rows().some((row) => !before.has(row) && row.checkVisibility())) {
    if (performance.now() - startedAt > 10_000) throw new Error(`${tab} shows no goods`);
    await frame();
  }
  // One frame shows them, the next tells that they were shown.
  await frame();
  return performance.now() - startedAt;
}

/**
 * The mall: another category, the first goods after the start, and 20 pages flung through.
 * `openPage` gives a phone's page on which the app has started and knows its user.
 */
export async function benchMall(openPage: () => Promise<Page>) {
  const page = await openPage();
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowedBy });
  await page.reload({ waitUntil: 'commit' });
  await page.evaluate('globalThis.__name = (it) => it');
  const first = await page.evaluate(timeToGoods, '商城');
  await page.waitForTimeout(2000);

  // The first taps run code that the browser hasn't compiled yet.
  const categories = ['新鲜水果', '时令蔬菜', '肉禽蛋类', '海鲜水产', '热门'];
  const changes: number[] = [];
  for (const category of [...categories, ...categories]) {
    changes.push(await page.evaluate(timeToGoods, category));
    await page.waitForTimeout(700);
  }

  check('a tap on a category until its goods are drawn, 4x', median(changes), ms, { atMost: 150 });
  row('a tap on 商城 at the start until the first goods, 4x', ms(first));

  let pages = 1;
  page.on('request', (request) => {
    if (request.url().includes('storeProductSearch')) pages++;
  });
  await benchFlinging(page, '20 pages of goods flung through', async () => pages >= 20);
  await page.context().close();
}
