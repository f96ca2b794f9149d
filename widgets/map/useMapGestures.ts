import { useEffect, useRef, type RefObject } from 'react';
import type { View } from 'react-native';

import { useNewest } from '@/core/hooks/useNewest';
import { usePanResponder } from '@/core/hooks/usePanResponder';
import { fingersOf, type Fingers } from '@/core/input/fingersOf';
import { ownFinger } from '@/platform/ownFinger';
import { useHoldPage } from '@/widgets/kit/page/holdPage';
import { useMouseWheel } from '@/widgets/kit/pickers/wheel/useMouseWheel';
import { carry, type Point } from './camera';
import type { MoveCamera } from './useCamera';

type Options = {
  view: RefObject<View | null>;
  /** For what a person does to the camera. */
  move: MoveCamera;
  /** Receives the offset from the middle. A map that takes no taps zooms on a double one. */
  onTap?: (offset: Point) => void;
};

const tremble = 5;
const doubleTap = 300;
/** A fling runs on as far as its speed would carry it in this many milliseconds. */
const coasting = 180;
const origin = { x: 0, y: 0 };

/** Drag, fling, pinch, wheel and taps. */
export function useMapGestures({ view, move, onTap }: Options) {
  const touch = useRef({ grip: undefined as Fingers | undefined, movedAt: 0, dragged: false });
  const middle = useRef(origin);
  const tappedAt = useRef(0);
  const holdPage = useHoldPage();
  useEffect(() => ownFinger(view.current), [view]);

  const fromMiddle = ({ x, y }: Point) => ({ x: x - middle.current.x, y: y - middle.current.y });

  // The map may have scrolled with its page.
  const measure = (then?: () => void) =>
    view.current?.measure((_x, _y, width, height, left, top) => {
      middle.current = { x: left + width / 2, y: top + height / 2 };
      then?.();
    });

  const zoomAt = (point: Point, closer: number, milliseconds?: number) =>
    move((camera) => carry(camera, fromMiddle(point), fromMiddle(point), closer), milliseconds);

  useMouseWheel(
    view,
    useNewest((pixels: number, pointer: Point) => measure(() => zoomAt(pointer, -pixels / 240))),
  );

  function tap(point: Point, at: number) {
    if (onTap) return measure(() => onTap(fromMiddle(point)));
    if (at - tappedAt.current < doubleTap) zoomAt(point, 1, 250);
    tappedAt.current = at;
  }

  const handlers = usePanResponder({
    onStartShouldSetPanResponder: () => true,
    // A drag that began on a marker.
    onMoveShouldSetPanResponderCapture: (_event, { dx, dy, numberActiveTouches }) =>
      numberActiveTouches > 1 || Math.hypot(dx, dy) > tremble,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant(event) {
      holdPage(true);
      touch.current = { grip: fingersOf(event), movedAt: 0, dragged: false };
      measure();
    },
    onPanResponderMove(event, { dx, dy }) {
      const { grip: before, dragged } = touch.current;
      const grip = fingersOf(event);
      if (!dragged && grip.count < 2 && Math.hypot(dx, dy) <= tremble) return;
      touch.current = { grip, movedAt: Date.now(), dragged: true };
      if (before?.count !== grip.count) return;
      const closer = before.spread && grip.spread ? Math.log2(grip.spread / before.spread) : 0;
      move((camera) => carry(camera, fromMiddle(before), fromMiddle(grip), closer));
    },
    onPanResponderTerminate: () => holdPage(false),
    onPanResponderRelease(_event, { vx, vy }) {
      holdPage(false);
      const { grip, movedAt, dragged } = touch.current;
      if (!grip) return;
      if (!dragged) return tap(grip, Date.now());
      const flung = grip.count === 1 && Date.now() - movedAt < 80 && Math.hypot(vx, vy) > 0.3;
      const run = { x: vx * coasting, y: vy * coasting };
      if (flung) move((camera) => carry(camera, origin, run), 3 * coasting);
    },
  });

  /** A mouse that dragged the map by a marker ends with a click on it. */
  const justDragged = useNewest(() => Date.now() - touch.current.movedAt < doubleTap);

  return { handlers, justDragged };
}
