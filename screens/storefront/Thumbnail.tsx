import { View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { Picture } from '@/widgets/kit/pictures/Picture';

/** A square picture with rounded corners; a grey square without one. `size` is in design units. */
export function Thumbnail({ uri, size }: { uri?: string; size: number }) {
  const side = scaleSize(size);
  const square = { width: side, height: side, borderRadius: 6, backgroundColor: colors.page };
  return <View style={square}>{!!uri && <Picture uri={uri} style={square} />}</View>;
}
