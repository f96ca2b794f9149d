import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { useFresh } from '@/core/net/freshness';
import { createPagedList, type Listed, type PagedRows, type PagedSource } from './paging';

type Plain = string | number | boolean | null | undefined;

export type PagedOptions<Row, Data extends object> = PagedSource<Row, Data> & {
  /** What the list is asked for besides the page: when it changes, the list starts anew. */
  query?: Plain | readonly Plain[];
  /** While false nothing is asked for, as before the place is known. */
  enabled?: boolean;
  /** The server gives other rows each time, so they stay until somebody asks for others. */
  shuffled?: boolean;
};

/** The rows of a `PagedList`; the screen itself isn't drawn again when a page comes. */
export function usePagedList<Row, Data extends object>({
  query,
  enabled = true,
  shuffled = false,
  ...source
}: PagedOptions<Row, Data>): PagedRows<Row> {
  const newest = useNewest(() => source);
  const [list] = useState(() => createPagedList(newest));
  const asked = JSON.stringify(query);
  useLayoutEffect(() => {
    if (!enabled) return;
    void list.start();
    return list.stop;
  }, [list, asked, enabled]);
  const stays = () => shuffled && list.listed().phase !== 'failed';
  useFresh(list.reading, () => enabled && !stays() && list.reread());
  return list;
}

const whole = <Row>(listed: Listed<Row>) => listed;

type Followed<Row> = Pick<PagedRows<Row>, 'subscribe' | 'listed'>;

/** For a screen that shows more of its list than the rows: their number, their sum, ... */
export function useListed<Row>(list: Followed<Row>): Listed<Row>;
/** Only what `pick` takes: drawn again when that has changed. */
export function useListed<Row, Picked>(
  list: Followed<Row>,
  pick: (listed: Listed<Row>) => Picked,
): Picked;
export function useListed<Row>(
  { subscribe, listed }: Followed<Row>,
  pick: (listed: Listed<Row>) => unknown = whole,
) {
  const read = () => pick(listed());
  return useSyncExternalStore(subscribe, read, read);
}
