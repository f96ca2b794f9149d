import assert from 'node:assert/strict';
import { setTimeout as pause } from 'node:timers/promises';

import { newPhone } from '@/tools/browser';
import { swipe, tapOn } from '@/tools/finger';
import { handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** A slow line, hasty fingers, and a browser that stores nothing. */
const journey: Journey = async ({ page, app }) => {
  const { answered, label, open, see, tap, tapLabel, text } = handsOn(page);
  const pagesAsked = () =>
    app.town.heard
      .filter(({ path }) => path === 'product/storeProductSearch')
      .map(({ params }) => (params as { pageNum: string }).pageNum);

  // What the screens share comes after their own scripts.
  await page.route('**/__common-*', (route) => pause(1500).then(() => route.continue()));
  app.town.lag = 300;
  await restartAs(page, app, '13800000001');
  await tap('商城');
  await see(/^到货时间：/);

  // The second half of a double press lands on the tab below the filter's button.
  await tap('筛选');
  await tapOn(text('确定'), 2);
  await text('确定').waitFor({ state: 'detached' });
  const chosen = page.getByTestId('tab bar').getByRole('tab', { selected: true });
  assert.match((await chosen.textContent())!, /商城/);

  // Another place, chosen over a scrolled list, costs one page.
  for (let times = 0; times < 40 && !pagesAsked().includes('3'); times++) {
    await swipe(page, [180, 700], [180, 200]);
  }
  await tapLabel(/^位置：/);
  await see('湖滨公园');
  const before = pagesAsked().length;
  await tap('湖滨公园');
  await label('位置：湖滨公园').waitFor();
  await answered();
  assert.deepEqual(pagesAsked().slice(before), ['1']);

  // A tap before the first digit leaves the caret behind the last.
  await open('SettingPage');
  await open('SetMessagePage');
  await open('Gallery', { section: 'Forms' });
  await label('密码').fill('12345');
  await label('密码').tap({ position: { x: 1, y: 1 } });
  await page.waitForFunction(
    () => (document.activeElement as HTMLInputElement).selectionStart === 5,
  );
  await page.keyboard.type('9');
  assert.equal(await label('密码').inputValue(), '123459');

  await page.evaluate(() => [history.back(), history.back()]);
  await see('账户与安全');

  const forgetful = handsOn(await (await newPhone(page.context().browser()!)).newPage());
  await forgetful.page.addInitScript(() => {
    const refuse = () => {
      throw new Error('denied');
    };
    Object.assign(Storage.prototype, { getItem: refuse, setItem: refuse });
    IDBFactory.prototype.open = refuse;
  });
  await forgetful.page.goto(app.address);
  await forgetful.tap('同意');
  await forgetful.tap(/^跳过/);
  await forgetful.see('向右滑动完成验证');
};

export default journey;
