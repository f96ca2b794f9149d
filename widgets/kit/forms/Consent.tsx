/*
 * Shows a round tick with texts behind it and asks the parent to flip `on` when the row is
 * pressed. It keeps no state, so the tick changes only when the parent passes the new value.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';

type Props = {
  on: boolean;
  onChange: (on: boolean) => void;
  /** What is agreed to, in words. */
  label: string;
  tint?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A tick before the texts that it agrees to. */
export function Consent({
  on,
  onChange,
  label,
  tint = colors.text,
  size = scaleSize(13),
  style,
  children,
}: Props) {
  // The row takes presses but isn't an accessibility element itself; otherwise it would swallow
  // its children, and links among the texts couldn't be reached one by one. The tick carries the
  // role, label and state instead.
  return (
    <Pressable accessible={false} style={[styles.row, style]} onPress={() => onChange(!on)}>
      <View
        accessible
        accessibilityRole="checkbox"
        accessibilityLabel={label}
        aria-checked={on}
        style={[
          styles.tick,
          { width: size, height: size },
          on && { borderColor: tint, backgroundColor: tint },
        ]}
      >
        {on && <IconFont name="duihao" size={size * 0.55} color={colors.textOnAccent} />}
      </View>
      {children}
    </Pressable>
  );
}

/**
 * The radius exceeds half of the default size, which makes the tick a circle; a `size` of more
 * than twice the radius would show straight edges.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  tick: {
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: 6,
    // Chinese characters stand a little above the middle of their line.
    marginBottom: 3,
    borderWidth: 1,
    borderColor: '#ccc',
    borderRadius: scaleSize(8),
    backgroundColor: colors.surface,
  },
});
