/*
 * Lays entries out as a grid of small icons over titles by handing styles to `IconNavGrid`, and
 * passes the pressed entry back through `onPress`.
 */
import { StyleSheet } from 'react-native';

import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { colors, type } from '@/core/look/theme';
import { IconNavGrid, type IconNavEntry } from '@/widgets/kit/menus/IconNavGrid';

type Props<Entry> = { entries: readonly Entry[]; columns: number; onPress: (entry: Entry) => void };

/** Small icons over their titles, on a white card. */
export function EntryGrid<Entry extends IconNavEntry>({ entries, columns, onPress }: Props<Entry>) {
  // Each cell takes an equal share of the row, so `columns` of 4 gives `25%` and a fifth entry
  // wraps. `columns` must be above zero, since 0 would give `Infinity%`.
  return (
    <IconNavGrid
      dataArray={entries}
      click={onPress}
      navBarInner={styles.card}
      innerViewStyle={[styles.cell, { width: `${100 / columns}%` }]}
      iconStyle={styles.icon}
      textStyle={styles.title}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingVertical: scaleSize(4),
    borderRadius: 10,
    backgroundColor: colors.surface,
  },
  cell: { alignItems: 'center', justifyContent: 'center', height: scaleSize(70) },
  icon: { width: SCREEN_WIDTH * 0.064, height: SCREEN_WIDTH * 0.064 },
  title: { fontSize: type.small },
});
