/*
 * Finds the buildings around a point or an address and remembers which one is chosen. A search
 * takes a number, waits out its delay, turns text into a point if needed, then asks for buildings;
 * after each answer it gives up unless its number is still the newest. A finished search chooses
 * the first building and shows it, or shows the searched point.
 */
import { useRef, useState } from 'react';

import type { MapBuilding } from '@/api/renting/houseSeeking';
import { useLater } from '@/core/hooks/timers';
import { useNewest } from '@/core/hooks/useNewest';
import { HttpClient } from '@/core/net/HttpClient';
import type { Position } from '@/core/position';

/**
 * The server sends coordinates as text: "30.2741" becomes 30.2741.
 */
export const positionOf = ({ latitude, longitude }: MapBuilding): Position => ({
  latitude: parseFloat(latitude),
  longitude: parseFloat(longitude),
});

/**
 * `search` is the number of the search that brought these buildings, so it lags behind
 * newestSearch while another one runs.
 */
type Found = { buildings: readonly MapBuilding[]; chosenId?: string; search: number };

/** The buildings of the newest search, of which one is chosen. */
export function useBuildings(show: (target: Position, zoom: number) => void) {
  const [found, setFound] = useState<Found>({ buildings: [], search: 0 });
  const newestSearch = useRef(0);
  const { later } = useLater();

  const run = async (search: number, around: Position | string, nearby?: number) => {
    const point =
      typeof around === 'string'
        ? (await HttpClient.get('map/addressLocation', { exactAddress: around })).data
        : around;
    // An unknown address ends here with the old buildings kept. An overtaken search ends here too,
    // which spares the second request.
    if (!point || search !== newestSearch.current) return;
    const { latitude, longitude } = point;
    const { data } = await HttpClient.post('houseLeaser/getHouseInfoOnMap', {
      nearby,
      latitude,
      longitude,
    });
    // Checked again, since a newer search may have begun during this request.
    if (search !== newestSearch.current) return;
    const buildings = data?.buildingInfoDtoList ?? [];
    const [first] = buildings;
    setFound({ buildings, chosenId: first?.id, search });
    if (first) show(positionOf(first), 16);
    else show({ latitude, longitude }, 13);
  };

  /** Around a point, or around the place that a text names. */
  const searchAround = useNewest((around: Position | string, nearby?: number, delay?: number) => {
    // The number is taken before the delay, so a running search is outdated as soon as the next
    // one is asked for.
    const search = ++newestSearch.current;
    later(delay ?? 0, () => void run(search, around, nearby));
  });

  return { ...found, searchAround, choose: (chosenId: string) => setFound({ ...found, chosenId }) };
}
