/*
 * Draws a red page top in two stacked pieces, each a picture laid behind its content on a ground
 * of the same colour. The bar stretches its picture behind a `ScreenBar` made transparent, and the
 * band below takes its height from its children. The ground cuts off what sticks out of a picture
 * and shows its colour where none reaches.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { pictures } from '@/core/look/pictures';
import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { ScreenBar } from './ScreenBar';

/** The red top bar of the pages about money and points; give `Screen` a light status bar. */
export function RedBar({ title, back }: { title: string; back: () => void }) {
  return (
    <View style={styles.ground}>
      <Image source={pictures.bg_dengji_1} resizeMode="stretch" style={styles.picture} />
      <ScreenBar title={title} back={back} bold tint={colors.textOnAccent} style={styles.clear} />
    </View>
  );
}

/** Continues a `RedBar` downwards. */
export function RedBand({
  children,
  style,
}: {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <View style={styles.ground}>
      <Image source={pictures.bg_dengji_2} style={[styles.picture, styles.bandPicture]} />
      <View style={[styles.content, style]}>{children}</View>
    </View>
  );
}

/**
 * `bandPicture` must follow `picture` to replace its full height: a screen 375 wide gives 160.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: colors.price, overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  bandPicture: { height: (SCREEN_WIDTH * 160) / 375 },
  clear: { backgroundColor: 'transparent' },
  content: { alignItems: 'center' },
});
