/*
 * Drives the update flow through the rendered app, with the platform's `hotUpdate` calls replaced
 * by spies that act as the update service. `findUpdate` turns the mocked answer into an offer, the
 * tests press its buttons, and the spies and `DeviceStorage` show what reached the platform. The
 * version comparison and the start report are called directly instead.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';

import { AppFrame } from '@/app/AppFrame';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { hotUpdate } from '@/platform/hotUpdate';
import type { Progress } from '@/platform/hotUpdateService';
import { openRoute } from '@/tests/openRoute';
import { gone, press, see } from '@/tests/person';
import { reportStart } from './useAppUpdate';
import { isGreater } from './versions';

test.each([
  ['2.1.0', '2.0.5', true],
  ['1.10.0', '2.0.0', false],
  ['1.0.12', '1.0.9', true],
  ['1.0.0.1', '1.0', true],
  ['1.0', '1.0.0', false],
  ['a3f9', '1.0.0', false],
  [undefined, '1.0.0', false],
])('%s is greater than %s: %s', (version, than, greater) => {
  expect(isGreater(version, than)).toBe(greater);
});

const offer = { update: true, name: '1.1.0', description: '更快了' };

test('an update is downloaded, and its name stored before the restart', async () => {
  jest.spyOn(hotUpdate, 'checkUpdate').mockResolvedValue(offer);
  // Both are filled in when the download starts, so the test decides when progress arrives and
  // when the promise resolves.
  let report: (progress: Progress) => void = () => {};
  let finish: (id: string) => void = () => {};
  jest.spyOn(hotUpdate, 'downloadUpdate').mockImplementation((_, onProgress) => {
    report = onProgress;
    return new Promise((resolve) => (finish = resolve));
  });
  const stored: unknown[] = [];
  // Reads storage at the moment of the switch, so a name saved only afterwards would show up here
  // as the older value.
  jest.spyOn(hotUpdate, 'switchVersion').mockImplementation(async (id) => {
    stored.push(id, await DeviceStorage.get('hotUpdateVersion'));
  });
  await openRoute('Main');
  await press('立即升级');
  await act(async () => report({ received: 1, total: 4 }));
  // 1 of 4 received is 25 percent.
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: 25 });
  await act(async () => {
    report({ received: 4, total: 4 });
    finish('package-7');
  });
  await press('立即重启');
  await waitFor(() => expect(stored).toEqual(['package-7', '1.1.0']));
});

test('a download that breaks off asks for no restart', async () => {
  jest.spyOn(hotUpdate, 'checkUpdate').mockResolvedValue(offer);
  jest.spyOn(hotUpdate, 'downloadUpdate').mockRejectedValue(new Error('broken'));
  await openRoute('Main');
  await press('立即升级');
  await see('更新失败，已回到原版本！');
  expect(screen.queryByText('立即重启')).toBeNull();
  await press('关闭');
  await gone('立即升级');
  // The offered name 1.1.0 must not be stored when its download failed.
  expect(await DeviceStorage.get('hotUpdateVersion')).toBe('1.0.5');
});

test('an expired app is led to the new package', async () => {
  const downloadUrl = 'https://example.com/tavimo.apk';
  // `expired` alone isn't enough: `findUpdate` also needs `currentVersion` to be greater than the
  // package version, else this answer, having no `update`, would offer nothing.
  jest
    .spyOn(hotUpdate, 'checkUpdate')
    .mockResolvedValue({ expired: true, currentVersion: '2.1.0', downloadUrl });
  const reinstall = jest.spyOn(hotUpdate, 'reinstall');
  await openRoute('Main');
  await see(/前往应用商店/);
  expect(screen.queryByLabelText('关闭')).toBeNull();
  await press('立即升级');
  await waitFor(() => expect(reinstall).toHaveBeenCalledWith(downloadUrl, expect.anything()));
});

test('an update that waits for the next start isn’t switched in now', async () => {
  jest.spyOn(hotUpdate, 'checkUpdate').mockResolvedValue(offer);
  jest.spyOn(hotUpdate, 'downloadUpdate').mockImplementation(async (_, report) => {
    report({ received: 4, total: 4 });
    return 'package-7';
  });
  const now = jest.spyOn(hotUpdate, 'switchVersion');
  const later = jest.spyOn(hotUpdate, 'switchVersionLater');
  await openRoute('Main');
  await press('立即升级');
  await press('下次启动');
  // One comparison covers both: no immediate switch, and a single deferred one given just the
  // package id.
  expect([now.mock.calls, later.mock.calls]).toEqual([[], [['package-7']]]);
});

// The last two columns are the expected numbers of `markSuccess` calls and of rollback toasts.
test.each([
  ['first', { isFirstTime: true, isRolledBack: false }, 1, 0],
  ['undone', { isFirstTime: false, isRolledBack: true }, 0, 1],
  ['usual', { isFirstTime: false, isRolledBack: false }, 0, 0],
])('the %s start of an update', async (_, flags, confirmed, told) => {
  jest.spyOn(hotUpdate, 'startFlags').mockResolvedValue(flags);
  const confirm = jest.spyOn(hotUpdate, 'markSuccess');
  render(<AppFrame>{null}</AppFrame>);
  await act(reportStart);
  expect(confirm).toHaveBeenCalledTimes(confirmed);
  expect(screen.queryAllByText('刚刚更新失败了，已回到原版本！')).toHaveLength(told);
});
