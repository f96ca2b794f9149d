import { AppState, type ViewProps } from 'react-native';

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

/**
 * How far the clock of `performance.now()` is ahead of that of the touches, which on an iPhone stands
 * still while the phone sleeps. A touch is handled a little late: the smallest difference is the true one.
 */
let ahead = Infinity;
AppState.addEventListener('change', () => {
  ahead = Infinity;
});

/**
 * Properties of the view around everything. Nothing below hears where a touch begins that doesn't count;
 * it isn't claimed either, since then an iPhone wouldn't scroll with it, nor a map be dragged.
 */
export const touchHandlers = ({ begin, count, end }: Taps): ViewProps => ({
  onStartShouldSetResponderCapture(event) {
    const { timestamp, pageX, pageY } = event.nativeEvent;
    ahead = Math.min(ahead, performance.now() - timestamp);
    begin(timestamp + ahead, pageX, pageY);
    if (!count()) event.stopPropagation();
    return false;
  },
  onTouchEnd: end,
  onTouchCancel: end,
});
