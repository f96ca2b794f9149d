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

test('an agreement opens under the server’s name for it', async () => {
  const { town } = await openRoute('AboutUsPage');
  await press(/平台隐私协议/);
  await see('Tavimo隐私政策');
  expect(await sent(town, 'fs/getUserAgreement')).toMatchObject({ agreementType: '3' });
});
