/*
 * Serves a shop's goods page by page and picks the source by category: the activity search, the
 * product search, or the shop object already in hand. Whatever the source, goodsIn takes the rows
 * out of the answer. When the goods inside the shop change, an enabled bestsellers list is loaded
 * again.
 */
import { useEffect } from 'react';

import type {
  ActivityGoodsPage,
  Shop,
  StationGoods,
  StationGoodsPage,
} from '@/api/shopping/storefront';
import { useNewest } from '@/core/hooks/useNewest';
import { HttpClient } from '@/core/net/HttpClient';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';

export const bestsellers = { id: '', categoryName: '畅销榜' };
export const activityGoods = { id: '-1', categoryName: '活动商品' };

export type GoodsPage = StationGoodsPage & ActivityGoodsPage;

/**
 * An empty first list still wins, since ?? passes on only null or undefined.
 */
export const goodsIn = (page: GoodsPage) =>
  page.serviceStationShopProductSimpleDtoList ?? page.serviceStationPreferentialProductListDto;

/** The goods of one category. The bestsellers' first page came with the shop. */
export function useShopGoods(shop: Shop, categoryId: string, enabled: boolean) {
  const serviceStationId = shop.serviceStationSimpleDto.id;
  const list = usePagedList<StationGoods, GoodsPage>({
    query: categoryId,
    enabled,
    keepRows: categoryId,
    load: async (page) => {
      if (categoryId === bestsellers.id && page.pageNum === 1) {
        return { state: 200, message: '', data: shop };
      }
      return categoryId === activityGoods.id
        ? HttpClient.get('stationProduct/serviceStationPreferentialProductSearch', {
            serviceStationId,
            ...page,
          })
        : HttpClient.get('stationProduct/serviceStationProductSearch', {
            categoryId,
            serviceStationId,
            ...page,
          });
    },
    rows: goodsIn,
    // The space keeps pairs apart: 1 with 23 and 12 with 3 would otherwise both give 123.
    keyOf: ({ productId, id }) => `${productId} ${id}`,
  });
  const showAnew = useNewest(() => {
    if (enabled && categoryId === bestsellers.id) void list.reloadShown();
  });
  // Compared as text, so a new shop object with equal goods doesn't start a reload.
  const cameWithShop = JSON.stringify(goodsIn(shop));
  useEffect(showAnew, [cameWithShop, showAnew]);
  return list;
}
