/*
 * Follows one article from a supplier through the keeper's order and shelf into a customer's cart
 * on a second phone, and ends with the keeper restocking it. The town's books are read between the
 * taps, both to find the ids the next step needs and to check its outcome.
 */
import assert from 'node:assert/strict';

import { cartOf } from '@/sandbox/books/goods/cart';
import { goodsOf } from '@/sandbox/books/goods/goods';
import { ids } from '@/sandbox/books/residents';
import { act } from '@/sandbox/server/door';
import { handsOn, secondPhone } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** From a supplier's store onto the station's shelf, and from there into a customer's cart. */
const journey: Journey = async ({ page, app }) => {
  const { town } = app;
  const { open, see, tap, text, label, answered } = handsOn(page);
  // Searches afresh at each call, so it gives undefined until the station has a product that came
  // from this supply.
  const soldAs = (supplyId: string) =>
    goodsOf(town, '7006').find(({ sourceId }) => sourceId === supplyId);
  // Goods the station already sells are passed over; otherwise the checks on soldAs could meet an
  // older product instead of the one this order brings.
  const supply = goodsOf(town, '8024').find(
    ({ id, onShelf, options, stocks }) =>
      onShelf && options.length === 1 && stocks[0]!.number > 0 && !soldAs(id),
  )!;
  await restartAs(page, app, '13800000004');
  town.lag = 300;

  await open('SupplierStorePage', { supplierId: supply.sellerId });
  await tap(supply.title);
  await tap('立即购买');
  // Each tap waits for its count to show, so the next one starts from a settled number.
  for (const count of [1, 2, 3]) {
    await page.getByTestId(`stock ${supply.stocks[0]!.id}`).getByLabel('增加').tap();
    await see(new RegExp(`^数量：${count}`));
  }
  await tap('确定');
  await tap('提交订单');
  await tap('余额');
  await tap(/^确认支付/);
  await tap('查看订单');
  // Read after the payment, when the newest entry is the order just placed.
  const order = town.productOrders.at(-1)!;

  await text('提醒发货').first().tap();
  await see('已提醒卖家发货');
  act(town, { do: 'shipOrder', orderNum: order.orderNum });
  await page.getByRole('tab', { name: '待收货' }).tap();
  await answered();
  await text('确认收货').first().tap();
  await tap('确定收货');
  await text('立即评价').first().tap();
  await tap('发布评论');
  await page.getByRole('tab', { name: '全部' }).tap();
  await answered();
  // Receiving the goods creates the station's product, but off the shelf until 一键上架 is tapped.
  assert.equal(soldAs(supply.id)?.onShelf, false);
  await text('一键上架').first().tap();
  await page.getByRole('button', { name: '一键上架', disabled: true }).waitFor();

  const product = soldAs(supply.id)!;
  const customer = await secondPhone(page, app, '13800000001');
  await customer.open('ProductDetails', { productId: product.id });
  await customer.tap('加入购物车');
  await customer.page.getByRole('radio', { name: product.stocks[0]!.values[0] }).tap();
  await customer.answered();
  await customer.tap('确定');
  await customer.see('添加成功，在购物车等亲～');
  // Strict equality on objects asks for the very same stock entry, not a lookalike. The three
  // pieces bought are still there afterwards: a cart reserves nothing.
  assert.equal(cartOf(town, ids.customer)[0]?.stock, product.stocks[0]);
  assert.equal(product.stocks[0]!.number, 3);

  await text('快速补货').first().tap();
  await label('增加').first().tap();
  await see('1种4件');
  await tap('加入进货单');
  await see('结算');
  const [row] = cartOf(town, '7006');
  assert.deepEqual([row?.stock, row?.count], [supply.stocks[0], 4]);
};

export default journey;
