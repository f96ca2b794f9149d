import type { Page } from 'playwright-core';

const rows = 1000;
const slowedBy = 4;

type Watch = { tasks: number[]; drawn: number; frames: number; covered: number };

declare global {
  interface Window {
    watchedList: Watch;
  }
}

/** Notes long tasks, how many rows exist, and whether one stands at mid-screen in each frame. */
function watchList() {
  const watch: Watch = { tasks: [], drawn: 0, frames: 0, covered: 0 };
  window.watchedList = watch;
  new PerformanceObserver((list) => {
    watch.tasks.push(...list.getEntries().map((task) => Math.round(task.duration)));
  }).observe({ type: 'longtask' });
  const look = () => {
    const middle = document.elementFromPoint(window.innerWidth / 2, window.innerHeight / 2);
    watch.frames++;
    if (middle?.closest('[data-testid="row"]')) watch.covered++;
    watch.drawn = Math.max(watch.drawn, document.querySelectorAll('[data-testid="row"]').length);
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}

/**
 * Flings a list of 1,000 rows with pictures from its top to its end, with the processor slowed.
 * `openPage` gives a phone's page on which the app has started and knows its user.
 */
export async function benchLists(openPage: () => Promise<Page>) {
  const page = await openPage();
  await page.evaluate(() => window.openRoute('Gallery', { section: 'Lists' }));
  await page.getByText('千行', { exact: true }).click();
  await page.getByText('千行第1单', { exact: true }).waitFor();
  await page.waitForTimeout(1000);

  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowedBy });
  // tsx wraps named functions in a helper that the page doesn't have.
  await page.evaluate('globalThis.__name = (it) => it');
  await page.evaluate(watchList);
  const finger = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{ x: 180, y }],
    });
  const last = page.getByText(`千行第${rows}单`, { exact: true });
  const startedAt = Date.now();
  while (!(await last.count())) {
    if (Date.now() - startedAt > 180_000) throw new Error('the list has no end');
    await finger('touchStart', 640);
    for (let y = 560; y >= 160; y -= 80) {
      await finger('touchMove', y);
      await page.waitForTimeout(8);
    }
    await finger('touchEnd');
    await page.waitForTimeout(250);
  }
  const { tasks, drawn, frames, covered } = await page.evaluate(() => window.watchedList);
  await page.context().close();
  return [
    { what: 'longest task while flinging, ms', is: Math.max(0, ...tasks), atMost: 50 },
    { what: 'rows drawn at a time', is: drawn, atMost: 80 },
    { what: 'frames with a row at mid-screen, %', is: (100 * covered) / frames, atLeast: 95 },
  ];
}
