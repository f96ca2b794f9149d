import './firstRead';

import { settings } from '@/core/settings';
import { startApp } from '@/platform/startApp';
import { provideRoot } from './AppRoot';

const appRegistryRecord = { name: 'VelmarApp', displayName: 'VelmarApp' };

if (!__DEV__ && !settings.sandbox) {
  for (const output of ['log', 'info', 'warn', 'debug', 'error', 'assert'] as const) {
    console[output] = () => undefined;
  }
}

// Spelled out, so that the builds that people get don't even contain it.
if (process.env.EXPO_PUBLIC_SANDBOX === '1') {
  (require('./testerDoor') as typeof import('./testerDoor')).openTesterDoor();
}
startApp(appRegistryRecord.name, provideRoot);
