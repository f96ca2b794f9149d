/*
 * Lays out one line with a bold title, a faint note, a faint text at the right end and, where
 * asked for, an arrow.
 */
import { StyleSheet, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';

/**
 * opens decides no more than whether the arrow is drawn; the tap itself belongs to whatever wraps
 * this row.
 */
type Props = { title: string; note?: string; more: string; opens: boolean };

/** Heads a block that a tap opens in full. */
export function BlockTitle({ title, note, more, opens }: Props) {
  // The note is drawn even when it is undefined, because its flex of 1 is what pushes the last
  // text to the right edge.
  return (
    <View style={styles.row}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.note}>{note}</Text>
      <Text style={styles.more}>{more}</Text>
      {opens && <IconFont name="right_icon" size={scaleSize(11)} color={colors.textFaint} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, paddingTop: 12 },
  title: { fontSize: type.title, fontWeight: 'bold', color: colors.text },
  note: { flex: 1, marginLeft: 8, fontSize: type.note, color: colors.textFaint },
  more: { marginRight: 4, fontSize: type.note, color: colors.textFaint },
});
