/** How a product list is ordered, and what its sort bar shows of it. */
export type Sorting = {
  title: SortTitle;
  /** Which overall order is checked; none while another title sorts. */
  overall?: Overall;
  /** What the first title reads; it stays when another title sorts. */
  firstTitle: Overall;
  sortAttr: number;
  desc: 0 | 1;
  /** The price arrow that is lit: the next tap on the price turns it. */
  priceRises: boolean;
};

export type SortTitle = '综合' | '销量' | '到货时间' | '价格';

type Overall = 0 | 1 | 2;

export const overallOrders = [
  { name: '综合排序', title: '综合' },
  { name: '收藏量由高到低', title: '收藏量' },
  { name: '评论由高到低', title: '评论' },
] as const;

export const firstSorting: Sorting = {
  title: '综合',
  overall: 0,
  firstTitle: 0,
  sortAttr: 0,
  desc: 1,
  priceRises: false,
};

export const sortOverall = (now: Sorting, index: number): Sorting => {
  const overall = index as Overall;
  return { ...now, title: '综合', overall, firstTitle: overall, sortAttr: overall, desc: 1 };
};

export function sortByTitle(now: Sorting, title: Exclude<SortTitle, '综合'>): Sorting {
  const sorted = { ...now, title, overall: undefined };
  if (title === '销量') return { ...sorted, sortAttr: 3, desc: 1, priceRises: false };
  if (title === '到货时间') return { ...sorted, sortAttr: 4, desc: 0, priceRises: false };
  const priceRises = !now.priceRises;
  return { ...sorted, sortAttr: 5, desc: priceRises ? 0 : 1, priceRises };
}
