import { AppState, type ViewProps } from 'react-native';

export type Taps = {
  /** A touch came. Its time is one of `performance.now()`. */
  begin: (at: number, x: number, y: number) => void;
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

/** Properties of the view around everything: a touch that doesn't count is claimed, and presses nothing. */
export const touchHandlers = ({ begin, count, end }: Taps): ViewProps => ({
  onStartShouldSetResponderCapture({ nativeEvent }) {
    const { timestamp, pageX, pageY } = nativeEvent;
    ahead = Math.min(ahead, performance.now() - timestamp);
    begin(timestamp + ahead, pageX, pageY);
    return !count();
  },
  onTouchEnd: end,
  onTouchCancel: end,
});
