/*
 * Checks the storage rules through `DeviceStorage` itself, and once in the store beneath it.
 * Everything is deleted before each test, because the tests share keys and the login is also held
 * in memory.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { secretStore } from '@/platform/secretStore';
import { DeviceStorage } from './DeviceStorage';

beforeEach(() => DeviceStorage.deleteAlls());

test.each([
  ['token', secretStore],
  ['userInfo', keyValueStore],
])('overlapping updates of %s lose nothing', async (key, store) => {
  // Not awaited, yet the updates find `userId`: work on one key is queued in the order of the
  // calls.
  DeviceStorage.save(key, { userId: '7' });
  await Promise.all([
    DeviceStorage.update(key, { first: 1 }),
    DeviceStorage.update(key, { second: { nested: true } }),
    DeviceStorage.update(key, { second: { whole: true } }),
  ]);
  // Fields are merged only at the top level, so the later `second` replaces `nested` instead of
  // joining it.
  expect(await DeviceStorage.get(key)).toEqual({ userId: '7', first: 1, second: { whole: true } });
  // Read past the memory copy: an update that has settled must already be in the store.
  expect(JSON.parse((await store.get(key)) ?? '')).toHaveProperty('second.whole');
});

test('an undefined field is taken out of a record, and a text replaces it', async () => {
  await DeviceStorage.update('token', { reqSign: 'a', userId: '7' });
  // The merge keeps the field as undefined, and `JSON.stringify` then leaves it out.
  await DeviceStorage.update('token', { reqSign: undefined });
  expect(await DeviceStorage.get('token')).toEqual({ userId: '7' });
  await DeviceStorage.update('deviceId', 'push-1');
  expect(await DeviceStorage.get('deviceId')).toBe('push-1');
});

test('a change issued after a removal builds on nothing', async () => {
  await DeviceStorage.save('token', { userToken: 'old' });
  // Left running on purpose, so that the update is issued while the removal may still be pending.
  DeviceStorage.delete('token');
  await DeviceStorage.update('token', { reqSign: 'late' });
  expect(await DeviceStorage.get('token')).toEqual({ reqSign: 'late' });
});

test('clearing keeps who the user is; dropping everything does not', async () => {
  for (const key of ['token', 'userInfo', 'deviceId', 'adcode']) await DeviceStorage.save(key, key);
  await DeviceStorage.deleteAll();
  expect((await DeviceStorage.getAllKeys()).sort()).toEqual(['deviceId', 'token', 'userInfo']);
  await DeviceStorage.deleteAlls();
  expect(await DeviceStorage.getAllKeys()).toEqual([]);
});
