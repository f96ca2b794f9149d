import * as SecureStore from 'expo-secure-store';

/** As the key-value store, encrypted with a key that the phone protects. */
export const secretStore = {
  get: (key: string) => SecureStore.getItemAsync(key),
  set: (key: string, text: string) => SecureStore.setItemAsync(key, text),
  remove: (key: string): Promise<unknown> => SecureStore.deleteItemAsync(key),
};
