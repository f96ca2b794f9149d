import { useEffect, useState } from 'react';

import type { Criteria } from '@/api/shopping/mall';
import { HttpClient } from '@/core/net/HttpClient';

type Path =
  | 'product/storeProductSearchScreeningCriteriaInit'
  | 'product/serviceStationProductSearchScreeningCriteriaInit';

/** The brands and guarantees that the server offers to filter by, once they have come. */
export function useCriteria(path: Path) {
  const [criteria, setCriteria] = useState<Criteria>();
  useEffect(() => {
    void HttpClient.get(path, {}).then((reply) => reply.state === 200 && setCriteria(reply.data));
  }, [path]);
  return criteria;
}
