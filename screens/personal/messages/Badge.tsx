/*
 * Draws an unread count as a small pill, and draws nothing when there is nothing to count.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';

export function Badge({ count = 0, style }: { count?: number; style?: StyleProp<ViewStyle> }) {
  // The negated form turns away NaN as well as zero and negative counts.
  if (!(count > 0)) return null;
  return (
    <View accessibilityLabel={`${count}条未读`} style={[styles.badge, style]}>
      <Text variant="tiny" color="white" style={count > 99 && styles.dots}>
        {count > 99 ? '•••' : count}
      </Text>
    </View>
  );
}

/**
 * Serves as both height and least width, with half of it as the radius, so one digit sits in a
 * circle and wider text stretches it.
 */
const size = scaleSize(17);

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: size,
    height: size,
    paddingHorizontal: 3,
    borderRadius: size / 2,
    backgroundColor: colors.price,
  },
  dots: { fontSize: setSpText(8) },
});
