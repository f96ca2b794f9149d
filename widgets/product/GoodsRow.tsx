import { StyleSheet, View } from 'react-native';

import { hairline } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { ProductCard, type ProductRecord } from './ProductCard';

type Props = {
  product: ProductRecord;
  first: boolean;
  /** Between two cards; the line runs through its middle. */
  gap?: number;
  onPress: () => void;
};

/** One of the mall's products in their common white box. */
export function GoodsRow({ product, first, gap = 8, onPress }: Props) {
  const room = { paddingTop: gap / 2 + (first ? 0 : corner), paddingBottom: gap / 2 };
  return (
    <View testID="row" style={[styles.row, first ? styles.first : styles.later, room]}>
      {!first && <View style={styles.line} />}
      <ProductCard item={product} jumpToDetails={onPress} />
    </View>
  );
}

const corner = 8;

const styles = StyleSheet.create({
  row: {
    borderBottomLeftRadius: corner,
    borderBottomRightRadius: corner,
    backgroundColor: colors.surface,
  },
  first: { borderTopLeftRadius: corner, borderTopRightRadius: corner },
  // Each covers the corners of the one above, so that only the last one's are seen.
  later: { marginTop: -corner },
  line: {
    position: 'absolute',
    top: corner,
    left: '42%',
    right: 12,
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
});
