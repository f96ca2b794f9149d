/*
 * Offers three periods as tabs and shows customers, units sold and turnover for the period the
 * figures belong to. A period is an index into one shared table, which names both the tabs and the
 * figures; the caller keeps the choice and does the loading.
 */
import { StyleSheet, View } from 'react-native';

import type { SalesFigures } from '@/api/station/stationGoods';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';

/**
 * The position is the period's number, which OneDataPage also sends as `collation`: 0 for 今日, 1
 * for 7日, 2 for 30日. Inserting or moving an entry changes what is asked for.
 */
const periods = [{ title: '今日' }, { title: '7日' }, { title: '30日' }];

export const PeriodTabs = (props: { chosen: number; choose: (period: number) => void }) => (
  <StatusTabs {...props} tabs={periods} accent={accents.station} darkTitle style={styles.tabs} />
);

/** The period goes with the figures: after a failed load they are still those of the former one. */
export type FiguresOfPeriod = SalesFigures & { period: number };

export function PeriodFigures({ figures }: { figures: FiguresOfPeriod }) {
  const cells = [
    ['成交客户（人）', figures.transactionCustomers],
    ['销量（件）', figures.salesVolume],
    ['成交额（元）', figures.turnover],
  ] as const;
  // `period` must be 0, 1 or 2, or the lookup throws. Period 1 with 销量（件） reads 7日销量（件）.
  return (
    <View style={styles.card}>
      {cells.map(([title, value]) => (
        <View key={title} style={styles.cell}>
          <Text variant="note" bold>{`${periods[figures.period]!.title}${title}`}</Text>
          <Text variant="header" bold>
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { paddingHorizontal: scaleSize(48) },
  card: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    marginHorizontal: space.edge,
    paddingVertical: scaleSize(18),
    borderRadius: 8,
    backgroundColor: colors.surface,
  },
  cell: { alignItems: 'center', gap: 8 },
});
