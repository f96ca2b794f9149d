import assert from 'node:assert/strict';

import { carry, swipe } from '@/tools/finger';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** A captain scrolls through a member's income page by page, and swipes the member away. */
const journey: Journey = async ({ page, app }) => {
  const text = (words: string) => page.getByText(words, { exact: true }).filter({ visible: true });
  const pagesAsked = () =>
    app.town.heard
      .filter(({ path }) => path.endsWith('deliveryManageMemberAccountHistory'))
      .map(({ params }) => (params as { pageNum: string }).pageNum);

  await restartAs(page, app, '13800000005');
  await page.evaluate(() => window.openRoute('VehicleManagePage'));
  await text('管理').tap();
  await text('马永强').tap();
  await text('-10.00').waitFor();
  assert.deepEqual(pagesAsked(), ['1']);
  for (let flings = 0; flings < 20 && !(await text('已经到底了').count()); flings++) {
    await swipe(page, [180, 600], [180, 150]);
  }
  await text('已经到底了').waitFor();
  assert.deepEqual(pagesAsked(), ['1', '2', '3']);

  await page.goBack();
  await text('查看').waitFor();
  const { y } = (await text('马永强').boundingBox())!;
  await carry(page, [300, y + 15], [200, y + 15]);
  await text('移除').tap();
  await text('还没有车辆，请添加车辆').waitFor();
  assert.deepEqual(app.town.fleetMemberships, []);
};

export default journey;
