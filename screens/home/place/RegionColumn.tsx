/*
 * Draws one scrolling column of names and reports the id of the one tapped. It keeps no choice
 * itself: the opener passes the chosen id back in, and the row with that id is highlighted.
 */
import { FlatList, StyleSheet, TouchableOpacity } from 'react-native';

import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';

type Props = {
  /**
   * Ids must be unique within a column, as they are the rows' keys and all that choose receives.
   */
  entries: readonly { id: string; name: string }[];
  /**
   * Left out for a column in which a tap finishes the choice; no row is marked then.
   */
  chosen?: string;
  choose: (id: string) => void;
  /** The provinces, beside the wider cities. */
  narrow?: boolean;
  /**
   * Disables all rows, so a second city can't be tapped while the first is being saved.
   */
  busy?: boolean;
};

export function RegionColumn({ entries, chosen, choose, narrow = false, busy = false }: Props) {
  return (
    <FlatList
      data={entries}
      keyExtractor={({ id }) => id}
      initialNumToRender={20}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={narrow ? styles.narrow : styles.wide}
      renderItem={({ item: { id, name } }) => (
        <TouchableOpacity
          accessibilityRole="button"
          aria-selected={id === chosen}
          disabled={busy}
          activeOpacity={0.7}
          style={[styles.row, !narrow && styles.lined, id === chosen && styles.chosen]}
          onPress={() => choose(id)}
        >
          <Text numberOfLines={1} style={[styles.name, id === chosen && styles.chosenName]}>
            {name}
          </Text>
        </TouchableOpacity>
      )}
    />
  );
}

/**
 * A list grows by default, so the narrow one sets flexGrow to 0 to keep its width. The chosen row
 * takes the background of the wide column and seems to run into it.
 */
const styles = StyleSheet.create({
  narrow: { flexGrow: 0, width: scaleSize(140), backgroundColor: colors.page },
  wide: { flex: 1, paddingHorizontal: 12, backgroundColor: colors.surface },
  row: { justifyContent: 'center', height: scaleSize(44), paddingHorizontal: 12 },
  lined: { borderBottomWidth: hairline, borderBottomColor: colors.line },
  chosen: { backgroundColor: colors.surface },
  name: { fontSize: type.body, color: colors.text },
  chosenName: { fontWeight: 'bold', color: colors.price },
});
