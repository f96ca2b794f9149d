import type { FlatList } from 'react-native';

/**
 * Leaves a list where it is when its rows change place: the browser would scroll along with one that
 * moves. Otherwise it may, or what grows above would push away what is read.
 */
export function stayPut(list: FlatList | null) {
  const element: unknown = list?.getNativeScrollRef();
  if (!(element instanceof HTMLElement)) return;
  element.style.setProperty('overflow-anchor', 'none');
  requestAnimationFrame(() =>
    requestAnimationFrame(() => element.style.removeProperty('overflow-anchor')),
  );
}
