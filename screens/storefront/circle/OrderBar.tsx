/*
 * Draws the heading of the circle's posts with a switch between two orders beside it. The parent
 * owns the choice: a press only calls `choose`, and the switch moves when a new `order` comes
 * back.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { raisedBar } from '../raisedBar';

/**
 * The numbers are the values handed to `choose`, and they stand in the order of the tabs on
 * screen. Without `as const` they would widen to `number`.
 */
const orders = [
  [1, '最热'],
  [0, '最新'],
] as const;

/**
 * Comes out as 1 | 0. Another pair in `orders` would widen this type and add a tab at once.
 */
export type Order = (typeof orders)[number][0];

/**
 * Pressing the tab that is already chosen calls `choose` too, so the parent must bear the same
 * value twice.
 */
export function OrderBar({ order, choose }: { order: Order; choose: (order: Order) => void }) {
  return (
    <View style={styles.bar}>
      <Text variant="large" bold accessibilityRole="header">
        生活圈
      </Text>
      <View style={styles.pill}>
        {orders.map(([by, label]) => (
          <TouchableOpacity
            key={by}
            accessibilityRole="tab"
            aria-selected={by === order}
            hitSlop={{ top: 10, bottom: 10 }}
            style={[styles.order, by === order && styles.chosen]}
            onPress={() => choose(by)}
          >
            <Text variant="small" color={by === order ? 'text' : 'faint'}>
              {label}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { ...raisedBar, paddingHorizontal: 16 },
  pill: { flexDirection: 'row', padding: 2, borderRadius: 16, backgroundColor: colors.page },
  order: {
    justifyContent: 'center',
    height: scaleSize(24),
    paddingHorizontal: 12,
    borderRadius: 14,
  },
  chosen: { backgroundColor: colors.surface },
});
