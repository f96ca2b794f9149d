import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

/** Turns with the mouse wheel, and keeps the browser out of what a finger does here. */
export function useMouseWheel(view: RefObject<View | null>, turn: (pixels: number) => void) {
  useEffect(() => {
    const element: unknown = view.current;
    if (!(element instanceof HTMLElement)) return;
    const ending = new AbortController();
    const options = { passive: false, signal: ending.signal };
    const roll = (event: WheelEvent) => {
      event.preventDefault();
      turn(event.deltaY);
    };
    let startY = 0;
    const touch = ({ touches }: TouchEvent) => {
      startY = touches[0]?.clientY ?? 0;
    };
    // Otherwise the browser sees a fling of its own, and swallows the next tap to stop it.
    const drag = (event: TouchEvent) => {
      if (Math.abs((event.touches[0]?.clientY ?? 0) - startY) > 3) event.preventDefault();
    };
    element.style.touchAction = 'none';
    element.addEventListener('wheel', roll, options);
    element.addEventListener('touchstart', touch, options);
    element.addEventListener('touchmove', drag, options);
    return () => ending.abort();
  }, [view, turn]);
}
