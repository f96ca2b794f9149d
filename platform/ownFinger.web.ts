import type { View } from 'react-native';

/**
 * Leaves a finger to the view that it touched. The browser would go back in its history when it moves
 * to the right, and take the next tap as one that stops a fling.
 */
export function ownFinger(view: View | null) {
  const element: unknown = view;
  if (!(element instanceof HTMLElement)) return () => {};
  let start: Touch | undefined;
  const touch = ({ touches }: TouchEvent) => {
    start = touches[0];
  };
  const move = (event: TouchEvent) => {
    const now = event.touches[0];
    // A finger that only trembles is still a tap.
    const moved =
      start && now && Math.hypot(now.clientX - start.clientX, now.clientY - start.clientY);
    if (moved === undefined || moved > 3) event.preventDefault();
  };
  element.style.touchAction = 'none';
  element.addEventListener('touchstart', touch, { passive: true });
  element.addEventListener('touchmove', move, { passive: false });
  return () => {
    element.removeEventListener('touchstart', touch);
    element.removeEventListener('touchmove', move);
  };
}
