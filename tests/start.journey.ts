import assert from 'node:assert/strict';

import { eventually, handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { storeLogin } from '@/tools/openApp';

/** A tap in the app's first frame, and a screen whose script doesn't come. */
const journey: Journey = async ({ page, app }) => {
  const { answered, back, gone, open, see, tap } = handsOn(page);
  const asked = (operation: string) =>
    app.town.heard.filter(({ path }) => path.includes(operation));

  await page.addInitScript(() => {
    new MutationObserver((_changes, watching) => {
      const mall = document.querySelectorAll<HTMLElement>(
        '[data-testid="tab bar"] [role="tab"]',
      )[1];
      if (!mall) return;
      watching.disconnect();
      mall.click();
    }).observe(document, { childList: true, subtree: true });
  });
  await page.route('**/SearchPage-*', (route) => route.abort());
  await storeLogin(page, app, '13800000001');
  await page.reload();
  await see(/^到货时间：/);
  // The last of the tabs is made although nobody has turned to it.
  await page.getByText('我的钱包').waitFor({ state: 'attached' });
  await eventually(() => assert.ok(asked('cityNews').length));
  await tap('首页');
  await see('Tavi跑腿');
  await answered();
  assert.equal(asked('cityNews').length, 1, 'Home is made once');

  await open('SearchPage', { source: 'shopMall' });
  await see('页面加载失败，请检查网络');
  await back();
  await gone('页面加载失败，请检查网络');
  await see('Tavi跑腿');
};

export default journey;
