import { StyleSheet, View } from 'react-native';

import type { ProductName } from '@/api/shopping/mall';
import { hairline, scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { productIdOf } from './openProduct';
import { ProductCard, type ProductRecord } from './ProductCard';

export type SimilarGoods = ProductRecord &
  ProductName & {
    cloudStoreId?: string;
    productType?: number;
  };

export function SimilarTitle({ purchase }: { purchase?: boolean }) {
  return <Text style={styles.title}>{purchase ? '店铺相似款式' : '相似商品'}</Text>;
}

type RowProps = {
  item: SimilarGoods;
  first: boolean;
  /** It opens as a supplier's product. */
  purchase?: boolean;
  /** The card of a supplier's page, as wide as the screen. */
  wide?: boolean;
  source2?: 'order';
  /** What a customer's product is opened with. */
  source?: string;
};

export function SimilarRow({ item, first, purchase, wide, source2, source = '' }: RowProps) {
  const { push } = useNav();
  const width = wide ? SCREEN_WIDTH : SCREEN_WIDTH - 24;
  return (
    <View style={[styles.row, { width }]}>
      {!first && <View style={[styles.line, { marginLeft: width * (wide ? 0.36 : 0.43) }]} />}
      <ProductCard
        item={item}
        widths={width}
        source={wide ? 'purchase2' : ''}
        source2={source2}
        jumpToDetails={() =>
          push('ProductDetails', {
            // In these lists an `id` beside it may be another thing's.
            productId: item.productId || productIdOf(item),
            cloudStoreId: item.cloudStoreId ?? '',
            source: purchase ? 'purchase' : source,
            productType: item.productType === 1 ? 'movingGoods' : 'sellWell',
          })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    marginTop: 4,
    marginHorizontal: 12,
    paddingVertical: scaleSize(10),
    fontSize: type.title,
    fontWeight: 'bold',
    color: colors.text,
  },
  row: { alignSelf: 'center', paddingVertical: 4, backgroundColor: colors.surface },
  line: {
    borderTopWidth: hairline,
    marginTop: -4,
    marginBottom: 4,
    marginRight: 12,
    borderColor: colors.line,
  },
});
