import { Dimensions, PixelRatio } from 'react-native';

const { width, height } = Dimensions.get('window');
const ratio = PixelRatio.get();

/** The window as it was when the app started; turning the phone changes nothing. */
export const SCREEN_WIDTH = width;
export const SCREEN_HEIGHT = height;

/** Every size is drawn in a design of 375 by 667 units. */
const scale = Math.min(width / 375, height / 667);

export const scaleSize = (length: number) => Math.round(length * scale + 0.5);

export const setSpText = (size: number) => Math.round((size * scale + 0.5) * ratio) / ratio;

/** One physical pixel. For borders: a browser may round a view that thin down to nothing. */
export const hairline = 1 / ratio;
