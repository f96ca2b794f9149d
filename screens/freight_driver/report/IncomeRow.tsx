/*
 * Draws the heading and the single entries of the income list. An amount of zero or more gets a
 * plus sign in front of its display text, while a negative one gets no prefix here.
 */
import { StyleSheet, View } from 'react-native';

import type { Income } from '@/api/delivery/providerReports';
import { colors, space } from '@/core/look/theme';
import { BoxTitle } from '@/widgets/freight/OrderBox';
import { RecordRow } from '@/widgets/kit/lists/RecordRow';

export const IncomeTitle = () => (
  <View style={styles.title}>
    <BoxTitle>收入统计</BoxTitle>
  </View>
);

/**
 * `count` is the length of the whole list and decides with `index` which corners are round. With a
 * count of 1, index 0 is first and last at once, so all four corners are.
 */
type Props = { income: Income; index: number; count: number };

/** Together the rows look like one card. */
export const IncomeRow = ({ income, index, count }: Props) => (
  <View style={[styles.row, index === 0 && styles.first, index === count - 1 && styles.last]}>
    <RecordRow
      leftText={income.changeDescription}
      time={income.createTime}
      rightText={`${income.changAmount >= 0 ? '+' : ''}${income.changeAmountDisplay}`}
    />
  </View>
);

const styles = StyleSheet.create({
  title: { marginBottom: space.gap },
  row: { alignItems: 'center', backgroundColor: colors.surface },
  first: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  last: { borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
});
