/*
 * Takes one order from pickup to the driver's finished list in a single browser page. The stages
 * are sent by a slide bar, which the test tries in three ways: full, too short, and while an
 * answer is still on its way. The map pins are measured in between, and the books confirm the
 * order's final status and driver.
 */
import assert from 'node:assert/strict';

import { ids } from '@/sandbox/books/residents';
import { carry } from '@/tools/finger';
import { handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** A driver moves the map, slides through a trip, settles it and comes back to the hall. */
const journey: Journey = async ({ page, app }) => {
  const { see, tap, open } = handsOn(page);
  const order = app.town.freightOrders.find(({ status }) => status === 6)!;
  const card = page.getByTestId(order.orderNum);

  // By default the finger ends at x 370, far enough to complete the slide; a smaller value ends it
  // early.
  async function slide(label: string, to = 370) {
    await see(label);
    // The bar takes no new slide while the last one is being submitted.
    await page.getByLabel('正在提交').waitFor({ state: 'detached' });
    const { x, y } = (await page.getByTestId('slide-knob').last().boundingBox())!;
    await carry(page, [x + 20, y + 20], [to, y + 20]);
  }

  await restartAs(page, app, '13800000005');
  const data = {
    workStatus: 1,
    userNickName: '刘师傅货运',
    userAvatarUrl: '',
    todayIncoming: 0,
    startLevel: 9,
  };
  await open('FastSendOrderList', { source: 'f_d', data });
  await see('抢单');
  await tap('待取货');
  await card.getByText('去取货').tap();

  const pin = async (name: string) => (await page.getByTestId(name).boundingBox())!;
  await page.getByTestId('icon_start').waitFor();
  const before = await pin('icon_start');
  await carry(page, [80, 300], [180, 240]);
  const moved = await pin('icon_start');
  // The finger went from 80 to 180 and from 300 to 240, so the pin must follow by 100 and -60.
  // Rounding absorbs fractions of a pixel.
  assert.deepEqual([moved.x - before.x, moved.y - before.y].map(Math.round), [100, -60]);
  const truck = await pin('icon_si');

  await slide('到达发货点', 200);
  assert.equal(order.status, 6, 'a slide that ends short sends nothing');
  await slide('到达发货点');
  await slide('装货完成');
  await see('到达卸货点');
  assert.deepEqual(await pin('icon_si'), truck, 'the camera stays where the finger left it');
  await slide('到达卸货点');

  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), tap('电子回单')]);
  await chooser.setFiles('sandbox/pictures/paper-receipt.webp');
  await see('已上传');
  // Long enough that the second slide falls while the first is still unanswered.
  app.town.lag = 4000;
  await slide('发起收款');
  // The browser would take a slide on the locked bar for its own way back.
  const locked = (await page.getByTestId('slide-knob').last().boundingBox())!;
  await carry(page, [locked.x + 20, locked.y + 20], [370, locked.y + 20]);
  assert.ok(await page.getByText('已上传').isVisible(), 'a second slide leaves the screen alone');
  app.town.lag = 0;
  await see('历史订单');
  await page.goBack();
  await see('去取货');
  await card.waitFor({ state: 'detached' });
  assert.deepEqual([order.status, order.carrier?.driverId], [10, ids.driver]);
};

export default journey;
