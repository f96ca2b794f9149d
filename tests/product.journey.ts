import assert from 'node:assert/strict';

import { isCollected } from '@/sandbox/books/goods/collections';
import { planNext } from '@/sandbox/server/door';
import { carry } from '@/tools/finger';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** From a product's pictures to its reviews, an answer there, and on to what resembles it. */
const journey: Journey = async ({ page, app }) => {
  const shown = (words: string | RegExp) =>
    page.getByText(words, { exact: true }).filter({ visible: true }).last();
  const button = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true });
  const tab = (name: string | RegExp) =>
    page.getByRole('tab', { name }).filter({ visible: true }).last();
  const product = app.town.products.find(
    ({ sellerId, onShelf, reviews }) => onShelf && Number(sellerId) <= 5012 && reviews.length > 11,
  )!;
  const [latest] = product.reviews;

  await restartAs(page, app, '13800000001');
  planNext(app.town, { path: 'product/storeProductDetail', state: 500 });
  await page.evaluate(
    ([productId, cloudStoreId]) => window.openRoute('ProductDetails', { productId, cloudStoreId }),
    [product.id, product.sellerId] as const,
  );
  await button('重试').tap();

  // The pictures follow the finger, and open to be zoomed.
  await shown(`1/${product.pictures.length}`).waitFor();
  await carry(page, [300, 200], [60, 200]);
  await shown(`2/${product.pictures.length}`).waitFor();
  await page.getByLabel('商品图片2').tap();
  await page.waitForTimeout(400);
  await page.goBack();

  await button('收藏').tap();
  await button('分享').tap();
  await shown('粘贴给好友').waitFor();
  const code = await page.evaluate(() => navigator.clipboard.readText());
  assert.ok(code.includes(product.title));
  await shown('粘贴给好友').tap();
  await shown('粘贴给好友').waitFor({ state: 'detached' });
  assert.ok(isCollected(product, '10001'));

  // Tabs appear with the scrolling, follow it, and lead to their sections.
  assert.equal(await tab('评价').count(), 0);
  await carry(page, [180, 700], [180, 200]);
  await tab('详情').tap();
  const introduction = shown('商品介绍');
  const { y } = (await introduction.boundingBox())!;
  assert.ok(y > 60 && y < 110, `the introduction begins at ${y}`);
  assert.equal(await tab('详情').getAttribute('aria-selected'), 'true');
  const frame = page.locator('iframe').filter({ visible: true });
  assert.ok((await frame.boundingBox())!.height > 400);
  await carry(page, [180, 200], [180, 500]);
  assert.equal(await tab('评价').getAttribute('aria-selected'), 'true');

  // An answer with a forbidden word is kept to be mended; then it counts everywhere.
  await shown(`共${product.reviews.length}条评价`).tap();
  const replies = latest!.replies.length;
  await button(/^回复/).first().tap();
  await button('壮士请留言').tap();
  await page.keyboard.type('加微信');
  await button('发布').tap();
  await button('确定').tap();
  await button('加微信').tap();
  await page.getByRole('textbox', { name: '壮士请留言' }).fill('请问  今天能送到吗');
  await button('发布').tap();
  await shown('请问 今天能送到吗').waitFor();
  await shown(`评论（${replies + 1}）`).waitFor();
  await page.goBack();
  await button(`回复 ${replies + 1}`)
    .first()
    .waitFor();
  await tab(/^好评/).tap();
  const good = product.reviews.filter(({ level }) => level >= 8).length;
  assert.equal(await tab(/^好评/).textContent(), `好评\u00a0\u00a0${good}`);
  await page.goBack();
  await button(`回复 ${replies + 1}`)
    .first()
    .waitFor();

  // Another product lies on top; going back finds this one where it was left.
  await tab('相似').tap();
  await button(/￥/).first().tap();
  await shown(/^1\/\d$/).waitFor();
  await page.goBack();
  await shown('相似商品').waitFor();
  assert.equal(await tab('相似').getAttribute('aria-selected'), 'true');
};

export default journey;
