import assert from 'node:assert/strict';

import { cartOf } from '@/sandbox/books/cart';
import { balanceOf } from '@/sandbox/books/money';
import { dueCentsOf } from '@/sandbox/books/orders/order';
import { ids } from '@/sandbox/books/residents';
import { handsOn, secondPhone } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** On two phones: from a customer's cart to the keeper's delivery, and back to the customer's receipt. */
const journey: Journey = async ({ page, app }) => {
  const { town } = app;
  const customer = handsOn(page);
  await restartAs(page, app, '13800000001');
  const keeper = await secondPhone(page, app, '13800000004');
  const entry = cartOf(town, ids.customer).find(({ product }) => product.sellerId === '7006')!;
  const earned = balanceOf(town, ids.keeper);
  town.lag = 300;

  await customer.open('ShoppingCartPage', { source: 'shoppingMall' });
  await page.getByTestId(`row ${entry.id}`).getByRole('checkbox').tap();
  await customer.answered();
  await customer.tap('去结算');
  await customer.tap('选择配送方式及时间');
  await customer.tap('送货时间');
  await customer.tap('确定');
  await customer.see(/:00 送货/);
  await customer.answered();
  await customer.fill('留言前建议先与商家沟通确认', '放门口就行');
  await customer.tap('提交订单');
  await customer.tap('余额');
  await customer.tap(/^确认支付/);
  await customer.tap('查看订单');
  const order = town.productOrders.at(-1)!;

  await keeper.open('SaleOrderListPage', { index: 2, orderStatus: 1 });
  await keeper.tap(`订单编号:${order.orderNum}`);
  await keeper.see('放门口就行');
  await keeper.tap('自己配送');
  await keeper.tap('确定');
  await keeper.see('联系买家');
  await keeper.tap('订单跟踪');
  await keeper.see('商品已出站，正在为您配送');
  await keeper.back();
  await keeper.back();
  // The list of what is still to be delivered has lost it.
  await keeper.see('销售订单');
  await keeper.text(`订单编号:${order.orderNum}`).waitFor({ state: 'detached' });

  await customer.tap('待收货');
  await customer.answered();
  await customer.text('确认签收').first().tap();
  await customer.tap('确定签收');
  await customer.see('签收成功');
  assert.equal(order.status, 3);
  assert.equal(balanceOf(town, ids.keeper), earned + dueCentsOf(order));

  await keeper.tap('全部');
  await keeper.answered();
  await keeper.text('备注订单').first().tap();
  await keeper.fill('备注订单', '已送到门口');
  await keeper.tap('完成');
  await keeper.see('备注成功');
  assert.deepEqual(order.remarks, ['已送到门口']);
};

export default journey;
