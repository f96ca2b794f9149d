/*
 * Draws the part of a list that is near the middle of a wheel and feeds touches, mouse wheel and
 * accessibility actions to createWheel, which owns the position. The position moves the whole
 * column through an animated translation without a render; a render comes when another entry
 * passes the middle, to shift the drawn rows and the highlighted one. When the wheel rests,
 * onSelect is told, and the parent's selectedIndex comes back in through follow.
 */
import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState, type Ref } from 'react';
import { Animated, PanResponder, StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { useNewest } from '@/core/hooks/useNewest';
import { Text } from '@/core/look/Text';
import { ownFinger } from '@/platform/ownFinger';
import { useMouseWheel } from './useMouseWheel';
import { createWheel, flingSpeed } from './wheelMotion';

export type WheelHandle = {
  /** Stops a turning wheel on the entry that it shows, and reports that. */
  settle: () => void;
};

type Props = {
  ref?: Ref<WheelHandle>;
  list: readonly string[];
  selectedIndex: number;
  /** The wheel has come to rest on an entry after the user turned it. */
  onSelect: (index: number) => void;
  height: number;
  itemHeight: number;
  itemFontSize: number;
  itemTextColor: string;
  itemSelectedColor: string;
};

/** A column of entries that turns with a fling and always stops on one of them. */
export function WheelView({
  ref,
  list,
  selectedIndex,
  onSelect,
  height,
  itemHeight,
  itemFontSize,
  itemTextColor,
  itemSelectedColor,
}: Props) {
  const surface = useRef<View>(null);
  // The entry in the middle right now, also during a turn; selectedIndex changes only when the
  // parent changes it.
  const [passing, setPassing] = useState(selectedIndex);
  // The wheel is created once and keeps this function, while onSelect may be another one on each
  // render.
  const rest = useNewest(onSelect);
  const [wheel] = useState(() => createWheel(selectedIndex, { pass: setPassing, rest }));
  const gestures = useWheelGestures(wheel, itemHeight);
  // Also runs on mount, which gives the wheel its last index. An idle wheel jumps to the new
  // choice; a rolling one goes on, unless its goal lies beyond a list that became shorter.
  useLayoutEffect(
    () => wheel.follow(selectedIndex, list.length),
    [wheel, selectedIndex, list.length],
  );
  // An animation stopped like this doesn't count as finished, so an unmounted wheel reports no
  // choice.
  useEffect(() => () => wheel.position.stopAnimation(), [wheel]);
  useImperativeHandle(ref, () => ({ settle: wheel.settle }), [wheel]);
  useEffect(() => ownFinger(surface.current), []);
  // A hundred pixels turn one entry. Smaller steps add up while the wheel rolls, because its goal
  // keeps the fraction: from 4, two steps of 30 pixels aim at 4.3 and then 4.6, which ends on 5.
  useMouseWheel(
    surface,
    useNewest((pixels: number) => wheel.turn(pixels / 100)),
  );

  // passing can still point past the end just after the list has shrunk. An empty list gives 0.
  const middle = Math.max(0, Math.min(list.length - 1, passing));
  // Rows drawn on either side of the middle, with one to spare: a height of 200 and rows of 40
  // give ceil(2.5) + 1 = 4, so at most 9 rows.
  const reach = Math.ceil(height / itemHeight / 2) + 1;
  const first = Math.max(0, middle - reach);
  // Interpolation goes on in a straight line beyond 1: position 3 with rows of 40 gives -120.
  const translateY = wheel.position.interpolate({
    inputRange: [0, 1],
    outputRange: [0, -itemHeight],
  });
  return (
    <View
      {...gestures}
      ref={surface}
      accessible
      accessibilityRole="adjustable"
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      aria-valuetext={list[middle]}
      style={[styles.wheel, { height }]}
      onAccessibilityAction={({ nativeEvent }) =>
        wheel.turn(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
    >
      <Animated.View style={{ top: (height - itemHeight) / 2, transform: [{ translateY }] }}>
        {list.slice(first, middle + reach + 1).map((label, row) => {
          // At most 2 * reach + 1 rows are drawn in succession, so the remainder that serves as
          // key is unique among them.
          const index = first + row;
          return (
            <Text
              // A row that leaves at one end comes back at the other.
              key={index % (2 * reach + 1)}
              numberOfLines={1}
              style={[
                styles.entry,
                {
                  top: index * itemHeight,
                  height: itemHeight,
                  lineHeight: itemHeight,
                  fontSize: itemFontSize,
                  color: index === middle ? itemSelectedColor : itemTextColor,
                },
              ]}
              onPress={() => wheel.press(index)}
            >
              {label}
            </Text>
          );
        })}
      </Animated.View>
    </View>
  );
}

/**
 * Turns a finger's pixels into entries for the wheel. The responder is made once, so start and
 * samples last from one event to the next.
 */
function useWheelGestures(wheel: ReturnType<typeof createWheel>, itemHeight: number) {
  const entries = useNewest((pixels: number) => pixels / itemHeight);
  const [responder] = useState(() => {
    let start = 0;
    let samples: { at: number; y: number }[] = [];
    // Negative, because a finger moving down brings earlier entries: 2 pixels a millisecond over
    // rows of 40 is -0.05 entries. It also serves a terminated gesture, as the wheel would
    // otherwise stay held and ignore presses.
    const end = ({ nativeEvent }: GestureResponderEvent) =>
      wheel.release(-entries(flingSpeed(samples, nativeEvent.timestamp)));
    return PanResponder.create({
      // A touch on a turning wheel stops it, and presses no entry.
      onStartShouldSetPanResponderCapture: () => wheel.isMoving(),
      // Up to 3 pixels still count as a press on an entry.
      onMoveShouldSetPanResponder: (_event, { dy }) => Math.abs(dy) > 3,
      onPanResponderGrant: (_event, { dy }) => {
        // Adding dy back makes the first drag begin where the wheel stopped, without a jump.
        // Grabbed at 5 with dy 0 and rows of 40, a dy of -60 drags to 6.5.
        start = wheel.grab() + entries(dy);
        samples = [];
      },
      onPanResponderMove: ({ nativeEvent }, { dy }) => {
        samples = [...samples.slice(-20), { at: nativeEvent.timestamp, y: dy }];
        wheel.drag(start - entries(dy));
      },
      onPanResponderRelease: end,
      onPanResponderTerminate: end,
      // Keeps a scroll view around the wheel from taking over in the middle of a drag.
      onPanResponderTerminationRequest: () => false,
    });
  });
  return responder.panHandlers;
}

const styles = StyleSheet.create({
  wheel: { flex: 1, overflow: 'hidden', userSelect: 'none' },
  entry: {
    position: 'absolute',
    left: 0,
    right: 0,
    paddingHorizontal: 4,
    textAlign: 'center',
    userSelect: 'none',
  },
});
