import { useEffect, useState, type ComponentType } from 'react';

import { hideSplash } from '@/platform/splash';
import { AppFrame } from './AppFrame';
import { Guide } from './Guide';
import Navigator from './Navigator';
import { firstRouteOfKnownUser, type FirstRoute } from './start';

/** Begins the app's one run and gives its root. */
export function provideRoot(): ComponentType {
  const firstRoute = firstRouteOfKnownUser();
  return function Root() {
    return <AppRoot firstRoute={firstRoute} />;
  };
}

/** Draws nothing until it is known what the user sees first, and lives as long as the app. */
function AppRoot({ firstRoute }: { firstRoute: ReturnType<typeof firstRouteOfKnownUser> }) {
  const [stage, setStage] = useState<'undecided' | 'guide' | FirstRoute>('undecided');
  useEffect(() => {
    firstRoute.then((route) => {
      setStage(route ?? 'guide');
      hideSplash();
    });
  }, [firstRoute]);
  if (stage === 'undecided') return null;
  return (
    <AppFrame>
      {stage === 'guide' ? (
        <Guide onEnd={() => setStage('LoginPage')} />
      ) : (
        <Navigator initialRouteName={stage} />
      )}
    </AppFrame>
  );
}
