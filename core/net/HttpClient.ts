import { Platform } from 'react-native';

import { api, type DataOf, type ParamsOf, type Path, type PathOf, type Reply } from '@/api';
import { now } from '@/core/clock';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { readLogin, type Login } from './login';
import { NavigationService } from '@/core/navigation/NavigationService';
import { urlEncode, type QueryValue } from './queryHelpers';
import { settings } from '@/core/settings';
import { getEncryption } from './signature';
import { showSystemToast } from '@/core/systemToast';

type Options = { timeout?: number };
type AnyReply = Reply<unknown>;

const renewalPath = 'user/refreshToken' satisfies Path;

async function send(path: Path, params: object, login: Login, timeout: number): Promise<AnyReply> {
  const { method, signed } = api[path];
  const fields = signed ? { ...getEncryption(), ...params } : params;
  const query = method === 'GET' ? urlEncode(fields as Record<string, QueryValue>) : '';
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), timeout);
  try {
    const response = await fetch(`${settings.apiBase}${path}${query && `?${query}`}`, {
      method,
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        Authorization: login.userToken ?? '',
        Device: Platform.OS,
        'req-sign': login.reqSign ?? '',
        'Current-Time': String(Math.floor(now() / 1000) * 1000),
      },
      body: method === 'POST' ? JSON.stringify(fields) : undefined,
      signal: patience.signal,
    });
    const reqSign = response.headers.get('req-sign') ?? undefined;
    DeviceStorage.update('token', { reqSign }).catch(() => undefined);
    const reply = await response.json();
    if (typeof reply?.state === 'number') {
      return { message: '', ...reply, ...(reply.state === 200 && { data: reply.data ?? {} }) };
    }
  } catch {
    // No answer, none in time, or one that isn't JSON.
  } finally {
    clearTimeout(timer);
  }
  return { state: 0, message: '网络连接错误，请稍后重试' };
}

/** Tells the user of a reply that means the same on every screen. */
function report(reply: AnyReply, path: Path, login: Login) {
  const { method, silent } = api[path];
  if (reply.state === 200 || silent.includes(reply.state)) return;
  if (reply.state === 404) NavigationService.navigate('CommonErrorPage');
  else if (reply.state === 500) showSystemToast('请稍后重试');
  else if (reply.state === 4 || reply.state === 5) NavigationService.push('LoginPage');
  else if (reply.state !== 808) showSystemToast(reply.message);
  // What loads by itself doesn't send someone to the login who never signed in.
  else if (method === 'POST' || login.refreshToken) NavigationService.push('LoginPage');
}

async function askForRenewal(refreshToken: string) {
  const reply = await HttpClient.post(renewalPath, { refreshToken });
  if (reply.state !== 200 && reply.state !== 0) return false;
  if (!reply.data?.userToken) {
    showSystemToast('token过期了，请重新登录');
    NavigationService.push('LoginPage');
    return false;
  }
  return keepRenewal(refreshToken, reply.data);
}

/**
 * Takes over renewed tokens unless the user has signed out or in again since; tells whether it did.
 * They are in use at once and written behind.
 */
export const keepRenewal = (
  replaced: string,
  { userToken, refreshToken }: DataOf<typeof renewalPath>,
) =>
  new Promise<boolean>((resolve, reject) => {
    DeviceStorage.revise('token', (stored) => {
      const login = stored as Login | null;
      const kept = login?.refreshToken === replaced;
      resolve(kept);
      return kept ? { ...login, userToken, refreshToken } : login;
    }).catch(reject);
  });

let renewal: { of: string; kept: Promise<boolean> } | undefined;

/** Calls that meet an expired login together share one renewal. */
function renew(refreshToken: string) {
  if (renewal?.of !== refreshToken) {
    renewal = { of: refreshToken, kept: askForRenewal(refreshToken) };
    renewal.kept.finally(() => (renewal = undefined));
  }
  return renewal.kept;
}

/** The one road to the server: settles once, with the final reply, and never throws. */
async function fetchRequest(path: Path, params: object, { timeout = 20_000 }: Options = {}) {
  const login = await readLogin();
  const first = await send(path, params, login, timeout);
  if (first.state !== 808 || path === renewalPath || !login.refreshToken) {
    report(first, path, login);
    return first;
  }
  const { userId, userToken } = await readLogin();
  const renewedMeanwhile = userToken !== login.userToken && userId === login.userId;
  if (!renewedMeanwhile && !(await renew(login.refreshToken))) return first;
  const replayed = await send(path, params, await readLogin(), timeout);
  report(replayed, path, login);
  return replayed;
}

export const HttpClient = {
  get: <P extends PathOf<'GET'>>(path: P, params: ParamsOf<P>, options?: Options) =>
    fetchRequest(path, params, options) as Promise<Reply<DataOf<P>>>,

  post: <P extends PathOf<'POST'>>(path: P, params: ParamsOf<P>, options?: Options) =>
    fetchRequest(path, params, options) as Promise<Reply<DataOf<P>>>,
};
