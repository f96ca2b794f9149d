/*
 * Builds the bar at the top of the home tab: the city, a search entry with hot words turning over
 * in it, and a button that opens `GradeCentre`. The city comes from the caller, while the hot
 * words are loaded here. The carousel reports which word is showing, and a press on the entry
 * takes that word along to the search page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { clip } from '@/core/format/clip';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { Carousel } from '@/widgets/kit/pictures/Carousel';
import type { HomeCity } from '../place/useHomeCity';
import { hotWordsOf } from '../search/keywords';
import { SearchEntry, searchEntryHeight } from '../search/SearchEntry';

export function HomeBar({ city }: { city: HomeCity }) {
  const { open } = useNav();
  // The visible name goes through `clip` with a limit of 3, while the accessibility label speaks
  // it in full. The located city and province are only passed on to `ChoiceCity`.
  const { cityName, locationCity, locationProvince } = city;
  const signIn = (
    <DebouncedTouchable accessibilityLabel="签到" hitSlop={10} Click={() => open('GradeCentre')}>
      <IconFont name="yuyue" size={scaleSize(21)} color={colors.price} />
    </DebouncedTouchable>
  );
  return (
    <ScreenBar right={signIn}>
      <View style={styles.row}>
        <DebouncedTouchable
          accessibilityLabel={`城市：${cityName}`}
          hitSlop={10}
          style={styles.city}
          Click={() => open('ChoiceCity', { source: 'home', locationCity, locationProvince })}
        >
          <Text variant="title" bold>
            {clip(cityName, 3)}
          </Text>
          <IconFont name="down" size={scaleSize(8)} />
        </DebouncedTouchable>
        <View style={styles.fill}>
          <HotWords />
        </View>
      </View>
    </ScreenBar>
  );
}

function HotWords() {
  const { open } = useNav();
  // Before the reply, `hotWordsOf` gets an empty object and the fixed hint stands in the entry.
  // The words double as React keys below, so they have to differ from each other.
  const words = hotWordsOf(useLoaded(() => HttpClient.get('product/hotSearchInfo', {})).data ?? {});
  const [shown, setShown] = useState(0);
  // Reads the word at the moment of the press. With no words loaded the index finds nothing and
  // the text is empty, so the hint itself is never sent as a search.
  const search = () =>
    open('SearchPage', { source: 'home', text: words[shown] ?? '', source2: 'search' });
  return (
    <SearchEntry onPress={search}>
      {words.length === 0 ? (
        <Word>请输入关键字搜索</Word>
      ) : (
        <Carousel
          vertical
          dots={false}
          interval={4000}
          width={scaleSize(170)}
          height={searchEntryHeight}
          onPage={setShown}
          pages={words.map((word) => (
            <Word key={word}>{word}</Word>
          ))}
        />
      )}
    </SearchEntry>
  );
}

/**
 * The line is as high as the entry, which centres the text vertically and makes one word fill
 * exactly one page of the carousel.
 */
const Word = ({ children }: { children: string }) => (
  <Text variant="body" color="faint" numberOfLines={1} style={styles.word}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.edge },
  city: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  fill: { flex: 1 },
  word: { lineHeight: searchEntryHeight },
});
