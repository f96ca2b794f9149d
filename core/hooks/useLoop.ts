import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** Runs evenly from 0 to 1 in `duration` milliseconds, again and again; it rests at 0. */
export function useLoop(duration: number, running = true) {
  const [share] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!running) return;
    const loop = Animated.loop(
      Animated.timing(share, {
        toValue: 1,
        duration,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    loop.start();
    return () => {
      loop.stop();
      share.setValue(0);
    };
  }, [share, duration, running]);
  return share;
}
