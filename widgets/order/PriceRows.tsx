import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { OrderPrices } from '@/api/shopping/orders';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';

export type PriceRow = {
  title: string;
  amount: string | number | undefined;
  deduction?: boolean;
  /** Under the title. */
  note?: string;
  /** After the amount. */
  end?: ReactNode;
};

/** The rows of an order's details, a customer's or a station's purchase. */
export const priceRowsOf = (
  prices: Partial<OrderPrices> = {},
  titles = { total: '商品合计', payable: '应付金额' },
): PriceRow[] => [
  { title: titles.total, amount: prices.totalAmount },
  { title: '包装费', amount: prices.packingFee },
  { title: '运费', amount: prices.freightAmount },
  { title: '活动优惠', amount: prices.activitiesDiscountAmount, deduction: true },
  { title: '优惠卷优惠', amount: prices.couponDiscountAmount, deduction: true },
  { title: '积分抵扣', amount: prices.integralCreditAmount, deduction: true },
  { title: '其他折扣', amount: prices.discountAmount, deduction: true },
  { title: '总金额', amount: prices.orderTotalAmount },
  { title: titles.payable, amount: prices.amountPayable },
];

/** Rows without an amount, or with none but zero, are left out; the last one is coloured. */
export function PriceRows({
  rows,
  color = colors.price,
}: {
  rows: readonly PriceRow[];
  color?: string;
}) {
  return (
    <View style={styles.rows}>
      {rows.map(({ title, amount, deduction, note, end }, index) => {
        const isLast = index === rows.length - 1;
        return (
          Number(amount || 0) !== 0 && (
            <View key={title} style={styles.row}>
              <View style={styles.title}>
                <Text variant="body">{title}</Text>
                {!!note && <Text variant="note">{note}</Text>}
              </View>
              <Text
                variant={isLast ? 'title' : 'body'}
                color={isLast ? color : 'faint'}
                bold={isLast}
              >
                {`${deduction ? '—' : ''}￥${amount}`}
              </Text>
              {end}
            </View>
          )
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { paddingVertical: scaleSize(8) },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: scaleSize(6) },
  title: { flex: 1, gap: 2 },
});
