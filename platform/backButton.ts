import { BackHandler } from 'react-native';

/** `handle` is asked first, before the navigator; true means that it took the press. */
export function onBackButton(handle: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handle);
  return () => subscription.remove();
}

/** On phones the navigator listens to the button itself. */
export function onScreenBack(_goBack: () => boolean) {}

/** For a browser's page after the app was left; on a phone nothing remains of it. */
export function releaseBackButton() {}
