/*
 * Checks what users see when the reply to something they sent arrives after they have gone
 * elsewhere. A test opens a screen as some account, fills it in, delays or leaves the pending
 * request, moves on, and lets the time pass. It then looks at the message and at the route in
 * front or the whole stack: the outcome must be told, but no page may open over the place where
 * the user is now.
 */
import { act } from '@testing-library/react-native';

import { navigationRef, open } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRoute, openRouteAs, routeInFront } from '@/tests/openRoute';
import {
  pass,
  photoOf,
  pressAndLeave,
  pressAndWait as press,
  see,
  type,
  uploaded,
} from '@/tests/person';

// Replaces the photo picker with one that returns a picture at once, so pressing a photo field
// fills it without a system dialog.
jest.mock('@/widgets/kit/pictures/pickPictures', () => ({
  pickPictures: async () => ['data:image/png;base64,bmV3'],
}));

// The fake clock also runs along with real time, so awaited work goes on by itself, while the
// tests can still skip long delays.
beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

describe('no audit page opens for someone who left before the reply', () => {
  test.each([
    ['ApplyFastSend', 'apply/deliveryApplyInit', '提交认证', 'apply/saveOrUpdateDeliveryApply'],
    ['ApplyErrandPage', 'apply/riderApplyInit', '提交', 'apply/saveOrUpdateRiderApply'],
  ] as const)('%s', async (form, init, button, save) => {
    const { town } = await openRouteAs('13800000017', neutral);
    // The form takes its initial data as a route parameter, so the test fetches it first, as the
    // account that has just been opened.
    const { data } = await HttpClient.get(init, {});
    await act(async () => open(form, { data }));
    await press('已阅读并同意');
    await pass(1000);
    await pressAndLeave(button, town, save);
    expect(routeInFront()).toBe(neutral);
  });

  test('an enrolment', async () => {
    const { town } = await openRoute('ApplyAreaAgentPage', { source: 'logistics' });
    await type('姓名', '林小雨');
    await type('联系方式', '13800000001');
    await type('个人简介', '做过调度');
    await press('已阅读并同意');
    await pressAndLeave('提交', town, 'apply/logisticsBrokerEnroll');
    expect(routeInFront()).toBe(neutral);
  });

  test('materials', async () => {
    const { town } = await openRouteAs('13900015102', 'PerfectInformationPage', {
      source: 'areaAgent',
    });
    // One after another, since a later choice appears only once the earlier one has been made.
    for (const name of ['个人', '请选择街道', '翠苑街道']) await press(name);
    await type('详细地址', '文一路1号');
    await type('历史业绩', '开过三家店');
    for (const side of ['身份证正面', '身份证反面', '手持身份证照']) await press(`请上传${side}`);
    await pressAndLeave('提交', town, 'apply/areaAgentPerfectInformation');
    expect(routeInFront()).toBe(neutral);
  });
});

// The page starts with a refused application. Sending the form again must replace what it says, so
// that the user doesn't come back to the old refusal.
test('a refusal gives way to the review when its form was sent again and left', async () => {
  const refused = { title: '申请企业认证', status: '审核失败' } as const;
  const { town } = await openRouteAs('13800000017', 'AuditingPage', refused);
  for (const name of ['重新提交', '同意企业合作协议']) await press(name);
  await pass(1000);
  await pressAndLeave('提交认证', town, 'apply/saveOrUpdateDeliveryEnterpriseApply');
  await see('您的资料已成功提交，正在审核');
});

test('a keeper who left hears that the top-up is not done', async () => {
  const { town } = await openRouteAs('13800000004', 'SmsUpPage', { serviceStationId: '7006' });
  await press('100条');
  // Planned before the press that sends the request. The reply then takes 5 seconds, time enough
  // to open another screen.
  planNext(town, { path: 'order/create/serviceStationMessageOrderCreateInfo', delay: 5000 });
  await press('确认充值');
  await act(async () => open('SettingPage'));
  await pass(5000);
  await see('短信充值未完成，请重新充值');
  expect(routeInFront()).toBe('SettingPage');
});

/**
 * Route names from the bottom of the stack to the front one.
 */
const stack = () => navigationRef.getRootState()!.routes.map(({ name }) => name);

test('a form that was covered when its success came tells of it, and is gone', async () => {
  const { town } = await openRouteAs('13800000017', neutral);
  const { data } = await HttpClient.get('apply/riderApplyInit', {});
  await act(async () => open('ApplyErrandPage', { data }));
  await press('已阅读并同意');
  await pass(1000);
  planNext(town, { path: 'apply/saveOrUpdateRiderApply', delay: 5000 });
  await press('提交');
  await act(async () => open('SettingPage'));
  await pass(5000);
  await see('提交成功');
  // The form lies under SettingPage, where routeInFront can't see it, so the whole stack is
  // searched.
  expect(stack()).not.toContain('ApplyErrandPage');
  expect(routeInFront()).toBe('SettingPage');
});

test('both steps of a station are gone when it was sent and left', async () => {
  const { town } = await openRouteAs('13800000017', neutral);
  const { data } = await HttpClient.get('apply/serviceStationApplyInit', {});
  await DeviceStorage.save('serviceContractCode', photoOf('contract'));
  await act(async () => open('ApplyServiceStationPage', { serviceStationData: data }));
  await pass(1000);
  await press('下一步');
  await press('已阅读并同意');
  await pass(1000);
  planNext(town, { path: 'apply/saveOrUpdateServiceStationApply', delay: 5000 });
  await press('提交');
  // Goes back from the second step to the first while the application is still on its way. The
  // success must then remove this first step as well.
  await act(async () => navigationRef.goBack());
  expect(routeInFront()).toBe('ApplyServiceStationPage');
  await pass(5000);
  await see('提交成功');
  expect(routeInFront()).toBe(neutral);
});

// The last column is the stack that must remain. A published post takes its form away, whereas a
// refused one leaves the form under SettingPage, so that the text can be corrected.
test.each([
  ['今天的晚饭是一碗热腾腾的片儿川', '发布成功', [neutral, 'SettingPage']],
  ['今天的晚饭很好吃，想学请加微信', '内容含有敏感词', [neutral, 'PublishContent', 'SettingPage']],
])('the post %s is answered under another screen: %s', async (text, told, left) => {
  const { town } = await openRoute('PublishContent');
  await press('添加图片');
  await uploaded();
  await type('动态内容', text);
  planNext(town, { path: 'cloudStore/releaseNews', delay: 5000 });
  await press('投稿');
  await act(async () => open('SettingPage'));
  await pass(5000);
  await see(told);
  expect(stack()).toEqual(left);
});

test("a circle's post that is answered under another screen leaves no form", async () => {
  const { town } = await openRoute('PublishCircleLife', { lifeCircleId: '9006' });
  await press('添加图片');
  await uploaded();
  // Matched by its beginning, as the field's hint goes on after these words.
  await type(/^一起分享你的生活/, '今天的晚饭是一碗热腾腾的片儿川');
  planNext(town, { path: 'station/addLifeCircleNews', delay: 5000 });
  await press('发布');
  await act(async () => open('SettingPage'));
  await pass(5000);
  await see('发布成功');
  expect(stack()).toEqual([neutral, 'SettingPage']);
});

test('who has left a post hears that the comment has arrived', async () => {
  const { town } = await openRoute('InformationDetailsPage', { newsId: '3001' });
  // The same words name what is pressed to start a comment and the field that is then typed in.
  await press('壮士请留言');
  await type('壮士请留言', '看着就香');
  await pressAndLeave('发布', town, 'cloudStore/commentNews');
  await see('评论成功');
});

test('no error page covers where the user has gone', async () => {
  const { town } = await openRoute(neutral);
  planNext(town, { path: 'apply/riderApplyInit', state: 404, delay: 5000 });
  // Not awaited: the request has to be still pending when the user moves on to the next screen.
  void HttpClient.get('apply/riderApplyInit', {});
  await act(async () => open('SettingPage'));
  await pass(5000);
  await see('请稍后重试');
  expect(routeInFront()).toBe('SettingPage');
});

test('no list opens for a driver who left while his vehicle was deleted', async () => {
  const { town } = await openRouteAs('13800000005', 'VehicleManagePage');
  for (const name of ['二手小货车', '重新编辑', '删除车辆']) await press(name);
  // The stack must hold the vehicle list once. A second one, opened by the late reply, would show
  // up in the comparison below.
  await pressAndLeave('确定', town, 'vehicle/info/delVehicle/:id');
  // The refusal of what is gone has closed.
  expect(stack()).toEqual([neutral, 'VehicleManagePage']);
});
