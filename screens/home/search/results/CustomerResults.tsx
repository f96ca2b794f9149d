/*
 * Holds what the result lists share: the keyword, the submit count, the filter and the chosen tab.
 * The lists use the submit count as their query, so `question.submit` is the way to ask for a new
 * load, whether from the keyboard or from the filter. One tab is mounted at a time, and what must
 * outlast a switch is therefore kept here.
 */
import { useState } from 'react';

import type { ScreenProps } from '@/core/navigation/screen';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { Screen } from '@/widgets/kit/page/Screen';
import { SearchBar } from '@/widgets/kit/page/SearchBar';
import { noFilter } from '@/widgets/product/sorting/productFilter';
import { useCriteria } from '@/widgets/product/sorting/useCriteria';
import { CloudStoreResults } from './CloudStoreResults';
import { ProductResults } from './ProductResults';
import { usePosition } from './question';
import { ResultTabs } from './ResultTabs';
import { StationResults } from './StationResults';

/**
 * The order matters: index 0, 1 and 2 are tested by number below.
 */
const tabs = ['商品', '服务站', '云店'];

/** Each tab's list begins in the overall order when it is shown; the filter outlasts them. */
export function CustomerResults({ params, back }: ScreenProps<'HomeSearchResult'>) {
  const { source, source2, nearServices } = params;
  const [keywords, setKeywords] = useState(params.text ?? '');
  const [submits, setSubmits] = useState(0);
  // Changed by the tab bar alone, which is shown only when the search came from Home. From
  // elsewhere it stays 0, the goods.
  const [tab, setTab] = useState(0);
  const [filter, setFilter] = useState(noFilter);
  const offered = useCriteria(
    source2 === 'search'
      ? 'product/serviceStationProductSearchScreeningCriteriaInit'
      : 'product/storeProductSearchScreeningCriteriaInit',
  );
  const question = {
    keywords,
    submits,
    // Counts from the latest value, so two submits in one batch still add 2.
    submit: () => setSubmits((count) => count + 1),
    findPosition: usePosition(nearServices ?? source === 'service'),
  };

  const bar = (
    <SearchBar cancel={back}>
      <SearchField
        text={keywords}
        maxLength={20}
        placeholder="搜一搜你感兴趣的商品"
        searchOn="key"
        onChangeText={setKeywords}
        onSearch={question.submit}
      />
    </SearchBar>
  );
  return (
    <Screen bar={bar}>
      {source === 'home' && <ResultTabs titles={tabs} chosen={tab} choose={setTab} />}
      {tab === 0 && (
        <ProductResults
          params={params}
          question={question}
          filtering={{
            ...offered,
            source: source === 'service' ? 2 : 1,
            filter,
            // Both updates belong together. The filter is no part of the goods list's query, so
            // without the submit it would change on screen and leave that query as it was.
            onChange: (next) => {
              setFilter(next);
              question.submit();
            },
          }}
        />
      )}
      {tab === 1 && <StationResults question={question} />}
      {tab === 2 && <CloudStoreResults question={question} />}
    </Screen>
  );
}
