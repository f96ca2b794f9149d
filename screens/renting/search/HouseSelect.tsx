/*
 * Lists houses by keyword, place and the other filters, a page at a time. The settled filters and
 * a counter of submitted searches form the list's query, and a change of that query is what asks
 * again; the typed text is read only when a request is made. The filter bar is pinned in the list
 * while its panels lie outside, so the panel's top is measured from the scroller before a panel
 * drops.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { PagedList, type PagedListHandle } from '@/widgets/kit/lists/PagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { FilterBar, filterBarHeight } from '../filters/FilterBar';
import { FilterPanels } from '../filters/FilterPanels';
import { criteriaOf, placeOf } from '../filters/filters';
import { useFilters, usePhonePosition } from '../filters/useFilters';
import { useFilterTabs } from '../filters/useFilterTabs';
import { cityOf, defaultCentre, useCentre } from '../home/centre';
import { HouseCard } from '../house/HouseCard';
import { useHouseList } from '../house/useHouseList';

const empty = { img: 'img_no_result', content: '暂无搜索项，换一个试一试...' } as const;

/** The houses that a keyword and the filters leave. */
export default function HouseSelect({ params }: ScreenProps<'HouseSelect'>) {
  const [centre] = useCentre();
  const { cityId, cityName } = cityOf(centre);
  const phone = usePhonePosition();
  const { filters, settled, rentChoices, change } = useFilters();
  const tabs = useFilterTabs(cityId);
  // Typing changes this but not the query, so letters alone send nothing.
  const [text, setText] = useState(params.keyWords ?? '');
  // Counts submitted searches, so that submitting the same word again still makes a new query.
  const [searches, setSearches] = useState(0);

  // JSON leaves out undefined fields, so `keepRows` stays the same when only the rent changes,
  // although `query` does not. Any other settled filter, or a new search, changes both. Nothing is
  // asked until a centre is known.
  const { list, days } = useHouseList({
    enabled: !!centre,
    // Choosing the same rent again asks again.
    query: [JSON.stringify(settled), searches, rentChoices],
    keepRows: JSON.stringify([{ ...settled, rent: undefined }, searches]),
    pageSize: 8,
    endLineFrom: 5,
    // Fields spread later win over earlier ones, so the page's come last. `aroundSubway` is
    // undefined except under the subway title, and an undefined field does not reach the server.
    load: (page) =>
      HttpClient.post('houseLeaser/getHouseBaseInfo', {
        housePosition: text,
        ...criteriaOf(settled),
        ...placeOf(settled, centre ?? defaultCentre, cityName),
        ...page,
        aroundSubway: params.title === '地铁周边' ? '地铁' : undefined,
      }),
    rows: (data) => data.houseBaseInfoDtoList,
  });

  const scroller = useRef<PagedListHandle>(null);
  const [panelTop, setPanelTop] = useState(0);
  // The bar scrolls with the list until it is pinned, so the panel's top is the bar's height plus
  // the offset that `pin` returns, or the height alone while there is no list.
  const hangPanel = () => setPanelTop(filterBarHeight + (scroller.current?.pin() ?? 0));

  const searchBox = (
    <View style={styles.search}>
      <SearchField
        text={text}
        placeholder="请输入小区名称"
        searchOn="key"
        onChangeText={setText}
        onSearch={(typed) => {
          // Closing the panel uncovers the results. The trimmed text and the new count are set in
          // the same handler, so the request that the count causes reads the trimmed keyword.
          tabs.close();
          setText(typed.trim());
          setSearches(searches + 1);
        }}
      />
    </View>
  );
  const bar = (
    <FilterBar
      filters={filters}
      current={tabs.current}
      onPress={(tab) => {
        // The keyboard is dismissed and the panel's place measured before the tab is pressed, so
        // that the panel drops where the bar ends up.
        Keyboard.dismiss();
        hangPanel();
        tabs.press(tab, filters.addrIndex);
      }}
    />
  );
  // A resize measures again only while a panel is dropped. A distance gets the phone's position,
  // or null without one; a district is passed on as it is.
  return (
    <Screen background={colors.surface}>
      <PagedList
        ref={scroller}
        list={list}
        header={searchBox}
        pinned={bar}
        empty={empty}
        nextPageAt="rest"
        onResize={() => tabs.dropped && hangPanel()}
      >
        {(house) => <HouseCard itemObj={house} saveOrUpdateDay={days} />}
      </PagedList>
      <FilterPanels
        tabs={tabs}
        filters={filters}
        top={panelTop}
        comparesRents
        change={change}
        onPlace={(place) => change(place.nearby ? { ...place, point: phone ?? null } : place)}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  search: { justifyContent: 'center', height: scaleSize(54), paddingHorizontal: space.edge },
});
