import type { NavigationProp, ParamListBase } from '@react-navigation/native';

type Screen = Pick<NavigationProp<ParamListBase>, 'isFocused' | 'addListener'>;

/**
 * Runs `open` after some milliseconds or, where other screens lie in front then, when the screen is
 * in front again.
 */
export function whenInFront(screen: Screen, after: number, open: () => void) {
  setTimeout(() => {
    if (screen.isFocused()) {
      open();
      return;
    }
    const stop = screen.addListener('focus', () => {
      stop();
      open();
    });
  }, after);
}
