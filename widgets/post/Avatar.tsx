import { TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { Picture } from '@/widgets/kit/pictures/Picture';

type Props = {
  uri?: string;
  size: number;
  /** What a tap on it does, for those who can't see it. */
  label?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Someone's round picture; a grey disc without one. */
export function Avatar({ uri, size, label, onPress, style }: Props) {
  const side = scaleSize(size);
  const disc = { width: side, height: side, borderRadius: side / 2, backgroundColor: colors.line };
  const face = uri ? <Picture uri={uri} style={disc} /> : <View style={disc} />;
  if (!onPress) return <View style={style}>{face}</View>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      activeOpacity={0.8}
      hitSlop={6}
      style={style}
      onPress={onPress}
    >
      {face}
    </TouchableOpacity>
  );
}
