/*
 * Pages through products that resemble the shown one, from one of two endpoints chosen by
 * `goods.purchase`. `load` brings both answers into the `Similar` shape, so the list reads its
 * rows the same way for either.
 */
import type { Reply } from '@/api';
import type { Paging } from '@/api/paging';
import { HttpClient } from '@/core/net/HttpClient';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { entryKey } from '@/widgets/product/openProduct';
import type { SimilarGoods } from '@/widgets/product/Similar';
import type { Goods } from './goods';

type Similar = { goods?: readonly SimilarGoods[]; total?: number; hasNextPage?: boolean };

/** What resembles a product; the list begins anew whenever the product was loaded. */
export const useSimilarGoods = (goods: Goods) =>
  usePagedList<SimilarGoods, Similar>({
    query: goods.loadedAt,
    keepRows: true,
    shuffled: true,
    endLineFrom: 4,
    load: (page) => load(goods, page),
    rows: (data) => data.goods,
    keyOf: entryKey,
  });

async function load(goods: Goods, page: Paging): Promise<Reply<Similar>> {
  const { productId, latitude, longitude } = goods.asked;
  if (!goods.purchase) {
    const reply = await HttpClient.get('product/guessLikeProduct', {
      latitude,
      longitude,
      guessLikeType: 0,
      productId,
      ...page,
    });
    // A refused reply is handed on untouched, for the list to deal with.
    if (reply.state !== 200) return reply;
    // The rest of the data is kept beside the renamed rows, so paging fields in it reach the list.
    return { ...reply, data: { ...reply.data, goods: reply.data.guessLikeProductDtoList } };
  }
  // The first page came with the product.
  const reply =
    page.pageNum === 1
      ? ({ state: 200, message: '', data: goods } as const)
      : await HttpClient.get('order/detail/serviceStationPurchaseDetails', {
          ...goods.asked,
          ...page,
        });
  if (reply.state !== 200) return reply;
  // For page 1 these fields are read from the product itself, which stands in as the reply's data;
  // from page 2 on the server sends them under the same names.
  const { shopSimilarProductDtoList, total, hasNextPage } = reply.data;
  return { ...reply, data: { goods: shopSimilarProductDtoList, total, hasNextPage } };
}
