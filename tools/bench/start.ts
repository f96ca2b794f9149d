import { readdirSync, existsSync, mkdirSync } from 'node:fs';
import path from 'node:path';

import type { Browser } from 'playwright-core';

import { startServer } from '@/sandbox/server/server';
import { expo } from '../build';
import { storeLogin, type App } from '../openApp';
import { root } from '../project';
import { check, median, ms, row, slowPage, times, watchDrawing } from './measure';
import { partsOf } from './scripts';

/** An empty page made of the same libraries. */
function buildEmpty() {
  const folder = path.join(root, '.cache/empty');
  if (!existsSync(path.join(folder, 'index.html'))) {
    mkdirSync(folder, { recursive: true });
    expo(['export', '--platform', 'web', '--source-maps', '--output-dir', folder], {
      quiet: true,
      project: path.join(root, 'tools/bench/empty'),
    });
  }
  return folder;
}

/** How long after asking for the address the page with this text is on the screen. */
async function timesToDraw(
  browser: Browser,
  { address, text, textAgain = text, app }: Start,
): Promise<[first: number, again: number]> {
  const page = await slowPage(browser, 4);
  await watchDrawing(page);
  const drawn = (wanted: string) => page.evaluate((seen) => window.drawn(seen), wanted);
  await page.goto(address);
  const first = await drawn(text);
  // Someone who comes back has been here before, signed in.
  let again = NaN;
  for (let visit = 0; visit < 2; visit++) {
    if (app) await storeLogin(page, app, '13800000001');
    await page.reload();
    await drawn(textAgain);
    await page.waitForTimeout(1000);
    // The frame itself: what the other tabs do right after it isn't waited for.
    again = await page.evaluate(
      () => performance.getEntriesByName('first-contentful-paint')[0]!.startTime,
    );
  }
  await page.context().close();
  return [first, again];
}

type Start = { address: string; text: string; textAgain?: string; app?: App };

/** The first pages against an empty one, in one run. */
export async function benchStart(browser: Browser, app: App) {
  const server = await startServer({ port: 0, webRoot: buildEmpty() });
  const empty = { address: `http://localhost:${server.port}`, text: '空白页' };
  const ours = { address: app.address, text: '温馨提示', textAgain: 'Tavi跑腿', app };
  const runs: { empty: [number, number]; ours: [number, number] }[] = [];
  for (let run = 0; run < 9; run++) {
    runs.push({
      empty: await timesToDraw(browser, empty),
      ours: await timesToDraw(browser, ours),
    });
  }
  await server.close();
  (['consent page', "Home's first frame"] as const).forEach((page, at) => {
    const base = median(runs.map((run) => run.empty[at]!));
    const time = median(runs.map((run) => run.ours[at]!));
    row(`${page}, drawn at 4x`, ms(time), `empty page ${ms(base)}`);
    check('… against the empty page', time / base, times, { atMost: at ? 2.4 : 1.4 });
  });
}

/** What is loaded before the first screen, and what it is made of. */
export function benchScripts(build: string) {
  const first = (folder: string) => {
    const scripts = path.join(folder, '_expo/static/js/web');
    return readdirSync(scripts)
      .filter((name) => /^(__expo-metro-runtime|index)-.*\.js$/.test(name))
      .map((name) => partsOf(path.join(scripts, name)))
      .flat();
  };
  const sum = (parts: [string, number][]) => parts.reduce((all, [, size]) => all + size, 0) / 1024;
  const ours = first(build);
  const kilobytes = sum(ours);
  row('script before the first screen', `${kilobytes.toFixed(0)} KB`);
  check('… against the empty page', kilobytes / sum(first(buildEmpty())), times, { atMost: 2 });
  for (const [part, size] of ours.sort(([, a], [, b]) => b - a).slice(0, 8)) {
    row(`    ${part}`, `${(size / 1024).toFixed(0)} KB`);
  }
}
