/*
 * Draws a picture in a square of the given side, or a plain View of the same size, so the layout
 * keeps its shape without a picture.
 */
import { View } from 'react-native';

import { colors } from '@/core/look/theme';
import { Picture } from '@/widgets/kit/pictures/Picture';

type Props = { uri?: string; side: number; radius?: number };

/** A square that stays blank without a picture. */
export function GoodsPhoto({ uri, side, radius = 0 }: Props) {
  const square = { width: side, height: side, borderRadius: radius, backgroundColor: colors.line };
  // An empty uri is falsy and gives the blank square as well.
  return uri ? <Picture uri={uri} style={square} /> : <View style={square} />;
}
