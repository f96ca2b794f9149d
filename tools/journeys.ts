import { mkdirSync, readdirSync } from 'node:fs';
import path from 'node:path';

import type { Page } from 'playwright-core';

import { openApp, type App } from './openApp';
import { root } from './project';
import { serveApp } from './serve';

/** One road through the whole app; it begins as someone new, in a town of its own. */
export type Journey = (travel: { page: Page; app: App }) => Promise<void>;

async function travel(name: string) {
  const app = await serveApp();
  const { browser, page } = await openApp(app);
  try {
    const { default: journey } = (await import(path.join(root, 'tests', name))) as {
      default: Journey;
    };
    await journey({ page, app });
    return true;
  } catch (error) {
    const shots = path.join(root, '.cache/journeys');
    mkdirSync(shots, { recursive: true });
    await page.screenshot({ path: path.join(shots, `${name}.png`) }).catch(() => undefined);
    console.error(`\n${name}:`, error);
    return false;
  } finally {
    await browser.close();
    await app.close();
  }
}

/** Runs the journeys, or those whose file names hold one of the words, three at a time. */
export async function runJourneys(words: string[] = []) {
  const waiting = readdirSync(path.join(root, 'tests')).filter(
    (name) =>
      name.endsWith('.journey.ts') && (!words.length || words.some((word) => name.includes(word))),
  );
  const count = { passed: 0, failed: 0 };
  const walk = async () => {
    for (let name = waiting.shift(); name; name = waiting.shift()) {
      count[(await travel(name)) ? 'passed' : 'failed']++;
    }
  };
  await Promise.all([walk(), walk(), walk()]);
  return count;
}
