import { useEffect, useRef, useState } from 'react';

import { HttpClient } from '@/core/net/HttpClient';
import type { Level, Region, RegionSelection } from './regions';

/** The regions of a level within what was chosen above it; undefined if the server didn't say. */
async function regionsOf(
  level: Level,
  { provinceId, cityId, areaId }: RegionSelection,
): Promise<Region[] | undefined> {
  switch (level) {
    case 'province': {
      const { data } = await HttpClient.get('area/provinceSimpleInfo', {});
      return data?.map(({ provinceCode: code, provinceName: name }) => ({ code, name }));
    }
    case 'city': {
      const { data } = await HttpClient.get('area/citySimpleInfo', { provinceId });
      return data?.map(({ cityCode: code, cityName: name }) => ({ code, name }));
    }
    case 'area': {
      const { data } = await HttpClient.get('area/areaSimpleInfo', { cityId });
      return data?.map(({ areaCode: code, areaName: name }) => ({ code, name }));
    }
    case 'town': {
      const { data } = await HttpClient.get('area/getTownSimpleInfo', { areaId });
      return data?.map(({ townCode: code, townName: name }) => ({ code, name }));
    }
  }
}

/** Asks for lists of regions. Only the last question counts: replies to earlier ones never arrive. */
export function useRegionList() {
  const [loading, setLoading] = useState(false);
  const last = useRef(0);
  useEffect(
    () => () => {
      last.current = Infinity;
    },
    [],
  );
  const ask = async (level: Level, above: RegionSelection) => {
    const question = ++last.current;
    setLoading(true);
    const regions = await regionsOf(level, above);
    if (question !== last.current) return new Promise<never>(() => {});
    setLoading(false);
    return regions;
  };
  return { ask, loading };
}
