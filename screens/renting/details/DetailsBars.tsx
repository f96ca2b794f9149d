/*
 * Provides the two top bars of the house pages: a plain white one with an optional text action,
 * and one that lies over the photos and turns white with scrolling. The second stacks two bars of
 * the same layout, a clear one that takes the presses and a white one whose opacity follows the
 * scroll offset its caller passes in.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet, TouchableOpacity, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { headerHeight } from '@/core/navigation/headerHeight';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';

const title = '房源详情';

/**
 * Without an action the right side of the bar stays empty.
 */
type PlainProps = { back: () => void; action?: { label: string; press: () => void } };

export function PlainBar({ back, action }: PlainProps) {
  return (
    <ScreenBar
      title={title}
      back={back}
      style={styles.white}
      right={
        action && (
          <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={action.press}>
            <Text variant="body" color="faint">
              {action.label}
            </Text>
          </TouchableOpacity>
        )
      }
    />
  );
}

type FadingProps = { scrolled: Animated.Value; back: () => void; more: () => void };

const fadeStart = scaleSize(50);

/** Lies over the photos; a white bar takes its place as the page is scrolled. */
export function FadingBar({ scrolled, back, more }: FadingProps) {
  // With a fadeStart of 50 the opacity is 0 up to 50, jumps to 0.5 at 51 and climbs to 1 at 100.
  // Math.max keeps the last input above the second on screens where fadeStart scales up near 100,
  // since the range must not run backwards. Clamping holds 0 and 1 outside the range.
  const opacity = scrolled.interpolate({
    inputRange: [fadeStart, fadeStart + 1, Math.max(100, fadeStart + 2)],
    outputRange: [0, fadeStart / 100, 1],
    extrapolate: 'clamp',
  });
  // Made twice, light for the clear bar and dark for the white one, so that the icon stays in
  // place while the colours cross over.
  const moreButton = (color: string) => (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="更多"
      hitSlop={12}
      onPress={more}
    >
      <IconFont name="more_dian2" size={scaleSize(18)} color={color} />
    </TouchableOpacity>
  );
  return (
    <View style={styles.over}>
      <LinearGradient colors={['rgba(0,0,0,0.4)', 'transparent']} style={styles.over} />
      <ScreenBar
        back={back}
        tint={colors.textOnAccent}
        style={styles.clear}
        right={moreButton(colors.textOnAccent)}
      />
      {/* Only a picture of a bar: the buttons under it take the presses. */}
      <Animated.View aria-hidden style={[styles.over, styles.untouchable, { opacity }]}>
        <ScreenBar title={title} back={back} style={styles.white} right={moreButton(colors.text)} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.surface, borderBottomWidth: hairline, borderColor: colors.line },
  clear: { backgroundColor: 'transparent' },
  over: { position: 'absolute', top: 0, left: 0, right: 0, height: headerHeight },
  untouchable: { pointerEvents: 'none' },
});
