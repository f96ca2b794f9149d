/*
 * Plays a rental through two browser windows that share one sandbox town: what one person does on
 * a screen is looked for on another's. The first window changes accounts through `restartAs`, from
 * landlord to keeper and back to landlord, while the leaser's stays signed in. The house made at
 * the start is the thread, found again by `title`, so each stage needs the one before: listing,
 * approval, visit, rating, deposit, move-in. Checks on the town itself cover the stored house and
 * the keeper's balance.
 */
import assert from 'node:assert/strict';
import path from 'node:path';

import { balanceOf } from '@/sandbox/books/money';
import { ids } from '@/sandbox/books/residents';
import { hour } from '@/sandbox/books/time';
import { swipe } from '@/tools/finger';
import { handsOn, secondPhone } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';
import { root } from '@/tools/project';

const photo = (file: string) => path.join(root, 'sandbox/pictures', file);
const title = '华星公寓5幢201';

/** The page's greatest width over the first frames of the leaser's drawer. */
async function widestWhileOpening() {
  let widest = 0;
  // Starts before the drawer is asked for, so frames count just while its text is on the page;
  // after ten of those it ends. The frames spent waiting are measured as well.
  for (
    let frames = 0;
    frames < 10;
    frames += document.body.innerText.includes('已定房源') ? 1 : 0
  ) {
    await new Promise(requestAnimationFrame);
    widest = Math.max(widest, document.documentElement.scrollWidth);
  }
  return widest;
}

/**
 * A house from its listing to the move-in, on a slow line: the landlord and the station's keeper
 * take turns in one window, the leaser has the other.
 */
const journey: Journey = async ({ page, app }) => {
  const { text, see, tap, back, open, answered, ...hands } = handsOn(page);
  const label = (name: string | RegExp) => hands.label(name).last();
  const fill = (prompt: string) => (typed: string) => hands.fill(prompt, typed);
  const pick = async (button: string, ...files: string[]) => {
    // Listened for before the tap, or the chooser could open with nobody waiting for it.
    const chooser = page.waitForEvent('filechooser');
    await label(button).tap();
    await (await chooser).setFiles(files.map(photo));
  };
  const upload = async (button: string, file: string) => {
    await pick(button, file);
    await tap('确定');
    // The next step may tap another 确定, so this one has to be out of sight first.
    await text('确定').waitFor({ state: 'hidden' });
  };
  const takeWheels = async (prompt: string) => {
    await answered();
    await tap(prompt);
    await hands.confirmWheels();
  };

  await restartAs(page, app, '13800000006');
  app.town.lag = 300;
  await open('HousingResourcePage');
  await label('新增房源').tap();
  await fill('请输入房主姓名')('孙美丽');
  await fill('请输入房东联系方式')('13800000006');
  await label(/^身份证照/).tap();
  await upload('请上传身份证正面', 'paper-id-front.webp');
  await upload('请上传身份证反面', 'paper-id-back.webp');
  await tap('保存');
  await label(/^所有权证/).tap();
  await upload('请上传房屋所有权证', 'paper-deed.webp');
  await tap('保存');
  await tap('下一步');

  await fill('请描述房源优势')('文三路精装三居室');
  await fill('请描述该房源')(
    '南北通透，楼下就是地铁口和菜场，家具家电齐全，可以随时看房，拎包即可入住。',
  );
  await tap('请选择小区所在地区');
  for (const region of ['浙江省', '杭州市', '西湖区', '翠苑街道']) await tap(region);
  await fill('请输入详细地址')('文三路477号');
  await fill('请输入小区名称')('华星公寓');
  await pick('添加图片', 'room-02.webp', 'room-14.webp');
  await label(/^图片2$/).tap();
  await tap('设为主图');
  await tap('更多');
  await tap('地铁');
  await tap('下一步');

  for (const prompt of ['房型', '装修程度', '房屋楼层']) await takeWheels(`请选择${prompt}`);
  await fill('请输入房源楼栋')('5幢201');
  await fill('请输入房屋面积')('89.5');
  await fill('请输入月租金')('4000');
  for (const prompt of ['租期', '付款方式']) await takeWheels(`请选择${prompt}`);
  await tap('请选择服务站帮您代租');
  await tap('锦绣花园服务站');
  await tap('保存');
  await text('1400').waitFor();
  await tap('提交房源');
  await tap('确定');
  await see(title);
  const house = app.town.houses.at(-1)!;
  // No value is picked for the wheels, so three rooms, floor 2 of 12 and decoration '2' are what
  // `confirmWheels` accepts; the last 2 counts the pictures.
  assert.deepEqual(
    [house.roomNum, house.houseFloor, house.totalFloor, house.houseDeco, house.photos.length],
    [3, 2, 12, '2', 2],
  );
  await page.goBack();
  await text('首页').waitFor();

  await restartAs(page, app, '13800000004');
  await open('HouseServiceStationPage');
  await tap(title);
  await tap('真实房源');
  await see('撤销房源');
  await back();

  // The leaser finds it by its place, through the filters and on the map.
  const leaser = await secondPhone(page, app, '13800000002');
  await leaser.tap('Tavi租房');
  await leaser.tap('请输入小区名称、区域');
  await leaser.fill('请输入小区名称、区域', '华星');
  await leaser.tap('华星公寓');
  await leaser.see(title);
  // The rent is 4000, so the first range must hide the house and the second bring it back. Once a
  // range is chosen, the filter is opened by '100...' instead of 租金.
  await leaser.tap('租金');
  await leaser.tap('1000元以下');
  await leaser.see('暂无搜索项，换一个试一试...');
  await leaser.tap('100...');
  await leaser.tap('3000 - 5000 元');
  await leaser.see(title);
  await leaser.back();
  await leaser.back();

  await leaser.tap('地图找房');
  await leaser.see(title);
  await leaser.tap('锦绣花园');
  await leaser.see(/^锦绣花园\d/);
  for (let card = 1; card < 10; card++) await swipe(leaser.page, [320, 740], [60, 740]);
  // Counted from zero, so this waits for a twelfth card, while the loop above swipes nine times.
  await leaser
    .text(/^锦绣花园\d/)
    .nth(11)
    .waitFor();
  await leaser.back();

  await leaser.tap('请输入小区名称、区域');
  await leaser.tap('华星公寓');
  await leaser.tap(title);
  await leaser.tap('预约');
  await leaser.tap('请选择预约看房时间');
  await leaser.confirmWheels();
  await leaser.fill('请输入您的备注信息', '下班后过来');
  await leaser.tap('立即预约');
  await leaser.see('预约成功');
  await leaser.see(title);

  await page.getByRole('tab', { name: '看房中' }).tap();
  await answered();
  await text('预约看房').first().tap();
  await see('下班后过来');
  await tap('带看');
  await text('带看').waitFor({ state: 'hidden' });
  await answered();

  // The rating follows the visit by an hour of the town's clock, and the leaser pulls the list
  // down before looking for its button.
  app.town.moveClock(hour);
  await leaser.answered();
  await swipe(leaser.page, [180, 150], [180, 500]);
  await leaser.tap('评价房源');
  await leaser.fill('请输入您的备注信息', '采光很好');
  await leaser.tap('提交评论');
  await leaser.see('评论成功');

  await leaser.back();
  await leaser.tap('定金');
  await leaser.tap('确定');
  await leaser.tap('支付宝');
  await leaser.tap(/^确认支付/);
  await leaser.tap('立即付款');
  await leaser.see('支付成功');

  // Read after the deposit is paid, so the difference below holds what comes with the move-in. The
  // form's 1400 appears there as 1400_00, since balances count in hundredths.
  const before = balanceOf(app.town, ids.keeper);
  await restartAs(page, app, '13800000006');
  await open('HousingResourcePage');
  await tap(title);
  await tap('看房记录');
  await see('采光很好');
  await back();
  const chooser = page.waitForEvent('filechooser');
  await tap('上传');
  await (await chooser).setFiles(photo('paper-rent-receipt.webp'));
  await see('查看');
  await tap('确认入住');
  await tap('确定');
  await see('确认入住成功');
  assert.equal(balanceOf(app.town, ids.keeper) - before, 1400_00);

  // A house that is taken off goes to the list's top, and the list stays where it was.
  await back();
  await answered();
  for (let times = 0; times < 3; times++) await swipe(page, [180, 650], [180, 250]);
  const below = text('锦绣花园10幢1单元303');
  // Measured once the swipes are over; the same row is measured again after the return, so a list
  // that jumps gives another y.
  const { y } = (await below.boundingBox())!;
  await tap('锦绣花园3幢3单元2204');
  await tap('下架房源');
  await tap('确定');
  await see('下架成功');
  await back();
  await text(/115㎡.*空闲$/).waitFor();
  assert.equal((await below.boundingBox())?.y, y);

  await leaser.open('RentingHomePage');
  // Not awaited yet: the loop inside waits for the drawer, which opens with the next tap.
  const widest = leaser.page.evaluate(widestWhileOpening);
  await leaser.tapLabel('我的租房');
  assert.equal(await widest, 375, 'the drawer slides in without widening the page');
  await leaser.tap('已定房源');
  await leaser.see('联系房东');
  assert.equal(await leaser.text('取消预定').count(), 0);
  await leaser.tap(title);
  await leaser.tap('查看');
  await leaser.label('收据图片').waitFor();
};

export default journey;
