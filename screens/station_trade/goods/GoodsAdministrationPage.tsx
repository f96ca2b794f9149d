/*
 * Lets a station manage its own goods in two tabs, on sale and off the shelf, with sorting and a
 * search by name. Tab, sorting and name together form the list's query, so changing one of them
 * asks for other goods, while choosing the same value again triggers a reload. Replies also bring
 * the counts shown in the tab titles. Moving a product on or off the shelf drops its row at once
 * and then reloads, so that rows and counts agree with the server.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ProductManageRecord } from '@/api/station/stationGoods';
import { noBlanksAlone } from '@/core/input/inputRules';
import { useSubmit } from '@/core/input/useSubmit';
import { accents, colors, space } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { showSystemToast } from '@/core/systemToast';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { Screen } from '@/widgets/kit/page/Screen';
import { ProductManageRow } from './ProductManageRow';
import { shelve } from './shelve';
import { collations, SortChips } from './SortChips';

/** The station's own goods, on sale and off the shelf. */
export default function GoodsAdministrationPage() {
  const { open } = useNav();
  const [tab, setTab] = useState(0);
  const [collation, setCollation] = useState<number>(collations.newest);
  const [productName, setProductName] = useState('');
  // Undefined until the first page arrives, and the tab titles then have empty brackets instead of
  // a misleading 0.
  const [counts, setCounts] = useState<{ onShelf: number; offShelf: number }>();
  const onSale = tab === 0;
  useHeaderActions({ switch: () => open('DataAnalysisPage') });

  const list = usePagedList({
    query: [tab, collation, productName],
    keepRows: String(tab),
    load: (page) =>
      HttpClient.get('order/status/getServiceStationProductManage', {
        collation,
        productStatus: onSale ? 1 : 0,
        productName,
        ...page,
      }),
    rows: (data) => data.serviceStationProductManageList,
    keyOf: ({ productId }) => productId,
    // A count missing from the reply is taken as 0.
    onPage: ({ onShelf = 0, offShelf = 0 }) => setCounts({ onShelf, offShelf }),
  });
  const reload = () => void list.reload();

  // Holds a single product's id, so one menu at most is open in the list.
  const [menuOf, setMenuOf] = useState<string>();
  const [toggleShelf] = useSubmit(async (product: ProductManageRecord) => {
    // The target is the opposite of the current tab: goods on sale are taken off, the others put
    // on.
    const outcome = await shelve(product, !onSale);
    // On failure the menu stays open and the list is left as it is, ready for another try.
    if (outcome === 'failed') return;
    setMenuOf(undefined);
    if (outcome === 'undone') showSystemToast('商品状态已变化，请重试');
    else {
      showSystemToast(onSale ? '下架成功' : '上架成功');
      // The product no longer belongs under this tab, so its row goes without waiting for the
      // reload.
      list.drop(({ productId }) => productId === product.productId);
    }
    // Also reached when the outcome is 'undone': the row is kept then, and the reload fetches its
    // present state.
    reload();
  });

  return (
    <Screen>
      <PagedList
        list={list}
        gap={space.edge}
        edge={space.edge}
        nextPageAt="rest"
        empty={{ img: 'img_no_result', content: '还没有商品哦...' }}
        header={
          <View style={styles.bar}>
            <SortChips
              collation={collation}
              choose={(next) => (next === collation ? reload() : setCollation(next))}
            />
            <SearchField
              placeholder="搜索..."
              text={productName}
              rule={noBlanksAlone}
              searchOn="key"
              style={styles.search}
              onChangeText={(text) => (text === productName ? reload() : setProductName(text))}
              onSearch={reload}
            />
          </View>
        }
        pinned={
          <StatusTabs
            tabs={[
              { title: `出售中(${counts?.onShelf ?? ''})` },
              { title: `已下架(${counts?.offShelf ?? ''})` },
            ]}
            chosen={tab}
            choose={(next) => (next === tab ? void list.start() : setTab(next))}
            accent={accents.station}
            darkTitle
          />
        }
      >
        {(item) => (
          <ProductManageRow
            item={item}
            manage={{
              onSale,
              menuShown: item.productId === menuOf,
              // Closing clears the id, whichever row asks for it.
              showMenu: (shown) => setMenuOf(shown ? item.productId : undefined),
              toggleShelf: () => toggleShelf(item),
            }}
          />
        )}
      </PagedList>
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    paddingHorizontal: space.edge,
    paddingTop: space.gap,
    paddingBottom: 2,
    backgroundColor: colors.surface,
  },
  search: { flex: 1 },
});
