import { Linking } from 'react-native';

import { isWebAddress } from './webAddress';

/** Shows a web address in the browser, or in the app registered for it; tells whether it could. */
export async function openLink(address: string) {
  if (!isWebAddress(address)) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}
