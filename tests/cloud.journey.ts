import assert from 'node:assert/strict';

import { carry } from '@/tools/finger';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** Changes a post far down the feed and comes back to it, shares it, then reads a product's posts to their end. */
const journey: Journey = async ({ page, app }) => {
  const text = (words: string | RegExp) =>
    page.getByText(words, { exact: true }).filter({ visible: true });
  const cards = page.getByTestId('post').filter({ visible: true });
  const scrollTo = async (words: string | RegExp) => {
    for (let times = 0; times < 40 && !(await text(words).count()); times++) {
      // A fling could pass a card before it is drawn.
      await carry(page, [180, 700], [180, 150]);
    }
    await text(words).waitFor();
  };

  await restartAs(page, app, '13800000002');
  await text('云秀').tap();
  await text('最新').tap();
  await text(/^新沙发到家/).waitFor();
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
  await text('动态详情').waitFor();
  await cards.getByLabel('点赞', { exact: true }).tap();
  await cards.getByLabel('取消点赞').waitFor();
  await page.goBack();
  await text('发现').waitFor();
  await cards.filter({ hasText: '夜跑到运河边' }).getByLabel('取消点赞').waitFor();
  assert.ok(
    Math.abs((await text(post).boundingBox())!.y - before) < 2,
    'the card stands where it stood',
  );

  await text(post).tap();
  await page.evaluate(() => {
    navigator.clipboard.writeText = () => Promise.reject(new Error('refused'));
    document.execCommand = () => false;
  });
  await text('去购买').waitFor();
  await cards.getByLabel('分享').tap();
  await text('复制失败，请长按口令复制').waitFor();
  await text('粘贴给好友').tap();
  await text('去购买').tap();
  await text('Tavi说').tap();
  await text(/^下班绕到西湖边/).waitFor();
  await scrollTo('已经到底了');
  await scrollTo(/^仓鼠的腮帮子/);
  assert.equal(await text(/^下班绕到西湖边/).count(), 0, 'cards far above are not drawn');
};

export default journey;
