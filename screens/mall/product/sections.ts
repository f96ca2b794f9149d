import type { LayoutChangeEvent } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { headerHeight } from '@/core/navigation/headerHeight';

/** The height of the strip of tabs below a station's top bar. */
export const stripHeight = scaleSize(40);

export type Sections = ReturnType<typeof createSections>;

/** Where the page's sections begin: they are as high as their content, which loads bit by bit. */
export function createSections(purchase: boolean) {
  const heights = [0, 0, 0];
  const covered = purchase ? stripHeight : headerHeight;
  return {
    measure:
      (section: number) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        heights[section] = nativeEvent.layout.height;
      },
    /** The offsets at which all sections but the first lie right below the bars. */
    tops: () =>
      heights.map((_, section) =>
        Math.floor(heights.slice(0, section + 1).reduce((sum, each) => sum + each, 0) - covered),
      ),
  };
}
