import { createHash, randomUUID } from 'node:crypto';

import { api, type Path } from '@/api';
import { splitPath } from '@/api/operation';
import { letTimePass } from '@/sandbox/books/time';
import { handlers } from '@/sandbox/handlers';
import type { Town } from '@/sandbox/town';
import { locate } from './addresses';
import { refuse, Refusal, type Call } from './call';
import { readParams, readSegment, type Params } from './params';

type Request = {
  method: string;
  /** All that follows "/v1/", as it came. */
  url: string;
  /** Their names in lower case. */
  headers: Record<string, string | undefined>;
  body?: string;
  /** Where the app reached this server, such as "http://localhost:8080". */
  origin: string;
};

type Answer = { headers: { 'req-sign': string }; body: string };

const salt = () => process.env.EXPO_PUBLIC_SIGNATURE_SALT ?? '';
const md5 = (text: string) => createHash('md5').update(text).digest('hex');

// The value proves itself, so that an app may keep it across a restart of this server.
const stamp = (id: string = randomUUID()) => `${id}.${md5(`${id}${salt()}`)}`;
const isStamp = (text: string) => text === stamp(text.split('.')[0]);

function checkSignature({ encryption, mode, round, time }: Params) {
  if (!encryption || !round || !time) refuse(400, '请求缺少签名');
  const input = [
    `${time}${salt()}${round}`,
    `${salt()}${round}${time}`,
    `${round}${salt()}${time}`,
  ][Number(mode) - 1];
  if (input === undefined || md5(input) !== encryption) refuse(400, '请求签名错误');
}

const isKnown = (path: string): path is Path => Object.hasOwn(api, path);

const withSegment = (Object.keys(api) as Path[]).filter((path) => splitPath(path).parameter);

/** The declared operation that a path asks for. */
export function operationOf(path: string) {
  if (isKnown(path)) return path;
  const fixed = path.replace(/[^/]+$/, '');
  return fixed === path ? undefined : withSegment.find((each) => splitPath(each).fixed === fixed);
}

/** Whether a tester means this call: by its whole path, or by its operation with or without the id. */
export const isCallOf = (name: string, path: string) => {
  const operation = operationOf(path) ?? path;
  return [path, operation, operation.replace(/:.*/, ''), operation.replace(/\/:.*/, '')].includes(
    name,
  );
};

function handle(
  town: Town,
  path: string,
  { method, headers }: Request,
  params: Params,
  say: Call['say'],
) {
  const operation = operationOf(path) ?? refuse(404, '请求不存在');
  const { methods, signed } = api[operation];
  if (!methods.some((each) => each === method)) refuse(405, `请使用${methods[0]}请求`);
  if (headers['req-sign'] && !isStamp(headers['req-sign'])) refuse(400, '请求校验失败');
  if (signed === 'either' ? params.encryption : signed) checkSignature(params);
  const { fixed, parameter } = splitPath(operation);
  const inPath = parameter && { [parameter]: readSegment(path.slice(fixed.length)) };

  letTimePass(town);
  const login = town.logins.find(({ userToken }) => userToken === headers.authorization);
  const user = town.people.find(({ userId }) => userId === login?.userId);
  const handler: (town: Town, call: Call<never>) => unknown = handlers[operation];
  return handler(town, {
    params: { ...params, ...inPath } as never,
    get user() {
      return login?.userTokenExpired ? refuse(808, '登录已过期') : user;
    },
    headers,
    say,
  });
}

function settle(run: (say: Call['say']) => unknown) {
  let message = '成功';
  try {
    const data = run((text) => {
      message = text;
    });
    return { state: 200, message, data };
  } catch (error) {
    if (error instanceof Refusal) return { state: error.state, message: error.message };
    console.error(error);
    return { state: 500, message: '服务器内部错误' };
  }
}

/** Answers one call; nothing comes back for one that a tester had dropped or lost. */
export async function answer(town: Town, request: Request): Promise<Answer | undefined> {
  const { method, url, headers, body = '', origin } = request;
  const [before = '', query = ''] = url.split(/\?(.*)/s);
  const path = before.replace(/^\/+/, '');
  const index = town.planned.findIndex((each) => isCallOf(each.path, path));
  const [planned] = index < 0 ? [] : town.planned.splice(index, 1);

  let params: Params = {};
  const reply = settle((say) => {
    params = readParams(method === 'GET' ? query : body, method);
    if (planned?.drop) refuse(0, '');
    if (planned?.state) refuse(planned.state, planned.message ?? '');
    const data = handle(town, path, request, params, say);
    return planned?.bare ? undefined : data;
  });
  town.heard.push({ method, path, params, headers, state: reply.state });
  // Written before the delay: what happens meanwhile isn't in this reply.
  const text = locate(JSON.stringify(reply), origin);
  const delay = town.lag + (planned?.delay ?? 0);
  if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
  if (planned?.drop || planned?.lose) return undefined;
  return { headers: { 'req-sign': stamp() }, body: text };
}
