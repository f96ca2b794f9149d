/*
 * Offers goods to put on the shelf, found by product or by supplier. The search text, the search
 * type and a counter drive one paged list: load reads the first two, and raising the counter,
 * which is the list's query, asks for them anew. Submitting the field and picking a type both
 * raise it, while typing does not. The button of a row goes through toggleShelved, which gets a
 * callback for writing the outcome into the rows.
 */
import { useReducer, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Id } from '@/api/cloud/posts';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { useBackCloses } from '@/widgets/kit/overlays/useBackCloses';
import { Screen } from '@/widgets/kit/page/Screen';
import { noting } from '@/widgets/post/knownStates';
import { ShelfGoodsItem, shelfGoodsRows } from './ShelfGoodsItem';
import { shelfFacts, toggleShelved, withShelved } from './shelving';

/**
 * The page opens with the first entry. The title labels both the selector and the menu entry, and
 * nothing is the text of an empty list.
 */
const searchTypes = [
  { searchType: 0, title: '商品', nothing: '暂无商品' },
  { searchType: 1, title: '供应商', nothing: '暂无供应商' },
] as const;

/**
 * Because of as const the entries stay literal, so searchType is 0 or 1 here and not just any
 * number.
 */
type SearchType = (typeof searchTypes)[number];

export default function AddGoodsPage() {
  const { open } = useNav();
  const [text, setText] = useState('');
  const [{ searchType, title, nothing }, setSearchType] = useState<SearchType>(searchTypes[0]);
  const [choosing, setChoosing] = useState(false);
  // Going back closes the menu while it is open.
  useBackCloses(choosing, () => setChoosing(false));
  // The reducer looks at the count alone, so search() needs no argument and just adds one.
  const [searches, search] = useReducer((count: number) => count + 1, 0);
  const list = usePagedList({
    query: searches,
    // The text is trimmed here as well, because picking a type can start a search while the field
    // holds words that were typed but not submitted.
    load: (page) =>
      noting(
        HttpClient.post('cloudStoreCommon/recommendedProducts', {
          ...page,
          keyWord: text.trim(),
          searchType,
        }),
        (data) => shelfFacts(data.cloudStoreRecommendedProductDtoList),
      ),
    rows: (data) => data.cloudStoreRecommendedProductDtoList,
    keyOf: ({ productId }) => productId,
    keepRows: true,
    endLineFrom: 5,
  });
  // Changes the row with this productId in place, so the list needn't be loaded again to show the
  // new state.
  const onShelved = (productId: Id, shelved: boolean) =>
    list.change((rows) => withShelved(rows, productId, shelved));

  return (
    <Screen background={colors.surface}>
      <View style={styles.bar}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="搜索类型"
          aria-expanded={choosing}
          style={styles.selector}
          onPress={() => setChoosing(true)}
        >
          <Text variant="body">{title}</Text>
          <IconFont name="more" size={scaleSize(9)} color={colors.textFaint} />
        </TouchableOpacity>
        <SearchField
          placeholder="请输入搜索内容"
          text={text}
          onChangeText={setText}
          onSearch={(typed) => {
            // The trimmed text and the raised counter are set in one event, which React renders
            // together, so the load of the new query reads the new text.
            setText(typed.trim());
            search();
          }}
          style={styles.field}
        />
      </View>
      <PagedList
        {...shelfGoodsRows}
        list={list}
        empty={{ img: 'img_no_attention', content: nothing }}
      >
        {(goods) => (
          <ShelfGoodsItem
            item={goods}
            showSupply
            addProduct={() => toggleShelved(goods, onShelved)}
            toShopPage={() =>
              open('GoodsShopPage', { title: goods.supplyName, supplyId: goods.supplyId })
            }
          />
        )}
      </PagedList>
      {choosing && (
        <View accessibilityRole="menu" style={styles.menu}>
          {searchTypes.map((each) => (
            <TouchableOpacity
              key={each.title}
              accessibilityRole="menuitem"
              style={styles.entry}
              onPress={() => {
                setChoosing(false);
                // The type has to change in the same event as the counter. Raising the counter
                // alone would repeat the search with the old type, and setting the type alone
                // would change the label but ask for nothing.
                setSearchType(each);
                search();
              }}
            >
              <Text variant="body" color={each.title === title ? 'price' : 'text'}>
                {each.title}
              </Text>
            </TouchableOpacity>
          ))}
        </View>
      )}
    </Screen>
  );
}

/**
 * The bar's height and the menu's top share this value, so the menu opens right below the bar.
 */
const barHeight = scaleSize(40);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: barHeight, paddingRight: space.edge },
  selector: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: '100%',
    paddingHorizontal: space.edge,
  },
  field: { flex: 1 },
  menu: {
    position: 'absolute',
    top: barHeight,
    left: space.edge,
    borderRadius: 6,
    backgroundColor: colors.surface,
    boxShadow: '0 2px 10px rgba(0,0,0,0.18)',
  },
  entry: { justifyContent: 'center', height: scaleSize(40), paddingHorizontal: 18 },
});
