/*
 * Fills in the two-step application for a station as an applicant would, with a contract download
 * and five uploaded pictures. The review is then done directly in the town, and the journey
 * compares the resulting station with what was typed, first in the town's books and then on the
 * management page.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import path from 'node:path';

import { stationOf } from '@/sandbox/books/places/stations';
import { ids } from '@/sandbox/books/residents';
import { act } from '@/sandbox/server/door';
import { swipe } from '@/tools/finger';
import { handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';
import { root } from '@/tools/project';

const phone = '13800000001';

/** From the empty form, with real downloads and photos, to a station of one's own. */
const journey: Journey = async ({ page, app }) => {
  const { see, gone, tap, fill, open } = handsOn(page);
  // The wait for the chooser starts before the tap, since the event could otherwise pass unheard.
  // Pictures that go through cropping are dragged sideways and confirmed, and the window has to be
  // gone before the next step taps anything.
  const upload = async (name: string, file: string, { cropped = true } = {}) => {
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name }).tap();
    await (await chooser).setFiles(path.join(root, 'sandbox/pictures', `${file}.webp`));
    if (!cropped) return;
    await see('确定');
    await swipe(page, [80, 400], [300, 400]);
    await tap('确定');
    await gone('确定');
  };
  // Waits for the picture at index count - 1, so pictures(2) passes once at least two are
  // attached; more would pass too.
  const pictures = (count: number) =>
    page
      .locator('img[src^="data:image/jpeg"]')
      .nth(count - 1)
      .waitFor({ state: 'attached' });

  await restartAs(page, app, phone);
  await open('ApplyServiceStationPage', { serviceStationData: {} });
  // The space and the exclamation mark are typed on purpose: the station must end up with 林小雨.
  await fill('请输入法人姓名', '林 小雨！');
  await fill('请输入手机号码', phone);
  await tap('请上传服务合同');
  await page.getByText('用A4纸打印').waitFor();
  const download = page.waitForEvent('download');
  await tap('下载电子合同');
  assert.equal((await download).suggestedFilename(), '电子合同.pdf');
  // Latin-1 turns each byte into one character, so the start of a binary file can be matched as
  // text.
  assert.match(readFileSync(await (await download).path(), 'latin1'), /^%PDF-/);
  await upload('上传已盖章的合同扫描件或照片', 'paper-contract');
  await tap('保存');
  await see('已上传');
  await upload('请上传身份证正面', 'paper-id-front');
  await upload('请上传身份证反面', 'paper-id-back');
  await pictures(2);
  await tap('下一步');

  await fill('请输入营业执照上的企业名称', '半亩花店');
  await tap('请选择所在地区');
  for (const region of ['北京市', '东城区', '景山街道']) await tap(region);
  // The line break typed here has to come back as a space in the address shown at the end.
  await fill('请输入详细地址信息', '美术馆后街\n12号');
  await upload('请上传营业执照正面', 'paper-licence', { cropped: false });
  await upload('请上传店铺正面照', 'shop-front-04', { cropped: false });
  await pictures(4);
  await tap('已阅读并同意');
  await tap('提交');
  await see('您的资料已成功提交，正在审核');

  act(app.town, { do: 'review', account: phone, kind: 'station' });
  assert.equal(stationOf(app.town, ids.customer)?.certificates.legalName, '林小雨');
  await open('StoreManagementPage', {});
  await see('北京市东城区景山街道美术馆后街 12号');
};

export default journey;
