import { StyleSheet, View } from 'react-native';

import type { StoreProduct } from '@/api/mall';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { push } from '@/core/navigation';
import { hairline } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { ProductCard } from '@/widgets/product/ProductCard';

/** One of the mall's products in their common white box. */
export function GoodsRow({ product, first }: { product: StoreProduct; first: boolean }) {
  return (
    <View testID="row" style={[styles.row, first ? styles.first : styles.later]}>
      {!first && <View style={styles.line} />}
      <ProductCard item={product} jumpToDetails={() => openProduct(product)} />
    </View>
  );
}

function openProduct({ id, cloudStoreId = '', productType }: StoreProduct) {
  // A station that was chosen for an earlier order doesn't count for this one.
  void DeviceStorage.delete('selectStationData');
  push('ProductDetails', {
    productId: id,
    cloudStoreId,
    productType: productType === 1 ? 'movingGoods' : 'sellWell',
  });
}

const corner = 8;

const styles = StyleSheet.create({
  row: {
    paddingVertical: 4,
    borderBottomLeftRadius: corner,
    borderBottomRightRadius: corner,
    backgroundColor: colors.surface,
  },
  first: { borderTopLeftRadius: corner, borderTopRightRadius: corner },
  // Each covers the corners of the one above, so that only the last one's are seen.
  later: { marginTop: -corner, paddingTop: 4 + corner },
  line: {
    position: 'absolute',
    top: corner,
    left: '42%',
    right: 12,
    height: hairline,
    backgroundColor: colors.line,
  },
});
