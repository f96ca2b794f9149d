/*
 * Sets a product's picture beside its title and price, with a place under the price for the
 * caller's own content. Totals prints labelled values in columns and can stand there, as in
 * ProductManageRow, or apart from the summary, as in OneDataPage.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PricedProduct } from '@/api/station/stationGoods';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import { BandedPicture } from '@/widgets/product/BandedPicture';

type Props = {
  product: PricedProduct;
  /** Equal prices stand once, not as a range. */
  onePrice?: boolean;
  /** Across the picture's foot. */
  band?: string;
  size?: number;
  /** Under the price. */
  children?: ReactNode;
};

const usualSize = scaleSize(72);

export function ProductSummary({ product, onePrice, band, size = usualSize, children }: Props) {
  const { productMainPictureUrl, productTitle, floorPrice, ceilingPrice } = product;
  // Only `onePrice` together with equal ends gives a single price: 10 and 10 show ￥10, but ￥10~￥10
  // without `onePrice`. The comparison is strict, so the texts '10' and '10.00' would still make a
  // range.
  const ranged = !onePrice || floorPrice !== ceilingPrice;
  return (
    <View style={styles.summary}>
      <BandedPicture uri={productMainPictureUrl} size={size} band={band} />
      <View style={styles.texts}>
        <Text variant="body" bold numberOfLines={2}>
          {productTitle}
        </Text>
        <View style={styles.foot}>
          <Text variant="label" color="price" bold>
            {ranged ? `￥${floorPrice}~￥${ceilingPrice}` : `￥${floorPrice}`}
          </Text>
          {children}
        </View>
      </View>
    </View>
  );
}

/**
 * The label is also the React key, so it must be unique within its column.
 */
type Total = readonly [label: string, value: string | number];

/** Small figures, in columns. */
export function Totals({ columns }: { columns: readonly (readonly Total[])[] }) {
  return (
    <View style={styles.columns}>
      {columns.map((totals, at) => (
        <View key={at} style={styles.column}>
          {totals.map(([label, value]) => (
            <Text key={label} variant="note" bold>{`${label}  ${value}`}</Text>
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * `texts` stretches to the picture's height, and its spacing keeps the title at the top and the
 * price at the foot.
 */
const styles = StyleSheet.create({
  summary: { flexDirection: 'row', gap: space.gap, padding: space.edge },
  texts: { flex: 1, justifyContent: 'space-between', gap: 4 },
  foot: { gap: 4 },
  columns: { flexDirection: 'row', justifyContent: 'space-between', gap: 6 },
  column: { flexShrink: 1, gap: 3 },
});
