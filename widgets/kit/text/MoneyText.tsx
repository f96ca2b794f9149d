import type { StyleProp, TextStyle } from 'react-native';

import { setSpText } from '@/core/look/ScreenScale';
import { splitAmount } from '@/core/format/money';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';

type Props = {
  /** As the server wrote it. */
  amount: string | number | null | undefined;
  /** Of the part before the point. */
  size?: number;
  /** Of the sign and the decimals. */
  small?: number;
  sign?: string;
  style?: StyleProp<TextStyle>;
};

/** An amount with its whole part drawn larger than the rest. */
export function MoneyText({ amount, size = setSpText(16), small, sign = '￥', style }: Props) {
  const [whole, decimals] = splitAmount(amount ?? '');
  return (
    <Text style={[{ fontSize: small ?? size * 0.7, color: colors.price }, style]}>
      {sign}
      <Text style={{ fontSize: size }}>{whole}</Text>
      {decimals}
    </Text>
  );
}
