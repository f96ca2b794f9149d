import type { Page } from 'playwright-core';

import { drag } from '../finger';
import { check, ms, percent, row } from './measure';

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
    // Two points, since one may fall between two rows.
    const hasRowAt = (y: number) =>
      document.elementFromPoint(innerWidth / 2, y)?.closest('[data-testid="line"]');
    watch.frames++;
    if (hasRowAt(innerHeight / 2) || hasRowAt(innerHeight / 2 + 16)) watch.covered++;
    watch.drawn = Math.max(watch.drawn, document.querySelectorAll('[data-testid="line"]').length);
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

/** Counts the long tasks while a finger does `work`, the processor slowed four times. */
export async function benchFinger(page: Page, what: string, work: () => Promise<void>) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const browser = page.context().browser()!;
  await browser.startTracing(page, { categories: ['toplevel', 'devtools.timeline'] });
  await work();
  const tasks = tasksOf(await browser.stopTracing());
  const long = tasks.filter((task) => task > 50).length;
  row(`${what}, 4x, longest task`, ms(tasks.reduce((a, b) => Math.max(a, b), 0)));
  const ofAll = (count: number) => `${count} of ${tasks.length}`;
  const fewerThanOneIn2000 = Math.ceil(tasks.length / 2000) - 1;
  check('  tasks longer than 50 ms', long, ofAll, { atMost: fewerThanOneIn2000 });
}

/** From one height of the screen to the other, until `isDone`. */
export async function fling(page: Page, from: number, to: number, isDone: () => Promise<boolean>) {
  const startedAt = Date.now();
  while (!(await isDone())) {
    if (Date.now() - startedAt > 240_000) throw new Error('The list has no end.');
    const lift = await drag(page, [180, from], [180, to], 4);
    await lift();
    await page.waitForTimeout(400);
  }
}

/** Flings the paged list on the screen until `isDone`. */
export async function benchFlinging(page: Page, what: string, isDone: () => Promise<boolean>) {
  await page.evaluate(watchList);
  await benchFinger(page, what, () => fling(page, 700, 140, isDone));
  const { drawn, frames, covered } = await page.evaluate(() => window.watchedList);
  check('  rows drawn at a time', drawn, String, { atMost: 80 });
  check('  frames with a row at mid-screen', (100 * covered) / frames, percent, { atLeast: 95 });
}
