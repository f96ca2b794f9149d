import { showSystemToast } from '@/core/systemToast';
import { createOnce } from './createOnce';

jest.mock('@/core/systemToast');

const silence = { state: 0, message: '' } as const;
const listing = (ids: string[]) => ({ state: 200, message: '', data: { ids } }) as const;

// Each press names what the form says. `lost`: it arrives, without a reply. `dropped`: it doesn't.
// `unseen`: nor can it be looked for until the next press. `blind`: the list fails from the start.
// `unread`: a record lacks what tells its id. `tidied`: meanwhile old entries are deleted. Then what
// each press has led to.
test.each([
  ['a | a', ['a', 'a'], ['new', 'new']],
  ['a lost | a', ['a', 'a'], ['found 1', 'new']],
  ['a lost unseen | a | a', ['a', 'a'], ['unknown', 'found 1', 'new']],
  ['a lost unseen | a blind | a', ['a'], ['unknown', 'unknown', 'found 1']],
  ['a lost unseen | b | b', ['a', 'b'], ['unknown', 'found 1 changed', 'new']],
  ['a | a dropped | a', ['a', 'a'], ['new', 'unknown', 'new']],
  ['a | a dropped unseen | b', ['a', 'b'], ['new', 'unknown', 'new']],
  ['a dropped tidied | a', ['a'], ['unknown', 'new']],
  ['a blind | a dropped blind | a', ['a', 'a'], ['new', 'unknown', 'new']],
  ['a unread | a dropped unread | a', ['a', 'a'], ['new', 'unknown', 'new']],
])('%s makes %j', async (script, expected, outcomes) => {
  jest.mocked(showSystemToast).mockClear();
  const made: string[] = [];
  const old = Array.from({ length: 18 }, (_, at) => `old ${at}`);
  const outcomesSeen = [];
  let blind = false;
  for (const press of script.split(' | ')) {
    const [form, ...mishaps] = press.split(' ');
    const has = (...any: string[]) => any.some((mishap) => mishaps.includes(mishap));
    blind = has('blind');
    const { state, found, changed } = await createOnce({
      key: script,
      form,
      send: async () => {
        blind ||= has('unseen');
        if (!has('dropped')) made.push(form!);
        if (has('tidied')) old.splice(0, 8);
        return has('lost', 'dropped') ? silence : { state: 200, message: '' };
      },
      load: async ({ pageSize }) =>
        blind
          ? silence
          : listing([...made.map((_, at) => `${at + 1}`).reverse(), ...old].slice(0, pageSize)),
      ids: (data) => {
        if (has('unread')) throw new TypeError();
        return data.ids;
      },
    });
    const success = found ? `found ${found}${changed ? ' changed' : ''}` : 'new';
    outcomesSeen.push(state === 200 ? success : 'unknown');
  }
  expect(made).toEqual(expected);
  expect(outcomesSeen).toEqual(outcomes);
  const told = jest.mocked(showSystemToast).mock.calls.flat();
  expect(told.includes('之前已提交成功，本次修改未生效')).toBe(/changed/.test(outcomes.join()));
});

test('what was seen not to arrive is added again, whatever has come into the list since', async () => {
  const list = ['1'];
  const add = (reply: { state: number; message: string }) =>
    createOnce({
      key: 'goods',
      send: async () => reply,
      load: async () => listing([...list]),
      ids: (data) => data.ids,
    });
  expect(await add(silence)).toBe(silence);
  list.unshift('2');
  const reply = { state: 200, message: '' };
  expect(await add(reply)).toBe(reply);
});

test.each(['answers', 'fails'])('a list that %s late neither stops nor doubles', async (how) => {
  jest.useFakeTimers();
  const made: string[] = [];
  const send = async () => {
    made.push('1');
    return silence;
  };
  const load = () => {
    const reply = how === 'fails' && !made.length ? silence : listing([...made]);
    return new Promise<typeof reply>((resolve) => setTimeout(() => resolve(reply), 6000));
  };
  const creating = createOnce({ key: how, send, load, ids: (data) => data.ids, earlier: [] });
  await jest.advanceTimersByTimeAsync(5500);
  expect(made).toEqual(['1']);
  await jest.advanceTimersByTimeAsync(20_000);
  jest.useRealTimers();
  expect(await creating).toMatchObject({ state: 200, found: '1' });
});
