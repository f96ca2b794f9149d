/*
 * Lets a row be dragged to the left off a button behind its right edge, and settles it open or
 * closed on release. `shift` is the drawn position and follows the finger without a render, while
 * `open` is the settled state, from which the next drag and the closing timer start. An open row
 * registers its `close` with `openSwipeRow`, so that a touch on another row can close it.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useNewest } from '@/core/hooks/useNewest';
import { usePanResponder } from '@/core/hooks/usePanResponder';
import { IconFont } from '@/core/look/IconFont';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { ownSwipe } from '@/platform/ownSwipe';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { closeOtherSwipeRow, noteSwipeRow } from './openSwipeRow';

type Props = {
  children: ReactNode;
  /** The uncovered button was pressed. The row stays open until `closeSwipeRow()`. */
  onAction: () => void;
  label?: string;
  /** A round button with the bin in place of the red box. */
  round?: boolean;
  /** The button looks as if it couldn't be used; it still reports its press. */
  dimmed?: boolean;
  /** Can't be swiped, as while a list is being edited. */
  locked?: boolean;
  /** How far it stands open. */
  width?: number;
  /** Milliseconds after which it closes by itself. */
  closesAfter?: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * With the default widths a row can be pulled further than it stands open, up to here; on release
 * it springs back to `-width`.
 */
const farthest = 100;
const slop = 8;

/** A row that slides to the left and uncovers one button. */
export function SwipeRow({
  children,
  onAction,
  label = '删除',
  round = false,
  dimmed = false,
  locked = false,
  width = round ? 48 : 60,
  closesAfter,
  style,
}: Props) {
  const [shift] = useState(() => new Animated.Value(0));
  const [open, setOpen] = useState(false);
  const frame = useRef<View>(null);
  // Set once a touch has moved mainly up or down, and cleared when the next touch starts, so a
  // scroll that later bends sideways doesn't become a swipe.
  const scrolling = useRef(false);

  const glide = useNewest((opens: boolean) => {
    setOpen(opens);
    const toValue = opens ? -width : 0;
    Animated.spring(shift, { toValue, speed: 20, bounciness: 0, useNativeDriver: false }).start();
  });
  // `openSwipeRow` compares this by identity, so it must stay the same function while the row is
  // open; otherwise a touch on the open row would close it as if it were another.
  const close = useNewest(() => glide(false));

  useEffect(() => ownSwipe(frame.current), []);
  useEffect(() => {
    if (!open) return;
    noteSwipeRow(close, true);
    // `locked` wins over `closesAfter`: a row that gets locked while open closes on the next timer
    // turn.
    const timer = closesAfter || locked ? setTimeout(close, locked ? 0 : closesAfter) : undefined;
    return () => {
      clearTimeout(timer);
      noteSwipeRow(close, false);
    };
  }, [open, locked, closesAfter, close]);

  // With `width` 60, an open row dragged by 25 stands at -35; dragged by -70 it stops at -100, and
  // by 80 at 0.
  const shiftAt = (dx: number) => Math.max(-farthest, Math.min(0, (open ? -width : 0) + dx));
  const swipe = usePanResponder({
    onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => {
      // What began as a scroll or a pull stays one.
      if (Math.abs(dy) > slop && Math.abs(dy) >= Math.abs(dx)) scrolling.current = true;
      // A closed row takes the touch only for a move to the left, an open one for either
      // direction.
      return !locked && !scrolling.current && (open ? Math.abs(dx) : -dx) > slop;
    },
    onPanResponderTerminationRequest: () => false,
    onPanResponderMove: (_, { dx }) => shift.setValue(shiftAt(dx)),
    // A quick flick is decided by its direction alone. A slower release opens the row beyond half
    // the width, so at 60 from below -30.
    onPanResponderRelease: (_, { dx, vx }) =>
      glide(Math.abs(vx) > 0.3 ? vx < 0 : shiftAt(dx) < -width / 2),
    onPanResponderTerminate: close,
  });

  return (
    <View
      ref={frame}
      style={[styles.frame, style]}
      onStartShouldSetResponderCapture={() => {
        scrolling.current = false;
        closeOtherSwipeRow(close);
        // The handler is there for its side effects; false leaves the touch to the children.
        return false;
      }}
    >
      {!locked && (
        <Animated.View
          style={[
            styles.behind,
            { opacity: shift.interpolate({ inputRange: [-12, 0], outputRange: [1, 0] }) },
          ]}
        >
          <DebouncedTouchable
            accessibilityLabel={label}
            style={[styles.action, { width }]}
            Click={onAction}
          >
            {round ? (
              <View style={styles.disc}>
                <IconFont name="delete" size={16} color={dimmed ? colors.disabled : colors.price} />
              </View>
            ) : (
              <View style={[styles.box, dimmed && styles.dimmed]}>
                <Text variant="title" color="white" bold>
                  {label}
                </Text>
              </View>
            )}
          </DebouncedTouchable>
        </Animated.View>
      )}
      <Animated.View {...swipe} style={{ transform: [{ translateX: shift }] }}>
        {children}
        {open && <Pressable accessibilityLabel="收起" style={styles.cover} onPress={close} />}
      </Animated.View>
    </View>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  behind: { position: 'absolute', top: 0, right: 0, bottom: 0 },
  action: { flex: 1, ...centred },
  box: { ...StyleSheet.absoluteFill, ...centred, backgroundColor: colors.price },
  dimmed: { opacity: 0.5 },
  disc: {
    ...centred,
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: colors.surface,
    boxShadow: '0 1px 4px rgba(0,0,0,0.15)',
  },
  cover: { ...StyleSheet.absoluteFill },
});
