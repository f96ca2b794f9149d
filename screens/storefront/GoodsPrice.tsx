import { type } from '@/core/look/theme';
import { MoneyText } from '@/widgets/kit/text/MoneyText';

/** In a station's lists the sign is as large as the whole yuan. */
export const GoodsPrice = ({ amount }: { amount?: string }) =>
  !!amount && (
    <MoneyText amount={amount} size={type.label} signSize={type.label} small={type.note} />
  );
