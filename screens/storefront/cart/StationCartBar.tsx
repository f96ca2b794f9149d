import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { StoreCart } from '@/api/shopping/cart';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import { MoneyText } from '@/widgets/kit/text/MoneyText';

type Props = {
  shoppingCartData?: StoreCart;
  /** Over the foot of a screen; else it is the foot of the sheet. */
  floating?: boolean;
  onCarBtn?: () => void;
  toShopCarPage: () => void;
};

const height = scaleSize(48);
const above = scaleSize(7.5);
const idle = '#919191';

/** What a list leaves free at its end, so that the bar hides none of it. */
export const cartBarRoom = height + 2 * above;

export function StationCartBar({
  shoppingCartData: cart,
  floating,
  onCarBtn,
  toShopCarPage,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  const pieces = cart?.storeProductNum ?? 0;
  const face = { backgroundColor: pieces > 0 ? colors.price : idle };
  return (
    <View style={[styles.bar, floating ? [styles.floating, { bottom }] : styles.inSheet]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="已选商品"
        activeOpacity={0.8}
        disabled={!onCarBtn}
        style={styles.ring}
        onPress={onCarBtn}
      >
        <View style={[styles.disc, face]}>
          <IconFont name="gouwuchesed" size={scaleSize(20)} color={colors.textOnAccent} />
        </View>
        {pieces > 0 && (
          <View style={styles.badge}>
            <Text variant="tiny" color="white">
              {pieces}
            </Text>
          </View>
        )}
      </TouchableOpacity>
      <View style={styles.sum}>
        {cart && pieces > 0 ? (
          <>
            <MoneyText
              amount={cart.storeProductTotalPriceStr}
              size={type.header}
              signSize={type.header}
              small={type.small}
              style={styles.total}
            />
            <Text variant="tiny" color="#ccc" numberOfLines={1}>
              共{pieces}件，总重量{cart.storeProductTotalWeight}kg
            </Text>
          </>
        ) : (
          <Text variant="body" color="#ccc">
            请选购商品
          </Text>
        )}
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        style={[styles.button, face]}
        onPress={toShopCarPage}
      >
        <Text variant="label" color="white" bold>
          {pieces > 0 ? '立即结算' : '¥0元起送'}
        </Text>
      </TouchableOpacity>
    </View>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const inner = height - 8;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height,
    marginHorizontal: space.edge,
    marginVertical: above,
    paddingHorizontal: 4,
    borderRadius: height / 2,
  },
  floating: { position: 'absolute', left: 0, right: 0, backgroundColor: '#515151' },
  inSheet: { backgroundColor: '#333' },
  ring: { width: inner, height: inner, padding: 2, borderRadius: inner, backgroundColor: '#fff' },
  disc: { ...centred, flex: 1, borderRadius: inner },
  badge: {
    ...centred,
    position: 'absolute',
    top: -6,
    left: inner - 14,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 3,
    borderWidth: 1,
    borderColor: '#fff',
    borderRadius: 9,
    backgroundColor: colors.price,
  },
  sum: { flex: 1, marginLeft: 14 },
  total: { color: colors.textOnAccent, fontWeight: 'bold' },
  button: { ...centred, width: scaleSize(100), height: inner, borderRadius: inner / 2 },
});
