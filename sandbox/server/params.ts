/*
 * Turns the text of a request into named values, from the query for GET and from a JSON object for
 * other methods. Text that can't be read ends in a 400 refusal.
 */
import { refuse } from './call';

export type Params = Record<string, unknown>;

/** `name[0].field=value` pairs become a list of records; every other value stays text. */
export function readQuery(query: string): Params {
  const params: Params = {};
  const lists = new Map<string, Record<string, string>[]>();
  for (const pair of query.split('&').filter(Boolean)) {
    // Plus signs become blanks before decoding, so an encoded "%2B" stays a plus. Only the first
    // "=" splits: "a=b=c" gives "a" and "b=c".
    const [name = '', value = ''] = pair
      .replaceAll('+', ' ')
      .split(/=(.*)/s)
      .map(decodeURIComponent);
    const [, list, index, field] = /^(.+)\[(\d{1,3})\]\.(.+)$/.exec(name) ?? [];
    if (!list || !field) params[name] = value;
    else {
      const records = lists.get(list) ?? [];
      lists.set(list, records);
      // "rooms[0].name=x" and "rooms[0].size=2" meet in one record, `{ name: 'x', size: '2' }`.
      (records[Number(index)] ??= {})[field] = value;
    }
  }
  return { ...params, ...Object.fromEntries(lists) };
}

export function readParams(text = '', method: string): Params {
  try {
    if (method === 'GET') return readQuery(text);
    const body: unknown = JSON.parse(text || '{}');
    if (body === '') return {};
    if (typeof body === 'object' && body !== null && !Array.isArray(body)) return { ...body };
  } catch {
    // Broken percent-encoding or JSON.
  }
  return refuse(400, '请求格式错误');
}

export function readSegment(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    return refuse(400, '请求格式错误');
  }
}
