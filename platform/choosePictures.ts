import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

import { jpegQuality, staysUntouched } from './pictureEncoding';

export type Rect = { x: number; y: number; width: number; height: number };

export type Encoding = {
  /** From 0 to 1; 1 leaves a JPEG, PNG or GIF as it is unless something is cut off. */
  quality: number;
  /** The part to keep, in the picture's own pixels. */
  part?: Rect;
  /** The widest that the part may stay. */
  maxWidth?: number;
};

export type ChosenPicture = {
  uri: string;
  width: number;
  height: number;
  /** The picture as a data URI. */
  encode: (how: Encoding) => Promise<string>;
};

/** Photos from the phone's gallery or camera; none if the user left without any. */
export async function choosePictures(from: 'gallery' | 'camera', count: number) {
  if (from === 'camera' && !(await requestCameraPermissionsAsync()).granted) {
    throw new Error('no camera');
  }
  const { assets } = await (from === 'camera'
    ? launchCameraAsync({ mediaTypes: ['images'] })
    : launchImageLibraryAsync({
        mediaTypes: ['images'],
        allowsMultipleSelection: count > 1,
        selectionLimit: Number.isFinite(count) ? count : 0,
        orderedSelection: true,
      }));
  return (assets ?? []).map(({ uri, width, height, mimeType }): ChosenPicture => ({
    uri,
    width,
    height,
    async encode(how) {
      if (staysUntouched(mimeType, how)) {
        return `data:${mimeType};base64,${await new File(uri).base64()}`;
      }
      const { part, maxWidth = Infinity } = how;
      const work = ImageManipulator.manipulate(uri);
      if (part) {
        work.crop({ originX: part.x, originY: part.y, width: part.width, height: part.height });
      }
      if (part && part.width > maxWidth) work.resize({ width: maxWidth });
      const image = await work.renderAsync();
      const { base64 } = await image.saveAsync({
        base64: true,
        compress: jpegQuality(how),
        format: SaveFormat.JPEG,
      });
      return `data:image/jpeg;base64,${base64}`;
    },
  }));
}
