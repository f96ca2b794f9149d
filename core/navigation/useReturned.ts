import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { useTabFocused } from './tabFocus';

/** Runs when this screen or tab comes to the front again, however what lay above it was closed. */
export function useReturned(run: () => unknown) {
  const newest = useNewest(run);
  const navigation = useContext(NavigationContext);
  const inChosenTab = useTabFocused();
  const away = useRef(false);
  useEffect(() => {
    const look = () => {
      const wasAway = away.current;
      away.current = !inChosenTab || !navigation?.isFocused();
      if (wasAway && !away.current) newest();
    };
    look();
    const stops = [navigation?.addListener('focus', look), navigation?.addListener('blur', look)];
    return () => stops.forEach((stop) => stop?.());
  }, [navigation, inChosenTab, newest]);
}
