import { createContext, useContext, useEffect } from 'react';
import { Platform } from 'react-native';

const ignore = (_held: boolean) => {};

export const HoldPage = createContext(ignore);

/**
 * Keeps the `Screen` around from scrolling while a finger drags something in it. An iPhone's page
 * takes the finger even from a view that has claimed it.
 */
export function useHoldPage() {
  const hold = useContext(HoldPage);
  useEffect(() => () => hold(false), [hold]);
  return Platform.OS === 'ios' ? hold : ignore;
}
