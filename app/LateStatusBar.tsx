import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { statusBarHeight } from '@/core/navigation/headerHeight';

/**
 * Bars leave room for the status bar as it was at the start. A phone that was still opening its
 * window told of none then, and the app stands below the one that it tells of later.
 */
export function LateStatusBar() {
  const height = useSafeAreaInsets().top - statusBarHeight;
  return height > 0 && <View style={{ height }} />;
}
