import { useRef, useState } from 'react';

import type { StocktakingProductDetail } from '@/api/station/stocktaking';
import { HttpClient } from '@/core/net/HttpClient';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';

type Query = { productBarCode: string; productName: string; enabled: boolean };

const operation = 'productStock/serviceStationInventoryOperation';

/** The goods to be counted, and the stocktaking that the server has open for them. */
export function useStocktaking({ productBarCode, productName, enabled }: Query) {
  const inventoryId = useRef('');
  const [underWay, setUnderWay] = useState(false);
  const takeOver = (id = '') => {
    inventoryId.current = id;
    setUnderWay(!!id);
  };

  const list = usePagedList({
    query: productName,
    enabled,
    endLineFrom: 5,
    load: ({ pageSize, pageNum }) =>
      HttpClient.get('productStock/serviceStationInventory', {
        inventoryId: inventoryId.current,
        productBarCode,
        productName,
        pageSize,
        pageNum,
      }),
    rows: (data) => data.inventoryProductDetailDtoList,
    keyOf: ({ id }) => id,
    onPage: ({ inventoryProductId }) => inventoryProductId && takeOver(inventoryProductId),
  });

  /** This and `finish` tell whether the server has taken it. */
  const count = async (detail: StocktakingProductDetail, physicalInventory: number | '') => {
    const reply = await HttpClient.post(operation, {
      inventoryId: inventoryId.current,
      inventoryNum: detail.productStockNumber,
      physicalInventory,
      productStockId: detail.id,
      isInventory: 0,
    });
    if (reply.state !== 200) return false;
    takeOver(reply.data.inventoryProductId ?? inventoryId.current);
    return true;
  };
  const finish = async (inventoryRemark: string) => {
    const reply = await HttpClient.post(operation, {
      inventoryId: inventoryId.current,
      inventoryRemark,
      isInventory: 1,
    });
    if (reply.state === 200) takeOver(reply.data.inventoryProductId);
    return reply.state === 200;
  };
  return { list, underWay, count, finish };
}
