/*
 * Makes one responder for the life of the component, so a gesture under way keeps its state when
 * the component is drawn again, while each callback looks up the handlers of the latest drawing.
 */
import { useState } from 'react';
import { PanResponder, type PanResponderCallbacks } from 'react-native';

import { useNewest } from './useNewest';

/** A pan responder that always runs the newest handlers: spread `panHandlers` on a view. */
export function usePanResponder(handlers: PanResponderCallbacks) {
  // Wrapped in a function, since useNewest keeps functions and the handlers are an object.
  const newest = useNewest(() => handlers);
  const [responder] = useState(() =>
    PanResponder.create({
      // Without a handler the view doesn't ask for the touch.
      onStartShouldSetPanResponder: (...at) =>
        newest().onStartShouldSetPanResponder?.(...at) ?? false,
      onMoveShouldSetPanResponder: (...at) =>
        newest().onMoveShouldSetPanResponder?.(...at) ?? false,
      onMoveShouldSetPanResponderCapture: (...at) =>
        newest().onMoveShouldSetPanResponderCapture?.(...at) ?? false,
      // Without a handler another view may take the gesture over.
      onPanResponderTerminationRequest: (...at) =>
        newest().onPanResponderTerminationRequest?.(...at) ?? true,
      onPanResponderGrant: (...at) => newest().onPanResponderGrant?.(...at),
      onPanResponderMove: (...at) => newest().onPanResponderMove?.(...at),
      onPanResponderRelease: (...at) => newest().onPanResponderRelease?.(...at),
      onPanResponderTerminate: (...at) => newest().onPanResponderTerminate?.(...at),
    }),
  );
  return responder.panHandlers;
}
