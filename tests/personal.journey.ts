import assert from 'node:assert/strict';

import { collectedAmong, isCollected } from '@/sandbox/books/goods/collections';
import { ids } from '@/sandbox/books/residents';
import { carry } from '@/tools/finger';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** On a slow line: signs in for the day, gives up a collection by a swipe, and takes a new name. */
const journey: Journey = async ({ page, app }) => {
  const shown = (words: string) =>
    page.getByText(words, { exact: true }).filter({ visible: true }).last();
  const tap = (words: string) => shown(words).tap();
  await restartAs(page, app, '13800000001');
  app.town.lag = 300;
  await tap('我的');

  await tap('会员中心');
  await tap('立即签到');
  await tap('立即领取');
  await shown('距下级: 36Kelvo值').waitFor();
  await page.goBack();
  await shown('签到有礼').waitFor({ state: 'detached' });
  const reloaded = page.waitForResponse(/getPersonalCenter/);
  await page.goBack();
  await reloaded;
  await tap('签到');
  await shown('已完成今日签到').waitFor();
  await page.getByLabel('关闭').tap();

  await tap('我的收藏');
  const { thing: product, shopId } = collectedAmong(app.town.products, ids.customer)[0]!;
  const row = page.getByTestId(`row ${product.id} ${shopId}`);
  const { y } = (await row.boundingBox())!;
  await carry(page, [300, y + 60], [150, y + 60]);
  await page.getByLabel('删除').first().tap();
  await row.waitFor({ state: 'detached' });
  assert.ok(!isCollected(product, ids.customer, shopId));
  await page.goBack();

  await tap('林小雨');
  await tap('昵称');
  await page.getByPlaceholder('请输入昵称').fill('雨后初晴');
  await tap('完成');
  await shown('雨后初晴').waitFor();
  await page.reload();
  await tap('我的');
  await shown('雨后初晴').waitFor();
};

export default journey;
