import { readdirSync, existsSync, mkdirSync } from 'node:fs';
import path from 'node:path';

import type { Browser } from 'playwright-core';

import { startServer } from '../../sandbox/server';
import { expo } from '../build';
import { storeLogin, type App } from '../openApp';
import { root } from '../project';
import { median, ms, row, slowPage, times, watchDrawing } from './measure';
import { partsOf } from './scripts';

const emptyProject = path.join(root, 'tools/bench/empty');
const emptyBuild = path.join(root, '.cache/empty');

/** How long after asking for the address the page with this text is on the screen. */
async function timeToDraw(browser: Browser, address: string, text: string, app?: App) {
  const page = await slowPage(browser, 4);
  await watchDrawing(page);
  await page.goto(address);
  if (app) {
    await storeLogin(page, app, '13800000001');
    await page.reload();
  }
  const at = await page.evaluate((wanted) => window.drawn(wanted), text);
  await page.context().close();
  return at;
}

/** The first pages against an empty page made of the same libraries, in one run. */
export async function benchStart(browser: Browser, app: App) {
  if (!existsSync(path.join(emptyBuild, 'index.html'))) {
    mkdirSync(emptyBuild, { recursive: true });
    expo(['export', '--platform', 'web', '--source-maps', '--output-dir', emptyBuild], {
      quiet: true,
      project: emptyProject,
    });
  }
  const empty = await startServer({ port: 0, webRoot: emptyBuild });
  const figures = { empty: [] as number[], consent: [] as number[], main: [] as number[] };
  for (let run = 0; run < 7; run++) {
    figures.empty.push(await timeToDraw(browser, `http://localhost:${empty.port}`, '空白页'));
    figures.consent.push(await timeToDraw(browser, app.address, '温馨提示'));
    figures.main.push(await timeToDraw(browser, app.address, '首页', app));
  }
  await empty.close();
  const base = median(figures.empty);
  row('empty page drawn, 4x', ms(base));
  row('consent page drawn, 4x', ms(median(figures.consent)));
  row('… against the empty page', times(median(figures.consent) / base), 'at most 1.3');
  row('first tab of Main drawn, 4x', ms(median(figures.main)));
  row('… against the empty page', times(median(figures.main) / base), 'at most 1.5');
}

/** What is loaded before the first screen, and what it is made of. */
export function benchScripts(build: string) {
  const first = (folder: string) => {
    const scripts = path.join(folder, '_expo/static/js/web');
    return readdirSync(scripts)
      .filter((name) => /^(__common|__expo-metro-runtime|index)-.*\.js$/.test(name))
      .map((name) => partsOf(path.join(scripts, name)))
      .flat();
  };
  const sum = (parts: [string, number][]) => parts.reduce((all, [, size]) => all + size, 0) / 1024;
  const ours = first(build);
  const kilobytes = sum(ours);
  row('script before the first screen', `${kilobytes.toFixed(0)} KB`);
  row('… against the empty page', times(kilobytes / sum(first(emptyBuild))), 'under 2');
  for (const [part, size] of ours.sort(([, a], [, b]) => b - a).slice(0, 8)) {
    row(`    ${part}`, `${(size / 1024).toFixed(0)} KB`);
  }
}
