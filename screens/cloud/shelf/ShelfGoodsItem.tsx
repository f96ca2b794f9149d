/*
 * Draws goods as a row with picture, title, earnings, price and a button for the shelf. The row
 * keeps no state: isAdd sets the label and colours of the button, and a press just calls
 * addProduct, so the caller has to change the item before the row looks different. The supplier's
 * name, which leads to the shop, appears on request.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { OfferedGoods } from '@/api/cloud/shelf';
import { clip } from '@/core/format/clip';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { SquarePicture } from '@/widgets/kit/pictures/SquarePicture';

type Props = {
  item: OfferedGoods & { supplyName?: string };
  /**
   * Goes together with toShopPage, which is used by the supplier's name alone; a page about a
   * single supplier can leave both out.
   */
  showSupply?: boolean;
  /**
   * A return type of unknown accepts async handlers as well as plain ones.
   */
  addProduct: () => unknown;
  toShopPage?: () => void;
};

/** What makes a `PagedList` a list of these rows. */
export const shelfGoodsRows = { gap: 12, edge: 12, firstRows: 6 } as const;

/** Goods with the button that puts them on the shelf, or takes them off. */
export function ShelfGoodsItem({ item, showSupply, addProduct, toShopPage }: Props) {
  // Anything but 0 counts as shelved, a missing isAdd included, so such a row offers 取消.
  const shelved = item.isAdd !== 0;
  const label = shelved ? '取消' : '添加';
  // The supplier's name is clipped with a limit of 8, which keeps room for the button. In the
  // button's style array cancel comes last, so its background wins over the price colour once the
  // goods are shelved.
  return (
    <View testID="offer" style={styles.row}>
      <SquarePicture uri={item.productPictureUrl} side={scaleSize(120)} ground={colors.line} />
      <View style={styles.texts}>
        <Text variant="label" numberOfLines={2}>
          {item.productTitle}
        </Text>
        <View style={styles.prices}>
          <Text variant="small" color="price">
            每单赚{' '}
            <Text variant="large" color="price" bold>
              ￥{item.earnMoney}
            </Text>
          </Text>
          <Text variant="small" color="faint">
            售价 ￥{item.suggestedPrice}
          </Text>
        </View>
        <View style={styles.foot}>
          {showSupply && (
            <TouchableOpacity
              accessibilityRole="button"
              hitSlop={10}
              style={styles.supplier}
              onPress={toShopPage}
            >
              <Text variant="small">{clip(item.supplyName, 8)}</Text>
              <IconFont name="right_icon" size={scaleSize(9)} color={colors.textFaint} />
            </TouchableOpacity>
          )}
          <DebouncedTouchable
            face={label}
            opacity={0.8}
            hitSlop={10}
            style={[styles.button, shelved && styles.cancel]}
            Click={addProduct}
          >
            <Text variant="body" color={shelved ? 'faint' : 'white'}>
              {label}
            </Text>
          </DebouncedTouchable>
        </View>
      </View>
    </View>
  );
}

/**
 * The automatic top margin pushes the prices, and the foot below them, to the bottom of the texts
 * whatever the length of the title. The automatic left margin keeps the button at the right edge,
 * with or without a supplier beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1 },
  prices: { gap: 2, marginTop: 'auto' },
  foot: { flexDirection: 'row', alignItems: 'center' },
  supplier: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(60),
    height: scaleSize(26),
    marginLeft: 'auto',
    borderRadius: scaleSize(13),
    backgroundColor: colors.price,
  },
  cancel: { backgroundColor: colors.page },
});
