import { useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';

import { colors } from '../core/theme';
import { hideSplash } from '../platform/splash';
import { OverlayHost } from '../widgets/kit/Overlay';
import { ToastHost } from '../widgets/kit/Toast';
import { Guide } from './Guide';
import { firstRouteOfKnownUser, type FirstRoute } from './start';

type Navigator = ComponentType<{ initialRouteName: FirstRoute }>;

/** Decides what the user sees first and lives as long as the app. */
export function AppRoot() {
  const [stage, setStage] = useState<'undecided' | 'guide' | FirstRoute>('undecided');
  const [Navigator, setNavigator] = useState<Navigator>();

  useEffect(() => {
    firstRouteOfKnownUser().then((route) => {
      setStage(route ?? 'guide');
      // The guide shows itself only when it knows whether there are pictures.
      if (route) hideSplash();
    });
    import('./Navigator').then((module) => setNavigator(() => module.default));
  }, []);

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics} style={styles.root}>
      {stage === 'guide' && <Guide onEnd={() => setStage('LoginPage')} />}
      {(stage === 'Main' || stage === 'LoginPage') && Navigator && (
        <Navigator initialRouteName={stage} />
      )}
      <OverlayHost />
      <ToastHost />
      {stage === 'undecided' && <View style={styles.root} />}
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: colors.surface },
});
