import { StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/core/look/ScreenScale';

export const headerHeightOf = (width: number, height: number, statusBar: number) =>
  height / width > 1.8 ? 66 + (statusBar * 2) / 3 : 66;

export const statusBarHeight = initialWindowMetrics?.insets.top ?? StatusBar.currentHeight ?? 0;

/** The height of every top bar, the status bar's place included. */
export const headerHeight = headerHeightOf(SCREEN_WIDTH, SCREEN_HEIGHT, statusBarHeight);
