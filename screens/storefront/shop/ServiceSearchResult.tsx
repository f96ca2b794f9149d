/*
 * Searches one station's goods by keyword and lets the user add hits to the cart from the same
 * page. The text being typed and the keywords last searched for are held apart, so typing alone
 * asks nothing; `search` carries the one over to the other, and the new query makes the list load.
 * The mode from the route picks the endpoint, the pictures in the rows, and how the cart treats
 * what is added.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { StationGoods } from '@/api/shopping/storefront';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { SearchBar } from '@/widgets/kit/page/SearchBar';
import { nothingFound } from '@/widgets/search/texts';
import { cartBarRoom } from '../cart/StationCartBar';
import { useStationCart } from '../cart/useStationCart';
import { StationGoodsItem } from './StationGoodsItem';
import { goodsIn, type GoodsPage } from './useShopGoods';

/** The first ten of a station's goods that fit a keyword. */
export default function ServiceSearchResult({ params, back }: ScreenProps<'ServiceSearchResult'>) {
  const { serviceStationId, productType } = params;
  const activities = productType === 'movingGoods';
  const [text, setText] = useState(params.keywords);
  const [keywords, setKeywords] = useState(params.keywords);
  const found = usePagedList<StationGoods, GoodsPage>({
    query: keywords,
    keepRows: true,
    // Both endpoints take the same fields and differ only in which goods they look through. A good
    // reply gets `hasNextPage: false`, so the list ends after its first page whatever the server
    // says; any other reply passes unchanged, so the list can still tell that it failed.
    load: async (page) => {
      const asked = { keywords, serviceStationId, ...page };
      const reply = await (activities
        ? HttpClient.get('stationProduct/serviceStationPreferentialProductSearch', asked)
        : HttpClient.get('stationProduct/serviceStationProductSearch', asked));
      return reply.state === 200
        ? { ...reply, data: { ...reply.data, hasNextPage: false } }
        : reply;
    },
    rows: goodsIn,
  });
  const { addGoods, bar, sheets } = useStationCart({
    stationId: serviceStationId,
    // The mode of the whole page decides here, not the item's own `productType` as in the shop
    // itself.
    isActivity: () => activities,
  });

  // Takes the trimmed text over into the field, then does one of three things. Blank text brings a
  // message and leaves the old rows. Keywords equal to the last ones, such as " milk " after
  // "milk", need an explicit reload, because setting equal state would start nothing. Any other
  // text becomes the new query.
  const search = (typed: string) => {
    const trimmed = typed.trim();
    setText(trimmed);
    if (!trimmed) ToastComponent.show('请输入关键字');
    else if (trimmed === keywords) void found.reload();
    else setKeywords(trimmed);
  };
  return (
    <View style={styles.fill}>
      <Screen
        style={styles.panel}
        bar={
          <SearchBar cancel={back}>
            <SearchField
              placeholder="输入关键字搜索相关内容"
              text={text}
              crossStays
              onChangeText={setText}
              onSearch={search}
            />
          </SearchBar>
        }
      >
        <PagedList
          list={found}
          footer={false}
          canRefresh={false}
          roomBelow={cartBarRoom}
          empty={nothingFound}
        >
          {(item) => <StationGoodsItem item={item} productType={productType} addGoods={addGoods} />}
        </PagedList>
      </Screen>
      {bar}
      {sheets}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  panel: {
    marginTop: space.gap,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: colors.surface,
    overflow: 'hidden',
  },
});
