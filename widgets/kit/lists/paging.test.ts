/*
 * Drives `createPagedList` and `wantsNextPage` directly, without rendering. Two small step
 * languages do most of the work: `slowList` holds back each reply until a step answers it, which
 * brings out the order of requests and replies, while `letters` keeps a server list that changes,
 * which brings out rows moving between pages. Both sum up the requests, the rows and the phase or
 * total in one text for the tables to compare. A request is noted when `load` is called, so it
 * counts even if its reply is dropped.
 */
import type { Reply } from '@/api';
import type { Paging } from '@/api/paging';
import { createPagedList, wantsNextPage, type PagedSource } from './paging';

// `hasNextPage` wins over `total`: false ends the list although 30 entries exceed the page.
// Without it the total decides, so 11 > 1 × 10 means more and 10 doesn't.
test.each([
  [{ hasNextPage: true }, true],
  [{ hasNextPage: false, total: 30 }, false],
  [{ total: 11 }, true],
  [{ total: 10 }, false],
])('a page of ten that tells %j has a next one: %s', async (counts, more) => {
  const data = { list: ['a'], ...counts };
  const list = createPagedList(() => ({
    load: async () => ({ state: 200 as const, message: '', data }),
    rows: () => data.list,
  }));
  await list.start();
  expect(list.listed().more).toBe(more);
});

// What is left is content - view - offset. At 820 that is 80, within 0.2 × 600 = 120; at 700 it is
// 200. For 'rest' up to 1 may be left, so 899.5 counts as the end.
test.each([
  ['within the share', 0.2, { offset: 820, view: 600, content: 1500 }, false, true],
  ['above the share', 0.2, { offset: 700, view: 600, content: 1500 }, true, false],
  ['at the end but still moving', 'rest', { offset: 900, view: 600, content: 1500 }, false, false],
  ['resting at the end', 'rest', { offset: 899.5, view: 600, content: 1500 }, true, true],
  ['resting above the end', 'rest', { offset: 890, view: 600, content: 1500 }, true, false],
  ['too short to be scrolled', 'rest', { offset: 0, view: 600, content: 600 }, false, true],
  ['covered by another screen', 0.2, { offset: 0, view: 0, content: 1500 }, true, false],
  ['covered, its view not yet measured', 0.2, { offset: 0, view: 600, content: 0 }, true, false],
] as const)('%s', (_name, nextPageAt, place, resting, wanted) => {
  expect(wantsNextPage(nextPageAt, place, { resting, more: true })).toBe(wanted);
});

type Data = { list: string[]; hasNextPage: boolean; total: number };

/** A list of three pages of two rows; the test decides when each request is answered, and how. */
function slowList(options: Partial<PagedSource<string, Data>> = {}) {
  // Filled in the order of the requests and never shortened, so a step's number is the place of
  // its request in `asked`, counted from 1.
  const waiting: ((reply: Reply<Data>) => void)[] = [];
  const asked: string[] = [];
  let tab = 'a';
  const list = createPagedList<string, Data>(() => {
    // Fixed when the list fetches its source, not when it loads. That is why `next` after 'typed'
    // still asks for `a2`.
    const query = tab;
    return {
      load: ({ pageNum }: Paging) => {
        asked.push(`${query}${pageNum}`);
        return new Promise((resolve) => waiting.push(resolve));
      },
      rows: (data) => data.list,
      keyOf: (row) => row,
      pageSize: 2,
      ...options,
    };
  });
  const data = (request: number): Data => {
    const page = asked[request]!;
    // Six entries in all: with pages of two, page 3 gives 3 × 2 < 6, which is false, so it is the
    // last. With a `pageSize` of 6, page 1 already is.
    const hasNextPage = Number(page.at(-1)) * (options.pageSize ?? 2) < 6;
    return { list: [`${page}x`, `${page}y`], hasNextPage, total: 6 };
  };
  return {
    list,
    asked,
    async run(steps: string) {
      for (const step of steps.split(' ')) {
        const request = Number(step.slice(1)) - 1;
        if (step === 'start') void list.start();
        else if (step === 'pull') list.pull();
        else if (step === 'next') list.next();
        else if (step === 'retry') void list.retry();
        else if (step === 'reload') void list.reload();
        else if (step === 'shown') void list.reloadShown();
        else if (step === 'return') void list.reread();
        else if (step === 'top') list.seen(0.4);
        else if (step === 'bottom') list.seen(1);
        else if (step === 'tab') {
          // Changes the query and asks at once, while 'typed' changes it and leaves the asking to
          // a later step.
          tab = 'b';
          void list.start();
        } else if (step === 'typed') tab = 'b';
        else if (step[0] === '+') {
          waiting[request]!({ state: 200, message: '', data: data(request) });
        } else waiting[request]!({ state: 0, message: '' });
        // A timer turn lets the promises behind an answer run to their end before the next step.
        await new Promise((resolve) => setTimeout(resolve));
      }
      const { rows, phase } = list.listed();
      return `${asked.join(' ')} | ${rows.join(' ')} | ${phase}`;
    },
  };
}

// A step "+2" answers the second request, "-2" lets it fail.
test.each([
  ['start +1 next +2', 'a1 a2 | a1x a1y a2x a2y | idle'],
  ['start +1 next next next +2 next +3 next', 'a1 a2 a3 | a1x a1y a2x a2y a3x a3y | idle'],
  ['start next pull +1', 'a1 | a1x a1y | idle'],
  ['start +1 pull pull +2', 'a1 a1 | a1x a1y | idle'],
  ['start +1 next pull +3 +2', 'a1 a2 a1 | a1x a1y | idle'],
  ['start +1 next pull +2', 'a1 a2 a1 | a1x a1y | reloading'],
  ['start tab +2 +1', 'a1 b1 | b1x b1y | idle'],
  ['start +1 next tab +2', 'a1 a2 b1 | | first'],
  ['start +1 next tab +3 +2 next +4', 'a1 a2 b1 b2 | b1x b1y b2x b2y | idle'],
  ['start +1 typed next +2', 'a1 a2 | a1x a1y a2x a2y | idle'],
  ['start +1 typed pull -2 next +3', 'a1 b1 a2 | a1x a1y a2x a2y | idle'],
  ['start -1', 'a1 | | failed'],
  ['start -1 next retry +2', 'a1 a1 | a1x a1y | idle'],
  ['start +1 next -2 next', 'a1 a2 | a1x a1y | nextFailed'],
  ['start +1 next -2 retry +3', 'a1 a2 a2 | a1x a1y a2x a2y | idle'],
  ['start +1 next +2 pull -3', 'a1 a2 a1 | a1x a1y a2x a2y | idle'],
  ['start +1 next +2 shown +3', 'a1 a2 a1 a2 | a1x a1y a2x a2y | reloading'],
  ['start +1 next +2 typed return +4 +3', 'a1 a2 a1 a2 | a1x a1y a2x a2y | idle'],
  ['start +1 next +2 top return +3', 'a1 a2 a1 | a1x a1y | idle'],
  ['start +1 next +2 top return bottom +3 +4', 'a1 a2 a1 a2 | a1x a1y a2x a2y | idle'],
  ['start +1 next +2 reload +4 +3', 'a1 a2 a1 a2 | a1x a1y a2x a2y | idle'],
  ['start +1 next +2 top reload bottom +3 +4', 'a1 a2 a1 a2 | a1x a1y a2x a2y | idle'],
  ['start -1 return -2', 'a1 a1 | | failed'],
  ['start return +1', 'a1 | a1x a1y | idle'],
  ['start +1 next +2 shown +3 +4 next', 'a1 a2 a1 a2 a3 | a1x a1y a2x a2y | next'],
])('%s', async (steps, outcome) => {
  // An empty list leaves two spaces between the bars, which are folded into one. In 'start +1 next
  // pull +3 +2' the pull is request 3, so the reply to request 2 comes too late and adds nothing.
  expect((await slowList().run(steps)).replaceAll('  ', ' ')).toBe(outcome);
});

test('a page with nothing to show is followed by the next', async () => {
  const { run } = slowList({ shows: (row) => row === 'a2y' });
  // Both rows of page 1 are hidden, so page 2 is asked for without a `next`, and the phase stays
  // `first` until a row can be shown.
  expect(await run('start +1')).toBe('a1 a2 |  | first');
  // Page 3 has no visible row either, but it is the last, so the asking stops there.
  expect(await run('+2 next +3')).toBe('a1 a2 a3 | a2y | idle');
});

test('rows that moved to the next page meanwhile are shown once, in their newest version', async () => {
  const pages = [
    [
      { id: 1, name: 'old' },
      { id: 2, name: 'b' },
    ],
    [
      { id: 1, name: 'new' },
      { id: 3, name: 'c' },
    ],
  ];
  const list = createPagedList(() => ({
    load: async ({ pageNum }: Paging) => ({
      state: 200 as const,
      message: '',
      data: { list: pages[pageNum - 1]!, hasNextPage: true },
    }),
    rows: (data: { list: { id: number; name: string }[]; hasNextPage: boolean }) => data.list,
    keyOf: ({ id }) => id,
  }));
  await list.start();
  list.next();
  await Promise.resolve();
  await Promise.resolve();
  // A `Map` keeps the place where a key first came and the value that came last, so entry 1 stays
  // on top under its new name.
  expect(list.listed().rows.map(({ name }) => name)).toEqual(['new', 'b', 'c']);
});

test.each([
  [undefined, true],
  [6, true],
  [7, false],
])('the end of 6 entries is marked from %s on: %s', async (endLineFrom, marked) => {
  const { run, list } = slowList({ endLineFrom, pageSize: 6 });
  await run('start +1');
  // A list that ends with page 1 gets no mark from the reply; it takes a `next`, and then 6
  // entries must reach `endLineFrom`.
  expect(list.listed().endMarked).toBe(false);
  await run('next');
  expect(list.listed().endMarked).toBe(marked);
  // A quiet reread carries an earlier mark over, though page 1 alone wouldn't set it.
  await run('return +2');
  expect(list.listed().endMarked).toBe(marked);
});

test('rows stay until the next answer while they are of the same', async () => {
  let category = 'fruit';
  const { run } = slowList({
    // A getter, because `slowList` spreads its options anew for each source and so reads the
    // category of that moment.
    get keepRows() {
      return category;
    },
  });
  await run('start +1');
  expect(await run('tab')).toBe('a1 b1 | a1x a1y | first');
  // A different text than the last query's, so the next `start` empties the list at once.
  category = 'fish';
  expect(await run('start')).toBe('a1 b1 b1 |  | first');
});

/** Rows "a" to "g" in pages of two; a capital letter is a row that lingers. */
async function letters(keyOf?: (row: string) => string) {
  const server = { all: [...'abcdefg'], asked: '' };
  const settled = () => new Promise((resolve) => setTimeout(resolve));
  const list = createPagedList<string, Data>(() => ({
    load: async ({ pageNum, pageSize }) => {
      const { all } = server;
      server.asked += pageNum;
      // Cut when `load` is called, so a reply on its way knows nothing of a row deleted after
      // that.
      const list = all.slice((pageNum - 1) * pageSize, pageNum * pageSize);
      // `hasNextPage` stays true, so here `total` serves to show that entries have come or gone.
      return { state: 200, message: '', data: { list, hasNextPage: true, total: all.length } };
    },
    rows: (data) => data.list,
    keyOf,
    // Capital letters sort before 'a', so a row marked in upper case lingers.
    lingers: (row) => row < 'a',
    pageSize: 2,
  }));
  await list.start();
  const steps: Record<string, (row: string) => unknown> = {
    added: (row) => server.all.unshift(row),
    // Changes the server alone, as 'drop' and 'filter' change the list alone; a script can thus
    // put them in any order around a request.
    deleted: (gone) => (server.all = server.all.filter((row) => row !== gone)),
    drop: (gone) => list.drop((row) => row === gone),
    filter: (gone) => list.change((rows) => rows.filter((row) => row !== gone)),
    mark: (one) =>
      list.change((rows) => rows.map((row) => (row === one ? row.toUpperCase() : row))),
    next: list.next,
    pull: list.pull,
  };
  return async (script: string) => {
    for (const [step, row] of script.split(' ').map((each) => each.split(':'))) {
      // Without a 'wait' the steps run in one turn, so a later one meets requests that are still
      // on their way.
      if (step === 'wait') await settled();
      else steps[step!]!(row!);
    }
    await settled();
    const { rows, total } = list.listed();
    return `${rows.join('')} of ${total}, asked ${server.asked}`;
  };
}

test.each([
  ['deleted:a drop:a next', 'bcde of 6, asked 112'],
  ['deleted:a deleted:b drop:a drop:b next', 'cdef of 5, asked 112'],
  ['next wait deleted:a filter:a next', 'bcdefg of 6, asked 1223'],
  ['deleted:a mark:a next', 'Abcde of 6, asked 112'],
  ['deleted:a next drop:a', 'bcde of 6, asked 1212'],
  ['drop:a next', 'bcd of 7, asked 112'],
  ['drop:a next wait pull', 'ab of 7, asked 1121'],
  ['pull mark:b', 'aB of 7, asked 11'],
  ['pull deleted:a drop:a', 'b of 6, asked 11'],
  ['pull deleted:a drop:a wait next', 'bcde of 6, asked 1112'],
  ['deleted:a deleted:b next', 'abcdef of 5, asked 1212'],
  ['deleted:a mark:a deleted:b next', 'Abcdef of 5, asked 112'],
  ['deleted:a next wait deleted:b next', 'abcdefg of 5, asked 1212323'],
  ['pull mark:b wait pull', 'ab of 7, asked 111'],
])('no row is skipped, miscounted, or changed back: %s', async (script, listed) => {
  // In 'deleted:a drop:a next' one entry has left, so the next page is 1 + 1 - ceil(1 / 2) = 1,
  // and pages 1 and 2 are asked for. Page 2 alone would now begin with 'd' and skip 'c'.
  expect(await (await letters((row) => row.toLowerCase()))(script)).toBe(listed);
});

test.each([
  ['next wait deleted:a next', 'bcdefg of 6, asked 123123'],
  ['added:z next', 'zabc of 8, asked 1212'],
])('rows without keys are read again once their number has changed: %s', async (script, listed) => {
  // In 'added:z next' the total goes from 7 to 8 when page 2 comes. Without keys a repeated 'b'
  // couldn't be told apart, so both pages are read afresh.
  expect(await (await letters())(script)).toBe(listed);
});
