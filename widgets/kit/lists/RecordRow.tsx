/*
 * Draws one entry of an account's history: title and time on the left, the amount on the right.
 * The amount's look follows from its sign unless the caller gives a colour.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { hairline, scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';

type Props = {
  leftText?: string;
  time?: string;
  /** The amount, usually with its sign: what comes in is red. */
  rightText?: string;
  /** Draws the amount small and bold in this colour, whatever its sign. */
  color?: string;
  /**
   * Comes last in the row's styles, so it can replace the fixed width, as MonthSection does.
   */
  viewStyle?: StyleProp<ViewStyle>;
};

/** One line of an account's history. */
export function RecordRow({ leftText, time, rightText, color, viewStyle }: Props) {
  // The order of the amount's styles matters: a given colour comes after the income red and wins
  // over it.
  return (
    <View style={[styles.row, viewStyle]}>
      <View style={styles.left}>
        <Text numberOfLines={1} style={styles.title}>
          {leftText}
        </Text>
        <Text style={styles.time}>{time}</Text>
      </View>
      <Text
        style={[
          styles.amount,
          isIncome(rightText) && styles.income,
          color && [styles.plain, { color }],
        ]}
      >
        {rightText}
      </Text>
    </View>
  );
}

/**
 * Goes by the leading number: '+12.00' and '0' count as income, '-3.50' doesn't. A missing amount,
 * or one that begins with a currency sign, parses to NaN, which fails the comparison and keeps the
 * usual colour.
 */
const isIncome = (amount: string | undefined) => parseFloat(amount ?? '') >= 0;

/**
 * The left side may shrink, so a long title is cut to its one line before it pushes the amount
 * out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: SCREEN_WIDTH - 48,
    height: scaleSize(60),
    borderBottomWidth: hairline,
    borderColor: colors.page,
  },
  left: { flexShrink: 1, marginRight: 12 },
  title: { fontSize: type.body, color: colors.text },
  time: { marginTop: 2, fontSize: 11, color: colors.textFaint },
  amount: { fontSize: type.header, color: colors.text },
  income: { color: colors.price },
  plain: { fontSize: type.body, fontWeight: 'bold' },
});
