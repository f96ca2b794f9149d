/*
 * Draws the bar at the top of the mall, with the address on the left and a search box on the
 * right. The address press is left to the parent through toChoiceLocationAddr, while the search
 * page is opened from here. The bar keeps no state of its own.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { clip } from '@/core/format/clip';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { headerHeight, statusBarHeight } from '@/core/navigation/headerHeight';
import { useNav } from '@/core/navigation/useNav';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';

/**
 * The parent decides what stands for a missing address, as the name is shown as given. A style
 * passed in comes after the bar's own and wins where both set the same property.
 */
type Props = {
  addressName: string;
  toChoiceLocationAddr: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The mall's top bar: where it looks around, and the way to the search. */
export function MallHeaderBar({ addressName, toChoiceLocationAddr, style }: Props) {
  const { open } = useNav();
  // The label for screen readers carries the whole address, because the visible text goes through
  // clip with a limit of 7. The search box is a button that looks like a field; typing happens on
  // the page it opens.
  return (
    <View style={[styles.bar, style]}>
      <DebouncedTouchable
        Click={toChoiceLocationAddr}
        accessibilityLabel={`位置：${addressName}`}
        hitSlop={10}
        style={styles.address}
      >
        <IconFont name="icon_wo_add" size={scaleSize(15)} color={colors.text} />
        <Text numberOfLines={1} style={styles.name}>
          {clip(addressName, 7)}
        </Text>
        <IconFont name="down" size={scaleSize(8)} color={colors.text} />
      </DebouncedTouchable>
      <DebouncedTouchable
        Click={() => open('SearchPage', { source: 'shopMall', text: '', source2: 'search' })}
        accessibilityRole="search"
        style={styles.search}
      >
        <IconFont name="search" size={scaleSize(13)} color={colors.textFaint} />
        <Text numberOfLines={1} style={styles.placeholder}>
          搜一搜您感兴趣的商品
        </Text>
      </DebouncedTouchable>
    </View>
  );
}

/**
 * headerHeight includes the status bar: padding counts within a set height, so the content is
 * centred in what remains below it. On a narrow screen the search box gives way, as it may shrink
 * from its width, while the address keeps its minimum.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: headerHeight,
    paddingTop: statusBarHeight,
    paddingHorizontal: 12,
    backgroundColor: colors.surface,
  },
  address: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    minWidth: scaleSize(120),
    marginRight: 8,
    height: scaleSize(31),
  },
  name: { fontSize: type.small, color: colors.text },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    flexShrink: 1,
    width: scaleSize(210),
    height: scaleSize(31),
    paddingHorizontal: scaleSize(12),
    borderRadius: scaleSize(16),
    backgroundColor: colors.page,
  },
  placeholder: { flexShrink: 1, fontSize: type.small, color: colors.textFaint },
});
