/*
 * Shows the goods sold around a place, under a row of first-level categories, with a pinned sort
 * bar, a drop-down of orders and a filter drawer. The place, the chosen category, the sorting and
 * the filter are the four inputs of useGoods, and a change in one of them gives the paged list a
 * new query. The handlers set this state, and those for sorting and filtering also pin the list
 * through its handle. Both overlays hang on a single state, so at most one of them is up at a
 * time.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Category, StoreProduct } from '@/api/mall';
import { headerHeight } from '@/core/navigation/headerHeight';
import { HttpClient } from '@/core/net/HttpClient';
import { open } from '@/core/navigation';
import { colors } from '@/core/look/theme';
import { useNewest } from '@/core/hooks/useNewest';
import { DropDownMaskView } from '@/widgets/kit/overlays/DropDownMaskView';
import { PagedList, type PagedListHandle } from '@/widgets/kit/lists/PagedList';
import { SideDrawerView } from '@/widgets/kit/overlays/SideDrawerView';
import { SortOptionList, sortOptionsHeight } from '@/widgets/kit/menus/SortOptionList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { MallHeaderBar } from '@/widgets/product/MallHeaderBar';
import { isFiltered, noFilter, type ProductFilter } from '@/widgets/product/productFilter';
import { ProductFilterPanel } from '@/widgets/product/ProductFilterPanel';
import { SortBar, sortBarHeight } from '@/widgets/product/SortBar';
import {
  firstSorting,
  overallOrders,
  sortByTitle,
  sortOverall,
  type Sorting,
} from '@/widgets/product/sorting';
import { CategoryRow, categoryRowHeight } from './CategoryRow';
import { GoodsRow } from './GoodsRow';
import { ShownCategories, Subcategories } from './Subcategories';
import { useCategories } from './useCategories';
import { isPlace, usePlace } from './usePlace';

/** The customer's tab 商城: what can be bought around a place. */
export default function ShoppingMall() {
  const { place, readPlace } = usePlace();
  const categories = useCategories();
  const criteria = useCriteria();
  const [sorting, setSorting] = useState(firstSorting);
  const [filter, setFilter] = useState(noFilter);
  const [menuTop, setMenuTop] = useState(0);
  const [opened, setOpened] = useState<'orders' | 'filter'>();
  const goods = useGoods(place, categories.chosen, sorting, filter);
  const scroller = useRef<PagedListHandle>(null);

  const chooseCategory = useNewest((id: string) => {
    categories.choose(id);
    if (id === '') void readPlace();
    // categories.chosen still has the value of the last render, so this holds when the pill
    // already chosen is pressed again. The query stays as it was then, and the list has to be
    // reloaded by hand; another id changes the query by itself.
    if (id === categories.chosen) void goods.reload();
  });
  // Presses on the sort bar's titles and choices in the drop-down both end here, so the menu is
  // closed whichever was used.
  const sort = (next: Sorting) => {
    setOpened(undefined);
    setSorting(next);
    scroller.current?.pin(true);
  };
  // The drop-down covers the screen from a given height, so its top is the sum of the three bars
  // and of what pin reports below them. Heights of 80, 36 and 40 with 100 below would give 256.
  // Without a mounted list the last part counts as 0.
  const hangMenu = () => {
    const below = scroller.current?.pin() ?? 0;
    setMenuTop(headerHeight + categoryRowHeight + sortBarHeight + below);
  };
  // The menu is measured before it is opened; React applies both updates together, so it doesn't
  // appear at an old height first.
  const toggleOrders = () => {
    hangMenu();
    setOpened(opened === 'orders' ? undefined : 'orders');
  };
  // The drawer needs at least one brand or guarantee: no brands and one guarantee open it, none of
  // either don't. In that case undefined also closes a drop-down that is still open.
  const openFilter = () => {
    scroller.current?.pin();
    const { brandList, serviceList } = criteria;
    setOpened(brandList.length + serviceList.length > 0 ? 'filter' : undefined);
  };
  // While the place is still a word such as 'finding', isPlace gives false, and spreading false
  // adds no fields. The readPlace handed along lets the other screen have the place read again.
  const choosePlace = () =>
    open('ChoiceLocationAddr', {
      ...(isPlace(place) && place),
      source: 'shoppingmall',
      refresh: readPlace,
    });
  // For a category other than 热门 the middle entry is plain false, which Promise.all takes as
  // already done. The promise is fulfilled once the slowest of the reloads is.
  const refresh = useNewest(() =>
    Promise.all([categories.reload(), categories.chosen === '' && readPlace(), goods.reload()]),
  );
  // hotCategory tells the search where the id was picked: 1 under 热门, whose own id is "", and 0
  // under another category.
  const openCategory = ({ id }: Category) =>
    open('HomeSearchResult', {
      text: '',
      source2: '',
      hotCategory: categories.chosen === '' ? 1 : 0,
      categoryId: id,
    });
  const chooseCity = () => open('ChoiceCity', { source: 'home', refresh: readPlace });

  // The place in overallOrders is what sorting.overall holds and what sortOverall is given, so
  // reordering that list changes what a stored number means. A resize of the list measures the
  // menu again while it is open, or it would hang at the former height.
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
        openAll={() => open('ClassifyPage', { data: categories.data })}
      />
      <ShownCategories value={{ categories: categories.below, open: openCategory }}>
        <PagedList
          ref={scroller}
          list={goods}
          edge={12}
          nextPageAt="rest"
          firstRows={3}
          header={<Subcategories />}
          pinned={
            <SortBar
              sorting={sorting}
              open={opened === 'orders'}
              filtered={isFiltered(filter)}
              onOverall={toggleOrders}
              onTitle={(title) => sort(sortByTitle(sorting, title))}
              onFilter={openFilter}
            />
          }
          empty={
            place === 'unknown'
              ? {
                  img: 'img_no_address',
                  content: '选择城市后，为您展示当地的商品',
                  btnText: '选择城市',
                  onClickBtn: chooseCity,
                }
              : { img: 'img_no_result', content: '暂无搜索项，换一个试一试...' }
          }
          onRefresh={refresh}
          onResize={() => opened === 'orders' && hangMenu()}
        >
          {(product, index) => <GoodsRow product={product} first={index === 0} />}
        </PagedList>
      </ShownCategories>
      <DropDownMaskView
        shown={opened === 'orders'}
        closeMask={() => setOpened(undefined)}
        popupHeight={sortOptionsHeight(overallOrders.length)}
        topHeight={menuTop}
        isRaidus
      >
        <SortOptionList
          synthesizeCondition={overallOrders.map((order, index) => ({
            ...order,
            checked: index === sorting.overall,
          }))}
          onChangeSynthesize={(_, index) => sort(sortOverall(sorting, index))}
        />
      </DropDownMaskView>
      <SideDrawerView shown={opened === 'filter'} hide={() => setOpened(undefined)} isRaidus>
        <ProductFilterPanel
          {...criteria}
          source={1}
          filter={filter}
          onChange={(next) => {
            // The filter applies with each change the panel reports, and the drawer stays open
            // until it is closed separately.
            setFilter(next);
            scroller.current?.pin(true);
          }}
          onSlose={() => setOpened(undefined)}
        />
      </SideDrawerView>
    </View>
  );
}

/** The brands and guarantees that the server offers to filter by. */
function useCriteria() {
  // Starts with empty lists rather than undefined, so openFilter can add up their lengths before
  // the reply has come.
  const [criteria, setCriteria] = useState<
    Pick<React.ComponentProps<typeof ProductFilterPanel>, 'brandList' | 'serviceList'>
  >({ brandList: [], serviceList: [] });
  // Asked once, when the screen is mounted. A reply with another state than 200 leaves both lists
  // empty, and a list missing from a good reply becomes an empty one.
  useEffect(() => {
    void HttpClient.get('product/storeProductSearchScreeningCriteriaInit', {}).then((reply) => {
      if (reply.state !== 200) return;
      const { productBrandSimpleDtoList, serviceGuaranteeDetailSimpleDtoList } = reply.data;
      setCriteria({
        brandList: productBrandSimpleDtoList ?? [],
        serviceList: serviceGuaranteeDetailSimpleDtoList ?? [],
      });
    });
  }, []);
  return criteria;
}

/**
 * Has the fields of a server reply, so rows and paging treat it like a search that found nothing.
 */
const noGoods = { storeProductDtoList: [] as StoreProduct[], total: 0, hasNextPage: false };

/** The goods for all that is chosen together. */
function useGoods(
  place: ReturnType<typeof usePlace>['place'],
  categoryId: string,
  { sortAttr, desc }: Sorting,
  filter: ProductFilter,
) {
  const { productBrandList, serviceGuaranteeList, freeShipping, textMin, textMax } = filter;
  // As text, two place objects with the same coordinates make the same query: latitude 30.28 and
  // longitude 120.15 become "30.28,120.15". The words 'finding' and 'unknown' stay as they are, so
  // a place that turns up changes the query.
  const at = isPlace(place) ? `${place.latitude},${place.longitude}` : place;
  // The query is kept to plain values. The two lists are joined, ["1", "3"] to "1,3", because a
  // new array with the same ids would otherwise count as different when compared by identity.
  return usePagedList({
    query: [
      ...[at, categoryId, sortAttr, desc, freeShipping, textMin, textMax],
      ...[productBrandList.join(), serviceGuaranteeList.join()],
    ],
    // Another category's goods don't stand under this one's name.
    keepRows: categoryId,
    load: async ({ pageNum, pageSize }) => {
      // Without a place there is nothing to ask the server for. A successful empty reply brings
      // the list to its empty state, where the button for choosing a city stands.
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
        sortAttr,
        desc,
        productBrandList,
        serviceGuaranteeList,
        freeShipping,
        lowestPrice: textMin,
        highestPrice: textMax,
      });
    },
    rows: ({ storeProductDtoList }) => storeProductDtoList,
    keyOf: ({ id }) => id,
  });
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.page } });
