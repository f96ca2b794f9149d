import type { CollectedProduct, CollectedStation } from '@/api/personal/collections';
import type { Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { dropAddressRecords } from '@/core/storage/addressRecords';

export type Collected = CollectedProduct | CollectedStation;

export const isProduct = (row: Collected) => 'productId' in row;

/** One product from two shops is two rows. */
export const keyOf = (row: Collected) =>
  isProduct(row) ? `${row.productId} ${row.shopId ?? ''}` : row.serviceStationId;

export const nameOf = (row: Collected) =>
  isProduct(row) ? row.productTitle : row.serviceStationName;

const pairOf = ({ shopId, productId }: CollectedProduct) => ({
  cloudStoreId: shopId ?? '',
  productId,
});

/** The server toggles: sent twice, this collects the row again. */
export const remove = (row: Collected) =>
  isProduct(row)
    ? HttpClient.post('product/productAttentionOrCancel', pairOf(row))
    : HttpClient.post('station/serviceStationFocusOrNot', {
        serviceStationId: row.serviceStationId,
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
  await dropAddressRecords('selectStationData');
  nav.push('ProductDetails', {
    productId: row.productId,
    cloudStoreId: (row.productSource === 0 && row.shopId) || '',
    productType: row.productType === 1 ? 'movingGoods' : 'sellWell',
  });
}
