import { StyleSheet, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';

type Props = {
  on: boolean;
  /** Filled and ticked, for what is switched on or off; else a dot, for one of several. */
  tick?: boolean;
  color?: string;
  size?: number;
};

/** The circle beside a choice. The row around it takes the press and tells the role. */
export function RoundMark({ on, tick, color = colors.price, size = scaleSize(18) }: Props) {
  const disc = (across: number) => ({ width: across, height: across, borderRadius: across / 2 });
  return (
    <View
      style={[
        styles.ring,
        disc(size),
        on && { borderColor: color, backgroundColor: tick ? color : undefined },
      ]}
    >
      {on && tick && <IconFont name="duihao" size={size / 2} color={colors.textOnAccent} />}
      {on && !tick && <View style={[disc(size * 0.55), { backgroundColor: color }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderColor: '#ccc' },
});
