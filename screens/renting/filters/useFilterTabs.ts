import { useRef, useState } from 'react';

import type { Area } from '@/api/common/area';
import type { LadderCode, Ladders, Rung } from '@/api/renting/houseSeeking';
import { HttpClient } from '@/core/net/HttpClient';
import type { Place } from './filters';

export const filterTabs = ['place', 'rentType', 'houseRent', 'more'] as const;
export type FilterTab = (typeof filterTabs)[number];

type DropDown = { tab: 'place' } | { tab: 'rentType' | 'houseRent'; rungs: readonly Rung[] };

const laddersOf = async (...ladderCode: LadderCode[]) =>
  (await HttpClient.post('houseCommon/getHouseLadder', { ladderCode })).data;

/** Which tab is open, and the server's choices for its panel. */
export function useFilterTabs(cityId: string) {
  /** The last one pressed. */
  const [current, setCurrent] = useState<FilterTab>();
  const [isOpen, setOpen] = useState(false);
  const [shown, setShown] = useState<'dropDown' | 'drawer'>();
  /** Stays while it slides away. */
  const [dropDown, setDropDown] = useState<DropDown>();
  const [distances, setDistances] = useState<readonly Rung[]>();
  const [districts, setDistricts] = useState<{ cityId: string; areas: readonly Area[] }>();
  const [moreData, setMoreData] = useState<Ladders>();
  const newestPress = useRef(0);

  const close = () => {
    newestPress.current++;
    setOpen(false);
    setShown(undefined);
  };

  /** Whether that list of the place panel is there; each is asked for once. */
  const loadPlaces = async (addrIndex: Place['addrIndex']) => {
    if (addrIndex === 0) {
      if (distances) return true;
      const data = await laddersOf('nearBy');
      if (data) setDistances(data.houseLadder ?? []);
      return !!data;
    }
    if (districts?.cityId === cityId) return true;
    const { data: areas } = await HttpClient.get('area/areaSimpleInfo', { cityId });
    if (areas) setDistricts({ cityId, areas });
    return !!areas;
  };

  const loadDropDown = async (
    tab: DropDown['tab'],
    addrIndex: Place['addrIndex'],
  ): Promise<DropDown | undefined> => {
    if (tab === 'place') return (await loadPlaces(addrIndex)) ? { tab } : undefined;
    const rungs = (await laddersOf(tab))?.houseLadder;
    return rungs?.length ? { tab, rungs } : undefined;
  };

  const press = async (tab: FilterTab, addrIndex: Place['addrIndex']) => {
    if (isOpen && tab === current) {
      close();
      if (tab === 'more' && moreData) setShown('drawer');
      return;
    }
    const pressed = ++newestPress.current;
    setCurrent(tab);
    setOpen(true);
    if (tab === 'more') {
      const data = await laddersOf(
        'houseArea',
        'roomParlaur',
        'floorType',
        'houseDeco',
        'renttime',
      );
      if (pressed !== newestPress.current) return;
      if (data) setMoreData(data);
      return setShown(data && 'drawer');
    }
    const loaded = await loadDropDown(tab, addrIndex);
    if (pressed !== newestPress.current) return;
    if (loaded) setDropDown(loaded);
    setShown(loaded && 'dropDown');
  };

  return {
    current,
    dropDown,
    dropped: shown === 'dropDown',
    drawerShown: shown === 'drawer',
    distances,
    areas: districts?.areas,
    moreData,
    press: (tab: FilterTab, addrIndex: Place['addrIndex']) => void press(tab, addrIndex),
    loadPlaces,
    close,
    /** Its tab stays open: the next press shows it again without asking. */
    hideDrawer: () => setShown(undefined),
  };
}

export type FilterTabs = ReturnType<typeof useFilterTabs>;
