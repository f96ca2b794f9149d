import type { Reply } from '@/api';
import type { IncomeMonth, MonthPageQuery } from '@/api/enterprise/incomes';
import { format, parseTime } from '@/core/format/dates';
import { refusalOf } from '@/core/net/refusalOf';
import type { Listed, Listing } from '@/widgets/kit/lists/paging';

export const pageSize = 13;
const earliestMonth = '1990-01';

/** One request. `alone`: the month was picked, and no other follows it. */
type Step = { month: string; pageNum: number; alone: boolean };

/** A month's next page waits for the list's end; the month before is asked for at once. */
export function stepAfter(step: Step, reply: Omit<IncomeMonth, 'monthlyIncome'>): Step | undefined {
  if (reply.hasNextPage) return { ...step, pageNum: step.pageNum + 1 };
  const hasEarlier = reply.hasPreMonthData || reply.hasPreData;
  if (step.alone || !hasEarlier || step.month <= earliestMonth) return undefined;
  return { ...step, month: format(parseTime(step.month) - 1, 'yyyy-MM'), pageNum: 1 };
}

type MonthRow<Entry> =
  { tag: 'band'; month: string; monthlyIncome: string } | { tag: 'record'; entry: Entry };

export type MonthSource<Entry, Data extends IncomeMonth> = {
  load: (query: MonthPageQuery) => Promise<Reply<Data>>;
  entries: (data: Data) => readonly Entry[] | undefined;
  /** A pull's spinner ends with the first reply, not when the chain rests. */
  shortPull?: boolean;
  /** The list's end is marked whenever it is reached after a whole month, until the next arrives. */
  earlyEnd?: boolean;
};

function rowsOf<Entry>(step: Step, monthlyIncome = '0.00', entries: readonly Entry[] = []) {
  const rows = entries.map((entry): MonthRow<Entry> => ({ tag: 'record', entry }));
  if (step.pageNum === 1) rows.unshift({ tag: 'band', month: step.month, monthlyIncome });
  return rows;
}

/** Lists months from the current one back, or the picked one. Only the newest chain may fill it. */
export function createMonthChain<Entry, Data extends IncomeMonth>(
  source: MonthSource<Entry, Data>,
  currentMonth: string,
  pickedMonth?: string,
) {
  type State = Listed<MonthRow<Entry>>;
  let listed: State = {
    rows: [],
    total: 0,
    more: false,
    phase: 'first',
    pulled: false,
    endMarked: false,
    queries: 0,
  };
  let first: Step = { month: pickedMonth ?? currentMonth, pageNum: 1, alone: !!pickedMonth };
  /** What follows the rows that are listed. */
  let pending: Step | undefined;
  let newestChain = 0;
  const listeners = new Set<() => void>();

  const set = (change: Partial<State>) => {
    listed = { ...listed, ...change };
    listeners.forEach((listener) => listener());
  };

  /** Asks until the chain rests, ends or fails; what arrives goes after `rows`. */
  async function run(from: Step, rows: State['rows']) {
    const chain = ++newestChain;
    for (let step = from; ;) {
      const reply = await source.load({ searchMonth: step.month, pageNum: step.pageNum, pageSize });
      if (chain !== newestChain) return;
      if (reply.state !== 200) {
        if (rows.length > 0) return set({ rows, more: true, phase: 'nextFailed', pulled: false });
        const phase = listed.rows.length > 0 ? 'idle' : 'failed';
        return set({ phase, pulled: false, refusal: refusalOf(reply) });
      }
      rows = [...rows, ...rowsOf(step, reply.data.monthlyIncome, source.entries(reply.data))];
      pending = stepAfter(step, reply.data);
      if (!pending || pending.month === step.month) {
        const endMarked = !pending && step.pageNum > 1;
        return set({ rows, more: !!pending, phase: 'idle', pulled: false, endMarked });
      }
      // The first load appears as a whole.
      if (listed.phase !== 'first') {
        const pulled = listed.pulled && !source.shortPull;
        set({ rows, more: true, phase: 'next', pulled, endMarked: false });
      }
      step = pending;
    }
  }

  const start = () => {
    set({ phase: 'first' });
    return run(first, []);
  };

  const goOn = (step: Step) => {
    set({ phase: 'next', endMarked: false });
    return run(step, listed.rows);
  };

  const listing: Listing<MonthRow<Entry>> = {
    listed: () => listed,
    subscribe: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    keyOf: (_row, place) => String(place),
    next: () => {
      const { phase, endMarked } = listed;
      if (phase === 'idle' && pending) return void goOn(pending);
      const awaitsMonth = phase === 'next' && pending?.pageNum === 1;
      if (!endMarked && (phase === 'idle' || (awaitsMonth && source.earlyEnd))) {
        set({ endMarked: true });
      }
    },
    pull: () => {
      first = { month: currentMonth, pageNum: 1, alone: false };
      if (listed.rows.length === 0) return void start();
      set({ phase: 'reloading', pulled: true, endMarked: false });
      void run(first, []);
    },
    retry: () => (listed.phase === 'nextFailed' && pending ? goOn(pending) : start()),
  };

  return {
    ...listing,
    start,
    stop: () => {
      newestChain++;
    },
  };
}
