/*
 * Supplies the parts laid over a shop's or circle's head picture: the darkened picture itself, an
 * icon button in white and a mark for reported things. They hold no state; what they show comes
 * from their props and the theme.
 */
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { accents, colors } from '@/core/look/theme';
import { Picture } from '@/widgets/kit/pictures/Picture';

/** A picture under a veil, for white texts and buttons; as dark without the picture. */
export function VeiledPicture({ uri, style }: { uri?: string; style?: StyleProp<ViewStyle> }) {
  // Order matters: the veil comes after the picture and so covers it. Without a picture it darkens
  // the grey ground instead.
  return (
    <View style={[styles.ground, style]}>
      {!!uri && <Picture uri={uri} style={StyleSheet.absoluteFill} />}
      <View style={styles.veil} />
    </View>
  );
}

type ButtonProps = { icon: IconName; label: string; onPress: () => void };

export function WhiteButton({ icon, label, onPress }: ButtonProps) {
  // The button has no text, so `label` is what a screen reader announces.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      style={styles.button}
      onPress={onPress}
    >
      <IconFont name={icon} size={scaleSize(18)} color={colors.textOnAccent} />
    </TouchableOpacity>
  );
}

/** Follows the name of what the viewer has reported. */
export function ReportedMark() {
  return (
    <View accessible accessibilityLabel="已举报">
      <IconFont name="jubao1" size={scaleSize(13)} color={accents.station.main} />
    </View>
  );
}

/**
 * `ground` is pinned to the top and both sides but has no height. The caller's `style` must give
 * one or a bottom, or the veil has nothing to fill.
 */
const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: '#9aa0aa' },
  veil: { flex: 1, backgroundColor: colors.backdrop },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(38),
    height: scaleSize(38),
  },
});
