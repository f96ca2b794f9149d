/*
 * Draws the order counts of the past week as a line chart, under a heading with the dates it
 * covers. The dates come from the clock of the device and the counts from the caller, so the two
 * agree only if the counts also end with yesterday.
 */
import { StyleSheet, View } from 'react-native';

import { now } from '@/core/clock';
import { format } from '@/core/format/dates';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import { ChartWebView } from '@/widgets/chart/ChartWebView';
import { OrderBox } from '@/widgets/freight/OrderBox';

/**
 * One day in milliseconds, the unit of the timestamps below.
 */
const day = 24 * 60 * 60 * 1000;

/** The seven days that end yesterday. */
export const lastWeek = (today: number) =>
  `${format(today - 7 * day, 'MM.dd')}—${format(today - day, 'MM.dd')}`;

/**
 * Missing counts become an empty list. Spreading the string of dots gives seven labels, one for
 * each day.
 */
export const WeekChart = ({ counts = [], color }: { counts?: number[]; color: string }) => (
  <OrderBox style={styles.card}>
    <View style={styles.head}>
      <Text variant="body">近一周订单曲线</Text>
      <Text variant="note">{lastWeek(now())}</Text>
    </View>
    <ChartWebView
      width={SCREEN_WIDTH - 2 * space.edge}
      height={scaleSize(170)}
      option={{
        type: 'line',
        labels: [...'•••••••'],
        values: counts,
        color,
        labelColor: color,
        areaColor: 'transparent',
        smooth: false,
        points: false,
        columnLines: true,
        tooltip: false,
      }}
    />
  </OrderBox>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: 0 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: space.edge,
    paddingBottom: 0,
  },
});
