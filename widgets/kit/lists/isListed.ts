import type { PagedSource } from './paging';

/** Whether any page of the server's list has such a row; undefined when a page didn't come. */
export async function isListed<Row, Data extends { hasNextPage?: boolean }>(
  { load, rows }: Pick<PagedSource<Row, Data>, 'load' | 'rows'>,
  isWanted: (row: Row) => boolean,
) {
  for (let pageNum = 1; ; pageNum++) {
    const reply = await load({ pageNum, pageSize: 50 });
    if (reply.state !== 200) return undefined;
    const arrived = rows(reply.data) ?? [];
    if (arrived.some(isWanted)) return true;
    if (arrived.length === 0 || !reply.data.hasNextPage) return false;
  }
}

/** Whether no page has such a row; undefined likewise. */
export async function isGone<Row, Data extends { hasNextPage?: boolean }>(
  ...asked: Parameters<typeof isListed<Row, Data>>
) {
  const listed = await isListed(...asked);
  return listed === undefined ? undefined : !listed;
}
