/*
 * Follows one order from purchase to signature, checking the town's record beside the screen.
 * `order` is taken from the town once and read again later, so it must be the town's own object
 * and not a copy. Payment is tried twice: the failed try has to leave the status at 0, and the
 * second goes on from the same checkstand.
 */
import assert from 'node:assert/strict';

import { addressesOf } from '@/sandbox/books/addresses';
import { goodsOf } from '@/sandbox/books/goods/goods';
import { ids } from '@/sandbox/books/residents';
import { act } from '@/sandbox/server/door';
import { handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** Buys at once, leaves unpaid, moves the order to another address, pays by Alipay and signs for it. */
const journey: Journey = async ({ page, app }) => {
  const { text, see, gone, tap, fill, back, open, answered } = handsOn(page);
  // One option means one tap in the dialog settles the choice, and stock above zero lets it be
  // bought. If no product fits, the next use of `product` throws.
  const product = goodsOf(app.town, '5004').find(
    ({ onShelf, options, stocks }) => onShelf && options.length === 1 && stocks[0]!.number > 0,
  )!;

  await restartAs(page, app, '13800000001');
  app.town.lag = 100;
  await open('ProductDetails', { productId: product.id, cloudStoreId: '5004' });
  await tap('立即购买');
  await page
    .getByRole('dialog')
    .getByText(product.stocks[0]!.values[0]!, { exact: true })
    .last()
    .tap();
  await answered();
  await tap('确定');
  await fill('留言前建议先与商家沟通确认', '周末再送');
  await tap('提交订单');
  await see('支付方式');
  const order = app.town.productOrders.at(-1)!;
  assert.equal(order.message, '周末再送');

  // The browser's back closes checkstand and confirmation together.
  await page.goBack();
  await see('加入购物车');

  await open('Main', { tab: 'OrderList' });
  await page.getByRole('tab', { name: '待付款' }).tap();
  await text(product.title).first().tap();
  const other = addressesOf(app.town, ids.customer)[2]!;
  await tap('修改地址');
  await tap(new RegExp(other.detailAddress));
  await see('修改地址');
  await see(new RegExp(other.detailAddress));
  assert.equal(order.address.detailAddress, other.detailAddress);

  await tap('去支付');
  await tap('支付宝');
  await tap(/^确认支付/);
  await tap('模拟失败');
  await see('支付失败');
  assert.equal(order.status, 0);
  await tap(/^确认支付/);
  await tap('立即付款');
  await see('查看订单');
  await back();
  await see('卖家已接订单，备货中');

  // No seller takes part, so the town is told directly to ship the order; the customer signs for
  // it after that.
  act(app.town, { do: 'shipOrder', orderNum: order.orderNum });
  await back();
  // The paid order leaves the list, which moves under a quicker finger.
  await gone(product.title);
  await page.getByRole('tab', { name: '待收货' }).tap();
  await text(product.title).first().waitFor();
  await text('确认签收').first().tap();
  await tap('确定签收');
  await see('签收成功');
  assert.equal(order.status, 3);
};

export default journey;
