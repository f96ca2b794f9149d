/*
 * Names the months that a ledger shows and draws one of them. The names come as pairs of a key and
 * a title. A section puts its title and both totals into one pressable bar, with the records under
 * it and a no-data note where the caller asks for it. Nothing is loaded or added up here.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { fieldsOf, format, timeOf } from '@/core/format/dates';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { RecordRow } from './RecordRow';

/** The months of a ledger, as the server names them: the picked one, else this one and the last. */
export function ledgerMonths(picked: string, today: number) {
  // An empty string counts as nothing picked. With '2024-05' the one entry is titled '2024-05月'.
  if (picked) return [{ of: 'assignMonth', title: `${picked}月` }] as const;
  const { year, month } = fieldsOf(today);
  return [
    { of: 'currentMonth', title: '本月' },
    { of: 'beforeMonth', title: format(timeOf(year, month - 1), 'yyyy-MM月') },
  ] as const;
}

type Props = {
  title: string;
  income: string;
  use: string;
  /**
   * The fields are spread into RecordRow as props, so their names must match its own.
   */
  rows: readonly { leftText: string; time: string; rightText: string }[];
  /** The month has no entries at all. */
  empty: boolean;
  onPressTitle: () => void;
};

/** One month of a ledger: its name and totals, then its entries. */
export function MonthSection({ title, income, use, rows, empty, onPressTitle }: Props) {
  // `empty` isn't worked out from `rows`: with no rows and `empty` false the bar stands alone.
  // Records are keyed by place, which does as long as RecordRow keeps no state.
  return (
    <>
      <Pressable role="button" style={styles.month} onPress={onPressTitle}>
        <Text variant="label" bold>
          {title}
        </Text>
        <IconFont name="more" size={scaleSize(9)} color={colors.textFaint} />
        <Text variant="note" style={styles.income}>
          {income}
        </Text>
        <Text variant="note">{use}</Text>
      </Pressable>
      {rows.map((row, index) => (
        <RecordRow key={index} {...row} viewStyle={styles.record} />
      ))}
      {empty && (
        <View style={styles.none}>
          <Text variant="small" color="faint">
            暂无数据
          </Text>
        </View>
      )}
    </>
  );
}

/**
 * The auto margin pushes both totals to the right. The auto width replaces RecordRow's fixed one,
 * so that the side margins decide how wide a record is.
 */
const styles = StyleSheet.create({
  month: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: scaleSize(40),
    paddingHorizontal: space.edge,
    backgroundColor: '#fafafa',
  },
  income: { marginLeft: 'auto', marginRight: 6 },
  record: { width: 'auto', marginHorizontal: space.edge },
  none: { alignItems: 'center', justifyContent: 'center', height: scaleSize(60) },
});
