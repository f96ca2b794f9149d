/*
 * Loads a shelf page by page and keeps the search text beside it. Typing only changes the text;
 * submitting raises a counter that serves as the list's query.
 */
import { useReducer, useState } from 'react';

import { HttpClient } from '@/core/net/HttpClient';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';

/** Someone's shelf, its status, and the `field` of a `SearchField` that narrows it. */
export function useShelf(userId: string, verb: 'get' | 'post', enabled: boolean) {
  const [text, setText] = useState('');
  const [shelfStatus, setShelfStatus] = useState<number>();
  // Counting submissions rather than using the text as the query lets the same words be searched
  // twice and still load anew.
  const [searches, search] = useReducer((count: number) => count + 1, 0);
  const list = usePagedList({
    query: searches,
    enabled,
    load: (page) => {
      const asked = { ...page, userId, userShelfProductKeywords: text.trim() };
      return verb === 'get'
        ? HttpClient.get('cloudStore/cloudShelf', asked)
        : HttpClient.post('cloudStore/cloudShelf', asked);
    },
    rows: (data) => data.cloudStoreRecommendedProductDtoList,
    keyOf: ({ productId }) => productId,
    keepRows: true,
    // The status comes along with the goods, so it is undefined until a first page has arrived.
    onPage: (data) => setShelfStatus(data.shelfStatus),
  });
  const onSearch = (typed: string) => {
    setText(typed.trim());
    search();
  };
  return { list, shelfStatus, field: { text, onChangeText: setText, onSearch } };
}
