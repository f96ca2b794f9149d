/*
 * Gives the browser a scrolling view with pull to refresh, drawn by hand as a disc that slides in
 * from above. The finger watcher reports pulls, releases and rests on the scrolling element. A
 * pull moves the disc directly; a release may call for a refresh and then lets an effect glide the
 * disc to its waiting place or out of sight. While a refresh runs, or without `onRefresh`, pulls
 * are ignored.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, Animated, ScrollView, StyleSheet, View } from 'react-native';

import { useNewest } from '@/core/hooks/useNewest';
import { colors } from '@/core/look/theme';
import { closeSwipeRow } from './openSwipeRow';
import type { PullScrollProps } from './PullScroll';
import { watchFingers } from './watchFingers.web';

const disc = 36;
/**
 * The disc nears this depth but never gets past it, however far the finger goes.
 */
const lowest = 110;
/** How far down the spinner waits; letting go below refreshes. */
const waitsAt = 56;

/** A scrolling view that can be pulled down to refresh, and tells when it comes to rest. */
export function PullScroll({
  onRefresh,
  refreshing = false,
  onRest,
  onScroll,
  style,
  ref,
  ...scroll
}: PullScrollProps) {
  const scroller = useRef<ScrollView>(null);
  // The element is needed here as well, so the caller's ref is handed the same one.
  useImperativeHandle(ref, () => scroller.current!);
  const [drop] = useState(() => new Animated.Value(0));
  const [visible, setVisible] = useState(false);
  // Counts releases; its change alone makes the gliding effect run again when `refreshing` stays
  // false.
  const [pulls, setPulls] = useState(0);
  const pulledTo = useRef(0);

  // The disc is hidden only when a glide to 0 has run to its end. One cut short by a new pull
  // reports `finished` false, and the disc stays.
  const glide = useNewest((toValue: number) => {
    if (toValue > 0) setVisible(true);
    Animated.timing(drop, { toValue, duration: 180, useNativeDriver: false }).start(
      ({ finished }) => finished && toValue === 0 && setVisible(false),
    );
  });
  // The further the finger, the less the disc follows: 100 brings it to about 52, too little to
  // refresh, and 120 to about 59, which is past the 56 needed.
  const pull = useNewest((distance: number) => {
    if (!onRefresh || refreshing) return;
    pulledTo.current = lowest * (1 - Math.exp(-distance / (lowest * 1.4)));
    setVisible(true);
    drop.setValue(pulledTo.current);
  });
  const letGo = useNewest(() => {
    if (!onRefresh || refreshing) return;
    const refreshes = pulledTo.current >= waitsAt;
    pulledTo.current = 0;
    if (refreshes) onRefresh();
    // Also a pull that starts nothing takes its spinner back.
    setPulls(pulls + 1);
  });
  // Read from the element itself, as the watcher's call brings no scroll event with it.
  const rest = useNewest(() => {
    const element: unknown = scroller.current;
    if (!(element instanceof HTMLElement)) return;
    const { scrollTop, clientHeight, scrollHeight } = element;
    onRest?.({ offset: scrollTop, view: clientHeight, content: scrollHeight });
  });

  useEffect(() => glide(refreshing ? waitsAt : 0), [refreshing, pulls, glide]);
  useEffect(() => {
    const element: unknown = scroller.current;
    // What the watcher returns becomes the effect's cleanup.
    if (element instanceof HTMLElement) return watchFingers(element, { pull, letGo, rest });
  }, [pull, letGo, rest]);

  return (
    <View style={[styles.frame, style]}>
      <ScrollView
        scrollEventThrottle={16}
        {...scroll}
        ref={scroller}
        onScroll={(event) => {
          // A covered list is reported at its top, and would come back with the top's rows drawn.
          if (event.nativeEvent.layoutMeasurement.height === 0) return;
          // Any scrolling closes an open row here, not just the start of a drag.
          closeSwipeRow();
          onScroll?.(event);
        }}
      />
      {visible && (
        <Animated.View
          style={[
            styles.disc,
            {
              opacity: drop.interpolate({ inputRange: [0, waitsAt], outputRange: [0.3, 1] }),
              transform: [{ translateY: Animated.subtract(drop, disc) }],
            },
          ]}
        >
          <ActivityIndicator size={20} color={colors.price} />
        </Animated.View>
      )}
    </View>
  );
}

/**
 * At drop 0 the disc lies its own height above the frame, whose hidden overflow cuts it off. It
 * takes no touches, so the rows under it can still be pressed.
 */
const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  disc: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: disc,
    height: disc,
    borderRadius: disc / 2,
    backgroundColor: colors.surface,
    boxShadow: '0 1px 6px rgba(0,0,0,0.2)',
    pointerEvents: 'none',
  },
});
