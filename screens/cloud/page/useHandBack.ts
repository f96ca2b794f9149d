import { useRef } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { useLeave } from '@/core/navigation/useLeave';

/** A value that the opener gets on leaving, and again when a late reply changes it after that. */
export function useHandBack<Value>(first: Value, tell?: (value: Value) => void) {
  const value = useRef(first);
  const left = useRef(false);
  useLeave(() => {
    left.current = true;
    tell?.(value.current);
  });
  return useNewest((change: (held: Value) => Value) => {
    value.current = change(value.current);
    if (left.current) tell?.(value.current);
  });
}
