/*
 * Shows a provider's report figures as two cards of tiles, order counts in the first and rating,
 * punctuality and income in the second. Figures turns the report into two records of label and
 * value, and Tiles draws one record as one row. A label therefore serves as caption, React key and
 * accessibility text, and must be unique within its record.
 */
import { StyleSheet, View } from 'react-native';

import type { ProviderFigures } from '@/api/delivery/providerReports';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { OrderBox } from '@/widgets/freight/OrderBox';

type Props = { figures: ProviderFigures; rating: string; color: string };

/**
 * The tiles appear in the order in which the properties are written here, since Object.entries
 * keeps it for such keys.
 */
export function Figures({ figures, rating, color }: Props) {
  const orders = {
    今日订单: figures.todayOrderNum,
    本月订单: figures.theMonthOrderNum,
    累计订单: figures.totalOrderNum,
  };
  const results = {
    星级评分: rating,
    精准达: `${figures.punctualityRate}%`,
    总收益: `￥${figures.orderTotalAmountDisplay}`,
  };
  return (
    <>
      <Tiles title="订单统计" values={orders} color={color} />
      <Tiles values={results} color={color} />
    </>
  );
}

type TilesProps = { title?: string; values: Record<string, string | number>; color: string };

/**
 * Tiles share the width equally, and each but the first has a line on its left, so three tiles get
 * two dividers. A value of more than nine characters takes the other text variant: ￥12345.67 has
 * nine and stays 'header', ￥123456.78 has ten and becomes 'title'.
 */
const Tiles = ({ title, values, color }: TilesProps) => (
  <OrderBox title={title} style={styles.card}>
    {Object.entries(values).map(([label, value], index) => (
      <View
        key={label}
        accessible
        accessibilityLabel={`${label} ${value}`}
        style={[styles.tile, index > 0 && styles.parted]}
      >
        <Text
          variant={String(value).length > 9 ? 'title' : 'header'}
          bold
          color={color}
          numberOfLines={1}
        >
          {value}
        </Text>
        <Text variant="body">{label}</Text>
      </View>
    ))}
  </OrderBox>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', paddingHorizontal: 0, paddingVertical: scaleSize(14) },
  tile: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  parted: { borderLeftWidth: hairline, borderColor: colors.line },
});
