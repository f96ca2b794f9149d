import { NativeModules } from 'react-native';

/** Under the name `Push` a build may hold the push service's SDK. */
type Push = { init: () => void; getRegistrationId: () => Promise<string> };

const sdk: Partial<Push> | undefined = NativeModules.Push;

/** The id under which messages reach this phone; none where the build has no push service. */
export async function registerPush(): Promise<string | undefined> {
  sdk?.init?.();
  return sdk?.getRegistrationId?.();
}
