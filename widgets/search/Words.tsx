/*
 * Draws words as tappable chips under a title, and builds the search history on top of that. The
 * history passes its newest words down as the chips and its delete button as the child beside the
 * title. Nothing is stored here: taps go out through `search` and `forget`, and the caller hands
 * in the changed list.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';

type WordsProps = {
  title: string;
  /**
   * Each word is also its chip's key, so a list must not hold the same word twice.
   */
  words: readonly string[];
  search: (word: string) => void;
  /** Beside the title. */
  children?: ReactNode;
};

/** Words to search for, as chips under a title. */
export function Words({ title, words, search, children }: WordsProps) {
  return (
    <View>
      <View style={styles.heading}>
        <Text variant="title" bold>
          {title}
        </Text>
        {children}
      </View>
      <View style={styles.chips}>
        {words.map((word) => (
          <TouchableOpacity
            key={word}
            accessibilityRole="button"
            activeOpacity={0.7}
            style={styles.chip}
            onPress={() => search(word)}
          >
            <Text variant="small" numberOfLines={1}>
              {word}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
}

type HistoryProps = Pick<WordsProps, 'search'> & {
  history: readonly string[];
  forget: () => void;
  /** The title stands also over an empty history. */
  always?: boolean;
};

/**
 * Shows the first ten words of the list, so it relies on the newest standing first: of twelve, the
 * last two are left out but stay in the caller's list.
 */
export function SearchHistory({ history, search, forget, always }: HistoryProps) {
  // With `always`, an empty history still draws the title and the delete button, with no chips
  // below.
  if (!history.length && !always) return null;
  return (
    <Words title="搜索历史" words={history.slice(0, 10)} search={search}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="清空搜索历史"
        hitSlop={12}
        onPress={forget}
      >
        <IconFont name="delete" size={scaleSize(15)} color={colors.textFaint} />
      </TouchableOpacity>
    </Words>
  );
}

/**
 * A chip's radius is half its height, which makes its ends round. The full-width limit, with the
 * single line of text, cuts a long word short instead of letting it run off the screen.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.gap, marginTop: space.edge },
  chip: {
    justifyContent: 'center',
    maxWidth: '100%',
    height: scaleSize(28),
    paddingHorizontal: scaleSize(14),
    borderRadius: scaleSize(14),
    backgroundColor: colors.page,
  },
});
