/*
 * Draws a rounded bar with two parts: the place, which calls `choose`, and a search field in looks
 * only, which opens the search page. The place comes from the parent, so several bars can show the
 * same one.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { clip } from '@/core/format/clip';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';

/**
 * Everything a bar needs from outside, so a parent can hand one object to more than one bar.
 */
export type Location = { addressName: string; choose: () => void };

/**
 * The name on screen is clipped to keep room for the search, while the accessibility label gives
 * it whole.
 */
export function LocationBar({ addressName, choose }: Location) {
  const { open } = useNav();
  return (
    <View style={styles.bar}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`位置：${addressName}`}
        style={styles.part}
        onPress={choose}
      >
        <IconFont name="icon_wo_add" size={scaleSize(13)} color={colors.price} />
        <Text variant="body" bold>
          {clip(addressName, 2)}
        </Text>
      </TouchableOpacity>
      <View style={styles.divider} />
      <TouchableOpacity
        accessibilityRole="button"
        style={[styles.part, styles.search]}
        onPress={() => open('SearchPage', { source: 'service' })}
      >
        <IconFont name="search" size={scaleSize(13)} color={colors.textFaint} />
        <Text variant="body" color="faint">
          搜一搜你感兴趣的商品
        </Text>
      </TouchableOpacity>
    </View>
  );
}

/**
 * Used for both parts and, halved, for the bar's corners, so the ends stay round: a height of 34
 * gives a radius of 17.
 */
const height = scaleSize(34);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: height / 2,
    backgroundColor: colors.page,
  },
  part: { flexDirection: 'row', alignItems: 'center', gap: 5, height, paddingHorizontal: 12 },
  search: { flex: 1 },
  divider: { width: 1, height: 14, backgroundColor: '#ddd' },
});
