/*
 * Stacks the pages in one frame and shifts each by its distance from place, an animated value
 * counted in pages. Timer, swipe and arrows all end in turnTo, which notes the page, reports a
 * change and springs place to it. With loop, at runs on below 0 or past the count, while current
 * is the same page wrapped into the range, for dots, number and arrows. During a drag only place
 * moves; at stays as the point from which the drag is measured.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { useNewest } from '@/core/hooks/useNewest';
import { usePanResponder } from '@/core/hooks/usePanResponder';
import { IconFont } from '@/core/look/IconFont';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { useOnTop } from '@/core/navigation/useOnTop';
import { ownSwipe } from '@/platform/ownSwipe';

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
  /** `false`: it has a first and a last page. */
  loop?: boolean;
  /** The pages rise from below, and only by themselves: a finger scrolls what is around. */
  vertical?: boolean;
  /**
   * Shown by default unless the pages are vertical; numbered or a single page leaves them out.
   */
  dots?: boolean;
  /** Buttons for the previous and the next page. */
  arrows?: boolean;
  /**
   * Gets the index from 0 when it changes, but not for the page shown at the start.
   */
  onPage?: (index: number) => void;
};

/** Pages side by side: they turn by themselves and follow the finger. */
export function Carousel({
  pages,
  width,
  height,
  interval,
  dotsBottom = 10,
  dotTint,
  numbered,
  loop = true,
  vertical = false,
  dots = !vertical,
  arrows = false,
  onPage,
}: Props) {
  const count = pages.length;
  const [place] = useState(() => new Animated.Value(0));
  const [current, setCurrent] = useState(0);
  const [held, setHeld] = useState(false);
  const seen = useOnTop();
  // The page last turned to, unwrapped. As a ref it gives timer and gestures the newest value
  // without a render.
  const at = useRef(0);
  const frame = useRef<View>(null);
  // Vertical pages take no swipe, so the frame leaves the finger to what is around it.
  useEffect(() => (vertical ? undefined : ownSwipe(frame.current)), [vertical]);

  const turnTo = useNewest((wanted: number) => {
    // Without loop a turn beyond an end stays on the page there. With loop the number isn't
    // wrapped, so that going on from the last of three pages springs from 2 to 3 and not back
    // through page 1.
    const page = loop ? wanted : Math.max(0, Math.min(count - 1, wanted));
    // The remainder of a negative number is negative in JavaScript, hence the second step: for -1
    // of 3 pages, -1 + 3 = 2, the last one.
    const index = ((page % count) + count) % count;
    at.current = page;
    setCurrent(index);
    // A swipe that falls back to its page, or a turn stopped at an end, reports nothing.
    if (index !== current) onPage?.(index);
    Animated.spring(place, {
      toValue: page,
      useNativeDriver: false,
      speed: 14,
      bounciness: 0,
    }).start();
  });

  // Holding a page stops the timer, and letting go starts a whole new interval. A turn by an arrow
  // doesn't restart it. Without loop it goes on at the last page, where turnTo stays put.
  useEffect(() => {
    if (held || !seen || count < 2 || !interval) return;
    const timer = setInterval(() => turnTo(at.current + 1), interval);
    return () => clearInterval(timer);
  }, [held, seen, count, interval, turnTo]);

  const release = (dx: number, vx: number) => {
    setHeld(false);
    // Either a quick flick or a long drag turns the page: at a width of 300 a slow drag must
    // exceed 100 pixels.
    const flung = Math.abs(vx) > 0.3 || Math.abs(dx) > width / 3;
    // A drag to the left has a negative dx and so leads to the next page. However far the drag
    // went, it turns one page at most.
    turnTo(at.current - (flung ? Math.sign(dx) : 0));
  };
  const swipe = usePanResponder({
    // Takes the finger only once it moves more sideways than up or down, so that vertical
    // scrolling and presses on a page still work.
    onMoveShouldSetPanResponder: (_, { dx, dy }) =>
      !vertical && count > 1 && Math.abs(dx) > 6 && Math.abs(dx) > Math.abs(dy),
    onPanResponderGrant: () => setHeld(true),
    onPanResponderMove: (_, { dx }) => {
      const to = at.current - dx / width;
      // Beyond the first or last page the drag counts a third: from page 0 at a width of 300, a dx
      // of 90 moves place to -0.1 and not to -0.3.
      const beyond = !loop && (to < 0 || to > count - 1);
      place.setValue(beyond ? at.current - dx / width / 3 : to);
    },
    onPanResponderRelease: (_, { dx, vx }) => release(dx, vx),
    // Zeros mean no fling, so an interrupted swipe springs back to its page and the timer can run
    // again.
    onPanResponderTerminate: () => release(0, 0),
  });

  return (
    <View ref={frame} style={[styles.frame, { width, height }]} {...swipe}>
      {pages.map((page, index) => {
        // How far right of the middle, wrapped so that the last page lies left of the first.
        const right = !loop
          ? Animated.subtract(index, place)
          : Animated.subtract(
              Animated.modulo(Animated.subtract(index + count / 2, place), count),
              count / 2,
            );
        // With three pages and place at 0, the third one gets (2 + 1.5) mod 3 - 1.5 = -1, one page
        // before the first. Of two pages, the other one waits at -1 and changes to nearly +1 as
        // soon as place rises, so it comes in from whichever side is opened.
        const shift = count > 1 ? Animated.multiply(right, vertical ? height : width) : 0;
        const transform = [vertical ? { translateY: shift } : { translateX: shift }];
        return (
          <Animated.View key={index} style={[styles.page, { transform }]}>
            {page}
          </Animated.View>
        );
      })}
      {arrows && count > 1 && (loop || current > 0) && (
        <Arrow back press={() => turnTo(at.current - 1)} />
      )}
      {arrows && count > 1 && (loop || current < count - 1) && (
        <Arrow press={() => turnTo(at.current + 1)} />
      )}
      {numbered && count > 0 && (
        <Text style={styles.number}>
          {current + 1}/{count}
        </Text>
      )}
      {dots && !numbered && count > 1 && (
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

/**
 * Both directions use the same icon; the style for the previous page turns the whole button round.
 */
function Arrow({ back = false, press }: { back?: boolean; press: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={back ? '上一页' : '下一页'}
      style={[styles.arrow, back ? styles.previous : styles.next]}
      onPress={press}
    >
      <IconFont name="right_icon" size={14} color={colors.textFaint} />
    </Pressable>
  );
}

/**
 * The pages all fill the same frame, so only their transform keeps them apart. The arrow's
 * negative margin is half its height, which centres it on the 50% line.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  page: { ...StyleSheet.absoluteFill },
  dots: { position: 'absolute', left: 0, right: 0, flexDirection: 'row', justifyContent: 'center' },
  arrow: {
    position: 'absolute',
    top: '50%',
    width: 36,
    height: 56,
    marginTop: -28,
    alignItems: 'center',
    justifyContent: 'center',
  },
  previous: { left: 0, transform: [{ rotate: '180deg' }] },
  next: { right: 0 },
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
    fontSize: type.note,
    color: '#fff',
    overflow: 'hidden',
  },
  currentDot: { width: 16, backgroundColor: '#fff' },
});
