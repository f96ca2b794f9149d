/*
 * Draws a title with a star before it, in a row as wide as the screen less 40; it holds no state
 * and takes no press.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';

/**
 * `textStyle` lies under the row's own title style, so it can't change the size, weight or colour,
 * but it can add a margin, for one.
 */
type Props = { textTitle?: string; textStyle?: StyleProp<TextStyle> };

/** Stands above a group of pictures that a form asks for. */
export function RequiredSectionTitle({ textTitle, textStyle }: Props) {
  return (
    <View style={styles.row}>
      <Text style={styles.star}>* </Text>
      <Text style={[textStyle, styles.title]}>{textTitle}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: SCREEN_WIDTH - 40,
    height: scaleSize(44),
    backgroundColor: colors.surface,
  },
  star: { top: 1, fontSize: type.label, color: accents.customer.main },
  title: { fontSize: type.body, fontWeight: 'bold', color: colors.text },
});
