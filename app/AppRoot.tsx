import { useEffect, useState, type ComponentType } from 'react';

import { hideSplash } from '../platform/splash';
import { AppFrame } from './AppFrame';
import { Guide } from './Guide';
import { firstRouteOfKnownUser, type FirstRoute } from './start';

type Navigator = ComponentType<{ initialRouteName: FirstRoute }>;

/** Fetched while the guide or the renewal is still on. */
const loadNavigator = () => import('./Navigator');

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
    loadNavigator().then((module) => setNavigator(() => module.default));
  }, []);

  return (
    <AppFrame>
      {stage === 'guide' && <Guide onEnd={() => setStage('LoginPage')} />}
      {(stage === 'Main' || stage === 'LoginPage') && Navigator && (
        <Navigator initialRouteName={stage} />
      )}
    </AppFrame>
  );
}
