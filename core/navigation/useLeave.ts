import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { isClosingSeveral, isInStack } from '.';

/**
 * Runs `leave` once when the screen was left, by whichever way: the header's arrow, the back button,
 * a gesture, the browser, `closeScreen`. Not when `open` or `backPast` close several at a time.
 */
export function useLeave(leave: (() => void) | undefined) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const newest = useNewest(() => leave?.());
  useEffect(() => {
    let left = false;
    return navigation.addListener('beforeRemove', () => {
      if (isClosingSeveral()) return;
      // Changing the stack from inside this listener makes the navigator handle the action again.
      void Promise.resolve().then(() => {
        if (left || isInStack(key)) return;
        left = true;
        newest();
      });
    });
  }, [navigation, key, newest]);
}
