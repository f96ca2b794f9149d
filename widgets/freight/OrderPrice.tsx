/*
 * Shows money in one style, either a single amount or two joined by "~". `rangeOf` makes the pair
 * from an order.
 */
import { StyleSheet } from 'react-native';

import type { FreightPrice } from '@/api/delivery/freightOrders';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { MoneyText } from '@/widgets/kit/text/MoneyText';

type Range = readonly [least: string, most: string];

export const rangeOf = (order: FreightPrice): Range | undefined => {
  const { bargainingMinimumDisplay: least, bargainingMaximumDisplay: most } = order;
  // Both ends are needed: with one missing or empty there is no range.
  return least && most ? [least, most] : undefined;
};

type Props = { amount: string | Range | undefined; size?: number };

/** An amount, or a bargaining range. */
export function OrderPrice({ amount, size = type.header }: Props) {
  const money = (text?: string) => (
    <MoneyText amount={text} size={size} withoutPoint="small" style={styles.money} />
  );
  // A pair is an object; a string or undefined goes on as one amount, so ['100', '200'] alone gets
  // the "~".
  if (typeof amount !== 'object') return money(amount);
  return (
    <Text variant="body" style={styles.money}>
      {money(amount[0])}~{money(amount[1])}
    </Text>
  );
}

const styles = StyleSheet.create({ money: { color: colors.coral, fontWeight: 'bold' } });
