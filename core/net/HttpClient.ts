import { Platform } from 'react-native';

import {
  api,
  type DataOf,
  type ParamsOf,
  type Path,
  type PathOf,
  type Reply,
  type ReplyOf,
} from '@/api';
import { blankLevels } from '@/api/common/area';
import { notLoaded, splitPath, type Method } from '@/api/operation';
import { now } from '@/core/clock';
import { isSigningIn, keyInFront } from '@/core/navigation';
import { NavigationService } from '@/core/navigation/NavigationService';
import { settings } from '@/core/settings';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { showSystemToast } from '@/core/systemToast';
import { beginChange } from './freshness';
import { readLogin, type Login } from './login';
import { urlEncode, type QueryValue } from './queryHelpers';
import { unlessQuiet } from './quietly';
import { getEncryption } from './signature';

type Options = {
  timeout?: number;
  /** For an operation that is declared `signed: 'either'`. */
  signed?: boolean;
  /** States that this screen reports itself, beyond those of the declaration. */
  silent?: readonly number[];
};
type Request = Options & { method: Method; path: Path; params: object; askedFrom?: string };
type AnyReply = Reply<unknown>;

const renewalPath = 'user/refreshToken' satisfies Path;

/** The address and the body, with a signature of this moment. */
function write({ method, path, params, signed = api[path].signed !== false }: Request) {
  const { fixed, parameter = '' } = splitPath(path);
  const { [parameter]: segment = '', ...fields } = params as Record<string, QueryValue>;
  const url = `${settings.apiBase.replace(/\/+$/, '')}/${fixed}${encodeURIComponent(String(segment))}`;
  const signature = signed ? getEncryption() : {};
  if (method === 'POST') {
    return { url, body: JSON.stringify(api[path].emptyBody ? '' : { ...signature, ...fields }) };
  }
  const query = [urlEncode(fields), urlEncode(signature)].filter(Boolean).join('&');
  return { url: query ? `${url}?${query}` : url };
}

/** A field that is null is one that is missing. */
function dropNulls(value: unknown) {
  if (!value || typeof value !== 'object') return;
  const fields = value as Record<string, unknown>;
  for (const name of Object.keys(fields)) {
    if (fields[name] !== null) dropNulls(fields[name]);
    else if (blankLevels.has(name)) fields[name] = '';
    else if (!Array.isArray(value)) delete fields[name];
  }
}

/** Makes what the server sent into what the types promise. */
function asDeclared(sent: AnyReply, path: Path): AnyReply {
  dropNulls(sent);
  const reply = { ...sent, message: sent.message ?? '' };
  if (reply.state !== 200 || reply.data !== undefined) return reply;
  const { absent } = api[path];
  if (absent === notLoaded) return { state: 0, message: '加载失败，请稍后再试' };
  // A copy, since callers keep and sort what they get.
  return { ...reply, data: absent && JSON.parse(JSON.stringify(absent)) };
}

async function send(request: Request, login: Login): Promise<AnyReply> {
  const { pictures } = api[request.path];
  const { method, timeout = pictures ? 120_000 : 20_000 } = request;
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), timeout);
  try {
    const { url, body } = write(request);
    const response = await fetch(url, {
      method,
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        Authorization: login.userToken ?? '',
        Device: Platform.OS,
        'req-sign': login.reqSign ?? '',
        'Current-Time': String(Math.floor(now() / 1000) * 1000),
      },
      body,
      signal: patience.signal,
    });
    const reqSign = response.headers.get('req-sign') ?? undefined;
    DeviceStorage.update('token', { reqSign }).catch(() => undefined);
    const reply = await response.json();
    if (typeof reply?.state === 'number') return asDeclared(reply, request.path);
  } catch {
    // No answer, none in time, or one that isn't JSON.
  } finally {
    clearTimeout(timer);
  }
  return { state: 0, message: '网络连接错误，请稍后重试' };
}

/** Tells the user of a reply that means the same on every screen. */
function report(reply: AnyReply, { method, path, silent = [], askedFrom }: Request, login: Login) {
  const userWentOn = askedFrom !== undefined && askedFrom !== keyInFront();
  // A screen's own warning about a refused text doesn't reach somebody who has left it.
  const unseen = reply.state === 819 && userWentOn;
  if (!unseen && [200, ...silent, ...(api[path].silent ?? [])].includes(reply.state)) return;
  if (reply.state === 404 && !userWentOn) NavigationService.navigate('CommonErrorPage');
  else if (reply.state === 404 || reply.state === 500) showSystemToast('请稍后重试');
  else if (reply.state === 4 || reply.state === 5) NavigationService.askForLogin();
  else if (reply.state !== 808) showSystemToast(reply.message);
  // What loads by itself doesn't send someone to the login who never signed in.
  else if (method === 'POST' || login.refreshToken) NavigationService.askForLogin();
}

async function askForRenewal(refreshToken: string) {
  const reply = await HttpClient.post(renewalPath, { refreshToken });
  if (reply.state !== 200 && reply.state !== 0) return false;
  if (!reply.data?.userToken) {
    if (!isSigningIn()) showSystemToast('token过期了，请重新登录');
    NavigationService.askForLogin();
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

async function fetchRequest(asked: Request) {
  const request = { ...asked, askedFrom: keyInFront() };
  const login = await readLogin();
  const first = await send(request, login);
  if (first.state !== 808 || request.path === renewalPath || !login.refreshToken) {
    unlessQuiet(first, () => report(first, request, login));
    return first;
  }
  const { userId, userToken } = await readLogin();
  const renewedMeanwhile = userToken !== login.userToken && userId === login.userId;
  if (!renewedMeanwhile && !(await renew(login.refreshToken))) return first;
  const replayed = await send(request, await readLogin());
  unlessQuiet(replayed, () => report(replayed, request, login));
  return replayed;
}

/** The one road to the server: settles once, with the final reply, and never throws. */
async function ask(request: Request) {
  const { path, silent } = request;
  const { effect } = api[path];
  const end = effect === 'none' ? undefined : beginChange();
  const reply = await fetchRequest(request);
  // Who is silent about a lost reply looks for itself.
  const lost = reply.state === 0 && !silent?.includes(0);
  // 819 refuses a text, which stays to be mended.
  const refused = effect === 'contested' && ![200, 0, 819].includes(reply.state);
  end?.(lost || refused);
  return reply;
}

export const HttpClient = {
  get: <P extends PathOf<'GET'>>(path: P, params: ParamsOf<P>, options?: Options) =>
    ask({ ...options, method: 'GET', path, params }) as Promise<ReplyOf<P>>,

  post: <P extends PathOf<'POST'>>(path: P, params: ParamsOf<P>, options?: Options) =>
    ask({ ...options, method: 'POST', path, params }) as Promise<ReplyOf<P>>,
};
