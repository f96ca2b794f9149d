import type { ProductManageRecord } from '@/api/station/stationGoods';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { isListed } from '@/widgets/kit/lists/isListed';
import { collations } from './SortChips';

/**
 * Puts a product on sale, or takes it off. The server only turns the state round, and a colleague
 * may do so too, before or at the same moment: hence a look before and a look after.
 */
export async function shelve({ productId, productTitle }: ProductManageRecord, onSale: boolean) {
  const query = {
    collation: collations.newest,
    productStatus: Number(onSale),
    productName: productTitle,
  };
  const isDone = () =>
    isListed(
      {
        load: (page) =>
          HttpClient.get('order/status/getServiceStationProductManage', { ...query, ...page }),
        rows: (data) => data.serviceStationProductManageList,
      },
      (row) => row.productId === productId,
    );

  const doneBefore = await isDone();
  if (doneBefore !== false) return doneBefore ? 'done' : 'failed';
  const { state } = await makeSure({
    key: `goods ${productId}`,
    send: (how) => HttpClient.post('product/serverStationProductShelfOffOrUp', { productId }, how),
    isDone,
  });
  if (state !== 200) return 'failed';
  return (await isDone()) === false ? 'undone' : 'done';
}
