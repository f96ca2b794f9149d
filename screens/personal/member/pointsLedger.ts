/*
 * Turns a points record into month sections for one tab of a ledger. `ledgerMonths` gives the
 * months, and each month's `of` prefix picks that month's entries and totals from the record. The
 * totals stay the same on every tab, since the filter touches the rows alone.
 */
import type { Points } from '@/api/personal/personalCenter';
import { ledgerMonths } from '@/widgets/kit/lists/MonthSection';

/** `shows` is the `incomeExpend` of the entries that the tab lists. */
export const pointsTabs = [
  { title: '全部' },
  { title: '获取', shows: 0 },
  { title: '使用', shows: 1 },
];

export function pointsSections(points: Points, picked: string, tab: number, today: number) {
  // Undefined for the first tab and for an index outside the list; no entry is then filtered out.
  const shows = pointsTabs[tab]?.shows;
  return ledgerMonths(picked, today).map(({ of, title }) => {
    // `empty` is judged on this list before the filter.
    const entries = points[`${of}IntegrationDetailDtoList`] ?? [];
    return {
      title,
      income: `获取${points[`${of}getIntegration`] ?? 0}`,
      use: `使用 ${points[`${of}UseIntegration`] ?? 0}`,
      empty: entries.length === 0,
      rows: entries
        .filter(({ incomeExpend }) => shows === undefined || incomeExpend === shows)
        .map(({ integrationResource, createTime, integrationNum, incomeExpend }) => ({
          leftText: integrationResource,
          time: createTime,
          rightText: `${incomeExpend === 0 ? '+' : ''}${integrationNum}`,
        })),
    };
  });
}
