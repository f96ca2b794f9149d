/*
 * Runs a whole freight order between its owner and a driver, whose phones meet only through the
 * sandbox town. The owner publishes it for bargaining, the driver offers 60, the owner answers
 * 52.50 and both confirm. After the owner pays, the driver slides through the stages, uploads a
 * receipt and asks for the money; the owner then rates and accepts. The order read from the town
 * right after publishing gives the number that finds its card on both phones, so it must be the
 * newest one.
 */
import assert from 'node:assert/strict';

import { addressesOf } from '@/sandbox/books/addresses';
import { balanceOf } from '@/sandbox/books/money';
import { ids } from '@/sandbox/books/residents';
import { carry } from '@/tools/finger';
import { handsOn, secondPhone } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** Freight is bargained over, paid, carried and signed for. Two phones, a slow line. */
const journey: Journey = async ({ page, app }) => {
  const { town } = app;
  const owner = handsOn(page);
  await restartAs(page, app, '13800000001');
  const driver = await secondPhone(page, app, '13800000005');
  const [sender, , receiver] = addressesOf(town, ids.customer);
  // Taken as a base, so that money the driver already has doesn't count.
  const earned = balanceOf(town, ids.driver);
  town.lag = 300;

  await owner.tap('Tavi拉货');
  await owner.tapLabel('发件人');
  await owner.tap(new RegExp(sender!.detailAddress));
  await owner.tapLabel('收件人');
  await owner.tap(new RegExp(receiver!.detailAddress));
  for (const step of ['货物', '家具', '20—40', '长宽高', '确定']) await owner.tap(step);
  await owner.see('3*3*3m');
  await owner.tap('保存');
  await owner.see('家具、3*3*3m...');
  await owner.see(/^预估：\d/);
  await owner.tap('发起订单');
  await owner.tap('议价发布');
  await owner.see('我的订单');
  const order = town.freightOrders.at(-1)!;
  const ownersCard = page.getByTestId(order.orderNum);
  await ownersCard.getByText('待议价').tap();
  await owner.see(/^\d+s$/);

  // Beside the sender, by the phone's GPS: the hall lists the nearest first.
  const { latitude, longitude } = sender!;
  // Some 250 m north of the sender and a little to the west.
  await driver.page
    .context()
    .setGeolocation({ latitude: latitude + 0.0023, longitude: longitude - 0.0047 });
  const data = {
    workStatus: 1,
    userNickName: '刘师傅货运',
    userAvatarUrl: '',
    todayIncoming: 0,
    startLevel: 9,
  };
  await driver.open('FastSendOrderList', { source: 'f_d', data });
  const driversCard = driver.page.getByTestId(order.orderNum);
  await driversCard.getByText('议价', { exact: true }).tap();
  await driver.fill('请输入提议价格', '60');
  await driver.tap('提交议价');
  await driver.see('等待货主确认中…');

  await owner.tap('目前有1司机提出议价');
  await owner.tap('进入议价');
  await owner.see('待我确认中…');
  await owner.tap('更新议价');
  await owner.fill('请输入提议价格', '52.5');
  await owner.tap('提交议价');
  await owner.see(/^确认议价结果\s￥52\.50$/);

  // Pulls the driver's screen down so that the owner's answer is fetched.
  await carry(driver.page, [180, 150], [180, 450]);
  await driver.tap(/^确认议价结果\s￥52\.50$/);
  await driver.see('新任务');

  await owner.tap(/^确认议价结果/);
  await owner.tap('支付宝');
  await owner.tap(/^确认支付/);
  await owner.tap('立即付款');
  await owner.see('查看订单');
  // One back closes checkstand, bargain and offers.
  await page.goBack();
  await owner.see('司机已接单');
  await owner.see('￥52.50');

  async function slide(label: string) {
    await driver.see(label);
    // Only a visible label counts: a hidden one would hold up the wait for nothing.
    await driver.page
      .getByLabel('正在提交')
      .filter({ visible: true })
      .waitFor({ state: 'detached' });
    const { x, y } = (await driver.page.getByTestId('slide-knob').last().boundingBox())!;
    await carry(driver.page, [x + 20, y + 20], [370, y + 20]);
  }
  await driver.tap('待取货');
  await driversCard.getByText('去取货').tap();
  // The bar's label changes with the stage, so the order of these names matters.
  for (const label of ['到达发货点', '装货完成', '到达卸货点']) await slide(label);
  const [chooser] = await Promise.all([
    driver.page.waitForEvent('filechooser'),
    driver.tap('电子回单'),
  ]);
  await chooser.setFiles('sandbox/pictures/paper-receipt.webp');
  await driver.see('已上传');
  await slide('发起收款');
  await driver.see('历史订单');

  await owner.back();
  await ownersCard.getByText('待确认收货').tap();
  await owner.tap('电子回单');
  // Only the file name is compared, as the address before it may differ.
  const receipt = order.receipts[0]!.split('/').at(-1);
  await page.locator(`img[src$="${receipt}"]`).first().waitFor({ state: 'attached' });
  await page.goBack();
  await owner.tapLabel('4星');
  await owner.fill('请输入你想说的话...', '师傅很准时');
  await owner.tap('确认收货');
  await ownersCard.getByText('已完成').waitFor();
  // Four stars are kept as 8, two points a star.
  assert.deepEqual(
    [order.evaluation, town.drivers.get(ids.driver)!.ratings.at(-1)],
    ['师傅很准时', 8],
  );
  // 52.50 in cents: the agreed price reaches the driver whole.
  assert.equal(balanceOf(town, ids.driver) - earned, 5250);
};

export default journey;
