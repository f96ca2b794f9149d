import 'expo';

import type { ComponentType } from 'react';
import { AppRegistry, LogBox } from 'react-native';

import { keepSplash } from './splash';

/** Registers the root screen under the name by which the phone's side starts it. */
export function startApp(name: string, provideRoot: () => ComponentType) {
  keepSplash();
  LogBox.ignoreAllLogs();
  AppRegistry.registerComponent(name, provideRoot);
}
