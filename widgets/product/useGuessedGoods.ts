import type { Reply } from '@/api';
import type { Paging } from '@/api/paging';
import type { Guess, Guessed } from '@/api/shopping/product';
import { HttpClient } from '@/core/net/HttpClient';
import { readLocation } from '@/core/storage/locationRecords';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { entryKey } from './openProduct';

const none = { state: 200, message: '', data: { total: 0, hasNextPage: false } } as const;

async function load(guess: Guess, page: Paging): Promise<Reply<Guessed>> {
  const { latitude, longitude } = (await readLocation('adcode')) ?? {};
  if (latitude === undefined || longitude === undefined) return none;
  const { productSource, ...like } = guess;
  const asked = { latitude, longitude, ...like, ...page, productSource };
  const reply = await HttpClient.get('product/guessLikeProduct', asked);
  // Nobody came for these, so a first page that fails leaves no mark.
  return reply.state !== 200 && page.pageNum === 1 ? none : reply;
}

/** Goods near the user that resemble those of an order or of the cart. */
export const useGuessedGoods = (guess: Guess, enabled = true) =>
  usePagedList({
    enabled,
    shuffled: true,
    query: Object.values(guess),
    endLineFrom: 4,
    load: (page) => load(guess, page),
    rows: (data) => data.guessLikeProductDtoList,
    keyOf: entryKey,
  });
