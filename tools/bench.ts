/*
 * Runs the app's benchmarks against one served app and one browser, which the parts share. `main`
 * starts both, checks the names given on the command line, runs the chosen parts one after another
 * and then closes both.
 */
import { benchChat } from './bench/chat';
import { benchFeed, benchLists, benchOrders } from './bench/lists';
import { benchMall } from './bench/mall';
import { benchMap } from './bench/map';
import { slowPage, watchDrawing } from './bench/measure';
import { benchPickers } from './bench/pickers';
import { benchMemory, benchOpening, opener } from './bench/screens';
import { benchScripts, benchStart } from './bench/start';
import { benchTyping } from './bench/typing';
import { launchBrowser } from './browser';
import { restartAs } from './openApp';
import { giveUp } from './project';
import { serveApp } from './serve';

/** Prints figures, which mean something only on a quiet machine; `npm run bench -- lists` only those of one part. */
async function main() {
  const app = await serveApp();
  const browser = await launchBrowser();
  // Gives a part its own page, with the processor slowed `slowed` times. `watchDrawing` comes
  // before `goto`, so that it is in place when the app loads.
  const openPage = async (slowed = 1, account = '13800000001') => {
    const page = await slowPage(browser, slowed);
    await watchDrawing(page);
    await page.goto(app.address);
    await restartAs(page, app, account);
    await page.waitForTimeout(1000);
    return page;
  };
  // Functions, so that a page is opened only when its part runs.
  const parts: Record<string, () => Promise<void>> = {
    start: () => benchStart(browser, app),
    scripts: async () => benchScripts(app.build),
    screens: async () => benchOpening(await openPage(4, opener)),
    memory: () => benchMemory(app),
    pickers: async () => benchPickers(await openPage(4)),
    lists: () => benchLists(openPage),
    mall: () => benchMall(openPage),
    feed: async () => benchFeed(await openPage()),
    orders: () => benchOrders(app, openPage),
    chat: async () => benchChat(app, await openPage(4)),
    map: async () => benchMap(await openPage()),
    typing: async () => benchTyping(await openPage(4)),
  };
  const asked = process.argv.slice(2);
  if (asked.some((name) => !parts[name])) {
    throw new Error(`The parts of the bench are ${Object.keys(parts).join(', ')}.`);
  }
  // The order is that of the table, not of the arguments: `map start` runs `start` first, and a
  // name given twice runs once.
  for (const [name, bench] of Object.entries(parts)) {
    if (asked.length === 0 || asked.includes(name)) await bench();
  }
  await browser.close();
  await app.close();
}

main().catch(giveUp);
