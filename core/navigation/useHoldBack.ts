import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useRef } from 'react';

import { closeScreen, isClosingSeveral } from '.';

/**
 * While `holding`, every way of leaving the screen runs `instead`, mostly a question. Returns the
 * way out that isn't held: for the answer "yes", and for after saving.
 */
export function useHoldBack(holding: boolean, instead: () => void) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const released = useRef(false);
  usePreventRemove(holding, ({ data }) => {
    if (released.current || isClosingSeveral()) navigation.dispatch(data.action);
    else instead();
  });
  return () => {
    released.current = true;
    closeScreen(key);
  };
}
