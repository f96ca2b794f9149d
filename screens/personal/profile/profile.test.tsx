import { act, screen } from '@testing-library/react-native';
import { Image } from 'react-native';

import { navigationRef, open } from '@/core/navigation';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { personOf } from '@/sandbox/books/people';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRoute, routeInFront, signInAs } from '@/tests/openRoute';
import { asked, press, see, sent, type } from '@/tests/person';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

jest.mock('@/widgets/kit/pictures/pickPictures');

const update = 'userPersonalCenter/updatePersonalInfo';
const stored = () => DeviceStorage.get('userInfo');

test('a nickname is stored only once the server has taken it', async () => {
  const { town } = await openRoute('MyInformationPage');
  await press(/昵称/);
  expect(screen.getByPlaceholderText('请输入昵称')).toHaveDisplayValue('林小雨');
  await type('请输入昵称', '   ');
  await press('完成');
  await see('请输入昵称');
  expect(asked(town, update)).toHaveLength(0);

  await type('请输入昵称', '代开发票');
  await press('完成');
  await see('警告');
  await press('关闭');
  expect(screen.getByDisplayValue('代开发票')).toBeTruthy();
  expect(await stored()).toMatchObject({ userNickName: '林小雨' });

  await type('请输入昵称', ' 雨后 初晴 ');
  await press('完成');
  await see('雨后 初晴');
  expect(await sent(town, update)).toEqual({ nickName: '雨后 初晴' });
  expect(await stored()).toMatchObject({ userId: ids.customer, userNickName: '雨后 初晴' });
  expect(routeInFront()).toBe('MyInformationPage');
});

test('an unturned wheel sends the sex that it shows; a refusal changes nothing', async () => {
  const { town } = await openRoute('MyInformationPage');
  planNext(town, { path: update, state: 500 });
  await press(/性别/);
  await press('确定');
  await see('请稍后重试');
  expect(await stored()).not.toHaveProperty('userSex');
  await press(/性别/);
  await press('确定');
  await see('修改成功');
  expect(await stored()).toMatchObject({ userSex: 1 });
  expect(screen.getByRole('button', { name: /性别/ })).toHaveTextContent(/女/);
});

test.each([
  [['河北省', '唐山市'], '河北省唐山市'],
  [['北京市'], '北京市'],
])('the region chosen by %j reads %s', async (taps, userAddress) => {
  const { town } = await openRoute('MyInformationPage');
  await press(/地区/);
  for (const tap of taps) await press(tap);
  await see('修改成功');
  expect(personOf(town, ids.customer).userAddress).toBe(userAddress);
});

test('My shows an avatar that arrives after the profile was left', async () => {
  const userAvatarUrl = 'data:image/png;base64,AAAA';
  jest.mocked(pickPictures).mockResolvedValue([userAvatarUrl]);
  const { town } = await openRoute('Main', { tab: 'My' });
  await press('头像');
  planNext(town, { path: update, delay: 400 });
  await press(/头像/);
  await press('返回');
  await see('修改成功');
  expect(screen.getByLabelText('头像').findByType(Image).props.source).toEqual({
    uri: userAvatarUrl,
  });
  expect(await sent(town, update)).toMatchObject({ userAvatar: userAvatarUrl });
});

test.each([0, 300])('My shows a nickname whose reply was lost, read %i ms later', async (delay) => {
  const { town } = await openRoute('Main', { tab: 'My' });
  await press('头像');
  await press(/昵称/);
  await type('请输入昵称', '雨后初晴');
  planNext(town, { path: update, lose: true });
  await press('完成');
  await see('网络连接错误，请稍后重试');
  planNext(town, { path: 'userPersonalCenter/getPersonalInfo', delay });
  await press('返回');
  if (!delay) await see('雨后初晴');
  await press('返回');
  await see('雨后初晴');
  expect(routeInFront()).toBe('Main');
});

test('a profile that comes after its owner has left changes nothing for the next person', async () => {
  const { town } = await openRoute(neutral);
  const path = 'userPersonalCenter/getPersonalInfo';
  planNext(town, { path, delay: 200 });
  await act(async () => open('MyInformationPage'));
  await act(async () => navigationRef.goBack());
  await signInAs(town, '13800000002');
  const next = await stored();
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(asked(town, path)).toHaveLength(1);
  expect(await stored()).toEqual(next);
});
