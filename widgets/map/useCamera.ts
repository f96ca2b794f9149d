import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { between, type Camera } from './camera';

/** A camera that jumps or flies; whatever moves it ends the flight before. */
export function useCamera(first: () => Camera) {
  const [camera, setCamera] = useState(first);
  // Several moves of a finger may come between two drawings.
  const newest = useRef(camera);
  const stopFlight = useRef(() => {});
  useEffect(() => () => stopFlight.current(), []);

  function place(next: Camera) {
    newest.current = next;
    setCamera(next);
  }

  function move(step: (from: Camera) => Camera, milliseconds = 0) {
    stopFlight.current();
    const from = newest.current;
    const to = step(from);
    if (!milliseconds) return place(to);
    const share = new Animated.Value(0);
    share.addListener(({ value }) => place(between(from, to, value)));
    stopFlight.current = () => share.stopAnimation();
    Animated.timing(share, {
      toValue: 1,
      duration: milliseconds,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    }).start();
  }

  return { camera, move };
}

export type MoveCamera = ReturnType<typeof useCamera>['move'];
