/*
 * Shows a floating button that is gone while the scroll value changes and returns once it has been
 * still for a moment. Each change restarts one timer, and only its running out brings the button
 * back.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, type Animated } from 'react-native';

import { pictures } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';

/**
 * In milliseconds from the last change: changes at 0, 100 and 200 bring the button back at 450.
 */
const restsAfter = 250;

/** Steps aside while the page moves. It goes by time: no event tells that a wheel or a jump has ended. */
export function PublishButton({
  scrolled,
  onPress,
}: {
  scrolled: Animated.Value;
  onPress: () => void;
}) {
  const [moving, setMoving] = useState(false);
  useEffect(() => {
    let rest: ReturnType<typeof setTimeout> | undefined;
    const listener = scrolled.addListener(() => {
      setMoving(true);
      clearTimeout(rest);
      rest = setTimeout(() => setMoving(false), restsAfter);
    });
    // Without this a timer still running would set state for a button that is gone, and a replaced
    // `scrolled` would keep its old listener.
    return () => {
      clearTimeout(rest);
      scrolled.removeListener(listener);
    };
  }, [scrolled]);
  // Stands after the hooks, which must run on every render. The component stays mounted, so the
  // timer can still bring the button back.
  if (moving) return null;
  return (
    <DebouncedTouchable accessibilityLabel="发帖" style={styles.button} Click={onPress}>
      <Image source={pictures.button_tie} style={styles.picture} />
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', bottom: scaleSize(48), alignSelf: 'center' },
  picture: { width: scaleSize(120), height: scaleSize(60) },
});
