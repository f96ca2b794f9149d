import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';

import { colors } from '../core/theme';
import { OverlayHost } from '../widgets/kit/Overlay';
import { ToastHost } from '../widgets/kit/Toast';

/** What lies around every screen: overlays above the navigator, toasts above those. */
export function AppFrame({ children }: { children: ReactNode }) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics} style={styles.frame}>
      <StatusBar style="dark" />
      {children}
      <OverlayHost />
      <ToastHost />
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: colors.surface } });
