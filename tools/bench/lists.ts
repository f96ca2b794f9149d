import type { Page } from 'playwright-core';

import { benchFlinging } from './flinging';

const rows = 1000;

/**
 * Flings a list of 1,000 rows with pictures from its top to its end. `openPage` gives a phone's page
 * on which the app has started.
 */
export async function benchLists(openPage: () => Promise<Page>) {
  const page = await openPage();
  await page.evaluate(() => window.openRoute('Gallery', { section: 'Lists' }));
  await page.getByText('千行', { exact: true }).click();
  await page.getByText('千行第1单', { exact: true }).waitFor();
  await page.waitForTimeout(1000);
  const last = page.getByText(`千行第${rows}单`, { exact: true });
  await benchFlinging(page, '1,000 rows flung to the end', async () => (await last.count()) > 0);
  await page.context().close();
}
