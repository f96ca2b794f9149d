import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { pictures, type PictureName } from '@/core/look/pictures';
import { scaleSize, SCREEN_WIDTH, setSpText } from '@/core/look/ScreenScale';
import { type, type Accent } from '@/core/look/theme';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';

type PosterProps = {
  name: PictureName;
  /** At a width of 375. */
  height: number;
  /** Stands at its foot. */
  children?: ReactNode;
};

export function Poster({ name, height, children }: PosterProps) {
  // Whole units: a seam shows where two meet between pixels.
  const size = { width: SCREEN_WIDTH, height: Math.round((SCREEN_WIDTH * height) / 375) };
  return (
    <View>
      <Image source={pictures[name]} style={size} />
      {children && <View style={styles.caption}>{children}</View>}
    </View>
  );
}

type ButtonProps = { accent: Accent; large?: boolean; onPress: () => void; children: string };

export function PosterButton({ accent, large, onPress, children }: ButtonProps) {
  return (
    <GradientButton
      click={onPress}
      gradientColor1={accent.from}
      gradientColor2={accent.to}
      x={1}
      y={0}
      radius={0}
      formbtnStyle={[styles.face, large && styles.largeFace]}
      fontStyle={large ? styles.largeLabel : styles.label}
    >
      {children}
    </GradientButton>
  );
}

const styles = StyleSheet.create({
  caption: {
    position: 'absolute',
    bottom: scaleSize(14),
    alignSelf: 'center',
    flexDirection: 'row',
  },
  face: { width: SCREEN_WIDTH, height: scaleSize(44), borderRadius: 0 },
  label: { fontSize: type.large },
  largeFace: { height: scaleSize(51) },
  largeLabel: { fontSize: setSpText(20), fontWeight: 'bold' },
});
