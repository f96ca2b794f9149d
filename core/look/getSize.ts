import { PixelRatio } from 'react-native';

import { SCREEN_WIDTH } from './ScreenScale';

/** The kit's lengths are given for a window 375 wide and follow the width alone. */
export const getSize = (length: number) => Math.trunc((SCREEN_WIDTH * length) / 375);

const ratio = PixelRatio.get();

/** The kit's thinnest line: one physical pixel, two where they are smallest. */
export const mOnePixel = (ratio === 3 ? 2 : 1) / ratio;
