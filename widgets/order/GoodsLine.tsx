import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { MoneyText } from '@/widgets/kit/text/MoneyText';
import { Tappable } from './OrderCard';

type Props = {
  goods: {
    productStockPictureUrl?: string;
    productTitle: string;
    productAttribute?: string;
    itemPriceStr?: string;
    totalBuyAmount?: number;
  };
  boldAttribute?: boolean;
  /** Under the title: tags, a supplier's specifications. */
  children?: ReactNode;
  /** Left of the picture: a tick, which brings its own room. */
  before?: ReactNode;
  /** In the last line, in place of price and count. */
  note?: string;
  /** At the right end of the last line. */
  corner?: ReactNode;
  onPress?: () => void;
};

/** One bought thing: picture, title, specification, price and count. */
export function GoodsLine({
  goods,
  boldAttribute,
  children,
  before,
  note,
  corner,
  onPress,
}: Props) {
  const { productStockPictureUrl: picture, productTitle, productAttribute } = goods;
  const { itemPriceStr, totalBuyAmount } = goods;
  return (
    <Tappable onPress={onPress} style={styles.line}>
      {before && <View style={styles.before}>{before}</View>}
      {picture ? <Picture uri={picture} style={styles.picture} /> : <View style={styles.picture} />}
      <View style={styles.texts}>
        <Text variant="body" bold numberOfLines={2}>
          {productTitle}
        </Text>
        {!!productAttribute && (
          <Text variant="note" bold={boldAttribute} numberOfLines={1}>
            {productAttribute}
          </Text>
        )}
        {children}
        <View style={styles.last}>
          {itemPriceStr !== undefined && (
            <MoneyText amount={itemPriceStr} size={type.large} style={styles.price} />
          )}
          {totalBuyAmount !== undefined && <Text variant="note">X{totalBuyAmount}</Text>}
          {!!note && <Text variant="small">{note}</Text>}
          <View style={styles.corner}>{corner}</View>
        </View>
      </View>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: space.gap, paddingBottom: space.edge },
  before: { flexDirection: 'row', height: scaleSize(80), marginRight: -space.gap },
  picture: {
    width: scaleSize(80),
    height: scaleSize(80),
    borderRadius: 6,
    backgroundColor: colors.page,
  },
  texts: { flex: 1, gap: 4 },
  last: { flexDirection: 'row', alignItems: 'baseline', gap: space.edge, marginTop: 'auto' },
  price: { color: colors.text, fontWeight: 'bold' },
  corner: { marginLeft: 'auto' },
});
