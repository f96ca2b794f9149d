import type { View } from 'react-native';

/** Phones leave a finger to the view that it touched. */
export const ownFinger = (_view: View | null) => () => {};
