import type { Reply } from '@/api';
import type { Counts, Paging } from '@/api/paging';
import { newReading } from '@/core/net/freshness';
import { quietlyIf } from '@/core/net/quietly';
import { isRefused, refusalOf } from '@/core/net/refusalOf';

export type PagedSource<Row, Data extends object> = {
  load: (page: Paging) => Promise<Reply<Data>>;
  rows: (data: Data) => readonly Row[] | undefined;
  /** What makes a row the same as one that came earlier; without it rows go by their place. */
  keyOf?: (row: Row) => string | number;
  /** Which rows are listed; a page without any is followed by the next at once. */
  shows?: (row: Row) => boolean;
  /** Which rows stay shown although the server lists them no more, such as someone unfollowed. */
  lingers?: (row: Row) => boolean;
  pageSize?: number;
  /** Asks for no other page, and marks no end. */
  onePage?: boolean;
  /** From how many entries on the list's end is marked. */
  endLineFrom?: number;
  /** The rows of one query stay until the reply to the next; given a text, while it is the same. */
  keepRows?: boolean | string;
  /** A success without data leaves the rows that are shown; else it reads as an empty page. */
  needsData?: boolean;
  /** For what else a reply brings; not called for replies that came too late. */
  onPage?: (data: Data, pageNum: number) => void;
};

export type Listed<Row> = {
  rows: readonly Row[];
  total: number;
  more: boolean;
  /** `first`: page 1 of a new query is on its way; `failed`: it didn't come. */
  phase: 'first' | 'failed' | 'idle' | 'reloading' | 'next' | 'nextFailed';
  pulled: boolean;
  endMarked: boolean;
  /** Why page 1 failed, where the server said so. */
  refusal?: string;
  /** How many queries have been started. */
  queries: number;
};

type Edit<Row> = (rows: readonly Row[]) => readonly Row[];

const hasMore = ({ pageNum, pageSize }: Paging, { hasNextPage, total = 0 }: Counts) =>
  hasNextPage ?? total > pageNum * pageSize;

/** A share of the view's height from the end, or scrolling that comes to rest at the end. */
export type NextPageAt = number | 'rest';

export type ScrollPlace = { offset: number; view: number; content: number };

export function wantsNextPage(
  nextPageAt: NextPageAt,
  { offset, view, content }: ScrollPlace,
  { resting, more }: { resting: boolean; more: boolean },
) {
  // A covered screen measures nothing.
  if (view <= 0 || content <= 0) return false;
  const left = content - view - offset;
  if (nextPageAt !== 'rest') return left <= nextPageAt * view;
  // What fits the view can't be scrolled, so it can't come to rest either.
  return left <= 1 && (resting || (more && content <= view + 1));
}

const nothing = {
  rows: [],
  total: 0,
  more: false,
  phase: 'first',
  pulled: false,
  endMarked: false,
  refusal: undefined,
} as const;

/**
 * The pages of one list. Only the newest request may change it, and later pages are asked for with
 * the `load` that brought page 1, so that they repeat its query.
 */
export function createPagedList<Row, Data extends object>(newest: () => PagedSource<Row, Data>) {
  let listed: Listed<Row> = { ...nothing, queries: 0 };
  /** What brought the rows. */
  let source: PagedSource<Row, Data> | undefined;
  /** What was asked for last. */
  let asked: PagedSource<Row, Data> | undefined;
  let keptFor: boolean | string = false;
  let lastPage = 0;
  /** How much of the list reaches down to the end of what is in sight. */
  let seenShare = 1;
  const reading = newReading();
  let newestRequest = 0;
  /** By so many entries the server's pages have moved up since the last one came. */
  let dropped = 0;
  /** What the server has told last: a smaller one means that the pages have moved up. */
  let serverTotal = 0;
  /** The keys of the rows that were taken out since page 1 came. */
  const takenOut = new Set<string | number>();
  /** What was changed since the newest request left; its reply may know nothing of it. */
  let edits: Edit<Row>[] = [];
  /** How many queries have been answered. */
  let answered = 0;
  const listeners = new Set<() => void>();

  const set = (next: Partial<Listed<Row>>) => {
    listed = { ...listed, ...next };
    listeners.forEach((listener) => listener());
  };

  const leaveAsItWas = () =>
    set({ phase: listed.phase === 'next' ? 'nextFailed' : 'idle', pulled: false });

  const isUnanswered = () => listed.phase === 'first' || listed.phase === 'failed';

  const pagesInSight = () => Math.ceil(lastPage * seenShare);

  /** The next page, or an earlier one if entries of it have moved up that far. */
  const nextAfter = (leavers: number) =>
    Math.max(1, lastPage + 1 - Math.ceil(leavers / (source?.pageSize ?? 10)));

  /** Asks for the pages from `first` to `last`, and lists them together. */
  async function ask(from: PagedSource<Row, Data>, first: number, last = first, quiet = false) {
    const request = ++newestRequest;
    const appends = listed.phase === 'next';
    asked = from;
    if (!appends) reading.begin();
    edits = [];
    const pageSize = from.pageSize ?? 10;
    const load = (page: Paging) => quietlyIf(quiet, () => from.load(page));
    const loads = Array.from({ length: last - first + 1 }, (_, at) =>
      load({ pageNum: first + at, pageSize }),
    );
    const fresh: Row[] = [];
    const droppedBefore = dropped;
    let pageNum = first - 1;
    let counts: Counts;
    let more: boolean;
    do {
      const page = { pageNum: ++pageNum, pageSize };
      const reply = await (loads.shift() ?? load(page));
      if (request !== newestRequest) return;
      if (reply.state !== 200) {
        if (!appends && !isRefused(reply)) reading.fail();
        if (isUnanswered()) set({ ...nothing, phase: 'failed', refusal: refusalOf(reply) });
        else leaveAsItWas();
        return;
      }
      if (from.needsData && !isUnanswered() && Object.keys(reply.data).length === 0)
        return leaveAsItWas();
      counts = reply.data;
      const left = serverTotal - (counts.total ?? serverTotal);
      if (appends && !from.keyOf && left !== 0) {
        // Nothing tells which rows have come before.
        set({ phase: 'reloading' });
        return ask(from, 1, first);
      }
      if (appends && nextAfter(left) < first) {
        dropped = left;
        return askNext();
      }
      from.onPage?.(reply.data, pageNum);
      const arrived = from.rows(reply.data) ?? [];
      fresh.push(...(from.shows ? arrived.filter(from.shows) : arrived));
      more = arrived.length > 0 && !from.onePage && hasMore(page, counts);
      // Who scrolls on before the replies have come keeps the place.
      if (listed.phase === 'reloading' && !listed.pulled) last = Math.max(last, pagesInSight());
    } while (more && (pageNum < last || fresh.length === 0));

    if (isUnanswered()) answered++;
    source = from;
    lastPage = pageNum;
    dropped -= droppedBefore;
    serverTotal = counts.total ?? 0;
    if (!appends) takenOut.clear();
    const { keyOf } = from;
    const wanted = keyOf ? fresh.filter((row) => !takenOut.has(keyOf(row))) : fresh;
    const told = withoutDoubles(appends ? [...listed.rows, ...wanted] : wanted, keyOf);
    const rows = edits.reduce((edited, edit) => edit(edited), told);
    set({
      rows,
      total: (counts.total ?? told.length) + rows.length - told.length,
      more,
      phase: 'idle',
      pulled: false,
      endMarked: !more && (pageNum > 1 || (quiet && listed.endMarked)),
    });
  }

  const start = () => {
    const from = newest();
    const { keepRows = false } = from;
    const keeps = keepRows !== false && keepRows === keptFor;
    keptFor = keepRows;
    const begun = keeps ? ({ phase: 'first', pulled: false, endMarked: false } as const) : nothing;
    set({ ...begun, queries: listed.queries + 1 });
    return ask(from, 1);
  };

  const reload = (pulled = false, pages = pulled ? 1 : pagesInSight()) => {
    if (isUnanswered()) return start();
    set({ phase: 'reloading', pulled, endMarked: listed.endMarked && pages > 1 });
    return ask(newest(), 1, pages);
  };

  const askNext = async (): Promise<void> => {
    if (!source) return;
    set({ phase: 'next' });
    await ask(source, nextAfter(dropped), lastPage + 1);
  };

  /** How many entries an edit has taken off the server's pages. */
  const noteLeavers = (before: readonly Row[], after: readonly Row[]) => {
    const { keyOf, lingers } = source ?? {};
    if (!keyOf) return 0;
    const staying = new Map(after.map((row) => [keyOf(row), row]));
    let leavers = 0;
    for (const row of before) {
      const edited = staying.get(keyOf(row));
      if (edited === undefined) takenOut.add(keyOf(row));
      if (edited === undefined || (lingers?.(edited) && !lingers(row))) leavers++;
    }
    return leavers;
  };

  const change = (edit: Edit<Row>) => {
    const before = listed.rows;
    const rows = edit(before);
    const leavers = noteLeavers(before, rows);
    dropped += leavers;
    if (['first', 'reloading', 'next'].includes(listed.phase)) edits.push(edit);
    set({ rows, total: listed.total + rows.length - before.length });
    // The page on its way may have been cut after they left.
    if (leavers > 0 && listed.phase === 'next') void askNext();
  };

  return {
    /** A new query: page 1, and until it comes nothing but a spinner. */
    start,
    /** What is in sight and above it again; the rows stay until it has come. */
    reload: () => reload(),
    /** For rows that were taken out: an emptied list shows the spinner, as later pages may have more. */
    refill: () => (listed.rows.length > 0 ? reload() : start()),
    /** Every page that is shown again, so that a reader further down keeps the place. */
    reloadShown: () => reload(false, lastPage),
    reading,
    /** Quietly, what is in sight and above it, with the `load` that brought it. */
    reread: () => {
      // A new query has just been asked for, as when `open` returns to a screen.
      if (listed.phase === 'first' && !reading.isOld()) return undefined;
      if (isUnanswered()) return asked && ask(asked, 1, 1, true);
      set({ phase: 'reloading' });
      return source && ask(source, 1, pagesInSight(), true);
    },
    seen: (share: number) => {
      seenShare = share;
    },
    pull: () => {
      if (!listed.pulled && listed.phase !== 'first') void reload(true);
    },
    /** The list's end has come into reach. */
    next: () => {
      if (listed.phase !== 'idle' || source?.onePage) return;
      if (listed.more) void askNext();
      else if (!listed.endMarked && listed.total >= (source?.endLineFrom ?? 0)) {
        set({ endMarked: true });
      }
    },
    retry: () => (listed.phase === 'nextFailed' ? askNext() : reload()),
    /** Replies that are still on their way come too late. */
    stop: () => {
      newestRequest++;
    },
    /**
     * Changes rows here, without asking the server. With `keyOf`, the next page skips nothing for rows
     * that were taken out. `edit` runs again over a reply that was on its way: it must set, not add.
     */
    change,
    drop: (isGone: (row: Row) => boolean) => change((rows) => rows.filter((row) => !isGone(row))),
    /** Another query's rows are others, or a browser would scroll along with one that both have. */
    keyOf: (row: Row, place: number) => `${answered} ${source?.keyOf?.(row) ?? place}`,
    /** What the list holds now; `useListed` follows it. */
    listed: () => listed,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

/** Entries that moved to a later page meanwhile come twice. */
function withoutDoubles<Row>(rows: readonly Row[], keyOf?: (row: Row) => string | number) {
  return keyOf ? [...new Map(rows.map((row) => [keyOf(row), row])).values()] : rows;
}

export type PagedRows<Row> = ReturnType<typeof createPagedList<Row, object>>;

/** What a `PagedList` needs of its rows, for those that don't come in numbered pages. */
export type Listing<Row> = Pick<
  PagedRows<Row>,
  'listed' | 'subscribe' | 'keyOf' | 'next' | 'pull' | 'retry'
> &
  Partial<Pick<PagedRows<Row>, 'seen'>>;
