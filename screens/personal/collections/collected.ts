/*
 * Keeps the differences between collected products and stations away from the page. It tells the
 * two kinds apart, gives each row a key and a name, and picks the matching request for loading,
 * removing or opening it. The key ties these together: lists, selection and the check after a
 * removal all compare rows by it.
 */
import type { DataOf, Reply } from '@/api';
import type { Paging } from '@/api/paging';
import type { CollectedProduct, CollectedStation } from '@/api/personal/collections';
import type { Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { dropAddressRecords } from '@/core/storage/addressRecords';
import { isGone } from '@/widgets/kit/lists/isListed';

export type Collected = CollectedProduct | CollectedStation;

/**
 * Only products have a productId, so its presence decides the kind and also narrows the type for
 * the callers.
 */
export const isProduct = (row: Collected) => 'productId' in row;

/** One product from two shops is two rows. */
export const keyOf = (row: Collected) =>
  isProduct(row) ? `${row.productId} ${row.shopId ?? ''}` : row.serviceStationId;

export const nameOf = (row: Collected) =>
  isProduct(row) ? row.productTitle : row.serviceStationName;

/**
 * A product without a shop is sent with an empty cloudStoreId, in line with keyOf, where the part
 * after the space is then empty.
 */
const pairOf = ({ shopId, productId }: CollectedProduct) => ({
  cloudStoreId: shopId ?? '',
  productId,
});

export const nowhere = { latitude: 0, longitude: 0 };

/** Tab 0 lists the products, 1 the stations. */
export const pagesOf = (tab: 0 | 1, { latitude, longitude } = nowhere) => ({
  load: (page: Paging) =>
    HttpClient.get('userPersonalCenter/getPersonalCollect', {
      latitude,
      longitude,
      isProduct: tab,
      ...page,
    }),
  // The reply has a separate field for each kind, and only the one belonging to the requested tab
  // is read.
  rows: (data: DataOf<'userPersonalCenter/getPersonalCollect'>): Collected[] | undefined =>
    tab === 0
      ? data.storePersonalCollectProductDtoList
      : data.storePersonalCollectServiceStationDtoList,
});

/** The server toggles: sent twice, this would collect the row again. */
export const remove = (row: Collected) =>
  makeSure<Reply<unknown>>({
    key: `collected ${keyOf(row)}`,
    send: (how) =>
      isProduct(row)
        ? HttpClient.post('product/productAttentionOrCancel', pairOf(row), how)
        : HttpClient.post(
            'station/serviceStationFocusOrNot',
            { serviceStationId: row.serviceStationId },
            how,
          ),
    // Looks for the row in the list of its own kind. The coordinates can stay at nowhere, since
    // only the row's presence matters here.
    isDone: () => isGone(pagesOf(isProduct(row) ? 0 : 1), (each) => keyOf(each) === keyOf(row)),
  });

/** Rows of one tab. */
export const removeAll = (rows: readonly Collected[]) =>
  rows.every(isProduct)
    ? HttpClient.post('product/productCancelAttentionList', {
        productAttentionOrCancelSingleVoList: rows.map(pairOf),
      })
    : HttpClient.post('station/serviceStationNotFocusList', {
        serviceStationList: rows.map(keyOf),
      });

export async function visit(nav: Nav, row: Collected) {
  if (!isProduct(row))
    return nav.open('ServiceStationShop', { serviceStationId: row.serviceStationId });
  // Awaited, so the stored records are gone before the product page opens. The shop is passed on
  // only for productSource 0: with shopId 's1' that gives 's1', while another source or a missing
  // shop gives an empty string.
  await dropAddressRecords('selectStationData');
  nav.push('ProductDetails', {
    productId: row.productId,
    cloudStoreId: (row.productSource === 0 && row.shopId) || '',
    productType: row.productType === 1 ? 'movingGoods' : 'sellWell',
  });
}
