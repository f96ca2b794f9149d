import { createContext, useContext, useState, type ReactNode } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { NavContext, navOf, useNav } from './useNav';

const Chosen = createContext(true);

/** Stands around a tab; `value` says whether it is the chosen one. */
export function TabFocus({ value, children }: { value: boolean; children: ReactNode }) {
  const frame = useNav();
  const isInFront = useNewest(() => value && frame.isInFront());
  const [nav] = useState(() => navOf(isInFront));
  return (
    <Chosen value={value}>
      <NavContext value={nav}>{children}</NavContext>
    </Chosen>
  );
}

/** Whether the tab that a screen stands in is the chosen one; true outside a tab frame. */
export const useTabFocused = () => useContext(Chosen);
