/*
 * Draws a button with a gradient for its face, or a flat grey one if it can't be pressed. The
 * label is made once and put into whichever of the two is drawn. Only the gradient face sits in a
 * `DebouncedTouchable`; the grey one is a plain view that has no press handler.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import { DebouncedTouchable } from './DebouncedTouchable';

type Props = {
  children?: ReactNode;
  click?: () => unknown;
  /** Whether the button can be pressed; if not, its face is grey. */
  Islighten?: boolean;
  gradientColor1?: string;
  gradientColor2?: string;
  /** Where the gradient ends on the face, from 0 to 1; it starts at the top left corner. */
  x?: number;
  /**
   * With the defaults, 0 and 1, the colours run straight down; an `x` of 1 and a `y` of 0 would
   * run them from left to right.
   */
  y?: number;
  radius?: number;
  formbtnStyle?: StyleProp<ViewStyle>;
  fontStyle?: StyleProp<TextStyle>;
  /** A spinner stands in the label's place. */
  busy?: boolean;
};

export function GradientButton({
  children,
  click,
  Islighten = true,
  gradientColor1 = accents.customer.from,
  gradientColor2 = accents.customer.to,
  x = 0,
  y = 1,
  radius = 20,
  formbtnStyle,
  fontStyle,
  busy,
}: Props) {
  // A busy label turns transparent but keeps its place, so the spinner can lie over the face
  // without changing its layout.
  const label = (
    <Text
      style={[styles.label, fontStyle, !Islighten && styles.disabledLabel, busy && styles.unseen]}
    >
      {children}
    </Text>
  );
  // No touchable is there to announce the button, so the view states the role and the disabled
  // state itself.
  if (!Islighten) {
    return (
      <View
        accessible
        accessibilityRole="button"
        aria-disabled
        style={[styles.face, styles.disabled, formbtnStyle]}
      >
        {label}
      </View>
    );
  }
  // `busy` by itself stops no press. Further ones are ignored while the promise from `click` is
  // awaited, so `click` has to return it.
  return (
    <DebouncedTouchable
      Click={click}
      opacity={0.95}
      aria-busy={busy}
      style={[styles.surface, { borderRadius: radius }]}
    >
      <LinearGradient
        colors={[gradientColor1, gradientColor2]}
        start={{ x: 0, y: 0 }}
        end={{ x, y }}
        style={[styles.face, formbtnStyle]}
      >
        {label}
        {busy && <ActivityIndicator color={colors.textOnAccent} style={StyleSheet.absoluteFill} />}
      </LinearGradient>
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  surface: { alignSelf: 'center' },
  face: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(160),
    height: scaleSize(38),
    borderRadius: 20,
    overflow: 'hidden',
  },
  disabled: { backgroundColor: '#e4e4e4' },
  disabledLabel: { color: '#a3a3a3' },
  unseen: { opacity: 0 },
  label: { fontSize: type.header, color: colors.textOnAccent },
});
