import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { isClosingSeveral } from '.';
import { useNewest } from '@/core/hooks/useNewest';

/**
 * Runs `leave` once when the user leaves the screen, by whichever way: the header's arrow, the back
 * button, a gesture or the browser. Not when opening a deeper screen closes several at a time.
 */
export function useLeave(leave: (() => void) | undefined) {
  const navigation = useNavigation();
  const newest = useNewest(() => leave?.());
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        if (!isClosingSeveral()) newest();
      }),
    [navigation, newest],
  );
}
