/*
 * Plays a sale from both sides, the buyer on one phone and the keeper on another, and follows the
 * money in the town's books. The helpers below each carry one stage: buying, delivering, reading
 * the list while a new order comes, and asking for a return. The order object from the first stage
 * is handed to the later ones, so they have to run in this order.
 */
import assert from 'node:assert/strict';
import path from 'node:path';

import { seedOrder } from '@/sandbox/areas/orders/seedOrders';
import { cartOf } from '@/sandbox/books/goods/cart';
import { balanceOf } from '@/sandbox/books/money';
import { dueCentsOf, type ProductOrder } from '@/sandbox/books/orders/order';
import { ids } from '@/sandbox/books/residents';
import type { Town } from '@/sandbox/town';
import { untilAtRest } from '@/tools/finger';
import { handsOn, secondPhone, type Hands } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';
import { root } from '@/tools/project';

/** On two phones: three pieces from a station's shop are paid and delivered, and one is refunded. */
const journey: Journey = async ({ page, app }) => {
  const { town } = app;
  const customer = handsOn(page);
  await restartAs(page, app, '13800000002');
  const keeper = await secondPhone(page, app, '13800000004');
  // Reads both balances afresh at each call, the buyer's first. The pair taken before the purchase
  // is the baseline, and the later checks are written as differences from it.
  const wallets = () => [balanceOf(town, ids.secondCustomer), balanceOf(town, ids.keeper)] as const;
  const [held, earned] = wallets();
  town.lag = 300;

  const order = await buyThree(town, customer);
  const paid = dueCentsOf(order);
  // Payment leaves the buyer at once, but the keeper's balance stays as it was until the buyer
  // signs for the goods.
  assert.deepEqual(wallets(), [held - paid, earned]);

  await deliver(keeper, order);
  await customer.tap('待收货');
  await customer.answered();
  await customer.text('确认签收').first().tap();
  await customer.tap('确定签收');
  await customer.see('签收成功');
  // The order was fetched before delivery and is not fetched again, so this relies on the town
  // changing that same object.
  assert.equal(order.status, 3);
  assert.deepEqual(wallets(), [held - paid, earned + paid]);

  await keeper.tap('全部');
  await keeper.answered();
  await keeper.text('备注订单').first().tap();
  await keeper.fill('备注订单', '已送到门口');
  await keeper.tap('完成');
  await keeper.see('备注成功');
  assert.deepEqual(order.remarks, ['已送到门口']);
  await readFurtherDown(town, keeper);

  await returnOne(customer, order);
  const { applyNumber, cents, pieces } = town.afterSales.at(-1)!;
  assert.equal(pieces[0]!.count, 1);
  // One piece of three gives back a third, rounded to a whole cent: of 1000 cents paid, 333.
  assert.equal(cents, Math.round(paid / 3));

  await keeper.open('AfterSaleOrderListPage', {});
  await keeper.tap(`服务单号:${applyNumber}`);
  await keeper.see('共1张');
  await keeper.tap('同意售后');
  await keeper.tap('确定');
  await keeper.see('商家同意售后申请');
  // The refund comes out of what the keeper earned, so the two balances together are the same as
  // before the sale.
  assert.deepEqual(wallets(), [held - paid + cents, earned + paid - cents]);

  await customer.open('AfterSaleOrderList');
  await customer.text('查看详情').first().tap();
  await customer.see('已到账');
};

/**
 * Puts one piece into the cart from the shop, raises it to three in the cart itself, and returns
 * the newest order in the town once it is paid.
 */
async function buyThree(town: Town, customer: Hands) {
  await customer.tap('服务站');
  await customer.tap('锦绣花园服务站');
  await customer.tap('活动商品');
  await customer.answered();
  await customer.label(/^添加/).first().tap();
  await customer.see(/^共1件/);
  await customer.tap('立即结算');
  // The row is found by the id of the first cart entry, so the town may be asked only after the
  // piece has been added; an empty cart would throw.
  const row = customer.page.getByTestId(`row ${cartOf(town, ids.secondCustomer)[0]!.id}`);
  await row.getByLabel('增加').tap();
  await row.getByLabel('增加').tap();
  await row.getByRole('checkbox').tap();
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
  await customer.label('密码').fill('123456');
  await customer.tap('查看订单');
  return town.productOrders.at(-1)!;
}

/**
 * Expects to start from the keeper's phone on any screen and leaves it on the sales list, which
 * the steps that follow tap into.
 */
async function deliver(keeper: Hands, { orderNum }: ProductOrder) {
  await keeper.open('SaleOrderListPage', { index: 2, orderStatus: 1 });
  await keeper.tap(`订单编号:${orderNum}`);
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
  await keeper.text(`订单编号:${orderNum}`).waitFor({ state: 'detached' });
}

/** An order that comes meanwhile doesn't push away what the keeper reads. */
async function readFurtherDown(town: Town, keeper: Hands) {
  const cards = keeper.text(/^订单编号/);
  // The seventh card is brought to the middle, so there are cards above it where a new order would
  // push it down.
  await cards.nth(6).evaluate((card) => card.scrollIntoView({ block: 'center' }));
  // Measured while still scrolling, the place would differ from the one found on return.
  await keeper.page.evaluate(untilAtRest);
  // Found by its own order number from here on, because index 6 would mean another card once an
  // order is added above.
  const read = keeper.text((await cards.nth(6).textContent())!);
  const place = (await read.boundingBox())!.y;
  await read.tap();
  await keeper.see('下单时间');
  seedOrder(town, { buyer: ids.customer, sellerId: '7006', daysAgo: 0, status: 1 });
  await keeper.back();
  await keeper.answered();
  assert.equal((await read.boundingBox())!.y, place);
}

/**
 * Asks to return one of the three pieces, so 减少 is tapped twice: three, two, one. The caller
 * checks that the application kept that one.
 */
async function returnOne(customer: Hands, { lines }: ProductOrder) {
  const { title, picture } = lines[0]!;
  await customer.text(title).first().tap();
  await customer.tap('申请售后');
  await customer.tap('我要退换货');
  await customer.tap('请选择申请原因');
  await customer.tap('确定');
  // The picker has to be gone before the form under it is filled in.
  await customer.text('确定').waitFor({ state: 'detached' });
  await customer.fill('请输入您的联系方式', '13800000002');
  const chooser = customer.page.waitForEvent('filechooser');
  await customer.tapLabel('添加图片');
  // The product's own picture serves as the photo; its base name has to exist among the sandbox
  // pictures.
  await (await chooser).setFiles(path.join(root, 'sandbox/pictures', path.basename(picture)));
  await customer.label('图片1').waitFor();
  // Submitted before the ceiling of the one piece has come.
  await customer.tapLabel('减少');
  await customer.tapLabel('减少');
  await customer.tap('提交申请');
  await customer.see('商品合计');
}

export default journey;
