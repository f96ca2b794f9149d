/*
 * Draws a square that is filled and ticked when `on` is set; it keeps no state and handles no
 * press, so whatever surrounds it must do both.
 */
import { StyleSheet, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';

/** The small square of check boxes and paired choices. */
export function CheckMark({ on, color = colors.link }: { on: boolean; color?: string }) {
  // The `on` style comes last, so one colour replaces both the faint border and the surface
  // background.
  return (
    <View style={[styles.mark, on && { borderColor: color, backgroundColor: color }]}>
      {on && <IconFont name="duihao" size={scaleSize(6)} color={colors.textOnAccent} />}
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(12),
    height: scaleSize(12),
    borderWidth: hairline,
    borderColor: colors.textFaint,
    borderRadius: 2,
    backgroundColor: colors.surface,
  },
});
