/*
 * Gives a page its closing bar, set off by a hairline at the top. The bar takes whatever it is
 * given, and the ready-made variant passes all its props on to a single `WideButton` inside it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { hairline } from '@/core/look/ScreenScale';
import { colors, space } from '@/core/look/theme';
import { WideButton, type WideButtonProps } from './WideButton';

/** The white bar at the foot of a page. */
export const FootBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>{children}</View>
);

/** The bar with one button. */
export const FootButton = (button: WideButtonProps) => (
  <FootBar>
    <WideButton {...button} />
  </FootBar>
);

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: space.edge,
    paddingVertical: 8,
    borderTopWidth: hairline,
    borderColor: colors.line,
    backgroundColor: colors.surface,
  },
});
