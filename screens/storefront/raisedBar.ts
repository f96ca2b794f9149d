import type { ViewStyle } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { colors, space } from '@/core/look/theme';

/** The white row that lies over the foot of a shop's or a circle's picture. */
export const raisedBar = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  height: scaleSize(44),
  paddingHorizontal: space.edge,
  borderTopLeftRadius: 12,
  borderTopRightRadius: 12,
  backgroundColor: colors.surface,
} satisfies ViewStyle;
