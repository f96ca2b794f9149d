import { ActivityIndicator, StyleSheet } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { DebouncedTouchable } from './DebouncedTouchable';

type Props = {
  children: string;
  onPress: () => void;
  color?: string;
  /** Grey, and deaf to presses. */
  disabled?: boolean;
  /** From `useSubmit`, which then guards the presses in place of the three seconds. */
  busy?: boolean;
};

/** The button across the foot of a page or a sheet. */
export function FootButton({ children, onPress, color = colors.price, disabled, busy }: Props) {
  return (
    <DebouncedTouchable
      Click={onPress}
      time={busy === undefined ? undefined : 0}
      disabled={disabled}
      aria-busy={busy}
      style={[styles.face, { backgroundColor: disabled ? colors.line : color }]}
    >
      {busy && <ActivityIndicator color={colors.textOnAccent} />}
      <Text variant="large" color={disabled ? 'faint' : 'white'}>
        {children}
      </Text>
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  face: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: scaleSize(48),
  },
});
