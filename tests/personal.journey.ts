/*
 * Takes one customer through three tasks in turn: the daily sign-in with its reward, the removal
 * of a collected product, and a new nickname. The removal is checked in `app.town` as well as on
 * the screen, and the nickname again after a reload.
 */
import assert from 'node:assert/strict';

import { collectedAmong, isCollected } from '@/sandbox/books/goods/collections';
import { ids } from '@/sandbox/books/residents';
import { carry } from '@/tools/finger';
import { handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** On a slow line: signs in for the day, gives up a collection by a swipe, and takes a new name. */
const journey: Journey = async ({ page, app }) => {
  const { see, gone, tap, fill } = handsOn(page);
  await restartAs(page, app, '13800000001');
  app.town.lag = 300;
  await tap('我的');

  await tap('会员中心');
  await tap('立即签到');
  await tap('立即领取');
  await see('距下级: 36Kelvo值');
  await page.goBack();
  await gone('签到有礼');
  // Listening starts before going back, as the reply could otherwise arrive unnoticed.
  const reloaded = page.waitForResponse(/getPersonalCenter/);
  await page.goBack();
  await reloaded;
  await tap('签到');
  await see('已完成今日签到');
  await page.getByLabel('关闭').tap();

  await tap('我的收藏');
  const { thing: product, shopId } = collectedAmong(app.town.products, ids.customer)[0]!;
  const row = page.getByTestId(`row ${product.id} ${shopId}`);
  const { y } = (await row.boundingBox())!;
  // Drags the row 150 pixels to the left, gripping it 60 below its top edge, to bring up 删除.
  await carry(page, [300, y + 60], [150, y + 60]);
  await page.getByLabel('删除').first().tap();
  await row.waitFor({ state: 'detached' });
  assert.ok(!isCollected(product, ids.customer, shopId));
  await page.goBack();

  await tap('林小雨');
  await tap('昵称');
  await fill('请输入昵称', '雨后初晴');
  await tap('完成');
  await see('雨后初晴');
  await page.reload();
  await tap('我的');
  await see('雨后初晴');
};

export default journey;
