import { Animated, StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { colors, space } from '@/core/look/theme';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { LocationBar, type Location } from './LocationBar';

/** How far the page is scrolled when the bar appears. */
export const fixedBarFrom = scaleSize(90);

type Props = { scrolled: Animated.Value; location: Location; back: () => void };

/** It takes taps also while it can't be seen: the picture's arrow lies under its own. */
export function FixedBar({ scrolled, location, back }: Props) {
  const opacity = scrolled.interpolate({
    inputRange: [fixedBarFrom, fixedBarFrom + 1, fixedBarFrom + 10],
    outputRange: [0, 0.9, 1],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={[styles.bar, { opacity }]}>
      <ScreenBar title="服务站" bold back={back} />
      <View style={styles.location}>
        <LocationBar {...location} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: colors.surface },
  location: { paddingHorizontal: space.edge, paddingBottom: 8 },
});
