import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { useNewest } from '@/core/hooks/useNewest';
import { usePanResponder } from '@/core/hooks/usePanResponder';
import { useOnTop } from '@/widgets/kit/overlays/Overlay';

type Props = {
  pages: readonly ReactNode[];
  width: number;
  height: number;
  /** Milliseconds after which the next page comes by itself; without it none does. */
  interval?: number;
  /** From the bottom edge to the dots. */
  dotsBottom?: number;
  /** Of the current dot, where the pages lie on a light ground. */
  dotTint?: string;
  /** Which page of how many, in place of the dots. */
  numbered?: boolean;
};

/** Pages side by side without an end: they turn by themselves and follow the finger. */
export function Carousel({
  pages,
  width,
  height,
  interval,
  dotsBottom = 10,
  dotTint,
  numbered,
}: Props) {
  const count = pages.length;
  const [place] = useState(() => new Animated.Value(0));
  const [current, setCurrent] = useState(0);
  const [held, setHeld] = useState(false);
  const seen = useOnTop();
  const at = useRef(0);

  const turnTo = useNewest((page: number) => {
    at.current = page;
    setCurrent(((page % count) + count) % count);
    Animated.spring(place, {
      toValue: page,
      useNativeDriver: false,
      speed: 14,
      bounciness: 0,
    }).start();
  });

  useEffect(() => {
    if (held || !seen || count < 2 || !interval) return;
    const timer = setInterval(() => turnTo(at.current + 1), interval);
    return () => clearInterval(timer);
  }, [held, seen, count, interval, turnTo]);

  const release = (dx: number, vx: number) => {
    setHeld(false);
    const flung = Math.abs(vx) > 0.3 || Math.abs(dx) > width / 3;
    turnTo(at.current - (flung ? Math.sign(dx) : 0));
  };
  const swipe = usePanResponder({
    onMoveShouldSetPanResponder: (_, { dx, dy }) =>
      count > 1 && Math.abs(dx) > 6 && Math.abs(dx) > Math.abs(dy),
    onPanResponderGrant: () => setHeld(true),
    onPanResponderMove: (_, { dx }) => place.setValue(at.current - dx / width),
    onPanResponderRelease: (_, { dx, vx }) => release(dx, vx),
    onPanResponderTerminate: () => release(0, 0),
  });

  return (
    <View style={[styles.frame, { width, height }]} {...swipe}>
      {pages.map((page, index) => {
        // How far right of the middle, wrapped so that the last page lies left of the first.
        const right = Animated.subtract(
          Animated.modulo(Animated.subtract(index + count / 2, place), count),
          count / 2,
        );
        const translateX = count > 1 ? Animated.multiply(right, width) : 0;
        return (
          <Animated.View key={index} style={[styles.page, { transform: [{ translateX }] }]}>
            {page}
          </Animated.View>
        );
      })}
      {numbered && count > 0 && (
        <Text style={styles.number}>
          {current + 1}/{count}
        </Text>
      )}
      {!numbered && count > 1 && (
        <View style={[styles.dots, { bottom: dotsBottom }]}>
          {pages.map((_, index) => (
            <View
              key={index}
              style={[
                styles.dot,
                dotTint !== undefined && styles.dotOnLight,
                index === current && styles.currentDot,
                index === current && dotTint !== undefined && { backgroundColor: dotTint },
              ]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  page: { ...StyleSheet.absoluteFill },
  dots: { position: 'absolute', left: 0, right: 0, flexDirection: 'row', justifyContent: 'center' },
  dot: {
    width: 6,
    height: 6,
    marginHorizontal: 3,
    borderRadius: 3,
    backgroundColor: 'rgba(255,255,255,0.6)',
  },
  dotOnLight: { backgroundColor: '#ddd' },
  number: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 11,
    backgroundColor: 'rgba(0,0,0,0.4)',
    fontSize: setSpText(11),
    color: '#fff',
    overflow: 'hidden',
  },
  currentDot: { width: 16, backgroundColor: '#fff' },
});
