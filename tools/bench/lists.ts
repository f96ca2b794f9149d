/*
 * Flings three long lists to their ends: a gallery of 1,000 rows, the feed and the customer's
 * orders. All go through `benchFlinging`, which stops once the list's last row or end note is in
 * the page. Each run closes its page's context, so a page serves one run.
 */
import type { Page } from 'playwright-core';

import { orderStates } from '@/api/shopping/orders';
import { seedOrder } from '@/sandbox/areas/orders/seedOrders';
import { ordersOfCustomer } from '@/sandbox/books/orders/order';
import { ids } from '@/sandbox/books/residents';
import { handsOn } from '../hands';
import type { App } from '../openApp';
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
  // Being in the page is enough; the row need not be visible.
  await benchFlinging(page, '1,000 rows flung to the end', async () => (await last.count()) > 0);
  await page.context().close();
}

async function flingTab(page: Page, tab: string, what: string) {
  const { tap, text } = handsOn(page);
  await tap(tab);
  await page.waitForTimeout(1000);
  await benchFlinging(page, what, async () => (await text('已经到底了').count()) > 0);
  await page.context().close();
}

export const benchFeed = (page: Page) => flingTab(page, '云秀', 'the 云秀 feed flung to its end');

export async function benchOrders({ town }: App, openPage: () => Promise<Page>) {
  const sellers = town.cloudStores.map(({ userId }) => userId).slice(0, 12);
  // Tops the orders up to 200, counting those already there. Starting from 30, it adds 170, the
  // first 40 days old and from seller 30 % 12 = 6.
  for (let count = ordersOfCustomer(town, ids.customer).length; count < 200; count++) {
    seedOrder(town, {
      buyer: ids.customer,
      sellerId: sellers[count % sellers.length]!,
      daysAgo: 10 + count,
      status: orderStates.cancelledByBuyer,
    });
  }
  // Opened after the seeding, so the app starts with all 200.
  await flingTab(await openPage(), '订单', '200 orders flung to the end');
}
