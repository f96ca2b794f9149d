import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { DebouncedTouchable } from './DebouncedTouchable';

/** Grey on white, white on the colour, or the colour on white. */
export type PillLook = 'plain' | 'filled' | 'outlined';

type Props = {
  children: string;
  onPress: () => unknown;
  look?: PillLook;
  color?: string;
  small?: boolean;
  disabled?: boolean;
  /** Pale for a moment, and deaf to presses. */
  paused?: boolean;
  /** In a row whose buttons take each other's places: the labels of all. */
  face?: string;
  style?: StyleProp<ViewStyle>;
};

/** One of the actions on an order's card or under its details. */
export function PillButton({
  children,
  onPress,
  look = 'plain',
  color = colors.price,
  small,
  disabled,
  paused,
  face = children,
  style,
}: Props) {
  const colours = {
    plain: { borderColor: '#ccc' },
    filled: { borderColor: color, backgroundColor: color },
    outlined: { borderColor: color },
  }[look];
  return (
    <DebouncedTouchable
      face={face}
      Click={onPress}
      disabled={disabled}
      deaf={paused}
      opacity={0.7}
      hitSlop={small ? 10 : 4}
      style={[
        styles.pill,
        small && styles.small,
        colours,
        disabled && styles.disabled,
        paused && styles.paused,
        style,
      ]}
    >
      <Text
        variant={small ? 'note' : 'body'}
        color={{ plain: 'faint', filled: 'white', outlined: color }[look]}
      >
        {children}
      </Text>
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: scaleSize(80),
    height: scaleSize(30),
    paddingHorizontal: scaleSize(10),
    borderWidth: 1,
    borderRadius: scaleSize(20),
    backgroundColor: colors.surface,
  },
  disabled: { borderColor: colors.page, backgroundColor: colors.page },
  paused: { opacity: 0.4 },
  small: { minWidth: 0, height: scaleSize(22), paddingHorizontal: scaleSize(8) },
});
