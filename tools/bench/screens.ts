/*
 * Measures screens opened by route name, in two ways: how soon they are drawn and how much heap
 * stays in use after they close. Both go through `timeToOpen`, which relies on `window.openRoute`
 * and on `window.drawn`, which `watchDrawing` has to install before the page loads. `benchOpening`
 * takes a page and closes its context, while `benchMemory` launches and closes a browser of its
 * own.
 */
import type { Page } from 'playwright-core';

import type { RootParamList, RouteName } from '@/core/navigation';
import { launchBrowser } from '../browser';
import { restartAs, type App } from '../openApp';
import { check, median, ms, percent, row, slowPage, watchDrawing } from './measure';

type Opened = { [Name in RouteName]: [Name, RootParamList[Name], text: string] }[RouteName];

/** A keeper may open them all. */
export const opener = '13800000004';

/** One route of each area, with a text that its header alone doesn't show. */
const screens: Opened[] = [
  ['SettingPage', undefined, '退出登录'],
  ['PublishContent', {}, '提醒谁看'],
  ['ShoppingCartPage', { source: 'shoppingMall' }, '相似商品'],
  ['SearchPage', { source: 'shopMall' }, '取消'],
  ['OrderListPage', {}, '待收货'],
  ['serviceHomePage', {}, '附近服务站'],
  ['AddStaffPage', undefined, '姓名'],
  ['SaleOrderListPage', {}, '待发货'],
  ['ExpressagePage', undefined, '寄快递'],
  ['AddHousingResourcePage', {}, '下一步'],
  ['FastSendOrderList_c', { source: 'f_c' }, '进行中'],
  ['UploadMancar', {}, '保存'],
  ['ApplyCompanyPage', {}, '企业名称'],
  ['FeedbackPage', {}, '联系方式'],
];

/**
 * Undefined fields go out as an empty object, and both readings use the page's clock, so the trip
 * from Node isn't counted.
 */
const timeToOpen = (page: Page, [route, params = {}, text]: Opened) =>
  page.evaluate(
    async ([name, fields, wanted]) => {
      const before = performance.now();
      window.openRoute(name, fields);
      return (await window.drawn(wanted)) - before;
    },
    [route, params, text] as [string, object, string],
  );

/** From the press that opens a screen to the screen drawn. */
export async function benchOpening(page: Page) {
  const first: number[] = [];
  const later: number[] = [];
  // The first pass fills `first` with 14 times; the other three share `later`, which ends with 42.
  for (const times of [first, later, later, later]) {
    for (const screen of screens) {
      times.push(await timeToOpen(page, screen));
      await page.waitForTimeout(300);
      await page.goBack();
      await page.waitForTimeout(300);
    }
  }
  check('a screen opened for the first time, 4x, median', median(first), ms, { atMost: 120 });
  row('… the slowest', ms(Math.max(...first)), screens[first.indexOf(Math.max(...first))]![0]);
  row('a screen opened again, 4x, median', ms(median(later)));
  await page.context().close();
}

/** What 50 screens leave behind once they are closed. */
export async function benchMemory(app: App) {
  // Without code that the browser compiles as it goes, which would count as memory too.
  const browser = await launchBrowser('--js-flags=--jitless');
  const page = await slowPage(browser);
  await watchDrawing(page);
  await page.goto(app.address);
  await restartAs(page, app, opener);
  const session = await page.context().newCDPSession(page);
  const heap = async () => {
    await page.waitForTimeout(3000);
    for (let round = 0; round < 3; round++) await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Runtime.getHeapUsage')).usedSize / 2 ** 20;
  };
  const openAndClose = async () => {
    for (let count = 0; count < 50; count++) {
      // With 14 screens, count 14 starts over: 50 openings are three full passes and the first
      // eight again.
      await timeToOpen(page, screens[count % screens.length]!);
      await page.goBack();
      await page.waitForTimeout(60);
    }
  };
  // A round of 50 comes before the baseline, so that what is loaded once and then kept doesn't
  // count as growth.
  await openAndClose();
  const before = await heap();
  await openAndClose();
  // From 50 MB to 50.5 MB makes 1 %; a heap that shrank gives a negative figure, which holds too.
  const grown = ((await heap()) / before - 1) * 100;
  check(`memory after 50 more screens (${before.toFixed(1)} MB before)`, grown, percent, {
    atMost: 2,
  });
  await browser.close();
}
