/*
 * Follows a refund across two phones that share one sandbox town. The customer files the request,
 * the keeper opens it by its service number and agrees, and the customer then finds it paid.
 * Between the screens the test reads the town's books for the count, the amount and the wallet
 * balance.
 */
import assert from 'node:assert/strict';
import path from 'node:path';

import { balanceOf } from '@/sandbox/books/money';
import { ordersOfCustomer } from '@/sandbox/books/orders/order';
import { ids } from '@/sandbox/books/residents';
import { handsOn, secondPhone } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';
import { root } from '@/tools/project';

/** A customer returns one of three pieces, the keeper agrees, and the money is in the wallet. */
const journey: Journey = async ({ page, app }) => {
  const customer = handsOn(page);
  const order = ordersOfCustomer(app.town, ids.customer).find(
    ({ status, lines }) => status === 3 && lines[0]!.count === 3,
  )!;
  await restartAs(page, app, '13800000001');
  app.town.lag = 300;

  await customer.open('OrderDetailsPage', { orderNum: order.orderNum });
  await customer.tap('申请售后');
  await customer.tap('我要退换货');
  await customer.tap('请选择申请原因');
  await customer.tap('确定');
  // The picker has to be closed before the form is filled in.
  await customer.text('确定').waitFor({ state: 'detached' });
  await customer.fill('请输入您的联系方式', '13800000001');
  // Not awaited here: the listener must exist before the tap that opens the chooser.
  const chooser = page.waitForEvent('filechooser');
  await customer.tapLabel('添加图片');
  await (
    await chooser
  ).setFiles(path.join(root, 'sandbox/pictures', path.basename(order.lines[0]!.picture)));
  await customer.label('图片1').waitFor();
  // Submitted before the ceiling of the one piece has come.
  await customer.tapLabel('减少');
  // 3 pieces less two taps leaves 1.
  await customer.tapLabel('减少');
  await customer.tap('提交申请');
  await customer.see('商品合计');

  const { applyNumber, cents, pieces } = app.town.afterSales.at(-1)!;
  assert.equal(pieces[0]!.count, 1);
  // A third of what the order cost, rounded to whole cents: 1000 would give 333.
  assert.equal(cents, Math.round(app.town.payables.get(order.orderNum)!.cents / 3));
  // Read before the keeper agrees, since agreeing moves the money.
  const before = balanceOf(app.town, ids.customer);

  const keeper = await secondPhone(page, app, '13800000004');
  await keeper.open('AfterSaleOrderListPage', {});
  await keeper.tap(`服务单号:${applyNumber}`);
  await keeper.see('共1张');
  await keeper.tap('同意售后');
  await keeper.tap('确定');
  await keeper.see('商家同意售后申请');
  assert.equal(balanceOf(app.town, ids.customer), before + cents);

  await customer.open('AfterSaleOrderList');
  await customer.text('查看详情').first().tap();
  await customer.see('已到账');
};

export default journey;
