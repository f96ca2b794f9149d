import { File, Paths } from 'expo-file-system';
import { isAvailableAsync, shareAsync } from 'expo-sharing';

import { isWebAddress } from './webAddress';

/** "unreachable": the download failed. "refused": it came, and the phone didn't keep it. */
export type Saving = 'saved' | 'unreachable' | 'refused';

const album = 'Tavimo';

async function download(address: string, folder: 'cache' | 'document', name: string) {
  if (!isWebAddress(address)) return undefined;
  try {
    const file = new File(Paths[folder], name.replace(/[/\\]/g, '_'));
    return await File.downloadFileAsync(address, file, { idempotent: true });
  } catch {
    return undefined;
  }
}

/** Keeps a document under `name`, ending included, and offers it to the apps that can open it. */
export async function saveFile(address: string, name: string): Promise<Saving> {
  const file = await download(address, 'document', name);
  if (!file) return 'unreachable';
  if (await isAvailableAsync()) void shareAsync(file.uri, { dialogTitle: name }).catch(() => {});
  return 'saved';
}

/** Puts a picture into the app's album of the gallery. */
export async function savePicture(address: string, name: string): Promise<Saving> {
  const file = await download(address, 'cache', name);
  if (!file) return 'unreachable';
  try {
    // Its import alone needs the phone's media store.
    const { Album, Asset, requestPermissionsAsync } = await import('expo-media-library');
    if (!(await requestPermissionsAsync(false, ['photo'])).granted) return 'refused';
    const known = await Album.get(album);
    await (known ? Asset.create(file.uri, known) : Album.create(album, [file.uri]));
    return 'saved';
  } catch {
    return 'refused';
  }
}
