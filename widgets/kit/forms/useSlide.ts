import { useRef, useState } from 'react';
import { Animated } from 'react-native';

import { usePanResponder } from '@/core/hooks/usePanResponder';
import { ownFinger } from '@/platform/ownFinger';
import { moveSlide, type Slide } from './slide';

type Options = {
  /** How far the knob can go. */
  end: number;
  locked: boolean;
  /** The knob was let go at its end. */
  onEnd: () => void;
};

/**
 * The movement of a knob that is dragged to the right, and falls back when it is let go:
 * `<Animated.View {...knob} style={{ transform: [{ translateX: offset }] }}>`.
 */
export function useSlide({ end, locked, onEnd }: Options) {
  const [offset] = useState(() => new Animated.Value(0));
  const slide = useRef<Slide>({ offset: 0, seen: 0 });
  const moveTo = (next: Slide) => {
    slide.current = next;
    offset.setValue(next.offset);
  };
  const letGo = () => moveTo({ offset: 0, seen: 0 });
  const drag = usePanResponder({
    onStartShouldSetPanResponder: () => !locked,
    onPanResponderTerminationRequest: () => false,
    onPanResponderMove: (_event, { dx }) => moveTo(moveSlide(slide.current, dx, end)),
    onPanResponderRelease: () => {
      if (slide.current.offset === end) onEnd();
      letGo();
    },
    onPanResponderTerminate: letGo,
  });
  return { offset, knob: { ...drag, ref: ownFinger } };
}
