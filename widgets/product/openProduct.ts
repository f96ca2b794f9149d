import { push } from '@/core/navigation';
import { dropAddressRecords } from '@/core/storage/addressRecords';

type Listed = { id: string; cloudStoreId?: string; productType?: number };

/** From an entry of a product list to its page. */
export function openProduct({ id, cloudStoreId = '', productType }: Listed, source?: string) {
  // A station that was chosen for an earlier order doesn't count for this one.
  void dropAddressRecords('selectStationData');
  push('ProductDetails', {
    productId: id,
    cloudStoreId,
    source,
    productType: productType === 1 ? 'movingGoods' : 'sellWell',
  });
}
