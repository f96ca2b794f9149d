import { Linking } from 'react-native';

/** Hands a number to the phone's dialler; the call is the user's to make. */
export async function callPhone(number: string) {
  try {
    // Not asked first: Android 11 and later deny knowing a dialler.
    await Linking.openURL(`tel:${number}`);
  } catch {
    // A device that can't call.
  }
}
