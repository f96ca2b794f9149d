/*
 * Draws a debounced button that shows a turning glyph beside its label until it is said to be
 * free. The glyph is exported as well, for use on its own in other sizes and speeds.
 */
import { type ReactNode } from 'react';
import { Animated, StyleSheet, View, type TouchableOpacityProps } from 'react-native';

import { useLoop } from '@/core/hooks/useLoop';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { DebouncedTouchable } from './DebouncedTouchable';

type Props = Omit<TouchableOpacityProps, 'onPress' | 'activeOpacity'> & {
  Click?: () => unknown;
  /** The label. */
  children?: ReactNode;
  /** Whether the button is free; while it isn't, a glyph turns beside the label. */
  isClick?: boolean;
  color?: string;
};

export function SubmitButton({
  children,
  isClick = false,
  color = colors.textFaint,
  ...surface
}: Props) {
  // `isClick` decides only about the glyph, which also shows if the prop is left out. To refuse
  // presses, `disabled` or `deaf` has to come in with the other props, which are passed on along
  // with `Click`.
  return (
    <DebouncedTouchable {...surface} opacity={0.95}>
      <View style={styles.row}>
        {children}
        {!isClick && <BusyGlyph color={color} />}
      </View>
    </DebouncedTouchable>
  );
}

const smallGlyph = scaleSize(10);

type GlyphProps = {
  color: string;
  size?: number;
  /** Of one turn, in milliseconds. */ duration?: number;
};

export function BusyGlyph({ color, size = smallGlyph, duration = 1500 }: GlyphProps) {
  const turn = useLoop(duration);
  // A quarter of the loop, 0.25, becomes 90deg. The two ends look the same, so starting over shows
  // no jump.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={[styles.glyph, { transform: [{ rotate }] }]}>
      <IconFont name="icon_shuaxin" size={size} color={color} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  glyph: { marginLeft: 4 },
});
