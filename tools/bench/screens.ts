import type { Page } from 'playwright-core';

import { launchBrowser } from '../browser';
import { restartAs, type App } from '../openApp';
import { median, ms, row, slowPage, watchDrawing } from './measure';

/** Routes with a text that only their drawn screen shows. */
const screens: [route: string, params: object, text: string][] = [
  ['SettingPage', {}, '退出登录'],
  ['AccountSecurity', {}, '手机号'],
  ['SetMessagePage', {}, '消息'],
  ['UnsubscribePage', {}, '注销'],
  ['CommonErrorPage', {}, '系统未知异常'],
  ['HistoryOrders', { index: 0 }, '敬请期待'],
];

const timeToOpen = (page: Page, [route, params, text]: (typeof screens)[number]) =>
  page.evaluate(
    async ([name, fields, wanted]) => {
      const before = performance.now();
      window.openRoute(name, fields);
      return (await window.drawn(wanted)) - before;
    },
    [route, params, text] as const,
  );

/** From the press that opens a screen to the screen drawn. */
export async function benchOpening(page: Page) {
  const first: number[] = [];
  const later: number[] = [];
  for (const times of [first, later, later, later]) {
    for (const screen of screens) {
      times.push(await timeToOpen(page, screen));
      await page.waitForTimeout(300);
      await page.goBack();
      await page.waitForTimeout(300);
    }
  }
  row('a screen opened for the first time, 4x, median', ms(median(first)), 'at most 100 ms');
  row('a screen opened again, 4x, median', ms(median(later)), 'at most 60 ms');
  await page.context().close();
}

/** What 50 screens leave behind once they are closed. */
export async function benchMemory(app: App) {
  // Without code that the browser compiles as it goes, which would count as memory too.
  const browser = await launchBrowser('--js-flags=--jitless');
  const page = await slowPage(browser);
  await watchDrawing(page);
  await page.goto(app.address);
  await restartAs(page, app, '13800000001');
  const session = await page.context().newCDPSession(page);
  const heap = async () => {
    await page.waitForTimeout(3000);
    for (let round = 0; round < 3; round++) await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Runtime.getHeapUsage')).usedSize / 2 ** 20;
  };
  const openAndClose = async () => {
    for (let count = 0; count < 50; count++) {
      await timeToOpen(page, screens[count % screens.length]!);
      await page.goBack();
      await page.waitForTimeout(60);
    }
  };
  await openAndClose();
  const before = await heap();
  await openAndClose();
  const grown = ((await heap()) / before - 1) * 100;
  row(
    `memory after 50 more screens (${before.toFixed(1)} MB before)`,
    `${grown.toFixed(1)} %`,
    'within 2 %',
  );
  await browser.close();
}
