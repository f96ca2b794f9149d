/*
 * Shows income records in one paged list, with a band above each month that carries its total and
 * opens the month picker. A month chain does the loading and supplies the rows, while this
 * component ties it to mounting, unmounting and the frame's `period`.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { IncomeMonth } from '@/api/enterprise/incomes';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import type { Period } from './IncomeFrame';
import { createMonthChain, type MonthSource } from './monthChain';
import { edge, noIncome } from './parts';

type Props<Entry, Data extends IncomeMonth> = {
  source: MonthSource<Entry, Data>;
  period: Period;
  /** Draws a record. */
  children: (entry: Entry) => ReactNode;
};

/** Records under a band for each month. */
export function IncomeMonthList<Entry, Data extends IncomeMonth>({
  source,
  period: { currentMonth, month, picked, pick, reset },
  children,
}: Props<Entry, Data>) {
  // Created once, so later changes to `source`, `month` or `picked` do not reach it; a new pick
  // comes with a new mount. The third argument confines the chain to a picked month, and
  // `undefined` lets it run back from the current one.
  const [chain] = useState(() =>
    createMonthChain(source, currentMonth, picked ? month : undefined),
  );
  useEffect(() => {
    void chain.start();
    // `stop` is handed over as a bare function, so it must work without `this`. Replies that
    // arrive afterwards no longer change the list.
    return chain.stop;
  }, [chain]);
  // The reset clears the pick in the frame but does not rebuild the chain, so the chain's own pull
  // has to return to the current month.
  const pull = () => {
    reset();
    chain.pull();
  };
  // The later `pull` replaces the chain's own, so a refresh takes the frame's month along.
  return (
    <PagedList list={{ ...chain, pull }} empty={noIncome} firstRows={14}>
      {(row) =>
        row.tag === 'record' ? (
          children(row.entry)
        ) : (
          <View style={styles.band}>
            <Pressable role="button" hitSlop={12} style={styles.month} onPress={pick}>
              <Text variant="label" bold>
                {row.month === currentMonth ? '本月' : row.month}
              </Text>
              <IconFont name="more" size={scaleSize(9)} color={colors.textFaint} />
            </Pressable>
            <Text variant="note">收入￥ {row.monthlyIncome}</Text>
          </View>
        )
      }
    </PagedList>
  );
}

const styles = StyleSheet.create({
  band: {
    alignItems: 'flex-start',
    justifyContent: 'center',
    gap: 2,
    height: scaleSize(56),
    paddingHorizontal: edge,
    backgroundColor: colors.page,
  },
  month: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
