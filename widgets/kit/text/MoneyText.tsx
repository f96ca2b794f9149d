import type { StyleProp, TextStyle } from 'react-native';

import { splitAmount } from '@/core/format/money';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';

type Props = {
  /** As the server wrote it. */
  amount: string | number | null | undefined;
  /** Of the part before the point. */
  size?: number;
  /** Of the sign and the decimals. */
  small?: number;
  /** Of the sign, where it differs from the decimals. */
  signSize?: number;
  /** How an amount without a point is drawn. */
  withoutPoint?: 'large' | 'small';
  sign?: string;
  style?: StyleProp<TextStyle>;
};

/** An amount with its whole part drawn larger than the rest. */
export function MoneyText({
  amount,
  size = type.large,
  small,
  signSize,
  withoutPoint = 'large',
  sign = '￥',
  style,
}: Props) {
  const [whole, decimals] = splitAmount(amount ?? '');
  return (
    <Text style={[{ fontSize: small ?? size * 0.7, color: colors.price }, style]}>
      {signSize ? <Text style={{ fontSize: signSize }}>{sign}</Text> : sign}
      {decimals || withoutPoint === 'large' ? (
        <Text style={{ fontSize: size }}>{whole}</Text>
      ) : (
        whole
      )}
      {decimals}
    </Text>
  );
}
