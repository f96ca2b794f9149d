import { screen } from '@testing-library/react-native';

import { hotUpdate } from '@/platform/hotUpdate';
import { openRoute } from '@/tests/openRoute';
import { press, see, sent } from '@/tests/person';

const offer = { update: true, name: '1.1.0', description: '更快了' };

test('the first check only relabels its row; a tap offers the update', async () => {
  jest.spyOn(hotUpdate, 'checkUpdate').mockResolvedValue(offer);
  await openRoute('AboutUsPage');
  await see('点击更新');
  expect(screen.queryByText('立即升级')).toBeNull();
  await press(/检查更新/);
  await see('立即升级');
});

test('a tap finds what was published since the page opened', async () => {
  const check = jest.spyOn(hotUpdate, 'checkUpdate').mockRejectedValue(new Error('offline'));
  await openRoute('AboutUsPage');
  await see('更新检查失败');
  await see('当前已是最新版本');
  check.mockResolvedValue(offer);
  await press(/检查更新/);
  await see('立即升级');
});

test.each([
  [/平台协议/, 'Tavimo用户服务协议'],
  [/平台隐私协议/, 'Tavimo隐私政策'],
])('%s opens under the server’s name for it', async (row, title) => {
  const { town } = await openRoute('AboutUsPage');
  await press(row);
  await see(title);
  expect(await sent(town, 'fs/getUserAgreement')).toMatchObject({ agreementType: '3' });
});

test.each([
  ['CompanyIntroduction', '0'],
  ['MemberStrategy', '1'],
] as const)('%s shows page %s', async (route, aboutType) => {
  const { town } = await openRoute(route);
  expect(await sent(town, 'userPersonalCenter/getAboutUs')).toMatchObject({ aboutType });
});
