/*
 * Draws one task as a row: an optional picture, two lines of text cut to one line each, and a
 * button at the right. Only the button reacts to a press. Two looks depend on the wording passed
 * in, so changing a label can change the layout.
 */
import { Image, StyleSheet, View } from 'react-native';

import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';

type Props = {
  /** A picture's address. */
  img?: string;
  /** The task, its remark, and its button. */
  listLeft?: string;
  listLeft2?: string;
  listRight?: string;
  onClick?: () => void;
};

/**
 * The defaults stand in for undefined only; an empty string is shown as it is.
 */
export function TaskRow({
  img,
  listLeft = '每日签到',
  listLeft2 = '积分有奖',
  listRight = '去签到',
  onClick,
}: Props) {
  // The label picks the size: 立即签到 gets the 80 by 36 button with larger text, while 已签到 falls back
  // to 65 by 24.
  const large = listRight === '立即签到';
  // Each row has a line beneath it except the one titled 收藏商品.
  return (
    <View style={[styles.row, listLeft !== '收藏商品' && styles.lined]}>
      {!!img && <Image source={{ uri: img }} style={styles.picture} />}
      <View style={styles.texts}>
        <Text variant="label" numberOfLines={1}>
          {listLeft}
        </Text>
        <Text variant="note" numberOfLines={1}>
          {listLeft2}
        </Text>
      </View>
      <DebouncedTouchable
        hitSlop={10}
        Click={onClick}
        style={[styles.button, large && styles.large]}
      >
        <Text variant={large ? 'body' : 'note'} color="white">
          {listRight}
        </Text>
      </DebouncedTouchable>
    </View>
  );
}

/**
 * Each button's radius is half its height, 12 for 24 and 18 for 36, which keeps the ends round;
 * change the two together.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: scaleSize(66),
    marginHorizontal: scaleSize(14),
  },
  lined: { borderBottomWidth: hairline, borderColor: colors.page },
  picture: { width: scaleSize(24), height: scaleSize(24) },
  texts: { flex: 1, gap: 4 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(65),
    height: scaleSize(24),
    borderRadius: scaleSize(12),
    backgroundColor: colors.price,
  },
  large: { width: scaleSize(80), height: scaleSize(36), borderRadius: scaleSize(18) },
});
