import { Paths } from 'expo-file-system';

/** Deletes the files that the app can fetch or make again; fails if some couldn't be. */
export async function clearCache() {
  let failure: unknown;
  for (const entry of Paths.cache.list()) {
    try {
      entry.delete();
    } catch (error) {
      failure = error;
    }
  }
  if (failure) throw failure;
}
