/*
 * Starts the app again and again with a tap on a chosen tab as soon as that tab is in the
 * document, and checks that its content comes. After that it blocks script files and expects an
 * error message, a way back and a working retry. The calls the town has recorded tell how often
 * Home was made.
 */
import assert from 'node:assert/strict';

import { eventually, handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { storeLogin } from '@/tools/openApp';

/** A tap on each tab in the app's first frame, and screens whose scripts don't come. */
const journey: Journey = async ({ page, app }) => {
  const { answered, back, gone, open, see, tap } = handsOn(page);
  const asked = (operation: string) =>
    app.town.heard.filter(({ path }) => path.includes(operation));

  // Runs on each page load before the app's own scripts. It watches the document because the tabs
  // don't exist yet, and stops watching before the click so that later changes don't tap again.
  await page.addInitScript(() => {
    new MutationObserver((_changes, watching) => {
      const tab = document.querySelectorAll<HTMLElement>('[data-testid="tab bar"] [role="tab"]')[
        Number(sessionStorage.firstTap)
      ];
      if (!tab) return;
      watching.disconnect();
      tab.click();
    }).observe(document, { childList: true, subtree: true });
  });
  // The index has to be stored before the reload; sessionStorage outlives it, and the init script
  // reads it there.
  async function startAndTap(tab: number) {
    await page.evaluate((index) => sessionStorage.setItem('firstTap', String(index)), tab);
    await page.reload();
  }

  await page.route('**/SearchPage-*', (route) => route.abort());
  await storeLogin(page, app, '13800000001');
  for (const [tab, words] of [
    [2, '热门话题'],
    [3, '待发货'],
    [4, '我的钱包'],
  ] as const) {
    await startAndTap(tab);
    await see(words);
  }
  await answered();
  // Emptied after the earlier starts are answered, or their calls would spoil the count of exactly
  // one below.
  app.town.heard.length = 0;
  await startAndTap(1);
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

  let lineIsDown = true;
  // The handler reads the flag at each request, so clearing it lets the retry through with the
  // route still in place.
  await page.route(/\/(__common|MyWalletPage)-/, (route) =>
    lineIsDown ? route.abort() : route.continue(),
  );
  await startAndTap(0);
  await see('Tavi跑腿');
  await open('MyWalletPage');
  await see('页面加载失败，请检查网络');
  lineIsDown = false;
  await tap('重试');
  await see(/^账户余额/);
};

export default journey;
