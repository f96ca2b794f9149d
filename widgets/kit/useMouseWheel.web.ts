import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

/** Turns with the mouse wheel, and keeps the page from scrolling under a finger or the wheel. */
export function useMouseWheel(view: RefObject<View | null>, turn: (pixels: number) => void) {
  useEffect(() => {
    const element: unknown = view.current;
    if (!(element instanceof HTMLElement)) return;
    element.style.touchAction = 'none';
    const roll = (event: WheelEvent) => {
      event.preventDefault();
      turn(event.deltaY);
    };
    element.addEventListener('wheel', roll, { passive: false });
    return () => element.removeEventListener('wheel', roll);
  }, [view, turn]);
}
