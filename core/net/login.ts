import { DeviceStorage } from '@/core/storage/DeviceStorage';

/** The stored `token` record. Before the first sign-in it may hold `reqSign` alone. */
export type Login = {
  userToken?: string;
  refreshToken?: string;
  userId?: string;
  /** What the server sent with its last reply and expects with the next request. */
  reqSign?: string;
};

/** A store that can't be read counts as empty. */
export const readLogin = async (): Promise<Login> =>
  (await DeviceStorage.get<Login>('token').catch(() => null)) ?? {};

/** An iPhone's keychain outlives an uninstall: a login without its user's record is dropped. */
export async function readLoginAtStart(): Promise<Login> {
  const [login, user] = await Promise.all([
    readLogin(),
    DeviceStorage.get('userInfo').catch(() => undefined),
  ]);
  if (!login.refreshToken || user !== null) return login;
  DeviceStorage.delete('token').catch(() => undefined);
  return {};
}
