import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { CartProduct, StoreCart } from '@/api/shopping/cart';
import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { SquarePicture } from '@/widgets/kit/pictures/SquarePicture';
import { Stepper } from '@/widgets/product/Stepper';
import { GoodsPrice } from '../GoodsPrice';
import { StationCartBar } from './StationCartBar';

type Props = {
  shoppingCartData?: StoreCart;
  onStep: (row: CartProduct, by: 1 | -1) => void;
  onClear: () => void;
  toShopCarPage: () => void;
  clickExit: () => void;
};

export function StationCartPopup({
  shoppingCartData,
  onStep,
  onClear,
  toShopCarPage,
  clickExit,
}: Props) {
  return (
    <BottomSheet onClose={clickExit}>
      <View style={styles.head}>
        <Text variant="title" bold style={styles.fill}>
          已选商品
        </Text>
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={12}
          style={styles.clear}
          onPress={onClear}
        >
          <IconFont name="delete" size={scaleSize(13)} color={colors.textFaint} />
          <Text variant="small" color="faint">
            清空
          </Text>
        </TouchableOpacity>
      </View>
      <ScrollView style={styles.list}>
        {shoppingCartData?.shoppingCartProductDtoList.map((row) => (
          <View key={row.id} testID={`row ${row.id}`} style={styles.row}>
            <SquarePicture uri={row.productStockPictureUrl} side={scaleSize(48)} />
            <View style={styles.fill}>
              <Text variant="body" numberOfLines={2}>
                {row.productTitle}
              </Text>
              <Text variant="note" numberOfLines={1} style={styles.chosen}>
                已选：{row.productAttribute}
              </Text>
              <View style={styles.foot}>
                <GoodsPrice amount={row.productPriceStr} />
                <Stepper
                  count={row.productNum}
                  color={colors.price}
                  onStep={(by) => onStep(row, by)}
                />
              </View>
            </View>
          </View>
        ))}
      </ScrollView>
      <StationCartBar shoppingCartData={shoppingCartData} toShopCarPage={toShopCarPage} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(44),
    paddingHorizontal: space.edge,
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  clear: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  list: { flexGrow: 0, height: scaleSize(241.5) },
  row: { flexDirection: 'row', gap: space.gap, padding: space.edge, paddingBottom: 0 },
  chosen: { marginTop: 3 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
