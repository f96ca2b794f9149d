/*
 * Builds the scanner's mask out of flexible boxes, so that the frame keeps its size and the shades
 * take up whatever room is left. The torch's state belongs to the caller; the button only shows it
 * and asks for the change.
 */
import { Animated, ImageBackground, StyleSheet, TouchableOpacity, View } from 'react-native';

import { useLoop } from '@/core/hooks/useLoop';
import { IconFont } from '@/core/look/IconFont';
import { pictures } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';

/**
 * The lines of `prompt` also serve as React keys, so no two of them may be equal.
 */
type Props = { forCustomer: boolean; prompt: string[]; torch: boolean; toggleTorch: () => void };

/** Lies over the camera's picture: a clear square with a moving line, and shade around it. */
export function ScanFrame({ forCustomer, prompt, torch, toggleTorch }: Props) {
  // The line starts at the frame's top and is 14 high: after 162 its lower edge is at 176 of the
  // frame's 180, before scaling, so it stays inside. A change of either height needs a new
  // distance here.
  const translateY = useLoop(3000).interpolate({
    inputRange: [0, 1],
    outputRange: [0, scaleSize(162)],
  });
  return (
    <>
      <View style={[styles.shade, styles.above]} />
      <View style={styles.middle}>
        <View style={styles.shade} />
        <ImageBackground
          source={forCustomer ? pictures.img_goods_kuang : pictures.img_kuang}
          style={styles.frame}
        >
          <Animated.Image
            source={forCustomer ? pictures.img_goods_xian : pictures.img_sao}
            style={[styles.line, { transform: [{ translateY }] }]}
          />
          <TouchableOpacity accessibilityRole="button" style={styles.torch} onPress={toggleTorch}>
            <IconFont name="decimal" size={scaleSize(20)} color={colors.textOnAccent} />
            <Text variant="note" color="white">
              {torch ? '关闭闪光灯' : '打开闪光灯'}
            </Text>
          </TouchableOpacity>
        </ImageBackground>
        <View style={styles.shade} />
      </View>
      <View style={[styles.shade, styles.below]}>
        {prompt.map((line) => (
          <Text key={line} variant="body" color="white" center>
            {line}
          </Text>
        ))}
      </View>
    </>
  );
}

/**
 * `above` and `below` replace the flex of `shade`, as they come later in the style arrays. With
 * 550 points to spare, 250 go above the frame and 300 below, which puts it a little over the
 * middle. The side shades have no height of their own and stretch to that of the frame.
 */
const styles = StyleSheet.create({
  shade: { flex: 1, backgroundColor: colors.backdrop },
  above: { flex: 5 },
  middle: { flexDirection: 'row' },
  below: { flex: 6, gap: 6, paddingTop: scaleSize(20) },
  frame: {
    alignItems: 'center',
    justifyContent: 'space-between',
    width: scaleSize(180),
    height: scaleSize(180),
  },
  line: { width: scaleSize(170), height: scaleSize(14) },
  torch: { alignItems: 'center', gap: 4, padding: scaleSize(10) },
});
