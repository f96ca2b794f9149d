/*
 * Tests how the month chain walks backwards through paged months. `stepAfter` is checked as a
 * plain table of replies and next steps. The chain itself runs against requests that stay open
 * until a test answers them, which makes the order of replies, failures and pulls exact.
 */
import type { Reply } from '@/api';
import type { IncomeMonth, MonthPageQuery } from '@/api/enterprise/incomes';
import { createMonthChain, stepAfter } from './monthChain';

/**
 * All flags off, so each case names just the ones it turns on.
 */
const last = { hasNextPage: false, hasPreMonthData: false, hasPreData: false };

// A further page of the same month comes before any earlier month. Without one, either of the
// other flags leads to page 1 of the month before, with 2026-01 going to 2025-12. Nothing follows
// 1990-01, and a month shown alone goes on through its own pages but never leaves the month.
test.each([
  ['2026-10', 1, false, { hasNextPage: true, hasPreData: true }, ['2026-10', 2]],
  ['2026-10', 2, false, { hasPreMonthData: true }, ['2026-09', 1]],
  ['2026-03', 1, false, { hasPreData: true }, ['2026-02', 1]],
  ['2026-01', 1, false, { hasPreData: true }, ['2025-12', 1]],
  ['2026-10', 1, false, {}, undefined],
  ['1990-01', 1, false, { hasPreData: true }, undefined],
  ['2026-10', 1, true, { hasNextPage: true }, ['2026-10', 2]],
  ['2026-10', 2, true, { hasPreMonthData: true, hasPreData: true }, undefined],
])('after %s page %i (alone: %s) and %j comes %j', (month, pageNum, alone, reply, expected) => {
  const step = stepAfter({ month, pageNum, alone }, { ...last, ...reply });
  expect(step && [step.month, step.pageNum]).toEqual(expected);
});

type Data = IncomeMonth & { entries: string[] };

/** A chain whose requests wait until the test answers them, the oldest first. */
function chainOf(options: { shortPull?: boolean; earlyEnd?: boolean } = {}) {
  // Open requests in the order they were made. Each holds the resolver of its promise, so the
  // chain stands still until a test settles it.
  const waiting: { query: MonthPageQuery; settle: (reply: Reply<Data>) => void }[] = [];
  const chain = createMonthChain<string, Data>(
    {
      load: (query) => new Promise((settle) => waiting.push({ query, settle })),
      entries: (data) => data.entries,
      ...options,
    },
    '2026-02',
  );
  // Takes the oldest request, even one the chain has given up on; that is how late replies are
  // produced. Awaiting it lets the chain handle the reply before the test looks.
  const settle = async (reply: Reply<Data>) => waiting.shift()!.settle(reply);
  void chain.start();
  return {
    chain,
    // Shows just the unanswered requests, as in '2025-12 2' for page 2 of that month.
    asked: () => waiting.map(({ query }) => `${query.searchMonth} ${query.pageNum}`),
    answer: (entries: string[], flags: Partial<IncomeMonth> = {}) =>
      settle({ state: 200, message: '', data: { ...last, monthlyIncome: '', entries, ...flags } }),
    fail: () => settle({ state: 500, message: '' }),
    rows: () => chain.listed().rows.map((row) => (row.tag === 'band' ? row.month : row.entry)),
  };
}

const earlier = { hasPreData: true };

test('runs over an empty month, rests inside a long one, and goes on after it', async () => {
  const { chain, asked, answer, rows } = chainOf();
  await answer(['a'], earlier);
  await answer([], earlier);
  // Nothing is listed while the first run is still under way, although one record has already
  // come.
  expect(rows()).toEqual([]);
  await answer(['b'], { ...earlier, hasNextPage: true });
  // The empty 2026-01 keeps its band. The chain rests at 2025-12 because that month has a further
  // page.
  expect(rows()).toEqual(['2026-02', 'a', '2026-01', '2025-12', 'b']);
  expect(asked()).toEqual([]);

  // The second call finds a request already open and must not send another.
  chain.next();
  chain.next();
  expect(asked()).toEqual(['2025-12 2']);
  await answer(['c'], earlier);
  // The month's last page has come, so the chain goes on to the month before without a further
  // call.
  expect(asked()).toEqual(['2025-11 1']);
  await answer(['d']);
  // The second page joins the band of 2025-12 that is already there instead of opening another.
  expect(rows().slice(3)).toEqual(['2025-12', 'b', 'c', '2025-11', 'd']);
  chain.next();
  expect(chain.listed().endMarked).toBe(true);
});

test('a failure keeps what has come, and the retry goes on from its month', async () => {
  const { chain, asked, answer, fail, rows } = chainOf();
  await answer(['a'], earlier);
  await fail();
  // Reaching the end after a failure sends nothing: the one request seen below comes from the
  // retry, which asks for the failed month and not for the first one again.
  chain.next();
  expect(chain.listed()).toMatchObject({ phase: 'nextFailed', endMarked: false });
  void chain.retry();
  expect(asked()).toEqual(['2026-01 1']);
  await answer(['b']);
  expect(rows()).toEqual(['2026-02', 'a', '2026-01', 'b']);
});

test('a pull ends the running chain, and so does closing', async () => {
  const { chain, asked, answer, rows } = chainOf();
  await answer(['a'], { hasNextPage: true });
  // Page 2 is still open when the pull asks for page 1. The next answer therefore settles page 2,
  // whose record must not be listed and whose flag must lead to no request.
  chain.next();
  chain.pull();
  await answer(['late'], earlier);
  expect([asked(), rows()]).toEqual([['2026-02 1'], ['2026-02', 'a']]);
  await answer(['new'], earlier);
  // The request for 2026-01 is open at this point. Its reply after the stop adds no rows and
  // starts no further request.
  chain.stop();
  await answer(['late'], earlier);
  expect([asked(), rows()]).toEqual([[], ['2026-02', 'new']]);
});

test('a failed pull leaves the list as it was', async () => {
  const { chain, asked, answer, fail, rows } = chainOf();
  await answer(['a'], { hasNextPage: true });
  chain.pull();
  await fail();
  expect([rows(), chain.listed().pulled]).toEqual([['2026-02', 'a'], false]);
  // The failed pull must leave the position as well as the rows, so the chain goes on with page 2.
  chain.next();
  expect(asked()).toEqual(['2026-02 2']);
});

test.each([false, true])('the spinner of a pull ends early: %s', async (shortPull) => {
  const { chain, answer } = chainOf({ shortPull });
  await answer(['a']);
  chain.pull();
  // The reply to the pull leads to an earlier month, which is still open at the check: a short
  // pull is over by then, and an ordinary one lasts until that month has come.
  await answer(['a'], earlier);
  expect(chain.listed().pulled).toBe(!shortPull);
  await answer([]);
  expect(chain.listed().pulled).toBe(false);
});

test.each([false, true])('the end is marked while a month is on its way: %s', async (earlyEnd) => {
  const { chain, answer } = chainOf({ earlyEnd });
  // Stands for the user reaching the bottom, which may itself send the next request before the
  // mark is read.
  const reachEnd = () => {
    chain.next();
    return chain.listed().endMarked;
  };
  await answer(['a'], { ...earlier, hasNextPage: true });
  // Page 2 of the same month is what is missing here, so the end stays unmarked with either
  // setting.
  expect([reachEnd(), reachEnd()]).toEqual([false, false]);
  await answer(['b'], earlier);
  expect(reachEnd()).toBe(earlyEnd);
  // The month that came has more pages, so a mark set early has to be gone again.
  await answer(['c'], { hasNextPage: true });
  expect(reachEnd()).toBe(false);
});
