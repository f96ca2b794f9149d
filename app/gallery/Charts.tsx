import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/core/look/Text';
import { accents, colors, space, type } from '@/core/look/theme';
import type { ChartOption } from '@/widgets/chart/chartOption';
import { ChartWebView } from '@/widgets/chart/ChartWebView';

const days = (count: number) =>
  Array.from({ length: count }, (_, index) => `03-${String(index + 1).padStart(2, '0')}`);
const palette = [colors.coral, '#B536FE', '#25DE89', '#FF9A67', accents.freight.main];
const kinds = ['商品销售', '快递代收', '快递代发', '房屋租赁', '跑腿', '其他'];
const ring = (values: number[]) =>
  ({
    type: 'ring',
    colors: palette,
    slices: values.map((value, index) => ({ name: kinds[index]!, value })),
  }) as const;

const charts: Record<string, ChartOption> = {
  一个月: {
    type: 'line',
    labels: days(31),
    values: days(31).map((_, day) => (((day * 37) % 23) * 61.5 + day * 20).toFixed(2)),
  },
  一周订单: {
    type: 'line',
    labels: Array(7).fill('•'),
    values: [3, 5, 0, 8, 6, 9, 4],
    areaColor: 'transparent',
    labelColor: '#0FADFC',
    smooth: false,
    points: false,
    columnLines: true,
    tooltip: false,
  },
  全部为零: { type: 'line', labels: days(7), values: Array(7).fill(0), valueAxis: false },
  没有数据: { type: 'line', labels: [], values: [] },
  收入: ring([820, 240, 0, 12, 8, 5]),
  占比: { ...ring([40, 25, 20, 9, 4, 2]), label: 'percent', legend: true, radius: [30, 68] },
  只有一项: ring([7]),
  没有收入: { ...ring([0, 0]), legend: true },
};

export default function Charts() {
  return (
    <ScrollView>
      {Object.entries(charts).map(([name, option]) => (
        <View key={name} style={styles.card}>
          <Text style={styles.name}>{name}</Text>
          <ChartWebView option={option} height={180} />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: space.gap, paddingBottom: space.gap, backgroundColor: colors.surface },
  name: { padding: space.edge, paddingBottom: 0, fontSize: type.title, color: colors.text },
});
