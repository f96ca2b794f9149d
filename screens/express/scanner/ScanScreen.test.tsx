import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation';
import { CodeCamera } from '@/platform/codeCamera';
import { companyOf, joinCodeOf } from '@/sandbox/books/companies';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import { gone, press, pressRefused, pressUnseen, see, type } from '@/tests/person';
import { readJoinCode } from './joinCode';

// Jest lifts this above the imports, so the scanner and the test get the same empty component,
// which can then be looked up by its type.
jest.mock('@/platform/codeCamera', () => ({ CodeCamera: () => null }));

/**
 * All texts go through the same props within one `act`, as when a camera reads several times
 * before the screen is drawn again.
 */
async function scan(...texts: string[]) {
  const camera = await waitFor(() => screen.UNSAFE_getByType(CodeCamera));
  await act(async () => texts.forEach(camera.props.onRead));
}

test.each([
  [0, undefined, 'ExpressSearchResult', 'expressNumber'],
  [0, 'serviceStation', 'StocktakingListPage', 'productBarCode'],
  [1, undefined, 'ScanResultPage', 'markingCode'],
] as const)(
  'role %d, source %s: one read at a time opens %s',
  async (userRole, source, route, field) => {
    await openRouteAs('13800000004', 'ScanScreen', { userRole, source });
    // The second round shows that coming back makes the scanner ready again. The first code has a
    // space and signs that an address would escape, and must arrive unchanged.
    for (const code of ['A&B 100%', '482913']) {
      // The empty text must not use up the read, and 'too late' must be ignored, so only the
      // middle one opens a screen.
      await scan('', code, 'too late');
      expect(navigationRef.getCurrentRoute()).toMatchObject({
        name: route,
        params: { [field]: code },
      });
      // While another screen is in front, the camera is taken out altogether.
      expect(screen.UNSAFE_queryByType(CodeCamera)).toBeNull();
      await act(async () => navigationRef.goBack());
      expect(routeInFront()).toBe('ScanScreen');
    }
  },
);

test('a waybill number that is scanned for a deposit lands in its field', async () => {
  await openRouteAs('13800000004', 'DepositPage', { title: '快递存放' });
  await press('扫描快递条码');
  await scan('SF1400');
  await screen.findByDisplayValue('SF1400');
  expect(routeInFront()).toBe('DepositPage');
});

test('the desk shows what was handed out by the scanner when it is returned to', async () => {
  const { town } = await openRouteAs('13800000004', 'ExpressPage');
  await see('未取件');
  // Counted before the scan, as the number depends on the sandbox's parcels; afterwards exactly
  // one fewer must be waiting.
  const waiting = screen.getAllByText('未取件').length;
  await press('扫一扫');
  await scan(town.parcels.findLast(({ status }) => status === 1)!.markingCode);
  await press('一键取件');
  await see('取件成功');
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(screen.getAllByText('未取件')).toHaveLength(waiting - 1));
});

// Every text fails in its own way: a number and an array have no ids, `null` can't be taken apart
// and throws, one object lacks the company, and the last has an object for an id.
test.each(['482913', 'null', '[]', '{"sharerId":"1"}', '{"deliveryEnterpriseId":{},"sharerId":1}'])(
  '%s is no company code',
  (text) => expect(readJoinCode(text)).toBeUndefined(),
);

test('a user joins a company by its code, after a foreign one', async () => {
  const refresh = jest.fn();
  const { town } = await openRouteAs('13800000002', 'ScanScreen', {
    userRole: 1,
    source: 'f_b',
    refresh,
  });
  const company = companyOf(town, ids.companyOwner)!;
  await scan('https://example.cn');
  await see('无效的企业二维码');
  // Outlasts the 1500 ms for which the scanner stays deaf after a foreign code. The scan that
  // follows the cancelled dialog needs no such wait.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1600)));
  await scan(joinCodeOf(company));
  await type('请输入您的真实姓名', '陈');
  await press('取消');
  await gone('确认加入企业');
  await scan(joinCodeOf(company));
  // The name typed before went away with the cancelled dialog, so this press meets the check for
  // an empty name.
  await press('确认');
  await see('请输入有效的姓名');
  await type('请输入您的真实姓名', '陈建国');
  await pressRefused('确认', town, 'delivery/enterprise/staff/joinDeliveryEnterprise');
  await press('确认');
  await see('成功加入该企业');
  await waitFor(() => expect(refresh).toHaveBeenCalledTimes(1));
  expect(routeInFront()).toBe(neutral);
  expect(company.staff.at(-1)).toMatchObject({
    userId: ids.secondCustomer,
    name: '陈建国',
    state: 0,
  });
});

test('joining a company is found done when its reply is lost', async () => {
  const { town } = await openRouteAs('13800000002', 'ScanScreen', { userRole: 1, source: 'f_b' });
  await scan(joinCodeOf(companyOf(town, ids.companyOwner)!));
  await type('请输入您的真实姓名', '陈建国');
  // The server's answer to the join is lost, so the success can only come from asking whether the
  // user has applied.
  planNext(town, { path: 'delivery/enterprise/staff/joinDeliveryEnterprise', lose: true });
  await press('确认');
  await see('成功加入该企业');
});

test('who corrects his name after he joined a company unseen is told that the first one holds', async () => {
  const { town } = await openRouteAs('13800000002', 'ScanScreen', { userRole: 1, source: 'f_b' });
  await scan(joinCodeOf(companyOf(town, ids.companyOwner)!));
  await type('请输入您的真实姓名', '陈建');
  const join = 'delivery/enterprise/staff/joinDeliveryEnterprise';
  await pressUnseen('确认', town, join, 'delivery/common/deliveryConsumerInit');
  // Same company but another name: the key of the request stays the same while its form changes,
  // which is how the second press is told from a mere repeat.
  fireEvent.changeText(screen.getByDisplayValue('陈建'), '陈建国');
  await press('确认');
  await see('之前已提交成功，本次修改未生效');
});

test('without a camera the scanner says so', async () => {
  await openRouteAs('13800000004', 'ScanScreen', { userRole: 1 });
  const camera = await waitFor(() => screen.UNSAFE_getByType(CodeCamera));
  // Called directly, since the empty component never reports anything by itself.
  act(() => camera.props.onUnavailable());
  await see('无法使用相机');
});
