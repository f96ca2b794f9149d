import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

import { useTabFocused } from './tabFocus';

/** Whether the screen around is the one that a person sees; true outside the navigator. */
export function useOnTop() {
  const navigation = useContext(NavigationContext);
  const tabFocused = useTabFocused();
  const screenFocused = useSyncExternalStore(
    (listener) => {
      const stops = [
        navigation?.addListener('focus', listener),
        navigation?.addListener('blur', listener),
      ];
      return () => stops.forEach((stop) => stop?.());
    },
    () => navigation?.isFocused() ?? true,
  );
  return tabFocused && screenFocused;
}
