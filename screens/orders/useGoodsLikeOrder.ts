import { HttpClient } from '@/core/net/HttpClient';
import { readLocation } from '@/core/storage/locationRecords';
import type { Page } from '@/widgets/kit/lists/paging';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';

async function load(orderNum: string, page: Page) {
  const { latitude, longitude } = (await readLocation('adcode')) ?? {};
  if (latitude === undefined || longitude === undefined) return none;
  const asked = { latitude, longitude, guessLikeType: 1, orderNum, ...page };
  const reply = await HttpClient.get('product/guessLikeProduct', asked);
  // Nobody came for these, so a first page that fails leaves no mark.
  return reply.state !== 200 && page.pageNum === 1 ? none : reply;
}

const data = { guessLikeProductDtoList: [], total: 0, hasNextPage: false };
const none = { state: 200, message: '', data } as const;

/** Goods near the user that resemble those of an order. */
export const useGoodsLikeOrder = (orderNum: string, enabled = true) =>
  usePagedList({
    enabled,
    query: orderNum,
    endLineFrom: 4,
    load: (page) => load(orderNum, page),
    rows: (data) => data.guessLikeProductDtoList,
    keyOf: ({ id }) => id,
  });
