import assert from 'node:assert/strict';
import path from 'node:path';

import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';
import { root } from '@/tools/project';

/** A landlord lists a house with its pictures, and the station confirms it. */
const journey: Journey = async ({ page, app }) => {
  const text = (words: string) => page.getByText(words, { exact: true }).filter({ visible: true });
  const label = (name: string | RegExp) => page.getByLabel(name).filter({ visible: true }).last();
  const tap = (words: string) => text(words).last().tap();
  const fill = (prompt: string) => (typed: string) => page.getByPlaceholder(prompt).fill(typed);
  const pick = async (button: string, ...files: string[]) => {
    const chooser = page.waitForEvent('filechooser');
    await label(button).tap();
    await (await chooser).setFiles(files.map((file) => path.join(root, 'sandbox/pictures', file)));
  };
  const upload = async (button: string, file: string) => {
    await pick(button, file);
    await tap('确定');
    await text('确定').waitFor({ state: 'hidden' });
  };
  const takeWheels = async (prompt: string) => {
    await tap(prompt);
    await tap('确定');
    await text('确定').waitFor({ state: 'hidden' });
  };

  await restartAs(page, app, '13800000006');
  await page.evaluate(() => window.openRoute('HousingResourcePage'));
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
  await text('华星公寓5幢201').waitFor();
  const house = app.town.houses.at(-1)!;
  assert.deepEqual(
    [house.roomNum, house.houseFloor, house.totalFloor, house.houseDeco, house.photos.length],
    [3, 2, 12, '2', 2],
  );
  await page.goBack();
  await text('首页').waitFor();

  await restartAs(page, app, '13800000004');
  await page.evaluate(() => window.openRoute('HouseServiceStationPage'));
  await tap('华星公寓5幢201');
  await tap('真实房源');
  await text('撤销房源').waitFor();
  assert.equal(house.status, 2);
};

export default journey;
