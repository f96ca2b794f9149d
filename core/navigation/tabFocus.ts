import { createContext, useContext } from 'react';

export const TabFocus = createContext(true);

/** Whether the tab that a screen stands in is the chosen one; true outside a tab frame. */
export const useTabFocused = () => useContext(TabFocus);
