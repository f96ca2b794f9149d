import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { useTabFocused } from '@/core/navigation/tabFocus';

type Reader = { inFront: () => boolean; reread: () => unknown };

const readers = new Set<Reader>();

/** Runs when a step that this screen took is refused, or its reply lost. `useLoaded` and lists have it. */
export function useReread(run: () => unknown) {
  const navigation = useContext(NavigationContext);
  const inChosenTab = useTabFocused();
  const inFront = useNewest(() => inChosenTab && (navigation?.isFocused() ?? false));
  const reread = useNewest(run);
  useEffect(() => {
    const reader = { inFront, reread };
    readers.add(reader);
    return () => void readers.delete(reader);
  }, [inFront, reread]);
}

/** Gives what makes the screen that is in front now read again later, if it is still open. */
export function rereadingOfFront() {
  const asking = [...readers].filter(({ inFront }) => inFront());
  return () => asking.forEach((reader) => readers.has(reader) && reader.reread());
}
