import type { Reply } from '@/api';
import { now } from '@/core/clock';
import type { RootParamList } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { isServed, locate } from '@/core/position';
import { readLocation } from '@/core/storage/locationRecords';
import type { Goods } from './goods';

/** Where products are looked for, if that can be known. */
export async function findPlace() {
  const { latitude, longitude } = (await readLocation('adcode')) ?? {};
  if (latitude !== undefined && longitude !== undefined) return { latitude, longitude };
  const found = await locate();
  return found && isServed(found) ? found : undefined;
}

export async function loadGoods(
  { productId, cloudStoreId = '', source, productType }: RootParamList['ProductDetails'],
  place: { latitude: number; longitude: number },
): Promise<Reply<Goods>> {
  const asked = { ...place, productId, cloudStoreId };
  if (source === 'purchase') {
    const reply = await HttpClient.get('order/detail/serviceStationPurchaseDetails', {
      ...asked,
      pageSize: 10,
      pageNum: 1,
    });
    if (reply.state !== 200) return reply;
    return { ...reply, data: { ...reply.data, purchase: true, asked, loadedAt: now() } };
  }
  const preferential = productType === 'movingGoods';
  const reply = await HttpClient.get(
    preferential ? 'product/storePreferentialProductDetail' : 'product/storeProductDetail',
    asked,
  );
  if (reply.state !== 200) return reply;
  const data = { ...reply.data, purchase: false, preferential, asked, loadedAt: now() } as const;
  // The pages of preferential products show no posts.
  return { ...reply, data: preferential ? { ...data, cloudStoreNewSnapshotDto: undefined } : data };
}
