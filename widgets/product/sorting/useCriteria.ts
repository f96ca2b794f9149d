import { useEffect, useRef, useState } from 'react';

import type { Criteria } from '@/api/shopping/mall';
import { useNewest } from '@/core/hooks/useNewest';
import { HttpClient } from '@/core/net/HttpClient';

type Path =
  | 'product/storeProductSearchScreeningCriteriaInit'
  | 'product/serviceStationProductSearchScreeningCriteriaInit';

/** The brands and guarantees that the server offers to filter by, and how to ask for missing ones. */
export function useCriteria(path: Path) {
  const [criteria, setCriteria] = useState<Criteria>();
  const asking = useRef(false);
  const askCriteria = useNewest(async () => {
    if (criteria || asking.current) return;
    asking.current = true;
    const reply = await HttpClient.get(path, {});
    asking.current = false;
    if (reply.state === 200) setCriteria(reply.data);
  });
  useEffect(() => {
    void askCriteria();
  }, [askCriteria]);
  return { criteria, askCriteria };
}
