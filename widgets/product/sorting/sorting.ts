/** What a sort bar offers; `Order` is what the list's query sends for a choice. */
export type SortScheme<Order> = {
  /** Behind the first title; several drop down from it. */
  overall: readonly { name: string; title: string; order: Order }[];
  /** With `rising`, each tap turns the direction. */
  titles: readonly { title: string; order: Order; rising?: Order; arrow?: boolean }[];
};

/** How a list is ordered, and what its sort bar shows of it. */
export type Sorting<Order> = {
  order: Order;
  /** The later title that sorts; none while an overall order does. */
  title?: string;
  /** The overall order that the first title reads; it stays when another title sorts. */
  overall: number;
  rises: boolean;
};

export const firstSorting = <Order>({ overall }: SortScheme<Order>): Sorting<Order> => ({
  order: overall[0]!.order,
  overall: 0,
  rises: false,
});

export const sortOverall = <Order>(
  { overall }: SortScheme<Order>,
  now: Sorting<Order>,
  index: number,
): Sorting<Order> => ({
  order: overall[index]!.order,
  overall: index,
  // A choice in the drop-down leaves the direction that the price had.
  rises: overall.length > 1 && now.rises,
});

export function sortByTitle<Order>(
  { titles }: SortScheme<Order>,
  now: Sorting<Order>,
  title: string,
): Sorting<Order> {
  const { order, rising } = titles.find((each) => each.title === title)!;
  const rises = rising !== undefined && !now.rises;
  return { ...now, title, rises, order: rises ? rising : order };
}

export type GoodsOrder = { sortAttr: number; desc: 0 | 1 };

export const goodsOrders: SortScheme<GoodsOrder> = {
  overall: [
    { name: '综合排序', title: '综合', order: { sortAttr: 0, desc: 1 } },
    { name: '收藏量由高到低', title: '收藏量', order: { sortAttr: 1, desc: 1 } },
    { name: '评论由高到低', title: '评论', order: { sortAttr: 2, desc: 1 } },
  ],
  titles: [
    { title: '销量', order: { sortAttr: 3, desc: 1 } },
    { title: '到货时间', order: { sortAttr: 4, desc: 0 }, arrow: true },
    { title: '价格', order: { sortAttr: 5, desc: 1 }, rising: { sortAttr: 5, desc: 0 } },
  ],
};
