/*
 * Draws the inside of one row in the list of collected things: ProductBody for a product,
 * StationBody for a service station. Both are plain functions of the row they are given; they hold
 * no state and handle no presses, so the caller supplies the surrounding card, the touch target
 * and the choice between the two. They share one style sheet, in which a picture of fixed size
 * stands beside a column of texts that takes the remaining width.
 */
import { StyleSheet, View } from 'react-native';

import type { CollectedProduct, CollectedStation } from '@/api/personal/collections';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { MoneyText } from '@/widgets/kit/text/MoneyText';
import { StarRatingView } from '@/widgets/product/StarRatingView';

/**
 * Returns a fragment, so the shop line and the body become direct children of whatever wraps them.
 * A productSource of 0 picks icon_shop_01, and every other value picks icon_shop_02.
 */
export function ProductBody({ product }: { product: CollectedProduct }) {
  return (
    <>
      <View style={[styles.line, styles.shop]}>
        <IconFont
          name={product.productSource === 0 ? 'icon_shop_01' : 'icon_shop_02'}
          size={scaleSize(14)}
          color={colors.text}
        />
        <Text variant="body" bold numberOfLines={1} style={styles.shrinks}>
          {product.shopName}
        </Text>
      </View>
      <View style={styles.body}>
        <Picture uri={product.productPicture} style={styles.productPicture} />
        <View style={styles.texts}>
          <Text variant="body" numberOfLines={2}>
            {product.productTitle}
          </Text>
          <View style={[styles.line, styles.specification]}>
            <Text variant="tiny">请选择规格</Text>
            <IconFont name="right_icon" size={scaleSize(5)} color={colors.textFaint} />
          </View>
          <View style={styles.foot}>
            <MoneyText amount={product.productPrice} />
            <Text variant="note">{product.totalCollect}人收藏</Text>
          </View>
        </View>
      </View>
    </>
  );
}

/**
 * The two figures share a line that may wrap, so long counts move the second figure below the
 * first instead of squeezing both.
 */
export function StationBody({ station }: { station: CollectedStation }) {
  return (
    <View style={[styles.body, styles.centred]}>
      <Picture uri={station.serviceStationPicture} style={styles.stationPicture} />
      <View style={styles.texts}>
        <Text variant="label" bold numberOfLines={1}>
          {station.serviceStationName}
        </Text>
        <View style={styles.line}>
          <Text variant="note">服务站星级</Text>
          <StarRatingView
            startLevel={station.comprehensiveRating}
            isShowNum={false}
            size={scaleSize(9.5)}
          />
        </View>
        <View style={[styles.line, styles.figures]}>
          <Text variant="note">收藏人数：{station.focusUserNum}人</Text>
          <Text variant="note">商品销售量：{station.productSaleAmount}件</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * Only the side is scaled; the corner radius stays 6 at either size, 80 or 51.
 */
const square = (side: number) => ({
  width: scaleSize(side),
  height: scaleSize(side),
  borderRadius: 6,
  backgroundColor: colors.page,
});

/**
 * body sets no alignItems, so the texts column stretches to the picture's height and the 'auto'
 * margin of foot can push the price to the bottom. Station rows add centred, which gives up that
 * stretch.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  shop: { marginBottom: scaleSize(10) },
  shrinks: { flexShrink: 1 },
  body: { flexDirection: 'row', gap: scaleSize(10) },
  centred: { alignItems: 'center' },
  productPicture: square(80),
  stationPicture: square(51),
  texts: { flex: 1, gap: 3 },
  specification: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 3,
    backgroundColor: colors.page,
  },
  foot: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    marginTop: 'auto',
  },
  figures: { flexWrap: 'wrap', columnGap: 12 },
});
