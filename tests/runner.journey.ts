/*
 * Follows one errand from the keeper's call to the rider's delivery, switching between two phones
 * that share `town`. Each side's step must show on the other's screen: the pickup lets the keeper
 * find the order under 待收货, and the delivery appears in its tracking. The wallets are read before
 * the call and compared at the end.
 */
import assert from 'node:assert/strict';

import { balanceOf } from '@/sandbox/books/money';
import { ids } from '@/sandbox/books/residents';
import { handsOn, secondPhone } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** A station calls a runner for an order, and a rider carries it. Two phones, a slow line. */
const journey: Journey = async ({ page, app }) => {
  const { town } = app;
  const keeper = handsOn(page);
  await restartAs(page, app, '13800000004');
  const rider = await secondPhone(page, app, '13800000007');
  const sale = town.productOrders.find(
    ({ sellerId, status, handOver, runner }) =>
      sellerId === '7006' && status === 1 && handOver?.mode === 0 && !runner,
  )!;
  // A function, so that each call reads the balances afresh.
  const wallets = () => [balanceOf(town, ids.keeper), balanceOf(town, ids.rider)] as const;
  const [keepers, riders] = wallets();
  town.lag = 300;

  await keeper.open('SaleOrderListPage', { index: 2, orderStatus: 1 });
  await keeper.tap(`订单编号:${sale.orderNum}`);
  await keeper.answered();
  await keeper.tap('呼叫跑腿');
  await keeper.tap('确定');
  await keeper.see('已呼叫跑腿');
  const errand = town.errands.at(-1)!;

  // At the station, by the phone's GPS: the hall lists the nearest first.
  const { latitude, longitude } = errand.start;
  // 0.0023 degrees of latitude are about 255 metres; with the shift in longitude the rider stands
  // less than 600 metres from the start.
  await rider.page
    .context()
    .setGeolocation({ latitude: latitude + 0.0023, longitude: longitude - 0.0047 });
  await rider.tap('我的');
  await rider.tap('Tavi跑腿');
  // Looked up anew at each use, so it still finds the errand after it has moved to another list.
  const card = rider.page.getByTestId(errand.orderNum);
  await card.getByText('抢单').tap();
  await card.getByText('取货', { exact: true }).waitFor();
  assert.equal(sale.status, 1, 'the order is shipped by the pickup, not by the grab');
  await card.getByText(`订单编号:${errand.orderNum}`).tap();
  await rider.see(errand.pickupCode!);
  await rider.tap('取货');
  await rider.see('待送达');

  await keeper.back();
  await keeper.tap('待收货');
  await keeper.tap(`订单编号:${sale.orderNum}`);
  await keeper.answered();
  await keeper.see('联系跑腿');

  await rider.back();
  await rider.tap('配送中');
  await card.getByText('送达', { exact: true }).tap();
  await rider.see('已送达，订单完成');
  await keeper.tap('订单跟踪');
  await keeper.see('骑手已送达，等待买家签收');
  // The keeper pays exactly what the rider earns: for 500 cents, one balance falls by 500 and the
  // other rises by 500.
  assert.deepEqual(wallets(), [keepers - errand.cents, riders + errand.cents]);
};

export default journey;
