/*
 * Shows a buying station one of two lists: the goods of a parent category, or those found by a
 * product name. The two have their own endpoints and orders but share `useChoices`, which keeps
 * the order and the goods type and builds the bars for them. Each list turns its choices into a
 * string for `query`, so a changed choice is a changed query and no submit count is needed.
 */
import { useState } from 'react';

import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { entryKey, openProduct } from '@/widgets/product/openProduct';
import { ProductCard } from '@/widgets/product/ProductCard';
import { ProductGridCell, ProductGridList } from '@/widgets/product/ProductGridList';
import { noFilter } from '@/widgets/product/sorting/productFilter';
import { SortedList } from '@/widgets/product/sorting/SortedList';
import { firstSorting, type SortScheme } from '@/widgets/product/sorting/sorting';
import { useCriteria } from '@/widgets/product/sorting/useCriteria';
import { ResultTabs } from './ResultTabs';

/**
 * The `order` numbers go to the server unchanged as `orderByType`.
 */
const overall = [{ name: '综合', title: '综合', order: 3 }];
/**
 * Shared by both schemes, and the one title with a second number, `rising`, beside its `order`.
 */
const price = { title: '价格', order: 2, rising: 1 };
/**
 * Number 0 stands under '销量' here and under '成交额' in the search scheme, so the titles can't be
 * swapped between the two.
 */
const categoryOrders: SortScheme<number> = {
  overall,
  titles: [{ title: '销量', order: 0 }, price, { title: '新品', order: 4 }],
};
const searchOrders: SortScheme<number> = {
  overall,
  titles: [{ title: '成交额', order: 0 }, price],
};

/** Suppliers' goods for a station: those of a category, or what a keyword has found. */
export function PurchaseResults({ params, back }: ScreenProps<'HomeSearchResult'>) {
  // `text` is both the title of the bar and, in a search, the product name that is looked for.
  const { text = '', source2, parentCategoryId = '' } = params;
  const searched = source2 === 'search';
  return (
    <Screen
      bar={<ScreenBar title={text} bold back={back} />}
      background={searched ? colors.surface : colors.page}
    >
      {searched ? <Found productName={text} /> : <Category parentCategoryId={parentCategoryId} />}
    </Screen>
  );
}

/** What both lists are ordered and narrowed by, and the bars that choose it. */
function useChoices(scheme: SortScheme<number>) {
  // Only the first render's value counts. A caller must keep to one scheme, as a later one would
  // not reset the order.
  const [sorting, onSort] = useState(firstSorting(scheme));
  // Kept as 0 or 1, the very value that the request takes. The tab index is narrowed to it for the
  // type: index 1 gives 1, index 0 gives 0.
  const [productType, setProductType] = useState<0 | 1>(0);
  const header = (
    <ResultTabs
      titles={['全部商品', '平台活动']}
      chosen={productType}
      choose={(index) => setProductType(index === 1 ? 1 : 0)}
    />
  );
  // `choices` is spread into the request and the query, `bars` into the list, so a field placed in
  // the wrong group would end up in the wrong call.
  return {
    choices: { orderByType: sorting.order, productType },
    bars: { scheme, sorting, onSort, header, pills: true },
  };
}

function Category({ parentCategoryId }: { parentCategoryId: string }) {
  const nav = useNav();
  const { choices, bars } = useChoices(categoryOrders);
  // `choices` is a new object at each render; as a string, equal choices compare equal. The parent
  // category is not in it, since it stays the same while the screen is open with the same
  // parameters.
  const goods = usePagedList({
    query: JSON.stringify(choices),
    keepRows: true,
    load: ({ pageNum, pageSize }) =>
      HttpClient.get('product/serviceStationSecondaryClassification', {
        parentCategoryId,
        ...choices,
        pageSize,
        pageNum,
      }),
    rows: ({ secondaryClassificationDetailDtoList }) => secondaryClassificationDetailDtoList,
    keyOf: entryKey,
  });
  // The grid's own settings are spread last and win over a bar setting of the same name.
  return (
    <SortedList list={goods} {...bars} {...ProductGridList}>
      {(product) => (
        <ProductGridCell product={product} click={() => openProduct(nav, product, 'purchase')} />
      )}
    </SortedList>
  );
}

function Found({ productName }: { productName: string }) {
  const nav = useNav();
  const { choices, bars } = useChoices(searchOrders);
  const offered = useCriteria('product/serviceStationProductSearchScreeningCriteriaInit');
  // Held in this component, so the filter begins empty each time the search list is mounted.
  const [filter, setFilter] = useState(noFilter);
  // The filter is part of the query here, so a change of it needs no separate submit.
  const goods = usePagedList({
    query: JSON.stringify([choices, filter]),
    keepRows: true,
    // This endpoint has names of its own for the filter's fields, which is why they are mapped by
    // hand: `textMin` goes out as `floorPrice` and `textMax` as `ceilingPrice`.
    load: ({ pageNum, pageSize }) =>
      HttpClient.get('product/purchaseConditionSearchInformation', {
        productName,
        ...choices,
        productBrandIdList: filter.productBrandList,
        serviceGuaranteeIdList: filter.serviceGuaranteeList,
        stockNumber: filter.num,
        floorPrice: filter.textMin,
        ceilingPrice: filter.textMax,
        pageSize,
        pageNum,
      }),
    rows: ({ productDetailDtoList }) => productDetailDtoList,
    keyOf: entryKey,
  });
  return (
    <SortedList
      list={goods}
      {...bars}
      filtering={{ ...offered, source: 3, filter, onChange: setFilter }}
      firstRows={6}
    >
      {(product) => (
        <ProductCard
          item={product}
          source="purchase2"
          widths={SCREEN_WIDTH}
          jumpToDetails={() => openProduct(nav, product, 'purchase')}
        />
      )}
    </SortedList>
  );
}
