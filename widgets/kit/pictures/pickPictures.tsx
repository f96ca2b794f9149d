import { Keyboard } from 'react-native';

import { choosePictures, type ChosenPicture, type Rect } from '@/platform/choosePictures';
import { openOverlay } from '@/widgets/kit/overlays/Overlay';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import type { Size } from './cropping';
import { CropSheet } from './CropSheet';

type Options = {
  from?: 'gallery' | 'camera';
  /** The most pictures to choose; `Infinity` for any number. */
  count?: number;
  /** The frame to which a single picture is cut, in layout units. */
  crop?: Size;
  /** From 0 to 1; 1 sends JPEG, PNG and GIF files as they are. */
  quality?: number;
  /** In MB of the data URI. A larger picture is refused with a toast. */
  limit?: number;
  /** One picture that is too large refuses the whole pick. */
  allOrNone?: boolean;
};

/**
 * Lets the user choose photos and gives them as data URIs, in the order in which they were chosen;
 * none if the user changed their mind.
 */
export async function pickPictures({
  from = 'gallery',
  count = 1,
  crop,
  quality = 0.4,
  limit = 4,
  allOrNone = false,
}: Options = {}): Promise<string[]> {
  // An iPhone would bring it back over the crop sheet's buttons.
  Keyboard.dismiss();
  try {
    const chosen = await choosePictures(from, count);
    const pictures: string[] = [];
    for (const picture of chosen) {
      const part = crop && (await frame(picture, crop));
      if (crop && !part) continue;
      // Phones draw up to three pixels a unit.
      pictures.push(await picture.encode({ quality, part, maxWidth: crop && crop.width * 3 }));
    }
    const small = pictures.filter((picture) => picture.length / 1048576 <= limit);
    if (small.length === pictures.length) return pictures;
    ToastComponent.show(`图片太大，请选择小于${limit}MB的图`);
    return allOrNone ? [] : small;
  } catch {
    ToastComponent.show(from === 'camera' ? '无法使用相机' : '无法读取图片');
    return [];
  }
}

const frame = (picture: ChosenPicture, size: Size) =>
  new Promise<Rect | undefined>((resolve) => {
    const end = (part?: Rect) => {
      close();
      resolve(part);
    };
    const close = openOverlay(<CropSheet picture={picture} frame={size} onEnd={end} />, end);
  });
