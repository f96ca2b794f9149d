import type { ViewProps } from 'react-native';

export type Taps = {
  /** A touch came. Its time is one of `performance.now()`. */
  begin: (at: number, x: number, y: number) => void;
  /** Whether one that hasn't come yet may. */
  foresee: (at: number, x: number, y: number) => boolean;
  /** Whether it may press anything. */
  count: () => boolean;
  /** Its press, if it was one, has been handled. */
  end: () => void;
};

/** When a person sees what is drawn now. A phone paints it in two frames, however busy JavaScript is. */
export const whenSeen = () => ({ at: performance.now() + 2000 / 60 });

/**
 * Properties of the view around everything. Nothing below hears where a touch begins that doesn't count;
 * it isn't claimed either, since then an iPhone wouldn't scroll with it, nor a map be dragged.
 */
export const touchHandlers = ({ begin, count, end }: Taps): ViewProps => ({
  onStartShouldSetResponderCapture(event) {
    const { timestamp, pageX, pageY } = event.nativeEvent;
    const now = performance.now();
    // Should a phone time its touches by another clock, no button would hear them.
    begin(Math.abs(now - timestamp) < 60_000 ? timestamp : now, pageX, pageY);
    if (!count()) event.stopPropagation();
    return false;
  },
  onTouchEnd: end,
  onTouchCancel: end,
});
