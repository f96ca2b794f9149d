/*
 * Opens the same picker seven times, each time measuring until 18层 is drawn and then cancelling,
 * so that the next round starts closed. It needs `watchDrawing` to have run before the page
 * loaded.
 */
import type { Page } from 'playwright-core';

import { check, median, ms, row } from './measure';

/** From the press to the wheels of a picker with two columns of 99 entries. */
export async function benchPickers(page: Page) {
  await page.evaluate(() => window.openRoute('Gallery', { section: 'Pickers' }));
  const entry = page.getByText('楼层', { exact: true });
  await entry.waitFor();
  await page.waitForTimeout(500);
  const times: number[] = [];
  for (let opening = 0; opening < 7; opening++) {
    times.push(
      await entry.first().evaluate(async (element) => {
        // Both readings come from the page's own clock, so the trip from Node isn't counted.
        const before = performance.now();
        (element as HTMLElement).click();
        return (await window.drawn('18层')) - before;
      }),
    );
    await page.waitForTimeout(700);
    await page.getByText('取消', { exact: true }).click();
    await page.waitForTimeout(500);
  }
  row('a wheel picker of 99 rows opened, 4x, first time', ms(times[0]!));
  check('… median', median(times), ms, { atMost: 100 });
  await page.context().close();
}
