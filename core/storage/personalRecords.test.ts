/*
 * Checks which stored records outlive a change of login. Each case saves every key while A is
 * signed in, ends that login in its own way, signs in again and compares what is left: another
 * user finds the phone's records alone, the same user finds them all.
 */
import { signIn } from '@/core/net/signIn';
import { DeviceStorage } from './DeviceStorage';

jest.mock('@/core/navigation');

const personal = ['shoppingMallAddress', 'serviceContractCode', 'identityId', 'receiptImg'];
const phones = ['adcodeHome', 'deviceId'];

async function signInAs(userId: string) {
  const login = { userId, userToken: '', refreshToken: '', userNickName: '', userAvatarUrl: '' };
  signIn(login, { registersPush: false });
  // `signIn` isn't awaited, so one turn of the timer lets the storing that it began finish.
  await new Promise((resolve) => setTimeout(resolve));
}

const signOut = () => Promise.all(['token', 'userInfo'].map(DeviceStorage.delete));
const endLogin = () => DeviceStorage.delete('token');

test.each([
  ['A signs out and B in', signOut, 'B', phones],
  ["A's login ends and B signs in", endLogin, 'B', phones],
  ['A signs out and in again', signOut, 'A', [...personal, ...phones]],
])('what stays stored when %s', async (_, leave, next, left) => {
  await DeviceStorage.deleteAlls();
  await signInAs('A');
  for (const key of [...personal, ...phones]) await DeviceStorage.save(key, 'of A');
  await leave();
  await signInAs(next);
  const stored = await DeviceStorage.getAllKeys();
  expect([...personal, ...phones].filter((key) => stored.includes(key))).toEqual(left);
});
