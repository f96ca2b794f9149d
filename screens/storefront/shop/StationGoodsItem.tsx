/*
 * Draws one goods row, with picture, texts, price and a round plus button. A press on the row
 * opens the product, and a press on the plus hands the whole item to `addGoods`. Two different
 * `productType` values are at work: the prop is the mode of the list, the field on the item is the
 * kind of the goods, and they can disagree within one list.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { StationGoods } from '@/api/shopping/storefront';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { SquarePicture } from '@/widgets/kit/pictures/SquarePicture';
import { openProduct } from '@/widgets/product/openProduct';
import { GoodsPrice } from '../GoodsPrice';
import type { GoodsMode } from '../params';

type Props = {
  item: StationGoods;
  /** The list's mode decides on the picture; the item's own `productType` on the texts. */
  productType: GoodsMode;
  addGoods: (item: StationGoods) => void;
};

export function StationGoodsItem({ item, productType, addGoods }: Props) {
  const nav = useNav();
  // An activity item among the bestsellers has 1 here while the list's mode is 'sellWell': it
  // shows `productMainPicture`, but `productName` and its stock. Other goods show their title,
  // monthly sales and followers. Missing counts appear as 0.
  const activity = item.productType === 1;
  const name = activity ? item.productName : item.productTitle;
  // The plus button is a sibling of the row's touchable, not a child, so adding an item doesn't
  // open its page as well. It comes later and is placed absolutely, which puts it on top of the
  // row's lower right corner.
  return (
    <View>
      <DebouncedTouchable
        style={styles.row}
        Click={() => openProduct(nav, { id: item.productId, productType: item.productType })}
      >
        <SquarePicture
          uri={productType === 'movingGoods' ? item.productPicture : item.productMainPicture}
          side={scaleSize(80)}
        />
        <View style={styles.texts}>
          <Text variant="label" bold numberOfLines={1}>
            {name}
          </Text>
          <Text variant="note" numberOfLines={1}>
            {item.productIntroduction}
          </Text>
          <Text variant="tiny" style={styles.figures}>
            {activity
              ? `库存数量：${item.productNum ?? 0}`
              : `月售${item.monthSaleAmount ?? 0}份\u2003关注${item.attentionNum ?? 0}`}
          </Text>
          <GoodsPrice amount={item.productPriceStr} />
        </View>
      </DebouncedTouchable>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`添加${name}`}
        activeOpacity={0.7}
        style={styles.add}
        onPress={() => addGoods(item)}
      >
        <View style={styles.disc}>
          <View style={[styles.stroke, styles.across]} />
          <View style={[styles.stroke, styles.down]} />
        </View>
      </TouchableOpacity>
    </View>
  );
}

/**
 * Width, height and twice the corner radius all follow from this, which keeps the disc round at
 * every scale.
 */
const disc = scaleSize(24);

/**
 * The plus is two bars, 12 by 2 and 2 by 12. Both are absolute, so neither pushes the other aside,
 * and the disc's centring lays them across each other. The padding on `add` widens the area that
 * can be pressed beyond the disc.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    height: scaleSize(104),
    marginHorizontal: space.edge,
    borderBottomWidth: 1,
    borderColor: colors.page,
  },
  texts: { flex: 1, height: scaleSize(80), gap: 2 },
  figures: { flex: 1 },
  add: { position: 'absolute', right: 0, bottom: 0, padding: space.edge },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: disc,
    height: disc,
    borderRadius: disc / 2,
    backgroundColor: colors.price,
  },
  stroke: { position: 'absolute', borderRadius: 1, backgroundColor: colors.textOnAccent },
  across: { width: 12, height: 2 },
  down: { width: 2, height: 12 },
});
