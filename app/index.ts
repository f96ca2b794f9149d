import './firstRead';

import { startApp } from '@/platform/startApp';
import { settings } from '@/core/settings';
import { provideRoot } from './AppRoot';
import { openTesterDoor } from './testerDoor';

const appRegistryRecord = { name: 'VelmarApp', displayName: 'VelmarApp' };

if (!__DEV__ && !settings.sandbox) {
  for (const output of ['log', 'info', 'warn', 'debug', 'error', 'assert'] as const) {
    console[output] = () => undefined;
  }
}

if (settings.sandbox) openTesterDoor();
startApp(appRegistryRecord.name, provideRoot);
