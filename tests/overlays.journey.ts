import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { drag } from '@/tools/finger';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** Flings a wheel with a finger that is lifted while it moves. */
async function fling(page: Page, column: number, distance: number) {
  const slider = page.getByRole('slider').nth(column);
  // Not before the sheet has risen: at first it stands still below its place.
  await page.waitForFunction(
    () => document.querySelector('[role=dialog]')!.getBoundingClientRect().bottom < innerHeight + 1,
  );
  const wheel = (await slider.boundingBox())!;
  const middle = [wheel.x + wheel.width / 2, wheel.y + wheel.height / 2] as const;
  const lift = await drag(page, middle, [middle[0], middle[1] + distance], 4);
  await lift();
}

/** Flings wheels, types Chinese into a dialog, and presses the back button on all of it. */
const journey: Journey = async ({ page, app }) => {
  const text = (words: string) => page.getByText(words, { exact: true }).filter({ visible: true });
  const gallery = (section: string) =>
    page.evaluate((name) => window.openRoute('Gallery', { section: name }), section);
  const wheels = () =>
    page
      .getByRole('slider')
      .evaluateAll((all) => all.map((wheel) => wheel.getAttribute('aria-valuetext')));
  const dialogs = page.getByRole('dialog');

  await restartAs(page, app, '13800000001');
  await gallery('Pickers');
  await text('日期').tap();
  const newest = (await wheels())[0] ?? '';
  await fling(page, 0, 90);
  // The tap comes while the wheel still turns.
  await text('确定').tap();
  await dialogs.waitFor({ state: 'detached' });
  const reported = JSON.parse(`[${await page.getByTestId('result').textContent()}]`) as string[][];
  assert.ok(parseInt(reported[0]![0]!) < parseInt(newest));
  await text('日期').tap();
  await text('取消').waitFor();
  assert.deepEqual(await wheels(), reported[0]);
  await page.goBack();
  await dialogs.waitFor({ state: 'detached' });
  assert.ok(await text('日期').isVisible(), 'the screen beneath a picker stays');

  await gallery('Dialogs');
  await text('输入姓名').tap();
  await dialogs.locator('input').tap();
  const keyboard = await page.context().newCDPSession(page);
  for (const typed of ['z', "zhang's", "zhang'san"]) {
    const end = typed.length;
    await keyboard.send('Input.imeSetComposition', {
      text: typed,
      selectionStart: end,
      selectionEnd: end,
    });
    assert.equal(await dialogs.locator('input').inputValue(), typed);
  }
  await keyboard.send('Input.insertText', { text: '张三！' });
  await text('确定').tap();
  await page
    .getByRole('alert')
    .filter({ hasText: /^张三$/ })
    .waitFor();
  await dialogs.waitFor({ state: 'detached' });

  await text('右侧抽屉').tap();
  await text('收费标准').waitFor();
  await page.goBack();
  await text('收费标准').waitFor({ state: 'detached' });
  assert.ok(await text('右侧抽屉').isVisible());

  // A dialog waits below a screen that opens over it, as the login does when it has run out.
  await text('两个按钮').tap();
  await dialogs.waitFor();
  await page.evaluate(() => window.openRoute('SettingPage'));
  await text('账户与安全').waitFor();
  await dialogs.waitFor({ state: 'hidden' });
  await page.goBack();
  await dialogs.waitFor();
  await page.goBack();
  await dialogs.waitFor({ state: 'detached' });
  await page.getByLabel('返回').filter({ visible: true }).tap();
  await page.getByRole('tab').first().waitFor();
  assert.equal(await text('再按一次退出应用').count(), 0);
  await page.goBack();
  await text('再按一次退出应用').waitFor();

  // Once the app is left, the button is the browser's again.
  await page.goto('about:blank');
  await page.goto(app.address);
  await page.getByRole('tab').first().waitFor();
  await page.evaluate(() => history.go(-2));
  await text('已退出应用，刷新页面可重新打开').waitFor();
  await page.waitForFunction(() => history.state.depth === 4);
  await page.evaluate(() => history.back());
  await page.waitForURL('about:blank');
};

export default journey;
