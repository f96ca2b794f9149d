import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { DebouncedTouchable } from './DebouncedTouchable';

export type WideButtonProps = {
  children: string;
  onPress: () => unknown;
  color?: string;
  /** The colour at the right end, where it isn't the same. */
  fadesTo?: string;
  shape?: keyof typeof shapes;
  bold?: boolean;
  /** Grey, and deaf to presses. */
  disabled?: boolean;
  /** A spinner stands beside the label. */
  busy?: boolean;
};

/** The button that ends a form, as wide as the room it is given. */
export function WideButton({
  children,
  onPress,
  color = colors.price,
  fadesTo,
  shape = 'usual',
  bold,
  disabled,
  busy,
  style,
}: WideButtonProps & { style?: StyleProp<ViewStyle> }) {
  return (
    <DebouncedTouchable
      face={children}
      Click={onPress}
      disabled={disabled}
      aria-busy={busy}
      style={[
        styles.face,
        shapes[shape],
        { backgroundColor: disabled ? colors.line : color },
        style,
      ]}
    >
      {fadesTo && !disabled && (
        <LinearGradient
          colors={[color, fadesTo]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      )}
      {busy && <ActivityIndicator color={disabled ? colors.textFaint : colors.textOnAccent} />}
      <Text variant="large" bold={bold} color={disabled ? 'faint' : 'white'}>
        {children}
      </Text>
    </DebouncedTouchable>
  );
}

const shapes = StyleSheet.create({
  usual: { height: scaleSize(44), borderRadius: 8 },
  crisp: { height: scaleSize(44), borderRadius: 4 },
  round: { height: scaleSize(50), borderRadius: scaleSize(25) },
  /** For lying flush with the edges of a sheet or a box. */
  square: { height: scaleSize(50) },
});

const styles = StyleSheet.create({
  face: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    overflow: 'hidden',
  },
});
