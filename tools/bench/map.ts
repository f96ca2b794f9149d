/*
 * Scrolls the marker 1号楼 to the middle, gives `benchFinger` twelve drags to carry out, and closes
 * the page's whole context at the end, so the caller can't use the page afterwards.
 */
import type { Page } from 'playwright-core';

import { drag } from '../finger';
import { handsOn } from '../hands';
import { benchFinger } from './flinging';

/** Drags the gallery's map of 50 markers to and fro. */
export async function benchMap(page: Page) {
  const { open, text } = handsOn(page);
  await open('Gallery', { section: 'Maps' });
  await text('1号楼').evaluate((marker) => marker.scrollIntoView({ block: 'center' }));
  await page.waitForTimeout(1000);
  const { y } = (await text('1号楼').boundingBox())!;
  const [left, right] = [[50, y - 80] as const, [330, y + 80] as const];
  await benchFinger(page, 'a map with 50 markers dragged', async () => {
    for (let round = 0; round < 12; round++) {
      // Rounds 0 and 1 drag to the right, 2 and 3 back to the left, and so on.
      const lift = await (round % 4 < 2
        ? drag(page, left, right, 30)
        : drag(page, right, left, 30));
      await lift();
    }
  });
  await page.context().close();
}
