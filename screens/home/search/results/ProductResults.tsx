/*
 * Lists goods for a keyword or for a category. The keyword, the position and the submit count come
 * from `question`, the filter from the parent, and the order is kept here through `useSorting`.
 * All of them meet in `load`, which runs for each page and opens no request until a position is
 * known.
 */
import type { DataOf } from '@/api';
import type { ListedProduct } from '@/api/shopping/mall';
import type { RootParamList } from '@/core/navigation';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { GoodsRow } from '@/widgets/product/GoodsRow';
import { entryKey, openProduct } from '@/widgets/product/openProduct';
import { filterFields } from '@/widgets/product/sorting/productFilter';
import { SortedList, type Filtering } from '@/widgets/product/sorting/SortedList';
import { goodsOrders } from '@/widgets/product/sorting/sorting';
import { emptyPage, useSorting, type Question } from './question';

type Props = {
  params: RootParamList['HomeSearchResult'];
  question: Question;
  filtering: Filtering;
};

export function ProductResults({ params, question, filtering }: Props) {
  const nav = useNav();
  // `source` ends up in `openProduct`, and `source2` tells a keyword search from a category.
  const { source = '', source2, categoryId = '', hotCategory } = params;
  const [sorting, sort] = useSorting(goodsOrders, question);
  // Here an order is an object of request fields, not a name, so it can be spread. Should a filter
  // field have the same name, it would win.
  const choices = { ...sorting.order, ...filterFields(filtering.filter) };
  const goods = usePagedList<ListedProduct, DataOf<'product/storeProductSearch'>>({
    query: question.submits,
    keepRows: true,
    // The position is awaited for later pages as well as for the first. Without one the page is
    // empty and no request goes out. An empty keyword is not stopped here, since a category may be
    // opened without any. The category fields are left out of a keyword search, and a missing
    // `hotCategory` is sent as an empty string.
    load: async ({ pageNum, pageSize }) => {
      const position = await question.findPosition();
      if (!position) return emptyPage;
      return HttpClient.get('product/storeProductSearch', {
        keywords: question.keywords,
        ...position,
        ...(source2 !== 'search' && {
          categoryId,
          categoryLevel: 2,
          hotCategory: hotCategory || '',
        }),
        pageSize,
        pageNum,
        ...choices,
      });
    },
    rows: ({ storeProductDtoList }) => storeProductDtoList,
    keyOf: entryKey,
  });
  return (
    <SortedList
      list={goods}
      scheme={goodsOrders}
      sorting={sorting}
      onSort={sort}
      filtering={filtering}
      barScrolls={source === 'home'}
      edge={12}
      firstRows={5}
    >
      {(product, index) => (
        <GoodsRow
          product={product}
          first={index === 0}
          onPress={() => openProduct(nav, product, source)}
        />
      )}
    </SortedList>
  );
}
