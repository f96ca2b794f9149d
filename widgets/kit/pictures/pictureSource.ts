import type { ImageSourcePropType } from 'react-native';

import { pictures, type PictureName } from '@/core/look/pictures';

const isOurs = (name: string): name is PictureName => Object.hasOwn(pictures, name);

/** A picture given by one of our names or by an address. */
export const pictureSource = (
  nameOrAddress: string | undefined,
): ImageSourcePropType | undefined => {
  if (!nameOrAddress) return undefined;
  return isOurs(nameOrAddress) ? pictures[nameOrAddress] : { uri: nameOrAddress };
};
