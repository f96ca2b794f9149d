/*
 * Shows a picture under a fixed frame and lets the user drag and pinch it until the wanted part
 * lies inside. Touches on the stage go through the pan responder to `start` and `move`, which
 * compare the fingers with those of the event before and turn the difference into a new `placing`.
 * That state passes through `settled` at the start and after each change, so the frame stays
 * covered. The confirm button turns the placing into a part of the picture with `framedPart`,
 * while cancel calls `onEnd` without one.
 */
import { useContext, useRef, useState } from 'react';
import {
  Image,
  PanResponder,
  StyleSheet,
  TouchableOpacity,
  View,
  type GestureResponderEvent,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useNewest } from '@/core/hooks/useNewest';
import { fingersOf, type Fingers } from '@/core/input/fingersOf';
import { scaleSize, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { type } from '@/core/look/theme';
import type { ChosenPicture, Rect } from '@/platform/choosePictures';
import { ownFinger } from '@/platform/ownFinger';
import { framedPart, settled, type Placing, type Size } from './cropping';

type Props = {
  picture: ChosenPicture;
  /** Only its proportion counts. */
  frame: Size;
  /** The part that was framed; nothing if the user gave up. */
  onEnd: (part?: Rect) => void;
};

/** Lets a person move and pinch a picture under the frame to which it is cut. */
export function CropSheet({ picture, frame: { width, height }, onEnd }: Props) {
  // The larger zoom that still keeps the frame within both limits. On a screen of 375 by 800, a
  // 300 by 300 frame gives min(351 / 300, 480 / 300) = 1.17, so it is drawn 351 by 351.
  const zoom = Math.min((SCREEN_WIDTH - 24) / width, (SCREEN_HEIGHT * 0.6) / height);
  const frame = { width: width * zoom, height: height * zoom };
  // A scale of 0 lies below the smallest one allowed, so `settled` raises it until the picture
  // just fills the frame, centred.
  const [placing, setPlacing] = useState(() => settled(picture, frame, { scale: 0, x: 0, y: 0 }));
  const insets = useContext(SafeAreaInsetsContext);
  const fingers = useRef<Fingers>(undefined);

  const start = useNewest((event: GestureResponderEvent) => {
    fingers.current = fingersOf(event);
  });
  const move = useNewest((event: GestureResponderEvent) => {
    const before = fingers.current;
    const after = fingersOf(event);
    fingers.current = after;
    // When a finger joins or leaves, the middle of the fingers jumps. Such an event just becomes
    // the new base, or the picture would jump too. Past this line `before` is also known to exist.
    if (before?.count !== after.count) return;
    // Without a spread on both sides there is nothing to divide, and the move is a plain drag.
    const growth = before.spread && after.spread ? after.spread / before.spread : 1;
    // The offset grows with the scale, so the zoom is centred on the frame's middle; the drag is
    // added after. With x = 40, a growth of 1.5 and fingers 10 further right, x becomes 70. The
    // updater form builds on the latest placing even if several moves arrive before a render.
    setPlacing((placed: Placing) =>
      settled(picture, frame, {
        scale: placed.scale * growth,
        x: placed.x * growth + after.x - before.x,
        y: placed.y * growth + after.y - before.y,
      }),
    );
  });
  const [responder] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      // Refuses to give the gesture up when another view asks for it.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: start,
      onPanResponderMove: move,
    }),
  );

  // The stage centres both the picture and the cover, so an offset of 0 puts their middles
  // together, as `settled` assumes. The cover lets touches through to the stage.
  return (
    <View style={[styles.screen, { paddingBottom: insets?.bottom }]}>
      <View ref={ownFinger} style={styles.stage} {...responder.panHandlers}>
        <Image
          source={{ uri: picture.uri }}
          style={{
            position: 'absolute',
            width: picture.width * placing.scale,
            height: picture.height * placing.scale,
            transform: [{ translateX: placing.x }, { translateY: placing.y }],
          }}
        />
        <View style={styles.cover}>
          <View style={styles.shade} />
          <View style={styles.middle}>
            <View style={styles.shade} />
            <View style={[styles.frame, frame]} />
            <View style={styles.shade} />
          </View>
          <View style={styles.shade} />
        </View>
      </View>
      <View style={styles.bar}>
        <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={() => onEnd()}>
          <Text style={styles.label}>取消</Text>
        </TouchableOpacity>
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.button}
          onPress={() => onEnd(framedPart(picture, frame, placing))}
        >
          <Text style={styles.label}>确定</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000' },
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  middle: { flexDirection: 'row' },
  shade: { flex: 1, backgroundColor: 'rgba(0,0,0,0.6)' },
  frame: { borderWidth: 1, borderColor: '#fff' },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingBottom: scaleSize(24),
  },
  button: { paddingHorizontal: scaleSize(24), paddingVertical: scaleSize(16) },
  label: { fontSize: type.large, color: '#fff' },
});
