/*
 * Draws a pill that invites to follow or, in fainter colours, says that it is done. It holds no
 * state: `followed` comes from the caller, and presses reach `onPress` in both looks, so the
 * caller decides what a tap on a followed one means.
 */
import { StyleSheet } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';

export function FollowButton({ followed, onPress }: { followed: boolean; onPress: () => void }) {
  return (
    <DebouncedTouchable
      hitSlop={8}
      style={[styles.pill, followed && styles.followed]}
      Click={onPress}
    >
      <Text variant="small" color={followed ? 'faint' : 'price'}>
        {followed ? '已关注' : '+ 关注'}
      </Text>
    </DebouncedTouchable>
  );
}

/**
 * `followed` stands after `pill` in the style list, so its colours win; the border stays but takes
 * the fill's colour, which keeps the size unchanged.
 */
const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(60),
    height: scaleSize(24),
    borderRadius: scaleSize(12),
    borderWidth: 1,
    borderColor: colors.price,
    backgroundColor: colors.surface,
  },
  followed: { borderColor: colors.page, backgroundColor: colors.page },
});
