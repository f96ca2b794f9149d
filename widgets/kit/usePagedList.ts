import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

import { useNewest } from '../../core/useNewest';
import { createPagedList, type PagedRows, type PagedSource } from './paging';

type Plain = string | number | boolean | null | undefined;

type Options<Row, Data extends object> = PagedSource<Row, Data> & {
  /** What the list is asked for besides the page: when it changes, the list starts anew. */
  query?: Plain | readonly Plain[];
};

/** The rows of a `PagedList`; the screen itself isn't drawn again when a page comes. */
export function usePagedList<Row, Data extends object>({
  query,
  ...source
}: Options<Row, Data>): PagedRows<Row> {
  const newest = useNewest(() => source);
  const [list] = useState(() => createPagedList(newest));
  const asked = JSON.stringify(query);
  useLayoutEffect(() => {
    void list.start();
    return list.stop;
  }, [list, asked]);
  return list;
}

/** For a screen that shows more of its list than the rows: their number, their sum, ... */
export const useListed = <Row>(list: PagedRows<Row>) =>
  useSyncExternalStore(list.subscribe, list.listed, list.listed);
