/*
 * Takes a keyword and sends it to the right result page. `source` selects the history key, the hot
 * word endpoint and the placeholder from one table. Typed text, a word from the history and a hot
 * word all pass through `toSearchResult`, so they are trimmed, remembered and opened alike. The
 * cloud area has its own result page and also shows hot topics.
 */
import { useState } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { SearchBar } from '@/widgets/kit/page/SearchBar';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { noKeyword } from '@/widgets/search/texts';
import { useSearchHistory } from '@/widgets/search/useSearchHistory';
import { SearchHistory, Words } from '@/widgets/search/Words';
import { HotTopics, useHotTopics } from './HotTopics';
import { hotWordsOf } from './keywords';

/**
 * Two endpoints serve five areas; `as const` keeps the literal paths, which the typed client needs
 * to know the reply.
 */
const [ofPosts, ofGoods] = ['cloudStoreCommon/hotSearchInfo', 'product/hotSearchInfo'] as const;

/**
 * Areas with the same `key` share one history: what is searched from Home shows up in the mall
 * too. Home has no placeholder of its own and falls back to the text that the page was opened
 * with.
 */
const areas = {
  cloud: { key: 'cloudSearchData', hot: ofPosts, placeholder: '输入关键字搜索相关内容' },
  service: { key: 'serviceSearchData', hot: ofPosts, placeholder: '输入关键字搜索相关内容' },
  home: { key: 'goodsSearchData', hot: ofGoods, placeholder: undefined },
  shopMall: { key: 'goodsSearchData', hot: ofGoods, placeholder: '试一试搜你感兴趣的商品' },
  purchase: { key: 'purchaseSearchData', hot: ofGoods, placeholder: '请输入您需要的产品' },
};

/** Where every area's keyword is typed, with that area's history and hot words. */
export default function SearchPage({ params, back }: ScreenProps<'SearchPage'>) {
  const { open } = useNav();
  const { source = 'shopMall', nearServices } = params;
  const { key, hot, placeholder } = areas[source];
  const [text, setText] = useState(params.text ?? '');
  const { history, remember, forget } = useSearchHistory(key);
  // Outside the cloud area this stays undefined, so the spinner there waits for the hot words
  // alone.
  const topics = useHotTopics(source === 'cloud');
  const hotWords = useLoaded(() => HttpClient.get(hot, {}, { signed: false }), {}).data;

  // Gets the text as an argument and not from state, because a pressed word was never typed into
  // the field.
  const toSearchResult = (typed: string) => {
    const keyword = typed.trim();
    // The purchase area leaves the spaces in the field: ' 米 ' stays as typed while '米' is
    // searched. Elsewhere the field shows '米'. Blank input empties the field in every area.
    setText(source === 'purchase' && keyword ? typed : keyword);
    // Stops before the history is touched, so a blank keyword is neither remembered nor opened.
    if (!keyword) return ToastComponent.show(noKeyword);
    remember(keyword);
    Keyboard.dismiss();
    if (source === 'cloud') open('CloudSearchResult', { keyWords: keyword });
    else open('HomeSearchResult', { text: keyword, source, source2: 'search', nearServices });
  };

  const bar = (
    <SearchBar cancel={back}>
      <SearchField
        autoFocus
        // What the page was opened with gives way to what is typed.
        selectTextOnFocus={text === params.text}
        text={text}
        maxLength={20}
        placeholder={placeholder ?? params.text}
        accessibilityLabel="搜索关键字"
        searchOn="key"
        onChangeText={setText}
        onSearch={toSearchResult}
      />
    </SearchBar>
  );
  // Either reply is enough to replace the spinner. The part that is still missing gets an empty
  // object or array until it comes.
  return (
    <Screen bar={bar} scroll background={colors.surface} style={styles.page}>
      {!hotWords && !topics ? (
        <ActivityIndicator size="large" color={colors.textFaint} style={styles.spinner} />
      ) : (
        <>
          <SearchHistory history={history} search={toSearchResult} forget={forget} />
          <Words title="大家都在搜" words={hotWordsOf(hotWords ?? {})} search={toSearchResult} />
          {source === 'cloud' && <HotTopics topics={topics ?? []} />}
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaleSize(24), padding: space.edge },
  spinner: { flex: 1 },
});
