import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { headerHeight, statusBarHeight } from '@/core/navigation/headerHeight';

type Props = {
  title?: string;
  /** Absent where there is nothing to go back to. */
  back?: () => void;
  right?: ReactNode;
  /** In place of the title: a search field, tabs, ... */
  children?: ReactNode;
  bold?: boolean;
  /** Of the title and the arrow. */
  tint?: string;
  /** Of the arrow alone. */
  arrowTint?: string;
  /** How much further from the edge the arrow stands. */
  backInset?: number;
  style?: StyleProp<ViewStyle>;
};

/** The top bar of a page that draws its own, as high as the headers of the others. */
export function ScreenBar({
  title,
  back,
  right,
  children,
  bold,
  tint = colors.text,
  arrowTint = tint,
  backInset,
  style,
}: Props) {
  return (
    <View style={[styles.bar, style]}>
      {!children && (
        <Text
          accessibilityRole="header"
          numberOfLines={1}
          style={[styles.title, { color: tint }, bold && styles.bold]}
        >
          {title}
        </Text>
      )}
      {back && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="返回"
          activeOpacity={0.7}
          hitSlop={10}
          style={[styles.back, { marginLeft: backInset }]}
          onPress={back}
        >
          <IconFont name="fanhui_bold" size={scaleSize(15)} color={arrowTint} />
        </TouchableOpacity>
      )}
      <View style={styles.middle}>{children}</View>
      <View style={styles.right}>{right}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: headerHeight,
    paddingTop: statusBarHeight,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.surface,
  },
  title: {
    position: 'absolute',
    left: scaleSize(80),
    right: scaleSize(80),
    top: statusBarHeight,
    lineHeight: headerHeight - statusBarHeight,
    fontSize: type.header,
    textAlign: 'center',
  },
  bold: { fontWeight: 'bold' },
  back: {
    left: 5,
    width: scaleSize(30),
    height: scaleSize(30),
    alignItems: 'center',
    justifyContent: 'center',
  },
  middle: { flex: 1, marginHorizontal: 12 },
  right: { flexDirection: 'row', alignItems: 'center', marginRight: 12 },
});
