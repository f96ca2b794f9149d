/*
 * Draws one row as wide as the screen: a title at the left, then a picture or a text pushed to the
 * right, and an arrow on request. It holds no state; the props alone decide what is drawn, and a
 * press goes to the caller's handler. The height passes through `scaleSize`, so callers give
 * design units.
 */
import { Image, StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';

type Props = {
  /**
   * Left out, the touchable is disabled and the row only displays. The arrow doesn't depend on it.
   */
  click?: () => void;
  /** In design units. */
  height?: number;
  textTitle?: string;
  /**
   * Cut after two lines, and ignored while `imgUrl` holds a non-empty text.
   */
  rightText?: string;
  /** The address of a picture, in place of `rightText`. */
  imgUrl?: string;
  /**
   * Laid over the picture's own style, so what it sets wins, such as another size. Without
   * `imgUrl` it has no effect.
   */
  storeHeadImg?: StyleProp<ImageStyle>;
  isRightIcon?: boolean;
  /** While it is pressed. */
  opacity?: number;
};

export function SettingsRow({
  click,
  height = 40,
  textTitle,
  rightText,
  imgUrl,
  storeHeadImg,
  isRightIcon,
  opacity,
}: Props) {
  return (
    <DebouncedTouchable
      Click={click}
      opacity={opacity}
      disabled={!click}
      style={[styles.row, { height: scaleSize(height) }]}
    >
      <Text style={styles.title}>{textTitle}</Text>
      <View style={styles.right}>
        {imgUrl ? (
          <Image source={{ uri: imgUrl }} style={[styles.picture, storeHeadImg]} />
        ) : (
          <Text numberOfLines={2} style={styles.value}>
            {rightText}
          </Text>
        )}
        {isRightIcon && (
          <IconFont
            name="right_icon"
            size={scaleSize(6)}
            color={colors.textFaint}
            style={styles.arrow}
          />
        )}
      </View>
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: SCREEN_WIDTH,
    paddingHorizontal: 12,
    backgroundColor: colors.surface,
  },
  title: { fontSize: type.body, color: colors.text },
  right: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    marginLeft: scaleSize(20),
  },
  picture: { width: scaleSize(48.5), height: scaleSize(48.5), borderRadius: 4 },
  // Not aligned to the right: a browser would push the "…" of a cut text out of sight.
  value: { flexShrink: 1, fontSize: type.body, color: colors.textFaint },
  arrow: { marginLeft: scaleSize(4) },
});
