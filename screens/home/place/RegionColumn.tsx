import { FlatList, StyleSheet } from 'react-native';

import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { GuardedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';

type Props = {
  entries: readonly { id: string; name: string }[];
  chosen?: string;
  choose: (id: string) => void;
  /** The provinces, beside the wider cities. */
  narrow?: boolean;
  busy?: boolean;
};

/** Some provinces are chosen with one tap, which the finger that has opened the page may still give. */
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
        <GuardedTouchable
          face={name}
          time={0}
          opacity={0.7}
          aria-selected={id === chosen}
          disabled={busy}
          style={[styles.row, !narrow && styles.lined, id === chosen && styles.chosen]}
          Click={() => choose(id)}
        >
          <Text numberOfLines={1} style={[styles.name, id === chosen && styles.chosenName]}>
            {name}
          </Text>
        </GuardedTouchable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  narrow: { flexGrow: 0, width: scaleSize(140), backgroundColor: colors.page },
  wide: { flex: 1, paddingHorizontal: 12, backgroundColor: colors.surface },
  row: { justifyContent: 'center', height: scaleSize(44), paddingHorizontal: 12 },
  lined: { borderBottomWidth: hairline, borderBottomColor: colors.line },
  chosen: { backgroundColor: colors.surface },
  name: { fontSize: type.body, color: colors.text },
  chosenName: { fontWeight: 'bold', color: colors.price },
});
