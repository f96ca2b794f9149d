/*
 * Shows where the phone is as a row to tap, with a button at its right that looks again. The
 * opener owns the place and passes it in; the only state here is whether a search is running,
 * which comes from useSubmit. While it runs, the button is disabled and says so.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';

type Props = {
  /**
   * Shown as it is, even while no place is known; whether it looks and acts like a place depends
   * on press alone.
   */
  name: string;
  /** Chooses this place; absent while it isn't known. */
  press?: () => void;
  /**
   * Its promise has to last as long as the search, as the button's label and its lock follow it.
   */
  refresh: () => Promise<void>;
};

/** Where the phone is, and a way to look again. */
export function CurrentPlace({ name, press, refresh }: Props) {
  // Wraps refresh so that looking is true while it runs, which keeps a second tap from starting
  // another search.
  const [look, looking] = useSubmit(refresh);
  return (
    <View style={styles.block}>
      <Text style={styles.label}>当前位置</Text>
      <View style={styles.row}>
        <TouchableOpacity
          accessibilityRole="button"
          disabled={!press}
          style={styles.place}
          onPress={press}
        >
          <IconFont name="icon_wo_add" size={scaleSize(14)} color={colors.price} />
          <Text numberOfLines={1} style={[styles.name, !press && styles.unknown]}>
            {name}
          </Text>
        </TouchableOpacity>
        <TouchableOpacity
          accessibilityRole="button"
          disabled={looking}
          hitSlop={10}
          style={styles.refresh}
          onPress={look}
        >
          <IconFont name="icon_shuaxin" size={scaleSize(12)} color={colors.link} />
          <Text style={styles.refreshLabel}>{looking ? '定位中' : '刷新'}</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

/**
 * The place fills the row's height and spare width, so a tap beside its name counts too and the
 * button is pushed to the right. The name may shrink, so a long one is cut to its line.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: 12, paddingTop: scaleSize(10), backgroundColor: colors.surface },
  label: { fontSize: type.note, color: colors.textFaint },
  row: { flexDirection: 'row', alignItems: 'center', height: scaleSize(42) },
  place: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, height: '100%' },
  name: { flexShrink: 1, fontSize: type.title, fontWeight: 'bold', color: colors.text },
  unknown: { fontWeight: 'normal', color: colors.textFaint },
  refresh: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  refreshLabel: { fontSize: type.body, color: colors.link },
});
