/** One page of a list, and what the server tells about the rest. */
export function readPage<Entry>(
  all: readonly Entry[],
  asked: { pageNum: number | string; pageSize: number | string },
) {
  const [pageNum, pageSize] = [Number(asked.pageNum), Number(asked.pageSize)];
  return {
    entries: all.slice((pageNum - 1) * pageSize, pageNum * pageSize),
    total: all.length,
    hasNextPage: pageNum * pageSize < all.length,
  };
}
