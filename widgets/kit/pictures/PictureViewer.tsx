/*
 * Shows pictures over the whole screen, to be turned by swiping and zoomed by pinch, double tap or
 * mouse wheel. `PictureViewer` supplies the overlay, and `Pages` handles the gestures through one
 * pan responder: `start` notes the grip, `move` zooms, pans or slides, and `release` decides
 * between turning a page, closing and a double tap. Zoom and slide live in a ref and animated
 * values, so following a finger needs no render; turning a page does, through `current`.
 */
import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Animated,
  Image,
  PanResponder,
  StyleSheet,
  useWindowDimensions,
  View,
  type GestureResponderEvent,
} from 'react-native';

import { now } from '@/core/clock';
import { useNewest } from '@/core/hooks/useNewest';
import { Text } from '@/core/look/Text';
import { type } from '@/core/look/theme';
import { statusBarHeight } from '@/core/navigation/headerHeight';
import { ownFinger } from '@/platform/ownFinger';
import { Overlay } from '@/widgets/kit/overlays/Overlay';
import { useMouseWheel } from '@/widgets/kit/pickers/wheel/useMouseWheel';
import { pictureSource } from './pictureSource';
import { inBounds, unzoomed, zoomAt, type Point, type Zoom } from './pictureZoom';

type Props = {
  /** Addresses, or names of our own pictures. */
  pictures: readonly string[];
  /** The one that is shown first. */
  first?: number;
  close: () => void;
};

/** Pictures over the whole screen for as long as it is mounted; a tap closes it. */
export function PictureViewer(props: Props) {
  return (
    <Overlay onBack={props.close}>
      <StatusBar style="light" />
      <Pages {...props} />
    </Overlay>
  );
}

/**
 * A single tap closes only after this many milliseconds, since a second tap may follow and mean a
 * zoom.
 */
const doubleTapWithin = 250;
/**
 * A finger that strays no further than this still counts as tapping.
 */
const slop = 8;

/**
 * `middle` is measured from the middle of the window; `apart` is 0 for a single finger.
 */
type Fingers = { middle: Point; apart: number; count: number };

function Pages({ pictures, first = 0, close }: Props) {
  const window = useWindowDimensions();
  const [current, setCurrent] = useState(first);
  const [slide] = useState(() => new Animated.Value(0));
  const [drawn] = useState(() => ({
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }));
  // The zoom that gestures calculate with; `drawn` merely shows it. Change it through `setZoom`,
  // which keeps it in bounds and the two in step.
  const zoom = useRef(unzoomed);
  const setZoom = (next: Zoom) => {
    zoom.current = inBounds(next, window);
    drawn.scale.setValue(zoom.current.scale);
    drawn.x.setValue(zoom.current.x);
    drawn.y.setValue(zoom.current.y);
  };

  // Where the fingers were when their number last changed, and the picture's zoom then.
  const grip = useRef<Fingers & { zoom: Zoom }>(undefined);
  const tap = useRef<{
    startedAt: number;
    moved: boolean;
    pinched: boolean;
    /**
     * Set from a first tap until a second one comes; its presence is what makes the next tap a
     * double one.
     */
    closing?: ReturnType<typeof setTimeout>;
  }>({ startedAt: 0, moved: false, pinched: false });
  // Stops a pending close when the viewer goes away by another road, such as the back button. It
  // holds on to the object from the first render, so `tap.current` must be altered in place and
  // not replaced.
  useEffect(() => {
    const { current: last } = tap;
    return () => clearTimeout(last.closing);
  }, []);

  const fingersOf = ({ nativeEvent: { touches } }: GestureResponderEvent): Fingers => {
    const points = touches.slice(0, 2).map(({ pageX, pageY }) => ({
      x: pageX - window.width / 2,
      y: pageY - window.height / 2,
    }));
    // With one touch, `other` falls back to `one`, so the middle is that finger; with none, both
    // are the origin. In a window 400 wide, touches at 100 and 300 become -100 and 100: middle 0,
    // 200 apart.
    const [one = { x: 0, y: 0 }, other = one] = points;
    return {
      middle: { x: (one.x + other.x) / 2, y: (one.y + other.y) / 2 },
      apart: Math.hypot(one.x - other.x, one.y - other.y),
      count: points.length,
    };
  };

  const start = useNewest((event: GestureResponderEvent) => {
    // Leaves `closing` as it is, for `release` has to see that a first tap is still waiting.
    Object.assign(tap.current, { startedAt: now(), moved: false, pinched: false });
    grip.current = { ...fingersOf(event), zoom: zoom.current };
  });
  const move = useNewest((event: GestureResponderEvent) => {
    const fingers = fingersOf(event);
    // A finger that joins or leaves starts a new grip, so the picture doesn't jump with the
    // middle. Within a grip, zoom and position are worked out from its beginning and not from the
    // last move, so small errors don't add up.
    if (grip.current?.count !== fingers.count) {
      grip.current = { ...fingers, zoom: zoom.current };
    }
    const { middle: from, apart, zoom: before } = grip.current;
    const { middle: to } = fingers;
    // Holds until the next gesture starts, so the finger left over from a pinch can't slide or
    // turn the page.
    if (fingers.count > 1) tap.current.pinched = true;
    // Once set, `moved` stays: a finger that returns to where it began is no tap.
    if (tap.current.pinched || Math.hypot(to.x - from.x, to.y - from.y) > slop) {
      tap.current.moved = true;
    }
    if (fingers.count > 1) {
      // Takes back a slide that one finger began before the second landed.
      slide.setValue(0);
      setZoom(zoomAt(before, (before.scale * fingers.apart) / apart, from, to));
    } else if (before.scale > 1) {
      setZoom({ ...before, x: before.x + to.x - from.x, y: before.y + to.y - from.y });
    } else if (tap.current.moved && !tap.current.pinched) slide.setValue(to.x - from.x);
  });
  const release = useNewest((dx: number, vx: number) => {
    const { startedAt, moved, pinched, closing } = tap.current;
    slide.setValue(0);
    if (moved) {
      if (zoom.current.scale > 1 || pinched) return;
      // A quarter of the width or a quick flick is enough. In a window 400 wide, a drag of -120
      // turns the page, and the sign of -1 makes `next` one higher; past either end the page
      // stays.
      const turned = Math.abs(dx) > window.width / 4 || Math.abs(vx) > 0.3;
      const next = current - (turned ? Math.sign(dx) : 0);
      if (next !== current && next >= 0 && next < pictures.length) setCurrent(next);
      return;
    }
    // A long press neither closes nor zooms.
    if (now() - startedAt > 500) return;
    if (closing === undefined) {
      tap.current.closing = setTimeout(close, doubleTapWithin);
      return;
    }
    clearTimeout(closing);
    // Otherwise the next single tap would be taken for a second one.
    tap.current.closing = undefined;
    const at = grip.current?.middle ?? { x: 0, y: 0 };
    // A double tap switches between unzoomed and 2.5 times, around the point that was tapped.
    setZoom(zoom.current.scale > 1 ? unzoomed : zoomAt(unzoomed, 2.5, at));
  });
  const [gestures] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant: start,
      onPanResponderMove: move,
      onPanResponderRelease: (_, { dx, vx }) => release(dx, vx),
      onPanResponderTerminate: () => slide.setValue(0),
    }),
  );
  const ground = useRef<View>(null);
  useEffect(() => ownFinger(ground.current), []);
  // The exponential makes equal wheel steps multiply the scale equally: -100 pixels enlarge by
  // about 1.28, and 100 pixels back undo it, as long as no bound was met.
  const roll = useNewest((pixels: number) =>
    setZoom(zoomAt(zoom.current, zoom.current.scale * Math.exp(-pixels / 400), { x: 0, y: 0 })),
  );
  useMouseWheel(ground, roll);

  // Mounts just the current page and its neighbours. At page 3 of a window 400 wide, pages 2, 3
  // and 4 lie at -400, 0 and 400 and slide together, while the zoom applies to the current one.
  return (
    <View ref={ground} style={styles.ground} {...gestures.panHandlers}>
      {pictures.map(
        (picture, index) =>
          Math.abs(index - current) <= 1 && (
            <Animated.View
              key={index}
              aria-hidden={index !== current}
              style={[
                styles.page,
                { left: (index - current) * window.width, width: window.width },
                { transform: [{ translateX: slide }] },
              ]}
            >
              <Animated.View
                style={[
                  styles.fill,
                  index === current && {
                    transform: [
                      { translateX: drawn.x },
                      { translateY: drawn.y },
                      { scale: drawn.scale },
                    ],
                  },
                ]}
              >
                <Picture picture={picture} />
              </Animated.View>
            </Animated.View>
          ),
      )}
      {pictures.length > 1 && (
        <Text style={styles.count}>
          {current + 1}/{pictures.length}
        </Text>
      )}
    </View>
  );
}

/**
 * Each page has its own loading state. `onLoadEnd` also comes after a failure, so the spinner
 * doesn't turn forever.
 */
function Picture({ picture }: { picture: string }) {
  const [loading, setLoading] = useState(true);
  return (
    <>
      {loading && <ActivityIndicator color="#fff" style={StyleSheet.absoluteFill} />}
      <Image
        source={pictureSource(picture)}
        resizeMode="contain"
        style={styles.fill}
        onLoadEnd={() => setLoading(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: '#000', overflow: 'hidden' },
  page: { position: 'absolute', top: 0, bottom: 0 },
  fill: { flex: 1 },
  count: {
    position: 'absolute',
    top: statusBarHeight + 16,
    alignSelf: 'center',
    fontSize: type.title,
    color: '#fff',
  },
});
