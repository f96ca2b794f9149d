/*
 * Draws a pressable row with a square picture on the left and a title, with an optional note under
 * it, on the right. It keeps no state and leaves the press to its caller.
 */
import { StyleSheet, View } from 'react-native';

import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { SquarePicture } from '@/widgets/kit/pictures/SquarePicture';

type Props = {
  /**
   * May be undefined; it is passed on to `SquarePicture` as it is.
   */
  picture?: string;
  /** Of the picture, in design units. */
  size?: number;
  /**
   * Cut off after `titleLines` lines, one unless the caller says otherwise.
   */
  title?: string;
  titleLines?: number;
  /**
   * When missing or empty, no line is drawn for it.
   */
  note?: string;
  onPress: () => void;
};

/** A circle, or one of the customer's own posts. */
export function PictureRow({ picture, size = 60, title, titleLines = 1, note, onPress }: Props) {
  // `size` is scaled here, so a caller that had scaled it already would scale it twice.
  return (
    <DebouncedTouchable style={styles.row} Click={onPress}>
      <SquarePicture uri={picture} side={scaleSize(size)} />
      <View style={styles.texts}>
        <Text variant="label" bold numberOfLines={titleLines}>
          {title}
        </Text>
        {!!note && (
          <Text variant="small" color="faint" numberOfLines={1}>
            {note}
          </Text>
        )}
      </View>
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.edge,
    marginHorizontal: space.edge,
    paddingVertical: space.gap,
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  texts: { flex: 1, gap: 6 },
});
