import type { View } from 'react-native';

const slop = 5;

/**
 * Leaves swipes along one axis to a view, and the other axis to what scrolls around it. The browser
 * would go back in its history, lose the next tap, or end a mouse's drag with a click.
 */
export function ownSwipe(view: View | null, vertical = false) {
  const element: unknown = view;
  if (!(element instanceof HTMLElement)) return () => {};
  const watching = new AbortController();
  const { signal } = watching;
  type Point = { clientX: number; clientY: number };
  let start: Point | undefined;
  let ours: boolean | undefined;

  const down = (at?: Point) => {
    start = at;
    ours = undefined;
  };
  const move = (at?: Point) => {
    if (!start || !at || ours !== undefined) return;
    const [x, y] = [Math.abs(at.clientX - start.clientX), Math.abs(at.clientY - start.clientY)];
    if (Math.hypot(x, y) > slop) ours = vertical ? y > x : x > y;
  };

  element.style.touchAction = vertical ? 'pan-x' : 'pan-y';
  element.style.userSelect = 'none';
  element.addEventListener('touchstart', ({ touches }) => down(touches[0]), {
    signal,
    passive: true,
  });
  element.addEventListener(
    'touchmove',
    (event) => {
      move(event.touches[0]);
      if (ours && event.cancelable) event.preventDefault();
    },
    { signal, passive: false },
  );
  element.addEventListener('mousedown', down, { signal });
  element.addEventListener('mousemove', (event) => event.buttons === 1 && move(event), { signal });
  element.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  element.addEventListener(
    'click',
    (event) => {
      if (ours) event.stopPropagation();
      down();
    },
    { signal, capture: true },
  );
  return () => watching.abort();
}
