import { Dimensions, PixelRatio } from 'react-native';

/** The height of the whole screen, system bars included, in physical pixels. */
export const RovaviZereruvezi = {
  getHeight: async () => Dimensions.get('screen').height * PixelRatio.get(),
};
