import { renderHook } from '@testing-library/react-native';

import { showSystemToast } from '@/core/systemToast';
import { useCreation } from './useCreation';

jest.mock('@/core/systemToast');

// Each press names what the form says. `lost`: it arrives, without a reply. `dropped`: it doesn't.
// `unseen`: nor can it be looked for until the next press. `tidied`: an old entry is deleted after.
// Then what each press has led to.
test.each([
  ['a | a', ['a', 'a'], ['new', 'new']],
  ['a lost | a', ['a', 'a'], ['found 1', 'new']],
  ['a lost unseen | a | a', ['a', 'a'], ['unknown', 'found 1', 'new']],
  ['a lost unseen | b | b', ['a', 'b'], ['unknown', 'found 1 changed', 'new']],
  ['a | a dropped | a', ['a', 'a'], ['new', 'unknown', 'new']],
  ['a | a dropped unseen | b', ['a', 'b'], ['new', 'unknown', 'new']],
  ['a dropped tidied | a', ['a'], ['unknown', 'new']],
])('%s makes %j', async (script, expected, outcomes) => {
  jest.mocked(showSystemToast).mockClear();
  const made: string[] = [];
  const old = Array.from({ length: 12 }, (_, at) => `old ${at}`);
  let blind = false;
  const { result } = await renderHook(() => useCreation());
  const outcomesSeen = [];
  for (const press of script.split(' | ')) {
    const [form, ...mishaps] = press.split(' ');
    blind = false;
    const reply = await result.current({
      form,
      send: async () => {
        blind = mishaps.includes('unseen');
        if (!mishaps.includes('dropped')) made.push(form!);
        return { state: mishaps.length ? 0 : 200, message: '' };
      },
      listed: async ({ pageSize }) =>
        blind
          ? undefined
          : [...made.map((_, at) => String(at + 1)).reverse(), ...old].slice(0, pageSize),
    });
    if (mishaps.includes('tidied')) old.shift();
    const { state, foundId, changed } = reply!;
    const success = foundId ? `found ${foundId}${changed ? ' changed' : ''}` : 'new';
    outcomesSeen.push(state === 200 ? success : 'unknown');
  }
  expect(made).toEqual(expected);
  expect(outcomesSeen).toEqual(outcomes);
  const told = jest.mocked(showSystemToast).mock.calls.flat();
  expect(told.includes('之前已提交成功，本次修改未生效')).toBe(/changed/.test(outcomes.join()));
});
