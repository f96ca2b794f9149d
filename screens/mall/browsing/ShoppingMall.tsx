/*
 * Puts the mall together from its header, the category row and a sorted list of goods, and holds
 * the chosen sorting and filter for that list. The place and the category come from their own
 * hooks; with the order and the filter they form the query in useGoods. SortedList gets the state
 * together with its setters, so a choice made there comes back here and leads to a new query.
 * Pages are opened through the navigation of this screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Category, Criteria, ListedProduct } from '@/api/shopping/mall';
import { useNewest } from '@/core/hooks/useNewest';
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { GoodsRow } from '@/widgets/product/GoodsRow';
import { entryKey, openProduct } from '@/widgets/product/openProduct';
import {
  filterFields,
  noFilter,
  type ProductFilter,
} from '@/widgets/product/sorting/productFilter';
import { SortedList } from '@/widgets/product/sorting/SortedList';
import { firstSorting, goodsOrders, type GoodsOrder } from '@/widgets/product/sorting/sorting';
import { useCriteria } from '@/widgets/product/sorting/useCriteria';
import { nothingFound } from '@/widgets/search/texts';
import { CategoryRow } from './CategoryRow';
import { MallHeaderBar } from './MallHeaderBar';
import { ShownCategories, Subcategories } from './Subcategories';
import { useCategories } from './useCategories';
import { isPlace, usePlace } from './usePlace';

/** The customer's tab 商城: what can be bought around a place. */
export default function ShoppingMall() {
  const nav = useNav();
  const { place, readPlace } = usePlace();
  const categories = useCategories();
  // The criteria may be undefined, and askCriteria is handed on so that the list can ask for them
  // again.
  const { criteria, askCriteria } = useCriteria('product/storeProductSearchScreeningCriteriaInit');
  const [sorting, setSorting] = useState(firstSorting(goodsOrders));
  const [filter, setFilter] = useState(noFilter);
  const goods = useGoods(place, categories.chosen, sorting.order, filter);

  // Through useNewest the handler works with the values of the latest render. The choice made in
  // its first line isn't among them yet: categories.chosen is still the former one, which is how a
  // second press on the same pill is noticed and answered with a reload.
  const chooseCategory = useNewest((id: string) => {
    categories.choose(id);
    if (id === '') void readPlace();
    if (id === categories.chosen) void goods.reload();
  });
  const choosePlace = () =>
    nav.open('ChoiceLocationAddr', {
      ...(isPlace(place) && place),
      source: 'shoppingmall',
    });
  // Under 热门 a pull also reads the place again; under another category that entry is false, and
  // the other two reloads are waited for.
  const refresh = useNewest(() =>
    Promise.all([categories.reload(), categories.chosen === '' && readPlace(), goods.reload()]),
  );
  // An id from the hot list is sent with hotCategory 1, one from below a first-level category with
  // 0.
  const openCategory = ({ id }: Category) =>
    nav.open('HomeSearchResult', {
      text: '',
      source2: '',
      hotCategory: categories.chosen === '' ? 1 : 0,
      categoryId: id,
    });
  const chooseCity = () => nav.open('ChoiceCity', { source: 'home' });

  // The provider stands around the list because Subcategories, its header, gets no props and reads
  // the categories from the context. An unknown place has its own empty state with a way to choose
  // a city; an empty result for a known place shows nothingFound.
  return (
    <View style={styles.screen}>
      <MallHeaderBar
        addressName={(isPlace(place) && place.addressName) || '地址'}
        toChoiceLocationAddr={choosePlace}
      />
      <CategoryRow
        categories={categories.firstLevel}
        chosen={categories.chosen}
        choose={chooseCategory}
        openAll={() => nav.open('ClassifyPage', { data: categories.data })}
      />
      <ShownCategories value={{ categories: categories.below, open: openCategory }}>
        <SortedList
          list={goods}
          scheme={goodsOrders}
          sorting={sorting}
          onSort={setSorting}
          filtering={{
            criteria: ifAny(criteria),
            askCriteria,
            source: 1,
            filter,
            onChange: setFilter,
          }}
          edge={12}
          firstRows={3}
          header={<Subcategories />}
          empty={
            place === 'unknown'
              ? {
                  img: 'img_no_address',
                  content: '选择城市后，为您展示当地的商品',
                  btnText: '选择城市',
                  onClickBtn: chooseCity,
                }
              : nothingFound
          }
          onRefresh={refresh}
        >
          {(product, index) => (
            <GoodsRow
              product={product}
              first={index === 0}
              onPress={() => openProduct(nav, product)}
            />
          )}
        </SortedList>
      </ShownCategories>
    </View>
  );
}

/** Without a brand or a guarantee to choose, the mall offers no filter. */
const ifAny = (criteria?: Criteria) =>
  criteria?.productBrandSimpleDtoList?.length ||
  criteria?.serviceGuaranteeDetailSimpleDtoList?.length
    ? criteria
    : undefined;

/**
 * Stands in for a reply when no request is made, with hasNextPage false so that no second page is
 * expected.
 */
const noGoods = { storeProductDtoList: [] as ListedProduct[], total: 0, hasNextPage: false };

/** The goods for all that is chosen together. */
function useGoods(
  place: ReturnType<typeof usePlace>['place'],
  categoryId: string,
  order: GoodsOrder,
  filter: ProductFilter,
) {
  // Latitude and longitude alone decide whether the place is a new one; the same spot under
  // another address name gives the same text.
  const at = isPlace(place) ? `${place.latitude},${place.longitude}` : place;
  // One object serves both the query and the request, so a field added to the order or the filter
  // can't reach the server without also renewing the list. Where both had a field of the same
  // name, the filter's would win.
  const choices = { ...order, ...filterFields(filter) };
  return usePagedList({
    query: [at, categoryId, JSON.stringify(choices)],
    // Another category's goods don't stand under this one's name.
    keepRows: categoryId,
    load: async ({ pageNum, pageSize }) => {
      // The place is settled before the request is built: both words return early, and below them
      // TypeScript knows it as an object with coordinates.
      if (place === 'unknown') return { state: 200, message: '', data: noGoods };
      // Answered by the list that follows once there is a place.
      if (place === 'finding') return new Promise<never>(() => undefined);
      return HttpClient.get('product/storeProductSearch', {
        latitude: place.latitude,
        longitude: place.longitude,
        pageSize,
        pageNum,
        categoryId,
        categoryLevel: 1,
        hotCategory: categoryId === '' ? 1 : 0,
        ...choices,
      });
    },
    rows: ({ storeProductDtoList }) => storeProductDtoList,
    keyOf: entryKey,
  });
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.page } });
