/*
 * Drives both steps of the station application against the sandbox town, through the screens and
 * in places through direct requests. Most cases start from `resubmit`, which reopens a refused
 * application whose fields and pictures are already stored. `planNext` makes a coming request
 * slow, lost, dropped or refused, and the assertions compare what the user sees with what the town
 * received. The picture picker is mocked, so every pick yields a known photo.
 */
import { act, screen, waitFor } from '@testing-library/react-native';

import { navigationRef, push } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { applicationOf } from '@/sandbox/books/applications';
import { findPicture } from '@/sandbox/books/pictures';
import { stationsNear } from '@/sandbox/books/places/stations';
import { ids } from '@/sandbox/books/residents';
import { asUser } from '@/sandbox/books/roles';
import { noticesFor } from '@/sandbox/books/social/notices';
import { act as offTheApp, planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, photoOf, press, pressAndWait, pressRefused, see, sent, type } from '@/tests/person';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';
import { isLandline } from './checks';

jest.mock('@/widgets/kit/pictures/pickPictures');

const photo = photoOf('new');
// This is the default pick for every test; `mockResolvedValueOnce` overrides it for single picks
// where the pictures must be told apart.
beforeEach(() => jest.mocked(pickPictures).mockResolvedValue([photo]));

const save = 'apply/saveOrUpdateServiceStationApply';
const restore = 'fs/analysis/url';
/**
 * Waits in real time inside `act`, so that stored pictures can arrive and update the form before
 * the next press.
 */
const settle = (milliseconds = 50) =>
  act(() => new Promise<void>((resolve) => setTimeout(resolve, milliseconds)));

/**
 * Signs in as the resident with the refused application and opens it from the review page.
 * `prepare` runs after the record has been fetched but before any screen shows it, so what it
 * plans or stores is in place when the form first loads.
 */
async function resubmit(prepare: (town: Town) => unknown = () => {}) {
  const { town } = await openRouteAs('13800000017', neutral);
  const { data } = await HttpClient.get('apply/serviceStationApplyInit', {});
  await prepare(town);
  await act(async () =>
    push('AuditingPage', {
      title: '申请使用服务站',
      status: '审核失败',
      serviceStationData: data,
      approvalRecommend: data?.approvalRecommend,
    }),
  );
  await see(/营业执照上的名称与商铺名称不一致/);
  await pressAndWait('重新提交');
  await see('法人身份证');
  await settle();
  return town;
}

test('a refused application goes in again as it came, and approval opens the station', async () => {
  // Leaves an unrelated scan on the device. The post must still carry the record's own contract,
  // recognisable by its webp type, which shows that the leftover is ignored for a resubmission.
  const town = await resubmit(() => DeviceStorage.save('serviceContractCode', photo));
  await press('下一步');
  await see('上海市徐汇区田林街道');
  screen.getByDisplayValue('老陈鲜果店');
  expect(await sent(town, save)).toMatchObject({
    legalPersonName: '冯立新',
    serviceContractCode: expect.stringMatching(/^data:image\/webp/),
  });
  await settle();
  await press('提交');
  await see('请阅读并同意平台协议');
  await press('已阅读并同意');
  // Each pick gets a photo named after its paper, so a licence and shop photo sent in each other's
  // place would fail the comparison below.
  for (const paper of ['营业执照正面', '店铺正面照']) {
    jest.mocked(pickPictures).mockResolvedValueOnce([photoOf(paper)]);
    await pressAndWait(`请上传${paper}`);
  }
  await pressRefused('提交', town, save);
  await press('提交');
  await see('您的资料已成功提交，正在审核');
  // The address has a province and a town but no city, and `cityId` is expected as `''` rather
  // than left out.
  expect(await sent(town, save)).toMatchObject({
    page: 2,
    businessLicenseCode: photoOf('营业执照正面'),
    shopPhotosCode: photoOf('店铺正面照'),
    serviceStationAddressVo: { provinceId: '310000', cityId: '', townId: '310104011' },
  });

  // Approves the application from outside the app, then checks that the station is listed under
  // the shop's name and that its keeper has been told.
  offTheApp(town, { do: 'review', account: '13800000017', kind: 'station' });
  const [near] = stationsNear(town, { latitude: 31.23, longitude: 121.47 });
  expect(near?.station).toMatchObject({ name: '老陈鲜果店', keeperId: ids.refused });
  expect(noticesFor(town, [asUser(ids.refused)], 'system')[0]?.title).toBe('服务站申请已通过');
});

// The third value counts how often the last page is sent. With `lose` the town has the page, so
// one send is enough; with `drop` it has nothing, so the user sees an error and presses again.
test.each([
  ['is lost after the town has it', { lose: true }, 1],
  ['never arrives', { drop: true }, 2],
])('an application whose last page %s leads to the review', async (_, fate, sendings) => {
  const town = await resubmit();
  await press('下一步');
  await press('已阅读并同意');
  await settle();
  planNext(town, { path: save, ...fate });
  await press('提交');
  if (sendings > 1) {
    await see('网络连接错误，请稍后重试');
    await press('提交');
  }
  await see('您的资料已成功提交，正在审核');
  // The extra 1 is the first step's post, which goes to the same path: a lost reply gives 2 in
  // all, a dropped request 3.
  expect(asked(town, save)).toHaveLength(1 + sendings);
});

test('a picture chosen while the stored one is on its way stays', async () => {
  const town = await resubmit((prepared) => {
    // One delay for each stored picture of the first step: contract, front and back. At 900 ms
    // they are still on their way when the new front is picked.
    for (let count = 0; count < 3; count++) planNext(prepared, { path: restore, delay: 900 });
  });
  await press('请上传身份证正面');
  // The contract row turns to 已上传 once its stored data has arrived, so by then the delayed
  // restores have had their time and a late front picture would have replaced the new one.
  await see('已上传');
  await settle();
  await press('下一步');
  await waitFor(() => expect(routeInFront()).toBe('ApplyServiceStationPageTwo'));
  const { idFront } = applicationOf(town, ids.refused, 'station')!.form.applicant;
  expect(findPicture(town, idFront)?.body.toString()).toBe('new');
});

test('a stored photo that did not arrive counts as missing, and is asked for again', async () => {
  const town = await resubmit();
  // Planned after the first step has settled, so the failure falls on a picture of the second
  // step; the expected message shows it is the licence.
  planNext(town, { path: restore, state: 500 });
  await press('下一步');
  await press('已阅读并同意');
  await settle();
  await press('提交');
  await see('请上传营业执照');
  // The refusal comes from the form's own check, so the town has seen just the first step's post.
  // That same press asked for the picture again, and after `settle` the next press goes through
  // without a new pick.
  expect(asked(town, save)).toHaveLength(1);
  await settle();
  await press('提交');
  await see('您的资料已成功提交，正在审核');
});

test('a refused page tells why and keeps what was typed', async () => {
  const town = await resubmit();
  // The space and the hyphen are dropped by the input rule, so 冯立军 is both what is sent and what
  // the field still shows after the refusal.
  await type('法人姓名', '冯 立-军');
  for (const side of ['正面', '反面']) {
    jest.mocked(pickPictures).mockResolvedValueOnce([photoOf(side)]);
    await pressAndWait(`请上传身份证${side}`);
  }
  planNext(town, { path: save, state: 400, message: '身份证与姓名不符' });
  await press('下一步');
  await see('身份证与姓名不符');
  expect(await sent(town, save)).toMatchObject({
    legalPersonName: '冯立军',
    positivePictureCode: photoOf('正面'),
    negativePictureCode: photoOf('反面'),
  });
  expect(screen.getByDisplayValue('冯立军')).toBeTruthy();
  expect(routeInFront()).toBe('ApplyServiceStationPage');
});

// Posts directly instead of using the form, so the refusals come from the town's own rules: an
// application already in review, an existing station member, and an id that does not exist.
test.each([
  ['13800000016', '', '申请正在审核中，请耐心等待'],
  ['13800000008', '', '您已是服务站成员，无需申请'],
  ['13800000001', '60001', '申请不存在'],
])('the town refuses a page from %s with the id %j', async (account, id, message) => {
  await openRouteAs(account, neutral);
  const reply = await act(() =>
    HttpClient.post(save, {
      page: 1,
      id,
      legalPersonName: '韩雪',
      contactPhone: account,
      landlineNumber: '',
      serviceContractCode: photo,
      positivePictureCode: photo,
      negativePictureCode: photo,
    }),
  );
  expect(reply.message).toBe(message);
});

// The accepted numbers have an area code of three or four digits starting with 0, a hyphen, then
// seven or eight digits. `05711` is one digit too long, and the last case fails for want of the
// hyphen.
test.each([
  ['010-88015678', true],
  ['0510-8801567', true],
  ['0571-88015678', true],
  ['001-88015678', false],
  ['05711-8801567', false],
  ['057188015678', false],
])('%s is a landline: %s', (text, valid) => expect(isLandline(text)).toBe(valid));

test('a signed contract is handed in on its own page, and the first step stays one application', async () => {
  const { town } = await openRouteAs('13800000001', 'ApplyServiceStationPage', {});
  await press(/服务合同$/);
  // Saving with nothing picked must show the message and stay on the contract screen; after a pick
  // the same action returns to the form, which then reads 已上传.
  await press('保存');
  await see('请上传服务合同');
  await press('上传已盖章的合同扫描件或照片');
  await press('保存');
  await see('已上传');
  expect(routeInFront()).toBe('ApplyServiceStationPage');

  await type('请输入法人姓名', '林小雨');
  await type('请输入手机号码', '13800000001');
  for (const side of ['正面', '反面']) await pressAndWait(`请上传身份证${side}`);
  // Goes back with the navigator, so the first step is the same mounted screen and keeps its state
  // between the two rounds.
  const goOnAndBack = async () => {
    await press('下一步');
    await waitFor(() => expect(routeInFront()).toBe('ApplyServiceStationPageTwo'));
    await act(async () => navigationRef.goBack());
  };
  // The first round posts an empty id because no application exists yet. The second must carry the
  // id the town gave out, or going back and forth would start another application.
  await goOnAndBack();
  expect(await sent(town, save)).toMatchObject({ id: '' });
  await goOnAndBack();
  const { id } = applicationOf(town, ids.customer, 'station')!;
  expect(await sent(town, save)).toMatchObject({ id });
});
