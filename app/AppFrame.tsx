import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';

import { taps } from '@/core/input/taps';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { touchHandlers } from '@/platform/touches';
import { OverlayHost } from '@/widgets/kit/overlays/Overlay';
import { ToastHost } from '@/widgets/kit/overlays/Toast';
import { LateStatusBar } from './LateStatusBar';

/** A browser tells the edges only once something is drawn: until then there are none. */
const firstMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: SCREEN_WIDTH, height: SCREEN_HEIGHT },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

const handlers = touchHandlers(taps);

/** What lies around every screen: overlays above the navigator, toasts above those. */
export function AppFrame({ children }: { children: ReactNode }) {
  return (
    <SafeAreaProvider initialMetrics={firstMetrics} style={styles.frame}>
      <StatusBar style="dark" />
      <LateStatusBar />
      <View style={styles.fill} {...handlers}>
        {children}
        <OverlayHost />
      </View>
      <ToastHost />
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  frame: { flex: 1, backgroundColor: colors.surface },
});
