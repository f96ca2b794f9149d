/*
 * Lets a newcomer shop at a station and post in its circle while the keeper works on a second
 * phone. Text crosses both ways: the keeper's notice must reach the newcomer, and the newcomer's
 * post must reach the keeper before it is deleted again.
 */
import assert from 'node:assert/strict';

import { cartOf } from '@/sandbox/books/goods/cart';
import { ids } from '@/sandbox/books/residents';
import { swipe } from '@/tools/finger';
import { handsOn, secondPhone } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

const said = '今晚七点广场放露天电影，记得带小板凳';

/** From the stations nearby into a shop and its circle; the keeper sees the post that is made there. */
const journey: Journey = async ({ page, app }) => {
  await restartAs(page, app, 'wu.siyuan@example.cn');
  const me = handsOn(page);
  const keeper = await secondPhone(page, app, '13800000004');
  app.town.lag = 300;

  await keeper.open('LifeCircleHomePage', {});
  await keeper.tap('生活圈公告');
  await keeper.page.getByRole('textbox').fill('周六上午跳蚤市场');
  await keeper.tap('完成');
  await keeper.see('修改成功');

  await me.tap('服务站');
  await me.tap('锦绣花园服务站');
  await me.tap('活动商品');
  await me.answered();
  await me.label(/^添加/).first().tap();
  await me.see(/^共1件/);
  await me.tap('立即结算');
  // The id is read from the town once the piece is in the cart; the row on the page must belong to
  // that entry.
  await page.getByTestId(`row ${cartOf(app.town, ids.newcomer)[0]!.id}`).waitFor();
  await me.back();

  await me.tapLabel('进入生活圈');
  await me.see('周六上午跳蚤市场');
  await me.see('999+');
  await swipe(page, [180, 650], [180, 250]);
  // After the swipe the bar's top must lie strictly between 66 and 110 pixels; the box is null if
  // the bar isn't visible.
  const bar = await me.text('最新').boundingBox();
  assert.ok(bar && bar.y > 66 && bar.y < 110, 'the orders stay under the header');

  await me.tapLabel('发帖');
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), me.tapLabel('添加图片')]);
  // Relative paths are resolved against the working directory, so the run has to start in the
  // project root.
  await chooser.setFiles(['sandbox/pictures/post-14.webp', 'sandbox/pictures/post-56.webp']);
  await me.fill('一起分享你的生活', said);
  // Both pictures have to be in place before publishing.
  await me.label('图片2').waitFor();
  await me.answered();
  await page.getByRole('button', { name: '发布', exact: true }).tap();
  await me.see('动态详情');
  await me.back();
  await me.tap('最新');
  await me.see(said);

  await keeper.open('DynamicManagement', {});
  await keeper.see(said);

  await me.tap(said);
  await me.see('还没有评论，来说两句吧');
  await me.tapLabel('更多');
  await me.tap('删除');
  await me.see('最新');
  await me.text(said).waitFor({ state: 'detached' });
};

export default journey;
