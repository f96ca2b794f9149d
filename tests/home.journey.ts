/*
 * Walks one signed-in account through the app in a browser page and holds what the screen shows
 * against the requests that the sandbox town has heard. Each step starts on the screen the step
 * before left, so their order matters. `lastAsked` looks up a request at the moment it is called,
 * and gives an empty object if there was none; the checks on it therefore come after `answered` or
 * retry inside `eventually`.
 */
import assert from 'node:assert/strict';

import { planNext } from '@/sandbox/server/door';
import { swipe, untilAtRest } from '@/tools/finger';
import { eventually, handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** Scrolls the posts on for some pages, and tells how far they jumped by themselves at most. */
async function longestJump() {
  // This runs inside the browser, so it can use nothing from outside its own body. It climbs from
  // the first post to the nearest ancestor that scrolls.
  let list = document.querySelector('[data-testid=post]')!;
  while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement!;
  let longest = 0;
  for (let step = 0; step < 150; step++) {
    list.scrollTop += 60;
    // Read back, since the browser stops scrollTop at the list's end. Whatever is added within the
    // next two frames is a jump: 660 that becomes 960 counts as 300, which is already too much.
    const scrolled = list.scrollTop;
    for (let frame = 0; frame < 2; frame++) await new Promise(requestAnimationFrame);
    longest = Math.max(longest, list.scrollTop - scrolled);
  }
  return longest;
}

/** From Home's hot word to a product and back, and 家乡 in another city. */
const journey: Journey = async ({ page, app }) => {
  const { see, gone, tap, label, tapLabel, answered } = handsOn(page);
  const cards = page.getByRole('button').filter({ hasText: '￥', visible: true });
  const lastAsked = (operation: string) =>
    (app.town.heard.findLast(({ path }) => path === operation)?.params ?? {}) as Record<
      string,
      string
    >;
  const search = () => lastAsked('product/storeProductSearch');

  await restartAs(page, app, '13800000001');
  await gone('请输入关键字搜索');

  await answered();
  const path = 'cloudStoreCommon/getCloudStoreRecommendNews';
  for (let times = 0; times < 3; times++) planNext(app.town, { path, delay: 300 });
  const jump = await page.evaluate(longestJump);
  assert.ok(jump < 300, `the next page carried the reader ${jump} pixels along`);
  await page.reload();
  await gone('请输入关键字搜索');

  await page.getByRole('search').filter({ visible: true }).tap();
  await see('大家都在搜');
  const field = label('搜索关键字');
  assert.notEqual(await field.inputValue(), '', 'the hot word comes along');

  // It is selected, and gives way to what is typed.
  const keyboard = await page.context().newCDPSession(page);
  // Each composition replaces the one before, so the field must hold exactly `text`; a hot word
  // that had stayed would show beside the 's'.
  for (const text of ['s', "shui'g", "shui'guo"]) {
    const end = text.length;
    await keyboard.send('Input.imeSetComposition', {
      text,
      selectionStart: end,
      selectionEnd: end,
    });
    assert.equal(await field.inputValue(), text);
  }
  await keyboard.send('Input.insertText', { text: '水果' });
  await field.press('Enter');
  await eventually(() => assert.equal(search().keywords, '水果'));

  await tap('筛选');
  await tap('包邮');
  await tap('确定');
  await gone('确定');
  await answered();
  assert.deepEqual([search().keywords, search().freeShipping], ['水果', '1']);

  await swipe(page, [180, 650], [180, 300]);
  await page.evaluate(untilAtRest);
  await cards.nth(6).evaluate((card) => card.scrollIntoView({ block: 'center' }));
  await page.evaluate(untilAtRest);
  // Found by its text from here on, as the seventh place may hold another card after the return.
  const card = cards.filter({ hasText: (await cards.nth(6).textContent())! }).first();
  const before = await card.boundingBox();
  await card.tap();
  await see('加入购物车');
  await page.goBack();
  await eventually(async () => assert.deepEqual(await card.boundingBox(), before));

  await page.goBack();
  await see('大家都在搜');
  await page.goBack();
  const posts = page.getByTestId('post').filter({ visible: true });
  await tap('家乡');
  await answered();
  const nearest = await posts.first().textContent();
  await tapLabel('城市：杭州市');
  await tap('四川省');
  await tap('成都市');
  await label('城市：成都市').waitFor();
  // The request can be heard before its posts are drawn, so both checks are tried again together.
  await eventually(async () => {
    assert.equal(lastAsked('cloudStoreCommon/getCloudStoreHomeNews').latitude, '30.5728');
    assert.notEqual(await posts.first().textContent(), nearest);
  });
};

export default journey;
