/*
 * Draws the coloured card with this month's sales in large type and three smaller figures below.
 * It takes the dashboard's data as it is and formats nothing, so units and percent signs have to
 * be in the values or the titles.
 */
import { StyleSheet, View } from 'react-native';

import type { Dashboard } from '@/api/station/stationHome';
import { scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, space } from '@/core/look/theme';

export function SalesCard({ station }: { station: Dashboard }) {
  // With as const each pair stays a tuple, so title is known to be a string and can serve as the
  // key. As plain arrays, both parts would have the type of either.
  const figures = [
    ['上月销售额（元）', station.salesOfLastMonth],
    ['销售额环比', station.monthOnMonthSales],
    ['本月订单量', station.orderQuantityOfThisMonth],
  ] as const;
  return (
    <View style={styles.card}>
      <Text variant="label" color="white" bold>
        本月销售额
        <Text variant="note" color="white" bold>
          （元）
        </Text>
      </Text>
      <Text color="white" bold style={styles.sales}>
        {station.salesThisMonth}
      </Text>
      <View style={styles.figures}>
        {figures.map(([title, value]) => (
          <View key={title}>
            <Text variant="note" color="white" bold style={styles.title}>
              {title}
            </Text>
            <Text variant="title" color="white" bold style={styles.value}>
              {value}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Heights are set for the values and not left to the text, so the card is equally tall before and
 * after they arrive.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: space.gap,
    padding: scaleSize(18),
    borderRadius: 10,
    backgroundColor: accents.station.main,
  },
  sales: { height: scaleSize(42), lineHeight: scaleSize(42), fontSize: setSpText(24) },
  figures: { flexDirection: 'row', justifyContent: 'space-between', marginTop: scaleSize(12) },
  title: { opacity: 0.85 },
  value: { height: scaleSize(22), lineHeight: scaleSize(22), marginTop: 4 },
});
