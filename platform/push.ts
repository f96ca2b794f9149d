import { DeviceEventEmitter, NativeModules } from 'react-native';

/** Under the name `Push` a build may hold the push service's SDK. */
type Push = { init: (appKey: string) => void; getRegistrationId: () => Promise<string> };

/** What the server sends along with a notification. */
export type PushExtras = { orderNum?: string; eventType?: string };

const sdk: Partial<Push> | undefined = NativeModules.Push;

/** The id under which messages reach this phone; none where the build has no push service. */
export async function registerPush(): Promise<string | undefined> {
  sdk?.init?.(process.env.EXPO_PUBLIC_PUSH_APP_KEY ?? '');
  return sdk?.getRegistrationId?.();
}

/** Runs `handle` for each notification that the service reports. Returns how to stop. */
export function onNotification(handle: (extras: PushExtras) => void, _userId: string) {
  const listening = DeviceEventEmitter.addListener(
    'PushNotification',
    ({ extras }: { extras?: PushExtras }) => handle(extras ?? {}),
  );
  return () => listening.remove();
}
