import type { GestureResponderEvent } from 'react-native';

/** How many fingers are down; the middle of the first two on the screen, and how far apart they are. */
export type Fingers = { count: number; x: number; y: number; spread: number };

export function fingersOf({ nativeEvent }: GestureResponderEvent): Fingers {
  const [one = nativeEvent, other = one] = nativeEvent.touches;
  return {
    count: nativeEvent.touches.length,
    x: (one.pageX + other.pageX) / 2,
    y: (one.pageY + other.pageY) / 2,
    spread: Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY),
  };
}
