import type { ProductName } from '@/api/shopping/mall';
import type { Nav } from '@/core/navigation/useNav';
import { dropAddressRecords } from '@/core/storage/addressRecords';

type Listed = ProductName & { cloudStoreId?: string; productType?: number };

type Named = 'id' | 'productId' | 'cloudStoreId';

export const productIdOf = ({ id, productId = '' }: ProductName) => id || productId;

/** One product that two cloud stores sell is two entries. */
export const entryKey = ({ id, productId, cloudStoreId }: Partial<Record<Named, string>>) =>
  [id, productId, cloudStoreId].join();

/** A task that is done by staying on a product's page for so many seconds. */
export type BrowseTask = { taskId?: string; taskTime?: number };

/** From an entry of a product list to its page. */
export function openProduct(nav: Nav, product: Listed, source?: string, task?: BrowseTask) {
  const { cloudStoreId = '', productType } = product;
  // A station that was chosen for an earlier order doesn't count for this one.
  void dropAddressRecords('selectStationData');
  nav.push('ProductDetails', {
    productId: productIdOf(product),
    cloudStoreId,
    source,
    ...task,
    productType: productType === 1 ? 'movingGoods' : 'sellWell',
  });
}
