import { useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

/**
 * Follows a page's `onScroll`. `scrolled` moves what fades without drawing the page again; `past`
 * says whether it is beyond `mark`.
 */
export function useScrolled(mark = Infinity) {
  const [scrolled] = useState(() => new Animated.Value(0));
  const [past, setPast] = useState(false);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    scrolled.setValue(nativeEvent.contentOffset.y);
    setPast(nativeEvent.contentOffset.y > mark);
  };
  return { scrolled, past, onScroll };
}

/** An opacity that goes from 0 to 1, or through `outputRange`, between two offsets. */
export const fading = (scrolled: Animated.Value, from: number, to: number, outputRange = [0, 1]) =>
  scrolled.interpolate({ inputRange: [from, to], outputRange, extrapolate: 'clamp' });
