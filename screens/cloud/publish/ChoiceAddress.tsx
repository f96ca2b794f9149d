/*
 * Lets the user search for a place near a given position and returns its address and name to the
 * opener. The list doesn't watch the typed text itself: each change stores the text and raises a
 * counter, and the counter is the query that makes the list load. Choosing a row ends the page.
 */
import { useReducer, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import type { Poi } from '@/api/common/map';
import { hairline } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';

/** The place that a post names. */
export default function ChoiceAddress({ params, back }: ScreenProps<'ChoiceAddress'>) {
  const { latitude, longitude, returnAddr } = params;
  const [text, setText] = useState('');
  // The number means nothing beyond being different from the last one. Typing two letters takes it
  // from 0 to 1 to 2, and each step is a new query for the list.
  const [searches, search] = useReducer((count: number) => count + 1, 0);
  const list = usePagedList({
    query: searches,
    // Sends the text as it stands when the load is built, untrimmed. Anything else that should
    // affect the result must also raise the counter, or the list won't load for it.
    load: () => HttpClient.post('map/poiSearch', { latitude, longitude, keyWord: text }),
    rows: (data) => data.gouldPoiSearchBoList,
    onePage: true,
    keepRows: true,
  });
  // Either field may be missing from a place; the opener then gets '' and can rely on two strings.
  // The page closes first, and an opener that passed no `returnAddr` is simply returned to.
  const choose = ({ address = '', name = '' }: Poi) => {
    back();
    returnAddr?.(address, name);
  };

  return (
    <Screen
      background={colors.surface}
      bar={
        <ScreenBar back={back}>
          <SearchField
            placeholder="请输入地址"
            text={text}
            onChangeText={(typed) => {
              // React batches both updates of one event, so the render with the new count already
              // has the new text, and `load` sends what was just typed.
              setText(typed);
              search();
            }}
            onClear={() => setText('')}
          />
        </ScreenBar>
      }
    >
      <PagedList
        list={list}
        edge={space.edge}
        firstRows={12}
        empty={{ img: 'img_no_address', content: '没有搜索到该地址～' }}
      >
        {(place) => (
          <TouchableOpacity
            accessibilityRole="button"
            activeOpacity={0.7}
            style={styles.row}
            onPress={() => choose(place)}
          >
            <Text variant="label" numberOfLines={1}>
              {place.name}
            </Text>
            <Text variant="note" numberOfLines={1}>
              {place.address}
            </Text>
          </TouchableOpacity>
        )}
      </PagedList>
    </Screen>
  );
}

const styles = StyleSheet.create({
  row: { gap: 4, paddingVertical: 12, borderBottomWidth: hairline, borderColor: colors.line },
});
