/*
 * Shows a supplier's shop and its goods, which can be sorted, searched by title and put on the
 * shelf or taken off. One endpoint serves both parts: a page of the reply brings the goods as well
 * as the shop's details, which are stored for the head of the list. The sorting and the text are
 * plain state that load reads, while the counter is the list's query and is raised by a new
 * sorting or by submitting the field. Shelf changes are written back into the loaded rows.
 */
import { useReducer, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { DataOf } from '@/api';
import type { Id } from '@/api/cloud/posts';
import type { SupplierShop } from '@/api/cloud/shelf';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { SquarePicture } from '@/widgets/kit/pictures/SquarePicture';
import { noting } from '@/widgets/post/knownStates';
import { SortBar } from '@/widgets/product/sorting/SortBar';
import {
  firstSorting,
  sortByTitle,
  sortOverall,
  type Sorting,
  type SortScheme,
} from '@/widgets/product/sorting/sorting';
import { ShelfGoodsItem, shelfGoodsRows } from './ShelfGoodsItem';
import { shelfFacts, toggleShelved, withShelved } from './shelving';

/**
 * The chosen order is what load sends as orderType. Price is the one title with a second number, 2
 * for rising beside its 3.
 */
const orders: SortScheme<number> = {
  overall: [{ name: '综合', title: '综合', order: 0 }],
  titles: [
    { title: '新品', order: 4 },
    { title: '销量', order: 1 },
    { title: '价格', order: 3, rising: 2 },
  ],
};

/**
 * The reply names the key id, but the rows are keyed and changed by productId, so it is moved: {
 * id: 7, earnMoney: 3 } becomes { earnMoney: 3, productId: 7 }. A reply without the array gives
 * undefined.
 */
const offersOf = (data: DataOf<'cloudStore/supplierShopCloudstoreDetail'>) =>
  data.purchaseFavoriteProductDto?.map(({ id, ...goods }) => ({ ...goods, productId: id }));

export default function GoodsShopPage({ params }: ScreenProps<'GoodsShopPage'>) {
  const [shop, setShop] = useState<SupplierShop>();
  const [text, setText] = useState('');
  const [sorting, setSorting] = useState(firstSorting(orders));
  const [searches, search] = useReducer((count: number) => count + 1, 0);
  const list = usePagedList({
    query: searches,
    // The facts are read from the renamed goods, in the same form as the rows. The text is trimmed
    // here because the field's submit just raises the counter and leaves the text as typed.
    load: (page) =>
      noting(
        HttpClient.get('cloudStore/supplierShopCloudstoreDetail', {
          supplierId: params.supplyId,
          orderType: sorting.order,
          productTitle: text.trim(),
          ...page,
        }),
        (data) => shelfFacts(offersOf(data)),
      ),
    rows: offersOf,
    keyOf: ({ productId }) => productId,
    keepRows: true,
    // Each page delivered replaces the shop; until the first one it is undefined.
    onPage: (data) => setShop(data.supplierContactDto),
  });
  // Both updates belong to one event and render together, so the new query is loaded with the new
  // order. Calling setSorting alone would move the mark in the bar but leave the query number as
  // it was.
  const sort = (next: Sorting<number>) => {
    setSorting(next);
    search();
  };
  // The productId is the one offersOf put into the row, so it matches the key of the list.
  const onShelved = (productId: Id, shelved: boolean) =>
    list.change((rows) => withShelved(rows, productId, shelved));

  return (
    <Screen background={colors.surface}>
      <PagedList
        {...shelfGoodsRows}
        list={list}
        nextPageAt="rest"
        empty={{ img: 'img_no_result', content: '还没有商品哦...' }}
        header={<ShopHead shop={shop} />}
        pinned={
          <View style={styles.bar}>
            <SortBar
              pills
              scheme={orders}
              sorting={sorting}
              onOverall={() => sort(sortOverall(orders, sorting, 0))}
              onTitle={(title) => sort(sortByTitle(orders, sorting, title))}
            />
            <SearchField
              placeholder="搜索..."
              searchOn="key"
              text={text}
              onChangeText={setText}
              onSearch={() => search()}
              style={styles.field}
            />
          </View>
        }
      >
        {(goods) => (
          <ShelfGoodsItem item={goods} addProduct={() => toggleShelved(goods, onShelved)} />
        )}
      </PagedList>
    </Screen>
  );
}

/**
 * Before the first page there is no shop: the icon's square is drawn without a uri and the texts
 * are left out, so the head is there from the start.
 */
function ShopHead({ shop }: { shop?: SupplierShop }) {
  return (
    <View style={styles.head}>
      <SquarePicture uri={shop?.shopIconUrl} side={scaleSize(60)} ground={colors.line} />
      {shop && (
        <View style={styles.texts}>
          <Text variant="title" bold numberOfLines={1}>
            {shop.shopName}
          </Text>
          <Text variant="small" numberOfLines={1}>
            主营：{shop.mainBusiness}
          </Text>
          <View style={styles.figures}>
            <Text variant="note">订单量：{shop.deliverySpeed}</Text>
            <Text variant="note">评价：{shop.responseSpeed}</Text>
            <Text variant="note">回头率：{shop.supplierReturnRate}</Text>
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * With flex: 1 the texts take the width left beside the icon, which lets a long shop name be cut
 * to its one line instead of running out of the row.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: 12, padding: 12 },
  texts: { flex: 1, justifyContent: 'space-between' },
  figures: { flexDirection: 'row', gap: 12 },
  bar: { paddingBottom: 6, backgroundColor: colors.surface },
  field: { marginTop: 2, marginHorizontal: space.edge },
});
