import assert from 'node:assert/strict';

import { isCollected } from '@/sandbox/books/goods/collections';
import { planNext } from '@/sandbox/server/door';
import { carry } from '@/tools/finger';
import { eventually, handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** From a product's pictures to its reviews, an answer there, and on to what resembles it. */
const journey: Journey = async ({ page, app }) => {
  const { text, see, gone, tap, button, open } = handsOn(page);
  const selected = (name: string) =>
    page.getByRole('tab', { name, selected: true }).filter({ visible: true }).waitFor();
  const tab = (name: string | RegExp) =>
    page.getByRole('tab', { name }).filter({ visible: true }).last();
  const product = app.town.products.find(
    ({ sellerId, onShelf, reviews }) => onShelf && Number(sellerId) <= 5012 && reviews.length > 11,
  )!;
  const [latest] = product.reviews;

  await restartAs(page, app, '13800000001');
  planNext(app.town, { path: 'product/storeProductDetail', state: 500 });
  await open('ProductDetails', { productId: product.id, cloudStoreId: product.sellerId });
  await button('重试').tap();

  // The pictures follow the finger, and open to be zoomed.
  await see(`1/${product.pictures.length}`);
  await carry(page, [300, 200], [60, 200]);
  await see(`2/${product.pictures.length}`);
  await page.getByLabel('商品图片2').tap();
  // The viewer counts the pictures too.
  await text(`2/${product.pictures.length}`).nth(1).waitFor();
  await page.goBack();

  await button('收藏').tap();
  await button('分享').tap();
  await see('粘贴给好友');
  const code = await page.evaluate(() => navigator.clipboard.readText());
  assert.ok(code.includes(product.title));
  await tap('粘贴给好友');
  await gone('粘贴给好友');
  await eventually(() => assert.ok(isCollected(product, '10001')));

  // Tabs appear with the scrolling, follow it, and lead to their sections.
  assert.equal(await tab('评价').count(), 0);
  await carry(page, [180, 700], [180, 200]);
  await tab('详情').tap();
  const introduction = text('商品介绍').last();
  await eventually(async () => {
    const { y } = (await introduction.boundingBox())!;
    assert.ok(y > 60 && y < 110, `the introduction begins at ${y}`);
  });
  await selected('详情');
  const frame = page.locator('iframe').filter({ visible: true });
  await eventually(async () => assert.ok((await frame.boundingBox())!.height > 400));
  await carry(page, [180, 200], [180, 500]);
  await selected('评价');

  // An answer with a forbidden word is kept to be mended; then it counts everywhere.
  await tap(`共${product.reviews.length}条评价`);
  const replies = latest!.replies.length;
  await button(/^回复/).first().tap();
  await button('壮士请留言').tap();
  await page.keyboard.type('加微信');
  await button('发布').tap();
  await button('确定').tap();
  await button('加微信').tap();
  await page.getByRole('textbox', { name: '壮士请留言' }).fill('请问  今天能送到吗');
  await button('发布').tap();
  await see('请问 今天能送到吗');
  await see(`评论（${replies + 1}）`);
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
  await see(/^1\/\d$/);
  await page.goBack();
  await see('相似商品');
  await selected('相似');

  // Who jumps to the end of a page just opened stays there while more rows come.
  await open('ProductDetails', { productId: '20001' });
  await eventually(async () => assert.ok((await frame.boundingBox())!.height > 400));
  const alike = button(/人消费/);
  const shown = await alike.count();
  await introduction.evaluate((part) => {
    for (let box: Element | null = part; box; box = box.parentElement) box.scrollTop = 100_000;
  });
  const end = await introduction.boundingBox();
  await eventually(async () => assert.ok((await alike.count()) > shown + 2));
  assert.deepEqual(await introduction.boundingBox(), end);
};

export default journey;
