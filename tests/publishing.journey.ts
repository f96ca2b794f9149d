/*
 * Publishes a post with two photos under a topic, then opens the store owner's page to find the
 * post, search the goods and add one from the mall. The post is compared with `words` in
 * `app.town` too, and the tab bar's height on the screen is measured before and after the search.
 */
import assert from 'node:assert/strict';
import path from 'node:path';

import { ids } from '@/sandbox/books/residents';
import { carry } from '@/tools/finger';
import { handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';
import { root } from '@/tools/project';

const words = '今天的晚饭是一碗热腾腾的片儿川';

/** Publishes with real photos, finds the post on the own page, searches the shelf and adds to it. */
const journey: Journey = async ({ page, app }) => {
  const { see, gone, tap, open } = handsOn(page);

  await restartAs(page, app, '13800000003');
  await open('TopicDetailsPage', { topicId: '402' });
  await tap('参与话题');
  // Created before the tap and awaited after it, so that the chooser can't open unheard.
  const chooser = page.waitForEvent('filechooser');
  await page.getByLabel('添加图片').tap();
  const photos = ['post-53', 'post-04'].map((name) =>
    path.join(root, `sandbox/pictures/${name}.webp`),
  );
  await (await chooser).setFiles(photos);
  // Holds the post back until the second photo is shown from an http address.
  await page
    .getByLabel('图片2', { exact: true })
    .locator('img[src^="http"]')
    .waitFor({ state: 'attached' });
  await page.getByLabel('动态内容').fill(words);
  // Whatever this key adds after `words` must not reach the post, whose text is compared for
  // equality below.
  await page.keyboard.press('Enter');
  await tap('投稿');
  await see('1/2');
  await page.goBack();
  await see('参与话题');
  assert.equal(app.town.posts[0]?.text, words);

  await open('MyCloudPage', { userId: ids.cloudStore });
  await see(words);
  await carry(page, [180, 700], [180, 150]);
  const tab = page.getByRole('tab', { name: '云店' });
  const pinnedAt = (await tab.boundingBox())!.y;
  assert.ok(pinnedAt > 50 && pinnedAt < 90, 'the tabs stand under the bar');
  await tab.tap();
  await see(/^牧坡上 羊腿/);
  await page.getByPlaceholder('搜索', { exact: true }).fill('牛排');
  await page.keyboard.press('Enter');
  await gone(/^牧坡上 羊腿/);
  // Fewer results make the page shorter, which could scroll it back and move the tabs; less than 2
  // pixels of shift is allowed.
  assert.ok(Math.abs((await tab.boundingBox())!.y - pinnedAt) < 2, 'few goods leave them there');

  // The mall has these from another store.
  await page.getByPlaceholder('搜索', { exact: true }).fill('');
  await page.keyboard.press('Enter');
  await tap('添加商品');
  await page.getByTestId('offer').filter({ hasText: '羊角锤' }).getByText('添加').tap();
  await see('添加成功');
  await page.goBack();
  await see('作品');
  await tap(/羊角锤/);
  const seller = page.getByRole('button').filter({ hasText: '进店逛逛' });
  await seller.getByText('王芳的小厨房').tap();
  await see('添加商品');
};

export default journey;
