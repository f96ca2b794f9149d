/*
 * Drives two phones against one `app.town`: the keeper stores a parcel and collects it by scanning
 * the customer's screen, then the customer orders a dispatch that the keeper confirms and picks
 * up. `kept` and `sent` are read from the end of `app.town.parcels` right after the screens that
 * report them, and later steps find their rows by the codes in these objects. The customer's
 * search field is filled several times on the way but submitted just once, which the last
 * assertion counts.
 */
import assert from 'node:assert/strict';

import { carry } from '@/tools/finger';
import { handsOn, secondPhone, type Hands } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** Takes a chip of the sheet in front, and saves the sheet. */
async function choose({ page }: Hands, chip: string) {
  await page.getByRole('radio', { name: chip }).tap();
  await page.getByRole('dialog').getByRole('button', { name: '保存' }).tap();
  // The radios leave the page with the sheet; without this wait the caller's next tap could meet
  // the sheet while it closes.
  await page.getByRole('radio').first().waitFor({ state: 'detached' });
}

/** A parcel comes to a station and is collected; another is sent through it. Two phones, a slow line. */
const journey: Journey = async ({ page, app }) => {
  const keeper = handsOn(page);
  await restartAs(page, app, '13800000004');
  const customer = await secondPhone(page, app, '13800000001');
  app.town.lag = 300;

  await keeper.open('ExpressPage');
  await keeper.button('存放').tap();
  await keeper.tap('扫描快递条码');
  await keeper.fill('手动输入扫码内容', 'SF2026001');
  await keeper.tap('识别');
  await keeper.fill('请输入收件人手机号码', '13800000001');
  await keeper.fill('请输入收件人姓名', '林小雨');
  await keeper.tap('请选择快递公司');
  await choose(keeper, '顺丰速运');
  await keeper.tap('请选择物品类型');
  await choose(keeper, '文件');
  await keeper.tap('请选择放置区域');
  await keeper.confirmWheels();
  await keeper.fill('请输入指示夹编号', '12345678');
  await keeper.button('保存').tap();
  await keeper.see('C12345678');
  // Read after the code has appeared on the screen: on the slow line, an earlier look could still
  // find an older parcel at the end.
  const kept = app.town.parcels.at(-1)!;

  // With text in the search, the back arrow still goes back.
  await customer.open('ExpressagePage');
  await customer.fill('请输入快递单号', 'YT');
  await customer.back();
  await customer.page.getByRole('tab', { name: '首页' }).waitFor();

  // The keeper's scanner reads the code from a picture of the customer's screen.
  await customer.open('ExpressagePage');
  await customer.tap(`取件码：${kept.markingCode}`);
  await customer.see('请向服务站展示该二维码或取件码');
  const buffer = await customer.page.screenshot();
  await keeper.button('扫一扫').tap();
  // The wait starts together with the tap, because a chooser that opened before anyone listened
  // would be missed.
  const [chooser] = await Promise.all([
    keeper.page.waitForEvent('filechooser'),
    keeper.tap('相册'),
  ]);
  await chooser.setFiles({ name: 'screen.png', mimeType: 'image/png', buffer });
  await keeper.tap('一键取件');
  await keeper.see('扫描二维码');
  await keeper.page.goBack();
  await keeper.button('历史').tap();
  await keeper.see('取件历史');
  // `first()` comes before the filter, so this passes when the top row itself is the collected
  // parcel, not when it stands further down.
  await keeper.page.getByRole('link').first().filter({ hasText: kept.orderNum }).waitFor();
  await keeper.page.goBack();

  // Leaving the search for a row searches nothing.
  await customer.page.goBack();
  await customer.fill('请输入快递单号', 'YT');
  await customer.tap(`取件码：${kept.markingCode}`);
  await customer.see('快递详情');
  await customer.page.goBack();

  // Scrolled, the search stays under the bar; leaving it for a tab searches nothing either.
  await carry(customer.page, [180, 700], [180, 200]);
  const bar = (await customer.text('快递收发').first().boundingBox())!;
  const field = (await customer.page.getByPlaceholder('请输入快递单号').boundingBox())!;
  assert.ok(field.y > bar.y + bar.height && field.y < 100, `the search stands at ${field.y}`);
  await customer.fill('请输入快递单号', 'YT2026002');
  await customer.tap('寄快递');

  const chooseAddress = async (row: number) => {
    await customer.see('地址管理');
    // Matches a mobile number in full or masked: in 138****0001, "1" and "38" are followed by
    // eight digits or asterisks. `row` counts from 0 among the visible ones.
    await customer.page
      .getByText(/1\d{2}[\d*]{8}/)
      .filter({ visible: true })
      .nth(row)
      .tap();
  };
  await customer.button('发件人').tap();
  await chooseAddress(0);
  await customer.button('收件人').tap();
  await chooseAddress(1);
  await customer.button(/^收件人 /).waitFor();
  await customer.tap('物品类型');
  await customer.button('增加重量').tap();
  await choose(customer, '衣物');
  await customer.see('衣物 2kg');
  await customer.button(/最近/).tap();
  await customer.see('附近服务站');
  await customer.tap('锦绣花园服务站');
  await customer.tap('保存');
  await customer.tap('选择快递');
  await choose(customer, '圆通速递');
  await customer.button('发起订单').dblclick();
  await customer.see('发布成功');
  const sent = app.town.parcels.at(-1)!;
  // The double click may create one parcel only: `kept` must still stand directly before `sent`,
  // where a second new order would otherwise be.
  assert.equal(app.town.parcels.at(-2), kept);

  await keeper.button('快递代收').tap();
  await keeper.page.getByRole('menuitem', { name: '快递代发' }).tap();
  const card = keeper.page.getByRole('link').filter({ hasText: sent.orderNum });
  await card.getByRole('button', { name: '确认' }).tap();
  await card.getByRole('button', { name: '揽件' }).tap();
  await keeper.fill('请输入快递单号', 'YT2026002');
  await keeper.fill('请输入揽件员姓名', '吴俊杰');
  await keeper.fill('请输入揽件员联系方式', '15868120300');
  await keeper.button('确定').tap();
  await card.waitFor({ state: 'detached' });

  // The field still holds YT2026002 from before the order was made. The keeper has since entered
  // that same number at the pickup, so the search now leads to the parcel.
  await customer.page.getByPlaceholder('请输入快递单号').press('Enter');
  await customer.see('查询结果');
  await customer.button('查看').tap();
  await customer.see('订单状态：已揽件');
  const searches = app.town.heard.filter(({ path }) => path.includes('expressNumberSearch'));
  // The one search is that of the Enter above; the texts left behind by the back arrow, by the
  // tapped row and by 寄快递 must have sent none.
  assert.equal(searches.length, 1);
};

export default journey;
