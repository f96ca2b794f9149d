import { View } from 'react-native';

import { colors } from '@/core/look/theme';
import { Picture } from './Picture';

type Props = { uri?: string; side: number; radius?: number; ground?: string };

/** A square that stays blank, in the colour of `ground`, without a picture. */
export function SquarePicture({ uri, side, radius = 6, ground = colors.page }: Props) {
  // Unlike a view, a browser's picture gives way in a full row.
  const square = {
    flexShrink: 0,
    width: side,
    height: side,
    borderRadius: radius,
    backgroundColor: ground,
  };
  return uri ? <Picture uri={uri} style={square} /> : <View style={square} />;
}
