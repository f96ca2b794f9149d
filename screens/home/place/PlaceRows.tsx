/*
 * Draws places as rows to tap, one by one or as the scrolling list of a search. FoundPlaces builds
 * its rows from PlaceRow and hands the whole place back to its opener, while a lone PlaceRow just
 * calls press.
 */
import { FlatList, StyleSheet, TouchableOpacity } from 'react-native';

import type { Poi } from '@/api/common/map';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';

/**
 * Without an address the row has one text; an empty string would still take up a second line.
 */
type RowProps = { name: string; address?: string; press: () => void };

/**
 * Long names wrap to two lines and the row grows with them, as its height is only a minimum.
 */
export function PlaceRow({ name, address, press }: RowProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      style={styles.row}
      onPress={press}
    >
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      {address !== undefined && (
        <Text numberOfLines={1} style={styles.address}>
          {address}
        </Text>
      )}
    </TouchableOpacity>
  );
}

/**
 * Undefined means no answer yet and draws nothing; an empty list means nothing was found and
 * brings up the notice.
 */
type Props = { places: readonly Poi[] | undefined; choose: (place: Poi) => void };

/** What was found for a typed text; nothing yet while there is no answer. */
export function FoundPlaces({ places, choose }: Props) {
  // Taps are handled while the keyboard is up, so the first one chooses a row instead of only
  // closing the keyboard. Rows are keyed by index, so places that share a name don't clash.
  return (
    <FlatList
      data={places}
      keyExtractor={(_, index) => String(index)}
      keyboardShouldPersistTaps="handled"
      renderItem={({ item }) => (
        <PlaceRow
          name={item.name || item.address || ''}
          address={item.address}
          press={() => choose(item)}
        />
      )}
      contentContainerStyle={styles.list}
      ListEmptyComponent={
        places && <EmptyStateView img="img_no_address" content="暂无地址" style={styles.empty} />
      }
    />
  );
}

/**
 * The list's content grows to the full height, which gives the notice for no results room to stand
 * in the middle.
 */
const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    minHeight: scaleSize(46),
    paddingHorizontal: 12,
    paddingVertical: scaleSize(8),
    borderBottomWidth: hairline,
    borderBottomColor: colors.line,
    backgroundColor: colors.surface,
  },
  name: { fontSize: type.body, lineHeight: scaleSize(18), color: colors.text },
  address: { marginTop: 3, fontSize: type.note, color: colors.textFaint },
  list: { flexGrow: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
