import assert from 'node:assert/strict';
import { mkdirSync, readdirSync } from 'node:fs';
import path from 'node:path';
import { pathToFileURL } from 'node:url';

import type { Page } from 'playwright-core';

import { faultsInWallets } from '@/sandbox/books/audit';
import { testTime } from '@/tests/testTime';
import { openApp, type App } from './openApp';
import { root } from './project';
import { serveApp } from './serve';

/** One road through the whole app; it begins as someone new, in a town of its own. */
export type Journey = (travel: { page: Page; app: App }) => Promise<void>;

async function travel(name: string) {
  const app = await serveApp(0, testTime);
  const { browser, page } = await openApp(app);
  try {
    const { default: journey } = (await import(
      pathToFileURL(path.join(root, 'tests', name)).href
    )) as {
      default: Journey;
    };
    const errors: string[] = [];
    page.on('pageerror', ({ message }) => errors.push(message));
    await journey({ page, app });
    assert.deepEqual(errors, [], 'the page threw nothing');
    assert.deepEqual(faultsInWallets(app.town), [], 'the wallets add up');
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

/**
 * Runs the journeys, or those whose file names hold one of the words, three at a time. One that
 * fails runs once more.
 */
export async function runJourneys(words: string[] = []) {
  const waiting = readdirSync(path.join(root, 'tests')).filter(
    (name) =>
      name.endsWith('.journey.ts') && (!words.length || words.some((word) => name.includes(word))),
  );
  const count = { passed: 0, failed: 0, unsteady: [] as string[] };
  const walk = async () => {
    for (let name = waiting.shift(); name; name = waiting.shift()) {
      if (await travel(name)) count.passed++;
      else if (await travel(name)) {
        count.passed++;
        count.unsteady.push(name);
      } else count.failed++;
    }
  };
  await Promise.all([walk(), walk(), walk()]);
  return count;
}

export function tellUnsteady(names: readonly string[]) {
  if (names.length)
    console.log(`Passed only at the second run, and to be mended: ${names.join(', ')}`);
}
