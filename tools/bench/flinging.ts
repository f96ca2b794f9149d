import type { Page } from 'playwright-core';

import { ms, row } from './measure';

declare global {
  interface Window {
    watchedList: { frames: number; covered: number; drawn: number };
  }
}

/** Notes in each frame whether a row stands at mid-screen, and how many rows there are. */
function watchList() {
  const watch = { frames: 0, covered: 0, drawn: 0 };
  window.watchedList = watch;
  const look = () => {
    const middle = document.elementFromPoint(window.innerWidth / 2, window.innerHeight / 2);
    watch.frames++;
    if (middle?.closest('[data-testid="row"]')) watch.covered++;
    watch.drawn = Math.max(watch.drawn, document.querySelectorAll('[data-testid="row"]').length);
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}

type TraceEvent = { name: string; pid: number; tid: number; tdur?: number };

/** The longest tasks of the page's thread, in milliseconds that it worked, not waited for others. */
function tasksOf(trace: Buffer) {
  const { traceEvents } = JSON.parse(trace.toString()) as { traceEvents: TraceEvent[] };
  const page = traceEvents.find(({ name }) => name === 'FunctionCall');
  return traceEvents
    .filter(
      ({ name, pid, tid }) => name.endsWith('RunTask') && pid === page?.pid && tid === page.tid,
    )
    .map(({ tdur = 0 }) => tdur / 1000);
}

/** Flings the list on the screen until `isDone`, the processor slowed four times. */
export async function benchFlinging(page: Page, what: string, isDone: () => Promise<boolean>) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  // tsx wraps named functions in a helper that the page doesn't have.
  await page.evaluate('globalThis.__name = (it) => it');
  await page.evaluate(watchList);
  const browser = page.context().browser();
  await browser?.startTracing(page, { categories: ['toplevel', 'devtools.timeline'] });

  const finger = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{ x: 180, y }],
    });
  const startedAt = Date.now();
  while (!(await isDone())) {
    if (Date.now() - startedAt > 240_000) throw new Error('The list has no end.');
    await finger('touchStart', 700);
    for (let y = 560; y >= 140; y -= 140) await finger('touchMove', y);
    await finger('touchEnd');
    await page.waitForTimeout(400);
  }

  const tasks = browser ? tasksOf(await browser.stopTracing()) : [];
  const { drawn, frames, covered } = await page.evaluate(() => window.watchedList);
  const long = tasks.filter((task) => task > 50).length;
  row(`${what}, 4x, longest task`, ms(Math.max(...tasks)), 'at most 50 ms');
  row('  tasks longer than 50 ms', `${long} of ${tasks.length}`, 'none');
  row('  rows drawn at a time', String(drawn), 'at most 80');
  row('  frames with a row at mid-screen', `${((100 * covered) / frames).toFixed(1)} %`, '95 %');
}
