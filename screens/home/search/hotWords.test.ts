/*
 * Checks, against the sandbox server, that the suggested words lead somewhere: each word is put
 * through the same kind of search that a user would start from it. Goods are searched at two
 * positions, posts without one.
 */
import { HttpClient } from '@/core/net/HttpClient';
import { townFetch } from '@/sandbox/server/townFetch';
import { createTown } from '@/sandbox/town';
import { filterFields, noFilter } from '@/widgets/product/sorting/productFilter';
import { hotWordsOf } from './keywords';

const page = { pageNum: 1, pageSize: 10 };

beforeEach(() => {
  // A new town for each test, so nothing that one test changes reaches the next.
  global.fetch = townFetch(createTown());
});

test.each([
  [30.28, 120.15],
  [30.57, 104.06],
])('every hot word finds goods at %d, %d', async (latitude, longitude) => {
  const words = hotWordsOf((await HttpClient.get('product/hotSearchInfo', {})).data!);
  // Without this an empty word list would pass, as the loop would check nothing.
  expect(words.length).toBeGreaterThan(0);
  for (const keywords of words) {
    const query = { keywords, latitude, longitude, sortAttr: 0, desc: 1, ...page } as const;
    const { data } = await HttpClient.get('product/storeProductSearch', {
      ...query,
      ...filterFields(noFilter),
    });
    // The word is compared along with the total so that a failure names it.
    expect([keywords, data?.total]).not.toEqual([keywords, 0]);
  }
});

test('every hot word of the cloud show finds posts', async () => {
  for (const keyWord of hotWordsOf(
    (await HttpClient.get('cloudStoreCommon/hotSearchInfo', {})).data!,
  )) {
    const { data } = await HttpClient.get('cloudStoreCommon/searchInfoGet', {
      keyWord,
      searchType: 0,
      ...page,
    });
    expect([keyWord, data?.cloudStoreNewsInfoDtoList?.length]).not.toEqual([keyWord, 0]);
  }
});
