/*
 * Walks a captain through two removals, a member and a vehicle, and checks the paging of the
 * income list on the way. What the app asked for is read from the town's record of calls.
 */
import assert from 'node:assert/strict';

import { carry, swipe, tapOn } from '@/tools/finger';
import { handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/**
 * A captain scrolls through a member's income page by page, and swipes the member away. Then he
 * deletes a refused vehicle on a slow line, with two taps too many.
 */
const journey: Journey = async ({ page, app }) => {
  const { text, see, gone, tap, open } = handsOn(page);
  const pagesAsked = () =>
    app.town.heard
      .filter(({ path }) => path.endsWith('deliveryManageMemberAccountHistory'))
      .map(({ params }) => (params as { pageNum: string }).pageNum);

  await restartAs(page, app, '13800000005');
  await open('VehicleManagePage');
  await tap('管理');
  await tap('马永强');
  await see('-10.00');
  // Later pages must wait for scrolling.
  assert.deepEqual(pagesAsked(), ['1']);
  for (let flings = 0; flings < 20 && !(await text('已经到底了').count()); flings++) {
    await swipe(page, [180, 600], [180, 150]);
  }
  await see('已经到底了');
  // Each page was asked for once and in order, however many flings it took.
  assert.deepEqual(pagesAsked(), ['1', '2', '3']);

  await page.goBack();
  await see('查看');
  const { y } = (await text('马永强').boundingBox())!;
  await carry(page, [300, y + 15], [200, y + 15]);
  await tap('移除');
  await see('还没有车辆，请添加车辆');
  assert.deepEqual(app.town.fleetMemberships, []);

  await tap('我的');
  await tap('二手小货车');
  await tap('重新编辑');
  await tap('删除车辆');
  // Waits for the dialog to come to rest in the middle: with top 300 and bottom 500 the sum equals
  // a window height of 800.
  await page.waitForFunction(() => {
    const { top, bottom } = document.querySelector('[role=dialog]')!.getBoundingClientRect();
    return Math.abs(top + bottom - innerHeight) < 2;
  });
  app.town.lag = 600;
  await tapOn(text('确定'), 3, 200);
  await see('绿色厢货');
  await gone('二手小货车');
};

export default journey;
