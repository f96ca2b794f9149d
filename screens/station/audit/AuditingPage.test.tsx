import { act, screen, waitFor } from '@testing-library/react-native';

import { navigationRef, push, type RootParamList, type RouteName } from '@/core/navigation';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { callPhone } from '@/platform/callPhone';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRoute, routeInFront } from '@/tests/openRoute';
import { asked, opened, pressAndWait, see } from '@/tests/person';

jest.mock('@/platform/callPhone');

/** The other areas' records have tests of their own: here the server's word is enough. */
function answerOnce(data: object) {
  const body = JSON.stringify({ state: 200, data });
  jest.spyOn(global, 'fetch').mockResolvedValueOnce(new Response(body));
}

const refused = { status: '审核失败', approvalRecommend: '照片模糊' };
const data = { id: '5' };
const staged = { status: '审核中', content: '初审通过', btnText: '继续' };

test.each<[RootParamList['AuditingPage'], string, RouteName, object]>([
  [{ ...refused, title: '申请使用跑腿', data }, '重新提交', 'ApplyErrandPage', { data }],
  [{ ...refused, title: '申请使用同城快送', data }, '重新提交', 'ApplyFastSend', { data }],
  [
    { title: '房屋认证', status: '认证失败', houseId: '7' },
    '重新提交',
    'AddHousingResourcePage',
    { houseId: '7' },
  ],
  [
    { ...refused, title: '申请企业认证' },
    '重新提交',
    'ApplyCompanyPage',
    { data: expect.anything() },
  ],
  [{ ...staged, title: '县级代理', applyProgress: 2 }, '继续', 'PerfectInformationPage', {}],
  [{ ...staged, title: '县级代理', applyProgress: 6 }, '继续', 'RecruitmentOperationsPage', {}],
  [{ ...staged, title: '物流经纪人', applyProgress: 1 }, '继续', 'LogisticsBrokerHome', {}],
])('%j leads by %s to %s', async (params, button, route, handed) => {
  await openRoute('AuditingPage', params);
  await pressAndWait(button);
  expect((await opened(route)) ?? {}).toMatchObject(handed);
});

test.each([
  [{ ...staged, title: '县级代理', applyProgress: 4 }, '初审通过'],
  [{ ...staged, title: '完善资料', applyProgress: 2 }, '您的资料已成功提交，正在审核'],
  [{ title: '车辆审核', status: '审核中' }, '您的车辆信息已成功提交，正在审核'],
  [{ title: '房屋认证', status: '审核中' }, '您的资料已成功提交给'],
])('%j says %s, and asks and offers nothing', async (params, message) => {
  const { town } = await openRoute('AuditingPage', params);
  await see(message);
  expect(screen.queryByText(/继续|重新/)).toBeNull();
  expect(town.heard).toEqual([]);
});

test('the vehicle form opens only with its record, and finds the pictures stored', async () => {
  const init = 'vehicle/info/editVehicleInfoInit';
  const { town } = await openRoute('AuditingPage', { ...refused, title: '车辆审核', id: '3' });
  planNext(town, { path: init, state: 400, message: '车辆不存在' });
  await pressAndWait('重新编辑');
  await see('车辆不存在');
  expect(asked(town, init)[0]?.params).toEqual({ id: '3' });
  expect(routeInFront()).toBe('AuditingPage');

  const licence = { vehicleLicensePositivePictureUrl: 'a', vehicleLicenseAuxiliaryPictureUrl: 'b' };
  answerOnce({ id: '3', ...licence, carPedestrianPhotoUrl: 'c' });
  await pressAndWait('重新编辑');
  await waitFor(() => expect(routeInFront()).toBe('AddVehiclePage'));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    title: '编辑车辆',
    data: { id: '3' },
  });
  expect(await DeviceStorage.get('vehicleLicenseUrl')).toEqual(licence);
  expect(await DeviceStorage.get('carPedestrianPhotoUrl')).toEqual({ carPedestrianPhotoUrl: 'c' });
});

test('the station that checks a house can be called', async () => {
  await openRoute(neutral);
  answerOnce({ serviceStationName: '梧桐里服务站', serviceStationPhone: '13800000009' });
  await act(async () =>
    push('AuditingPage', { title: '房屋认证', status: '审核中', houseId: '7' }),
  );
  await pressAndWait('致电梧桐里服务站');
  expect(callPhone).toHaveBeenCalledWith('13800000009');
});
