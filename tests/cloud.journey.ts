import assert from 'node:assert/strict';

import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import { carry } from '@/tools/finger';
import { handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** Changes a post far down the feed and comes back to it, shares it, then reads a product's posts to their end. */
const journey: Journey = async ({ page, app }) => {
  const { text, see, tap, open, answered } = handsOn(page);
  const cards = page.getByTestId('post').filter({ visible: true });
  const scrollTo = async (words: string | RegExp) => {
    for (let times = 0; times < 40 && !(await text(words).count()); times++) {
      // A fling could pass a card before it is drawn.
      await carry(page, [180, 700], [180, 150]);
    }
    await see(words);
  };

  await restartAs(page, app, '13800000002');
  // What comes late above the cards doesn't push away the one that is read.
  planNext(app.town, { path: 'cloudStoreCommon/hotTopic', delay: 3000 });
  await tap('云秀');
  await see('热门');
  await carry(page, [180, 700], [180, 300]);
  const read = cards.nth(1);
  const place = (await read.boundingBox())!.y;
  await answered();
  assert.equal((await read.boundingBox())!.y, place);
  await tap('最新');
  await see(/^新沙发到家/);
  const post = /^夜跑到运河边/;
  await scrollTo(post);
  await text(post).evaluate((element) => element.scrollIntoView({ block: 'center' }));
  const before = (await text(post).boundingBox())!.y;
  // Opened while the list has only just moved: its last report of scrolling comes under cover.
  await text(post).evaluate(async (element: HTMLElement) => {
    let list = element;
    while (list.scrollTop === 0) list = list.parentElement!;
    list.scrollTop++;
    await new Promise((resolve) => list.addEventListener('scroll', resolve));
    element.click();
  });
  await see('动态详情');
  await cards.getByLabel('点赞', { exact: true }).tap();
  await cards.getByLabel('取消点赞').waitFor();
  await page.goBack();
  await see('发现');
  await cards.filter({ hasText: '夜跑到运河边' }).getByLabel('取消点赞').waitFor();
  assert.ok(
    Math.abs((await text(post).boundingBox())!.y - before) < 2,
    'the card stands where it stood',
  );

  await tap(post);
  await page.evaluate(() => {
    navigator.clipboard.writeText = () => Promise.reject(new Error('refused'));
    document.execCommand = () => false;
  });
  await see('去购买');
  await cards.getByLabel('分享').tap();
  await see('复制失败，请长按口令复制');
  await tap('粘贴给好友');
  await tap('去购买');
  await tap('Tavi说');
  await see(/^下班绕到西湖边/);
  await scrollTo('已经到底了');
  await scrollTo(/^仓鼠的腮帮子/);
  assert.equal(await text(/^下班绕到西湖边/).count(), 0, 'cards far above are not drawn');

  await open('MyCloudPage', { userId: ids.secondCustomer });
  const signature = app.town.introductions.get(ids.secondCustomer)!;
  await tap(signature);
  const editor = page.getByPlaceholder('写点什么让大家了解你吧');
  await page.waitForFunction(() => document.activeElement?.tagName === 'TEXTAREA');
  await page.keyboard.type('！');
  assert.equal(await editor.inputValue(), `${signature}！`);
};

export default journey;
