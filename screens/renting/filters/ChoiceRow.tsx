/*
 * Draws a single choice as a row of fixed height, coloured when chosen. It keeps no state: the
 * caller says which row is chosen.
 */
import { StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents } from '@/core/look/theme';

/**
 * The panels multiply this by a count or an index to size and scroll their lists, so a row must
 * stay exactly this high.
 */
export const rowHeight = scaleSize(44);

type Props = {
  children: string;
  chosen: boolean;
  onPress: () => void;
  /**
   * Applied after the row's own style, so a caller can override the padding.
   */
  style?: StyleProp<ViewStyle>;
};

/** One line of a drop-down. */
export function ChoiceRow({ children, chosen, onPress, style }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={chosen}
      activeOpacity={0.6}
      style={[styles.row, style]}
      onPress={onPress}
    >
      <Text variant="label" color={chosen ? accents.renting.main : 'soft'} numberOfLines={1}>
        {children}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', height: rowHeight, paddingHorizontal: scaleSize(20) },
});
