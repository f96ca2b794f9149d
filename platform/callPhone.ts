import { Linking } from 'react-native';

/** Hands a number to the phone's dialler; the call is the user's to make. */
export async function callPhone(number: string) {
  const address = `tel: ${number}`;
  try {
    if (await Linking.canOpenURL(address)) await Linking.openURL(address);
  } catch {
    // A device that can't call.
  }
}
