import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useNewest } from '@/core/hooks/useNewest';

/** Runs when this screen comes to the front again, however those above it were closed. */
export function useReturned(run: () => unknown) {
  const newest = useNewest(run);
  const navigation = useNavigation();
  useEffect(() => {
    let away = !navigation.isFocused();
    const stops = [
      navigation.addListener('blur', () => {
        away = true;
      }),
      navigation.addListener('focus', () => {
        if (away) newest();
        away = false;
      }),
    ];
    return () => stops.forEach((stop) => stop());
  }, [navigation, newest]);
}
