import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import { MoneyText } from '@/widgets/kit/text/MoneyText';

type Props = {
  order: { totalAmount: string; totalDiscountAmount: string; freightAmount: string };
  due: { title: string; amount: string; sign?: string };
};

const money = { size: type.body, small: type.tiny, withoutPoint: 'small' } as const;

/** What the order on a card comes to. */
export function AmountsLine({ order, due }: Props) {
  const parts = [
    ['总价', order.totalAmount],
    ['优惠', order.totalDiscountAmount],
    ['运费', order.freightAmount],
  ];
  return (
    <View style={styles.line}>
      {parts.map(([title, amount]) => (
        <Text key={title} variant="tiny">
          {title}: <MoneyText amount={amount} {...money} size={type.note} style={styles.faint} />
        </Text>
      ))}
      <Text variant="note" color="text">
        {due.title}
        <MoneyText amount={due.amount} sign={due.sign} {...money} style={styles.due} />
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    columnGap: scaleSize(6),
    paddingBottom: space.gap,
  },
  faint: { color: colors.textFaint },
  due: { color: colors.text, fontWeight: 'bold' },
});
