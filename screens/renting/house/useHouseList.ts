import { useState } from 'react';

import type { HousePaging, ListedHouse } from '@/api/renting/houses';
import { usePagedList, type PagedOptions } from '@/widgets/kit/lists/usePagedList';
import { recentDaysOf } from './houseFacts';

/** A paged list of houses, and for how many days they count as new. */
export function useHouseList<Row extends ListedHouse, Data extends HousePaging>(
  options: PagedOptions<Row, Data>,
) {
  const [days, setDays] = useState(7);
  const list = usePagedList<Row, Data>({
    keyOf: ({ houseId }) => houseId,
    needsData: true,
    onPage: (data) => setDays(recentDaysOf(data)),
    ...options,
  });
  return { list, days };
}
