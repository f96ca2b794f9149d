import type { View } from 'react-native';

/** Phones leave a swipe to the view that claims it. */
export const ownSwipe =
  (_view: View | null, _vertical = false) =>
  () => {};
