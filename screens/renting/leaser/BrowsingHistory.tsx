/*
 * Shows the leaser the houses they have opened, page by page. useHouseList fetches each page and
 * takes the rows out of the reply, PagedList lays them out, and an empty list offers a way to the
 * renting home page.
 */
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { HouseCard } from '../house/HouseCard';
import { useHouseList } from '../house/useHouseList';
import { goBrowsing } from './lists';

/**
 * The button is merged in at render, because goBrowsing needs nav.
 */
const empty = { img: 'img_no_collect', content: '没有留下足迹...' } as const;

export default function BrowsingHistory() {
  const nav = useNav();
  const { list, days } = useHouseList({
    endLineFrom: 5,
    load: (page) => HttpClient.get('houseLeaser/getLeaserHistoryBrowsingHouse', page),
    rows: (data) => data.houseHistoryBrowingVos,
  });
  return (
    <Screen background={colors.surface}>
      <PagedList list={list} empty={{ ...empty, ...goBrowsing(nav) }}>
        {(house) => <HouseCard itemObj={house} saveOrUpdateDay={days} />}
      </PagedList>
    </Screen>
  );
}
