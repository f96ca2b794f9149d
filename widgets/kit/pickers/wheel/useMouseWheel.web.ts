/*
 * Passes the vertical roll of a mouse wheel over the view to turn, and keeps the page still
 * meanwhile.
 */
import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

export function useMouseWheel(
  view: RefObject<View | null>,
  turn: (pixels: number, pointer: { x: number; y: number }) => void,
) {
  useEffect(() => {
    const element: unknown = view.current;
    if (!(element instanceof HTMLElement)) return;
    const roll = (event: WheelEvent) => {
      event.preventDefault();
      turn(event.deltaY, { x: event.pageX, y: event.pageY });
    };
    // In a passive listener preventDefault has no effect, and the page would scroll along.
    element.addEventListener('wheel', roll, { passive: false });
    return () => element.removeEventListener('wheel', roll);
  }, [view, turn]);
}
