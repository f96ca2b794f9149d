import type { Nav } from '@/core/navigation/useNav';
import { dropAddressRecords } from '@/core/storage/addressRecords';

type Listed = { id: string; cloudStoreId?: string; productType?: number };

/** A task that is done by staying on a product's page for so many seconds. */
export type BrowseTask = { taskId?: string; taskTime?: number };

/** From an entry of a product list to its page. */
export function openProduct(
  nav: Nav,
  { id, cloudStoreId = '', productType }: Listed,
  source?: string,
  task?: BrowseTask,
) {
  // A station that was chosen for an earlier order doesn't count for this one.
  void dropAddressRecords('selectStationData');
  nav.push('ProductDetails', {
    productId: id,
    cloudStoreId,
    source,
    ...task,
    productType: productType === 1 ? 'movingGoods' : 'sellWell',
  });
}
