import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { pictures } from '@/core/look/pictures';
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
      <Image source={pictures.bg_dengji_2} resizeMode="stretch" style={styles.picture} />
      <View style={[styles.content, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.price },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  clear: { backgroundColor: 'transparent' },
  content: { alignItems: 'center' },
});
