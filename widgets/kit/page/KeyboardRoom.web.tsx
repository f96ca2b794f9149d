import { useSyncExternalStore, type ReactNode } from 'react';
import { View } from 'react-native';

const viewport = typeof window === 'undefined' ? null : window.visualViewport;

/** What the keyboard covers of the page; a page that was zoomed in shows less for another reason. */
function keyboardHeight() {
  if (!viewport || viewport.scale > 1) return 0;
  return Math.max(0, Math.round(window.innerHeight - viewport.height - viewport.offsetTop));
}

// Measured only when the viewport changes: reading it makes the browser lay the page out.
let covered = 0;
const rooms = new Set<() => void>();

for (const event of ['resize', 'scroll']) {
  viewport?.addEventListener(event, () => {
    covered = keyboardHeight();
    rooms.forEach((redraw) => redraw());
  });
}

function subscribe(redraw: () => void) {
  rooms.add(redraw);
  return () => void rooms.delete(redraw);
}

type Props = {
  children: ReactNode;
  /** What the children keep clear at their foot anyway. */
  kept?: number;
};

/** Fills its parent and keeps its children out from under the keyboard, also one already open. */
export function KeyboardRoom({ children, kept = 0 }: Props) {
  const paddingBottom = Math.max(0, useSyncExternalStore(subscribe, () => covered) - kept);
  return <View style={{ flex: 1, paddingBottom }}>{children}</View>;
}
