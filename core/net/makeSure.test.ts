/*
 * Plays scripted presses against `makeSure` and checks the state each one returns and how many
 * toasts the row shows.
 */
import { showSystemToast } from '@/core/systemToast';
import { makeSure } from './makeSure';

jest.mock('@/core/systemToast');

const looks: Record<string, boolean | undefined> = {
  done: true,
  notDone: false,
  unseen: undefined,
};

// Each press lists what it meets, in order: a number answers a sending, a word a look.
test.each([
  ['200', [200], 0],
  ['400 | 200', [400, 200], 0],
  ['0 done | 200', [200, 200], 0],
  ['0 notDone | notDone 200 | 200', [0, 200, 200], 1],
  ['0 notDone | done', [0, 200], 1],
  ['0 unseen | unseen | done', [0, 0, 200], 0],
  ['0 unseen | notDone 400 | done', [0, 400, 200], 0],
])('%s ends in %j', async (script, outcomes, toasts) => {
  jest.mocked(showSystemToast).mockClear();
  const states = [];
  for (const press of script.split(' | ')) {
    const planned = press.split(' ');
    const next = (kind: RegExp) => {
      expect(planned[0]).toMatch(kind);
      return planned.shift()!;
    };
    // The doubts outlive a row, so each script is its own key. In `0 notDone | notDone 200 | 200`
    // the first press sends, looks and toasts; the second looks before sending; the third sends at
    // once, its doubt settled.
    const { state } = await makeSure({
      key: script,
      send: async () => ({ state: Number(next(/\d/)), message: '' }),
      isDone: async () => looks[next(/\D/)],
    });
    // A leftover step means that an expected sending or look never happened.
    expect(planned).toEqual([]);
    states.push(state);
  }
  expect(states).toEqual(outcomes);
  expect(showSystemToast).toHaveBeenCalledTimes(toasts);
});
